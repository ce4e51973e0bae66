// Steps of the roads through the mall.

import { expect, requestCode } from '../app'
import type { Life } from './life'

export const BUYER = 'Nguyen Thi Mai'

/** On the address form that the checkout has opened. */
export async function enterAddress(life: Life): Promise<void> {
  const field = (name: string) => life.at('user/address/addressManage').locator(`[name=${name}]`)
  await field('zipcode').fill('1690073')
  await field('name').fill(BUYER)
  await expect(field('city')).toContainText('百人町')
  await field('mobile').fill('09011112222')
  await field('code').fill(await requestCode(life.page))
  await field('address').fill('1-2-3')
  await life.tap(life.button('保存'))
  await expect(life.on('address')).toContainText(BUYER)
}

export const orderIdOf = (life: Life) => /id=(\d+)/.exec(life.page.url())?.[1] ?? ''
