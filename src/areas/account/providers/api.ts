// Calls that sign somebody in. Nobody is signed in yet, so whatever they are answered must not touch a session.

import { isOk } from '@/app/http/apiError'
import { callRaw } from '@/app/http/request'
import { responseMessage } from '@/app/http/results'
import texts from '@/areas/account/texts/auth'
import { useText } from '@/i18n/useText'
import { type Fields, isRecord, recordOf } from '@/lib/fields'
import { storedClientId } from '@/stores/chat'
import { type ProviderAnswer, signInFields } from './answer'

type SignInResult = { ok: true; data: Fields } | { ok: false; message: string }

const t = useText(texts)

async function ask(
  method: 'GET' | 'POST',
  url: string,
  fields: Fields,
  has: (data: Fields) => unknown,
): Promise<SignInResult> {
  const answer = await callRaw(method, url, fields)
  const body = recordOf(answer.body)
  // Some answers come without an envelope.
  const data = isRecord(body.data) ? body.data : body
  if ((isOk(body.code) || body.code === undefined) && has(data)) return { ok: true, data }
  return { ok: false, message: responseMessage(answer, t('loginFailed')) }
}

const token = (data: Fields) => String((isRecord(data.userinfo) ? data.userinfo.token : '') || data.token || '').trim()

/** The address where X asks the user, or at once a session. */
export const fetchXAuthorizeUrl = (redirectUri: string) =>
  ask(
    'GET',
    '/kobanest/oauth/xAuthUrl',
    {
      platform: 'x',
      redirect_type: 'app',
      redirect_uri: redirectUri,
      client_id: storedClientId.read() || undefined,
    },
    (data) => data.auth_url || token(data),
  )

/** Trades a provider's answer for the user's session. */
export const exchangeProviderAnswer = (answer: ProviderAnswer, redirectUri: string) =>
  ask('POST', '/kobanest/user/third', signInFields(answer, redirectUri, storedClientId.read()), token)
