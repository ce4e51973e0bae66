import type { Page } from '@playwright/test'
import { expect, signIn, test, topPage } from './app'
import { callAs, dev, loseNextAnswer, loseNextCall, misbehave } from './standIn'

test.use({ tolerated: /ERR_FAILED|gone\.png/ })

/** Opens a campaign in a tab of its own, with a sample user's credentials. */
async function visit(page: Page, name: string, username = 'linh') {
  const { data } = await callAs(page, username, '/kobanest/advert_auth/entry', { time: '1' })
  await page.goto(`/static/pages/activity/${name}.html?${new URLSearchParams(data)}`)
}

async function openFromList(page: Page, name: string) {
  await signIn(page, '/pages/user')
  await page.getByText('最近のイベント').click()
  await expect(topPage(page).getByTestId('activity')).toHaveCount(3)
  await topPage(page).getByRole('button', { name }).click()
  return page.frameLocator('iframe')
}

test('a draw stops on the prize that the dialog names, and uses one chance', async ({ page }) => {
  const draw = await openFromList(page, 'コミュニティ抽選')
  await expect(draw.locator('#available-count')).toHaveText('5')
  await dev(page, '/dev/lottery', { nextPrize: 'third' })
  await draw.locator('#spin-button').dblclick()
  await expect(draw.locator('#result-prize')).toHaveText('1,000ポイント')
  await expect(draw.locator('#result-close')).toBeFocused()
  await page.keyboard.press('Escape')
  const centred = await draw.locator('.reel').evaluateAll((reels) =>
    reels.map((reel) => {
      const top = reel.getBoundingClientRect().top + 50
      const symbols = [...reel.querySelectorAll('.symbol')]
      return symbols.find((symbol) => Math.abs(symbol.getBoundingClientRect().top - top) < 9)?.firstChild?.textContent
    }),
  )
  expect(centred).toEqual(['1K', '1K', '1K'])
  await expect(draw.locator('#available-count')).toHaveText('4')
  await expect(draw.locator('#history-list li').first()).toContainText('1,000ポイント')
})

test('a lost history page or draw is told and changes nothing, and a draw whose answer is lost has its prize', async ({
  page,
}) => {
  await page.emulateMedia({ reducedMotion: 'reduce' })
  await visit(page, 'daily-lucky-wheel')
  await expect(page.locator('#history-page')).toHaveText('1 / 3 ページ')
  await loseNextCall(page, '/lottery/status?*')
  await page.locator('#history-next').click()
  await expect(page.locator('#toast')).toContainText('読み込めませんでした')
  await page.locator('#history-next').click()
  await expect(page.locator('#history-page')).toHaveText('2 / 3 ページ')

  await misbehave(page, { path: '/kobanest/lottery/draw', answer: 'html' })
  await page.locator('#spin-button').click()
  await expect(page.locator('#toast')).toContainText('抽選に失敗しました')
  await expect(page.locator('#available-count')).toHaveText('5')
  await dev(page, '/dev/behave')
  await dev(page, '/dev/lottery', { nextPrize: 'third' })
  await loseNextAnswer(page, '/lottery/draw?*')
  await page.locator('#spin-button').click()
  await expect(page.locator('#result-prize')).toHaveText('1,000ポイント')
  await page.keyboard.press('Escape')
  await expect(page.locator('#available-count')).toHaveText('4')
  await dev(page, '/dev/lottery', { nextPrize: 'first' })
  await page.locator('#spin-button').click()
  await expect(page.locator('#result-icon')).toHaveText('🏆')
  await expect(page.locator('#featured-stock')).toHaveText('在庫なし')
  await expect(page.locator('#rule-list')).toContainText('81.900%')
})

test('the first comment of the day brings a chance, and a closed draw says why', async ({ page }) => {
  for (const content of ['ありがとうございます', '参考になりました'])
    await callAs(page, 'sunita', '/bbs/comment/submit', { post_id: 501, content })
  await visit(page, 'daily-lucky-wheel', 'sunita')
  await expect(page.locator('#available-count')).toHaveText('2')
  for (const [state, label] of Object.entries({ upcoming: '開始前', paused: '一時停止中', ended: '終了' })) {
    await dev(page, '/dev/lottery', { state })
    await page.reload()
    await expect(page.locator('#spin-label')).toHaveText(label)
    await expect(page.locator('#spin-button')).toBeDisabled()
  }
})

test('without credentials, or with those of another, there is only the public view', async ({ page }) => {
  await visit(page, 'daily-lucky-wheel')
  for (const address of [page.url().replace(/uid=\d+/, 'uid=1048272'), page.url().split('?')[0]]) {
    await page.goto(address)
    await expect(page.locator('#wheel-hint')).toContainText('ログイン後')
    await expect(page.locator('#spin-button')).toBeDisabled()
  }
  await expect(page.locator('#featured-stock')).toHaveText('在庫あり')
  await page.goto('/static/pages/activity/monthly-ambassador.html?lang=en')
  await expect(page.locator('#guest-hint')).toBeVisible()
})

test('an ambassador sees her rank and invitees, and copies her link', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  const ranking = await openFromList(page, '月間プロモーション大使')
  await expect(ranking.locator('#my-rank')).toHaveText('5位')
  await expect(ranking.locator('#countdown')).toHaveText(/^\d+日 \d+時間 \d+分$/)
  await ranking.locator('#invitees-open').click()
  for (const label of ['2 / 3', '3 / 3']) {
    await ranking.locator('#invitees-next').click()
    await expect(ranking.locator('#invitees-page')).toHaveText(label)
  }
  await expect(ranking.locator('#invitee-list li')).toHaveCount(3)
  await page.keyboard.press('Escape')
  await ranking.locator('#copy-link').click()
  await expect(ranking.locator('#toast')).toHaveText('招待リンクをコピーしました')
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/auth\/auth\?invite_code=87EXHT$/)
})

test('a month that fails to load leaves the shown one selected', async ({ page }) => {
  await visit(page, 'monthly-ambassador')
  await expect(page.locator('#my-count')).toHaveText('23')
  await loseNextCall(page, '/monthlyAmbassador?*')
  await page.locator('#month-prev').click()
  await expect(page.locator('#ranking-loading')).toHaveText('ランキングを読み込めませんでした')
  await page.locator('#invitees-open').click()
  await expect(page.locator('#invitees-summary')).toHaveText('今月は合計 23 人')
  await page.keyboard.press('Escape')
  await page.locator('#month-prev').click()
  await expect(page.locator('#countdown')).toHaveText('終了しました')
  await expect(page.locator('#my-rank')).toHaveText('9位')
})
