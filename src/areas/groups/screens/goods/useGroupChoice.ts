import { computed, proxyRefs, ref, shallowRef, watch } from 'vue'
import { dealUnitPrice } from '@/areas/groups/deal/dealPrice'
import type { GroupDealGoods, LadderTier, OpenGroup } from '@/areas/groups/deal/groupDeal'
import type { PurchaseMode } from '@/areas/groups/deal/purchaseMode'
import { priceRange, toPriceNumber } from '@/areas/mall/goods/goodsPrices'
import type { GoodsSku } from '@/areas/mall/goods/goodsSku'

/** How a deal is to be bought: alone, in a new group of some size, or in an open group. The prices follow from it. */
export function useGroupChoice(deal: () => GroupDealGoods | undefined, sku: () => GoodsSku | undefined) {
  /** Undefined while the sheet only chooses options. */
  const mode = ref<PurchaseMode>()
  /** The group to join. It outlasts a reload for as long as it is open. */
  const group = shallowRef<OpenGroup>()
  const tappedTier = shallowRef<LadderTier>()
  /** What the coupons were last asked for. */
  const couponPrice = ref<number>()

  const tiers = computed(() => (deal()?.isLadder && deal()?.groups?.ladder) || [])
  /** Who joins a group has its tier. */
  const ladderId = computed(() => (deal()?.isLadder && (group.value?.ladderId ?? tappedTier.value?.id)) || '')
  const tier = computed(() => tiers.value.find(({ id }) => id === ladderId.value))

  /** Before a SKU is chosen, that of the cheapest. */
  const groupPrice = computed(() => {
    const price = sku()?.price || toPriceNumber(deal()?.intervalPrice)
    return dealUnitPrice({ price, marketPrice: 0 }, 'group', tier.value)
  })

  const shownPrice = computed(() => {
    const [goods, chosen] = [deal(), sku()]
    if (mode.value !== 'alone' || !goods?.skus.length) return groupPrice.value
    return priceRange((chosen ? [chosen] : goods.skus).map((one) => dealUnitPrice(one, 'alone')))
  })

  function setMode(next?: PurchaseMode): void {
    mode.value = next
    if (next === 'alone') group.value = tappedTier.value = undefined
  }

  function join(open: OpenGroup): void {
    mode.value = 'group'
    group.value = open
    tappedTier.value = undefined
  }

  function ladderClick(tapped: LadderTier): void {
    if (!group.value) tappedTier.value = tapped
  }

  watch(
    deal,
    (goods) => {
      tappedTier.value = couponPrice.value = undefined
      const groups = goods?.groups
      if (group.value && groups) group.value = groups.choiceIsOpen ? (groups.choice ?? group.value) : undefined
    },
    { flush: 'sync' },
  )

  watch(sku, (now, before) => {
    const field = mode.value === 'group' ? 'price' : 'marketPrice'
    if (now && now[field] !== before?.[field]) couponPrice.value = field === 'price' ? groupPrice.value : now[field]
  })
  watch(tier, () => {
    couponPrice.value = groupPrice.value
  })

  return proxyRefs({ mode, group, tiers, tier, ladderId, shownPrice, couponPrice, setMode, join, ladderClick })
}

export type GroupChoice = ReturnType<typeof useGroupChoice>
