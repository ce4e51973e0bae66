import { findText } from '@/i18n/catalog'
import names from './texts/pageNames'
import titles from './texts/routeTitles'

const textFor = (section: string, path: string) => findText(`${section}.${path.replace(/^\//, '')}`) ?? ''

/** The title of a route in the current language; empty for a page that says its own. */
export const routeTitleFor = (path: string): string => textFor(titles.section, path)

/** What screen readers call a page without a title. */
export const pageNameFor = (path: string): string => textFor(names.section, path)
