import { type Id, pageLink } from '@/lib/pageLink'

export const orderLink = (id: Id) => pageLink('/pages/user/order/details', { id })
