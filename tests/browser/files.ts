// Files for the browser's chooser.

import { readFileSync } from 'node:fs'
import type { Locator, Page } from '@playwright/test'
import { topPage } from './app'
import { sheet } from './controls'

export interface TestFile {
  name: string
  mimeType: string
  buffer: Buffer
}

/** Taps the button and answers the chooser that it opens. */
export async function pickFiles(page: Page, button: Locator, files: TestFile[] | string[]): Promise<void> {
  const [chooser] = await Promise.all([page.waitForEvent('filechooser'), button.click()])
  await chooser.setFiles(files)
}

const PIXEL = 'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR4nGNQzv7/HwAEzwKN9QunFgAAAABJRU5ErkJggg=='

/** A picture of one pixel. */
export const photo = (name = 'photo.png'): TestFile => ({
  name,
  mimeType: 'image/png',
  buffer: Buffer.from(PIXEL, 'base64'),
})

export const notAPhoto: TestFile = { name: 'notes.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('Only a text') }

export const video = (name = 'clip.mp4'): TestFile => ({
  name,
  mimeType: 'video/mp4',
  buffer: readFileSync('dev-server/pictures/sample.mp4'),
})

/** The Exif segment that says "turn a quarter to the right". */
const HELD_UPRIGHT = 'ffe100224578696600004d4d002a00000008000101120003000000010006000000000000'

/** A JPEG of 12 megapixels and some 5 MB, as a phone's camera takes them: 4000 by 3000, to be shown upright. */
export async function cameraPhoto(page: Page, name = 'IMG_0001.JPG'): Promise<TestFile> {
  const base64 = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), { width: 4000, height: 3000 })
    const context = canvas.getContext('2d') as CanvasRenderingContext2D
    const image = context.createImageData(4000, 3000)
    // A sky with the grain of a small sensor.
    for (let i = 0; i < image.data.length; i += 4) {
      const light = i / 400_000 + Math.random() * 32
      image.data[i] = 40 + light
      image.data[i + 1] = 100 + light
      image.data[i + 2] = 200 + light / 3
      image.data[i + 3] = 255
    }
    context.putImageData(image, 0, 0)
    return canvas.toDataURL('image/jpeg', 0.92).split(',')[1]
  })
  const jpeg = Buffer.from(base64, 'base64')
  const buffer = Buffer.concat([jpeg.subarray(0, 2), Buffer.from(HELD_UPRIGHT, 'hex'), jpeg.subarray(2)])
  return { name, mimeType: 'image/jpeg', buffer }
}

/** Adds files on the compose page. Paths carry what is over 50 MB. */
export async function addMedia(page: Page, kind: '写真' | '動画', files: TestFile[] | string[]): Promise<void> {
  await topPage(page).getByTestId('add-media').click()
  await pickFiles(page, sheet(page).getByRole('button', { name: kind, exact: true }), files)
}
