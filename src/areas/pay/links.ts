import { type Id, pageLink } from '@/lib/pageLink'

export const refundLink = (id: Id) => pageLink('/pages/user/refund/details', { id })
