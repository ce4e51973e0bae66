// Steps on the checkout of goods or of a group deal.

import type { Page } from '@playwright/test'
import { expect, requestCode, topPage } from './app'

const pay = (page: Page) => topPage(page).getByTestId('pay')

export const sumOnButton = async (page: Page) => /¥([\d,]+)/.exec(await pay(page).innerText())?.[1] ?? 'no sum'

/** Returns the order's id. */
export async function payAndReturn(page: Page): Promise<string> {
  const sum = await sumOnButton(page)
  await pay(page).click()
  await page.getByRole('button', { name: 'Pay and return', exact: true }).click()
  await expect(topPage(page)).toContainText(/PP\d{15}/, { timeout: 20_000 })
  await expect(topPage(page).getByTestId('total')).toHaveText(`¥${sum}`)
  return /id=(\d+)/.exec(page.url())?.[1] ?? ''
}

export async function addFirstAddress(page: Page): Promise<void> {
  const field = (name: string) => topPage(page, '/pages/user/address/addressManage').locator(`[name=${name}]`)
  await field('zipcode').fill('1690073')
  await field('name').fill('Sunita Gurung')
  await expect(field('city')).toContainText('百人町')
  await field('mobile').fill('09011112222')
  await field('code').fill(await requestCode(page))
  await field('address').fill('1-2-3')
  await topPage(page).getByRole('button', { name: '保存', exact: true }).click()
  await expect(topPage(page).getByTestId('address')).toContainText('Sunita Gurung')
}
