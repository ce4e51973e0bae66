// A refund request as the stand-in keeps it, on its order. Times are seconds, amounts yen.

import { REFUND_STATE } from '../../../src/areas/order/afterSales/refundStates'

export interface RefundItem {
  lineId: number
  quantity: number
  /** The most that these units bring back. */
  amount: number
}

export interface Quote {
  items: RefundItem[]
  freight: number
  max: number
  points: number
}

/** What the buyer fills in. */
export interface RefundFacts {
  type: number
  expressType: number
  reason: number
  price: number
  images: string[]
  content: string
}

export interface SampleRefund extends Quote, RefundFacts {
  id: number
  state: number
  createtime: number
  /** When it last entered each state. */
  since: Record<number, number>
  refusal: string
  shipment?: { code: string; number: string }
  /** Oldest first, in Chinese whatever the buyer speaks. */
  log: { by: 'buyer' | 'shop' | 'system' | 'support'; content: string; time: number }[]
}

export const isOpenRefund = ({ state }: SampleRefund): boolean =>
  state !== REFUND_STATE.COMPLETED && state !== REFUND_STATE.CLOSED
