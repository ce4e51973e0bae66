import { get } from '@/app/http/request'
import { type Id, wireId } from '@/lib/fields'

/** Refused, with the reason, for a user who has bought as many as the deal allows. */
export const checkPurchaseLimit = (id: Id) =>
  get('/kobanest/groups/order/getOrderPurchaseLimit', { id: wireId(id) }, { quiet: true })
