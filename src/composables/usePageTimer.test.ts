import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { closePages, openPage, relaunch } from '@/platform/pages'
import { mountInPage } from '../../tests/mountInPage'
import { showApp } from '../../tests/showApp'
import { type PageTimer, usePageTimer } from './usePageTimer'

let timer: PageTimer
const run = vi.fn()
const runsAfter = async (ms: number) => {
  await vi.advanceTimersByTimeAsync(ms)
  return run.mock.calls.length
}

beforeEach(async () => {
  vi.useFakeTimers()
  run.mockClear()
  await mountInPage({
    setup() {
      timer = usePageTimer()
      return () => null
    },
  })
})
afterEach(() => void vi.useRealTimers())

test.each([
  ['its page is covered', () => openPage('/pages/user'), () => closePages()],
  ['the app is hidden', () => showApp(false), () => showApp(true)],
])('pauses while %s, and goes on with the time that was left', async (_name, hide, show) => {
  timer.every(1000, run)
  expect(await runsAfter(1600)).toBe(1)
  hide()
  const whileHidden = await runsAfter(60_000)
  show()
  expect([whileHidden, await runsAfter(399), await runsAfter(1), await runsAfter(1000)]).toEqual([1, 1, 2, 3])
})

test('the newest setting counts, a run can stop it, and it ends with its page', async () => {
  timer.every(10, run)
  timer.after(100, run)
  expect(await runsAfter(1000)).toBe(1)
  timer.every(10, () => run(timer.stop()))
  expect(await runsAfter(1000)).toBe(2)
  timer.every(10, run)
  relaunch('/pages/user')
  expect(await runsAfter(1000)).toBe(2)
})

test('a wait of many weeks does not run at once', async () => {
  timer.after(2 ** 32, run)
  expect(await runsAfter(86_400_000)).toBe(0)
})
