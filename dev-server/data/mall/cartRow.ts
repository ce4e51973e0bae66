import type { WireCartLine } from '../../../src/areas/mall/cart/wire'
import { translate } from '../common/dictionary'
import type { CartEntry } from './carts'
import { skuRow } from './rows'

export function cartRow({ id, goods, sku, number }: CartEntry, lang: string): WireCartLine {
  const buyable = Math.min(number, sku.stock)
  return {
    id,
    shop_id: goods.shop.id,
    shop_name: goods.shop.name,
    goods_id: goods.id,
    sku_id: sku.id,
    title: translate(goods.title, lang),
    image: goods.images[0],
    sku: skuRow(goods, sku),
    number: buyable,
    sum: buyable * sku.price,
    delivery_methods: goods.deliveryMethods.join(','),
  }
}
