// From a tap on "buy alone" or on a group to the door of checkout.

import { proxyRefs, ref, watch } from 'vue'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { checkPurchaseLimit } from '@/areas/groups/deal/api'
import type { GroupDealGoods, OpenGroup } from '@/areas/groups/deal/groupDeal'
import { type PurchaseAction, type PurchaseMode, resolveGroupPurchaseMode } from '@/areas/groups/deal/purchaseMode'
import texts from '@/areas/groups/texts/deal'
import { useCheckoutEntry } from '@/areas/mall/goods/useCheckoutEntry'
import type { SkuChoice } from '@/areas/mall/goods/useSkuChoice'
import goodsTexts from '@/areas/mall/texts/productGoods'
import { useText } from '@/i18n/useText'
import { type Id, wireId } from '@/lib/fields'
import { pageLink } from '@/lib/pageLink'
import { groupCheckoutLink } from '@/links/groups'
import { type SharedPickup, withSharedPickup } from '@/links/pickupContext'
import { usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import type { GroupChoice } from './useGroupChoice'

const t = useText(texts)
const tGoods = useText(goodsTexts)

async function isWithinLimit(id: Id): Promise<boolean> {
  const result = await checkPurchaseLimit(id)
  tellFailure(result, tGoods('actionFailed'))
  return result.ok
}

export function useDealPurchase(
  deal: () => GroupDealGoods | undefined,
  choice: SkuChoice,
  terms: GroupChoice,
  pickup: SharedPickup,
) {
  const page = usePage()
  const { enterCheckout, entering } = useCheckoutEntry()
  const showSpecPopup = ref(false)

  function closePopups(): void {
    showSpecPopup.value = false
  }
  watch(deal, closePopups)

  function openSpecPopup(mode?: PurchaseMode, group?: OpenGroup): void {
    if (entering()) return
    if (group) terms.join(group)
    else terms.setMode(mode)
    showSpecPopup.value = true
  }

  /** This page again, which then asks about the chosen group, as a friend's link does. */
  function linkWithGroup({ id }: GroupDealGoods) {
    const { scene, ...query } = page.query
    return pageLink(page.path, { ...query, id, groups_id: terms.group?.id })
  }

  function processOrder(goods: GroupDealGoods, type: PurchaseMode): void {
    if (!ensureLoggedIn(linkWithGroup(goods))) return closePopups()
    const { group, ladderId } = terms
    if (type === 'group' && goods.isLadder && !group && !ladderId) return void toast(t('selectLadderPeople'))
    if (!choice.sku?.id) return void toast(tGoods('selectSpec'))
    const checkout = groupCheckoutLink({
      goods_id: wireId(goods.id),
      number: choice.quantity,
      sku_id: wireId(choice.sku.id),
      groups_id: group ? wireId(group.id) : 0,
      ladder_id: ladderId ? wireId(ladderId) : null,
      type,
    })
    const isLimited = type === 'group' && goods.hasPurchaseLimit
    closePopups()
    void enterCheckout(withSharedPickup(checkout, pickup), isLimited ? () => isWithinLimit(goods.id) : undefined)
  }

  function confirmSpec(): void {
    const goods = deal()
    if (!choice.complete) void toast(tGoods('selectSpec'))
    else if (!goods || !terms.mode) closePopups()
    else if (choice.changeNum(choice.quantity)) processOrder(goods, terms.mode)
  }

  return proxyRefs({
    showSpecPopup,
    closePopups,
    confirmSpec,
    chooseSpec: () => openSpecPopup(),
    submitOrder: (action: PurchaseAction) => openSpecPopup(resolveGroupPurchaseMode(action, deal()?.canBuyAlone)),
    joinGroup: (group: OpenGroup) => openSpecPopup('group', group),
    busy: (mode: PurchaseMode) => entering() && terms.mode === mode,
  })
}
