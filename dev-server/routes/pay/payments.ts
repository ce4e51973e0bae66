// Our back-end's side of a payment. The companies' own pages are in providers.ts.

import type { PaymentMethod } from '../../../src/areas/pay/payInfo'
import { orderTypeOf } from '../../../src/links/order'
import { type SampleUser, sampleUserId } from '../../data/account/users'
import { requirePhase } from '../../data/order/orderSteps'
import { requireOrder, type SampleOrder } from '../../data/order/orders'
import {
  addPayment,
  cardAvailability,
  clientSecretOf,
  findPayment,
  HOSTED_SHOP_ID,
  issuePayToken,
  ordersOfToken,
  PUBLISHABLE_KEY,
  withdrawCard,
} from '../../data/pay/payments'
import { type Call, number, Refusal, routes, signedIn, text, type Words } from '../../routes'

const wrongToken: Words = {
  'ja-JP': 'お支払い情報の有効期限が切れました。もう一度お試しください',
  'en-US': 'The payment details have expired. Please try again',
  'zh-CN': '支付信息已失效，请重试',
}
const wrongMethod: Words = {
  'ja-JP': 'このお支払い方法は現在ご利用いただけません',
  'en-US': 'This payment method is not available now',
  'zh-CN': '该支付方式暂不可用',
}
const beingPaid: Words = {
  'ja-JP': 'この注文のお支払いを確認しています。しばらくお待ちください',
  'en-US': 'A payment for this order is being confirmed. Please wait',
  'zh-CN': '该订单的支付正在确认中，请稍候',
}

const orderOf = (call: Call) => requireOrder(call, orderTypeOf(call.body.order_type), call.body.order_id)

type Start = (call: Call & { user: SampleUser }, order: SampleOrder, orders: SampleOrder[]) => object

const starts: Record<PaymentMethod, Start> = {
  paypay({ world, body, origin }, _order, orders) {
    const { id, secret } = addPayment(world, { type: 'paypay', orders, returnUrl: text(body.return_url) })
    return { payment_url: `${origin}/api/providers/paypay?session=${secret}`, merchant_payment_id: id }
  },
  stripe({ world, user, origin }, order, orders) {
    const availability = cardAvailability(world, user.id)
    if (!availability.payment_availability.stripe.allowed) throw new Refusal(wrongMethod, { data: availability })
    const payment = addPayment(world, { type: 'stripe', orders, returnUrl: '' })
    if (order.shop.id === HOSTED_SHOP_ID)
      return { ...availability, checkout_url: `${origin}/api/providers/card/checkout?session=${payment.secret}` }
    return { ...availability, client_secret: clientSecretOf(payment), publishable_key: PUBLISHABLE_KEY }
  },
}

export default routes({
  'POST /kobanest/pay/paymentAvailability': signedIn(({ world, user }) => cardAvailability(world, user.id)),

  'POST /kobanest/pay/getPay': signedIn((call) => {
    const order = orderOf(call)
    requirePhase(order, 'unpaid')
    return { order_id: order.id, order_type: order.type, price: order.price, token: issuePayToken(call.world, [order]) }
  }),

  'POST /kobanest/pay/payment': signedIn((call) => {
    const { world, user, body } = call
    const order = orderOf(call)
    const orders = ordersOfToken(world, text(body.token))
    if (!orders.includes(order)) throw new Refusal(wrongToken)
    for (const each of orders) requirePhase(each, 'unpaid')
    if (findPayment(world, (payment) => payment.status === 'requires_capture' && payment.orders.includes(order)))
      throw new Refusal(beingPaid)

    const start = Object.hasOwn(starts, text(body.type)) && starts[body.type as PaymentMethod]
    if (!start) throw new Refusal(wrongMethod, { data: cardAvailability(world, user.id) })
    return start({ ...call, user }, order, orders)
  }),

  'POST /kobanest/pay/paymentStatus': signedIn((call) => ({ paid: !!orderOf(call).paymenttime })),

  'POST /dev/withdrawCard': ({ world, body }) =>
    withdrawCard(world, sampleUserId(text(body.username) || 'linh'), number(body.seconds, 60)),
})
