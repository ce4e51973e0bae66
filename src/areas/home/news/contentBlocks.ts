// An article's HTML as texts and pictures. It comes from other people's sites: it is cut as a string, so that nothing
// in it loads, and in one pass, as a search for whole tags would take minutes over a text full of "<".

import { oss } from '@/app/pictureUrls'
import { decodeEntities, withoutHiddenText } from '@/lib/plainText'

export type NewsContentBlock = { type: 'text'; text: string } | { type: 'image'; src: string }

const PICTURE_WIDTH = 800
const LINE_END = /^<(br\s*\/?|\/(p|div|li|h[1-6]))$/i

function cleanText(text: string): string {
  const lines = decodeEntities(text)
    .replaceAll('\u00a0', ' ')
    .split(/[\r\n]/)
  return lines
    .map((line) => line.trim())
    .filter(Boolean)
    .join('\n')
}

function formatImageSource(written: string): string {
  const src = decodeEntities(written)
  if (/^(data:image\/|https?:\/\/)/i.test(src)) return src
  return src.startsWith('//') ? `https:${src}` : oss(src, PICTURE_WIDTH, 0)
}

/** The last one: a picture that loads lazily has a placeholder in `src` and itself in `data-src`. */
const sourceOf = (tag: string) => [...tag.matchAll(/src=['"]?([^'"\s]+)/gi)].at(-1)?.[1]

/** What stays of a piece that ends before a ">". */
function withoutTag(piece: string): string {
  const last = piece.lastIndexOf('<')
  if (last < 0) return `${piece}>`
  return LINE_END.test(piece.slice(last)) ? `${piece.slice(0, last)}\n` : piece.slice(0, piece.indexOf('<'))
}

export function contentBlocksOf(html: string): NewsContentBlock[] {
  const blocks: NewsContentBlock[] = []
  const pieces = withoutHiddenText(html).split('>')
  const rest = pieces.pop() ?? ''
  let pending = ''

  function endText(tail: string): void {
    const text = cleanText(pending + tail)
    if (text) blocks.push({ type: 'text', text })
    pending = ''
  }

  for (const piece of pieces) {
    const start = piece.search(/<img/i)
    const source = start >= 0 && sourceOf(piece.slice(start))
    if (source) {
      endText(piece.slice(0, start))
      blocks.push({ type: 'image', src: formatImageSource(source) })
    } else pending += withoutTag(piece)
  }
  endText(rest)
  return blocks
}
