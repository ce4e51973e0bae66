import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { button, on } from './controls'
import { pullDown } from './pullDown'
import { bodiesTo } from './requests'
import { dev, loseNextAnswer, loseNextCall, misbehave } from './standIn'

/** Has 24 comments; the one on floor 21 answers floor 20. */
const ARTICLE = '/pages/article/details?id=12'
const LIST = '/pages/article/list'

const headline = (page: Page) => on(page, 'article').getByRole('heading')
const field = (page: Page) => on(page, 'comment-panel').locator('textarea')

const scrollToEnd = (page: Page, rows: string, count: number) =>
  expect(async () => {
    await topPage(page)
      .locator('.page')
      .evaluate((box) => box.scrollTo(0, 1e6))
    await expect(on(page, rows)).toHaveCount(count, { timeout: 500 })
  }).toPass()

test.use({ tolerated: /ERR_FAILED|status of 500/ })

test('from the home banner: translate, dislike, like, on to the neighbours', async ({ page }) => {
  // The banner stands where no post is featured.
  await page.route(/post\/list.*is_banner(_all)?=1/, (route) => route.fulfill({ json: { code: 1, data: [] } }))
  await signIn(page, '/pages/index')
  await topPage(page).getByText('はじめての確定申告').click()
  await expect(headline(page)).toHaveText('はじめての確定申告')

  const translations = bodiesTo(page, /common\/translation/)
  for (const [label, panels] of [
    ['原文', 2],
    ['翻訳', 0],
    ['原文', 2],
  ] as const) {
    await on(page, 'translate-article').click()
    await expect(on(page, 'translate-article')).toContainText(label)
    await expect(on(page, 'translation')).toHaveCount(panels)
  }
  expect(translations).toEqual([
    { texts: ['はじめての確定申告'], lang: 'ja' },
    { type: 'news', id: 12, lang: 'ja' },
  ])

  await on(page, 'dislike').click()
  await expect(on(page, 'dislike')).toHaveText('3')
  await on(page, 'like').click()
  await expect(on(page, 'like')).toHaveText('35')
  await expect(on(page, 'dislike')).toHaveText('2')

  await button(page, '次へ').click()
  await expect(headline(page)).toContainText('冬季电费')
  await on(page, 'article-dock').getByText('前へ').click()
  await expect(headline(page)).toHaveText('はじめての確定申告')
  await expect(on(page, 'like')).toHaveAttribute('aria-pressed', 'true')
  await on(page, 'ticker').click()
  await expect(headline(page)).toContainText('年末年始')
  await on(page, 'article-dock').getByText('前へ').click()
  await expect(toast(page)).toContainText('最初の記事です')
  await topPage(page).getByRole('button', { name: '戻る' }).click()
  await expect(topPage(page, '/pages/index')).toBeVisible()
})

test('from the last article back to the list: to its end, a title translated, pulled down', async ({ page }) => {
  await page.goto('/#/pages/article/details?id=1')
  await button(page, '次へ').click()
  await expect(toast(page)).toContainText('最後の記事です')
  await button(page, '戻る').click()

  const row = topPage(page, LIST).getByTestId('news').nth(1)
  await row.getByRole('button', { name: '翻訳する' }).click()
  await expect(row).toContainText('翻訳：Heavy snow')
  await scrollToEnd(page, 'news', 25)
  await expect(topPage(page, LIST)).toContainText('これ以上ありません')

  await pullDown(page)
  await expect(row).not.toContainText('翻訳：')
  await row.click()
  await expect(headline(page)).toContainText('Heavy snow')
})

test('a reply to a reply survives a lost connection, is sent once, and the next is too fast', async ({ page }) => {
  await signIn(page, ARTICLE)
  await on(page, 'comment').filter({ hasText: '#21' }).click()
  await field(page).fill(' なるほど ')
  await loseNextCall(page, '/news_comment/submit')
  await button(page, '送信').click()
  await expect(toast(page)).toContainText('通信エラーです')

  const sent = bodiesTo(page, /news_comment\/submit/)
  await loseNextAnswer(page, '/news_comment/submit')
  await button(page, '送信').dblclick()
  await expect(on(page, 'comment').first()).toContainText(/#25.*Does this apply.*なるほど/)
  expect(sent).toEqual([{ content: 'なるほど', news_id: 12, reply_comment_id: 8_000_020, mention_user_ids: [] }])

  await on(page, 'write-comment').click()
  await field(page).fill('もうひとつ')
  await button(page, '送信').click()
  const hint = page.getByRole('timer')
  await expect(hint).not.toHaveText(await hint.innerText())
  await expect(field(page)).toHaveValue('もうひとつ')
  await expect(on(page, 'article-dock')).toBeHidden()
  await page.keyboard.press('Escape')
  await expect(on(page, 'write-comment')).toBeFocused()

  await scrollToEnd(page, 'comment', 25)
  await on(page, 'comment').last().getByRole('button', { name: 'その他の操作' }).click()
  await button(page, '通報').click()
  await topPage(page, '/pages/forum/report').getByText('広告・スパム').click()
  await button(page, '送信').click()
  await expect(toast(page)).toContainText('受け付けました')
})

test('a guest is led to sign in, and nothing is sent', async ({ page }) => {
  const sent = bodiesTo(page, /news\/(dis)?like|news_comment\/submit/)
  await page.goto(`/#${ARTICLE}`)
  for (const name of ['like', 'write-comment', 'comment']) {
    await topPage(page, '/pages/article/details').getByTestId(name).first().click()
    await expect(topPage(page, '/pages/user/auth/auth')).toBeVisible()
    await page.goBack()
  }
  expect(sent).toEqual([])
})

test('list, article and comments say that they failed, and load at a tap', async ({ page }) => {
  const failing = (path: string) => misbehave(page, { path, answer: { status: 500 } })
  await failing('/bbs/news')
  await page.goto(`/#${LIST}`)
  await expect(topPage(page).getByRole('alert')).toContainText('ニュースの読み込みに失敗しました')
  await open(page, ARTICLE)
  await expect(topPage(page, '/pages/article/details').getByRole('alert')).toBeVisible()

  await dev(page, '/dev/behave')
  const retry = topPage(page).getByRole('button', { name: '再読み込み' })
  await retry.click()
  await expect(headline(page)).toBeVisible()
  await retry.click()
  await expect(on(page, 'comment').first()).toBeVisible()
  await page.goBack()
  await topPage(page, LIST).getByRole('alert').click()
  await expect(on(page, 'news').first()).toBeVisible()
})

test('a translation of the title alone can be hidden, and the text is asked for again', async ({ page }) => {
  await page.goto(`/#${ARTICLE}`)
  await loseNextCall(page, '/bbs/common/translation')
  for (const panels of [1, 0, 2]) {
    await on(page, 'translate-article').click()
    await expect(on(page, 'translation')).toHaveCount(panels)
  }
})

test('nothing of a hostile article runs', async ({ page }) => {
  const run = 'console.error("ran")'
  const content = `<script>${run}</script><img src="/uploads/town.svg" onerror='${run}' onload='${run}'>
    &lt;img src=x onerror='${run}'&gt; ${'<'.repeat(200_000)}`
  await page.route('**/bbs/news/detail*', (route) =>
    route.fulfill({ json: { code: 1, data: { title: 'x', content } } }),
  )
  await page.goto(`/#${ARTICLE}`)
  await expect(headline(page)).toBeVisible()
  await expect(on(page, 'article-body')).toContainText('<<<')
  await expect(on(page, 'article-body').locator('img')).toHaveCount(1)
  await on(page, 'article-dock').getByText('次へ').click()
  await expect(toast(page)).toContainText('最後の記事です')
})
