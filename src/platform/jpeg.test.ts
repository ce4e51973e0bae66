import { expect, test, vi } from 'vitest'
import { drawJpeg } from './jpeg'

test.each([
  ['a photo', 4000, 3000, '1920 x 1440'],
  ['a phone’s screen', 1170, 2532, '887 x 1920'],
  ['a long screenshot', 1170, 20_000, '464 x 7938'],
  ['a small picture', 90, 600, '90 x 600'],
])('%s of %i by %i pixels becomes one of %s', async (_what, width, height, drawn) => {
  class Canvas {
    constructor(
      public width: number,
      public height: number,
    ) {}
    getContext = () => ({ fillRect() {}, drawImage() {} })
    convertToBlob = async () => new Blob([`${this.width} x ${this.height}`])
  }
  vi.stubGlobal('OffscreenCanvas', Canvas)
  const jpeg = await drawJpeg({} as CanvasImageSource, width, height, { quality: 76, longSide: 1920 })
  expect(await jpeg.text()).toBe(drawn)
})
