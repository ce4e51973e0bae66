import type { Page } from '@playwright/test'
import { topPage } from './app'

export const POST = '/pages/forum/v2/postDetails'

/** The ids are named in dev-server/data/forum/text/README.md. */
export const postAddress = (id: number) => `${POST}?id=${id}`
export const postPage = (page: Page) => topPage(page, POST)

/** Taps a button of the uppermost sheet or dialog. */
export const choose = (page: Page, name: string) =>
  page.locator('[aria-modal]:not(.is-leaving *)').last().getByRole('button', { name, exact: true }).click()

/** On the sign-in page that an action has opened. */
export async function signInAsLinh(page: Page): Promise<void> {
  await page.getByTestId('account').click()
  await page.locator('[name=account]').fill('linh')
  await page.locator('[name=password]').fill('kobanest1')
  await page.getByRole('button', { name: 'ログイン', exact: true }).click()
}
