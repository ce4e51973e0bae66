import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import { DEAL_ROW_FIELDS, readGoodsCard } from '@/areas/mall/goods/goodsRow'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import { type Id, isRecord, recordOf } from '@/lib/fields'

/** The paginator may lie one level down. */
function unwrapListResponse(data: unknown): unknown {
  const inner = recordOf(data).data
  return isRecord(inner) ? inner : data
}

/** Without a category, from all of them. It shows no toast: the list says what has failed. */
export async function fetchRecommendedDeals(categoryId: Id, page: number) {
  const query = { cid: categoryId || 0, page, lang: getProductDisplayLang() }
  const result = withData(await get('/kobanest/groups/product/recommend', query, { quiet: true }), unwrapListResponse)
  const paging = { page, limit: 10, endsAt: 'lastPage', rowsIn: ['goods', 'products'] } as const
  return withPage(result, paging, (row) => readGoodsCard(row, 'groups', DEAL_ROW_FIELDS))
}
