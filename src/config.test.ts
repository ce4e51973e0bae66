/*
 * Checks which addresses `createConfig` derives from the build's settings and the page's address.
 * Most cases go through `onPage`, which keeps one set of web settings and varies the page; the
 * phone app's cases call `createConfig` themselves, since there the settings decide and the page
 * does not.
 */
import { describe, expect, it } from 'vitest'
import { createConfig, socketUrlOf } from './config'

const settings = {
  nativeApp: false,
  mainHost: 'www.main.example',
  rootDomain: 'main.example',
  devApiOrigin: 'https://dev.main.example',
  requestSignSeed: '',
}

/**
 * A `URL` has the protocol, hostname and port that `createConfig` reads from a page, with an empty
 * port where the address names none.
 */
const onPage = (address: string, override = '') => createConfig(settings, new URL(address), override)

describe('where the back-end is', () => {
  it.each([
    ['https://www.main.example', '', 'https://www.main.example'],
    ['https://tea-house.main.example', '', 'https://tea-house.main.example'],
    ['http://localhost:5173', '', 'http://127.0.0.1:8787'],
    ['http://0.0.0.0:5173', '', 'http://127.0.0.1:8787'],
    ['http://localhost:5173', ' http://localhost:21000// ', 'http://localhost:21000'],
    ['http://192.168.1.20:8787', '', 'http://192.168.1.20:8787'],
    ['http://192.168.1.20:5173', '', 'https://dev.main.example'],
    ['http://mac.local:5173', '', 'https://dev.main.example'],
    // Not private, so no page there may be led to another back-end.
    ['http://172.15.0.1', 'http://elsewhere.example', 'http://172.15.0.1'],
  ])('%s with the override "%s" asks %s', (page, override, origin) => {
    expect(onPage(page, override).appurl).toBe(`${origin}/api`)
  })

  it('is always the main host in the phone app, whatever page the shell loads it from', () => {
    const app = createConfig({ ...settings, nativeApp: true }, new URL('http://localhost:8080'), 'http://x.example')
    expect(app).toMatchObject({
      appurl: 'https://www.main.example/api',
      cdnurl: 'https://www.main.example',
      socketurl: 'wss://www.main.example/ws',
      h5url: 'https://www.main.example/#/',
      debug: false,
      shopSubdomainSlug: '',
    })
  })

  it('is a stand-in on this machine for a phone app that is built to try a shell', () => {
    // The port is cut off before the host is judged: `localhost:5173` counts as `localhost`, which
    // gives http, ws and `debug`, though the page itself is https.
    const trial = { ...settings, nativeApp: true, mainHost: 'localhost:5173' }
    const app = createConfig(trial, new URL('https://app.example'), '')
    expect(app).toMatchObject({ appurl: 'http://localhost:5173/api', socketurl: 'ws://localhost:5173/ws', debug: true })
  })
})

// The pattern must match the whole host, so a name that merely begins with the digits of a private
// address is public.
it.each([
  ['127.0.0.1', true],
  ['10.1.2.3', true],
  ['172.31.0.9', true],
  ['172.32.0.9', false],
  ['127.main.example', false],
  ['192.168.1.20.main.example', false],
])('debugging on %s is %s', (host, debug) => {
  expect(onPage(`http://${host}`).debug).toBe(debug)
})

it.each([
  ['tea-house', 'tea-house'],
  ['ab', ''],
  ['www', ''],
  ['a.shop', ''],
  ['-shop', ''],
  ['s'.repeat(33), ''],
])('the sub-domain %s is the shop "%s"', (label, slug) => {
  expect(onPage(`https://${label}.main.example`).shopSubdomainSlug).toBe(slug)
})

// On the public site the other origins come from the settings, always with https. Under
// `localhost` they keep the page's protocol and port. The dot that ends the first hostname must
// not hide the shop.
it.each([
  ['https://tea.main.example.', 'https://www.main.example', 'https://cups.main.example'],
  ['http://tea.localhost:5173', 'http://localhost:5173', 'http://cups.localhost:5173'],
])('from the shop at %s, the main site is %s and another shop %s', (page, main, other) => {
  const { shopSubdomainSlug, mainSiteOrigin, shopOriginOf } = onPage(page)
  expect([shopSubdomainSlug, mainSiteOrigin, shopOriginOf('cups')]).toEqual(['tea', main, other])
})

// Trailing slashes go before `/ws` is added, and the scheme may be in capitals. An empty origin
// stays empty instead of turning into a bare `/ws`.
it.each([
  ['HTTPS://a.example//', 'wss://a.example/ws'],
  ['http://a.example:81', 'ws://a.example:81/ws'],
  ['', ''],
])('the socket of "%s" is at "%s"', (origin, address) => {
  expect(socketUrlOf(origin)).toBe(address)
})
