import { advertArticleLink } from '@/app/links/advertLink'
import type { LinkId } from '@/lib/pageLink'
import { groupDealLink } from '@/links/groups'
import { goodsLink, shopLink } from '@/links/mall'
import { openPage, relaunch, toPageLink } from '@/platform/pages'
import { resolveShopNavigationTarget, type ShopLinkOptions } from './webShopLinks'

export const openGoods = (id: LinkId) => openPage(goodsLink(id))
export const openGroupGoods = (id: LinkId) => openPage(groupDealLink(id))
export const openShop = (id: LinkId) => openPage(shopLink(id))
export const openAdvertArticle = (id: LinkId, title = '') => openPage(advertArticleLink(id, title))

export const openCart = () => openPage('/pages/cart')
export const openOrders = () => openPage('/pages/user/order/order')
export const openRefund = () => openPage('/pages/user/refund/lists')

/** Opens a link of the web shop. False for an empty one, and for a page that the app doesn't have. */
export function open(link: string, options: ShopLinkOptions & { mode?: 'navigate' | 'reLaunch' } = {}): boolean {
  const target = toPageLink(resolveShopNavigationTarget(link, options)?.url ?? '')
  return !!target && (options.mode === 'reLaunch' ? relaunch(target) : openPage(target))
}
