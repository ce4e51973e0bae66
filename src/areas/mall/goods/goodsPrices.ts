import { numberOf, textOf } from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'

/** A price as a number; of a range, its lower end. */
export const toPriceNumber = (value: unknown): number =>
  numberOf(
    textOf(value)
      .split('-')[0]
      .replace(/[^\d.]/g, ''),
  )

export const shouldShowOriginalPrice = (price: unknown, market: unknown): boolean =>
  toPriceNumber(market) > toPriceNumber(price)

/** "80-100", or one price where all are the same. */
export function priceRange(prices: readonly number[]): string {
  const [low, high] = [Math.min(...prices), Math.max(...prices)]
  return low === high ? String(low) : `${low}-${high}`
}

/** The props of `PriceText` for a price or range, with the former price where that is higher. */
export const priceTag = (price: unknown, market?: unknown): { amount: string; before?: string } => ({
  amount: formatYenAmount(price),
  before: shouldShowOriginalPrice(price, market) ? formatYenAmount(market) : undefined,
})
