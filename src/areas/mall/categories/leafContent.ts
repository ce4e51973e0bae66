// The goods of a category without sub-categories, in the several shapes that the server gives them.

import { rowsOf } from '@/app/http/withPage'
import { type MallGoodsCard, readGoodsCard } from '@/areas/mall/goods/goodsRow'
import { idOf, numberOf, recordOf } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'

export interface LeafGoods extends MallGoodsCard {
  /** False for a row that is known only by its `goods_id`. */
  opens: boolean
}

interface CategoryLeafContent {
  goods: LeafGoods[]
  groups: LeafGoods[]
  goodsPage: { currentPage: number; lastPage: number; total: number }
}

/**
 * A row that `readGoodsCard` turns down adds nothing to the list, so the result can be shorter
 * than the server's page.
 */
const readRows = (list: unknown, kind: GoodsKind): LeafGoods[] =>
  rowsOf(list)
    .map(recordOf)
    .flatMap((row) => {
      const card = readGoodsCard({ ...row, id: idOf(row.id, row.goods_id) }, kind)
      return card ? { ...card, opens: !!idOf(row.id) } : []
    })

export function readCategoryLeafContent(data: unknown): CategoryLeafContent {
  const outer = recordOf(data)
  // The lists lie at the top or one level down, under `data`. Either key is enough to settle on
  // the top, so a leaf with groups alone is found as well.
  const container = 'goods' in outer || 'groups' in outer ? outer : recordOf(outer.data)
  const goods = readRows(container.goods, 'goods')
  const paging = recordOf(container.goods)
  const currentPage = Math.max(1, numberOf(paging.current_page) || numberOf(paging.currentPage))
  // Kept from falling below the current page: page 3 with a last page of 1 gives 3, and no paging
  // at all gives 1 of 1.
  const lastPage = Math.max(currentPage, numberOf(paging.last_page) || numberOf(paging.lastPage))
  return {
    goods,
    groups: readRows(container.groups, 'groups'),
    goodsPage: { currentPage, lastPage, total: Math.max(goods.length, numberOf(paging.total)) },
  }
}
