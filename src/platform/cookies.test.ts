import { afterEach, expect, test, vi } from 'vitest'
import { decodeCookieRecord, encodeCookieRecord, sessionCookie } from './cookies'

declare const jsdom: { reconfigure(settings: { url: string }): void }

afterEach(() => {
  vi.restoreAllMocks()
})

test('a record comes back from its own cookie, until that is removed', () => {
  const cookie = sessionCookie('draft')
  sessionCookie('old_draft').write('other')
  expect(cookie.read()).toBe('')
  expect(cookie.write(encodeCookieRecord({ note: 'a; b=点' }))).toBe(true)
  expect(decodeCookieRecord(cookie.read())).toEqual({ note: 'a; b=点' })
  cookie.remove()
  expect(document.cookie).toBe('old_draft=other')
})

test.each([undefined, '', '%E0%A4', '{broken', '7', 'null', '%5B%5D'])('%s holds no record', (text) => {
  expect(decodeCookieRecord(text)).toBeNull()
})

test('a cookie has no expiry, and is secure where the page is', () => {
  const written = vi.spyOn(document, 'cookie', 'set').mockImplementation(() => {})
  expect(sessionCookie('a').write('1')).toBe(false)
  jsdom.reconfigure({ url: 'https://nest.example' })
  sessionCookie('a').remove()
  expect(written.mock.calls.flat()).toEqual([
    'a=1; Path=/; SameSite=Lax',
    'a=; Max-Age=0; Path=/; SameSite=Lax; Secure',
  ])
})
