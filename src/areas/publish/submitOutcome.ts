import { flagOf, recordOf } from '@/lib/fields'

export interface DiscoverSubmitOutcome {
  /** Empty when the response names no post. */
  postId: string
  /** The post waits for review before it is shown. */
  pendingAudit: boolean
}

/** `body` is the whole envelope: the fields stand in its data or beside them. */
export function resolveDiscoverSubmitOutcome(body: unknown, pendingAuditDefault = false): DiscoverSubmitOutcome {
  const envelope = recordOf(body)
  const data = recordOf(envelope.data)
  const field = (name: string) => (data[name] === undefined ? envelope[name] : data[name]) ?? ''
  const pending = field('pending_audit')
  return { postId: String(field('post_id')), pendingAudit: pending === '' ? pendingAuditDefault : flagOf(pending) }
}
