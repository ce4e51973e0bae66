import { testWrites } from '../../../tests/writes'
import { getPayInfo, requestPayment, requestPaymentStatus } from './payment/api'

const order = { orderType: 'groups', orderId: '40' } as const
const sent = { order_type: 'groups', order_id: 40 }

// biome-ignore format: a table
testWrites([
  [() => getPayInfo(order), 'POST /kobanest/pay/getPay', sent],
  [() => requestPayment({ ...order, token: 't', others: [] }, 'paypay', 'app://back'), 'POST /kobanest/pay/payment', { ...sent, type: 'paypay', method: 'app', code: null, token: 't', return_url: 'app://back' }],
  [() => requestPaymentStatus('paypay', order), 'POST /kobanest/pay/paymentStatus', { ...sent, type: 'paypay' }],
  [() => requestPaymentStatus('stripe', order, 'pi_1'), 'POST /kobanest/pay/paymentStatus', { ...sent, type: 'stripe', payment_intent_id: 'pi_1' }],
])
