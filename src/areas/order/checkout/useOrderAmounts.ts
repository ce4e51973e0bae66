import { computed, proxyRefs, ref, shallowReactive, watch } from 'vue'
import type { CouponRecord } from '@/areas/mall/coupons/coupon'
import type { Id } from '@/lib/fields'
import { buildOrderAmounts, sumOf } from './amounts'
import { queryShopCoupons } from './api'
import { getPointsMaxUsable, getPointsMoney, normalizePointAmount } from './points'
import type { CheckoutQuote, CheckoutShopOrder } from './quote'

const NO_POINTS = { balance: 0, rate: 100, maxLimit: 0, minCashPay: 0, used: 0 }

/**
 * The coupons and points that the buyer chooses, and the sums that follow. A new quote drops both, unless `keepsChoices`
 * says otherwise: then they stay, and the buyer chooses anew in place of what is no longer on offer.
 */
export function useOrderAmounts(quote: () => CheckoutQuote | undefined, keepsChoices = () => false) {
  const chosenCoupons = shallowReactive(new Map<CheckoutShopOrder, CouponRecord>())
  /** What was queried or received since the quote. */
  const knownCoupons = shallowReactive(new Map<CheckoutShopOrder, CouponRecord[]>())
  const chosenPoints = ref(0)
  /** The shops whose chosen coupon has gone. */
  const couponsGone = shallowReactive(new Set<Id>())
  /** Fewer points can be used than were chosen. */
  const pointsGone = ref(false)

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

  const heldCoupon = (shop: CheckoutShopOrder, wanted: CouponRecord) =>
    shop.coupons.find(({ id, received }) => received && id === wanted.id)

  /** A quote may list no coupons, or not all: the shop is asked whether the chosen one still applies. */
  async function prepare({ shops: quoted }: CheckoutQuote): Promise<void> {
    if (!keepsChoices()) return
    const former = new Map(shops.value.map((shop) => [shop.shopId, chosenCoupons.get(shop)]))
    await Promise.all(
      quoted.map(async (shop) => {
        const chosen = former.get(shop.shopId)
        if (!chosen || shop.special || heldCoupon(shop, chosen)) return
        const result = await queryShopCoupons(shop)
        // The server checks it again with the order.
        shop.coupons = result.ok ? result.data : [...shop.coupons, chosen]
      }),
    )
  }

  /** Chooses the shop's one coupon, or clears it when it is the chosen one. */
  function onCoupons(shop: CheckoutShopOrder, coupon: CouponRecord): void {
    if (chosenCoupons.get(shop) === coupon) chosenCoupons.delete(shop)
    else chosenCoupons.set(shop, coupon)
    applyPoints(chosenPoints.value)
  }

  function acceptPoints(): void {
    pointsGone.value = false
  }

  watch(
    quote,
    (_, former) => {
      const coupons = new Map(former?.shops.map((shop) => [shop.shopId, chosenCoupons.get(shop)]))
      const points = chosenPoints.value
      chosenCoupons.clear()
      knownCoupons.clear()
      if (!keepsChoices()) return applyPoints(settings.value.used)

      for (const shop of shops.value) {
        const chosen = coupons.get(shop.shopId)
        const coupon = chosen && heldCoupon(shop, chosen)
        if (coupon) chosenCoupons.set(shop, coupon)
        else if (chosen) couponsGone.add(shop.shopId)
      }
      applyPoints(points)
      if (chosenPoints.value === points || specialScoreCashInfo.value) return
      pointsGone.value = true
      chosenPoints.value = 0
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
    prepare,
    pointsGone,
    isCouponGone: ({ shopId, special }: CheckoutShopOrder) => !special && couponsGone.has(shopId),
    /** The buyer has seen which coupons there are. */
    acceptCoupons: ({ shopId }: CheckoutShopOrder) => void couponsGone.delete(shopId),
    acceptPoints,
    chosenCoupon: (shop: CheckoutShopOrder) => chosenCoupons.get(shop),
    couponsOf: (shop: CheckoutShopOrder) => knownCoupons.get(shop) ?? shop.coupons,
    setCoupons(shop: CheckoutShopOrder, list: CouponRecord[]): void {
      const chosen = chosenCoupons.get(shop)
      const isChosen = ({ id, received }: CouponRecord) => received && id === chosen?.id
      knownCoupons.set(
        shop,
        list.map((coupon) => (chosen && isChosen(coupon) ? chosen : coupon)),
      )
    },
  })
}

export type OrderAmounts = ReturnType<typeof useOrderAmounts>
