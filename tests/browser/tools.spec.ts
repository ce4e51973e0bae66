/*
 * Drives the two built-in tools through a real browser: as pages for a guest, inside frames when
 * they come from a campaign or the tool list, and by their static addresses. The list tests vary
 * what the server answers for the tools (empty, none, refused, unreachable) and check what is
 * shown in its place. The static-address tests look at the frame that such a page builds: which
 * query it gets, which language it speaks, and that it makes no calls of its own.
 */
import type { Page } from '@playwright/test'
import { expect, open, signIn, test, topPage } from './app'
import { topButton } from './controls'
import { requestsTo } from './requests'

const LIST = '/pages/user/tools/index'
const CAMPAIGN = '/pages/page/index?id=1'
/**
 * A framed tool lies two frames deep: the top page holds an iframe, and the document in it holds
 * #tool-frame. The locator is resolved anew at each use, so it also fits the next tool that is
 * opened.
 */
const framedTool = (page: Page) => topPage(page).frameLocator('iframe').frameLocator('#tool-frame')

test('a guest opens the tools as pages, and in their frames from a campaign', async ({ page }) => {
  await page.goto('/#/pages/user')
  await page.getByTestId('tools').click()
  await expect(page.getByTestId('tool')).toHaveCount(2)
  await page.getByTestId('tool').first().click()
  await expect(topPage(page, '/pages/user/tools/hspCalculator')).toContainText('3分でセルフチェック')

  await open(page, CAMPAIGN)
  await topButton(page, '外免切替').click()
  await expect(framedTool(page).getByTestId('disclaimer')).toBeVisible()
  await expect(framedTool(page).locator('.k-bar')).toHaveCount(0)
  // The step back is taken in the outer document. One step has to be enough to leave the tool,
  // however much was done inside its frames; the second round below checks that with a dialog open
  // in the tool.
  await page.evaluate(() => history.back())
  await expect(topPage(page, '/pages/page/index')).toBeVisible()

  await topButton(page, 'ポイント計算').click()
  await framedTool(page).getByTestId('academic').click()
  await framedTool(page).getByTestId('education').getByRole('button').click()
  await expect(framedTool(page).getByRole('dialog')).toBeVisible()
  await page.evaluate(() => history.back())
  await expect(topPage(page, '/pages/page/index')).toBeVisible()
})

test('a server without a list gets the built-in tools; an empty list stays empty', async ({ page }) => {
  await signIn(page)
  await page.getByRole('button', { name: 'Empty list' }).click()
  await expect(topPage(page, LIST)).toContainText('ツールはまだありません')
  await page.goBack()
  await page.getByRole('button', { name: 'No list: built in' }).click()
  await expect(page.getByTestId('tool')).toHaveCount(2)
  await page.getByRole('button', { name: '高度人材ポイント計算' }).click()
  await expect(framedTool(page).getByTestId('total')).toHaveText('0')
  await expect(framedTool(page).locator('.k-bar')).toHaveCount(0)
})

test.describe(() => {
  // route.abort() makes the browser report net::ERR_FAILED, which this pattern matches.
  test.use({ tolerated: /ERR_FAILED/ })

  test('a refused list offers a retry, and without a connection the built-in tools show', async ({ page }) => {
    await page.route('**/common/adverts*', (route) => route.fulfill({ json: { code: 0, msg: 'メンテナンス中です' } }))
    await page.goto(`/#${LIST}`)
    await expect(topPage(page).getByRole('alert')).toContainText('メンテナンス中です')
    // Of two routes with the same pattern, Playwright asks the one added last, so from here on the
    // refusal above no longer answers and the retry meets a dead connection.
    await page.route('**/common/adverts*', (route) => route.abort())
    await topPage(page).getByRole('alert').getByRole('button').click()
    await expect(page.getByTestId('tool')).toHaveCount(2)
  })
})

test('the copy in a frame takes the query, and leaves server, language and pages alone', async ({ page, baseURL }) => {
  await signIn(page)
  // Leaving for a blank page unloads the app that signIn has started, so its own requests can't
  // get into the list below. The stored session stays in the browser.
  await page.goto('about:blank')
  const calls = requestsTo(page, /\/api\//)
  page.on('websocket', (socket) => socket.url().includes('/ws') && calls.push(socket.url()))

  await page.goto('/static/pages/tools/hsp-calculator.html?embedded=0&token=a%2Bb&&%65mbedded=2&%zz=1&lang=vi#top')
  // The frame's address puts embedded=1 first and drops embedded=0, the empty part between the two
  // ampersands, #top, and %65mbedded=2, because %65 is an "e". The rest keeps its spelling: a%2Bb
  // is not turned into a plus, and %zz, which can't be decoded, passes through unharmed.
  const address = `${baseURL}/#/pages/user/tools/hspCalculator?embedded=1&token=a%2Bb&%zz=1&lang=vi`
  await expect(page.locator('.is-ready > #tool-frame')).toHaveAttribute('src', address)
  const tool = page.frameLocator('#tool-frame')
  await expect(tool.getByTestId('score')).toContainText('Điểm ước tính')

  // frames()[0] is the main frame, so index 1 is the tool's frame, and the app inside it is sent
  // to another page there.
  await open(page.frames()[1], '/pages/user')
  await tool.getByTestId('management').click()
  await expect(tool.getByTestId('privacy')).toContainText('Vừa lưu xong')
  // Both the API requests and the chat socket addresses end up in this one list, so an empty list
  // rules out either kind.
  expect(calls).toEqual([])
  expect(await page.evaluate(() => localStorage['kobanest:lang:user-set'])).toBeUndefined()
})

test('the quiz opens in its frame by address, in the language asked for', async ({ page }) => {
  await page.goto('/static/pages/tools/gaimen-quiz.html?lang=en')
  const tool = page.frameLocator('#tool-frame')
  await expect(tool.getByTestId('disclaimer')).toContainText('This is original practice content')
  await expect(tool.locator('.k-bar')).toHaveCount(0)
})
