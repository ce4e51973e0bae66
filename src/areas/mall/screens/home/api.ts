import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import { readGoodsCard, readShopCard } from '@/areas/mall/goods/goodsRow'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import { firstOf, isRecord, listOf, numberOf, recordOf } from '@/lib/fields'
import { extractList } from '@/lib/listSearch'
import type { GoodsKind } from '@/links/mall'
import { readMallBanners } from './records'

// The page says what has failed, once, and not with a toast for each of its requests.

/** The payload, which may lie one `data` deeper. */
const inner = (data: unknown) => recordOf([recordOf(data).data, data].find(isRecord))

export const loadBannerData = async () =>
  withData(await get('/kobanest/common/adverts', undefined, { quiet: true }), (data, body) =>
    readMallBanners(inner(data ?? body).pageAdverts),
  )

export const loadFeaturedShops = async () =>
  withData(await get('/kobanest/shop/lists', { page: 1, list_rows: 6, featured: 1 }, { quiet: true }), (data, body) =>
    extractList(data ?? body, ['data', 'list', 'rows', 'shops'])
      .slice(0, 6)
      .map(readShopCard),
  )

/** The first page of the group deals, and the cart's size for as long as the cart itself has not loaded. */
export const loadHomeData = async () =>
  withData(await get('/kobanest/index/home', { lang: getProductDisplayLang() }, { quiet: true }), (data, body) => {
    const home = inner(data ?? body)
    const paging = recordOf(home.groups_page)
    const counts = [recordOf(body), recordOf(data), home].map(({ cart_count }) => numberOf(cart_count))
    return {
      rows: listOf(home.groups).flatMap((row) => readGoodsCard(row, 'groups') ?? []),
      more: numberOf(paging.last_page) > (numberOf(paging.current_page) || 1),
      pageSize: numberOf(paging.per_page) || 6,
      cartCount: Math.floor(numberOf(firstOf(...counts))),
    }
  })

export async function fetchMallGoods(kind: GoodsKind, page: number, limit: number) {
  const query = { type: kind, page, list_rows: limit, lang: getProductDisplayLang() }
  const result = withData(await get('/kobanest/mallproduct/index', query, { quiet: true }), (data, body) => ({
    ...recordOf(data),
    data: extractList(data ?? body, ['data', 'list', 'rows', 'goods', 'products']),
  }))
  return withPage(result, { page, limit, endsAt: 'lastPage' }, (row) => readGoodsCard(row, kind))
}
