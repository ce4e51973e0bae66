/*
 * Finds the words and colours that a post's details show for its listing. The channel is looked up
 * by the listing's code, decides which labels apply and supplies the colours, while the price text
 * comes from `formatDiscoverAmount`.
 */
import texts from '@/areas/forum/texts/listings'
import { $t } from '@/i18n/catalog'
import { type ChannelCode, type DiscoverChannel, getChannelByCode } from './channels'
import type { Listed } from './listing'
import { formatDiscoverAmount } from './listingAmount'

export interface DiscoverPostDisplay {
  channelCode: ChannelCode
  color: string
  softColor: string
  intentLabel: string
  subcategoryLabel: string
  amountLabel: string
}

export const channelTitle = (channel: DiscoverChannel): string => $t(channel.titleKey)

/**
 * A channel with a `copyCode` borrows the wording stored under that code; otherwise its own code
 * names the texts.
 */
const labelOf = (channel: DiscoverChannel, group: 'intents' | 'subcategories', code: string) =>
  channel[group].includes(code) ? $t(`${texts.section}.${group}.${channel.copyCode ?? channel.code}.${code}`) : ''

/** Both are empty for a code that the channel doesn't have. */
export const intentLabel = (channel: DiscoverChannel, code: string): string => labelOf(channel, 'intents', code)
export const subcategoryLabel = (channel: DiscoverChannel, code: string): string =>
  labelOf(channel, 'subcategories', code)

/** What the details of a post say about its listing; null when there is nothing. */
export function buildDiscoverPostDisplay({ listing }: Listed): DiscoverPostDisplay | null {
  if (!listing) return null
  const { channelCode, intent, subcategory } = listing
  const channel = getChannelByCode(channelCode)
  // Each label that doesn't apply becomes an empty string, never undefined, so the check below can
  // tell by truthiness whether anything is left to show.
  const labels = {
    intentLabel: channel.publishIntents.includes(intent) ? intentLabel(channel, intent) : '',
    subcategoryLabel: subcategory === 'all' ? '' : subcategoryLabel(channel, subcategory),
    amountLabel: channel.amountUnits.length ? formatDiscoverAmount(listing) : '',
  }
  if (!Object.values(labels).some(Boolean)) return null
  const { color, softColor } = channel
  return { channelCode, color, softColor, ...labels }
}
