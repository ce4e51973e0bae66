/*
 * Supplies what the checkout needs to know about goods orders: how to read lines and points, which
 * texts to show and what to update once orders exist. `fromCart` sets the submitted source and
 * decides whether the ordered lines leave the cart.
 */
import { useCartStore } from '@/areas/mall/cart/useCartStore'
import texts from '@/areas/order/texts/checkout'
import { useText } from '@/i18n/useText'
import { moveOrderCounters } from '@/stores/orderCounters'
import { useUserStore } from '@/stores/user'
import type { CheckoutKind } from './checkoutKind'
import { formatPickupInfoText } from './pickupInfoText'
import { extractPointsConfig } from './pointsConfig'
import { readCheckoutLine } from './quote'

const t = useText(texts)

export const goodsCheckout = (fromCart: boolean): CheckoutKind => ({
  type: 'goods',
  orderFields: { source: fromCart ? 'cart' : '' },
  readLine: readCheckoutLine,
  // The score is looked up at each reading, so a later quote sees the current one.
  readPoints: (quote) => extractPointsConfig(quote, useUserStore().score),
  tagOf: ({ special }) => (special ? t('specialGoodsChip') : undefined),
  describePickupPlace: (text) => formatPickupInfoText(text),
  emptyText: () => t('emptyDesc'),
  ordered({ shops }, count) {
    moveOrderCounters({ pay: count, whole: count })
    if (!fromCart) return
    useCartStore().del(shops.flatMap(({ shopId, products }) => products.map((line) => ({ ...line, shopId }))))
  },
})
