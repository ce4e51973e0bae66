// From a tap on "add to cart" or "buy now" to a line in the cart, or to the door of checkout.

import { proxyRefs, ref, watch } from 'vue'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { newCartItem, toCheckoutLine } from '@/areas/mall/cart/cartLine'
import { CART_LOGIN_REQUIRED, useCartStore } from '@/areas/mall/cart/useCartStore'
import type { GoodsSku } from '@/areas/mall/goods/goodsSku'
import { useCheckoutEntry } from '@/areas/mall/goods/useCheckoutEntry'
import type { SkuChoice } from '@/areas/mall/goods/useSkuChoice'
import { refreshIdentityVerificationStatus, showIdentityVerificationGuide } from '@/areas/mall/identityGate'
import texts from '@/areas/mall/texts/productGoods'
import { useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import { buyNowLink } from '@/links/order'
import { type SharedPickup, withSharedPickup } from '@/links/pickupContext'
import { addressOf, usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import type { Product } from './product'

type PurchaseKind = 'addToCart' | 'placeOrder'

const t = useText(texts)
const warn = (text: string) => void toast(text, { large: true })

/** A quick server has responded before the second tap of a double tap lands. */
const outlastDoubleTap = () => new Promise((resolve) => setTimeout(resolve, 300))

export function usePurchase(product: () => Product | undefined, choice: SkuChoice, pickup: SharedPickup) {
  const page = usePage()
  const cart = useCartStore()
  const action = useAction()
  const { enterCheckout } = useCheckoutEntry()
  const showSpecPopup = ref(false)
  /** What waits for the choice in the sheet, or is running. */
  const intent = ref<PurchaseKind>()

  function closeSheet(): void {
    showSpecPopup.value = false
  }
  watch(product, closeSheet)

  function openSheet(kind?: PurchaseKind): void {
    if (action.busy()) return
    intent.value = kind
    showSpecPopup.value = true
  }

  function ensurePurchaseLogin(): boolean {
    if (ensureLoggedIn(addressOf(page))) return true
    closeSheet()
    return false
  }

  /** After every wait. The page closes when the user changes, so on top it still has the same one. */
  const mayGoOn = () => page.isTop() && ensurePurchaseLogin()

  async function addToCart(goods: Product, sku: GoodsSku): Promise<void> {
    const outcome = await cart.add(newCartItem(goods, sku, choice.quantity))
    if (outcome.is === 'refused') return tellFailure(outcome.failure, t('actionFailed'))
    if (!mayGoOn() || outcome.is === CART_LOGIN_REQUIRED) return
    if (outcome.is === 'overStock') {
      const { stock, current, remaining } = outcome.limit
      if (remaining) choice.changeNum(remaining)
      return warn(t('cartStockLimit', { current, count: stock }))
    }
    void (outcome.is === 'added' ? toast(t('addedToCart'), { icon: 'success' }) : toast(t('addedOffline')))
    closeSheet()
  }

  async function placeOrder(goods: Product, sku: GoodsSku): Promise<void> {
    const line = toCheckoutLine({ goodsId: goods.id, sku, number: choice.quantity })
    const verified = !goods.requiresIdentity || (await refreshIdentityVerificationStatus())
    if (!mayGoOn()) return
    closeSheet()
    if (verified) await enterCheckout(withSharedPickup(buyNowLink(line), pickup))
    else void showIdentityVerificationGuide()
  }

  function processOrder(kind: PurchaseKind): void {
    const [goods, chosen] = [product(), choice.sku]
    if (!goods || action.busy() || !ensurePurchaseLogin()) return
    if (!chosen) return void toast(t('selectSpec'))
    if (!chosen.id) {
      closeSheet()
      return warn(t('skuUnavailable'))
    }
    intent.value = kind
    // Where the live stock can't be had, the known one counts.
    const handOver = async () => {
      const { sku } = choice
      if (mayGoOn() && choice.complete && sku?.id === chosen.id && choice.changeNum(choice.quantity))
        await (kind === 'addToCart' ? addToCart : placeOrder)(goods, sku)
      await outlastDoubleTap()
    }
    void action.run({ call: () => choice.loadStock({ clamp: false }), done: handOver, failed: handOver })
  }

  function submitOrder(kind: PurchaseKind): void {
    if (choice.complete) processOrder(kind)
    else if (ensurePurchaseLogin()) openSheet(kind)
  }

  function completeSelection(): void {
    if (!choice.complete) void toast(t('selectSpec'))
    else if (intent.value) processOrder(intent.value)
    else closeSheet()
  }

  /** Whether this kind is running; without one, whether any is. */
  const busy = (kind?: PurchaseKind) => action.busy() && (!kind || kind === intent.value)

  return proxyRefs({ showSpecPopup, openSheet, closeSheet, submitOrder, completeSelection, busy })
}
