// The sister service's own web site, opened for whoever is signed in here.
import { config } from '@/config'
import { stored } from '@/platform/storage'
import { openAdvert } from './openAdvert'

/** Set by the stand-in back-end, which plays the sister service too. */
const standIn = stored('kobanest:sister_pages', '')

/** The opener fills the empty fields in. */
const ENTRY = '/pages/home/index.html?a=123&token={token}&uid={uid}&time={time}&lang={lang}'

export function openTavorine(title: string): Promise<boolean> {
  const origin = (config.debug && standIn.read()) || `https://${import.meta.env.VITE_SISTER_HOST}`
  return openAdvert({ link: origin + ENTRY, title })
}
