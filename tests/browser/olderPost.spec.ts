import type { Page } from '@playwright/test'
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, choose } from './controls'
import { photo } from './files'
import { postAddress, postPage } from './postPage'
import { bodiesTo } from './requests'
import { loseNextCall } from './standIn'

const OLDER = '/pages/forum/postDetails'
const address = (id: number) => `${OLDER}?id=${id}`
const older = (page: Page) => topPage(page, OLDER)
const panel = (page: Page) => page.getByTestId('comment-panel')
const send = (page: Page) => panel(page).getByRole('button', { name: '送信' }).click()

test.use({ tolerated: /ERR_FAILED/ })

test('it shows a post with less around it, and leads to the older routes', async ({ page }) => {
  await signIn(page, postAddress(501))
  const extras = '[data-test=favorite], [data-test=dm], .views, .linked button'
  await expect(postPage(page).getByRole('button', { name: '>>5' })).toBeVisible()
  await open(page, address(501))
  await expect(older(page).getByText('>>5')).toBeVisible()
  await expect(older(page).locator(extras)).toHaveCount(0)

  await older(page).getByTestId('like').click()
  await expect(older(page).getByTestId('like')).toHaveAttribute('aria-pressed', 'true')
  expect(await page.evaluate(() => localStorage['kobanest:post_like_pending'])).toBeUndefined()
  await older(page).getByTestId('ticker').getByText('NEW').click()
  await expect(page).toHaveURL(/forum\/postDetails\?id=(?!501)/)

  await open(page, address(502))
  await expect(older(page).getByTestId('post-body')).toBeVisible()
  await expect(older(page).getByTestId('engagement')).toHaveCount(0)
})

test('a comment of page 3 gets a reply with a mention and a picture, which outlasts a lost connection', async ({
  page,
}) => {
  await signIn(page, `${address(501)}&commentId=950013`)
  const comment = older(page).locator('[data-anchor=comment-950013]')
  await expect(comment).toBeInViewport()
  await comment.getByRole('button', { name: '返信', exact: true }).click()
  await panel(page).getByRole('textbox').pressSequentially('@may')
  await page.getByTestId('mentions').getByText('佐々木 まゆ').click()
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), page.getByTestId('comment-picture').click()])
  await chooser.setFiles([photo()])
  await expect(page.getByTestId('comment-picture')).toContainText('1/1')
  await loseNextCall(page, '/bbs/comment/submit')
  await send(page)
  await expect(toast(page)).toContainText('通信エラー')

  const sent = bodiesTo(page, '/bbs/comment/submit')
  await send(page)
  await expect(older(page).getByTestId('comment').first()).toContainText('13番を引用')
  expect(sent).toEqual([
    {
      content: '@佐々木 まゆ',
      post_id: 501,
      reply_comment_id: expect.any(Number),
      reply_target_comment_id: 950_013,
      mention_user_ids: [1048273],
      images: [expect.any(String)],
    },
  ])
})

test('a guest’s like and a comment on a locked post are left to the server', async ({ page }) => {
  await page.goto(`/#${address(519)}`)
  await Promise.all([page.waitForRequest('**/bbs/post/like'), older(page).getByTestId('like').click()])
  await expect(page).toHaveURL(/user\/auth/)

  await signIn(page, address(519))
  await older(page).getByTestId('write-comment').click()
  await panel(page).getByRole('textbox').fill('まだ書けますか')
  await Promise.all([page.waitForResponse('**/bbs/comment/submit'), send(page)])
  await expect(panel(page).getByRole('textbox')).toHaveValue('まだ書けますか')
})

test('a survey takes no empty answers, leaves a comment, and is ended by the board’s moderator alone', async ({
  page,
}) => {
  await signIn(page, address(521))
  const post = older(page)
  await post.getByTestId('send-answers').click()
  await expect(toast(page)).toContainText('1つ以上の質問に回答してください')
  await post.getByRole('textbox', { name: /よく行くお店/ }).fill('駅前の八百屋')
  const comments = bodiesTo(page, '/bbs/comment/submit')
  await post.getByTestId('send-answers').click()
  await expect(post.getByTestId('comment').first()).toContainText('送信済み')
  expect(comments).toEqual([{ content: '送信済み', post_id: 521, reply_comment_id: 0, mention_user_ids: [] }])

  await signIn(page, address(521), 'yuki')
  await expect(post.getByTestId('end')).toHaveCount(0)
  await post.getByTestId('submissions').click()
  await expect(page.getByTestId('submission')).toContainText('駅前の八百屋')

  await signIn(page, address(521), 'mayu')
  await post.getByTestId('end').click()
  await agree(page)
  await expect(post.getByTestId('send-answers')).toHaveCount(0)
  await post.getByTestId('manage').click()
  await expect(page.locator('[aria-modal] .tools button')).toHaveCount(6)
  await choose(page, '固定する')
  await choose(page, '固定する')
  await expect(post.getByTestId('ticker')).toContainText('近所のおすすめ')
})

test('the author chooses a best answer', async ({ page }) => {
  await signIn(page, address(513))
  await older(page).getByTestId('set-best-answer').first().click()
  await choose(page, 'ベストにする')
  await expect(older(page).getByTestId('mutual')).toHaveText('解決済み')
})
