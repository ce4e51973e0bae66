import type { ActionSteps } from '@/composables/useAction'
import type { Id } from '@/lib/fields'
import { moveOrderCounters } from '@/stores/orderCounters'
import { closeRefund } from './api'

/** Closing a request, for `useAction`; the details and the lists add their own question and texts. */
export const closeRefundSteps = (id: Id): ActionSteps<unknown> => ({
  key: id,
  call: () => closeRefund(id),
  sync: () => moveOrderCounters({ customer: -1 }),
})
