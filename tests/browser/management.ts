// The management centre, as its tests find their way in it.

import type { Page } from '@playwright/test'
import { signIn } from './app'
import { topButton } from './controls'

export const CENTRE = '/pages/user/management'

export const tap = (page: Page, name: string) => topButton(page, name).click()

export async function openTab(page: Page, name: string): Promise<void> {
  await signIn(page, CENTRE, 'admin')
  await tap(page, name)
}
