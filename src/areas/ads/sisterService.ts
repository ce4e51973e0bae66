// The sister service's own web site, opened for whoever is signed in here.

import { standInPage } from '@/app/standInPage'
import { openAdvert } from './openAdvert'

/** The opener fills the empty fields in. */
const ENTRY = '/pages/home/index.html?a=123&token={token}&uid={uid}&time={time}&lang={lang}'

export function openTavorine(title: string): Promise<boolean> {
  const origin = standInPage('sister') || `https://${import.meta.env.VITE_SISTER_HOST}`
  return openAdvert({ link: origin + ENTRY, title })
}
