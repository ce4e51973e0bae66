/*
 * Puts words and navigation around the cart store's actions. Taps on the cart page lead to a store
 * call, a toast or dialog, or the checkout link. The store keeps the lines; nothing is stored
 * here.
 */
import { tell } from '@/app/dialogs'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import type { CartItem } from '@/areas/mall/cart/cartLine'
import { useCartStore } from '@/areas/mall/cart/useCartStore'
import texts from '@/areas/mall/texts/cartPage'
import { useText } from '@/i18n/useText'
import { cartCheckoutLink } from '@/links/order'
import { openSignedIn } from '@/session/signIn'

const t = useText(texts)

/** What the cart page says around the store's actions. */
export function useCartActions() {
  const cart = useCartStore()

  /** Takes what the store has said to a tick. */
  function explainOneShop(accepted: boolean): void {
    if (!accepted) void tell({ title: t('oneShopTitle'), text: t('oneShopText') })
  }

  // `wanted` only picks the branch and isn't passed on to the store. Less is tested first, so a
  // line of 3 can go down to 2 even when the stock is 0 or unknown.
  function changeQty(line: CartItem, wanted: number): void {
    const { stock } = line.sku
    if (wanted < line.number) cart.bcsub(line)
    else if (!stock) {
      // An undefined stock is unknown and 0 is sold out; the texts differ, but both reload the
      // cart.
      void toast(t(stock === undefined ? 'stockRefreshTip' : 'stockUnavailable'))
      void cart.get()
    } else if (wanted > stock) void toast(t('stockLimit', { count: stock }))
    else cart.bcadd(line)
  }

  async function clearInvalid(): Promise<void> {
    const failure = await cart.clearinvalid()
    if (failure) tellFailure(failure)
    else void toast(t('clearSuccess'), { icon: 'success' })
  }

  function settlement(): void {
    if (cart.checkoutLines.length) openSignedIn(cartCheckoutLink(cart.checkoutLines))
  }

  return { explainOneShop, changeQty, clearInvalid, settlement }
}
