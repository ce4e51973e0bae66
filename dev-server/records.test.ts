// What the stand-in sends reaches every field of the app's records.

import { expect, test } from 'vitest'
import { readRefund } from '../src/areas/order/afterSales/refundRecord'
import { readOrder } from '../src/areas/order/orderRecord'
import { isRecord } from '../src/lib/fields'
import { orderRow } from './data/order/orderRow'
import { orders } from './data/order/orders'
import { refundRow } from './data/pay/refundRows'
import { refunds } from './data/pay/refunds'
import { worldOf } from './world'

const world = worldOf('records-test')

const leavesOf = (value: unknown, path = ''): [path: string, value: unknown][] => {
  if (isRecord(value)) return Object.entries(value).flatMap(([name, inner]) => leavesOf(inner, `${path}.${name}`))
  return Array.isArray(value) && value.length ? value.flatMap((inner) => leavesOf(inner, path)) : [[path, value]]
}

/** The fields that none of the records fills. */
function emptyFields(records: unknown[]): string {
  const leaves = records.flatMap((record) => leavesOf(record))
  const filled = leaves.filter(([, value]) => value && value !== -1 && !Array.isArray(value)).map(([path]) => path)
  const empty = leaves
    .map(([path]) => path)
    .filter((path) => !filled.some((other) => `${other}.`.startsWith(`${path}.`)))
  return [...new Set(empty)]
    .map((path) => path.slice(1))
    .sort()
    .join(' ')
}

test.each([
  [
    'order',
    // A reservation is a record of its own.
    () => orders(world).map((order) => ({ ...readOrder(orderRow(world, order)), scheduledPickup: null })),
    'address.landmark goods.discountPrice goods.freightPrice merchantDelivery.failureReason scheduledPickup statetime',
  ],
  [
    'refund',
    () => refunds(world).map((refund) => readRefund(refundRow(refund, 'ja-JP'))),
    'discountPrice freightType goods.alone goods.discountPrice goods.freightPrice kindText',
  ],
])('the rows of the stand-in fill each field of %s but these', (_, read, empty) => {
  expect(emptyFields(read())).toBe(empty)
})
