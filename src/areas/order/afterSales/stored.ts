/*
 * Keeps one snapshot per refund id in storage and reads it back through readRefund, so callers get
 * the same record as from a response.
 */
import { type Id, idOf, recordOf } from '@/lib/fields'
import { stored } from '@/platform/storage'
import type { SessionKey } from '@/stores/usersKeys'
import { type RefundRecord, readRefund } from './refundRecord'
import type { RefundDetailSnapshot } from './refundSnapshot'

const getRefundDetailCacheKey = (id: Id) => `kobanest:refund:detail:${id}` satisfies SessionKey

export const storedSnapshot = (id: Id) =>
  stored<RefundDetailSnapshot | null>(getRefundDetailCacheKey(id), null, { rebuildable: true })

export const cacheRefundDetail = (snapshot: RefundDetailSnapshot) => void storedSnapshot(snapshot.id).write(snapshot)

export function readCachedRefund(id: Id): RefundRecord | undefined {
  const snapshot = storedSnapshot(id).read()
  // An empty id or a snapshot that carries another id counts as no cache, so a page never shows a
  // different refund.
  return id && idOf(recordOf(snapshot).id) === id ? readRefund(snapshot) : undefined
}
