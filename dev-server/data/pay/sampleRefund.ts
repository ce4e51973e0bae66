// A refund request as the stand-in keeps it, on its order. Times are seconds, amounts yen.

export const STATE = {
  WAIT_SELLER: 0,
  WAIT_RETURN: 1,
  REJECTED: 2,
  PLATFORM: 3,
  COMPLETED: 4,
  CLOSED: 5,
  WAIT_RECEIPT: 6,
  REFUNDING: 7,
  FAILED: 8,
} as const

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

export const isOpenRefund = ({ state }: SampleRefund): boolean => state !== STATE.COMPLETED && state !== STATE.CLOSED
