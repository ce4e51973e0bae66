import { type Id, pageLink } from '@/lib/pageLink'

/** With a group's id or number, the page invites to that group. */
export const groupDealLink = (id: Id, groupsId?: Id) =>
  pageLink('/pages/apps/groups/goods', { id, groups_id: groupsId })

/** The group deals of one category. */
export const groupDealsLink = (categoryId: Id) => pageLink('/pages/apps/groups/index', { id: categoryId })

interface GroupCheckoutLine {
  goods_id: Id
  number: number
  sku_id: Id
  /** 0 starts a group, or buys alone. */
  groups_id: Id
  ladder_id: Id | null
  type: 'group' | 'alone'
}

export const groupCheckoutLink = (line: GroupCheckoutLine) =>
  pageLink('/pages/apps/groups/order/confirm', {
    order_type: 'groups',
    source_page: 'groups_goods',
    source_goods_id: line.goods_id,
    data: JSON.stringify([line]),
  })

/** The list of group-deal orders, at the tab of one state. */
export const groupOrdersLink = (state?: number) => pageLink('/pages/apps/groups/order/order', { state })

export const groupOrderLink = (id: Id) => pageLink('/pages/apps/groups/order/details', { id })

export const groupTeamLink = (groupNo: Id) => pageLink('/pages/apps/groups/team', { id: groupNo })
