import type { OrderType } from '@/links/order'
import type { CheckoutProductLine, CheckoutQuote, QuoteReaders } from './quote'

/** What sets the checkout of goods and that of group deals apart. */
export interface CheckoutKind extends QuoteReaders {
  type: OrderType
  /** Further members of the submitted order. */
  orderFields?: object
  /** What is marked on a line. */
  tagOf(line: CheckoutProductLine): string | undefined
  describePickupPlace(text: string): string
  /** What to do about a quote without goods. */
  emptyText(): string
  /** Once `count` orders exist, before the payment, which waits for nothing here: counters and the like. */
  ordered(quote: CheckoutQuote, count: number): void
}
