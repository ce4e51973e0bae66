import { expect, type Page } from '@playwright/test'
import { open, topPage } from '../browser/app'
import { countObjectUrls } from '../browser/objectUrls'
import { postAddress, postPage } from '../browser/postPage'
import { bench, heap, record } from './bench'
import { slowToPhone } from './phone'

/** Opens the post with three videos above the home page, and watches how many `<video>` there are at once. */
async function openPost(page: Page) {
  const files = await countObjectUrls(page)
  await page.goto('/?shell=android')
  await expect(topPage(page)).toContainText(/\S/)
  const videos = await page.evaluateHandle(() => {
    const videos = { most: 0 }
    new MutationObserver(() => {
      videos.most = Math.max(videos.most, document.querySelectorAll('video').length)
    }).observe(document.body, { childList: true, subtree: true })
    return videos
  })
  await open(page, postAddress(701))
  await expect.poll(files).toBe(1)
  async function closePost(): Promise<void> {
    await page.goBack()
    await expect.poll(files).toBe(0)
    expect(await videos.evaluate(({ most }) => most)).toBe(1)
  }
  return { files, closePost }
}

async function openPlayer(page: Page): Promise<void> {
  await postPage(page).getByTestId('post-video').first().click()
  await page.waitForFunction(() => document.querySelector('video')?.played.length)
}

async function closePlayer(page: Page): Promise<void> {
  await page.goBack()
  await expect(page.locator('[data-page="/pages/forum/nativeVideo"]')).toHaveCount(0)
}

/** Moves on by the arrow key, which takes no time of its own, and waits for the next video's first frame. */
async function swipe(page: Page): Promise<{ time: number; source: string }> {
  const watch = await page.evaluateHandle(() => {
    const before = document.querySelector('video')?.src
    const shown = new Promise<{ time: number; source: string }>((resolve) => {
      let swiped = 0
      addEventListener('keydown', ({ timeStamp }) => (swiped = timeStamp), { capture: true, once: true })
      const observer = new MutationObserver(() => {
        const video = document.querySelector('video')
        if (!video?.src || video.src === before) return
        observer.disconnect()
        video.requestVideoFrameCallback(() => resolve({ time: performance.now() - swiped, source: video.src }))
      })
      observer.observe(document.body, { childList: true, subtree: true, attributeFilter: ['src'] })
    })
    return { shown }
  })
  await page.keyboard.press('ArrowDown')
  return watch.evaluate(({ shown }) => shown).finally(() => watch.dispose())
}

bench('from a swipe to the first frame', async ({ page }) => {
  const { files } = await openPost(page)
  await slowToPhone(page)
  await openPlayer(page)
  for (let run = 0; run < 9; run++) {
    await expect.poll(files).toBe(2)
    // The slide has come to rest.
    await page.waitForTimeout(700)
    const { time, source } = await swipe(page)
    expect(source).toMatch(/^blob:/)
    record('Swipe to the first frame of a video fetched ahead', time, { aim: 300 })
  }
})

bench('the memory of a long evening', async ({ page }) => {
  const { files, closePost } = await openPost(page)
  await openPlayer(page)
  record('Video player: heap at the first video', await heap(page), { unit: 'MB' })
  for (let run = 0; run < 100; run++) await swipe(page)
  record('Video player: heap after 100 swipes', await heap(page), { unit: 'MB' })
  expect(await files()).toBeLessThanOrEqual(2)

  await closePlayer(page)
  record('Video player: heap after closing it', await heap(page), { unit: 'MB' })
  for (let run = 0; run < 20; run++) {
    await openPlayer(page)
    await closePlayer(page)
  }
  record('Video player: heap after opening and closing it 20 times more', await heap(page), { unit: 'MB' })
  await closePost()
})
