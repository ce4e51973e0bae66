/*
 * Adds thirty large photos to the post form on a slowed processor and records how long they take,
 * the longest frame and the peak memory. Memory is read before the photos and again at each poll
 * for the tiles, so the peak is the highest sample, and a shorter one in between can be missed.
 */
import { execFileSync } from 'node:child_process'
import { writeFileSync } from 'node:fs'
import { type CDPSession, expect } from '@playwright/test'
import { signIn } from '../browser/app'
import { addMedia, cameraPhoto } from '../browser/files'
import { bench, longestFrame, record } from './bench'
import { slowToPhone } from './phone'

/** Of all the browser's processes, in MB: decoded pictures lie outside the script's heap. */
async function memoryOf(browser: CDPSession): Promise<number> {
  const { processInfo } = await browser.send('SystemInfo.getProcessInfo')
  // Memory shared by several processes counts in each of them, so the sum serves for comparing two
  // readings.
  const sizes = execFileSync('ps', ['-o', 'rss=', '-p', processInfo.map(({ id }) => id).join()], { encoding: 'utf8' })
  // The empty piece after the last line break counts as 0.
  return sizes.split('\n').reduce((sum, kilobytes) => sum + Number(kilobytes), 0) / 1024
}

bench('30 photos of 12 megapixels', async ({ page, browser }) => {
  // Made in a page of its own, whose memory goes with it.
  const studio = await browser.newPage()
  const path = bench.info().outputPath('IMG_0001.JPG')
  writeFileSync(path, (await cameraPhoto(studio)).buffer)
  await studio.close()

  await signIn(page, '/pages/forum/v2/release')
  await slowToPhone(page)
  // Process details belong to the browser as a whole, so a page's session won't do.
  const devTools = await browser.newBrowserCDPSession()
  const before = await memoryOf(devTools)
  let peak = before
  const frame = await longestFrame(page, async () => {
    // The same file thirty times, so one photo on disk is enough.
    await addMedia(page, '写真', Array(30).fill(path))
    const start = performance.now()
    const uploaded = async () => {
      peak = Math.max(peak, await memoryOf(devTools))
      return page.getByTestId('photo-tile').count()
    }
    await expect.poll(uploaded, { intervals: [100], timeout: 240_000 }).toBe(30)
    record('30 photos of 12 MP: compressed and uploaded', performance.now() - start)
  })
  record('30 photos of 12 MP: longest frame', frame)
  record('30 photos of 12 MP: peak memory above the empty form', peak - before, { unit: 'MB' })
})
