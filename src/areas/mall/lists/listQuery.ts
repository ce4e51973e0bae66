// What the lists and the search page are opened with. Links carry their values plain, or encoded once or twice.

import { recordOf, textOf } from '@/lib/fields'
import { safeDecodeURIComponent } from '@/lib/query'
import { safeJsonParse } from '@/lib/safeJson'
import type { GoodsListType } from './mergedList'
import type { GoodsCondition } from './productList'

/** A "%" that begins no escape stays: "100%". */
export const decodeRouteText = (value = ''): string =>
  safeDecodeURIComponent(safeDecodeURIComponent(value.trim()).trim()).trim()

export const readListType = (type: string | undefined, fallback: GoodsListType): GoodsListType =>
  type === 'goods' || type === 'groups' || type === 'all' ? type : fallback

/** A search word takes the place of the category. */
export function readCategoryFilter({ search, data }: Record<string, string>): GoodsCondition[] {
  const { category_id: id } = recordOf(search ? null : (safeJsonParse(data) ?? safeJsonParse(decodeRouteText(data))))
  if (!textOf(id)) return []
  return [{ field: 'category_id', value: typeof id === 'number' ? id : textOf(id), op: 'in' }]
}
