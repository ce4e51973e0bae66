import type { WireShop } from '@/areas/mall/goods/wire'
import type { Aliases } from '@/lib/wire'

export interface WireShopCategory extends Aliases<'category_id' | 'cid' | 'title' | 'category_name' | 'children'> {
  id: number
  name: string
  childlist: WireShopCategory[]
}

type ShopInfoAlias =
  | ('title' | 'subtitle' | 'is_follow' | 'follow' | 'tagText' | 'tag_text' | 'label')
  | ('fans' | 'followers' | 'fans_count' | 'follow_count')
  | ('categories' | 'categoryModules' | 'menus' | 'navs' | 'classify')
  | ('shop' | 'store' | 'merchant' | 'seller' | 'shopInfo' | 'shop_info')

/** A shop as its own pages get it. */
export interface WireShopInfo extends WireShop, Aliases<ShopInfoAlias> {
  user_id: number
  /** HTML */
  bio: string
  /** 3 for a verified shop. */
  verify: number
  isFollow: number
  domain_slug: string
  domain_status: 'active' | 'disabled'
  banner: { id: number; title?: string; image: string; link: string }[]
  category: WireShopCategory[]
}
