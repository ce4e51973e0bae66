import { type Id, pageLink } from '@/lib/pageLink'

export const groupDealLink = (id: Id) => pageLink('/pages/apps/groups/goods', { id })
