import type { Id } from '@/lib/fields'
import { definePageResult } from '@/platform/pageResult'
import type { AddressRecord } from './addressRecord'

export interface AddressChange {
  what: 'picked' | 'saved' | 'deleted'
  /** A new address has none here. */
  id: Id
  /** As it was saved. */
  address?: AddressRecord
}

/** What the address list or the editor tells the page below. */
export const addressChosen = definePageResult<AddressChange>()
