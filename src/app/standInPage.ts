import { config } from '@/config'
import { stored } from '@/platform/storage'

/** The origin of the stand-in back-end, which plays other companies too. The phone's app is built for one or none. */
const standIn = stored('kobanest:stand_in', import.meta.env.VITE_NATIVE_APP === '1' ? config.mainH5Origin : '')

/** The address of another company's page or script at the stand-in; empty outside a development build. */
export const standInPage = (name: string): string =>
  config.debug && standIn.read() ? `${standIn.read()}/api/providers/${name}` : ''
