import { findText } from '@/i18n/catalog'
import texts from './texts/routeTitles'

/** The title of a route in the current language; empty for a page that says its own. */
export function routeTitleFor(path: string): string {
  return findText(`${texts.section}.${path.replace(/^\//, '')}`) ?? ''
}
