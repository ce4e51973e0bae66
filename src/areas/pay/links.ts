/*
 * Builds the links to the refund pages through pageLink; the apply page takes either an id with
 * the mode "edit" or a draft by itself.
 */
import type { OrderType } from '@/areas/order/orderStates'
import { type Id, pageLink } from '@/lib/pageLink'

export const refundLink = (id: Id) => pageLink('/pages/user/refund/details', { id })

export const refundSelectLink = (type: OrderType, orderId: Id) =>
  pageLink('/pages/user/refund/select', { order_id: orderId, order_type: type })

export const editRefundLink = (id: Id) => pageLink('/pages/user/refund/apply', { id, mode: 'edit' })

export const refundLogLink = (id: Id) => pageLink('/pages/user/refund/log', { id })

export const refundDraftLink = (draft: string) => pageLink('/pages/user/refund/apply', { draft })
