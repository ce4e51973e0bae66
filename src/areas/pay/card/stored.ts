import type { OrderRef } from '@/areas/pay/payInfo'
import { textOf } from '@/lib/fields'
import { stored } from '@/platform/storage'
import type { SessionKey } from '@/stores/usersKeys'
import { isMatchingStripeReturn, type StripeReturnParams } from './stripeReturn'

const STRIPE_RETURN_STORAGE_KEY = 'kobanest:stripe_return_params' satisfies SessionKey

const lastReturn = stored<Partial<StripeReturnParams> | null>(STRIPE_RETURN_STORAGE_KEY, null)

export const storeStripeReturnParams = ({ clientSecret: _secret, ...params }: StripeReturnParams) =>
  void lastReturn.write(params)

/** The return of another order stays. */
export function consumeStoredStripeReturn(order: OrderRef): void {
  const { orderType, orderId } = lastReturn.read() ?? {}
  if (isMatchingStripeReturn({ orderType: textOf(orderType), orderId: textOf(orderId) }, order)) lastReturn.remove()
}
