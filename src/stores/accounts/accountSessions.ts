// The accounts that have signed in on this device, kept so that the user can switch without signing in again.

import { isOk } from '@/app/http/apiError'
import { isRecord, recordOf, textOf } from '@/lib/fields'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { stored } from '@/platform/storage'
import { cloneStateValue, createUserInitialState, type UserState } from '@/stores/records'
import { storedStatistics, storedUser } from '@/stores/stored'
import { USER_GROUP_ID } from '@/stores/userGroups'

const ACCOUNT_SESSION_LIMIT = 10
/** On a device that has seen a super administrator. */
const ACCOUNT_SESSION_ADMIN_LIMIT = 100

export interface AccountSession {
  id: number
  nickname: string
  username: string
  email: string
  avatar: string
  user: Partial<UserState>
  statistics: Record<string, unknown> | null
  updatedAt: number
}

export interface SessionCredentials {
  token?: string
  expiresIn?: number
  accountRefreshToken?: string
  accountRefreshExpiresAt?: number
  /** Given: nothing is written when the saved account has another access token by now. */
  expectedAccessToken?: string
}

const storedSessions = stored<object | null>('kobanest:account_sessions_v1', null)
/** Earlier versions kept a bare list. */
const storedList = stored<unknown[]>('kobanest:account_sessions_v1', [])
const storedAdminDevice = stored('kobanest:account_sessions_super_admin_device_v1', false)
const storedSwitch = stored<{ accountId?: unknown; createdAt?: number } | null>('kobanest:account_switch_pending', null)

const savedFields = Object.keys(createUserInitialState()).filter((field) => field !== 'isLogin')

function toAccountId(value: unknown): number {
  const id = Math.floor(Number(value))
  return Number.isFinite(id) && id > 0 ? id : 0
}

function sanitizeAccountUser(user: unknown): Partial<UserState> {
  const source = recordOf(user)
  const saved = Object.fromEntries(
    savedFields.filter((field) => source[field] !== undefined).map((field) => [field, cloneStateValue(source[field])]),
  )
  const id = toAccountId(source.id)
  const token = textOf(source.token)
  return { ...saved, id, token, isLogin: !!id && !!token }
}

function buildAccountSession(
  user: unknown,
  statistics: unknown = null,
  now: unknown = Date.now(),
): AccountSession | null {
  const saved = sanitizeAccountUser(user)
  const { id = 0, isLogin } = saved
  if (!isLogin) return null
  return {
    id,
    nickname: textOf(saved.nickname) || textOf(saved.username) || `UID${id}`,
    username: textOf(saved.username),
    email: textOf(saved.email),
    avatar: textOf(saved.avatar),
    user: saved,
    statistics: isRecord(statistics) ? cloneStateValue(statistics) : null,
    updatedAt: Number(now) > 0 ? Number(now) : Date.now(),
  }
}

const entriesOf = (sessions: unknown): Record<string, unknown>[] => {
  const list = isRecord(sessions) ? sessions.accounts : sessions
  return Array.isArray(list) ? list.filter(isRecord) : []
}
const userOf = (entry: Record<string, unknown>) => (isRecord(entry.user) ? entry.user : entry)

/** Rebuilt, without doubles, newest first, and cut. */
export function normalizeAccountSessions(sessions: unknown, limit = ACCOUNT_SESSION_LIMIT): AccountSession[] {
  const byId = new Map<number, AccountSession>()
  for (const entry of entriesOf(sessions)) {
    const session = buildAccountSession(userOf(entry), entry.statistics, entry.updatedAt)
    if (session && !byId.has(session.id)) byId.set(session.id, session)
  }
  return [...byId.values()]
    .sort((a, b) => b.updatedAt - a.updatedAt)
    .slice(0, limit === ACCOUNT_SESSION_ADMIN_LIMIT ? limit : ACCOUNT_SESSION_LIMIT)
}

/** A super administrator among the accounts raises the limit of this device for good. */
function getAccountSessionLimit(sessions: unknown = []): number {
  if (storedAdminDevice.read()) return ACCOUNT_SESSION_ADMIN_LIMIT
  const users = [storedUser.read(), ...entriesOf(sessions).map(userOf)]
  if (
    !users.some(
      (user) => sanitizeAccountUser(user).isLogin && Number((user as UserState).group_id) === USER_GROUP_ID.SUPER_ADMIN,
    )
  )
    return ACCOUNT_SESSION_LIMIT
  storedAdminDevice.write(true)
  return ACCOUNT_SESSION_ADMIN_LIMIT
}

export function readAccountSessions(): AccountSession[] {
  const saved = storedSessions.read() ?? storedList.read()
  return normalizeAccountSessions(saved, getAccountSessionLimit(saved))
}

/** Throws when the phone refuses the write: a caller that is about to drop the current session has to know. */
function writeAccountSessions(sessions: AccountSession[]): AccountSession[] {
  const accounts = normalizeAccountSessions(sessions, getAccountSessionLimit(sessions))
  if (!storedSessions.write({ version: 1, accounts })) throw new Error('The saved accounts could not be stored')
  return accounts
}

export function findAccountSession(id: unknown): AccountSession | null {
  return readAccountSessions().find((session) => session.id === toAccountId(id)) ?? null
}

export function rememberAccountSession(user: unknown, statistics: unknown = null): AccountSession[] {
  const session = buildAccountSession(user, statistics)
  const saved = readAccountSessions()
  if (!session) return saved
  const others = saved.filter(({ id }) => id !== session.id)
  session.statistics ??= saved.find(({ id }) => id === session.id)?.statistics ?? null
  return writeAccountSessions([session, ...others])
}

export function forgetAccountSession(id: unknown): AccountSession[] {
  return writeAccountSessions(readAccountSessions().filter((session) => session.id !== toAccountId(id)))
}

export function updateAccountSessionCredentials(id: unknown, credentials: SessionCredentials): AccountSession | null {
  const session = findAccountSession(id)
  const expected = textOf(credentials.expectedAccessToken)
  if (!session || (expected && session.user.token !== expected)) return null
  const user = { ...session.user }
  if (textOf(credentials.token)) user.token = textOf(credentials.token)
  if (Number(credentials.expiresIn) > 0) {
    user.expires_in = Number(credentials.expiresIn)
    user.expiretime = nowInSeconds() + user.expires_in
  }
  if (textOf(credentials.accountRefreshToken)) user.account_refresh_token = textOf(credentials.accountRefreshToken)
  if (Number(credentials.accountRefreshExpiresAt) > 0)
    user.account_refresh_expires_at = Number(credentials.accountRefreshExpiresAt)
  rememberAccountSession(user, session.statistics)
  return findAccountSession(id)
}

/** Makes a saved account the stored current user. */
export function applyAccountSessionToStorage(session: AccountSession | null): boolean {
  if (!session?.user) return false
  if (session.statistics) storedStatistics.write(session.statistics)
  else storedStatistics.remove()
  return storedUser.write(session.user)
}

/** The sign-in result for switching to a saved account; the saved credentials win over what the profile carries. */
export function buildAccountSwitchLoginPayload(
  session: AccountSession | null,
  profile: unknown,
): Record<string, unknown> | null {
  const id = toAccountId(session?.id ?? session?.user.id)
  const token = textOf(session?.user.token)
  if (!session || !id || !token || !isRecord(profile) || !isRecord(profile.userinfo)) return null
  if (toAccountId(profile.userinfo.id) !== id) return null
  const { account_refresh_token, account_refresh_expires_at } = session.user
  return {
    ...profile,
    userinfo: {
      ...session.user,
      ...profile.userinfo,
      id,
      token,
      account_refresh_token: textOf(account_refresh_token),
      account_refresh_expires_at: Number(account_refresh_expires_at) || 0,
    },
    statistics: cloneStateValue(isRecord(profile.statistics) ? profile.statistics : (session.statistics ?? {})),
  }
}

export function isAccountRefreshSessionUsable(
  user: Partial<UserState> | null | undefined,
  now = nowInSeconds(),
): boolean {
  return (
    /^asr1_[\da-f]{64}$/i.test(textOf(user?.account_refresh_token)) && Number(user?.account_refresh_expires_at) > now
  )
}

/** While this is set, another account is being signed in beside the remembered one. */
export function setPendingAccountSwitch(id: unknown): boolean {
  const accountId = toAccountId(id)
  return !!accountId && storedSwitch.write({ accountId, createdAt: Date.now() })
}
export const getPendingAccountSwitch = () => toAccountId(storedSwitch.read()?.accountId)
export const clearPendingAccountSwitch = () => storedSwitch.remove()

/** Whether a token check vouches for the access token that it was sent with. */
export function isAccountTokenCheckSuccessful(body: unknown): boolean {
  if (!isRecord(body) || !isOk(body.code)) return false
  return !!textOf(isRecord(body.data) ? body.data.token : '') || !!textOf(body.token)
}
