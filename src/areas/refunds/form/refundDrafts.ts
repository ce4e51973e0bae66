// A quote on its way from the selection to the form. It is stored, so that the form outlives a reload.

import type { Fields } from '@/lib/fields'
import { DAY } from '@/lib/time'
import { dropStored, stored } from '@/platform/storage'
import type { SessionKey } from '@/stores/usersKeys'
import { type RefundQuote, readRefundQuote } from './refundQuote'

const PREFIX = 'kobanest:refund:draft:' satisfies SessionKey

const storedDraft = (id: string) => stored<Fields | null>(PREFIX + id, null)

/** An id begins with the time when its draft was made. */
const dropOldDrafts = () =>
  dropStored(PREFIX, (key) => Date.now() - Number.parseInt(key.slice(PREFIX.length), 10) < DAY)

/** The new draft's id; empty when the phone refuses it. */
export function saveRefundDraft(quote: Fields): string {
  dropOldDrafts()
  const id = `${Date.now()}_${Math.random().toString(36).slice(2)}`
  return storedDraft(id).write(quote) ? id : ''
}

export function readRefundDraft(id: string): RefundQuote | null {
  dropOldDrafts()
  const quote = readRefundQuote(storedDraft(id).read())
  return quote.lines.length ? quote : null
}

export const removeRefundDraft = (id: string): void => storedDraft(id).remove()
