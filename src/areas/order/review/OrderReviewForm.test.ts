/*
 * Mounts the review form on a fake network and submits it while the server gives no answer to the
 * review. The form then loads the order again, and the state it finds decides whether the review
 * counts as sent.
 */
import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { shownToast } from '@/app/toast'
import { usePage } from '@/platform/pages'
import { fakeNetwork, noAnswer } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import OrderReviewForm from './OrderReviewForm.vue'
import type { ReviewKind } from './orderReview'

async function openForm(answer: Parameters<typeof fakeNetwork>[0]) {
  const calls = fakeNetwork(answer)
  const onSubmitted = vi.fn()
  const kind = { orderType: 'goods', imageOf: String, gradeOf: () => 0, onSubmitted } as unknown as ReviewKind
  const shown = await mountInPage({
    setup() {
      usePage().query.order_id = '8'
      return () => h(OrderReviewForm, { kind })
    },
  })
  // The form appears only once the order has loaded, so the first call is over when this returns.
  await vi.waitFor(() => expect(shown.find('form').exists()).toBe(true))
  const isBusy = () => shown.find('[aria-busy=true]').exists()
  return { calls, onSubmitted, isBusy, submit: () => shown.find('form').trigger('submit') }
}

const orderIn = (state: number) => ({ code: 1, data: { id: 8, order_no: 'A8', state, goods: [{ id: 1 }] } })

test.each([
  ['has arrived', 6, 1],
  ['has not', 4, 0],
])('a review without an answer is looked for: it %s', async (_found, stateAfter, times) => {
  let state = 4
  const told: unknown[] = []
  const { calls, onSubmitted, isBusy, submit } = await openForm(({ path }) => {
    // Notes the toast at the time of each call, so an error shown before the second look would be
    // caught.
    told.push(shownToast.value?.type)
    if (path.endsWith('getOrderInfo')) return orderIn(state)
    state = stateAfter
    return undefined
  })
  await submit()
  // The calls are the first load, the review and the second look.
  await vi.waitFor(() => expect(calls).toHaveLength(3))
  // After a review that arrived the form stays busy, so it can't be sent twice.
  await vi.waitFor(() => expect(isBusy()).toBe(times > 0))
  expect(onSubmitted).toHaveBeenCalledTimes(times)
  expect(told).not.toContain('error')
})

test('a server that hangs does not keep the buyer waiting for the look as long as for the review', async () => {
  let hangs = false
  const { isBusy, submit } = await openForm(() => (hangs ? noAnswer() : orderIn(4)))
  // Only now, because the form needs an answer to its first load.
  hangs = true
  vi.useFakeTimers()
  await submit()
  await vi.advanceTimersByTimeAsync(59_000)
  expect(isBusy()).toBe(true)
  // That makes 76 seconds for the review and the look together, so the look must give up much
  // sooner than the review.
  await vi.advanceTimersByTimeAsync(17_000)
  vi.useRealTimers()
  expect(isBusy()).toBe(false)
})
