import { card } from './card/card'
import type { PaymentMethod } from './payInfo'
import type { WayToPay } from './payment/wayToPay'
import { payPay } from './paypay/payPay'

/** In the order in which a page offers them. */
export const WAYS_TO_PAY: Record<PaymentMethod, WayToPay> = { paypay: payPay, stripe: card }
