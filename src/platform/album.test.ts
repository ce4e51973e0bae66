import { expect, it, vi } from 'vitest'
import { saveImage } from './album'

it("leaves a picture to the user on an iPhone's home screen, which downloads nothing", async () => {
  vi.stubGlobal('navigator', { userAgent: 'Mozilla/5.0 (iPhone) AppleWebKit/605.1.15 Mobile/15E148', standalone: true })
  expect(await saveImage('data:image/png,', 'poster.png')).toBe('leftToUser')
})
