// What the invite page promises, in words.

import {
  channelIndirectScore,
  type InviteStatus,
  inviteeScore,
  inviterNextRewardScore,
  inviteWindow,
} from '@/areas/account/invite'
import type texts from '@/areas/user/texts/inviteCenter'
import type { Texts } from '@/i18n/defineTexts'
import { numberOf } from '@/lib/fields'

/**
 * The union of the keys in the text table, so that a misspelt key fails to compile.
 */
type InviteText = typeof texts extends Texts<infer Key> ? Key : never

/** `base` is the web build's address up to "/#/". */
export const inviteLink = (code: string, base: string): string =>
  code && `${base}pages/user/auth/auth?invite_code=${encodeURIComponent(code)}&open_app=1`

/**
 * Works out the numbers first and words them through `t` afterwards, so that all texts rest on the
 * same scores and the same idea of a full quota.
 */
export function inviteOffer(
  status: InviteStatus,
  t: (key: InviteText, params?: Record<string, string | number>) => string,
) {
  const { inviter_reward_enabled: rewarded, is_channel: isChannel, inviter_daily_cap: cap, invite_code: code } = status
  const invitee = inviteeScore(status)
  // While rewards are paused this is 0, and so is the direct score of a channel, which is taken
  // from it.
  const inviter = rewarded ? inviterNextRewardScore(status) : 0
  // Whatever isn't a positive number drops out: [0, '150', 'x'] leaves [150].
  const inviterTiers = status.inviter_reward_tiers.map(numberOf).filter((score) => score > 0)
  // A missing tier repeats the one before it: [150] gives 150, 150, 150, and [100, 200] gives 100,
  // 200, 200. An empty list gives zeros.
  const [first = 0, second = first, later = second] = inviterTiers
  const tiers = { first, second, later }
  const channel = { direct: inviter, indirect: channelIndirectScore(status) }
  // An untold remainder counts as the whole cap.
  const remaining = status.inviter_daily_remaining ?? cap
  // A cap of 0 means no limit, so a remainder of 0 beside it isn't a full quota.
  const isQuotaFull = cap > 0 && remaining <= 0
  const tierSummary = isChannel ? t('channelSummary', channel) : t('tierSummary', tiers)

  function heroSubtitleText(): string {
    if (isChannel) return tierSummary
    return t(rewarded ? 'heroSubtitle' : 'heroSubtitleFriendOnly', { invitee, tiers: inviterTiers.join('/') })
  }

  // The pause and the missing limit come first, since a remainder says nothing in either case.
  function quotaText(): string {
    if (!rewarded) return t('rewardPaused')
    if (cap <= 0) return t('quotaUnlimited')
    return isQuotaFull ? t('quotaFull', { invitee }) : t('quotaRemaining', { remaining, next: inviter })
  }

  return {
    invitee,
    inviter,
    heroSubtitleText: heroSubtitleText(),
    tierSummary: rewarded ? tierSummary : '',
    quotaText: quotaText(),
    isQuotaFull,
    rules: [
      t('ruleWindow', { days: inviteWindow(status).window }),
      t('ruleEmail'),
      t('ruleUnique'),
      isChannel ? t('channelRule', channel) : t('ruleTier', tiers),
      cap > 0 ? t('ruleCap', { cap }) : t('quotaUnlimited'),
      t('ruleSafety'),
    ],
    inviteShareMessage: t(rewarded && !isQuotaFull ? 'shareMessage' : 'shareMessageFriendOnly', {
      code,
      invitee,
      inviter,
    }),
  }
}
