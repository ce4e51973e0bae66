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

/** Degrees, minutes and seconds, as a photo says where it was taken. */
export const LATITUDE = '000000230000000100000027000000010000001e00000001'

/** The Exif segment that says "turn a quarter to the right", and the place. */
const EXIF = [
  'ffe100584578696600004d4d002a00000008',
  '000201120003000000010006000088250004000000010000002600000000',
  `000100020005000000030000003800000000${LATITUDE}`,
].join('')

/** As a phone's camera takes them: to be shown upright. With 4000 by 3000 pixels it has some 5 MB. */
export async function cameraPhoto(page: Page, name = 'IMG_0001.JPG', width = 4000): Promise<TestFile> {
  const base64 = await page.evaluate((width) => {
    const height = width * 0.75
    const canvas = Object.assign(document.createElement('canvas'), { width, height })
    const context = canvas.getContext('2d') as CanvasRenderingContext2D
    const image = context.createImageData(width, height)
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
  }, width)
  const jpeg = Buffer.from(base64, 'base64')
  const buffer = Buffer.concat([jpeg.subarray(0, 2), Buffer.from(EXIF, 'hex'), jpeg.subarray(2)])
  return { name, mimeType: 'image/jpeg', buffer }
}

/** Adds files on the compose page. Paths carry what is over 50 MB. */
export async function addMedia(page: Page, kind: '写真' | '動画', files: TestFile[] | string[]): Promise<void> {
  await topPage(page).getByTestId('add-media').click()
  await pickFiles(page, sheet(page).getByRole('button', { name: kind, exact: true }), files)
}
