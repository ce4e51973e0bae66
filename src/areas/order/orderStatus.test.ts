/*
 * Checks what an order says and offers on its list row, on its details page and in its logistics.
 * Each case gives only the fields that matter to it. readOrder turns them into a record, so the
 * tables cover the reading of the fields as well as the rules that work on them. Texts are
 * compared in English and buttons by their actions, in the order in which they are shown.
 */
import { expect, test } from 'vitest'
import { barButtonsOf } from './details/barButtons'
import { getCountdownText } from './details/countdown'
import { headingOf } from './details/orderHeading'
import { getButtons, statusTextOf, tabIndexOf } from './list/orderRows'
import { logisticsStatusLabel, normalizeLogisticsCompanyName, parseDescParts } from './logistics/logistics'
import { readOrder } from './orderRecord'

/**
 * The given fields come last, so they replace the single blank goods line. Without order_type the
 * order counts as a goods order: state 3 is then toReceive, not toShip as in a group deal.
 */
const order = (fields: object) => readOrder({ id: 1, order_no: 'A1', goods: [{}], ...fields })
const lines = (...statuses: number[]) => statuses.map((refund_status) => ({ refund_status }))
/**
 * Joined in order, so a moved button fails a case too; an empty string means no buttons.
 */
const actions = (buttons: { action: string }[]) => buttons.map(({ action }) => action).join(' ')

// After the fields come the tab, the status text and the actions. The same number differs by type:
// state 4 is "To review" for goods but "To receive" for a group deal. A blank express_no brings no
// logistics button.
test.each([
  [{ state: 1 }, 1, 'To pay', 'cancel pay'],
  [{ state: 2, delivery_method: 3, pickup_at: 9 }, 2, 'Picked up', 'chat'],
  [{ state: 3, express_no: ' ' }, 2, 'To receive', 'confirm'],
  [{ state: 3, delivery_method: 4 }, 2, 'To receive', 'detail'],
  [{ state: 4, express_no: '1' }, 3, 'To review', 'afterSales logistics comment'],
  [{ state: 5 }, 3, 'Order completed', ''],
  [{ state: 7, goods: lines(6) }, 0, 'Closed', 'delete'],
  [{ state: 3, order_type: 'groups' }, 0, 'To ship', 'groupTeam detail'],
  [{ state: 4, order_type: 'groups', goods: [{ group_type: 'alone' }] }, 2, 'To receive', 'confirm'],
])('the row of %j', (fields, ...expected) => {
  const row = order(fields)
  expect([tabIndexOf(row), statusTextOf(row), actions(getButtons(row))]).toEqual(expected)
})

test('a group deal that was just cancelled in the list says what was closed', () => {
  // The flag is set on the finished record, not among the fields that readOrder gets.
  const status = (order_type: string) => statusTextOf({ ...order({ state: 7, order_type }), cancelledHere: true })
  expect([status('groups'), status('goods')]).toEqual(['Group deal · Closed', 'Closed'])
})

// Here come the title, the line below it and the bar's actions. In state 7 the refund_status of
// the goods lines picks the heading; without one the order counts as canceled and has no buttons.
test.each([
  [{ state: 2, delivery_method: 1 }, 'Preparing to ship', 'Waiting for the shop to ship', 'afterSales chat'],
  [{ state: 2, delivery_method: 3 }, 'Awaiting pickup', 'The shop is preparing your order', 'afterSales chat'],
  [{ state: 2, delivery_method: 3, pickup_at: 9 }, 'Picked up', '', 'afterSales chat'],
  [{ state: 3, delivery_method: 3 }, 'Not received yet', '', 'afterSales pickup'],
  [{ state: 3, delivery_method: 4 }, 'Not received yet', '', 'afterSales'],
  [{ state: 5, statetime: 'Done' }, 'Refund order', 'Done', 'afterSales chat comment'],
  [{ state: 7 }, 'Order closed', 'The order has been canceled', ''],
  [{ state: 7, goods: lines(3, 3) }, 'Refunded', 'The refund is complete', 'afterSales chat'],
  [{ state: 7, goods: lines(9) }, 'Order closed', 'See the refund details', 'afterSales chat'],
])('the details of %j', (fields, ...expected) => {
  expect([...headingOf(order(fields), 0), actions(barButtonsOf(order(fields)))]).toEqual(expected)
})

// From an hour up, spare seconds are dropped: 3661 gives 1 h 1 min. Below that, 3599 gives 60 min
// and 59 gives 1 min. Time that has run out stays at 0.
test.each([
  [90_061, '1 d 1 h 1 min'],
  [3661, '1 h 1 min'],
  [3599, '60 min'],
  [59, '1 min'],
  [-5, '0 min'],
])('%i seconds are %s', (seconds, text) => {
  expect(getCountdownText(seconds, 'countdownClose')).toBe(`The order closes in ${text}`)
})

test('what the carrier reports', () => {
  // Case and outer spaces don't matter, and an empty status still gets a label.
  expect([' IN_TRANSIT', 'Lost', ''].map(logisticsStatusLabel)).toEqual(['In transit', 'Lost', 'Update'])
  expect(['Seller_Delivery', ''].map(normalizeLogisticsCompanyName)).toEqual(['Merchant delivery', 'Carrier'])
  // Six digits stay plain text and seven become a link, so the first part is "123456 or ".
  expect(parseDescParts('123456 or 1234567').map(({ kind }) => kind)).toEqual(['normal', 'link'])
})
