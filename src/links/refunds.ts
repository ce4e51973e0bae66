import { type LinkId, pageLink } from '@/lib/pageLink'
import type { OrderType } from '@/links/order'

export const refundLink = (id: LinkId) => pageLink('/pages/user/refund/details', { id })

export const refundSelectLink = (type: OrderType, orderId: LinkId) =>
  pageLink('/pages/user/refund/select', { order_id: orderId, order_type: type })

export const editRefundLink = (id: LinkId) => pageLink('/pages/user/refund/apply', { id, mode: 'edit' })

export const refundLogLink = (id: LinkId) => pageLink('/pages/user/refund/log', { id })

export const refundDraftLink = (draft: string) => pageLink('/pages/user/refund/apply', { draft })
