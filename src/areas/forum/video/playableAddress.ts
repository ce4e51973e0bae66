import { config } from '@/config'

/** Videos play over https alone, in lists, feed and cache alike. A debug build also takes those of its own back-end. */
export const isPlayableAddress = (url: string): boolean =>
  /^https:\/\//i.test(url) || (config.debug && url.startsWith(`${config.cdnurl}/`))
