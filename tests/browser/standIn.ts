// Tells the stand-in back-end of this page's browser what to do: POST /dev/…
import { expect, type Page } from '@playwright/test'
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
