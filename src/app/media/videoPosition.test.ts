import { expect, test } from 'vitest'
import { withoutVideoPosition } from './videoPosition'

const PLACE = '+35.6895+139.6917/'

/** A box of an MP4 file; a large one has its size in 64 bits. */
function box(name: string, content = '', large = false): string {
  const head = Buffer.alloc(large ? 16 : 8)
  head.writeUInt32BE(large ? 1 : 8 + content.length)
  head.write(name, 4)
  if (large) head.writeUInt32BE(16 + content.length, 12)
  return head.toString('latin1') + content
}

const openEnded = (text: string) => `\0\0\0\0${text.slice(4)}`
const fileOf = (text: string) => new File([Buffer.from(text, 'latin1')], 'clip.mov', { type: 'video/quicktime' })
const pixels = box('mdat', `pixels ${PLACE}`, true)

/** The film's box, with notes in every place. */
const film = (notes: (name: string, large?: boolean) => string) =>
  box('moov', box('mvhd', 'length') + box('trak', box('tkhd', 'upright') + notes('udta')) + notes('meta', true))
const filmed = film((name, large) => box(name, PLACE, large))
const silent = film((_, large) => box('free', '\0'.repeat(PLACE.length), large))

test.each([
  [box('ftyp', 'qt') + filmed + pixels, box('ftyp', 'qt') + silent + pixels],
  [pixels + openEnded(filmed), pixels + openEnded(silent)],
])('a video loses its position, and nothing moves: case %#', async (before, after) => {
  const sent = await withoutVideoPosition(fileOf(before))
  expect(sent).toMatchObject({ name: 'clip.mov', type: 'video/quicktime' })
  expect(Buffer.from(await sent.arrayBuffer()).toString('latin1')).toBe(after)
})

test.each([
  ['without notes', box('ftyp') + box('moov', box('mvhd')) + pixels],
  ['of another kind', `\x1aE\xdf\xa3 webm ${filmed}`],
  ['that is cut off', (pixels + filmed).slice(0, -9)],
  ['that ends in a head', '\0\0\0\x01moov\0'],
  ['that is empty', ''],
])('a file %s is sent as it is', async (_, text) => {
  const file = fileOf(text)
  expect(await withoutVideoPosition(file)).toBe(file)
})
