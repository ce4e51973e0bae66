// The home page's records as the server writes them.

import type { Aliases } from '@/lib/wire'

type GoodsAlias =
  | ('goods_id' | 'name' | 'goods_name' | 'product_name' | 'img' | 'thumb' | 'cover' | 'images')
  | ('min_price' | 'group_price' | 'activity_price' | 'sales_num' | 'sale_num' | 'total_sales')

export interface WireGoods extends Aliases<GoodsAlias> {
  id: number
  goods_type: 'goods' | 'groups'
  title: string
  image: string
  price: string
  sales: number
  stock: number
}
