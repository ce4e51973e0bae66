/*
 * Turns a stored report into the row that the management pages receive. What was reported is read
 * from the snapshot and not looked up again, so the row stays readable after the content has gone.
 * Names are looked up at the time of the call and become empty when the user no longer exists.
 */
import type { WireReport } from '../../../src/areas/admin/reports/wire'
import type { World } from '../../world'
import { userOf } from '../account/users'
import { timeText } from '../common/times'
import type { SampleReport } from './sampleReports'

/**
 * Not reversible, as 1 and 3 both give 'spam'. A code without an entry, such as 10, becomes
 * 'other' in the row.
 */
const REASON_KEYS: Record<number, string> = {
  1: 'spam',
  2: 'violation',
  3: 'spam',
  4: 'abuse',
  5: 'duplicate',
  6: 'scam',
  7: 'housing',
  8: 'job',
  9: 'privacy',
}

export function reportRow(world: World, report: SampleReport): WireReport {
  const { id, targetType, targetId, reasonCode, reasonText, images, state, handled, snapshot } = report
  // The three fields about the decision are left out entirely while `handled` is unset, since
  // spreading undefined adds nothing.
  return {
    id,
    status: state,
    reason_code: reasonCode,
    reason_text: reasonText,
    reason: REASON_KEYS[reasonCode] ?? 'other',
    description: reasonText,
    images,
    reporter: { id: report.userId, nickname: userOf(world, report.userId)?.nickname ?? '' },
    target: {
      type: targetType,
      id: targetId,
      post_id: snapshot?.postId,
      title: snapshot?.title,
      images: snapshot?.images,
    },
    target_content: snapshot?.content ?? '',
    createtime_text: timeText(report.createtime),
    ...(handled && {
      action: handled.action,
      operator_name: userOf(world, handled.operatorId)?.nickname ?? '',
      handle_time_text: timeText(handled.time),
    }),
  }
}
