/*
 * Checks that a position vanishes from a photo's bytes, Exif and XML alike, while the file keeps
 * its length and its other entries.
 */
import { expect, test } from 'vitest'
import { withoutPosition } from './prepareImage'

const UPRIGHT = '120103000100000006000000'
const LATITUDE = '230000000100000027000000010000001e00000001000000'
const EXIF = [
  '49492a0008000000',
  `0200${UPRIGHT}25880400010000002600000000000000`,
  `010002000500030000003800000000000000${LATITUDE}`,
].join('')

const fileOf = (...parts: BlobPart[]) => new File(parts, 'photo.webp', { type: 'image/webp' })
const hexOf = async (file: File) => Buffer.from(await file.arrayBuffer()).toString('hex')

test('a photo loses its position, and stays upright', async () => {
  const photo = fileOf('RIFF....WEBPEXIF\x50\0\0\0', Buffer.from(EXIF, 'hex'), 'pixels')
  const sent = await withoutPosition(photo)
  expect(sent).toMatchObject({ name: photo.name, type: photo.type, size: photo.size })
  // The list now counts one entry, and the address of the next list has moved up right behind it.
  expect(await hexOf(sent)).toContain(`0100${UPRIGHT}00000000`)
  expect(await hexOf(sent)).not.toContain(LATITUDE)
})

// Eight characters give way to eight spaces, so nothing after them shifts.
test.each([
  [`<a exif:GPSLatitude="35,39.5N" b="1"/>`, `<a exif:GPSLatitude="        " b="1"/>`],
  [`<exif:GPSLatitude>35,39.5N</exif:GPSLatitude>`, `<exif:GPSLatitude>        </exif:GPSLatitude>`],
])('the XML %s becomes %s', async (xml, expected) => {
  expect(await (await withoutPosition(fileOf(xml))).text()).toBe(expected)
})

test('a picture without a position is sent as it is', async () => {
  // The block's marker matches, but ` cut` is read as the list's address, which points far past
  // the end; the same file object must come back all the same.
  const picture = fileOf('Exif\0\0II*\0 cut off')
  expect(await withoutPosition(picture)).toBe(picture)
})
