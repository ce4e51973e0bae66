/*
 * Turns a listing's amounts into one short price text, which the post details and the rows of a
 * used car share. The giveaway is settled first, then the case without amounts, so a unit is only
 * ever added to a real figure.
 */
import texts from '@/areas/forum/texts/amounts'
import { useText } from '@/i18n/useText'
import { formatYenAmount } from '@/lib/prices'
import { isPropertySale, tradesGoods } from './channels'
import type { Listing } from './listing'

const t = useText(texts)

function unitSuffix({ amountUnit, channelCode, intent }: Listing): string {
  const unit = amountUnit || (channelCode === 'housing' && !isPropertySale(intent) ? 'month' : 'total')
  if (unit === 'month') return t('perMonth')
  if (unit === 'hour') return t('perHour')
  return unit === 'year' ? t('perYear') : ''
}

/** "¥80,000/month", "¥1,200–1,500/hour"; empty when there is nothing to say. `free` is the text of a giveaway. */
export function formatDiscoverAmount(listing: Listing, free = '¥0'): string {
  const { channelCode, intent, amountMin, amountMax } = listing
  if (tradesGoods(channelCode) && intent === 'free') return free
  // The set folds equal ends, so 80000 and 80000 print one figure, not a range. Only null drops
  // out; an amount of 0 stays.
  const amounts = [...new Set([amountMin, amountMax])].filter((amount) => amount !== null)
  if (!amounts.length) return tradesGoods(channelCode) && intent === 'wanted' ? t('wantedPrice') : ''
  return `¥${amounts.map((amount) => formatYenAmount(amount)).join('–')}${unitSuffix(listing)}`
}
