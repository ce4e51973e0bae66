// The server refuses comments, posts and messages that come too fast, and says how long to wait. What it said is kept
// per user and input while the app runs; `AntiSpamHint` counts it down under the input.

import { type ApiEnvelope, isAntiSpamResponse } from '@/app/http/apiError'
import { useText } from '@/i18n/useText'
import { twoDigits } from '@/lib/time'
import { emitAppEvent } from '@/platform/events'
import texts from './texts/antiSpam'

export interface AntiSpamLimit {
  /** "comment", "post", or "chat:" and the other's id. */
  scope: string
  uid: number
  reason: string
  /** Milliseconds */
  expiresAt: number
}

declare module '@/platform/events' {
  interface AppEvents {
    'anti-spam-limit': AntiSpamLimit
  }
}

const t = useText(texts)
const limits = new Map<string, AntiSpamLimit>()
const keyOf = (uid: number, scope: string) => `${uid}:${scope}`

/** Which input a call belongs to; empty for calls without one. */
export function antiSpamScope(url: string, data?: unknown): string {
  const path = url.split('?')[0].toLowerCase()
  if (/\/bbs\/(news_)?comment\/submit$/.test(path)) return 'comment'
  if (/\/bbs\/post\/(submit|updateown)$/.test(path)) return 'post'
  if (!path.endsWith('/kobanest/chat/send')) return ''
  return `chat:${Number((data as { to_id?: unknown } | undefined)?.to_id) || 0}`
}

/** Guests and calls without an input have no limit. A limit without a waiting time leaves an earlier one in force. */
export function captureAntiSpam(body: unknown, scope: string, uid: number, now = Date.now()): AntiSpamLimit | null {
  if (!isAntiSpamResponse(body) || !scope || !uid) return null
  const { reason, retry_after } = body.data
  const seconds = Math.max(0, Number(retry_after) || 0)
  const limit = { scope, uid, reason: String(reason ?? ''), expiresAt: now + seconds * 1000 }
  if (seconds) limits.set(keyOf(uid, scope), limit)
  return limit
}

export function getAntiSpamHint(uid: number, scope: string): AntiSpamLimit | null {
  return limits.get(keyOf(uid, scope)) ?? null
}

export function antiSpamMessage(reason: string): string {
  if (reason === 'awaiting_reply') return t('reply')
  if (reason === 'stranger_text_only') return t('attachment')
  if (reason.startsWith('contact_')) return t('contact')
  if (reason.startsWith('duplicate_')) return t('duplicate')
  if (reason === 'speaking_restricted' || reason === 'account_locked') return t('muted')
  if (reason === 'write_temporarily_unavailable') return t('busy')
  if (reason === 'invalid_recipient' || reason === 'peer_blocked') return t('blocked')
  return t('wait')
}

/** The reason and the time left, such as "… · 05:00 until you can retry"; empty once the time is up. */
export function antiSpamCountdown(hint: AntiSpamLimit | null, now = Date.now()): string {
  const left = Math.ceil(((hint?.expiresAt ?? 0) - now) / 1000)
  if (!hint || left <= 0) return ''
  const hours = Math.floor(left / 3600)
  const time = `${hours ? `${hours}:` : ''}${twoDigits(Math.floor(left / 60) % 60)}:${twoDigits(left % 60)}`
  return `${antiSpamMessage(hint.reason)} · ${time} ${t('remaining')}`
}

/** For the request client: keeps the limit, tells the inputs that show it, and returns what to tell the user. */
export function refusedAsSpam(url: string, data: unknown, userId: number, envelope: ApiEnvelope): string {
  const limit = captureAntiSpam(envelope, antiSpamScope(url, data), userId)
  if (limit) emitAppEvent('anti-spam-limit', limit)
  return antiSpamMessage(String((envelope.data as { reason?: unknown }).reason ?? ''))
}
