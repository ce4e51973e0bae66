import { tellFailure } from '@/app/http/results'
import texts from '@/areas/mall/texts/productGoods'
import { useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import type { PageLink } from '@/lib/pageLink'
import { addAddressLink } from '@/links/order'
import { openPage, usePage } from '@/platform/pages'
import { fetchHasAddress } from './api'

const t = useText(texts)

/**
 * The last step of "buy now": checkout takes the page's place, or the address editor comes first for a user
 * without an address. `mayOrder` is a last check for users who have one.
 */
export function useCheckoutEntry() {
  // A page that is about the user closes when the user changes, so whoever is on top is still the buyer.
  const page = usePage()
  const action = useAction()

  const enterCheckout = (checkout: PageLink, mayOrder?: () => Promise<boolean>) =>
    action.run({
      call: fetchHasAddress,
      async done(hasAddress) {
        if (!page.isTop()) return
        if (!hasAddress) openPage(addAddressLink(checkout))
        else if (!mayOrder || (await mayOrder())) page.replace(checkout)
      },
      failed: (failure) => page.isTop() && tellFailure(failure, t('addressLoadFailed')),
    })
  return { enterCheckout, entering: () => action.busy() }
}
