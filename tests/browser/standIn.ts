// Tells the stand-in back-end of this page's browser what to do: POST /dev/…

import { expect, type Page, type Route } from '@playwright/test'
import type { Fault } from '../../dev-server/world'
import { signRequest } from '../../src/lib/signature'

process.loadEnvFile('.env')

async function send(page: Page, path: string, data: object, headers = {}) {
  const Sign = signRequest(path, data, process.env.VITE_REQUEST_SIGN_SEED ?? '')
  return (await page.request.post(`/api${path}`, { data, headers: { ...headers, Sign } })).json()
}

async function post(page: Page, path: string, data: object, headers = {}) {
  const envelope = await send(page, path, data, headers)
  expect(envelope).toMatchObject({ code: 1 })
  return envelope.data
}

export const dev = (page: Page, path: `/dev/${string}`, data: object = {}) => post(page, path, data)

/** The envelope of a POST that another sample user sends meanwhile. */
export async function callAs(page: Page, username: string, path: string, data: object) {
  const { token } = await dev(page, '/dev/signIn', { username })
  return send(page, path, data, { token })
}

/** A new session of a sample user, as the app stores it. */
export async function newSession(page: Page, username: string): Promise<object> {
  const { userinfo, token, expires_in } = await dev(page, '/dev/signIn', { username })
  const refresh = await post(page, '/kobanest/account_session/issue', {}, { token })
  return { ...userinfo, ...refresh, isLogin: true, expires_in, expiretime: Math.floor(Date.now() / 1000) + expires_in }
}

/** The next call to an address that ends so never gets an answer. */
export const loseNextCall = (page: Page, path: string) =>
  page.route(`**${path}`, (route) => route.abort(), { times: 1 })

/** The next such call waits for the returned function, which lets it go, or ends it: `release((call) => call.abort())`. */
export async function holdNextCall(page: Page, path: string) {
  let arrive = (_call: Route) => {}
  const held = new Promise<Route>((resolve) => {
    arrive = resolve
  })
  await page.route(`**${path}`, (call) => arrive(call), { times: 1 })
  return async (end = (call: Route) => call.continue()) => end(await held)
}

/** The next such call is carried out, but its answer never arrives. */
export const loseNextAnswer = (page: Page, path: string) =>
  page.route(`**${path}`, (route) => route.fetch().then(() => route.abort()), { times: 1 })

/** Calls whose path begins so go wrong until `/dev/behave`. Browsers repeat a call whose connection breaks. */
export const misbehave = (page: Page, fault: Pick<Fault, 'path' | 'answer'>) =>
  dev(page, '/dev/fault', { times: 1000, ...fault })
