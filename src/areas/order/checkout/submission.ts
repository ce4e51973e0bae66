// Whether an order can be placed as it stands, and what is sent.

import texts from '@/areas/order/texts/checkout'
import { hasScheduledPickupCapacity } from '@/areas/pickup/formation'
import pickupTexts from '@/areas/pickup/texts/pickup'
import { useText } from '@/i18n/useText'
import { type Id, wireId } from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'
import { buildOrderListUseScores } from './points'
import { type CheckoutShopOrder, REMARK_LENGTH } from './quote'
import type { OrderAmounts } from './useOrderAmounts'
import type { Quoting } from './useQuote'
import type { ShopSubmission } from './wire'

const t = useText(texts)
const tPickup = useText(pickupTexts)

/** What the buyer has chosen and can no longer have, so that it takes another choice. Empty for nothing. */
export function choiceToRepeat(quote: Quoting, amounts: OrderAmounts): string {
  // The first match wins, so the buyer is asked for one choice at a time, and the address comes
  // before the choices that may depend on it.
  if (quote.addressGone) return t('chooseAddress')
  // No method is selected although the quote offers some. A quote without methods is not held up
  // here.
  if (!quote.deliveryMethod && quote.data?.deliveryMethods.length) return t('chooseDelivery')
  if (quote.shops.some(amounts.isCouponGone)) return t('chooseCoupon')
  return amounts.pointsGone ? t('choosePoints') : ''
}

/** Empty when nothing stands in the way. */
export function submitDisabledReason(quote: Quoting, amounts: OrderAmounts): string {
  const { shops, pickupOf } = quote
  const toRepeat = choiceToRepeat(quote, amounts)
  if (toRepeat) return toRepeat
  const delivered = shops.filter((shop) => pickupOf(shop).homeDelivery)
  // Only shops that deliver a pickup to the home are checked for an address here; the general
  // address check is in `findObstacle`.
  if (delivered.length && !quote.address?.id) return t('addressRequired')
  if (delivered.some((shop) => !shop.homeDelivery || shop.homeDeliveryFee === undefined))
    return tPickup('homeDeliveryQuoteRequired')
  if (amounts.isPayableBelowMinimum) return t('minCashPayButton') + formatYenAmount(amounts.settings.minCashPay)
  // One shop without a slot that has room blocks the whole order.
  if (quote.isScheduled && !shops.every((shop) => hasScheduledPickupCapacity(pickupOf(shop).slot)))
    return t('scheduledPickupRequired')
  const special = amounts.specialScoreCashInfo
  if (special?.missingScore) return t('specialScoreInsufficientButton')
  // A special product must be valid and also require some points. Otherwise its own error is
  // shown, or a general text if it has none.
  if (special && !(special.valid && special.scoreRequired)) return special.error || t('orderUnavailable')
  return ''
}

/**
 * A missing or empty id goes out as 0, without passing through `wireId`.
 */
const idOrZero = (id: Id = '') => (id ? wireId(id) : 0)

/**
 * Makes one entry per shop, in the order of `quote.shops`. Remarks are trimmed before they are
 * cut, so outer spaces don't use up the length. The home delivery fee is 0 unless home delivery is
 * chosen, even if the shop quotes a fee.
 */
export function buildShopSubmissions(
  quote: Pick<Quoting, 'shops' | 'deliveryMethod' | 'pickupOf'>,
  amounts: OrderAmounts,
  remarkOf: (shop: CheckoutShopOrder) => string,
): ShopSubmission[] {
  // The points are split over the shops by position, so this must get the same list that is mapped
  // below.
  const scores = buildOrderListUseScores(quote.shops, amounts.appliedPoints)
  return quote.shops.map((shop, i) => {
    const { point, slot, homeDelivery } = quote.pickupOf(shop)
    return {
      shop_id: idOrZero(shop.shopId),
      remarks: remarkOf(shop).trim().slice(0, REMARK_LENGTH),
      products: shop.products.map(({ goodsId, number, skuId, echo }) => ({
        goods_id: idOrZero(goodsId),
        number,
        sku_id: idOrZero(skuId),
        ...echo,
      })),
      coupon_id: idOrZero(amounts.chosenCoupon(shop)?.id),
      use_score: scores[i],
      delivery_method: quote.deliveryMethod,
      scheduled_pickup_point_id: point?.id ?? 0,
      scheduled_pickup_slot_id: slot?.id ?? 0,
      pickup_home_delivery: Number(homeDelivery),
      pickup_home_delivery_fee: (homeDelivery && shop.homeDeliveryFee) || 0,
    }
  })
}
