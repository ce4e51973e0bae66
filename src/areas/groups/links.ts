import { type Id, pageLink } from '@/lib/pageLink'

export const groupDealLink = (id: Id) => pageLink('/pages/apps/groups/goods', { id })

/** The group deals of one category. */
export const groupDealsLink = (categoryId: Id) => pageLink('/pages/apps/groups/index', { id: categoryId })

export const groupOrderLink = (id: Id) => pageLink('/pages/apps/groups/order/details', { id })

export const groupTeamLink = (groupNo: Id) => pageLink('/pages/apps/groups/team', { id: groupNo })
