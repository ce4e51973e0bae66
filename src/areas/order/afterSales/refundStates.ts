export const REFUND_STATE = {
  WAIT_SELLER: 0,
  WAIT_RETURN: 1,
  REJECTED: 2,
  ARBITRATION: 3,
  COMPLETED: 4,
  CLOSED: 5,
  WAIT_RECEIPT: 6,
  REFUNDING: 7,
  FAILED: 8,
} as const

/** By state. */
const STATE_KEYS = [
  'waitSeller',
  'waitBuyerReturn',
  'sellerRejected',
  'platformIntervention',
  'refundCompleted',
  'refundClosed',
  'waitSellerReceive',
  'thirdPartyRefunding',
  'refundFailed',
] as const

export type RefundStateKey = (typeof STATE_KEYS)[number]

export const refundStateKey = (state: number): RefundStateKey | undefined => STATE_KEYS[state]

const { WAIT_SELLER, WAIT_RETURN, REJECTED, ARBITRATION, COMPLETED, WAIT_RECEIPT, REFUNDING, FAILED } = REFUND_STATE

const among =
  (...states: number[]) =>
  (state: number) =>
    states.includes(state)

/** The lists offer to close these. */
export const isOpenRefund = among(WAIT_SELLER, WAIT_RETURN, REJECTED, ARBITRATION, WAIT_RECEIPT)

export const awaitsReturn = among(WAIT_RETURN, WAIT_RECEIPT)

/** The points that will come back are still an estimate. */
export const isUnsettled = (state: number): boolean => isOpenRefund(state) || state === REFUNDING

/** The colour of a state, as the `k-tag` and `k-notice` classes name it. */
export function refundTone(state: number): 'ok' | 'bad' | 'wait' | undefined {
  if (state === COMPLETED) return 'ok'
  if (state === REJECTED || state === FAILED) return 'bad'
  return isUnsettled(state) ? 'wait' : undefined
}
