import { type Id, pageLink } from '@/lib/pageLink'

export const goodsLink = (id: Id) => pageLink('/pages/product/goods', { id })

export const shopLink = (id: Id) => pageLink('/pages/shop/index', { id })
