import { type LinkQuery, pageLink } from '@/lib/pageLink'

/** The filters narrow the channel's list. */
export const buildChannelRoute = (code: string, filters: LinkQuery = {}) =>
  pageLink('/pages/discover/channel', { channel: code, ...filters })
