import { canBeBought, cartOf } from '../../data/mall/carts'
import { goodsOnSale } from '../../data/mall/goods'
import { goodsLang, goodsRow } from '../../data/mall/rows'
import { shopRow, shops } from '../../data/mall/shops'
import { type Call, page, routes, text } from '../../routes'

const listed = (call: Call, type: unknown) =>
  goodsOnSale(call.world, type === 'groups' ? 'groups' : 'goods', call.regionId).map((goods) =>
    goodsRow(goods, goodsLang(call)),
  )

export default routes({
  'GET /kobanest/index/home': (call) => {
    const { data: groups, ...groups_page } = page(listed(call, 'groups'), { limit: 6 })
    const cart_count = call.user ? cartOf(call.world, call.user.id).filter(canBeBought).length : 0
    return { groups, groups_page, cart_count }
  },

  'GET /kobanest/mallproduct/index': (call) => page(listed(call, call.body.type), call.body, 'list_rows'),

  // The shops of the user's region come first.
  'GET /kobanest/shop/lists': ({ world, body, regionId }) => {
    const found = shops(world)
      .filter(({ featured }) => featured || text(body.featured) !== '1')
      .sort((a, b) => Number(b.regionId === regionId) - Number(a.regionId === regionId))
    return page(found.map(shopRow), body, 'list_rows')
  },
})
