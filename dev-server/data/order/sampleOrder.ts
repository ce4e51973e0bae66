// An order as the stand-in keeps it, of goods or of a group deal. Times are seconds, amounts yen.

import type { OrderPhase } from '../../../src/areas/order/orderStates'
import type { WireOrder } from '../../../src/areas/order/wire'
import type { PaymentMethod } from '../../../src/areas/pay/payInfo'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { OrderType } from '../../../src/links/order'
import { timeText } from '../common/times'
import type { GroupPurchase } from '../groups/teams'
import type { ReceivedCoupon } from '../mall/coupons'
import type { SampleGoods, SampleSku } from '../mall/goods'
import type { SampleShop } from '../mall/shops'
import type { SampleRefund } from '../pay/sampleRefund'

export interface SampleOrderLine {
  id: number
  goods: SampleGoods
  sku: SampleSku
  number: number
  price: number
  /** Its share of what the order costs, freight included. */
  actualPayment: number
  /** 0 none, 1 refunding, 2 to be returned, 3 refunded, 4 closed, 5 rejected. */
  refundStatus: number
  refundId: number
  /** None for a product, and for a group deal that is bought alone. */
  group?: GroupPurchase
}

export interface NewOrder {
  user: { id: number }
  shop: SampleShop
  lines: (Pick<SampleOrderLine, 'goods' | 'sku' | 'number'> & Partial<SampleOrderLine>)[]
  deliveryMethod: number
  freight?: number
  /** What the coupon takes off. */
  discount?: number
  points?: number
  /** What is left to pay. By default a point takes off one yen. */
  price?: number
  coupon?: ReceivedCoupon
  address?: WireOrder['address']
  remarks?: string
  reservationId?: number
}

const CANCEL_SECONDS = 30 * 60

export function makeOrder(id: number, plan: NewOrder, createtime = nowInSeconds()) {
  const { user, lines: planned, freight = 0, discount = 0, points = 0, ...rest } = plan
  const type: OrderType = planned[0].goods.kind
  const totals = planned.map((line) => (line.price ?? line.sku.price) * line.number)
  const sumOf = (count: number) => totals.slice(0, count).reduce((sum, total) => sum + total, 0)
  const orderPrice = sumOf(totals.length)
  const price = plan.price ?? Math.max(0, orderPrice + freight - discount - points)
  const shareOf = (count: number) => Math.round((price * sumOf(count)) / (orderPrice || 1))
  const lines = planned.map(
    (line, i): SampleOrderLine => ({
      id: id * 100 + i + 1,
      price: line.sku.price,
      actualPayment: shareOf(i + 1) - shareOf(i),
      refundStatus: 0,
      refundId: 0,
      ...line,
    }),
  )
  return {
    ...rest,
    id,
    type,
    userId: user.id,
    orderNo: `${type === 'groups' ? 'G' : ''}${timeText(createtime).replace(/\D/g, '').slice(0, 10)}${id}`,
    phase: 'unpaid' as OrderPhase,
    lines,
    orderPrice,
    freight,
    discount,
    points,
    price,
    payType: '' as PaymentMethod | '',
    payNo: '',
    createtime,
    /** How long it may stay unpaid. */
    cancelSeconds: CANCEL_SECONDS,
    updatetime: createtime,
    paymenttime: 0,
    delivertime: 0,
    taketime: 0,
    dealtime: 0,
    pickupAt: 0,
    /** When each step of the carrier or of the shop's own delivery was taken. */
    steps: [] as number[],
    /** Oldest first. */
    refunds: [] as SampleRefund[],
    deleted: false,
  }
}

export type SampleOrder = ReturnType<typeof makeOrder>
