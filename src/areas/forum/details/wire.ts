import type { WirePost } from '@/areas/forum/posts/wire'
import type { Aliases } from '@/lib/wire'

export interface WireLinkedGoods extends Aliases<'goods_id' | 'product_id' | 'name' | 'type' | 'goods_type'> {
  id: number
  title: string
  image: string
  price: string
}

type DetailsAlias = 'can_manage' | 'is_manage' | 'product' | 'questions' | 'replies' | 'comment_num'

/** What only the post's own page reads. */
export interface WirePostDetails extends WirePost, Aliases<DetailsAlias> {
  post_type?: string
  biz_status?: string
  groups_goods_id?: number
  goods: WireLinkedGoods | null
  groups_goods: WireLinkedGoods | null
}
