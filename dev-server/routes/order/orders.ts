import { orderPath, stateOf } from '../../../src/areas/order/orderStates'
import type { OrderType } from '../../../src/links/order'
import { carrierOf, trackingOf } from '../../data/order/deliveries'
import { wrongOrderState } from '../../data/order/orderRefusals'
import { orderRow } from '../../data/order/orderRow'
import { receiveOrder, requirePhase } from '../../data/order/orderSteps'
import { closeOrder, ordersOf, requireOrder, type SampleOrder } from '../../data/order/orders'
import { type Call, number, page, Refusal, type Routes, routes, signedIn } from '../../routes'

function receive(order: SampleOrder, methods: number[]): void {
  if (!methods.includes(order.deliveryMethod)) throw new Refusal(wrongOrderState)
  receiveOrder(order)
}

/** Both kinds of order have the same calls, each under its own path. */
function routesOf(type: OrderType): Routes {
  const route = (method: 'GET' | 'POST', name: string, answer: (order: SampleOrder, call: Call) => unknown) => [
    `${method} ${orderPath(type, name)}`,
    signedIn((call) => answer(requireOrder(call, type), call)),
  ]
  return Object.fromEntries([
    route('GET', 'getOrderInfo', (order, { world, lang }) => orderRow(world, order, lang)),
    route('POST', 'cancelOrder', (order, { world }) => {
      requirePhase(order, 'unpaid')
      closeOrder(world, order)
    }),
    route('POST', 'confirmOrder', (order) => receive(order, [1, 2, 3])),
    route('POST', 'confirmPickup', (order) => receive(order, [3])),
    route('POST', 'delOrder', (order) => {
      requirePhase(order, 'closed')
      order.deleted = true
    }),
    route('POST', 'getLogistics', (order, { lang }) => {
      const { name, number } = carrierOf(order)
      return { kuaidi: { name }, express_no: number, express: trackingOf(order, lang) }
    }),
  ])
}

const listOf = (wanted: (order: SampleOrder, state: number) => boolean) =>
  signedIn(({ world, user, body, lang }) => {
    const listed = ordersOf(world, user.id).filter((order) => wanted(order, number(body.state)))
    const found = page(listed, body)
    return { ...found, data: found.data.map((order) => orderRow(world, order, lang)) }
  })

export default routes({
  ...routesOf('goods'),
  ...routesOf('groups'),

  'GET /kobanest/order/getMixedOrderList': listOf(() => true),
  'GET /kobanest/groups/order/getOrderList': listOf(
    ({ type, phase }, state) => type === 'groups' && (!state || stateOf(type, phase) === state),
  ),
})
