/*
 * Pins down how an opening address, or the result of the phone's own Apple sign-in, becomes one
 * answer, and which request fields that answer turns into. The table covers reading. The later
 * tests feed answers to signInFields and linkingFields, which share the Apple fields but fill
 * loginData differently.
 */
import { expect, test } from 'vitest'
import { linkingFields, readNativeAppleAnswer, readProviderAnswer, signInFields } from './answer'

const scheme = 'lanternbrookia://'

// A query value beats one behind the "#". A broken escape decodes to an empty string, so that
// address ends as null. Pairs are cut at each "=" and the last of a name wins: code=a=b&code=c=d
// gives c. Apple's fragment is not split into pairs, yet "#x&id_token=t" still yields t, because
// the fallback pattern accepts a name after "&" anywhere in the address.
test.each([
  [
    'google-auth/callback?code=4%2F0Ab&state=app_webview.1f',
    { provider: 'google', code: '4/0Ab', state: 'app_webview.1f' },
  ],
  ['google-auth/callback?code=query#code=fragment&state=s', { code: 'query', state: 's' }],
  ['google-auth/callback?code=%E0%A4%A&state=s', null],
  ['google-auth/callback?code=a=b&code=c=d', { code: 'c' }],
  ['app/twitter-auth?code=1', { provider: 'x', code: '1', state: '' }],
  ['twitter-auth/callback#error=access_denied&state=s', { provider: 'x', error: 'access_denied', state: 's' }],
  [
    'apple-auth/callback?id_token=t&state=a&state=b&user=%7B%7D',
    { provider: 'apple', idToken: 't', state: 'b', user: '{}' },
  ],
  ['apple-auth/callback?error=missing_auth_data', { provider: 'apple', code: '', error: '' }],
  ['apple-auth/callback#id_token=t', null],
  ['apple-auth/callback#x&id_token=t', { idToken: 't' }],
  ['push/open?code=1', null],
])('reads %s', (address, expected) => {
  const answer = readProviderAnswer(scheme + address)
  // toMatchObject compares just the listed fields, so a row names what matters to it.
  if (expected) expect(answer).toMatchObject(expected)
  else expect(answer).toBeNull()
})

/**
 * The JSON round trip drops keys whose value is undefined.
 */
const plain = (fields: object) => JSON.parse(JSON.stringify(fields))

test('an Apple answer without a code sends its token under every name', () => {
  const answer = readProviderAnswer(`${scheme}apple-auth/callback?id_token=t&state=s`)
  if (!answer) throw new Error('no answer')
  // Without a native result loginData is built from the answer, and t is copied to the two other
  // token names. The empty user becomes undefined and so disappears.
  expect(plain(signInFields(answer, '', 'c1'))).toEqual({
    platform: 'apple',
    client_id: 'c1',
    apple_id_token: 't',
    idToken: 't',
    identityToken: 't',
    apple_state: 's',
    loginData: { provider: 'apple', id_token: 't', idToken: 't', identityToken: 't', state: 's' },
  })
  // Here loginData is the native result, which this answer lacks, and the empty connection id
  // removes client_id.
  expect(plain(linkingFields(answer, '', ''))).toEqual({
    platform: 'apple',
    apple_id_token: 't',
    apple_state: 's',
    bind: 1,
  })
})

test("the phone's own Apple sign-in is read at both levels and sent along whole", () => {
  const result = { authResult: { authorizationCode: 'c', identityToken: 't', fullName: { givenName: 'Linh' } } }
  const answer = readNativeAppleAnswer(result)
  const user = '{"givenName":"Linh"}'
  // The name is found one level down, under authResult, and turned into JSON text.
  expect(answer).toMatchObject({ code: 'c', idToken: 't', user })
  expect(signInFields(answer, '', '')).toMatchObject({
    apple_user: user,
    loginData: { ...result, code: 'c', authorizationCode: 'c', id_token: 't', user },
  })
  expect(linkingFields(answer, '', '')).toMatchObject({ loginData: result, apple_code: 'c', bind: 1 })
})

test('only Google is told the return address again', () => {
  const answer = { provider: 'x', code: 'c', state: 's' } as const
  // toEqual would fail on an extra redirect_uri, so this proves that X is not sent "r".
  expect(signInFields(answer, 'r', '')).toEqual({ platform: 'x', code: 'c', state: 's' })
  expect(linkingFields({ ...answer, provider: 'google' }, 'r', '')).toEqual({
    platform: 'google',
    code: 'c',
    state: 's',
    redirect_uri: 'r',
    bind: 1,
  })
})
