// A recommended product or group deal of the home page.

import { firstOf, firstText, idOf, numberOf } from '@/lib/fields'
import { plainWords } from '@/lib/plainText'
import { formatYenAmount } from '@/lib/prices'
import { wireOf } from '@/lib/wire'
import { readFirstMediaUrl, readMediaUrl } from './pictures'
import type { WireGoods } from './wire'

export interface HomeGroupBuyItem {
  id: string
  goodsType: 'goods' | 'groups'
  /** Empty without a picture. */
  image: string
  /** Empty for "product" in the reader's language. */
  title: string
  price: string
  sales: number
}

/** Nothing for a row that has no page to open. */
export function readHomeGroupBuyItem(row: unknown): HomeGroupBuyItem | undefined {
  const item = wireOf<WireGoods>(row)
  const id = idOf(item.id, item.goods_id)
  const goodsType = item.goods_type
  if (!id || (goodsType !== 'goods' && goodsType !== 'groups')) return undefined
  return {
    id,
    goodsType,
    image: readMediaUrl(firstOf(item.image, item.img, item.thumb, item.cover)) || readFirstMediaUrl(item.images),
    title: plainWords(firstText(item.title, item.name, item.goods_name, item.product_name)),
    price: formatYenAmount(firstOf(item.price, item.min_price, item.group_price, item.activity_price)),
    sales: numberOf(firstOf(item.sales, item.sales_num, item.sale_num, item.total_sales)),
  }
}
