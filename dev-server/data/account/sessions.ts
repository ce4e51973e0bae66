// Access tokens and the refresh sessions behind them, which end like a real server's.

import { randomBytes } from 'node:crypto'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { WireCredentials, WireSession, WireSignIn } from '../../../src/stores/wire'
import { sample, type World } from '../../world'
import { DAY } from '../common/times'
import { ownRecord, type SampleUser, userOf } from './users'

const TOKEN_LIFE = 2 * 3600
const REFRESH_LIFE = 30 * DAY

interface Session {
  userId: number
  /** Unix seconds */
  expiresAt: number
}

const tokens = sample(() => new Map<string, Session>())
const refreshSessions = sample(() => new Map<string, Session>())
/** An exchange whose answer was lost is asked for again with the same request id. */
const answered = sample(() => new Map<string, object>())

const alive = (session: Session | undefined) => (session && session.expiresAt > nowInSeconds() ? session : undefined)

export function userOfToken(world: World, token: string): SampleUser | undefined {
  const session = alive(tokens(world).get(token))
  return userOf(world, session?.userId)
}

function issueToken(world: World, userId: number, life = TOKEN_LIFE): Pick<WireCredentials, 'token' | 'expires_in'> {
  const token = randomBytes(20).toString('hex')
  tokens(world).set(token, { userId, expiresAt: nowInSeconds() + life })
  return { token, expires_in: life }
}

export function issueRefreshSession(world: World, userId: number): Omit<WireSession, 'user_id'> {
  const refreshToken = `asr1_${randomBytes(32).toString('hex')}`
  const expiresAt = nowInSeconds() + REFRESH_LIFE
  refreshSessions(world).set(refreshToken, { userId, expiresAt })
  return {
    account_refresh_token: refreshToken,
    account_refresh_expires_in: REFRESH_LIFE,
    account_refresh_expires_at: expiresAt,
  }
}

/** Each refresh token is good for one exchange. Undefined when it is not, or no longer. */
export function exchangeRefreshSession(world: World, refreshToken: string, requestId: string): object | undefined {
  const before = answered(world).get(requestId)
  if (before) return before
  const session = alive(refreshSessions(world).get(refreshToken))
  refreshSessions(world).delete(refreshToken)
  if (!session) return undefined
  const answer: WireSession = {
    user_id: session.userId,
    ...issueToken(world, session.userId),
    ...issueRefreshSession(world, session.userId),
  }
  answered(world).set(requestId, answer)
  return answer
}

export function revokeRefreshSession(world: World, refreshToken: string): void {
  refreshSessions(world).delete(refreshToken)
}

export function endToken(world: World, token: string): void {
  tokens(world).delete(token)
}

export function endSessionsOf(world: World, userId: number): void {
  for (const sessions of [tokens(world), refreshSessions(world)])
    for (const [key, session] of sessions) if (session.userId === userId) sessions.delete(key)
}

/** For tests: what this world has handed out so far ends now. */
export function endAll(world: World, { refresh = false } = {}): void {
  tokens(world).clear()
  if (refresh) refreshSessions(world).clear()
}

/** What every way of signing in answers. */
export function signInAnswer(world: World, user: SampleUser, { isNew = false } = {}) {
  const access = issueToken(world, user.id)
  return {
    userinfo: { ...ownRecord(user), token: access.token },
    ...access,
    need_complete: !user.email ? ['email'] : isNew ? ['invite'] : [],
    is_new_registration: isNew,
    statistics: {},
  } satisfies WireSignIn
}
