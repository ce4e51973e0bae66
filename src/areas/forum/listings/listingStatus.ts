// Goods, cars and housing can be marked as done and reopened. Jobs and mutual aid are no listings in this sense.

import { isPropertySale } from './channels'
import type { Listed } from './listing'

const COPY = {
  sold: { label: 'listingSold', mark: 'listingMarkSold', reopen: 'listingRelist' },
  rented: { label: 'listingRented', mark: 'listingMarkRented', reopen: 'listingReopenRental' },
  dealt: { label: 'listingPropertyCompleted', mark: 'listingMarkPropertyCompleted', reopen: 'listingReopenProperty' },
} as const

type Copy = (typeof COPY)[keyof typeof COPY]

/** Keys of `forum/texts/listingStatus`. */
export interface ListingStatusCopyKeys {
  /** Names the done state. */
  label: Copy['label']
  /** Marks an open listing as done, and reopens a done one. */
  action: Copy['mark' | 'reopen']
  confirm: `${Copy['mark' | 'reopen']}Confirm`
}

export function resolveListingChannelCode({ listing }: Listed): 'second' | 'cars' | 'housing' | '' {
  const code = listing?.channelCode
  return code === 'second' || code === 'cars' || code === 'housing' ? code : ''
}

export const isListingCompleted = (post: Listed | undefined): boolean => post?.listing?.status === 'completed'

function copyOf(channelCode: string, intent: string): Copy | undefined {
  if (channelCode === 'second') return COPY.sold
  if (channelCode === 'cars') return intent === 'wanted' ? COPY.dealt : COPY.sold
  if (channelCode === 'housing') return isPropertySale(intent) ? COPY.dealt : COPY.rented
}

/** Undefined outside the three channels. */
export function getListingStatusCopyKeys(
  channelCode: string,
  completed: boolean,
  intent = '',
): ListingStatusCopyKeys | undefined {
  const copy = copyOf(channelCode, intent)
  if (!copy) return undefined
  const action = completed ? copy.reopen : copy.mark
  return { label: copy.label, action, confirm: `${action}Confirm` }
}
