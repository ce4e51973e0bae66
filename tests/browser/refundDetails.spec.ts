import { expect, signIn, test } from './app'

test('the goods of an agreed refund are sent back', async ({ page }) => {
  await signIn(page, '/pages/user/refund/details?id=50011')
  await page.getByText('配送業者を選んでください').click()
  await page.getByText('佐川急便').click()
  await page.locator('[name=express_no]').fill('1234567890')
  await page.getByTestId('ship').click()
  await expect(page.getByTestId('ship')).toHaveText('変更を保存')
})

test('a rejected refund is closed', async ({ page }) => {
  await signIn(page, '/pages/user/refund/details?id=50010')
  await page.getByTestId('close').click()
  await expect(page.locator('.k-dialog')).toContainText('選び直せます')
  await page.locator('.k-dialog button').last().click()
  await expect(page.getByTestId('reapply')).toBeVisible()
})
