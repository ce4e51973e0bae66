import { expect, test } from 'vitest'
import { createConfig, socketUrlOf } from './config'

const settings = {
  nativeApp: false,
  mainHost: 'www.nest.example',
  rootDomain: 'nest.example',
  devApiOrigin: 'https://dev.nest.example',
  requestSignSeed: '',
}
const configAt = (address: string, override = '', nativeApp = false) =>
  createConfig({ ...settings, nativeApp }, new URL(address), override)

test.each([
  ['https://nest.example/', '', 'https://nest.example', '', false],
  ['https://sakura-mart.nest.example/', '', 'https://sakura-mart.nest.example', 'sakura-mart', false],
  ['https://ab.nest.example/', '', 'https://ab.nest.example', '', false],
  ['https://www.nest.example/', 'https://evil.example', 'https://www.nest.example', '', false],
  ['https://a.b.nest.example/', '', 'https://a.b.nest.example', '', false],
  ['http://192.168.1.20:8787/', '', 'http://192.168.1.20:8787', '', true],
  ['http://192.168.1.20:5173/', '', 'https://dev.nest.example', '', true],
  ['http://localhost:5173/', '', 'http://127.0.0.1:8787', '', true],
  ['http://localhost:5173/', ' http://localhost:5173/ ', 'http://localhost:5173', '', true],
  ['http://172.15.0.1/', '', 'http://172.15.0.1', '', false],
])('at %s with the note "%s" the back-end is at %s', (address, override, api, shop, debug) => {
  const { appurl, shopSubdomainSlug, ...config } = configAt(address, override)
  expect([appurl, shopSubdomainSlug, config.debug]).toEqual([`${api}/api`, shop, debug])
  // Only a developer's own machine may get credentials without a certificate.
  expect(config.localHosts.length > 0).toBe(debug)
})

test('inside the phone everything comes from the main host, wherever the pages lie', () => {
  expect(configAt('http://localhost/', 'http://evil.example', true)).toMatchObject({
    appurl: 'https://www.nest.example/api',
    cdnurl: 'https://www.nest.example',
    socketurl: 'wss://www.nest.example/ws',
    h5url: 'https://www.nest.example/#/',
    debug: false,
  })
})

test('the address of the chat connection', () => {
  expect(['HTTP://a.test//', 'https://a.test', ''].map(socketUrlOf)).toEqual(['ws://a.test/ws', 'wss://a.test/ws', ''])
})
