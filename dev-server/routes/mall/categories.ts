import type { GoodsKind } from '../../../src/links/mall'
import { categoryIdsOf, categoryLayout } from '../../data/mall/categories'
import { goodsOnSale } from '../../data/mall/goods'
import { goodsLang, goodsRow } from '../../data/mall/rows'
import { number, page, routes } from '../../routes'

export default routes({
  'GET /kobanest/common/category': (call) => {
    const rows = (kind: GoodsKind) =>
      goodsOnSale(call.world, kind, call.regionId)
        .filter((goods) => categoryIdsOf(goods).includes(number(call.body.id)))
        .map((goods) => goodsRow(goods, goodsLang(call)))
    return { goods: page(rows('goods'), call.body, 'list_rows'), groups: rows('groups') }
  },

  'POST /dev/categoryLayout': ({ world, body }) => {
    categoryLayout(world).style = number(body.style)
  },
})
