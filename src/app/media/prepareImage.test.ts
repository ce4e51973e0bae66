/*
 * Checks which pictures are recompressed, how many passes they take and what happens when a pass
 * fails or hangs. The compressor is replaced by one that hands out sizes in turn and appends its
 * settings to the name, so the final name tells the whole path.
 */
import { afterEach, expect, test, vi } from 'vitest'
import * as media from '@/platform/media'
import { prepareAvatarUploadImage, prepareForumUploadImage, shrinkPickedImage } from './prepareImage'

const fileOf = (name: string, kib: number, type = '') => ({ name, type, size: kib * 1024 }) as File
afterEach(() => {
  vi.restoreAllMocks()
  vi.useRealTimers()
})

/** Each pass gives the next size; past the last one it fails. The name tells the passes. */
function passesGive(sizes: number[]): void {
  // A copy, since `shift` would otherwise empty the table's array.
  const left = [...sizes]
  vi.spyOn(media, 'compressToJpeg').mockImplementation(async ({ name }, { quality, longSide }) => {
    const size = left.shift()
    if (!size) throw new Error('undecodable')
    // `76@1920 56@1600` shows two passes, the second working on the first one's output.
    return fileOf(`${name} ${quality}@${longSide}`, size)
  })
}

// For the forum 1536 KiB is accepted, while 1600 after the second pass is an error. An avatar
// whose later pass fails keeps the 200 KiB one, and a picked image that can't be decoded comes
// back as the original.
test.each([
  [prepareForumUploadImage, fileOf('a.JPG', 1024), [], 'a.JPG'],
  [prepareForumUploadImage, fileOf('a', 900, 'image/webp'), [], 'a'],
  [prepareForumUploadImage, fileOf('a.heic', 900, 'image/jpeg'), [300], 'a.heic 76@1920'],
  [prepareForumUploadImage, fileOf('a.jpg', 3000), [1536], 'a.jpg 76@1920'],
  [prepareForumUploadImage, fileOf('a.jpg', 3000), [1800, 900], 'a.jpg 76@1920 56@1600'],
  [prepareForumUploadImage, fileOf('a.jpg', 3000), [1800, 1600], 'compressed image is still too large'],
  [prepareForumUploadImage, fileOf('a.GIF', 1400), [], 'a.GIF'],
  [prepareForumUploadImage, fileOf('a.gif', 1600), [], 'animated image is too large'],
  [prepareAvatarUploadImage, fileOf('a.jpg', 20), [5], 'a.jpg 82@128'],
  [prepareAvatarUploadImage, fileOf('a.jpg', 900), [200], 'a.jpg 82@128'],
  [prepareAvatarUploadImage, fileOf('a.jpg', 900), [200, 190, 180], 'a.jpg 82@128 64@128 48@128'],
  [shrinkPickedImage, fileOf('a.png', 3000), [400], 'a.png 76@1920'],
  [shrinkPickedImage, fileOf('a.png', 3000), [], 'a.png'],
  [shrinkPickedImage, fileOf('a.heic', 900), [400], 'a.heic 76@1920'],
  [shrinkPickedImage, fileOf('a.gif', 3000), [400], 'a.gif'],
])('case %#', async (prepare, file, sizes, expected) => {
  passesGive(sizes)
  expect(
    await prepare(file).then(
      ({ name }) => name,
      ({ message }) => message,
    ),
  ).toBe(expected)
})

test('a pass that hangs fails after 15 s', async () => {
  // Must come before the call, or its 15 s timer would be a real one.
  vi.useFakeTimers()
  vi.spyOn(media, 'compressToJpeg').mockReturnValue(new Promise(() => {}))
  // The expectation is attached before the clock moves, so that the rejection already has a
  // handler.
  const failing = expect(prepareForumUploadImage(fileOf('a.jpg', 3000))).rejects.toThrow('image compression timeout')
  await vi.advanceTimersByTimeAsync(15_000)
  await failing
})
