// The management centre, as its tests find their way in it.
import type { Page } from '@playwright/test'
import { signIn, topPage } from './app'

export const CENTRE = '/pages/user/management'

export const sheet = (page: Page) => page.locator('.sheet:not(.is-leaving)').getByRole('dialog')
export const tap = (page: Page, name: string) => topPage(page).getByRole('button', { name, exact: true }).click()

export async function openTab(page: Page, name: string): Promise<void> {
  await signIn(page, CENTRE, 'admin')
  await tap(page, name)
}
