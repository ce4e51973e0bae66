// Sends the user to a provider, for a sign-in as well as for linking. The answer comes back as launch arguments, or at
// once where the phone has a sign-in of its own.

import { tell, whileLoading } from '@/app/dialogs'
import texts from '@/areas/account/texts/providers'
import { config } from '@/config'
import { useText } from '@/i18n/useText'
import { buildQuery } from '@/lib/query'
import { pause } from '@/lib/time'
import { isInsideOtherApp, openExternally } from '@/platform/device'
import { callNative, hasNative } from '@/platform/native'
import { reloadAs, topPage } from '@/platform/pages'
import type { Provider } from '@/stores/accounts/linkedAccounts'
import { type ProviderAnswer, readNativeAppleAnswer } from './answer'
import { fetchXAuthorizeUrl } from './api'
import { createState, type OAuthAttemptState, rememberAttempt } from './attempt'
import { appleSettings, googleSettings, xRedirectUri } from './settings'

export type Outcome =
  | { is: 'away' | 'cancelled' }
  | { is: 'answered'; answer: ProviderAnswer }
  /** X may know the user already: then the server signs them in at once. */
  | { is: 'signedIn'; data: Record<string, unknown> }
  /** Without a message the phone did not say why. */
  | { is: 'failed'; message: string }

/** What the attempt is for; see `OAuthAttemptState`. */
export type Purpose = Pick<OAuthAttemptState, 'page' | 'userId'>

const t = useText(texts)
const failed = (message: string): Outcome => ({ is: 'failed', message })
const NATIVE_SIGN_OUT_LIMIT = 1500

export function askProvider(provider: Provider, purpose: Purpose): Promise<Outcome> {
  if (provider === 'google') return askGoogle(purpose)
  if (provider === 'x') return askX(purpose)
  return hasNative('apple', 'signIn') ? askPhone() : askApple(purpose)
}

async function leave(url: string): Promise<Outcome> {
  return (await openExternally(url)) ? { is: 'away' } : failed(t('pageNotOpened'))
}

async function askGoogle(purpose: Purpose): Promise<Outcome> {
  const { page, clientId, redirectUri } = googleSettings()
  if (!clientId) return failed(t('googleNotSet'))
  // Google signs nobody in there. The page's address, which the user takes elsewhere, tells where the sign-in leads.
  if (isInsideOtherApp()) {
    const here = topPage()
    if (here) reloadAs(here, purpose.page)
    await tell({ text: t('googleElsewhere') })
    return { is: 'away' }
  }
  const state = createState('app_webview.')
  rememberAttempt({ ...purpose, provider: 'google', state, redirectUri })
  const query = {
    client_id: clientId,
    redirect_uri: redirectUri,
    response_type: 'code',
    scope: 'openid email profile',
    state,
    access_type: 'offline',
    prompt: 'consent',
  }
  return leave(`${page}?${buildQuery(query)}`)
}

async function askApple(purpose: Purpose): Promise<Outcome> {
  const { page, clientId, redirectUri } = appleSettings()
  if (!clientId) return failed(t('appleNotSet'))
  const state = createState('apple_app_')
  rememberAttempt({ ...purpose, provider: 'apple', state, redirectUri })
  const query = {
    client_id: clientId,
    redirect_uri: redirectUri,
    response_type: 'code id_token',
    response_mode: 'form_post',
    scope: 'openid name email',
    state,
  }
  return leave(`${page}?${buildQuery(query)}`)
}

/** The server makes the address, with a state of its own. */
async function askX(purpose: Purpose): Promise<Outcome> {
  const result = await whileLoading(t('openingX'), fetchXAuthorizeUrl(xRedirectUri()))
  if (!result.ok) return failed(result.message)
  const { auth_url } = result.data
  if (!auth_url) return { is: 'signedIn', data: result.data }
  const url = String(auth_url).trim()
  // The stand-in back-end has no certificate.
  if (!/^https:/i.test(url) && !config.debug) return failed(t('xNotSafe'))
  const query = new URLSearchParams(url.split('?')[1])
  const redirectUri = query.get('redirect_uri')
  if (!redirectUri) return failed(t('xWithoutReturn'))
  rememberAttempt({ ...purpose, provider: 'x', state: query.get('state') ?? '', redirectUri })
  return (await openExternally(url)) ? { is: 'away' } : failed(t('xNotOpened'))
}

/** The phone would answer with the last user again, so that one is signed out first, as far as the phone can. */
async function askPhone(): Promise<Outcome> {
  await Promise.race([callNative('apple', 'signOut'), pause(NATIVE_SIGN_OUT_LIMIT)])
  const result = await callNative<Record<string, unknown>>('apple', 'signIn')
  if (result.is === 'done') return { is: 'answered', answer: readNativeAppleAnswer(result.value ?? {}) }
  const message = result.is === 'failed' ? result.message : ''
  return /cancel|キャンセル|取消/i.test(message) ? { is: 'cancelled' } : failed(message)
}
