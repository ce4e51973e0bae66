import { afterEach, beforeEach, expect, test, vi } from 'vitest'
import { openPage } from '@/platform/pages'
import { stored } from '@/platform/storage'
import { mountInPage } from '../../tests/mountInPage'
import { useCountdown } from './useCountdown'

const storedEnd = stored('test:end', 0)
let countdown: ReturnType<typeof useCountdown>

beforeEach(() => {
  vi.useFakeTimers()
})
afterEach(() => {
  vi.useRealTimers()
})

const open = (end?: () => typeof storedEnd) =>
  mountInPage({
    setup() {
      countdown = useCountdown(end)
      return () => null
    },
  })

test('counts down to nothing and stands still on nothing', async () => {
  await open()
  countdown.start()
  expect(countdown.left.value).toBe(60)
  await vi.advanceTimersByTimeAsync(59_000)
  expect(countdown.left.value).toBe(1)
  await vi.advanceTimersByTimeAsync(1000)
  expect(countdown.left.value).toBe(0)
})

test('a stored end outlives the page, and time that passed on another page counts', async () => {
  await open(() => storedEnd)
  countdown.start()
  openPage('/pages/user')
  await vi.advanceTimersByTimeAsync(20_400)
  await open(() => storedEnd)
  expect(countdown.left.value).toBe(40)
  countdown.stop()
  expect(countdown.left.value).toBe(0)
  expect(storedEnd.read()).toBe(0)
})

test('an end that was stored by a clock a day ahead keeps nobody longer than the wait itself', async () => {
  storedEnd.write(Date.now() + 86_400_000)
  await open(() => storedEnd)
  await vi.advanceTimersByTimeAsync(20_000)
  await open(() => storedEnd)
  expect(countdown.left.value).toBe(40)
})

test('a clock that is put back while it counts keeps nobody longer either', async () => {
  await open()
  countdown.start()
  await vi.advanceTimersByTimeAsync(30_000)
  vi.setSystemTime(Date.now() - 10_000_000)
  await vi.advanceTimersByTimeAsync(60_000)
  expect(countdown.left.value).toBeLessThan(2)
})
