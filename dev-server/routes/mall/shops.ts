import { hasWords } from '../../data/common/dictionary'
import { missingShop } from '../../data/mall/refusals'
import { domains, shopInfo } from '../../data/mall/shopFronts'
import { shopOf, shopRow, shops } from '../../data/mall/shops'
import { page, Refusal, routes, text } from '../../routes'

export default routes({
  // The shops of the user's region come first.
  'GET /kobanest/shop/lists': ({ world, body, regionId }) => {
    const found = shops(world)
      .filter(({ featured }) => featured || text(body.featured) !== '1')
      .filter(({ name, place }) => [name, ...place].some((one) => hasWords(one, text(body.keyword))))
      .sort((a, b) => Number(b.regionId === regionId) - Number(a.regionId === regionId))
    return page(found.map(shopRow), body, 'list_rows')
  },

  'GET /kobanest/shop/getShopInfo': (call) => {
    const shop = shopOf(call.world, call.body.id)
    if (!shop) throw new Refusal(missingShop)
    return shopInfo(call, shop)
  },

  'GET /kobanest/shop/resolve': ({ world, body }) => {
    const shop = shops(world).find(({ id }) => domains[id]?.status === 'active' && domains[id].slug === body.slug)
    if (!shop) throw new Refusal(missingShop)
    return { id: shop.id, domain_slug: body.slug }
  },
})
