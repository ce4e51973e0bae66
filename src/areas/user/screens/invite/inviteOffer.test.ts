/*
 * Checks the wording of the invite page with the real texts. Each case overrides a few raw fields,
 * which readInviteStatus completes before inviteOffer puts them into words.
 */
import { expect, test } from 'vitest'
import { readInviteStatus } from '@/areas/account/invite'
import texts from '@/areas/user/texts/inviteCenter'
import { useText } from '@/i18n/useText'
import { inviteOffer } from './inviteOffer'

const has = (text: string) => expect.stringContaining(text)
const rule = (text: string) => expect.arrayContaining([has(text)])
/**
 * Expected both for a full quota and for paused rewards: it names the friend's points and none for
 * the sender. The code goes in as "ab12cd" and must come out in capitals.
 */
const friendOnly = 'Register with code AB12CD and verify your email to get +200 pt.'

// In "one tier", 0 and 'x' drop out, and the 150 that is left serves the second and later friends
// too.
test.each<[string, object, object]>([
  ['the defaults', {}, { inviter: 100, quotaText: has('5 valid'), heroSubtitleText: has('100/200/300') }],
  [
    'one tier',
    { inviter_reward_tiers: [0, '150', 'x'] },
    { tierSummary: has('+150 · 2nd +150 · 3rd onward +150'), rules: rule('150 points for the 1st friend, 150 for') },
  ],
  [
    'no daily limit',
    { inviter_daily_cap: 0, inviter_daily_remaining: 0 },
    { isQuotaFull: false, quotaText: has('No daily limit'), inviteShareMessage: has('my next invite reward is +100') },
  ],
  ['a full quota', { inviter_daily_remaining: 0 }, { isQuotaFull: true, inviteShareMessage: friendOnly }],
  [
    'paused rewards',
    { inviter_reward_enabled: false, inviter_next_score: 300 },
    { inviter: 0, tierSummary: '', quotaText: has('paused'), inviteShareMessage: friendOnly },
  ],
  [
    'a channel account',
    { is_channel: 1, inviter_next_score: 150, channel_indirect_score: 50 },
    { heroSubtitleText: has('direct +150 · second level +50'), rules: rule('+150 pt per direct') },
  ],
])('the offer with %s', (_, status, expected) => {
  expect(inviteOffer(readInviteStatus({ invite_code: 'ab12cd', ...status }), useText(texts))).toMatchObject(expected)
})
