import { expect, test, vi } from 'vitest'
import { REFUND_STATE } from '@/areas/order/afterSales/refundStates'
import { usePage } from '@/platform/pages'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import { answer } from '../../../../../tests/question'
import { useRefundActions } from './useRefundActions'
import { useRefundDetails } from './useRefundDetails'
import { useReturnForm } from './useReturnForm'

test('a request whose closing got no answer shows what has become of it', async () => {
  let status: number = REFUND_STATE.WAIT_SELLER
  fakeNetwork(({ path }) => {
    if (!path.endsWith('closeRefund')) return { code: 1, data: { id: 9, status, goods: [{ id: 1 }] } }
    status = REFUND_STATE.CLOSED
    return undefined
  })
  let actions!: ReturnType<typeof useRefundActions>
  await mountInPage({
    setup() {
      usePage().query.id = '9'
      const details = useRefundDetails()
      actions = useRefundActions(details, useReturnForm(details))
      return () => null
    },
  })
  const state = () => actions.refund.value?.state
  await vi.waitFor(() => expect(state()).toBe(REFUND_STATE.WAIT_SELLER))
  actions.act('close')
  answer('confirmed')
  await vi.waitFor(() => expect([state(), actions.busy()]).toEqual([REFUND_STATE.CLOSED, false]))
})
