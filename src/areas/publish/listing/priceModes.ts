import { getChannelByCode, tradesGoods } from '@/areas/forum/listings/channels'

/** One price, or a minimum and a maximum. */
export type PriceMode = 'fixed' | 'range'

/** Whether the author may choose. Where not, the amount is a range. */
export const supportsDiscoverPriceMode = (channelCode: string, intentCode: string): boolean =>
  tradesGoods(channelCode)
    ? intentCode === 'sell'
    : channelCode === 'housing' && getChannelByCode(channelCode).publishIntents.includes(intentCode)

export const getDefaultDiscoverPriceMode = (channelCode: string): PriceMode =>
  tradesGoods(channelCode) || channelCode === 'housing' ? 'fixed' : 'range'
