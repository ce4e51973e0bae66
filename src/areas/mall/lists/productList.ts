// The one call behind every list of products or group deals that can be searched, filtered or sorted.

import { get } from '@/app/http/request'
import { failureOf, type Result } from '@/app/http/results'
import { type PageOf, type Paging, withPage } from '@/app/http/withPage'
import { type MallGoodsCard, type RowFields, readGoodsCard } from '@/areas/mall/goods/goodsRow'
import type { WireGoodsRow } from '@/areas/mall/goods/wire'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import { numberOf, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import type { GoodsKind } from '@/links/mall'

export interface ProductOrder {
  /** "weigh" is the back-end's own ranking. */
  sort: 'weigh' | 'sales' | 'price' | 'createtime'
  order: 'desc' | 'asc'
}

/** What a field of the product has to be: equal to the value, unless `op` says otherwise. */
export interface GoodsCondition {
  field: 'shop_id' | 'category_id' | 'shop_category_id' | 'flag'
  value: string | number
  op?: 'in' | 'FIND_IN_SET'
}

export interface ProductListRequest extends Partial<ProductOrder> {
  search?: string
  conditions?: readonly GoodsCondition[]
  /** Without it the back-end lists products. */
  type?: GoodsKind
  page?: number
  list_rows?: number
  /** A shop shows what it sells in other regions, too. */
  shop_all_regions?: 1
}

export const BY_WEIGHT: ProductOrder = { sort: 'weigh', order: 'desc' }

export const buildProductRequestParams = ({ conditions = [], page = 1, ...rest }: ProductListRequest) => ({
  ...rest,
  page,
  filter: JSON.stringify(Object.fromEntries(conditions.map(({ field, value }) => [field, value]))),
  op: JSON.stringify(Object.fromEntries(conditions.flatMap(({ field, op }) => (op ? [[field, op]] : [])))),
  lang: getProductDisplayLang(),
})

export interface ListedGoods extends MallGoodsCard {
  /** The value that the list is sorted by; not a number where the row has none. */
  rank: number
}

export interface PageRules {
  endsAt?: Paging['endsAt']
  /** A response without a list of rows has failed; else it is an empty page. */
  needsRows?: boolean
  fields?: RowFields
}

/** One page of one kind. It shows no toast: the list says what has failed. */
export async function requestProductPage(
  request: ProductListRequest,
  { endsAt = 'lastPage', needsRows, fields }: PageRules = {},
): Promise<Result<PageOf<ListedGoods>>> {
  const query = buildProductRequestParams(request)
  const result = await get('/kobanest/product/lists', query, { quiet: true })
  if (!result.ok) return result
  const { data, current_page, currentPage } = recordOf(result.data)
  if (needsRows && ![result.data, data].some(Array.isArray)) return failureOf('unreadable')
  // Asked for a page past the end, the back-end may repeat the last one.
  const answered = numberOf(current_page ?? currentPage ?? recordOf(result.body).current_page) || query.page
  if (answered !== query.page) return { ...result, data: { rows: [], more: false } }

  return withPage(result, { page: query.page, limit: request.list_rows ?? 10, endsAt }, (row) => {
    const card = readGoodsCard(row, request.type, fields)
    return card && { ...card, rank: Number(wireOf<WireGoodsRow>(row)[request.sort ?? 'weigh']) }
  })
}
