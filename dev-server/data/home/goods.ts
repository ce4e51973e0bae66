// What the mall recommends on the home page: products and group deals, in the order of the shops' own weight.

import type { WireGoods } from '../../../src/areas/home/wire'
import type { World } from '../../world'
import { catalogue } from '../mall/goods'
import { goodsRow } from '../mall/rows'

const IDS = [101, 102, 31, 103, 32, 104, 105, 106, 33, 107]

export const recommendedGoods = (world: World, lang: string): WireGoods[] =>
  IDS.flatMap((id) => catalogue(world).filter((goods) => goods.id === id)).map((goods) => {
    const { id, title, image, price, sales } = goodsRow(goods, lang)
    const stock = goods.skus.reduce((sum, sku) => sum + sku.stock, 0)
    return { id, goods_type: goods.kind, title, image, price, sales, stock }
  })
