import type { ProductOrder } from './productList'

export const SORT_TABS = [
  { sort: 'weigh', label: 'comprehensive' },
  { sort: 'sales', label: 'sales' },
  { sort: 'price', label: 'price' },
  { sort: 'createtime', label: 'newest' },
] as const

/** How the mall's list and a shop's differ: the direction of each tab's first tap, and a tap on the active tab. */
export const TAB_RULES = {
  mall: { weigh: 'desc', sales: 'desc', price: 'desc', createtime: 'desc', reloadsActive: true },
  shop: { weigh: 'desc', sales: 'desc', price: 'asc', createtime: 'desc', reloadsActive: false },
} as const

export type ListPlace = keyof typeof TAB_RULES

/** The order after a tap on a tab; nothing where the tap changes nothing. Further taps on "price" turn it round. */
export function tabClick(place: ListPlace, now: ProductOrder, sort: ProductOrder['sort']): ProductOrder | undefined {
  const rules = TAB_RULES[place]
  if (sort !== now.sort) return { sort, order: rules[sort] }
  if (sort === 'price') return { sort, order: now.order === 'asc' ? 'desc' : 'asc' }
  return rules.reloadsActive ? { sort, order: now.order } : undefined
}
