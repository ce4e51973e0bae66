/*
 * Checks where an advert leads, from a tap in the app and from a link outside it. Each test starts
 * at the entry page with a fresh fake network, then compares the open pages, the message shown and
 * the requests sent. Taps on our own web pages fetch credentials for the signed-in user, whereas
 * links from outside never do.
 */
import { beforeEach, expect, test } from 'vitest'
import { openFromOutside } from '@/app/links/openFromOutside'
import { hideToast, shownToast } from '@/app/toast'
import { config } from '@/config'
import { addressOf, openPage, startPages, topPage, visits } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { type FakeResponse, fakeNetwork } from '../../../tests/fakeNetwork'
import { linkForUser, openAdvert } from './openAdvert'

/**
 * `{token}` is a placeholder that is filled from the server's answer.
 */
const campaign = { url: 'https://x.kobanest.example/?token={token}', title: 'T' }
let answer: FakeResponse
let calls: ReturnType<typeof fakeNetwork>
const shown = () => visits.value.map(addressOf)
const signIn = () => useUserStore().setUserInfo({ id: 7, token: 't7', isLogin: true })

beforeEach(() => {
  hideToast()
  answer = { code: 1, data: { uid: 7, token: 'abc', time: 99 } } as FakeResponse
  // The function reads `answer` at each request, so a test can still replace it after this setup.
  calls = fakeNetwork(() => answer)
  // `/pages/gone` is left out on purpose for the tests of unknown pages.
  const paths = ['index', 'user', 'product/goods', 'article/advert', 'user/auth/auth'].map((name) => `/pages/${name}`)
  // An earlier test may have left its page's address in the hash.
  location.hash = ''
  startPages({
    routes: paths.map((path) => ({ path, bar: 'own' })),
    entry: '/pages/index',
    load: async () => ({ render: () => null }),
  })
})

// The sign-in page receives the way back, with the advert's link encoded inside it and `{token}`
// still unfilled. No credentials are requested for a guest.
test('a guest signs in first and comes back to the entry', async () => {
  expect(await openAdvert(campaign)).toBe(false)
  expect(topPage()?.path).toBe('/pages/user/auth/auth')
  expect(topPage()?.query.url).toBe(
    '/pages/article/advert?auth_entry=1&url=https%3A%2F%2Fx.kobanest.example%2F%3Ftoken%3D%7Btoken%7D&title=T',
  )
  expect(calls).toHaveLength(0)
})

test('our own web page gets credentials of the signed-in user', async () => {
  signIn()
  openPage('/pages/article/advert')
  expect(await openAdvert(campaign, { replace: true })).toBe(true)
  // The entry and one advert page: with `replace` the new page takes the place of the one opened
  // above.
  expect(shown()).toHaveLength(2)
  const page = topPage()
  expect(page && linkForUser(page)).toBe('https://x.kobanest.example/?token=abc&uid=7&time=99&times=99&lang=en')
  expect(location.hash).toContain('article/advert')
  // The credentials reach the page through `linkForUser` and must not show in the address.
  expect(location.hash).not.toContain('abc')
  expect(calls.map(({ path, body }) => [path, body])).toEqual([
    ['/kobanest/advert_auth/entry', { time: expect.stringMatching(/^\d{10}$/) }],
  ])
})

// The fields may have other names and lie up to two envelopes deep. In the second reply the inner
// time of 99 must win over the outer 5.
test.each([
  { code: 1, user_id: 7, encrypted_token: 'abc', times: 99 },
  { code: 1, time: 5, data: { data: { userId: 7, encryptedToken: 'abc', time: 99 } } },
])('credentials are found in %j', async (reply) => {
  signIn()
  answer = reply
  await openAdvert(campaign)
  const page = topPage()
  expect(page && linkForUser(page)).toContain('token=abc&uid=7&time=99')
})

test('a second tap opens no second page', async () => {
  signIn()
  expect(await Promise.all([openAdvert(campaign), openAdvert(campaign)])).toEqual([true, false])
  expect(shown()).toHaveLength(2)
})

test('credentials that come after the user has changed open nothing', async () => {
  signIn()
  const opened = openAdvert(campaign)
  // The user changes while the request is under way, so credentials made for user 7 must not open
  // a page for user 8.
  useUserStore().setUserInfo({ id: 8, token: 't8' })
  expect([await opened, shown()]).toEqual([false, ['/pages/index']])
})

// A time of `9x` is no number and makes the credentials count as missing. The server's own words
// are shown if it sends some.
test.each([
  ['no credentials in the answer', { code: 1, data: { uid: 7, token: 'abc', time: '9x' } }, 'Request failed'],
  ['a refusal without a word', { code: 4 }, 'Request failed'],
  ['a refusal that the user has read', { code: 9, msg: 'Not today' }, 'Not today'],
  ['no connection', undefined, 'Network error'],
])('%s: one message, and the user stays', async (_name, reply, message) => {
  signIn()
  answer = reply as FakeResponse
  expect(await openAdvert(campaign)).toBe(false)
  expect(shownToast.value?.message).toContain(message)
  expect(shown()).toEqual(['/pages/index'])
})

// An address that is encoded as a whole is decoded, but `%26` inside a plain one must stay:
// decoded too early, the id `1&2` would break off after 1. `/pages/user` takes the entry's place,
// though with a query it opens on top.
test.each([
  [{ url: 'pages/product/goods?id=1%262' }, ['/pages/index', '/pages/product/goods?id=1%262'], true],
  [{ url: '%2Fpages%2Fproduct%2Fgoods%3Fid%3D1' }, ['/pages/index', '/pages/product/goods?id=1'], true],
  [{ url: '/pages/user' }, ['/pages/user'], true],
  [{ url: '/pages/user?a=1' }, ['/pages/index', '/pages/user?a=1'], true],
  [
    { url: `${config.mainH5Origin}/#/pages/product/goods?id=1%262` },
    ['/pages/index', '/pages/product/goods?id=1%262'],
    true,
  ],
  [{ url: `${config.mainH5Origin}/#/pages/user` }, ['/pages/user'], true],
  [{ url: '/pages/gone' }, ['/pages/index'], false],
  [{ title: 'only a picture' }, ['/pages/index'], false],
])('%j opens %j', async (item, pages, opened) => {
  expect(await openAdvert(item)).toBe(opened)
  expect(shown()).toEqual(pages)
})

// `auth_entry` is dropped from the address, and `{token}` stays unfilled although a user is signed
// in. An address encoded once still opens; one encoded twice ends at the entry, like an unknown
// page or another scheme.
test.each([
  ['/pages/product/goods?id=7', '/pages/product/goods?id=7'],
  ['/pages/product/goods?name=a%23b&id=7#top', '/pages/product/goods?name=a%23b&id=7'],
  [`${config.mainH5Origin}/#/pages/product/goods?id=7`, '/pages/product/goods?id=7'],
  [
    `${config.mainH5Origin}/#/pages/article/advert?auth_entry=1&url=https%3A%2F%2Fa.test`,
    '/pages/article/advert?url=https%3A%2F%2Fa.test',
  ],
  [campaign.url, '/pages/article/advert?url=https%3A%2F%2Fx.kobanest.example%2F%3Ftoken%3D%7Btoken%7D'],
  ['/pages/article/advert?auth_entry=1&url=https%3A%2F%2Fa.test', '/pages/article/advert?url=https%3A%2F%2Fa.test'],
  ['%2Fpages%2Farticle%2Fadvert%3Fauth_entry%3D1%26url%3Dx', '/pages/article/advert?url=x'],
  ['%252Fpages%252Farticle%252Fadvert%253Fauth_entry%253D1', '/pages/index'],
  ['javascript:alert(1)', '/pages/index'],
  ['/pages/gone', '/pages/index'],
])('%s from outside opens without credentials', (target, page) => {
  signIn()
  openFromOutside(target)
  expect(shown().at(-1)).toBe(page)
  expect(calls).toHaveLength(0)
})
