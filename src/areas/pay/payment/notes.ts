// Payments that have begun, and orders that are paid. Each payment leaves a note for every order that it pays; see
// orderPayments.ts for what follows from it.

import { shallowRef, triggerRef } from 'vue'
import { type OrderRef, orderKey, PAYMENT_METHODS, type PaymentMethod } from '@/areas/pay/payInfo'
import { type Fields, listOf, numberOf, rawTextOf, recordOf, textOf } from '@/lib/fields'
import { orderTypeOf } from '@/links/order'
import { storedPayments, storedPendingPayPay, storedUser } from '@/stores/stored'

export interface PaymentNote extends OrderRef {
  method: PaymentMethod
  paymentIntentId: string
  startedAt: number
  /** When the buyer was told that it has gone through, or has said so. The back-end may hear of it later. 0 for never. */
  reportedAt: number
  /** The back-end has it. The order's own record may follow later. */
  paid: boolean
  /** Another order of the same payment speaks for this one. */
  follows: boolean
}

const HOUR = 60 * 60 * 1000

const isYoung = ({ startedAt, paid }: PaymentNote) => Math.abs(Date.now() - startedAt) <= (paid ? 24 : 2) * HOUR
/** Notes outlast the session, which may end while the buyer pays. Only the same user finds them again. */
const currentUser = () => storedUser.read()?.id ?? 0

const readNote = (row: Fields): PaymentNote => ({
  orderType: orderTypeOf(row.orderType, 'groups'),
  orderId: rawTextOf(row.orderId),
  method: PAYMENT_METHODS.find((method) => method === row.method) ?? 'paypay',
  paymentIntentId: textOf(row.paymentIntentId),
  startedAt: numberOf(row.startedAt),
  reportedAt: numberOf(row.reportedAt),
  paid: row.paid === true,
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

const looks = shallowRef()
/** What a page draws by the notes is worked out anew. */
export const renewNotes = () => triggerRef(looks)

const rows = () => listOf(storedPayments.read()).map(recordOf)
const isOwn = (row: Fields) => row.userId === currentUser()

function write(kept: Fields[]): void {
  const next = kept.filter((row) => isYoung(readNote(row)))
  if (next.length) storedPayments.write(next)
  else storedPayments.remove()
  renewNotes()
}

function notes(): PaymentNote[] {
  void looks.value
  return [...readEarlier(), ...rows().filter(isOwn).map(readNote)].filter((note) => note.orderId && isYoung(note))
}

const isOf = (order: OrderRef) => (note: PaymentNote) => orderKey(note) === orderKey(order)

/** Those that may still arrive. */
export const startedPayments = (): PaymentNote[] => notes().filter(({ paid }) => !paid)
export const paymentsOf = (order: OrderRef) => startedPayments().filter(isOf(order))
/** One for each payment that may have paid it. */
export const paidNotes = (order: OrderRef) => notes().filter((note) => note.paid && isOf(order)(note))

/** The back-end has taken back that they have arrived. They still may. */
export function reopenPayments(order: OrderRef): void {
  const isMeant = (row: Fields) => isOwn(row) && row.paid === true && isOf(order)(readNote(row))
  write(rows().map((row) => (isMeant(row) ? { ...row, paid: false, startedAt: Date.now() } : row)))
}

/** Returns the function that withdraws the notes, for a payment to which the buyer never got. */
export function notePayment(orders: readonly OrderRef[], method: PaymentMethod, paymentIntentId = ''): () => void {
  const startedAt = Date.now()
  const userId = currentUser()
  const added = orders.map(({ orderType, orderId }, i) => ({
    ...{ orderType, orderId, method, paymentIntentId, startedAt, userId },
    follows: i > 0,
  }))
  write([...rows(), ...added])
  return () => write(rows().filter((row) => row.startedAt !== startedAt || row.method !== method))
}

/** The buyer comes back from a payment. This browser may not be the one in which it began. */
export function noteReturn(order: OrderRef, method: PaymentMethod, paymentIntentId = ''): void {
  if (!paymentsOf(order).length && !paidNotes(order).length) notePayment([order], method, paymentIntentId)
}

/** The form, the sheet, the company's page or the buyer says that the payment has gone through. */
export function noteReported(order: OrderRef): void {
  const latest = paymentsOf(order).at(-1)
  // With it come the other orders of the same payment, but not those of an earlier one that was given up.
  const isMeant = (row: Fields) => isOwn(row) && numberOf(row.startedAt) === latest?.startedAt
  write(rows().map((row) => (isMeant(row) ? { ...row, reportedAt: Date.now() } : row)))
}

/** They can't arrive any more. */
export function forgetPayments(order: OrderRef, by?: PaymentMethod): void {
  const isMeant = (note: PaymentNote) => isOf(order)(note) && !note.paid && (!by || note.method === by)
  if (readEarlier().some(isMeant)) storedPendingPayPay.remove()
  if (rows().length) write(rows().filter((row) => !isOwn(row) || !isMeant(readNote(row))))
}

/** False when that was known. */
export function notePaid(order: OrderRef): boolean {
  if (paidNotes(order).length) return false
  const { orderType, orderId } = order
  const tries = paymentsOf(order)
  forgetPayments(order)
  const paid = { orderType, orderId, startedAt: Date.now(), userId: currentUser(), paid: true }
  write([...rows(), ...(tries.length ? tries : [{}]).map((note) => ({ ...note, ...paid }))])
  return true
}
