import { computed, proxyRefs, ref, shallowReactive, watch } from 'vue'
import type { CouponRecord } from '@/areas/mall/coupons/coupon'
import { buildOrderAmounts, sumOf } from './amounts'
import { getPointsMaxUsable, getPointsMoney, normalizePointAmount } from './points'
import type { CheckoutQuote, CheckoutShopOrder } from './quote'

const NO_POINTS = { balance: 0, rate: 100, maxLimit: 0, minCashPay: 0, used: 0 }

/** The coupons and points that the buyer chooses, and the sums that follow. A new quote drops both. */
export function useOrderAmounts(quote: () => CheckoutQuote | undefined) {
  const chosenCoupons = shallowReactive(new Map<CheckoutShopOrder, CouponRecord>())
  /** What was queried or received since the quote. */
  const knownCoupons = shallowReactive(new Map<CheckoutShopOrder, CouponRecord[]>())
  const chosenPoints = ref(0)

  const shops = computed(() => quote()?.shops ?? [])
  const settings = computed(() => quote()?.points ?? NO_POINTS)
  const amountsOf = (shop: CheckoutShopOrder) => buildOrderAmounts(shop, chosenCoupons.get(shop))
  const total = computed(() => sumOf(shops.value, (shop) => amountsOf(shop).subPrice))

  const specialScoreCashInfo = computed(() => {
    const terms = shops.value.find((shop) => shop.special)?.special
    const short = (terms?.scoreRequired ?? 0) - settings.value.balance
    return terms && { ...terms, missingScore: Math.max(terms.missingScore, short) }
  })
  const pointsMaxUsable = computed(
    () => specialScoreCashInfo.value?.scoreRequired ?? getPointsMaxUsable(settings.value, total.value, shops.value),
  )
  const appliedPoints = computed(() => specialScoreCashInfo.value?.scoreRequired ?? chosenPoints.value)
  const moneyOf = (points: number) => getPointsMoney(points, settings.value.rate, total.value)
  const payableAmount = computed(() => Math.max(0, total.value - moneyOf(appliedPoints.value)))

  function applyPoints(points: number | string): void {
    chosenPoints.value = normalizePointAmount(points, pointsMaxUsable.value)
  }

  /** Chooses the shop's one coupon, or clears it when it is the chosen one. */
  function onCoupons(shop: CheckoutShopOrder, coupon: CouponRecord): void {
    if (chosenCoupons.get(shop) === coupon) chosenCoupons.delete(shop)
    else chosenCoupons.set(shop, coupon)
    applyPoints(chosenPoints.value)
  }

  /** For a new quote of the same order. The function that it returns chooses again what is still on offer. */
  function noteChoices(): () => void {
    const points = chosenPoints.value
    const couponIds = new Map(shops.value.map((shop) => [shop.shopId, chosenCoupons.get(shop)?.id]))
    return () => {
      for (const shop of shops.value) {
        const coupon = shop.coupons.find(({ id, received }) => received && id === couponIds.get(shop.shopId))
        if (coupon) chosenCoupons.set(shop, coupon)
      }
      applyPoints(points)
    }
  }

  watch(
    quote,
    () => {
      chosenCoupons.clear()
      knownCoupons.clear()
      applyPoints(settings.value.used)
    },
    { immediate: true, flush: 'sync' },
  )

  return proxyRefs({
    settings,
    specialScoreCashInfo,
    pointsMaxUsable,
    appliedPoints,
    payableAmount,
    goodsSubtotal: computed(() => sumOf(shops.value, ({ orderPrice }) => orderPrice)),
    totalFreight: computed(() => sumOf(shops.value, (shop) => amountsOf(shop).freightPrice)),
    isPayableBelowMinimum: computed(() => payableAmount.value < settings.value.minCashPay),
    amountsOf,
    moneyOf,
    applyPoints,
    onCoupons,
    noteChoices,
    chosenCoupon: (shop: CheckoutShopOrder) => chosenCoupons.get(shop),
    couponsOf: (shop: CheckoutShopOrder) => knownCoupons.get(shop) ?? shop.coupons,
    setCoupons: (shop: CheckoutShopOrder, list: CouponRecord[]) => void knownCoupons.set(shop, list),
  })
}

export type OrderAmounts = ReturnType<typeof useOrderAmounts>
