import { callSite, type SiteAnswer } from '@/areas/campaign/webPage/siteCall'
import { type Fields, firstText, recordOf } from '@/lib/fields'
import { language, type TextKey, t } from './language'

/** A failure has no message where the server gave no reason: the caller knows what went wrong then. */
export type Outcome = { ok: true; data: unknown } | { ok: false; message: string }

const PHRASES: [RegExp, TextKey][] = [
  [/登录|login|入口|token/i, 'loginRequired'],
  [/没有可用|次数|chance/i, 'noChances'],
  [/尚未开启|未开始|not started|chưa bắt đầu|まだ開始/i, 'notStartedMessage'],
  [/活动已结束/, 'endedHint'],
  [/活动暂未开放/, 'closedHint'],
]
const HAN_OR_KANA = /[\u3400-\u9fff\u3040-\u30ff]/

export const hasAuth = (address: URLSearchParams): boolean =>
  Number(address.get('uid')) > 0 && !!address.get('token') && !!(address.get('time') || address.get('times'))

/** The server's reason in the page's language, as far as the page knows it. */
export function apiError(answer: Fields): string {
  const message = firstText(answer.msg, answer.message)
  const known = PHRASES.find(([pattern]) => pattern.test(message))
  if (known) return t(known[1])
  return ['ko', 'zh-tw', 'ne'].includes(language.code) && HAN_OR_KANA.test(message) ? t('loadFailed') : message
}

export function readAnswer({ ok, status, body }: SiteAnswer): Outcome {
  const code = Number(body?.code)
  if (status === 401 || code === 401) return { ok: false, message: t('loginRequired') }
  if (!ok || !body || code === 0 || code === 403) return { ok: false, message: apiError(body ?? {}) }
  return { ok: true, data: (code ? body.data : undefined) ?? recordOf(body.data).data ?? body.data ?? body }
}

/** A page that is previewed on a developer's machine asks the back-end on a port of its own. */
export function apiUrl(
  path: string,
  { protocol, hostname, port }: Pick<URL, 'protocol' | 'hostname' | 'port'> = location,
) {
  const previewHosts: string[] = import.meta.env.VITE_PREVIEW_HOSTS.split(/[\s,]+/).filter(Boolean)
  const localPreviewApiPort = import.meta.env.VITE_PREVIEW_API_PORT
  const isPreview = previewHosts.includes(hostname) && port !== localPreviewApiPort
  return isPreview ? `${protocol}//${hostname}:${localPreviewApiPort}${path}` : path
}

export const fetchJson = async (path: string, query: URLSearchParams, form?: URLSearchParams): Promise<Outcome> =>
  readAnswer(await callSite(apiUrl(path), query, form))
