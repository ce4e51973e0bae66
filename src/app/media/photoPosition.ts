// Where a photo was taken: its Exif block says so, and sometimes a copy written as XML. Both are emptied in place, so that
// all else that the file says of itself, such as which side is up, stays readable.

/** The start of an Exif block, as JPEG, WebP, HEIC and PNG files mark it. */
const EXIF_BLOCK = /(?:Exif\0\0|EXIF.{4}|eXIf)(?:II\*\0|MM\0\*)/gs
/** `exif:GPSLatitude="35,39.5N"` and `<exif:GPSLatitude>35,39.5N<` */
const XML_POSITION = /(:GPS\w+(?:=["']|>))([^"'<]+)/g

const POSITION_TAG = 0x8825
const ENTRY_SIZE = 12
/** By the type of an entry. */
const VALUE_SIZES = [0, 1, 1, 2, 4, 8, 1, 1, 2, 4, 8, 4, 8]

/** Takes the entry that leads to the position out of the block's first list, and wipes what it leads to. */
function clearExifPosition(block: Uint8Array): boolean {
  const view = new DataView(block.buffer, block.byteOffset)
  const littleEndian = block[0] === 'I'.charCodeAt(0)
  const short = (at: number) => view.getUint16(at, littleEndian)
  const long = (at: number) => view.getUint32(at, littleEndian)
  const entriesOf = (list: number) => Array.from({ length: short(list) }, (_, i) => list + 2 + i * ENTRY_SIZE)

  const list = long(4)
  const entries = entriesOf(list)
  const entry = entries.find((at) => short(at) === POSITION_TAG)
  if (entry === undefined) return false
  const position = long(entry + 8)
  for (const at of entriesOf(position)) {
    const size = (VALUE_SIZES[short(at + 2)] ?? 0) * long(at + 4)
    if (size > 4) block.fill(0, long(at + 8), long(at + 8) + size)
    block.fill(0, at, at + ENTRY_SIZE)
  }
  // The address of the next list follows the entries.
  block.copyWithin(entry, entry + ENTRY_SIZE, list + 2 + entries.length * ENTRY_SIZE + 4)
  view.setUint16(list, entries.length - 1, littleEndian)
  return true
}

/** False when the file's bytes hold no position, and are unchanged. */
export function clearPosition(bytes: Uint8Array): boolean {
  const text = new TextDecoder('latin1').decode(bytes)
  let found = false
  for (const { 0: start, index } of text.matchAll(EXIF_BLOCK))
    found = clearExifPosition(bytes.subarray(index + start.length - 4)) || found
  for (const { 1: name, 2: value, index } of text.matchAll(XML_POSITION)) {
    const from = index + name.length
    bytes.fill(' '.charCodeAt(0), from, from + value.length)
    found = true
  }
  return found
}
