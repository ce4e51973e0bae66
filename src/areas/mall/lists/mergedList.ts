// Products and group deals in one list. The back-end pages each kind by itself; a step of the list takes the next page
// of each and sorts what is not shown yet.

import { type Result, successOf } from '@/app/http/results'
import type { PageOf } from '@/app/http/withPage'
import { goodsKey } from '@/areas/mall/goods/goodsRow'
import { type PagedRows, usePagedList } from '@/composables/usePagedList'
import { numberOf } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'
import { type ListedGoods, type PageRules, type ProductListRequest, requestProductPage } from './productList'

export type GoodsListType = GoodsKind | 'all'

export interface MergedListQuery extends Omit<ProductListRequest, 'type' | 'page'> {
  type?: GoodsListType
}

export interface MergeRules extends PageRules {
  /** One kind that fails fails the step. Else the other shows, and the next step asks for the missed page. */
  needsBoth?: boolean
  /** How many rows a step shows; the others wait for the next. */
  stepSize?: number
}

/** By rank, then by id. Rows that tie on both keep their order. */
function sortMergedProductRows(rows: readonly ListedGoods[], order = 'desc'): ListedGoods[] {
  const direction = order === 'asc' ? 1 : -1
  return [...rows].sort((a, b) => direction * (numberOf(a.rank - b.rank) || numberOf(a.id) - numberOf(b.id)))
}

/** Where a step begins. */
interface Cursor {
  /** The kinds that have not ended, each with its next page. */
  next: { type: GoodsKind | undefined; page: number }[]
  held: ListedGoods[]
}

type Step = Result<PageOf<ListedGoods>>

async function takeStep(query: MergedListQuery, from: Cursor, rules: MergeRules): Promise<[Step, Cursor]> {
  const results = await Promise.all(from.next.map((page) => requestProductPage({ ...query, ...page }, rules)))
  const failed = results.filter((result) => !result.ok)
  if (failed.length && (rules.needsBoth || failed.length === results.length)) return [failed[0], from]

  const next = from.next.flatMap(({ type, page }, i) => {
    const result = results[i]
    if (!result.ok) return { type, page }
    return result.data.more ? { type, page: page + 1 } : []
  })
  const arrived = [...from.held, ...results.flatMap((result) => (result.ok ? result.data.rows : []))]
  const sorted = query.type === 'all' ? sortMergedProductRows(arrived, query.order) : arrived
  const rows = sorted.slice(0, rules.stepSize)
  const held = sorted.slice(rows.length)
  return [successOf({ rows, more: next.length + held.length > 0 }), { next, held }]
}

/** The query is read at the first step, and holds until the list starts anew. */
export function useMergedProductList(query: () => MergedListQuery, rules: MergeRules = {}): PagedRows<ListedGoods> {
  let run: { query: MergedListQuery; cursors: Cursor[] }

  function start(query: MergedListQuery): typeof run {
    const types = query.type === 'all' ? (['goods', 'groups'] as const) : [query.type]
    return { query, cursors: [{ next: types.map((type) => ({ type, page: 1 })), held: [] }] }
  }

  return usePagedList(async (step) => {
    if (step === 1) run = start(query())
    // Taken before the wait, so that a late response can't move the cursors of a newer run.
    const { query: asked, cursors } = run
    const [result, after] = await takeStep(asked, cursors[step - 1], rules)
    cursors[step] = after
    return result
  }, goodsKey)
}
