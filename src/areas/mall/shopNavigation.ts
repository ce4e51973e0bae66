import { advertArticleLink } from '@/app/links/advertLink'
import { orderLink } from '@/areas/order/links'
import type { Id } from '@/lib/pageLink'
import { openPage } from '@/platform/pages'
import { goodsLink, shopLink } from './links'

export const openGoods = (id: Id) => openPage(goodsLink(id))
export const openShop = (id: Id) => openPage(shopLink(id))
export const openOrder = (id: Id) => openPage(orderLink(id))
export const openAdvertArticle = (id: Id, title = '') => openPage(advertArticleLink(id, title))
