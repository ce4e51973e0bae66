/*
 * Walks through what guests, authors, readers and moderators do with a forum post, and checks what
 * the list or page beneath shows afterwards. Most steps open a menu or sheet, choose an entry by
 * its label and, where the app asks, agree under the same label. Several tests depend on the stack
 * of pages: going back must lead to the earlier page with its place kept and its content up to
 * date. Within a test the order matters, as later steps use the title, board or state that earlier
 * ones left.
 */
import { expect, open, signIn, test, toast, topPage } from './app'
import { agree, button, choose, sheet, signInByForm } from './controls'
import { POST, postAddress, postPage } from './postPage'
import { bodiesTo } from './requests'
import { dev, misbehave } from './standIn'

const LIST = '/pages/forum/v2/postList'

test('a guest opens a post from a list, translates it, and comes back to it after signing in', async ({ page }) => {
  await page.goto(`/#${LIST}?category_id=3`)
  await topPage(page, LIST).getByRole('heading', { level: 3 }).first().click()
  await expect(postPage(page).getByTestId('post')).toBeVisible()

  await open(page, postAddress(514))
  const post = postPage(page)
  const title = post.getByRole('heading', { name: /Which day suits you/ })
  await post.getByTestId('translate-post').click()
  await expect(title).toHaveText(/^翻訳：/)
  await post.getByRole('button', { name: '原文を見る' }).click()
  await expect(title).toHaveText(/^Which/)
  await expect(post.getByTestId('translate-post')).toHaveText('翻訳を見る')

  await post.getByRole('radio', { name: 'Saturday morning' }).click()
  // A like needs an account, so this tap brings up the sign-in form. The day picked as a guest has
  // to outlast that detour.
  await post.getByTestId('post-dock').getByTestId('like').click()
  await signInByForm(page)
  await expect(post.getByRole('radio', { name: 'Saturday morning' })).toBeChecked()

  // This poll takes one vote, and shows its results after it.
  await expect(post.getByTestId('poll-total')).toBeHidden()
  await post.getByTestId('vote').click()
  await expect(post.getByTestId('poll-total')).toHaveText('15票 · 15人が参加')
  await expect(post.getByTestId('vote')).toBeHidden()
})

test('a like and a favourite show in the list, at its old place', async ({ page }) => {
  await signIn(page, `${LIST}?category_id=1`)
  const list = topPage(page, LIST)
  const cards = list.getByRole('article')
  // More cards make the page longer, so the scroll to its end is repeated until over ten are
  // there.
  await expect(async () => {
    await list.locator('.page').evaluate((scroller) => scroller.scrollTo(0, scroller.scrollHeight))
    expect(await cards.count()).toBeGreaterThan(10)
  }).toPass()
  // The title is read once and used to find the card from then on. The filter for cards without a
  // pressed button would no longer match this one after the like.
  const title = await cards
    .filter({ hasNot: page.locator('[aria-pressed=true]') })
    .last()
    .getByRole('heading')
    .innerText()
  const card = cards.filter({ hasText: title })
  await card.scrollIntoViewIfNeeded()
  // A trial click scrolls and waits for a steady target as a real one does, but does not press.
  // The box measured next is therefore where the card stands when it is left.
  await card.getByRole('heading').click({ trial: true })
  const before = await card.boundingBox()
  await card.getByRole('heading').click()

  const dock = postPage(page).getByTestId('post-dock')
  for (const name of ['like', 'favorite']) {
    await dock.getByTestId(name).click()
    await expect(dock.getByTestId(name)).toHaveAttribute('aria-pressed', 'true')
    // The button shows its new state while it may still be busy, so the end of that is awaited
    // before the next tap or the way back.
    await expect(dock.getByTestId(name)).toHaveAttribute('aria-busy', 'false')
  }
  await page.goBack()
  await expect(card.getByRole('button', { name: /^(いいね|お気に入り)/, pressed: true })).toHaveCount(2)
  await expect.poll(() => card.boundingBox()).toEqual(before)
})

test('a failed load gives its reason and a retry; links, pictures, goods and sharing lead on', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  // The app starts on another page, so the fault is in place before the post is first asked for.
  await page.goto('/#/debug')
  await misbehave(page, {
    path: '/bbs/post/detail',
    answer: { status: 200, body: { code: 0, msg: '混み合っています' } },
  })
  // The page also takes post_id for the id. The link it copies further down is written with id.
  await open(page, `${POST}?post_id=517`)
  const post = postPage(page)
  await expect(post.getByRole('alert')).toContainText('混み合っています')
  // Without a body this ends the fault set above, and the retry gets the real post.
  await dev(page, '/dev/behave')
  await post.getByRole('button', { name: '再読み込み' }).click()
  await expect(post.getByText('3回目のリピート')).toHaveCSS('font-weight', '600')

  // The list of bodies fills as requests go out, so it has to be set up before the tap. The poll
  // below expects exactly one.
  const shares = bodiesTo(page, '/bbs/post/share')
  await post.getByTestId('share').click()
  await choose(page, 'リンクをコピー')
  await expect(toast(page)).toContainText('リンクをコピーしました')
  expect(await page.evaluate(() => navigator.clipboard.readText())).toMatch(/postDetails\?id=517&open_app=1$/)
  await expect.poll(() => shares).toEqual([{ post_id: 517 }])

  await post.getByTestId('post-picture').click()
  await expect(page.getByTestId('viewer')).toBeVisible()
  await page.goBack()
  await post.getByTestId('post-product').click()
  await expect(page).toHaveURL(/product\/goods\?id=101$/)
  await page.goBack()
  await post.getByTestId('ticker').getByRole('button').first().click()
  await expect(post.getByRole('heading', { name: 'はじめての方へ：使い方とお願い' })).toBeVisible()
})

test('after publishing, the way back leads to the nationwide list', async ({ page }) => {
  await page.goto('/#/debug')
  await open(page, `${postAddress(517)}&return_scope=zenkoku&return_from=home`)
  await expect(postPage(page).getByTestId('post')).toBeVisible()
  // The debug page lies beneath the post, yet the way back goes to the list that the two return
  // parameters describe.
  await page.goBack()
  await expect(page).toHaveURL(/postList\?scope=zenkoku&from=home$/)
})

test('the author marks a listing as sold, relists it and deletes it', async ({ page }) => {
  await signIn(page, postAddress(520))
  const post = postPage(page)
  async function act(name: string): Promise<void> {
    await post.getByTestId('post-more').click()
    await choose(page, name)
    await agree(page, name)
  }
  await act('売却済みにする')
  await expect(post.getByTestId('listing-completed')).toBeVisible()
  // The menu may be opened before the post knows its new state, and count does not wait. Each try
  // therefore opens it anew, and Escape closes it before the check, so that a failed try leaves no
  // menu in the way of the next.
  await expect(async () => {
    await post.getByTestId('post-more').click()
    const offered = await page.getByRole('button', { name: '再出品する' }).count()
    await page.keyboard.press('Escape')
    expect(offered).toBe(1)
  }).toPass()
  await act('再出品する')
  await expect(post.getByTestId('listing-completed')).toBeHidden()
  await act('投稿を削除')
  await expect(topPage(page, '/pages/index')).toBeVisible()
})

test('a moderator has six tools on her own board, and none on another', async ({ page }) => {
  await signIn(page, postAddress(502), 'mayu')
  const post = postPage(page)
  // The post must be there first: toBeHidden also passes on a page that has not loaded yet.
  await expect(post.getByTestId('post')).toBeVisible()
  await expect(post.getByTestId('manage')).toBeHidden()

  await open(page, `${LIST}?category_id=1`)
  await topPage(page, LIST)
    .getByRole('heading', { name: /粗大ごみの出し方/ })
    .click()
  async function tool(name: string): Promise<void> {
    await post.getByTestId('manage').click()
    await choose(page, name)
  }
  // These three ask for agreement. Of the other tools, the new title and the move have a form of
  // their own, and the deletion asks again.
  for (const [name, said] of [
    ['固定する', '固定しました'],
    ['投稿をロック', '投稿をロックしました'],
    ['注目解除', '注目を解除しました'],
  ]) {
    await tool(name)
    await agree(page, name)
    await expect(toast(page)).toContainText(said)
  }
  await expect(post.getByTestId('ticker')).toContainText('粗大ごみ')

  await tool('タイトルを変更')
  await page.getByRole('textbox', { name: 'タイトル' }).fill(' 横浜の粗大ごみ ')
  await choose(page, '確定')
  await expect(post.getByRole('heading', { name: '横浜の粗大ごみ' })).toBeVisible()
  await expect(sheet(page)).toBeHidden()
  await page.goBack()
  // The list is the page left behind earlier, and it has to show the new title without a reload.
  await topPage(page, LIST).getByRole('heading', { name: '横浜の粗大ごみ' }).click()

  await tool('移動する')
  // The form starts with the board that the post is already on, so confirming at once is refused.
  // The sheet stays open, and the next lines pick another board in it.
  await choose(page, '移動する')
  await expect(toast(page)).toContainText('投稿はすでに現在の掲示板にあります')
  await sheet(page).getByRole('button', { name: '掲示板' }).click()
  await page.getByRole('radiogroup').getByText('地域雑談').click()
  await choose(page, '移動する')
  await expect(post.getByRole('navigation')).toContainText('地域雑談')

  await tool('投稿を削除')
  await agree(page, '投稿を削除')
  // Waiting for a card keeps the next check honest, as an empty list would not contain the title
  // either.
  await expect(topPage(page, LIST).getByRole('article').first()).toBeVisible()
  await expect(topPage(page, LIST)).not.toContainText('横浜の粗大ごみ')
})

test('the author chooses a best answer, writes to a commenter and blocks another', async ({ page }) => {
  await signIn(page, postAddress(513))
  const post = postPage(page)
  const rows = post.getByTestId('comment')
  await rows.first().getByRole('button', { name: 'ベストにする' }).click()
  await choose(page, 'ベストにする')
  await expect(post.getByTestId('mutual')).toHaveText('解決済み')
  await expect(rows.first()).toContainText('ベストアンサー')
  await expect(post.getByRole('button', { name: 'ベストにする' })).toHaveCount(0)

  // A long press lasts until its menu is there.
  await rows.first().locator('.k-avatar').hover()
  // The button is held until the menu appears, so the test needs no figure for the length of a
  // long press.
  await page.mouse.down()
  await expect(button(page, 'DMを送る')).toBeVisible()
  await page.mouse.up()
  await choose(page, 'DMを送る')
  await expect(page).toHaveURL(/notice\/chat\?id=\d+&post_id=513&post_title=/)
  await page.goBack()

  // Counted before the block, since the row goes with its author. The second commenter has one
  // comment here, so the count drops by one.
  const count = await rows.count()
  await rows.nth(1).getByRole('button', { name: 'その他の操作' }).click()
  await choose(page, 'ユーザーをブロック')
  await agree(page, 'ユーザーをブロック')
  await expect(rows).toHaveCount(count - 1)
})

test('an edit comes back to its post; blocking an author leaves theirs', async ({ page }) => {
  await signIn(page, postAddress(510))
  const post = postPage(page)
  await post.getByTestId('post-more').click()
  await choose(page, '投稿を編集')
  const editor = topPage(page, '/pages/forum/v2/release')
  // The old title has to arrive before the field is filled, or the loading post could write over
  // the new text.
  await expect(editor.locator('[name=title]')).toHaveValue(/ランニング会/)
  await editor.locator('[name=title]').fill('来月のコース')
  await editor.getByTestId('submit').click()
  await expect(post.getByRole('heading', { name: '来月のコース' })).toBeVisible()
  // The edit must keep the votes already given.
  await expect(post.getByTestId('poll-total')).toContainText('9人が参加')

  await open(page, postAddress(517))
  await expect(post.getByTestId('post-product')).toBeVisible()
  await post.getByTestId('post-more').click()
  await choose(page, 'ユーザーをブロック')
  await agree(page, 'ユーザーをブロック')
  // With the author blocked, post 517 is left, and post 510, opened before it, is on top again.
  await expect(page).toHaveURL(/id=510$/)
})
