// The shops' side of the orders, for trying the app and for tests.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { orderTypeOf } from '../../../src/links/order'
import { DELIVERY_STEPS } from '../../data/order/deliveries'
import { missingOrder, wrongOrderState } from '../../data/order/orderRefusals'
import { payOrder, receiveOrder, shipOrder } from '../../data/order/orderSteps'
import { findOrder, orders, type SampleOrder } from '../../data/order/orders'
import { addShopButtons, shopButtons } from '../../data/order/shopSide'
import { type Call, number, Refusal, routes, text, unsigned } from '../../routes'
import { escaped, redirect, webPage } from '../../webPage'
import type { World } from '../../world'

addShopButtons(
  {
    name: 'expire',
    label: 'Let it run out',
    shows: ({ phase }) => phase === 'unpaid',
    // With `seconds`, that long from now.
    run: ({ body }, order) => {
      order.cancelSeconds = Math.max(1, nowInSeconds() - order.createtime + number(body.seconds))
    },
  },
  {
    name: 'pay',
    label: 'Mark as paid',
    shows: ({ phase }) => phase === 'unpaid',
    run: ({ world }, order) => payOrder(world, order),
  },
  {
    name: 'ship',
    label: 'Ship, or make ready for pickup',
    shows: ({ phase }) => phase === 'toShip',
    run: (_, order) => shipOrder(order),
  },
  {
    name: 'step',
    label: 'Add a delivery step',
    shows: ({ phase, steps }) => phase === 'toReceive' && steps.length > 0 && steps.length < DELIVERY_STEPS,
    run: (_, order) => order.steps.push(nowInSeconds()),
  },
  {
    name: 'handOver',
    label: 'Hand over at the pickup point',
    shows: ({ phase, deliveryMethod }) => phase === 'toReceive' && deliveryMethod === 4,
    run: (_, order) => receiveOrder(order),
  },
)

function press(call: Call): void {
  const { world, body } = call
  const order = findOrder(world, orderTypeOf(body.type), body.id)
  if (!order) throw new Refusal(missingOrder)
  const button = shopButtons.get(text(body.action))
  if (!button?.shows(order, world)) throw new Refusal(wrongOrderState)
  button.run(call, order)
}

function orderForm(world: World, order: SampleOrder): string {
  const buttons = [...shopButtons.values()]
    .filter((button) => button.shows(order, world))
    .map(({ name, label }) => `<button name="action" value="${escaped(name)}">${escaped(label)}</button>`)
  return `<form method="post" id="${order.type}-${order.id}">
    <input type="hidden" name="type" value="${order.type}"><input type="hidden" name="id" value="${order.id}">
    <h2>${order.type} ${order.id} · ${order.phase} · ¥${order.price}</h2>
    <p>${escaped(order.shop.name)}: ${escaped(order.lines.map(({ goods }) => goods.title).join(', '))}</p>
    ${buttons.join(' ')}</form>`
}

const style = `<style>body{font:14px system-ui;margin:16px}h2{font-size:15px;margin:0}p{margin:4px 0}
  form{padding:12px 0;border-top:1px solid #ddd}button{min-height:36px;margin-top:4px}</style>`

export default routes({
  'POST /dev/order': press,

  'GET /dev/shop': unsigned(({ world }) => {
    const forms = orders(world).map((order) => orderForm(world, order))
    return webPage(`<title>The shops’ side</title>${style}<h1>The shops’ side</h1>${forms.join('')}`)
  }),

  'POST /dev/shop': unsigned((call) => {
    press(call)
    return redirect(`shop#${orderTypeOf(call.body.type)}-${number(call.body.id)}`)
  }),
})
