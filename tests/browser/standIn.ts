// Tells the stand-in back-end of this page's browser what to do: POST /dev/…
import { expect, type Page } from '@playwright/test'
import type { Fault } from '../../dev-server/world'
import { signRequest } from '../../src/lib/signature'

process.loadEnvFile('.env')

export async function dev(page: Page, path: `/dev/${string}`, data: object = {}): Promise<void> {
  const Sign = signRequest(path, data, process.env.VITE_REQUEST_SIGN_SEED ?? '')
  const answer = await page.request.post(`/api${path}`, { data, headers: { Sign } })
  expect(await answer.json()).toMatchObject({ code: 1 })
}

/** The next call to an address that ends so never gets an answer. */
export const loseNextCall = (page: Page, path: string) =>
  page.route(`**${path}`, (route) => route.abort(), { times: 1 })

/** Calls whose path begins so go wrong until `/dev/behave`. Browsers repeat a call whose connection breaks. */
export const misbehave = (page: Page, fault: Pick<Fault, 'path' | 'answer'>) =>
  dev(page, '/dev/fault', { times: 1000, ...fault })
