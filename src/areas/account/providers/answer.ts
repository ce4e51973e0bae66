// What a sign-in provider answers, read from the address that opens the app, or from the phone's own Apple sign-in.

import { type Fields, isRecord, recordOf } from '@/lib/fields'
import type { Provider } from '@/stores/accounts/linkedAccounts'

export const PROVIDER_NAMES: Record<Provider, string> = { google: 'Google', x: 'X', apple: 'Apple' }

export interface ProviderAnswer {
  provider: Provider
  code: string
  state: string
  /** This and the user come from Apple; the user only the first time. */
  idToken?: string
  user?: string
  error?: string
  errorDescription?: string
  /** The result of the phone's own sign-in, as it came. */
  native?: Fields
}

const MARKS: [Provider, RegExp][] = [
  ['google', /google-auth\/callback|\/app\/google-auth/],
  ['x', /twitter-auth\/callback|\/app\/twitter-auth/],
  ['apple', /apple-auth\/callback/],
]

function decode(value = ''): string {
  try {
    return decodeURIComponent(value)
  } catch {
    return ''
  }
}

/** Of several with one name the last counts. */
const valueIn = (pairs = '', name: string) =>
  decode(Object.fromEntries(pairs.split('&').map((pair) => pair.split('=').slice(0, 2)))[name])

/** The provider's answer in an address that has opened the app, or null when there is none. */
export function readProviderAnswer(address: string): ProviderAnswer | null {
  const provider = MARKS.find(([, mark]) => mark.test(address))?.[0]
  if (!provider) return null
  // Google and X may answer behind the "#" as well; Apple's answer has passed through the server, which never does.
  const inFragment = provider !== 'apple'
  const query = address.split('?')[1]?.split('#')[0]
  const behind = inFragment ? address.split('#')[1] : ''
  const fragment = behind?.includes('?') ? behind.split('?')[1] : behind
  const read = (name: string) =>
    valueIn(query, name) ||
    valueIn(fragment, name) ||
    decode(new RegExp(`[?&${inFragment ? '#' : ''}]${name}=([^&?#]*)`).exec(address)?.[1])
  const error = read('error')
  const answer = {
    provider,
    code: read('code'),
    state: read('state'),
    idToken: inFragment ? '' : read('id_token'),
    user: inFragment ? '' : read('user'),
    // Our callback pages say so when the provider has sent nothing at all.
    error: error === 'missing_auth_data' ? '' : error,
    errorDescription: read('error_description'),
  }
  return answer.code || answer.idToken || error ? answer : null
}

/** Whether the user has said no; Apple has a word of its own for it. */
export const hasDeclined = ({ provider, error = '' }: ProviderAnswer): boolean =>
  provider === 'apple' ? /cancel/i.test(error) : error === 'access_denied'

/** Phones of several makes and ages name the same things differently, or one level deeper. */
export function readNativeAppleAnswer(result: Fields): ProviderAnswer {
  const levels = [result, recordOf(result.authResult)]
  const find = (...names: string[]) => levels.flatMap((level) => names.map((name) => level[name])).find(Boolean)
  const user = find('user') || levels[1].fullName
  return {
    provider: 'apple',
    code: String(find('code', 'authorizationCode') ?? ''),
    idToken: String(find('id_token', 'idToken', 'identityToken') ?? ''),
    user: typeof user === 'string' ? user : isRecord(user) ? JSON.stringify(user) : '',
    state: '',
    native: result,
  }
}

/** What the server needs to sign the user in with an answer. */
export function signInFields(answer: ProviderAnswer, redirectUri: string, connectionId: string): Fields {
  const { provider, code, state, idToken, user, native } = answer
  if (provider !== 'apple')
    return { platform: provider, code, state, ...(provider === 'google' && { redirect_uri: redirectUri }) }
  const login: Fields = { ...(native ?? { provider, code, id_token: idToken, user, state }) }
  for (const name of ['code', 'authorizationCode']) login[name] ||= code || undefined
  for (const name of ['id_token', 'idToken', 'identityToken']) login[name] ||= idToken || undefined
  login.user ||= user || undefined
  return {
    ...appleFields(answer, connectionId),
    loginData: login,
    idToken: idToken || undefined,
    identityToken: idToken || undefined,
  }
}

/** The same for linking the provider's account to the signed-in user. */
export function linkingFields(answer: ProviderAnswer, redirectUri: string, connectionId: string): Fields {
  const fields =
    answer.provider === 'apple'
      ? { ...appleFields(answer, connectionId), loginData: answer.native }
      : signInFields(answer, redirectUri, connectionId)
  return { ...fields, bind: 1 }
}

const appleFields = ({ code, idToken, user, state }: ProviderAnswer, connectionId: string): Fields => ({
  platform: 'apple',
  client_id: connectionId || undefined,
  apple_code: code || undefined,
  apple_id_token: idToken || undefined,
  apple_user: user || undefined,
  apple_state: state || undefined,
})
