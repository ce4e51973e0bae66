/*
 * Follows a post's video from processing to playing, in lists, in posts, in the composer and in
 * the separate player page. On a phone the player works from a blob that was fetched ahead, and a
 * count of object URLs shows when such files are made and released. On a computer the video plays
 * within the post, and its position travels to the player and back.
 */
import { expect, open, signIn, test, topPage } from './app'
import { addMedia, video } from './files'
import { countObjectUrls } from './objectUrls'
import { postAddress, postPage } from './postPage'

const PLAYER = '/pages/forum/nativeVideo'
const PROCESSING = '動画を処理中です'
/**
 * Processing takes longer than an assertion waits by default, so the checks for its end get this
 * limit.
 */
const SLOW = { timeout: 20_000 }

test('a pending video in a list turns playable by itself, and a tap opens its post', async ({ page }) => {
  await page.goto(`/#/pages/forum/v2/search?keyword=${encodeURIComponent('Tuyết đầu mùa trước')}`)
  const preview = topPage(page).getByTestId('post-video')
  await expect(preview).toContainText(PROCESSING)
  // Nothing reloads the page in between: the preview has to notice the end of processing by
  // itself.
  await expect(preview.getByRole('status')).toHaveCount(0, SLOW)
  await preview.click()
  // Without exact, the name would also match longer labels that contain the same word.
  await expect(postPage(page).getByRole('button', { name: '動画', exact: true })).toBeVisible()
})

test('a post tells that the processing of its video has failed', async ({ page }) => {
  await page.goto(`/#${postAddress(705)}`)
  await expect(page.getByTestId('post-video')).toContainText(PROCESSING)
  await expect(page.getByTestId('post-video')).toContainText('動画の処理に失敗しました', SLOW)
})

test('on a phone, a video plays from the file fetched ahead, which goes with the last page of its post', async ({
  page,
}) => {
  // Counting starts before the app is opened, so its first object URL is included.
  const files = await countObjectUrls(page)
  await page.goto('/?shell=android#/pages/user')
  await expect(topPage(page)).toContainText(/\S/)
  await open(page, postAddress(701))
  await expect.poll(files).toBe(1)
  // Two quick taps open one player.
  const poster = postPage(page).getByTestId('post-video').first().getByRole('button')
  // Both clicks happen in one call inside the page, with no time between them for the player to
  // open.
  await poster.evaluate((button: HTMLElement) => [button.click(), button.click()])
  await expect(topPage(page, PLAYER).locator('video')).toHaveAttribute('src', /^blob:/)
  await expect.poll(files).toBe(2)

  // The extra parameter gives the same post another address and so a second page, above the
  // player. Closing that one must not release the file, as the player and the first page still
  // need it. The count reaches 0 when the first page goes too.
  await open(page, `${postAddress(701)}&again=1`)
  await expect(postPage(page).getByTestId('post-video')).toHaveCount(3)
  await page.goBack()
  await expect(topPage(page, PLAYER).locator('video')).toHaveAttribute('src', /^blob:/)
  await page.goBack()
  await expect(postPage(page)).toBeVisible()
  await page.goBack()
  await expect.poll(files).toBe(0)
})

test('the composer’s tile plays the picked file alone', async ({ page }) => {
  await signIn(page, '/pages/forum/v2/release')
  await addMedia(page, '動画', [video()])
  await expect(page.getByTestId('video-tile')).toContainText('送信済み')
  await page.getByTestId('video-tile').locator('.k-play').click()
  const player = topPage(page, PLAYER)
  await expect(player.locator('video')).toHaveAttribute('src', /^blob:/)
  // One range in played means that the video has really run, not merely that it has a source.
  await expect.poll(() => player.locator('video').evaluate((one: HTMLVideoElement) => one.played.length)).toBe(1)
  await expect(player.getByTestId('rail').or(player.getByLabel('その他の操作'))).toHaveCount(0)
  await page.goBack()
  await expect(topPage(page).getByTestId('video-tile')).toBeVisible()
})

test.describe('on a computer', () => {
  // Replaces the phone's screen and touch, which the other tests here run with.
  test.use({ viewport: { width: 1280, height: 800 }, isMobile: false, hasTouch: false })

  test('a video plays within its post, and goes on in the swipe player', async ({ page }) => {
    await page.goto(`/#${postAddress(701)}`)
    const video = postPage(page).locator('video').first()
    const time = () => video.evaluate((one: HTMLVideoElement) => one.currentTime)
    await video.evaluate((one: HTMLVideoElement) => one.play())
    await expect.poll(time).toBeGreaterThan(1.5)
    await postPage(page).getByRole('button', { name: 'スワイプで動画を見る' }).first().click()
    const player = topPage(page, PLAYER).locator('video')
    await expect.poll(() => player.evaluate((one: HTMLVideoElement) => one.currentTime)).toBeGreaterThan(3.5)
    await page.goBack()
    // The video in the post was stopped soon after 1.5 seconds and is still paused, so a time past
    // 3 comes from the player.
    await expect.poll(time).toBeGreaterThan(3)
    expect(await video.evaluate((one: HTMLVideoElement) => one.paused)).toBe(true)
  })
})
