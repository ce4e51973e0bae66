// Servers hand over escaped what people have typed, as for HTML: "I&#039;m". Nobody may read it so, or send it back.

import type { Page } from '@playwright/test'
import { escapeHtml } from '../../src/lib/plainText'
import { expect, open, signIn, test, topPage } from './app'
import { on } from './controls'
import { postAddress, postPage } from './postPage'
import { bodiesTo } from './requests'
import { callAs } from './standIn'

const TYPED = `I'm "R&B" <i> &amp;lt;`
const SECRET = {
  category_id: 8,
  display_name_override: "Cat's <3",
  post_type: 'poll',
  title: TYPED,
  content: `${TYPED}\n${TYPED}`,
  poll_options: [TYPED, "Don't"],
  tags: ["Q&A's"],
}

/** All texts of such answers arrive escaped. */
const escapeAnswers = (page: Page) =>
  page.route('**/api/bbs/**', async (route) => {
    const response = await route.fetch()
    const json = JSON.parse(await response.text(), (_, value) =>
      typeof value === 'string' ? escapeHtml(value) : value,
    )
    await route.fulfill({ response, json })
  })

test('posts and comments read as they were typed, and an edit changes nothing else', async ({ page }) => {
  await signIn(page)
  const { data } = await callAs(page, 'linh', '/bbs/post/submit', SECRET)
  const comment = { post_id: data.post_id, content: TYPED, reply_comment_id: 0 }
  await callAs(page, 'haruka', '/bbs/comment/submit', comment)
  await escapeAnswers(page)

  await open(page, postAddress(data.post_id))
  await expect(postPage(page).getByTestId('post')).toContainText(SECRET.display_name_override)
  await expect(postPage(page).getByTestId('post-body')).toHaveText(SECRET.content)
  await expect(postPage(page).getByRole('radio', { name: TYPED })).toBeVisible()
  await expect(postPage(page).getByTestId('comment')).toContainText(TYPED)

  await open(page, `/pages/forum/v2/release?edit_post_id=${data.post_id}`)
  await topPage(page).locator('[name=title]').fill('New')
  const sent = bodiesTo(page, '/bbs/post/updateOwn')
  await on(page, 'submit').click()
  const { post_type, ...kept } = SECRET
  await expect.poll(() => sent).toMatchObject([{ ...kept, title: 'New' }])
})
