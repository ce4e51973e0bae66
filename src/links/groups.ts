import { type LinkId, pageLink } from '@/lib/pageLink'

/** With a group's id or number, the page invites to that group. */
export const groupDealLink = (id: LinkId, groupsId?: LinkId) =>
  pageLink('/pages/apps/groups/goods', { id, groups_id: groupsId })

/** The group deals of one category. */
export const groupDealsLink = (categoryId: LinkId) => pageLink('/pages/apps/groups/index', { id: categoryId })

interface GroupCheckoutLine {
  goods_id: LinkId
  number: number
  sku_id: LinkId
  /** 0 starts a group, or buys alone. */
  groups_id: LinkId
  ladder_id: LinkId | null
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

export const groupOrderLink = (id: LinkId) => pageLink('/pages/apps/groups/order/details', { id })

export const groupTeamLink = (groupNo: LinkId) => pageLink('/pages/apps/groups/team', { id: groupNo })
