import { afterEach, expect, test, vi } from 'vitest'
import { h } from 'vue'
import { openPage } from '@/platform/pages'
import { mountInPage } from '../../../tests/mountInPage'
import StarRating from './StarRating.vue'

const load = vi.hoisted(() => vi.fn())
vi.mock('./StarRow.vue', () => {
  load()
  throw new Error('Offline')
})
afterEach(() => void vi.useRealTimers())

test('the file of the stars is asked for again while their page shows', async () => {
  vi.useFakeTimers()
  await mountInPage({ render: () => h(StarRating, { modelValue: 3, readonly: true }) })
  const requestsWithin = async (seconds: number) => {
    load.mockClear()
    await vi.advanceTimersByTimeAsync(seconds * 1000)
    return load.mock.calls.length
  }
  const visible = await requestsWithin(10)
  openPage('/pages/user')
  await requestsWithin(1)
  expect([visible > 1, await requestsWithin(10)]).toEqual([true, 0])
})
