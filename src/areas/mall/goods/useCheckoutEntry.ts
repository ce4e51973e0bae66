import { tellFailure } from '@/app/http/request'
import texts from '@/areas/mall/texts/productGoods'
import { fetchHasAddress } from '@/areas/order/api'
import { addAddressLink } from '@/areas/order/links'
import { useText } from '@/i18n/useText'
import type { PageLink } from '@/lib/pageLink'
import { openPage, usePage } from '@/platform/pages'

const t = useText(texts)

/**
 * Returns the last step of "buy now": checkout takes the page's place, or the address editor comes first for a user
 * without an address. `mayOrder` is a last check for users who have one.
 */
export function useCheckoutEntry() {
  // A page that is about the user closes when the user changes, so whoever is on top is still the buyer.
  const page = usePage()

  return async (checkout: PageLink, mayOrder?: () => Promise<boolean>): Promise<void> => {
    const result = await fetchHasAddress()
    if (!page.isTop()) return
    if (!result.ok) tellFailure(result, t('addressLoadFailed'))
    else if (!result.data) openPage(addAddressLink(checkout))
    else if (!mayOrder || (await mayOrder())) page.replace(checkout)
  }
}
