// Refresh sessions: a long-lived token that is exchanged for new credentials without a password, and changes each time.

import { isOk, respondsWith } from '@/app/http/apiError'
import { callRaw } from '@/app/http/request'
import { isRecord, recordOf, textOf } from '@/lib/fields'
import { isYounger } from '@/lib/time'
import { wireOf } from '@/lib/wire'
import { inOneWindow } from '@/platform/oneWindow'
import { stored } from '@/platform/storage'
import type { WireSession } from '@/stores/wire'

export interface AccountSwitchSessionResult {
  ok: boolean
  code: number
  /** HTTP status, 0 when no response came. */
  statusCode: number
  message: string
  /** "network", "unavailable", or what the server says: "refresh_expired" and "expired" are final. */
  reason: string
  userId: number
  token: string
  expiresIn: number
  accountRefreshToken: string
  accountRefreshExpiresIn: number
  accountRefreshExpiresAt: number
}

interface ExchangeRequest {
  requestId: string
  createdAt: number
}

const TIMEOUT = 15_000
const REQUEST_ID_LIFE = 300_000
const storedRequests = stored<Record<string, ExchangeRequest>>('kobanest:account_exchange_pending_v1', {})

const count = (value: unknown) => Math.max(0, Number(value) || 0)

/** For a failure that the server gives no reason for. A proxy's page under a good status is no word of the server. */
function ownReason(status: number, body: unknown): string {
  if (!status) return 'network'
  if (respondsWith(401, status, body)) return 'expired'
  return status < 400 && !isRecord(body) ? 'unavailable' : ''
}

function readSessionResponse(status: number, body: unknown): AccountSwitchSessionResult {
  const envelope = recordOf(body)
  const payload = wireOf<WireSession>(isRecord(envelope.data) ? envelope.data : envelope)
  const { code } = envelope
  const accountRefreshToken = textOf(payload.account_refresh_token)
  const ok = status > 0 && status < 400 && isOk(code ?? 1) && !!accountRefreshToken
  return {
    ok,
    code: code === undefined || code === null ? Number(ok) : Number(code),
    statusCode: status,
    message: textOf(envelope.msg) || textOf(envelope.message),
    reason: textOf(payload.reason) || textOf(envelope.reason) || ownReason(status, body),
    userId: count(payload.user_id),
    token: textOf(payload.token),
    expiresIn: count(payload.expires_in),
    accountRefreshToken,
    accountRefreshExpiresIn: count(payload.account_refresh_expires_in),
    accountRefreshExpiresAt: count(payload.account_refresh_expires_at),
  }
}

/** The server may not have heard us, or could not answer: the same call can still succeed. */
const mayStillSucceed = ({ reason, statusCode }: AccountSwitchSessionResult) =>
  reason === 'network' || reason === 'unavailable' || statusCode >= 500

/** Whether a failed issue or exchange says that the session can't be renewed, ever. */
export const sessionIsLost = (failure: unknown): boolean =>
  ['refresh_expired', 'expired'].includes(textOf(recordOf(failure).reason))

/**
 * Whether an exchange for a token that the server has just called invalid is the end of it: while the app runs, a refusal
 * without a reason may pass, but a launch would go on as a user whom nothing obeys.
 */
export function exchangeIsRefused(failure: unknown): boolean {
  const { reason, statusCode } = failure as AccountSwitchSessionResult
  return sessionIsLost(failure) || (!reason && statusCode < 500 && statusCode !== 429)
}

async function ask(path: string, data: object, token?: string): Promise<AccountSwitchSessionResult> {
  const answer = await callRaw('POST', `/kobanest/account_session/${path}`, data, {
    timeout: TIMEOUT,
    headers: token ? { token } : {},
  })
  const result = readSessionResponse(answer.status, answer.body)
  if (!result.ok) throw result
  return result
}

const issuing = new Map<string, Promise<AccountSwitchSessionResult>>()
let lastIssue: Promise<unknown> = Promise.resolve()

/** Requests a refresh session. Requests run one after another; a second for the same token shares the response. */
export function issueAccountSwitchSession(accessToken: string): Promise<AccountSwitchSessionResult> {
  const token = textOf(accessToken)
  const running = issuing.get(token)
  if (running !== undefined) return running
  const issue = lastIssue.then(() => ask('issue', {}, token))
  lastIssue = issue.catch(() => {})
  issuing.set(token, issue)
  void lastIssue.then(() => issuing.delete(token))
  return issue
}

const exchanging = new Map<string, Promise<AccountSwitchSessionResult>>()

function isValid(stored: unknown): boolean {
  const { requestId, createdAt } = recordOf(stored)
  return /^asx_[\w-]{16,80}$/.test(String(requestId)) && isYounger(Number(createdAt), REQUEST_ID_LIFE)
}

/**
 * An exchange that was answered while the connection broke has used the refresh token up. With the same request id the
 * server repeats its response.
 */
function requestIdFor(key: string): string {
  const valid = Object.fromEntries(Object.entries(storedRequests.read()).filter(([, request]) => isValid(request)))
  const random = () => Math.random().toString(36).slice(2, 14)
  const request = valid[key] ?? {
    requestId: `asx_${Date.now().toString(36)}_${random()}${random()}`,
    createdAt: Date.now(),
  }
  storedRequests.write({ ...valid, [key]: request })
  return request.requestId
}

/** Windows that wake up together ask one after another, so that all get the one answer. */
export function exchangeAccountSwitchSession(refreshToken: string): Promise<AccountSwitchSessionResult> {
  const refresh_token = textOf(refreshToken)
  const running = exchanging.get(refresh_token)
  if (running !== undefined) return running
  const exchange = inOneWindow('kobanest:exchange', () => tryExchange(refresh_token)).finally(() =>
    exchanging.delete(refresh_token),
  )
  exchanging.set(refresh_token, exchange)
  return exchange
}

async function tryExchange(refresh_token: string): Promise<AccountSwitchSessionResult> {
  const key = refresh_token.slice(-32)
  const data = { refresh_token, request_id: requestIdFor(key) }
  try {
    return await ask('exchange', data).catch((failure: AccountSwitchSessionResult) => {
      const unclear = mayStillSucceed(failure) || (!failure.reason && !failure.code)
      if (!unclear) throw failure
      return ask('exchange', data)
    })
  } catch (failure) {
    if (!mayStillSucceed(failure as AccountSwitchSessionResult)) {
      const { [key]: _refused, ...others } = storedRequests.read()
      storedRequests.write(others)
    }
    throw failure
  }
}

/** Nobody waits for it: a refresh session that is not revoked ends by itself. */
export async function revokeAccountSwitchSession(refreshToken: string): Promise<void> {
  const refresh_token = textOf(refreshToken)
  if (refresh_token) await callRaw('POST', '/kobanest/account_session/revoke', { refresh_token }, { timeout: TIMEOUT })
}
