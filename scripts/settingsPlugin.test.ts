import { expect, test } from 'vitest'
import { blanksOf, missingSettings, miswrittenHosts } from './settingsPlugin.ts'

const own = {
  VITE_MAIN_HOST: 'www.nest.jp',
  VITE_ROOT_DOMAIN: 'nest.jp',
  VITE_SISTER_HOST: 'sister.nest.jp',
  VITE_REQUEST_SIGN_SEED: 'a-text-of-the-operator',
}
const samples = { ...own, VITE_MAIN_HOST: 'www.kobanest.example', VITE_REQUEST_SIGN_SEED: 'kobanest-dev-seed-0001' }

test.each([
  ['a release with its own values', own, true, []],
  ['a trial build with sample values', samples, false, []],
  ['a release with sample values', samples, true, ['VITE_MAIN_HOST', 'VITE_REQUEST_SIGN_SEED']],
  [
    'a release with the sample names at Google and Apple',
    { ...own, VITE_GOOGLE_CLIENT_ID: 'kobanest-dev.apps.example', VITE_APPLE_SERVICES_ID: 'example.kobanest.dev' },
    true,
    ['VITE_GOOGLE_CLIENT_ID', 'VITE_APPLE_SERVICES_ID'],
  ],
  ['any build with a blank value', { ...own, VITE_ROOT_DOMAIN: ' ' }, false, ['VITE_ROOT_DOMAIN']],
])('%s', (_name, env, release, missing) => {
  expect(missingSettings(env, release)).toEqual(missing)
})

test('a host is written without https://, path, capitals and dots around it', () => {
  const hosts = ['https://www.nest.jp', 'www.nest.jp/', '.nest.jp', 'Nest.jp', 'www.nest.jp', 'localhost:5173', '']
  expect(hosts.filter((host) => miswrittenHosts({ VITE_ROOT_DOMAIN: host }).length)).toEqual(hosts.slice(0, 4))
  expect(miswrittenHosts({ VITE_MAPS_SEARCH_URL: 'https://maps.nest.jp/', BASE_URL: './' })).toEqual([])
})

test('the blanks of a page, each once', () => {
  const html = '<p><mark>［会社名］</mark>と<mark\n  >［期限］</mark\n>、<mark>［会社名］</mark></p>'
  expect(blanksOf(html)).toEqual(['［会社名］', '［期限］'])
})
