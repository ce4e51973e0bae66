/*
 * Checks which addresses may receive the user's credentials, how these are written into a link,
 * which entries need a user, and where an entry or a sign-in leads. Only the first table passes
 * its own hosts; the other tests go by `config`, so they hold only while its root domain covers
 * the sample addresses. Routes and links are compared as exact text, so the order and encoding of
 * query pairs count too.
 */
import { expect, test } from 'vitest'
import {
  appendAdvertAuthParams,
  buildAdvertAuthReturnRoute,
  buildAdvertRoute,
  isAdvertAuthTargetAllowed,
  requiresAdvertLogin,
  resolveAdvertLangParam,
} from './advertLink'

const release = { rootDomain: 'kobanest.example', localHosts: [] }
/**
 * Local hosts are the only difference from `release`; for them plain http is enough, but other
 * schemes are still refused.
 */
const debug = { ...release, localHosts: ['localhost'] }

// The host is compared with a dot before it: ".evilkobanest.example" doesn't end in
// ".kobanest.example", while the bare root domain does. The tab is refused before parsing, since a
// browser would drop it and open another host.
test.each([
  ['https://kobanest.example/a', release, true],
  ['HTTPS://Shop.Kobanest.Example.:444/a', release, true],
  ['http://www.kobanest.example/', release, false],
  ['https://evilkobanest.example/', release, false],
  ['https://kobanest.example.evil.test/', release, false],
  ['https://kobanest.example@evil.test/', release, false],
  ['https://evil.test\\.kobanest.example/', release, false],
  ['https://evil.test\\@kobanest.example/', release, false],
  ['https://www.kobane\tst.example/', release, false],
  ['https://www.kobanest.example/a b', release, true],
  ['https://www.kobanest .example/', release, false],
  ['https:///', release, false],
  ['http://localhost:5173/', release, false],
  ['http://localhost:5173/', debug, true],
  ['javascript://localhost/', debug, false],
])('credentials for %s', (link, hosts, allowed) => {
  expect(isAdvertAuthTargetAllowed(link, hosts)).toBe(allowed)
})

const credentials = { userId: '7', encryptedToken: 'a/b', time: '99', lang: 'jp' }

// A name that is there already is filled in place, its repeats go, and missing ones are added at
// the end: `token&token=2` becomes one `token`. The pair `a=%20` keeps its spelling. Without a
// `token` key nothing is added, not even `lang`; on a foreign host or over http only `lang` is,
// and `{token}` stays as written.
test.each([
  [
    'https://x.kobanest.example/?token={token}&uid={uid}&time={time}&lang={lang}',
    'https://x.kobanest.example/?token=a%2Fb&uid=7&time=99&lang=jp&times=99',
  ],
  [
    'https://x.kobanest.example/?a=%20&token&token=2#top',
    'https://x.kobanest.example/?a=%20&token=a%2Fb&uid=7&time=99&times=99&lang=jp#top',
  ],
  [
    'https://x.kobanest.example/?a=1#/pages/x?token=',
    'https://x.kobanest.example/?a=1#/pages/x?token=a%2Fb&uid=7&time=99&times=99&lang=jp',
  ],
  ['https://x.kobanest.example/?a=1', 'https://x.kobanest.example/?a=1'],
  ['https://evil.test/?token={token}', 'https://evil.test/?token={token}&lang=jp'],
  ['http://x.kobanest.example/?token={token}', 'http://x.kobanest.example/?token={token}&lang=jp'],
])('%s gets what it asks for', (link, expected) => {
  expect(appendAdvertAuthParams(link, credentials)).toBe(expected)
})

// In a web address the page is looked for behind the "#", so the same path in front of it asks for
// no user. A foreign host ends the check before the token or the campaign name counts.
test.each([
  [{ need_login: 'true' }, true],
  [{ need_login: 2, id: 3 }, false],
  [{ url: 'https://x.kobanest.example/?token=' }, true],
  [{ url: 'https://evil.test/?token=' }, false],
  [{ url: 'https://evil.test/monthly-ambassador.html' }, false],
  [{ url: '/static/pages/activity/Daily-Lucky-Wheel.html?a' }, true],
  [{ path: 'pages/user/invite' }, true],
  [{ path: '/pages/user/invites' }, false],
  [{ link: 'https://x.kobanest.example/#/pages/article/details?id=3' }, true],
  [{ link: 'https://x.kobanest.example/pages/article/details?id=3' }, false],
])('%j needs a user: %s', (item, needed) => {
  expect(requiresAdvertLogin(item)).toBe(needed)
})

// A blank `url` gives way to `href`, and a path gets its leading slash. With neither link nor id
// the route is empty, whatever the title.
test.each([
  [
    { url: ' ', href: 'https://evil.test/?a=1&b', name: 'A&B' },
    '/pages/article/advert?url=https%3A%2F%2Fevil.test%2F%3Fa%3D1%26b&title=A%26B',
  ],
  [{ path: 'pages/user?x=1' }, '/pages/user?x=1'],
  [{ id: 5, title: 'T' }, '/pages/article/advert?id=5&title=T'],
  [{ id: '', title: 'T' }, ''],
])('%j leads to %s', (item, route) => {
  expect(buildAdvertRoute(item, credentials)).toBe(route)
})

test('a sign-in leads back to the entry', () => {
  const route = (item: object) => buildAdvertAuthReturnRoute(item)
  // The id is left out once there is a link. `isIssuedAuthEntry` compares whole links, so the
  // order of these fields matters.
  expect(route({ url: 'https://a.test/?b', title: 'T', id: 1 })).toBe(
    '/pages/article/advert?auth_entry=1&url=https%3A%2F%2Fa.test%2F%3Fb&title=T',
  )
  expect(route({ id: 5 })).toBe('/pages/article/advert?auth_entry=1&id=5')
})

test('languages as our web pages name them', () => {
  expect(['zh-Hant-TW', 'zh-Hans-CN', 'pt-BR', 'ne-NP'].map(resolveAdvertLangParam)).toEqual([
    'zh-tw',
    'cn',
    'jp',
    'ne',
  ])
})
