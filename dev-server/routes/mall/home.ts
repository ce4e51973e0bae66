import { canBeBought, cartOf } from '../../data/mall/carts'
import { goodsOnSale } from '../../data/mall/goods'
import { goodsLang, goodsRow } from '../../data/mall/rows'
import { type Call, page, routes } from '../../routes'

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
})
