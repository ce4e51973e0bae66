/*
 * Checks that the work runs once whatever the browser's locks do: grant, be absent, refuse or
 * never answer. `browserWith` swaps `navigator` for one whose `locks.request` the test supplies.
 */
import { afterEach, expect, test, vi } from 'vitest'
import { inOneWindow } from './oneWindow'

type Work = () => Promise<unknown>
const work = vi.fn(async () => 'done')
const browserWith = (request?: (name: string, work: Work) => Promise<unknown>) =>
  vi.stubGlobal('navigator', request ? { locks: { request } } : {})

afterEach(() => {
  vi.useRealTimers()
  work.mockClear()
})

test.each<[string, ((name: string, work: Work) => Promise<unknown>) | undefined]>([
  ['a free lock', (_, work) => work()],
  ['a page without locks', undefined],
  ['a frame that may not lock', () => Promise.reject(new DOMException('', 'SecurityError'))],
])('with %s the work runs once, at once', async (_name, request) => {
  browserWith(request)
  expect(await inOneWindow('a', work)).toBe('done')
  expect(work).toHaveBeenCalledTimes(1)
})

test('a lock that another window never gives back holds the work up for five seconds', async () => {
  vi.useFakeTimers()
  let late: Work | undefined
  browserWith((_, work) => {
    // Kept so that the test can grant the lock after the patience has run out.
    late = work
    return new Promise(() => {})
  })
  const outcome = inOneWindow('a', work)
  // 4900 ms fall short of the 5000 ms of patience; 200 more pass it.
  await vi.advanceTimersByTimeAsync(4900)
  expect(work).not.toHaveBeenCalled()
  await vi.advanceTimersByTimeAsync(200)
  // The late grant gets the promise stored in `running`, not a second run.
  expect([await outcome, await late?.()]).toEqual(['done', 'done'])
  expect(work).toHaveBeenCalledTimes(1)
})

test('the work’s own failure arrives', async () => {
  browserWith((_, work) => work())
  // The race swallows this rejection, but `start` then returns the same rejected promise to the
  // caller.
  await expect(inOneWindow('a', () => Promise.reject(new Error('refused')))).rejects.toThrow('refused')
})
