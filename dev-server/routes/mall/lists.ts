// Lists of products and group deals that are searched, filtered and sorted, and the words that help with a search.

import type { GoodsCondition } from '../../../src/areas/mall/lists/productList'
import { recordOf } from '../../../src/lib/fields'
import { safeJsonParse } from '../../../src/lib/safeJson'
import { hasWords } from '../../data/common/dictionary'
import { categoryIdsOf } from '../../data/mall/categories'
import { goodsOnSale, type SampleGoods } from '../../data/mall/goods'
import { goodsLang, goodsRow, weightOf } from '../../data/mall/rows'
import { page, routes, text } from '../../routes'

const OFFICIAL_STORE = 6

/** What a product has in each field that a list may be filtered by. */
const filterFields: Record<GoodsCondition['field'], (goods: SampleGoods) => unknown[]> = {
  shop_id: ({ shop }) => [shop.id],
  category_id: categoryIdsOf,
  shop_category_id: ({ shopCategoryId }) => [shopCategoryId],
  // Small shops recommend all they have.
  flag: ({ id, shop }) => (shop.id === OFFICIAL_STORE && id % 4 === 3 ? [] : ['index']),
}

const isFilterField = (field: string): field is GoodsCondition['field'] => Object.hasOwn(filterFields, field)

const passes = (goods: SampleGoods, filter: unknown) =>
  Object.entries(recordOf(safeJsonParse(filter))).every(([field, wanted]) => {
    if (!isFilterField(field)) throw new Error(`No product can be filtered by "${field}"`)
    return filterFields[field](goods).some((value) => text(wanted).split(',').includes(text(value)))
  })

const sortValue = (goods: SampleGoods, sort: unknown) =>
  sort === 'sales' || sort === 'price' || sort === 'createtime' ? goods[sort] : weightOf(goods)

export default routes({
  'GET /kobanest/product/lists': (call) => {
    const { world, body, regionId } = call
    const direction = body.order === 'asc' ? 1 : -1
    const found = goodsOnSale(world, body.type === 'groups' ? 'groups' : 'goods', body.shop_all_regions ? 0 : regionId)
      .filter((goods) => passes(goods, body.filter))
      .filter(({ title, shop }) => [title, shop.name].some((name) => hasWords(name, text(body.search))))
      .sort((a, b) => direction * (sortValue(a, body.sort) - sortValue(b, body.sort) || a.id - b.id))
    return page(
      found.map((goods) => goodsRow(goods, goodsLang(call))),
      body,
      'list_rows',
    )
  },
})
