import type { WireReview } from '@/areas/mall/goods/wire'
import type { Aliases } from '@/lib/wire'

/** A review in a list of reviews. */
export interface WireListedReview extends WireReview, Aliases<'member' | 'price'> {
  goods_id: number
  /** A list, the same as JSON, or addresses parted by commas. */
  images: string[] | string
  order_goods: { goods_id: number; title: string; image: string; price: string; difference: string }
}
