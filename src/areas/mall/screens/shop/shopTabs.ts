import type { MergedListQuery } from '@/areas/mall/lists/mergedList'
import { BY_WEIGHT } from '@/areas/mall/lists/productList'
import { type Id, wireId } from '@/lib/fields'

export const PRODUCT_PAGE_SIZE = 10

const TABS = {
  recommend: { type: 'all', conditions: [{ field: 'flag', value: 'index', op: 'FIND_IN_SET' }] },
  all: { type: 'all' },
  newest: { sort: 'createtime', order: 'desc' },
  groups: { type: 'groups', ...BY_WEIGHT },
} satisfies Record<string, MergedListQuery>

export type ShopTab = keyof typeof TABS
export const SHOP_TABS = Object.keys(TABS) as ShopTab[]

export function buildTabProductParams(shopId: Id, tab: ShopTab): MergedListQuery {
  const own: MergedListQuery = TABS[tab]
  return {
    ...own,
    conditions: [{ field: 'shop_id', value: wireId(shopId) }, ...(own.conditions ?? [])],
    list_rows: PRODUCT_PAGE_SIZE,
    shop_all_regions: 1,
  }
}
