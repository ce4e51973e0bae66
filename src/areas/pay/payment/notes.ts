// Payments that have begun and may still arrive. Each leaves a note for every order that it pays. While an order has
// one, the back-end is asked before anybody pays or cancels it, and whenever its page shows; see confirmPayment.ts.

import { type OrderRef, orderKey, type PaymentMethod } from '@/areas/pay/payInfo'
import { type Fields, listOf, numberOf, rawTextOf, recordOf, textOf } from '@/lib/fields'
import { orderTypeOf } from '@/links/order'
import { storedPayments, storedPendingPayPay, storedUser } from '@/stores/stored'

export interface PaymentNote extends OrderRef {
  method: PaymentMethod
  paymentIntentId: string
  startedAt: number
  /** When the buyer was told that it has gone through, which the back-end may hear of later. 0 for never. */
  reportedAt: number
  /** Another order of the same payment speaks for this one. */
  follows: boolean
}

const LIFETIME = 2 * 60 * 60 * 1000
/** The back-end may hear of a payment minutes after the buyer. It is asked so often, and for so long. */
export const ARRIVAL = { askedEvery: 5000, within: 300_000 }

const isYoung = ({ startedAt }: PaymentNote) => Math.abs(Date.now() - startedAt) <= LIFETIME
/** Notes outlast the session, which may end while the buyer pays. Only the same user finds them again. */
const currentUser = () => storedUser.read()?.id ?? 0

const readNote = (row: Fields): PaymentNote => ({
  orderType: orderTypeOf(row.orderType, 'groups'),
  orderId: rawTextOf(row.orderId),
  method: row.method === 'stripe' ? 'stripe' : 'paypay',
  paymentIntentId: textOf(row.paymentIntentId),
  startedAt: numberOf(row.startedAt),
  reportedAt: numberOf(row.reportedAt),
  follows: row.follows === true,
})

/** Earlier versions knew one payment at a time, by PayPay. */
function readEarlier(): PaymentNote[] {
  const record = recordOf(storedPendingPayPay.read())
  const note = readNote({ ...record, startedAt: record.createdAt })
  if (note.orderId && isYoung(note)) return [note]
  if (record.orderId !== undefined) storedPendingPayPay.remove()
  return []
}

const rows = () => listOf(storedPayments.read()).map(recordOf)
const isOwn = (row: Fields) => row.userId === currentUser()

function write(kept: Fields[]): void {
  const next = kept.filter((row) => isYoung(readNote(row)))
  if (next.length) storedPayments.write(next)
  else storedPayments.remove()
}

export const startedPayments = (): PaymentNote[] =>
  [...readEarlier(), ...rows().filter(isOwn).map(readNote)].filter((note) => note.orderId && isYoung(note))

export const paymentsOf = (order: OrderRef) => startedPayments().filter((note) => orderKey(note) === orderKey(order))

/** Returns the function that withdraws the notes, for a payment to which the buyer never got. */
export function notePayment(orders: readonly OrderRef[], method: PaymentMethod, paymentIntentId = ''): () => void {
  const startedAt = Date.now()
  const userId = currentUser()
  const added = orders.map(({ orderType, orderId }, i) => {
    const note: PaymentNote = { orderType, orderId, method, paymentIntentId, startedAt, reportedAt: 0, follows: i > 0 }
    return { ...note, userId }
  })
  write([...rows(), ...added])
  const isAdded = (row: Fields) =>
    row.startedAt === startedAt && added.some((note) => orderKey(note) === orderKey(readNote(row)))
  return () => write(rows().filter((row) => !isAdded(row)))
}

/** The form, the sheet or the company's page says that the payment has gone through. */
export function noteReported(order: OrderRef): void {
  const latest = paymentsOf(order).at(-1)
  // With it come the other orders of the same payment, but not those of an earlier one that was given up.
  const isMeant = (row: Fields) => isOwn(row) && numberOf(row.startedAt) === latest?.startedAt
  write(rows().map((row) => (isMeant(row) ? { ...row, reportedAt: Date.now() } : row)))
}

/** Its payment has arrived, or can't any more. */
export function forgetPayments(order: OrderRef, by?: PaymentMethod): void {
  const isMeant = (note: PaymentNote) => orderKey(note) === orderKey(order) && (!by || note.method === by)
  if (readEarlier().some(isMeant)) storedPendingPayPay.remove()
  if (rows().length) write(rows().filter((row) => !isOwn(row) || !isMeant(readNote(row))))
}
