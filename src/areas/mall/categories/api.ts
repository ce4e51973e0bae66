/*
 * Fetches what the category pages show: one page of goods for a category without children, and a
 * short preview of the highest-ranked products of one kind. Both requests are quiet and both pass
 * the answer to tolerant readers, so a caller gets typed cards or a failure to show.
 */
import { get } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { readGoodsCard } from '@/areas/mall/goods/goodsRow'
import { BY_WEIGHT, buildProductRequestParams } from '@/areas/mall/lists/productList'
import { firstText, type Id, idOf, numberOf, recordOf } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'
import { readCategoryLeafContent } from './leafContent'

// The lists say themselves what has failed.

export const fetchLeafContent = async (id: Id, page: number) =>
  withData(
    await get('/kobanest/common/category', { id: numberOf(id), page, list_rows: 10 }, { quiet: true }),
    (data, body) => readCategoryLeafContent(data ?? body),
  )

/** The cards among the first rows of the back-end's own ranking. */
export const fetchPreviewProducts = async (type: GoodsKind, count: number) =>
  withData(
    await get('/kobanest/product/lists', buildProductRequestParams({ type, ...BY_WEIGHT }), { quiet: true }),
    (data) =>
      rowsOf(data)
        .slice(0, count)
        .map(recordOf)
        .flatMap((row) => {
          // The slice has already been taken, so a row that gives no card shortens the preview
          // instead of being replaced.
          const id = idOf(row.id, row.goods_id, row.product_id)
          return (
            readGoodsCard({ ...row, id, image: firstText(row.image, row.cover, row.thumb, row.picture) }, type) ?? []
          )
        }),
  )
