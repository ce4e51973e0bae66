import type { PaymentMethod } from '../../../src/areas/pay/payInfo'

/** Who takes the money, and how their numbers begin. */
export const COMPANIES: Record<PaymentMethod, { name: string; orderPrefix: string; paymentPrefix: string }> = {
  paypay: { name: 'PayPay', orderPrefix: 'PP', paymentPrefix: 'pp' },
  stripe: { name: 'Stripe', orderPrefix: 'ST', paymentPrefix: 'pi' },
}
