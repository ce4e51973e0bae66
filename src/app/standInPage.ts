import { config } from '@/config'
import { stored } from '@/platform/storage'

/** Set by the stand-in back-end, which plays other companies too. */
const standInPages = stored('kobanest:provider_pages', '')

/** The address of a provider's page or script at the stand-in; empty outside a development build. */
export const standInPage = (name: string): string =>
  config.debug && standInPages.read() ? `${standInPages.read()}/${name}` : ''
