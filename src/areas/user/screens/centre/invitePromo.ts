// What the invite card promises: the key of a text, and its values.

import { channelIndirectScore, type InviteStatus, inviteeScore, inviterNextRewardScore } from '@/areas/account/invite'

/**
 * The order of the tests decides: a pause silences everything else, and a channel account gets its
 * own text whatever its daily cap.
 */
export function invitePromoSubtitle(status: InviteStatus) {
  const { inviter_daily_cap: cap, inviter_daily_remaining: remaining } = status
  const scores = { invitee: inviteeScore(status), inviter: inviterNextRewardScore(status) }
  if (!status.inviter_reward_enabled) return ['invitePromoPaused', {}] as const
  if (status.is_channel) return ['invitePromoChannel', { ...scores, indirect: channelIndirectScore(status) }] as const
  if (cap <= 0) return ['invitePromoUnlimited', scores] as const
  // The remainder isn't known, so the text names the cap instead.
  if (remaining === undefined) return ['invitePromoSubtitle', { ...scores, cap }] as const
  // With 2 left the text names the 2; with 0 left it says the quota is full.
  return [remaining ? 'invitePromoRemaining' : 'invitePromoFull', { ...scores, remaining }] as const
}

export function inviteBindDescription(status: InviteStatus) {
  const score = inviteeScore(status)
  // Comes before the score, so no points are named while verification blocks the binding.
  if (status.bind_block_reason === 'verification_required') return ['inviteVerifyFirst', {}] as const
  return [score ? 'inviteeRewardRule' : 'inviteeNoReward', { score }] as const
}
