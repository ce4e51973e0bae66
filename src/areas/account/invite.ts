// Invite codes: who may still bind one, what it brings both sides, and the code that a link has brought along.

import { isRecord, numberOf, recordOf, textOf } from '@/lib/fields'
import { DAY } from '@/lib/time'
import { withPlainDigits } from '@/lib/typedNumber'
import { assignKnownKeys } from '@/stores/records'

export const PENDING_INVITE_STORAGE_KEY = 'kobanest:pending_invite_code'
export const PENDING_INVITE_TTL_MS = 30 * DAY

/** Of the signed-in user. What an answer leaves out keeps its default. */
export interface InviteStatus {
  /** The user's own code. */
  invite_code: string
  invitee_score: number
  invitee_reward_enabled: boolean
  inviter_score: number
  /** For the first, the second, and each further friend. */
  inviter_reward_tiers: number[]
  inviter_reward_enabled: boolean
  /** For the next friend; absent when the server hasn't said. */
  inviter_next_score?: number
  /** How many friends a day earn a reward; 0 is no limit. */
  inviter_daily_cap: number
  inviter_daily_remaining?: number
  /** A channel account also earns for the friends of its friends. */
  is_channel: boolean
  channel_indirect_score: number
  channel_indirect_reward_enabled: boolean
  bind_window_days: number
  /** Unix seconds */
  bind_deadline: number
  bind_days_remaining: number
  bind_block_reason: '' | 'already_bound' | 'expired' | 'verification_required'
  enabled: boolean
  expired: boolean
  bound: boolean
}

const REWARD_STATUSES = ['success', 'cap_reached', 'disabled', 'failed', 'pending'] as const

export interface InviteRewardResult {
  score?: number
  status?: (typeof REWARD_STATUSES)[number]
}

export interface InviteRewards {
  invitee_reward?: InviteRewardResult
  inviter_reward?: InviteRewardResult
}

/** A sign-in answer, and what became of the invite code. */
export interface BindEmailAnswer extends Record<string, unknown> {
  invite_result?: InviteRewards
  invite_error?: string
}

export interface PendingInvite {
  code: string
  /** Milliseconds */
  createdAt: number
}

export const defaultInviteStatus = (): InviteStatus => ({
  invite_code: '',
  invitee_score: 200,
  invitee_reward_enabled: true,
  inviter_score: 100,
  inviter_reward_tiers: [100, 200, 300],
  inviter_reward_enabled: true,
  inviter_daily_cap: 5,
  is_channel: false,
  channel_indirect_score: 0,
  channel_indirect_reward_enabled: true,
  bind_window_days: 30,
  bind_deadline: 0,
  bind_days_remaining: 0,
  bind_block_reason: '',
  enabled: true,
  expired: false,
  bound: false,
})

export function readInviteStatus(data: unknown): InviteStatus {
  const sent = Object.fromEntries(Object.entries(recordOf(data)).filter(([, value]) => value !== null))
  const status = assignKnownKeys(defaultInviteStatus(), sent)
  if (!Array.isArray(sent.inviter_reward_tiers))
    status.inviter_reward_tiers = defaultInviteStatus().inviter_reward_tiers
  for (const field of ['inviter_next_score', 'inviter_daily_remaining'] as const)
    if (field in sent) status[field] = Math.max(0, numberOf(sent[field]))
  return { ...status, invite_code: status.invite_code.trim().toUpperCase() }
}

function readReward(data: unknown): InviteRewardResult {
  const { score, status } = recordOf(data)
  return { score: numberOf(score), status: REWARD_STATUSES.find((known) => known === status) }
}

export function readInviteRewards(data: unknown): InviteRewards {
  const { invitee_reward, inviter_reward } = recordOf(data)
  return { invitee_reward: readReward(invitee_reward), inviter_reward: readReward(inviter_reward) }
}

export function readBindEmailAnswer(data: unknown): BindEmailAnswer {
  const { invite_result, invite_error, ...signIn } = recordOf(data)
  return {
    ...signIn,
    invite_result: invite_result ? readInviteRewards(invite_result) : undefined,
    invite_error: textOf(invite_error),
  }
}

export const normalizeInviteCode = (code: unknown): string =>
  withPlainDigits(String(code || ''))
    .toUpperCase()
    .replace(/[^A-Z\d]/g, '')
    .slice(0, 6)

export const isValidInviteCode = (code: unknown): boolean => normalizeInviteCode(code).length === 6

export function createPendingInvite(code: unknown, now = Date.now()): PendingInvite | null {
  return isValidInviteCode(code) ? { code: normalizeInviteCode(code), createdAt: now } : null
}

/** The code of a stored value; empty when it is none, or too old. Earlier versions stored the bare code. */
export function readPendingInvite(value: unknown, now = Date.now()): string {
  const { code, createdAt } = isRecord(value) ? value : { code: value, createdAt: now }
  const fresh = Number(createdAt) > 0 && now - Number(createdAt) <= PENDING_INVITE_TTL_MS
  return fresh && isValidInviteCode(code) ? normalizeInviteCode(code) : ''
}

function remainingInviteDays(deadline: unknown, now = Date.now()): number {
  return Math.max(0, Math.ceil((Number(deadline || 0) * 1000 - now) / DAY)) || 0
}

export function shouldClearPendingInvite(status: Partial<InviteStatus>): boolean {
  return !!status.bound || !!status.expired || ['already_bound', 'expired'].includes(status.bind_block_reason ?? '')
}

export const isBindBlocked = ({ enabled, expired, bound }: InviteStatus): boolean => !enabled || expired || bound

/** How long a new user may bind a code, and how many days are left; 0 when nobody has said. */
export function inviteWindow(status: InviteStatus, now = Date.now()) {
  return {
    expired: status.expired || status.bind_block_reason === 'expired',
    window: Math.max(1, Number(status.bind_window_days) || 30),
    days: Math.max(0, Math.ceil(Number(status.bind_days_remaining))) || remainingInviteDays(status.bind_deadline, now),
  }
}

export const inviteeScore = ({ invitee_reward_enabled, invitee_score }: InviteStatus): number =>
  invitee_reward_enabled ? Number(invitee_score) || 0 : 0

/** "100/200/300": it grows with every friend. */
export function inviterScore({ inviter_reward_enabled, inviter_reward_tiers, inviter_score }: InviteStatus): string {
  if (!inviter_reward_enabled) return '0'
  const tiers = Array.isArray(inviter_reward_tiers) ? inviter_reward_tiers.filter((score) => Number(score) > 0) : []
  return tiers.join('/') || String(Number(inviter_score) || 0)
}

/** What the next friend earns the inviter. */
export const inviterNextRewardScore = (status: InviteStatus): number =>
  status.inviter_next_score ?? status.inviter_score

/** What a channel account earns for a friend's friend. */
export const channelIndirectScore = (status: InviteStatus): number =>
  status.channel_indirect_reward_enabled ? status.channel_indirect_score : 0

const REWARD_TEXTS = {
  success: 'rewardSuccess',
  cap_reached: 'rewardCapReached',
  disabled: 'rewardDisabled',
  // It is tried again.
  failed: 'rewardPending',
  pending: 'rewardPending',
} as const
type RewardText = (typeof REWARD_TEXTS)[keyof typeof REWARD_TEXTS]

/** The words for one side's outcome, from the page's own texts; empty when there is nothing to say. */
export function rewardStatusText(
  reward: InviteRewardResult | undefined,
  t: (key: RewardText, params: { score: number }) => string,
): string {
  const key = REWARD_TEXTS[reward?.status as keyof typeof REWARD_TEXTS]
  return key ? t(key, { score: Number(reward?.score) || 0 }) : ''
}
