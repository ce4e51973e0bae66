// Results that no response stands behind, or that say something else than the response did.

import { type Fields, isRecord } from '@/lib/fields'
import { type ApiEnvelope, pickResponseMessage } from './apiError'
import type { Failure, Result } from './request'

/** The user has not been told. Without a message, the caller's own words are shown. */
export const failureOf = (why: Failure['why'], message = ''): Failure => ({ ok: false, why, told: false, message })

/** For work that has been overtaken, as by a change of the user: there is nothing to tell. */
export const DROPPED: Failure = { ...failureOf('withheld'), told: true }

export const successOf = <T>(data: T): Result<T> => ({ ok: true, data, msg: '', body: {} })

/** For `withData`, on calls whose fields may stand in the envelope itself, in place of its `data`. */
export const payloadOf = (data: unknown, body: ApiEnvelope): Fields => (isRecord(data) ? data : body)

/** The same result with other data. For data that have been read already; a response is read by `withData`. */
export const mapData = <T, U>(result: Result<T>, change: (data: T) => U): Result<U> =>
  result.ok ? { ...result, data: change(result.data) } : result

/** The same result; a failure for which the server gives no reason gets this message. */
export const withFailureText = <T>(result: Result<T>, message: string): Result<T> =>
  result.ok || pickResponseMessage(result.body) ? result : { ...result, message }

/** The server has understood the request and says no, such as for lack of a right. A proxy's page has no code. */
export const isRefusal = ({ why, status, code }: Failure): boolean =>
  why === 'refused' || (why === 'withheld' && (status === 403 || (status === 200 && code !== undefined)))
