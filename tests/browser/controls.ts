// What all pages have: buttons, sheets and dialogs.

import type { Page } from '@playwright/test'
import { topPage } from './app'

type Name = string | RegExp

/** By its test id, on the page on top. */
export const on = (page: Page, testId: string) => topPage(page).getByTestId(testId)

export const button = (page: Page, name: Name) => page.getByRole('button', { name, exact: true })
export const topButton = (page: Page, name: Name) => topPage(page).getByRole('button', { name, exact: true })

/** Not one that is sliding away. */
export const sheet = (page: Page) => page.locator('.sheet:not(.is-leaving)').getByRole('dialog')
export const dialog = (page: Page) => page.getByRole('alertdialog')

/** Taps the dialog's last button, or the one whose name has these words. */
export const agree = (page: Page, name?: string) => dialog(page).getByRole('button', { name }).last().click()

/** Taps a button of the uppermost sheet or dialog. */
export const choose = (page: Page, name: string) =>
  page.locator('[aria-modal]:not(.is-leaving *)').last().getByRole('button', { name, exact: true }).click()

/** On the sign-in page that an action has opened, in Japanese. */
export async function signInByForm(page: Page, username = 'linh'): Promise<void> {
  await page.getByTestId('account').click()
  await page.locator('[name=account]').fill(username)
  await page.locator('[name=password]').fill('kobanest1')
  await button(page, 'ログイン').click()
}
