import { normalizeCartQuantity, normalizeStock } from '@/areas/mall/goods/goodsSku'
import type { Id } from '@/lib/fields'
import type { CartItem } from './cartLine'

export interface CartShopGroup {
  shopId: Id
  shopName: string
  products: CartItem[]
  /** Every line is checked. */
  check: boolean
}

/** Shops in the order of their first lines. */
export function groupByShop(lines: readonly CartItem[]): CartShopGroup[] {
  return [...new Set(lines.map(({ shopId }) => shopId))].map((shopId) => {
    const products = lines.filter((line) => line.shopId === shopId)
    return { shopId, shopName: products[0].shopName, products, check: products.every(({ checked }) => checked) }
  })
}

export const collectCartProducts = (groups: readonly CartShopGroup[]): CartItem[] =>
  groups.flatMap(({ products }) => products)

export function getCartSelectionStats(lines: readonly CartItem[]) {
  const checked = lines.filter((line) => line.checked)
  return {
    selectedCount: checked.reduce((sum, { number }) => sum + number, 0),
    totalPrice: checked.reduce((total, { sum }) => total + sum, 0),
    isAllSelected: lines.length > 0 && checked.length === lines.length,
  }
}

/** A SKU's pieces, in all lines that hold it. */
export const getCartSkuQuantity = (
  lines: readonly CartItem[],
  { kind, goodsId, sku }: Pick<CartItem, 'kind' | 'goodsId' | 'sku'>,
): number =>
  lines
    .filter((line) => line.kind === kind && line.goodsId === goodsId && line.sku.id === sku.id)
    .reduce((sum, { number }) => sum + number, 0)

/** Whether the stock allows `requested` more on top of the `current` quantity in the cart. Null is no limit. */
export function getAddToCartLimit(stockValue: unknown, currentValue: unknown, requestedValue: unknown) {
  const stock = normalizeStock(stockValue)
  const current = normalizeCartQuantity(currentValue, 0)
  const requested = normalizeCartQuantity(requestedValue)
  const remaining = stock === null ? null : Math.max(0, stock - current)
  return { allowed: remaining === null || requested <= remaining, stock, current, requested, remaining }
}

export type AddToCartLimit = ReturnType<typeof getAddToCartLimit>
