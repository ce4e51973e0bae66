// The light markup of posts and comments as HTML: links, **bold**, *slanted* and line breaks. Show it with `RichText`.

import { addressPattern, trimAddress } from '@/areas/forum/links/linkSegments'
import { escapeHtml, plainText } from '@/lib/plainText'

const link = new RegExp(String.raw`https?:\/\/${addressPattern(String.raw`(?!\*\*)`)}`, 'g')

const BOLD = /\*\*([^*\r\n]+)\*\*/g
const SLANTED = /\*([^*\r\n]+)\*/g
/** "80*40*120cm", "2 * 3 * 4", "(*^^*)": such a star is no mark, and stands aside while the marks are read. */
const LOOSE_STAR =
  /(?:[\p{Script=Latin}\p{N}]\*(?=[\p{Script=Latin}\p{N}])|\s\*(?=\s)|[(（]\*(?=[^\p{L}\p{N}*])|[^\p{L}\p{M}\p{N}*!?.。！？]\*(?=[)）]))/gu
const STAR = '\uE003'

/** Puts patterns such as "<b>$1</b>" in the place of the marks. */
export const replaceMarks = (text: string, bold: string, slanted: string): string =>
  text
    .replace(LOOSE_STAR, (found) => found.slice(0, -1) + STAR)
    .replace(BOLD, bold)
    .replace(SLANTED, slanted)
    .replaceAll(STAR, '*')

/** For an excerpt: one line, without tags and without the stars of the marks. `gap` takes the place of a tag. */
export const plainPostText = (text: string, gap = ''): string => plainText(replaceMarks(text, '$1', '$1'), gap)

export function parsePostContent(text: unknown): string {
  const anchors: string[] = []
  // Links stand aside while the marks are read, so that no mark gets into an address.
  const marked = escapeHtml(
    String(text ?? '')
      .replace(/[\uE000\uE001\uE003]/g, '')
      .replace(link, (found) => {
        const url = trimAddress(found)
        const address = escapeHtml(url)
        anchors.push(`<a href="${address}" class="post-link">${address}</a>`)
        return `\uE000${anchors.length - 1}\uE001${found.slice(url.length)}`
      }),
  )
  return replaceMarks(marked, '<strong>$1</strong>', '<em>$1</em>')
    .replace(/\r\n|\r|\n/g, '<br>')
    .replace(/\uE000(\d+)\uE001/g, (_, index) => anchors[index])
}
