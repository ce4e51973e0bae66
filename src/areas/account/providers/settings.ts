// How the app is known at the providers: the server's settings win over the build's.

import { standInPage } from '@/app/standInPage'
import { config } from '@/config'
import { systemInfo } from '@/platform/device'
import { type Stored, stored } from '@/platform/storage'
import { useCommonStore } from '@/stores/common'

const storedGoogleClient = stored('kobanest:google_client_id', '')
const storedAppleClient = stored('kobanest:apple_client_id', '')
/** These two are kept for what runs beside the app; nothing here reads them. */
const storedAppleRedirect = stored('kobanest:apple_redirect_uri', '')
const storedWebBase = stored('kobanest:h5_base_url', '')

const X_APP_REDIRECT = 'lanternbrookia://twitter-auth/callback'

function fromServer(names: string[], remembered?: Stored<string>): string {
  const { appConfig } = useCommonStore()
  const given = names.map((name) => String(appConfig[name] ?? '').trim()).find(Boolean) ?? ''
  if (given) remembered?.write(given)
  return given
}

/** The pages that lead a provider's answer back into the app; see static/pages/user. */
const callbackPage = (name: string) => new URL(`/static/pages/user/${name}.html`, config.h5url).href

const authorizePage = (provider: string, real: string) => standInPage(provider) || real

export function googleSettings() {
  const webBase = fromServer(['h5_base_url'])
  if (webBase) storedWebBase.write(webBase.replace(/\/$/, ''))
  return {
    page: authorizePage('google', 'https://accounts.google.com/o/oauth2/v2/auth'),
    clientId:
      fromServer(['google_client_id'], storedGoogleClient) ||
      import.meta.env.VITE_GOOGLE_CLIENT_ID ||
      storedGoogleClient.read(),
    redirectUri: fromServer(['google_redirect_uri']) || callbackPage('auth'),
  }
}

export const appleSettings = () => ({
  page: authorizePage('apple', 'https://appleid.apple.com/auth/authorize'),
  clientId:
    fromServer(['apple_service_id', 'apple_web_client_id', 'apple_client_id'], storedAppleClient) ||
    import.meta.env.VITE_APPLE_SERVICES_ID ||
    storedAppleClient.read(),
  // Apple posts its answer as a form, so the server takes it first.
  redirectUri: fromServer(['apple_redirect_uri'], storedAppleRedirect) || `${config.appurl}/kobanest/apple/callback`,
})

/** The app's own scheme opens nothing in a browser. */
export function xRedirectUri(): string {
  const given = fromServer(['twitter_redirect_uri_app'])
  const isPage = /^https?:/i.test(given)
  if (systemInfo().os === 'browser') return isPage ? given : callbackPage('twitter-auth')
  return isPage ? X_APP_REDIRECT : given || X_APP_REDIRECT
}
