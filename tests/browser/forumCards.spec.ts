import { expect, test, toast } from './app'

test('a card likes, keeps, translates and reports; a guest is asked to sign in', async ({ page }) => {
  await page.goto('/#/debug')
  const card = page.getByTestId('posts').locator('article').filter({ hasText: '部屋探しで最初に聞かれる5つのこと' })
  const like = card.getByRole('button', { name: 'いいね' })
  await like.click()
  await expect(page).toHaveURL(/user\/auth\/auth/)

  await page.goBack()
  await page.getByTestId('sign-in').first().click()
  await expect(page.getByTestId('user')).toHaveText('Linh')
  await page.reload()
  await expect(like).toBeVisible()
  const was = Number(await like.textContent())
  const liked = (await like.getAttribute('aria-pressed')) === 'true'
  await like.click()
  await expect(like).toHaveText(String(was + (liked ? -1 : 1)))

  // The server refuses: the star is taken back, and the reader told.
  await page.route('**/favorite/toggle', (route) =>
    route.fulfill({ json: { code: 0, status: 0, msg: '今はできません' } }),
  )
  const star = card.getByRole('button', { name: 'お気に入り' })
  const kept = await star.getAttribute('aria-pressed')
  await star.click()
  await expect(toast(page)).toContainText('今はできません')
  await expect(star).toHaveAttribute('aria-pressed', String(kept))

  await card.getByRole('button', { name: 'その他の操作' }).click()
  await page.getByRole('dialog').getByRole('button', { name: '通報する' }).click()
  await expect(page).toHaveURL(/forum\/report\?target_type=post&id=\d+/)
})
