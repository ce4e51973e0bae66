import { groupDealLink } from '@/areas/groups/links'
import { type Id, type PageLink, pageLink } from '@/lib/pageLink'
import type { GoodsKind } from './goods/goodsRow'

export const goodsLink = (id: Id) => pageLink('/pages/product/goods', { id })

/** The page of a product or of a group deal. */
export const goodsPageLink = ({ kind, id }: { kind: GoodsKind; id: Id }) =>
  kind === 'groups' ? groupDealLink(id) : goodsLink(id)

export const shopLink = (id: Id) => pageLink('/pages/shop/index', { id })

/** Where back leads from a page that was opened by a link: to the shop, or without one to the mall. */
export function buildShopReturnRoute(shopId?: Id | null): PageLink {
  const id = String(shopId ?? '').trim()
  return id && id !== '0' ? shopLink(id) : '/pages/home'
}

export const goodsSearchLink = (type: GoodsKind | 'all', keywords = '') =>
  pageLink('/pages/page/search', { type, keywords })

export const goodsReviewsLink = ({ kind, id, praise }: { kind: GoodsKind; id: Id; praise?: number }) =>
  pageLink('/pages/product/comment', kind === 'groups' ? { id, praise, type: kind } : { id })

/** The reviews that the user has written. */
export const ownReviewsLink = (kind: GoodsKind) =>
  pageLink('/pages/user/comment/comment', kind === 'groups' ? { type: kind } : {})
