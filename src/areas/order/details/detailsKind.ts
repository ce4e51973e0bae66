import type { OrderRecord } from '@/areas/order/orderRecord'
import type { PageLink } from '@/lib/pageLink'
import type { OrderType } from '@/links/order'
import type { BarButtons } from './barButtons'

/** What differs between the details of a goods order and those of a group deal. */
export interface DetailsKind {
  orderType: OrderType
  /** Where the page leads without an order, and back with no page below. */
  orderList: PageLink
  /** What a later response leaves out stays as it was. */
  keepsOmitted: boolean
  /** Looks for a payment whose return was lost, whenever the page shows. */
  recoversPayment: boolean
  showsAddress(order: OrderRecord): boolean
  showsPickupCode(order: OrderRecord): boolean
  buttonsOf(order: OrderRecord): BarButtons
}
