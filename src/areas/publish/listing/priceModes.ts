import { getChannelByCode, tradesGoods } from '@/areas/forum/listings/channels'

/** One price, or a minimum and a maximum. */
export const PRICE_MODES = ['fixed', 'range'] as const
export type PriceMode = (typeof PRICE_MODES)[number]

/** Whether the author may choose. Where not, the amount is a range. */
export const supportsDiscoverPriceMode = (channelCode: string, intent: string): boolean =>
  tradesGoods(channelCode)
    ? intent === 'sell'
    : channelCode === 'housing' && getChannelByCode(channelCode).publishIntents.includes(intent)

export const getDefaultDiscoverPriceMode = (channelCode: string): PriceMode =>
  tradesGoods(channelCode) || channelCode === 'housing' ? 'fixed' : 'range'
