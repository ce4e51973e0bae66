import { afterEach, expect, test, vi } from 'vitest'
import { sessionCookie } from '@/platform/cookies'
import { APP_STORAGE_KEY, COOKIE_KEY, clearHspDraft, loadHspDraft, saveHspDraft } from './hspDraft'
import { normalizeHspForm } from './hspForm'

const form = normalizeHspForm({ activity: 'technical', age: 34 })
const WEEK = 7 * 24 * 3600 * 1000

afterEach(() => {
  vi.unstubAllEnvs()
  clearHspDraft()
})

test('on the web the draft is a cookie, however old', () => {
  saveHspDraft(form, 1000)
  expect(localStorage.getItem(APP_STORAGE_KEY)).toBeNull()
  expect(loadHspDraft(9 * WEEK)).toEqual({ form, savedAt: 1000 })
  clearHspDraft()
  expect(document.cookie).toBe('')
})

test.each(['%7B', '%7B%7D'])('the cookie %s is no draft', (text) => {
  sessionCookie(COOKIE_KEY).write(text)
  expect(loadHspDraft()).toBeNull()
})

test('in the app it is stored for seven days', () => {
  vi.stubEnv('VITE_NATIVE_APP', '1')
  saveHspDraft(form, 1000)
  expect(document.cookie).toBe('')
  expect(loadHspDraft(WEEK + 999)).toEqual({ form, savedAt: 1000, expiresAt: WEEK + 1000 })
  expect(loadHspDraft(WEEK + 1000)).toBeNull()
  expect(localStorage.getItem(APP_STORAGE_KEY)).toBeNull()
})
