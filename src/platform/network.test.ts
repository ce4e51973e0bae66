/*
 * Checks which lost requests are sent again: only a GET during which the app was hidden, and only
 * once it shows again.
 */
import { expect, test } from 'vitest'
import { fakeNetwork, noAnswer } from '../../tests/fakeNetwork'
import { showApp } from '../../tests/showApp'
import { sendRequest } from './network'

/**
 * Hidden for 20 ms, longer than the timeout of 10 ms below, so that time runs out while the app is
 * away.
 */
function leaveShortly(): void {
  showApp(false)
  setTimeout(() => showApp(true), 20)
}

test('a request whose time runs out while the phone sleeps is sent again', async () => {
  const calls = fakeNetwork(() => {
    if (calls.length > 1) return { status: 200 }
    leaveShortly()
    return noAnswer()
  })
  expect((await sendRequest({ url: '/x', timeout: 10 })).status).toBe(200)
})

test.each([
  ['GET', 200, 2],
  ['POST', 0, 1],
])('a %s that is cut off while the user is elsewhere ends with status %i', async (method, status, sent) => {
  const calls = fakeNetwork(() => {
    if (calls.length > 1) return { status: 200 }
    // Safari ends the requests first, and then tells the page that it is left.
    setTimeout(leaveShortly)
    // The hide is already queued, so the timer turn that `sendRequest` waits after an offline
    // failure ends after it.
    return undefined
  })
  expect((await sendRequest({ url: '/x', method })).status).toBe(status)
  expect(calls).toHaveLength(sent)
})
