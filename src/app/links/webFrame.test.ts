/*
 * Checks how an address is sorted into one of our own pages, a framed page with limits, or
 * nothing. Own pages come back with `url` alone; others get a sandbox and, depending on host and
 * credentials, a foreign host and the hint that a frame won't do.
 */
import { expect, test } from 'vitest'
import { webFrameOf } from './webFrame'

const frame = (address: string) =>
  webFrameOf(address, { rootDomain: 'nest.example', localHosts: [] }, 'https://app.nest.example')

test('our own web pages are trusted, by address or path', () => {
  expect(frame('https://www.nest.example/static/pages/legal/terms.html')).toEqual({
    url: 'https://www.nest.example/static/pages/legal/terms.html',
  })
  expect(frame('/static/pages/tools/a.html?lang=jp')).toEqual({
    url: 'https://app.nest.example/static/pages/tools/a.html?lang=jp',
  })
})

test('other pages keep their own origin, but never share ours', () => {
  expect(frame('http://city.example/a')).toMatchObject({
    foreignHost: 'city.example',
    sandbox: expect.stringContaining('allow-same-origin'),
  })
  // These share the app's origin without being own pages. The URL parser resolves `..` to
  // `/uploads/a.html`, `%2F` stays escaped in the path and is refused for it, and with `#` the
  // path is just `/`.
  for (const address of [
    'https://app.nest.example/uploads/a.html',
    '/static/pages/../../uploads/a.html',
    '/static/pages/..%2F..%2Fuploads/a.html',
    '/#/pages/user',
  ])
    expect(frame(address)?.sandbox).not.toContain('allow-same-origin')
  expect(frame('https://evil.example/static/pages/a.html')?.sandbox).not.toContain('top-navigation')
})

// `http:` needs a browser because the app's origin is `https:`. The last row is one of our own
// pages, which returns before the question is asked, PDF or not.
test.each([
  ['https://city.example/a', false],
  ['http://city.example/a', true],
  ['https://city.example/garbage.PDF?year=2026', true],
  [`${import.meta.env.VITE_MAPS_SEARCH_URL}?api=1&query=35.1,139.2`, true],
  ['https://maps.app.goo.gl/Xy3?g_st=ic', true],
  ['https://goo.gl/maps/Xy3', true],
  ['https://goo.gl/news', false],
  ['https://www.google.co.jp/maps/place/%E4%B8%8A%E9%87%8E%E9%A7%85/@35.71,139.77,17z', true],
  ['https://maps.google.com/?q=35.71,139.77', true],
  ['https://maps.google.com/maps?q=35.71,139.77&output=embed', false],
  ['https://maps.apple.com/place?address=Ueno&coordinate=35.71,139.77', true],
  ['https://maps.apple/p/Xy3', true],
  ['https://share.google/Xy3', true],
  ['/static/pages/legal/terms.pdf', undefined],
])('%s needs a browser of its own: %s', (address, expected) => expect(frame(address)?.needsBrowser).toBe(expected))

test('an address with credentials is not handed to a browser', () => {
  expect(frame('https://sister.nest.example/in?token=t1&uid=7')?.foreignHost).toBeUndefined()
  // Another site names itself, whatever its address carries.
  expect(frame('https://evil.example/in?token=1')?.foreignHost).toBe('evil.example')
})

test.each([
  'javascript:alert(1)',
  'data:text/html,x',
  'file:///etc/passwd',
  'blob:https://app.nest.example/1',
  'http://',
])('%s is no web page', (address) => expect(frame(address)).toBeUndefined())
