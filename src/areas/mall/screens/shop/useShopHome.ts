import type { Result } from '@/app/http/results'
import { loadShopInfo, resolveShopSlug } from '@/areas/mall/shops/api'
import {
  cleanShopSubdomainAddressBar,
  getRuntimeShopSlug,
  redirectShopActionToMainSite,
} from '@/areas/mall/shops/shopDomain'
import type { ShopInfoRecord } from '@/areas/mall/shops/shopInfo'
import { useRecord } from '@/composables/useRecord'
import { textOf } from '@/lib/fields'
import type { PageLink } from '@/lib/pageLink'
import { appendPickupShareContext } from '@/links/pickupContext'
import { onPullDownRefresh, openPage, usePage } from '@/platform/pages'

/** The shop that the page names: by its id, else by its slug, else by the host. */
export function useShopHome() {
  const page = usePage()
  let id = textOf(page.query.id ?? page.query.shop_id)
  let slug = textOf(page.query.slug) || getRuntimeShopSlug()
  const named = !!(id || slug)

  async function fetchShop(): Promise<Result<ShopInfoRecord>> {
    if (!id) {
      const resolved = await resolveShopSlug(slug)
      if (!resolved.ok) return resolved
      id = resolved.data.id
      slug = resolved.data.slug
      cleanShopSubdomainAddressBar(page)
    }
    return loadShopInfo(id, slug)
  }

  const shop = useRecord(fetchShop, { immediate: named })
  onPullDownRefresh(() => named && shop.load())
  return { shop, named }
}

/** From a shop's own host, every other page opens on the main site. */
export const openMainSiteAction = (link: PageLink): boolean => redirectShopActionToMainSite(link) || openPage(link)

/** For the pages inside the shop, which hand on the pickup slot that the visitor came with. */
export function useOpenInShop() {
  const { query } = usePage()
  return (link: PageLink) => openMainSiteAction(appendPickupShareContext(link, query))
}
