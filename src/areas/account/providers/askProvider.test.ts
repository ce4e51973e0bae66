/*
 * Drives askProvider against a fake shell and network to check its three ways out: a web page with
 * a state made here, X's address made by the server, and the phone's own Apple sign-in. The
 * shell's list of handlers decides which way Apple takes. The stored attempt is then read with
 * takeAttempt, which also removes it.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fakeShell, type ShellCall } from '../../../../tests/fakeShell'
import { askProvider } from './askProvider'
import { takeAttempt } from './attempt'

const purpose = { page: '/pages/user/auth/auth' } as const
/**
 * The query of each opened address is what the provider would receive.
 */
const opened = (calls: ShellCall[]) =>
  calls.map(({ argument }) => new URL((argument as { url: string }).url)).map(({ searchParams }) => searchParams)

afterEach(() => {
  // One test fakes the timers, and the others must not inherit them.
  vi.useRealTimers()
  vi.unstubAllGlobals()
})

test('each way to Google and Apple has a state of its own, and only the last counts', async () => {
  // This shell has no apple.signIn, so Apple goes through its web page too.
  const calls = fakeShell({ os: 'android' }, { 'app.openUrl': () => {} })
  for (const provider of ['google', 'google', 'apple'] as const)
    expect(await askProvider(provider, purpose)).toEqual({ is: 'away' })
  const states = opened(calls).map((query) => query.get('state'))
  // Sixteen random bytes at two hex digits each make the 32 characters after the word.
  expect(states[0]).toMatch(/^app_webview\.[\da-f]{32}$/)
  expect(states[2]).toMatch(/^apple_app_[\da-f]{32}$/)
  expect(new Set(states).size).toBe(3)
  // There is room for one attempt, so the third overwrites the two for Google.
  expect(takeAttempt()).toMatchObject({ ...purpose, provider: 'apple', state: states[2] })
})

test('X opens at the address that the server makes, if it leads back', async () => {
  const calls = fakeShell({ os: 'android' }, { 'app.openUrl': () => {} })
  const scheme = 'lanternbrookia://twitter-auth/callback'
  let auth_url = `https://x.example/authorize?redirect_uri=${encodeURIComponent(scheme)}&state=s1`
  // The variable auth_url is read at each request, so assigning it later changes the next answer.
  const asked = fakeNetwork(() => ({ code: '1', data: { auth_url } }))
  expect(await askProvider('x', purpose)).toEqual({ is: 'away' })
  expect(asked[0].body).toMatchObject({ platform: 'x', redirect_type: 'app', redirect_uri: scheme })
  // For X the state is taken from the server's address, not made by createState.
  expect(takeAttempt()).toMatchObject({ provider: 'x', state: 's1' })

  auth_url = 'https://x.example/authorize?state=s2'
  expect(await askProvider('x', purpose)).toMatchObject({ is: 'failed' })
  // Without a redirect_uri the address is refused before it is opened, so the count stays at one.
  expect(calls).toHaveLength(1)
})

test("the phone's own Apple sign-in is asked anew, however long the last one takes to end", async () => {
  vi.useFakeTimers()
  let signIn: () => unknown = () => ({ code: 'c' })
  // The sign-out never settles, so the sign-in starts only when the 1500 ms limit wins the race;
  // ask moves the fake clock exactly that far.
  fakeShell({ os: 'ios' }, { 'apple.signOut': () => new Promise(() => {}), 'apple.signIn': () => signIn() })
  const ask = async () => {
    const outcome = askProvider('apple', purpose)
    await vi.advanceTimersByTimeAsync(1500)
    return outcome
  }
  expect(await ask()).toMatchObject({ is: 'answered', answer: { provider: 'apple', code: 'c' } })
  // "cancel" anywhere in the message, in any case, counts as the user's no. Other messages are
  // passed on word for word.
  signIn = () => Promise.reject(new Error('User cancelled'))
  expect(await ask()).toEqual({ is: 'cancelled' })
  signIn = () => Promise.reject(new Error('Not signed in to the phone'))
  expect(await ask()).toEqual({ is: 'failed', message: 'Not signed in to the phone' })
})
