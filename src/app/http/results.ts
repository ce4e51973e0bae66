// What a request comes to, for the page that sent it: data, or a failure and its words.

import texts from '@/app/texts/request'
import { toast } from '@/app/toast'
import { normalizeVisibleText } from '@/i18n/phrases'
import { useText } from '@/i18n/useText'
import { type Fields, isRecord } from '@/lib/fields'
import { appVisible } from '@/platform/appState'
import type { HttpResponse, NoResponse } from '@/platform/network'
import { type ApiEnvelope, classifyApiError, pickResponseMessage } from './apiError'

export type Result<T> = { ok: true; data: T; msg: string; body: ApiEnvelope } | Failure

export interface Failure {
  ok: false
  /**
   * "refused": the server said no, and the page explains. "withheld": any other bad response. "unreachable": no HTTP
   * response. "unreadable": the reader of its data threw. "dropped": the user who asked has gone, or something newer has
   * overtaken it: there is nothing to tell or to undo.
   */
  why: 'refused' | 'withheld' | 'unreachable' | 'unreadable' | 'dropped'
  /** The user has seen a message already, or is meant to see none. */
  told: boolean
  /** The server's words, else ours. */
  message: string
  /** The HTTP status, when a response came. */
  status?: number
  /** The envelope's code. */
  code?: number
  body?: ApiEnvelope
  /** Known even without an answer: the request only reads, or was looked for in vain. */
  changedNothing?: boolean
  /** Nobody could say yet whether the request has done its work: to ask before another try, see `orArrived`. */
  hasArrived?: HasArrived
}

/** Undefined when this has got no answer either. */
type HasArrived = () => Promise<boolean | undefined>

const t = useText(texts)

/** What a failed response says to the user. */
export function responseMessage({ status, body }: HttpResponse | NoResponse, fallback = t('requestFailed')): string {
  if (!status) return t('networkRetry')
  const known = classifyApiError(body, status)
  return known ? t(known) : normalizeVisibleText(pickResponseMessage(body)) || fallback
}

/** The same result with its data read into a record of ours. A reader that throws makes it a failure. */
export function withData<T>(result: Result<unknown>, read: (data: unknown, body: ApiEnvelope) => T): Result<T> {
  if (!result.ok) return result
  try {
    return { ...result, data: read(result.data, result.body) }
  } catch (error) {
    console.error('[API][UNREADABLE]', error)
    // Without the envelope: its `msg` says "success".
    return { ok: false, why: 'unreadable', told: false, message: t('requestFailed'), status: 200 }
  }
}

/** Shows why a request failed, unless the user has been told. `fallback` is for a server that gives no reason. */
export function tellFailure(result: Result<unknown>, fallback = ''): void {
  if (result.ok || result.told) return
  void toast((!pickResponseMessage(result.body) && fallback) || result.message || t('requestFailed'), { icon: 'error' })
}

/** The same for a load that nobody has tapped for: code 4 ends it without a word, and so does a user who is away. */
export function tellLoadFailure(result: Result<unknown>, fallback = ''): void {
  if (!result.ok && result.code !== 4 && appVisible.value) tellFailure(result, fallback)
}

/** The user has not been told. Without a message, the caller's own words are shown. */
export const failureOf = (why: Failure['why'], message = ''): Failure => ({ ok: false, why, told: false, message })

/** For work that has been overtaken; a request returns it by itself when its user has gone. */
export const DROPPED: Failure = { ...failureOf('dropped'), told: true }

export const successOf = <T>(data: T): Result<T> => ({ ok: true, data, msg: '', body: {} })

/** For `withData`, on calls whose fields may stand in the envelope itself, in place of its `data`. */
export const payloadOf = (data: unknown, body: ApiEnvelope): Fields => (isRecord(data) ? data : body)

/** The same result with other data. For data that have been read already; a response is read by `withData`. */
export const mapData = <T, U>(result: Result<T>, change: (data: T) => U): Result<U> =>
  result.ok ? { ...result, data: change(result.data) } : result

/** The same result; a failure for which the server gives no reason gets this message. */
export const withFailureText = <T>(result: Result<T>, message: string): Result<T> =>
  result.ok || pickResponseMessage(result.body) ? result : { ...result, message }

/** Nobody knows whether the server has done what it was asked to. */
export const isUnanswered = ({ why, status = 0, code, changedNothing }: Failure): boolean =>
  !changedNothing && why !== 'refused' && (status >= 500 || (code === undefined && status < 400))

/**
 * For a request that must not be sent twice: where its answer was lost, `hasArrived` looks for what it has done. While
 * that can't be found out, `useAction` asks it again before another try.
 */
export async function orArrived(result: Result<unknown>, hasArrived: HasArrived): Promise<Result<unknown>> {
  if (result.ok || result.why === 'dropped' || !isUnanswered(result)) return result
  const arrived = await hasArrived()
  if (arrived) return successOf(undefined)
  return arrived === undefined ? { ...result, hasArrived } : { ...result, changedNothing: true }
}

/** The server has understood the request and says no, such as for lack of a right. A proxy's page has no code. */
export const isRefusal = ({ why, status, code }: Failure): boolean =>
  why === 'refused' || (why === 'withheld' && (status === 403 || (status === 200 && code !== undefined)))
