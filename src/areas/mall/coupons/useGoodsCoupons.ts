/*
 * Keeps the coupons offered for a product up to date and lets the user receive them. A new product
 * or price refills `offered`, while each receipt is noted in `received`; `list` joins the two, so
 * replacing the offers doesn't lose what has been received.
 */
import { computed, proxyRefs, shallowReactive, shallowRef, watch } from 'vue'
import { toast } from '@/app/toast'
import type { GoodsDetail } from '@/areas/mall/goods/goodsDetail'
import texts from '@/areas/mall/texts/productGoods'
import { useAction } from '@/composables/useAction'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'
import { ensureLoggedIn } from '@/session/signIn'
import { useStatisticsStore } from '@/stores/statistics'
import { queryCoupons, receiveCoupon } from './api'
import { type CouponRecord, formatCouponDiscount } from './coupon'

const t = useText(texts)

export function couponText({ effect, limit, price, discount, name }: CouponRecord): string {
  const from = formatYenAmount(limit)
  if (effect === 'reduction') return t('couponReduction', { limit: from, price: formatYenAmount(price) })
  if (effect === 'discount') return t('couponDiscount', { limit: from, discount: formatCouponDiscount(discount) })
  // An effect of "other" has no sentence of its own, so the coupon's name stands in, or a general
  // title if it has none.
  return effect === 'shipping' ? t('couponShipping', { limit: from }) : name || t('couponTitle')
}

/** A product's coupons: those of its record, and those for the `price` whenever there is a new one. */
export function useGoodsCoupons(goods: () => GoodsDetail | undefined, price: () => number | undefined) {
  const latest = useLatestRequest()
  const action = useAction()
  const statistics = useStatisticsStore()
  const offered = shallowRef<CouponRecord[]>([])
  /** From an offered coupon's id to the user's own. A query may have left before the coupon was received. */
  const received = shallowReactive(new Map<Id, Id>())

  async function queryCoupon({ kind, id, shop, shopCategoryId }: GoodsDetail, amount: number): Promise<void> {
    const result = await latest.send(() =>
      queryCoupons({ shopId: shop.id, goodsId: id, shopCategoryId, price: amount }),
    )
    // No result leaves the list alone. After a failure, a product's coupons are cleared, since
    // they may not fit the new price, but a group deal keeps those it has; so does a product whose
    // failure is "withheld".
    if (result?.ok) offered.value = result.data
    else if (result && kind === 'goods' && result.why !== 'withheld') offered.value = []
  }

  watch(
    [goods, price],
    ([now, amount], [before]) => {
      // Products are compared by identity, so a reloaded record counts as new. A change of price
      // alone leaves the present coupons on show until the query has been answered.
      if (now !== before) {
        latest.cancel()
        offered.value = now?.coupons ?? []
      }
      // Without a price only the coupons of the product's record are shown.
      if (now && amount !== undefined) void queryCoupon(now, amount)
    },
    { immediate: true },
  )

  function onReceive(coupon: CouponRecord): void {
    if (coupon.received || !ensureLoggedIn()) return
    // The key is the offered coupon's id, which `isReceiving` looks up for the same coupon.
    void action.run({
      key: coupon.id,
      call: () => receiveCoupon(coupon.id),
      sync: () => statistics.setDynamic({ coupon: statistics.dynamic.coupon + 1 }),
      done({ id, msg }) {
        received.set(coupon.id, id)
        // At the top, where it covers neither the other coupons nor their buttons.
        void toast(msg || t('couponReceiveSuccess'), { icon: 'success', position: 'top' })
      },
      failure: t('couponReceiveFailed'),
    })
  }

  const list = computed(() =>
    offered.value.map((coupon) => {
      const id = received.get(coupon.id)
      // From here on the entry has the user's own id. Its `received` flag makes `onReceive` return
      // early, so that id isn't sent as an offered one.
      return id ? { ...coupon, id, received: true } : coupon
    }),
  )
  // `proxyRefs` lets a caller read `list` without `.value`; taking it out by destructuring would
  // give a snapshot that no longer updates.
  return proxyRefs({ list, onReceive, isReceiving: ({ id }: CouponRecord) => action.busy(id) })
}

export type GoodsCoupons = ReturnType<typeof useGoodsCoupons>
