import { expect } from '../app'
import { photo, pickFiles, video } from '../files'
import { liveIn, test } from './life'

liveIn('phone')

const TITLE = 'Roadster 2016, one owner'
const COMMENT = 'Is the roof watertight?'
const MESSAGE = 'May I see it on Sunday?'

test('a used car is posted, found, asked about and sold', async ({ life, page }) => {
  const { at, on, say, field, button, sheet } = life
  const post = at('forum/v2/postDetails')
  const card = at('discover/channel').locator('article').filter({ hasText: TITLE })
  async function toChannel(): Promise<void> {
    await life.toTab('discover')
    await life.tap(
      at()
        .getByRole('button', { name: /^(中古車|Ô tô cũ|Xe cũ)/ })
        .first(),
    )
    await expect(at('discover/channel').locator('article').first()).toBeVisible()
  }
  async function toForm(): Promise<void> {
    await toChannel()
    await life.tap('publish')
    await expect(on('vehicle-fields')).toBeVisible()
  }
  async function pick(label: string, ...rows: RegExp[]): Promise<void> {
    await life.tap(button(label), ...rows.map((hasText) => sheet().locator('button, label').filter({ hasText }).last()))
    await expect(page.getByRole('dialog')).toHaveCount(0)
  }

  await life.launch()
  const seller = await life.register()
  await toForm()
  await field('title').fill(TITLE)
  await field('amountMin').fill('900000')
  await pick('メーカー', /マツダ|Mazda/)
  await pick('車種', /(ロードスター|Roadster)\s*$/)
  await life.tap(button('年式'))
  await sheet().locator('[tabindex="0"]').first().press('ArrowDown')
  await life.tap(button('決定', sheet()))
  await pick('車両所在地', say('エリアまで'), say('決定'))
  await life.tap('add-media')
  await pickFiles(page, button('写真', sheet()), [photo('front.png'), photo('side.png')])
  await expect(on('photo-tile')).toHaveCount(2)
  await life.tap('add-media')
  await pickFiles(page, button('動画', sheet()), [video()])
  await expect(on('media-count')).toHaveText('3/30')
  // Photos and video are sent, and so stay with the draft.
  await expect(on('submit')).toBeEnabled()

  await test.step('another account neither sees the draft nor wipes it', async () => {
    await life.addAccount('sunita')
    await toForm()
    await expect(field('title')).toHaveValue('')
    await expect(on('photo-tile')).toHaveCount(0)
    await life.switchTo(seller)
    await toForm()
    await expect(field('title')).toHaveValue(TITLE)
  })

  await life.tap(at().getByRole('checkbox'), 'submit')
  await expect(post.getByTestId('post-picture')).toHaveCount(2)

  await test.step('another user finds it, watches, comments and writes', async () => {
    await life.switchTo('सुनिता')
    await toChannel()
    await expect(card).toContainText(/900[,.]000/)
    await life.tap(card.getByRole('heading'))
    await expect(post).toContainText(/900[,.]000/)
    await life.tap(on('post-video').getByRole('button'))
    const player = at('forum/nativeVideo').locator('video').first()
    await expect.poll(() => player.evaluate((film: HTMLVideoElement) => film.currentTime)).toBeGreaterThan(0)
    await page.goBack()

    await life.tap(on('post-dock').getByTestId('like'), 'write-comment')
    await page.getByTestId('comment-panel').locator('textarea').fill(COMMENT)
    await life.tap(button('送信', page.getByTestId('comment-panel')))
    await expect(on('comment')).toContainText(COMMENT)
    await life.expectFigure(on('comment-count'), 1)
    await life.tap('dm')
    await at('notice/chat').getByRole('textbox').fill(MESSAGE)
    await life.tap(button('送信'))
    await expect(on('message').filter({ hasText: MESSAGE })).toBeVisible()
    await expect(at()).not.toContainText(say('送信中'))
    await at().getByRole('textbox').fill('Not sent')
  })

  await test.step('the seller’s notices lead to the message and the comment', async () => {
    await life.switchTo(seller)
    await life.expectNotices(3)
    await life.tap('notices', on('notice-row').filter({ hasText: MESSAGE }))
    await expect(on('message').filter({ hasText: MESSAGE })).toBeVisible()
    await expect(at().getByRole('textbox')).toHaveValue('')
    await life.expectNotices(2)
    await life.tap(
      'notices',
      at()
        .getByRole('button', { name: say('コメント・@') })
        .first(),
    )
    await life.tap(on('notice-row').filter({ hasText: COMMENT }))
    await expect(post.getByTestId('comment')).toBeInViewport()
    await life.expectFigure(on('like'), 1)
    await expect(on('like').first()).toHaveAttribute('aria-pressed', 'false')
  })

  await life.tap('post-more', button('売却済みにする', sheet()))
  await life.agree()
  await expect(on('listing-completed')).toBeVisible()
  await life.expectNotices(1)
  await toChannel()
  await expect(card).toHaveCount(0)
})
