// Linh's refund requests, oldest first, from 50001 on. An order notice of hers names the first.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { HOUR } from '../common/times'
import type { SampleOrder } from '../order/sampleOrder'
import { quoteFor } from './refundQuote'
import { addRefund, type StepName, takeStep } from './refundSteps'

type Row = [orderId: number, unitsOfEachLine: number[], type: number, reason: number, steps: StepName[], price?: number]

const rows: Row[] = [
  [30_016, [1], 0, 4, ['agree', 'refundSucceeds'], 1280],
  [30_018, [1], 0, 0, ['close']],
  [30_019, [1], 1, 3, ['deadline', 'deadline']],
  [30_020, [1], 0, 6, ['reject', 'arbitrate', 'platformRefuse']],
  [30_013, [0, 1], 1, 4, ['agree', 'sendBack', 'receiveReturn', 'refundSucceeds']],
  [30_022, [1], 0, 1, ['agree', 'refundFails']],
  [30_022, [0, 2], 0, 2, ['agree']],
  [30_021, [1], 1, 3, ['agree', 'sendBack']],
  [30_020, [1], 1, 4, ['reject', 'edit', 'reject', 'arbitrate']],
  [30_019, [1], 1, 4, ['reject']],
  [30_018, [1], 1, 0, ['agree']],
  [40_006, [1], 1, 3, []],
  [30_017, [1, 2, 2], 0, 5, []],
]

const REMARKS: Record<number, string> = { 3: 'Không giống màu trong ảnh.', 4: '箱を開けたら傷がありました。' }

export function withSampleRefunds(orders: SampleOrder[]): SampleOrder[] {
  for (const [i, [orderId, units, type, reason, steps, price]] of rows.entries()) {
    const order = orders.find(({ id }) => id === orderId)
    if (!order) throw new Error(`No sample order ${orderId} for a refund`)
    const wanted = order.lines.map(({ id }, line) => [id, units[line]] as const).filter(([, quantity]) => quantity)
    const quote = quoteFor(order, new Map(wanted))
    const images = reason === 4 ? order.lines[0].goods.images.slice(0, 2) : []
    const facts = { type, expressType: type, reason, price: price ?? quote.max, images, content: REMARKS[reason] ?? '' }
    const time = nowInSeconds() - (rows.length - i) * 4 * HOUR
    const refund = addRefund(order, 50_001 + i, { ...quote, ...facts }, time)
    for (const [n, name] of steps.entries()) {
      const changes = name === 'sendBack' ? { shipment: { code: 'jp.yamato', number: '4512-8830-1276' } } : {}
      takeStep(order, refund, name, { changes, time: time + (n + 1) * 2500 })
    }
  }
  return orders
}
