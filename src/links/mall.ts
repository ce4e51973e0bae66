import { idOf, wireId } from '@/lib/fields'
import { type LinkId, type PageLink, pageLink } from '@/lib/pageLink'
import { groupDealLink } from './groups'

/** An ordinary product, or a group deal. Each kind has its own ids, calls and page. */
export type GoodsKind = 'goods' | 'groups'

export const goodsLink = (id: LinkId) => pageLink('/pages/product/goods', { id })

/** The page of a product or of a group deal. */
export const goodsPageLink = ({ kind, id }: { kind: GoodsKind; id: LinkId }) =>
  kind === 'groups' ? groupDealLink(id) : goodsLink(id)

export const shopLink = (id: LinkId) => pageLink('/pages/shop/index', { id })

/** One shop's products, or those of one of its categories. */
export const shopProductsLink = (shopId: LinkId, category?: { id: LinkId; name: string }) =>
  pageLink('/pages/shop/product/list', { shop_id: shopId, category_id: category?.id, category_name: category?.name })

/** What a word finds, or what a category holds. Products alone unless `type` says otherwise. */
export const productListLink = (list: {
  type?: GoodsKind | 'all'
  search?: string
  category?: { id: LinkId; name: string }
}) =>
  pageLink('/pages/product/list', {
    type: list.type,
    search: list.search,
    data:
      list.category &&
      JSON.stringify({ category_id: wireId(idOf(list.category.id)), category_name: list.category.name }),
  })

/** Tells a product's page which shop to go back to. */
export const appendShopReturnContext = (route: PageLink, shopId?: LinkId | null): PageLink =>
  pageLink(route, { from_shop_id: idOf(shopId) })

/** Where back leads from a page that was opened by a link: to the shop, or without one to the mall. */
export function buildShopReturnRoute(shopId?: LinkId | null): PageLink {
  const id = idOf(shopId)
  return id ? shopLink(id) : '/pages/home'
}

export const goodsSearchLink = (type: GoodsKind | 'all', keywords = '') =>
  pageLink('/pages/page/search', { type, keywords })

export const goodsReviewsLink = ({ kind, id, praise }: { kind: GoodsKind; id: LinkId; praise?: number }) =>
  pageLink('/pages/product/comment', kind === 'groups' ? { id, praise, type: kind } : { id })

/** The reviews that the user has written. */
export const ownReviewsLink = (kind: GoodsKind) =>
  pageLink('/pages/user/comment/comment', kind === 'groups' ? { type: kind } : {})
