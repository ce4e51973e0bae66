// The records that the stores start from and that a sign-out returns them to. Imports no store, so that everybody may
// import it.

import { type Fields, firstOf, firstText, isRecord, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { WireUser, WireUserAliases } from './wire'

export interface UserState extends WireUser {
  isLogin: boolean
  /** The user wants pushes. */
  pushs: boolean
}

/** The server names none. 0 is the user's choice to keep it private. */
export const NO_GENDER = -1

export function createUserInitialState(): UserState {
  return {
    id: 0,
    isLogin: false,
    username: '',
    nickname: '',
    mobile: '',
    email: '',
    avatar: '',
    level: 0,
    gender: NO_GENDER,
    birthday: '',
    bio: '',
    region: '',
    province_id: 0,
    city_id: 0,
    score: 0,
    invite_code: '',
    successions: '',
    maxsuccessions: '',
    prevtime: '',
    logintime: '',
    loginip: '',
    jointime: '',
    token: '',
    expires_in: 0,
    expiretime: 0,
    account_refresh_token: '',
    account_refresh_expires_at: 0,
    group_id: 1,
    is_verified: 0,
    is_certified_dealer: 0,
    dealer_name: '',
    dealer_guarantee_summary: '',
    admin_role: '',
    managed_categories: [],
    moderator_categories: [],
    has_moderator_scope: false,
    pushs: true,
  }
}

export const createStatisticsInitialState = () => ({
  order: { pay: 0, delive: 0, receiving: 0, evaluate: 0, customer: 0, whole: 0, groups: 0 },
  dynamic: { collection: 0, concern: 0, footprint: 0, coupon: 0, accountbank: 0 },
  notice: {
    order: 0,
    notice: 0,
    chat: 0,
    order_unread: 0,
    activity_unread: 0,
    reply_at_unread: 0,
    like_follow_unread: 0,
    moderation_unread: 0,
    sys_unread: 0,
    total_unread: 0,
  },
  logistics: [] as unknown[],
})

export type StatisticsState = ReturnType<typeof createStatisticsInitialState>

/** A deep copy of plain data; dates, functions and the like are shared. */
export function cloneStateValue<T>(value: T): T {
  if (Array.isArray(value)) return value.map(cloneStateValue) as T
  if (!isRecord(value) || ![Object.prototype, null].includes(Object.getPrototypeOf(value))) return value
  return Object.fromEntries(Object.entries(value).map(([key, member]) => [key, cloneStateValue(member)])) as T
}

/** Servers send numbers as texts, flags as 0 and 1, and null where there is nothing: a record keeps its own kinds. */
function inKindOf(kept: unknown, value: unknown): unknown {
  if (typeof kept === 'string') return typeof value === 'object' ? '' : String(value ?? '')
  if (typeof kept === 'number') return Number.isFinite(Number(value)) ? Number(value) : kept
  if (typeof kept === 'boolean') return [true, 1, '1', 'true'].includes(value as string)
  if (Array.isArray(kept)) return Array.isArray(value) ? cloneStateValue(value) : []
  return isRecord(kept) && !isRecord(value) ? kept : cloneStateValue(value)
}

/** Takes over what the target knows; a server may send more. */
export function assignKnownKeys<T extends object>(target: T, source: unknown): T {
  if (isRecord(source))
    for (const [key, kept] of Object.entries(target))
      if (Object.hasOwn(source, key)) (target as Fields)[key] = inKindOf(kept, source[key])
  return target
}

/** The same for the user, of whom servers write some fields in several ways. */
export function assignUser(user: UserState, source: unknown): UserState {
  const record: { [name in keyof (UserState & WireUserAliases)]?: unknown } = { ...recordOf(source) }
  record.province_id ??= record.provinceId
  record.city_id ??= record.cityId
  record.region = firstText(record.region, record.region_text) || record.region
  record.group_id = firstOf(
    record.group_id,
    wireOf<WireUser>(record.userinfo).group_id,
    wireOf<WireUser>(record.raw).group_id,
  )
  if (record.gender === null) record.gender = NO_GENDER
  // Only the user's own switch turns pushes off: a 0 or null from a server says nothing of it.
  if (typeof record.pushs !== 'boolean') record.pushs = undefined
  return assignKnownKeys(user, Object.fromEntries(Object.entries(record).filter(([, value]) => value !== undefined)))
}
