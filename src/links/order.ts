import { textOf } from '@/lib/fields'
import { type LinkId, type PageLink, pageLink } from '@/lib/pageLink'
import { groupOrderLink } from './groups'

export type OrderType = 'goods' | 'groups'

export function orderTypeOf(value: unknown, fallback: OrderType = 'goods'): OrderType {
  const type = textOf(value).toLowerCase()
  return type === 'goods' || type === 'groups' ? type : fallback
}

export const orderLink = (id: LinkId) => pageLink('/pages/user/order/details', { id })

export const orderDetailsLink = (type: OrderType, id: LinkId) =>
  type === 'groups' ? groupOrderLink(id) : pageLink('/pages/user/order/details', { order_id: id })

export const ORDER_TABS = { ALL: 0, UNPAID: 1, TO_RECEIVE: 2, TO_REVIEW: 3, REFUNDS: 4 } as const

export const orderListLink = (state?: number) => pageLink('/pages/user/order/order', { state })

export const reviewOrderLink = (type: OrderType, id: LinkId) =>
  pageLink(type === 'groups' ? '/pages/apps/groups/order/comment' : '/pages/user/order/comment', { order_id: id })

export const logisticsLink = (type: OrderType, id: LinkId) =>
  pageLink(type === 'groups' ? '/pages/apps/groups/order/logistics' : '/pages/user/order/logistics', { id })

/** One line as checkout takes it in its `data` query. */
export interface CartCheckoutLine {
  goods_id: number | string
  number: number
  sku_id: number | string
}

export const cartCheckoutLink = (lines: readonly CartCheckoutLine[]) =>
  pageLink('/pages/user/order/addorder', { type: 'cart', data: JSON.stringify(lines) })

/** Checkout for one product, without the cart. */
export const buyNowLink = (line: CartCheckoutLine) =>
  pageLink('/pages/user/order/addorder', {
    order_type: 'goods',
    source_page: 'goods',
    source_goods_id: line.goods_id,
    data: JSON.stringify([line]),
  })

/** The address editor, which makes way for `redirect` once the address is saved. */
export const addAddressLink = (redirect?: PageLink) =>
  pageLink('/pages/user/address/addressManage', { type: 'add', redirect })

/** The address list, where a tap picks an address for the checkout below. */
export const pickAddressLink = () => pageLink('/pages/user/address/address', { source: 1 })

/** The editor loads the address itself: a page's own address outlives the user. */
export const editAddressLink = (id: LinkId) => pageLink('/pages/user/address/addressManage', { type: 'edit', id })
