/*
 * Loads what the user has kept: visited products, favourite products and followed shops. Each
 * request passes its rows through a reader of its own, and the paging rule given along decides
 * whether the list goes on or ends with its first page.
 */
import { get, post } from '@/app/http/request'
import { type PageFacts, type Paging, withPage } from '@/app/http/withPage'
import type { GoodsKind } from '@/links/mall'
import { readCollectedProduct, readCollectedShop } from './collectRows'
import { readFollowedShop } from './followedShop'
import { readFootprint } from './footprints'

const SHOPS = '/kobanest/find/user/getShopList'

/** The server decides the size of a page. */
const paging = (page: number): Paging => ({
  page,
  limit: 1,
  // Without a last page in the answer, the current one counts as the last, so the list stops
  // rather than asking on.
  endsAt: ({ count, lastPage = page }: PageFacts) => !count || page >= lastPage,
})

/** The favourites show their first page alone. */
const firstPage: Paging = { page: 1, limit: 1, endsAt: () => true, rowsIn: ['items'] }

export const fetchFootprints = async (type: GoodsKind, page: number) =>
  withPage(await get('/kobanest/product/footprint', { type, page }), paging(page), readFootprint)

export const loadProductCollect = async (type: GoodsKind) =>
  withPage(await get('/kobanest/product/collect', { type, page: 1 }), firstPage, readCollectedProduct)

export const loadShopList = async () => withPage(await post(SHOPS, { page: 1 }), firstPage, readCollectedShop)

/**
 * Same address as the favourites' shops, but read into another row shape and paged.
 */
export const fetchFollowedShops = async (page: number) =>
  withPage(await post(SHOPS, { page }), paging(page), readFollowedShop)
