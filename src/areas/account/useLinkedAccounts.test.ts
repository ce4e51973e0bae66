/*
 * Checks when useLinkedAccounts asks the server, what it stores, and when a failure is visible.
 */
import { expect, test } from 'vitest'
import { storedLinkedAccounts } from '@/stores/stored'
import { type FakeResponse, fakeNetwork } from '../../../tests/fakeNetwork'
import { useLinkedAccounts } from './useLinkedAccounts'

/**
 * The two differ in which account is linked, so a result shows whether it came from the store or
 * the network.
 */
const x = { x: true, google: false, apple: false }
const google = { x: false, google: true, apple: false }

test('what was heard within a minute is shown without asking', async () => {
  // 30 seconds old is within the 60 that count as fresh, so the plain load makes no call; only
  // force gets past that.
  storedLinkedAccounts.write({ status: x, cachedAt: Date.now() - 30_000 })
  const calls = fakeNetwork(() => ({ code: 1, data: google }))
  const accounts = useLinkedAccounts()
  await accounts.load()
  expect(accounts.status).toEqual(x)
  expect(calls).toHaveLength(0)
  await accounts.load({ force: true })
  expect(accounts.status).toEqual(google)
  expect(storedLinkedAccounts.read()?.status).toEqual(google)
})

test('a failure shows only while nothing is known', async () => {
  // Nothing may be stored at this point, as a remembered status would count as known and hide the
  // error.
  let answer: FakeResponse = { code: 0, status: 0, msg: 'not now' }
  fakeNetwork(() => answer)
  const accounts = useLinkedAccounts()
  await accounts.load()
  expect(accounts).toMatchObject({ known: false, error: 'not now' })
  answer = { code: 1, data: x }
  // A failure doesn't renew the cache time, so this load asks again without force.
  await accounts.load()
  answer = undefined
  // Force is needed because the success just before is still fresh. The old status stays, and with
  // it the empty error.
  await accounts.load({ force: true })
  expect(accounts).toMatchObject({ known: true, error: '', status: x, loading: false })
})
