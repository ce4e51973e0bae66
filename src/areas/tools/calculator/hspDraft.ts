// The answers between two visits: a session cookie on the web, seven days of storage in the phone's app.

import { type Fields, isRecord, numberOf } from '@/lib/fields'
import { decodeCookieRecord, encodeCookieRecord, sessionCookie, usesCookies } from '@/platform/cookies'
import { stored } from '@/platform/storage'
import { storedForUser } from '@/session/usersValues'
import { type HspForm, normalizeHspForm } from './hspForm'

export const COOKIE_KEY = 'kobanest_hsp_draft_v1'
export const APP_STORAGE_KEY = 'kobanest:hsp-draft:v1'
const DRAFT_TTL_SECONDS = 604_800

interface HspDraftRecord {
  form: HspForm
  savedAt: number
  /** In the app only. */
  expiresAt?: number
}

const storedDraft = storedForUser<Fields | null>((suffix) => {
  if (!usesCookies()) return stored<Fields | null>(APP_STORAGE_KEY + suffix, null)
  const cookie = sessionCookie(COOKIE_KEY + suffix.replace(':', '_'))
  return {
    read: () => decodeCookieRecord(cookie.read()),
    write: (record) => cookie.write(encodeCookieRecord(record)),
    remove: cookie.remove,
  }
})

/** Null when the browser or the phone has not kept it. */
export function saveHspDraft(form: HspForm, now = Date.now()): HspDraftRecord | null {
  const record = { form, savedAt: now, ...(!usesCookies() && { expiresAt: now + DRAFT_TTL_SECONDS * 1000 }) }
  return storedDraft.write(record) ? record : null
}

export function loadHspDraft(now = Date.now()): HspDraftRecord | null {
  const found = storedDraft.read()
  if (!isRecord(found?.form)) return null
  const record = { form: normalizeHspForm(found.form), savedAt: numberOf(found.savedAt) }
  if (usesCookies()) return record
  const expiresAt = numberOf(found.expiresAt)
  if (expiresAt > now) return { ...record, expiresAt }
  clearHspDraft()
  return null
}

export const clearHspDraft = (): void => storedDraft.remove()
