// The message that the user gets for a failed request.

import { firstText, isRecord, recordOf, textOf } from '@/lib/fields'

export interface ApiEnvelope {
  code?: number | string
  msg?: string
  data?: unknown
  status?: number | string
  [field: string]: unknown
}

type ErrorClass = 'serverBusy' | 'requestFailed' | 'rateLimited' | 'imageFormatUnsupported'

/** The first text. Some refusals carry "ok" or "success" as their message, which must not reach the user. */
const wordsOf = (...values: unknown[]) => firstText(...values.filter((text) => !/^(ok|success)$/i.test(textOf(text))))

/** The first message of a response, the failed items of a batch first. */
export function firstMessage(body: unknown): string {
  if (!isRecord(body)) return firstText(body)
  const data = recordOf(body.data)
  const failed = [data.failed, body.failed].find(Array.isArray) ?? []
  const items = failed.map(recordOf).map((item) => wordsOf(item.message, item.msg, item.errMsg, item.error))
  return wordsOf(...items, body.msg, body.message, body.errMsg, body.error, data.msg, data.message)
}

export function pickResponseMessage(body: unknown, fallback = ''): string {
  if (!isRecord(body)) return firstText(body) || fallback
  const data = recordOf(body.data)
  const res = recordOf(body.res)
  const { msg, message, errMsg, error, errorMessage } = body
  const own = wordsOf(msg, message, errMsg, error, errorMessage, data.msg, data.message, res.msg, res.message)
  return own || firstMessage(body) || fallback
}

const RATE_LIMIT = /(请求|操作).{0,8}频繁|too many requests|rate.?limit|\b[wrp]\/\d+\/min\b/i
const IMAGE_FORMAT = /上传文件格式受限制|uploaded file format is limited|unsupported (file|image) format/i
const HTML_PAGE = /<!doctype\s+html|<(html|head|body)\b/i

/** A response whose own message would tell the user nothing gets one of the client's. */
export function classifyApiError(body: unknown, status = 0): ErrorClass | '' {
  const message = firstMessage(body)
  if ([500, 502, 503, 504].includes(status)) return 'serverBusy'
  if (HTML_PAGE.test(message)) return 'requestFailed'
  const data = recordOf(recordOf(body).data)
  const waitIsKnown = Number.isInteger(data.retry_after) && Number(data.retry_after) > 0
  if (status === 429 && data.reason === 'order_rate_limited' && waitIsKnown && message) return ''
  if (status === 429 || RATE_LIMIT.test(message)) return 'rateLimited'
  return IMAGE_FORMAT.test(message) ? 'imageFormatUnsupported' : ''
}

/** HTTP status and envelope code say the same thing in two places. */
export function respondsWith(expected: 401 | 403, status: number, body: unknown): boolean {
  return status === expected || (isRecord(body) && Number(body.code ?? Number.NaN) === expected)
}

export const hasCode = (body: unknown): boolean => (recordOf(body).code ?? null) !== null

/** A code is a number or its text. */
export function isOk(code: unknown): boolean {
  return String(code) === '1'
}

/** A refusal because of too many or too similar comments, posts or messages. */
export function isAntiSpamResponse(
  body: unknown,
): body is ApiEnvelope & { data: { reason?: unknown; retry_after?: unknown } } {
  return isRecord(body) && body.code === 0 && recordOf(body.data).anti_spam === true
}
