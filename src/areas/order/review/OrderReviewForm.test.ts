import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { shownToast } from '@/app/toast'
import { usePage } from '@/platform/pages'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import OrderReviewForm from './OrderReviewForm.vue'
import type { ReviewKind } from './orderReview'

test.each([
  ['has arrived', 6, 1],
  ['has not', 4, 0],
])('a review without an answer is looked for: it %s', async (_found, stateAfter, times) => {
  let state = 4
  const told: unknown[] = []
  const calls = fakeNetwork(({ path }) => {
    told.push(shownToast.value?.type)
    if (path.endsWith('getOrderInfo')) return { code: 1, data: { id: 8, order_no: 'A8', state, goods: [{ id: 1 }] } }
    state = stateAfter
    return undefined
  })
  const onSubmitted = vi.fn()
  const kind = { orderType: 'goods', imageOf: String, gradeOf: () => 0, onSubmitted } as unknown as ReviewKind
  const shown = await mountInPage({
    setup() {
      usePage().query.order_id = '8'
      return () => h(OrderReviewForm, { kind })
    },
  })
  await vi.waitFor(() => expect(shown.find('form').exists()).toBe(true))
  await shown.find('form').trigger('submit')
  await vi.waitFor(() => expect(calls).toHaveLength(3))
  await vi.waitFor(() => expect(shown.find('[aria-busy=true]').exists()).toBe(times > 0))
  expect(onSubmitted).toHaveBeenCalledTimes(times)
  expect(told).not.toContain('error')
})
