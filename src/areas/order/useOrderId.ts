import { useTurnAway } from '@/composables/useTurnAway'
import { useText } from '@/i18n/useText'
import { type Id, idOf } from '@/lib/fields'
import type { PageLink } from '@/lib/pageLink'
import { orderListLink } from '@/links/order'
import { onPageLoad, relaunch, usePage } from '@/platform/pages'
import texts from './texts/orderActions'

const t = useText(texts)

/** The order that the page's query names. Without one, the page says so and makes way for the order list. */
export function useOrderId(orderList: PageLink = orderListLink()): Id {
  const { query } = usePage()
  const id = idOf(query.order_id, query.id)
  const turnAway = useTurnAway()
  onPageLoad(() => {
    if (!id) turnAway(t('orderNotFound'), () => relaunch(orderList))
  })
  return id
}
