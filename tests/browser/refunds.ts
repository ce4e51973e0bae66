// Steps through the refund pages, in Japanese.

import type { Page } from '@playwright/test'
import { topPage } from './app'
import { sheet } from './controls'

export const selection = (page: Page) => topPage(page, '/pages/user/refund/select')
export const form = (page: Page) => topPage(page, '/pages/user/refund/apply')
/**
 * Names no path, so it also serves the edit route, which the form locator above would not find.
 */
export const submit = (page: Page) => topPage(page).getByTestId('submit').getByRole('button').click()

/**
 * Gives the two answers that the form demands. The type is taken at the first tap, while the
 * reason has to be confirmed in its sheet.
 */
export async function answer(page: Page): Promise<void> {
  await form(page).getByLabel('申請の種類').click()
  await sheet(page).getByTestId('receipt-1').click()
  await form(page).getByLabel('返金理由').click()
  await sheet(page).getByText('品質の問題').click()
  await sheet(page).getByRole('button', { name: '確定' }).click()
}
