/*
 * Follows an answer from the launch arguments to the page that takes it, and checks when it still
 * carries its attempt. Storage and launch arguments are shared by the tests, so a fresh attempt
 * with state s1 is stored before each one. Most steps go through arrive, which launches, routes
 * and takes in the order the app would.
 */
import { beforeEach, expect, test } from 'vitest'
import { startLaunchArguments } from '@/platform/launch'
import { pageMounted, startPages, topPage } from '@/platform/pages'
import { routeProviderAnswer, takeArrival } from './arrival'
import { rememberAttempt } from './attempt'

const answer = (state: string, provider = 'google') =>
  `lanternbrookia://${provider}-auth/callback?code=c&state=${state}`
const launch = (text: string) =>
  dispatchEvent(new MessageEvent('message', { origin: location.origin, data: { launch: text } }))
const arrive = (text: string) => {
  launch(text)
  routeProviderAnswer()
  return takeArrival()
}
startLaunchArguments()

beforeEach(() => {
  rememberAttempt({ provider: 'google', state: 's1', redirectUri: 'r', page: '/pages/user/auth/auth' })
})

test('an answer is good once, for the attempt that asked for it', () => {
  expect(arrive(answer('s1'))?.attempt).toMatchObject({ state: 's1', redirectUri: 'r' })
  // The first arrival removed the attempt and stored a digest of the address. With no attempt left
  // and an equal digest, the repeat is dropped entirely.
  expect(arrive(answer('s1'))).toBeUndefined()
  // What stays in storage is the digest, not the address with its code.
  expect(JSON.stringify(localStorage)).not.toContain('code=')
})

test.each([
  ['another state', answer('s2')],
  ['no state', answer('')],
  ['another provider', answer('s1', 'twitter')],
])('an answer with %s is not used, and ends the attempt', (_, text) => {
  expect(arrive(text)).toMatchObject({ answer: { code: 'c' }, attempt: undefined })
  // The attempt is removed before its state and provider are compared, so even the right answer
  // finds none afterwards.
  expect(arrive(answer('s1'))?.attempt).toBeUndefined()
})

test('an answer that its page has taken leaves the next attempt alone', () => {
  launch('lanternbrookia://google-auth/callback?error=access_denied&state=s1')
  expect(takeArrival()?.attempt).toMatchObject({ state: 's1' })
  rememberAttempt({ provider: 'google', state: 's2', redirectUri: 'r', page: '/pages/user/auth/auth' })
  // The page already emptied the launch arguments, so routing stops before it reaches takeAttempt
  // and s2 survives.
  expect(routeProviderAnswer()).toBe(false)
  expect(arrive(answer('s2'))?.attempt).toMatchObject({ state: 's2' })
})

test('a page that opens together with the answer takes it itself, also after a sign-out meanwhile', () => {
  const security = '/pages/user/setting/security'
  const routes = [security, '/pages/user/auth/auth'].map((path) => ({ path, bar: 'own' as const }))
  // A load that never settles keeps the security page undrawn, which is the case where routing
  // must leave the answer to the page.
  startPages({ routes, entry: security, load: () => new Promise(() => {}) })
  // Clearing storage stands for the sign-out: the attempt goes, while the launch arguments remain.
  localStorage.clear()
  launch(answer('s1'))
  expect([routeProviderAnswer(), topPage()?.path]).toEqual([false, security])
  expect(takeArrival()).toMatchObject({ answer: { code: 'c' }, attempt: undefined })

  pageMounted(topPage() as never)
  launch(answer('s3'))
  // Once the page is mounted it no longer counts as about to take the answer. With no attempt to
  // name a page, routing falls back to the provider's sign-in link.
  expect([routeProviderAnswer(), topPage()?.path]).toEqual([true, '/pages/user/auth/auth'])
})
