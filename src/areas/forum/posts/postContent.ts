// The light markup of posts and comments as HTML: links, **bold**, *slanted* and line breaks. Show it with `RichText`.

import { addressPattern, trimAddress } from '@/areas/forum/links/linkSegments'
import { escapeHtml, plainText } from '@/lib/plainText'

const link = new RegExp(String.raw`https?:\/\/${addressPattern(String.raw`(?!\*\*)`)}`, 'g')

const BOLD = /\*\*([^*\r\n]+)\*\*/g
/** Its stars touch the words: in "5,000円 *税込 8,000円 *税別" and "名前* 電話*" they only point. */
const SLANTED = /\*([^*\s](?:[^*\r\n]*[^*\s])?)\*/g
/** "500円*3袋 800円*2本", "幅60cm*奥行40cm*高さ30cm": stars in a row that stand before numbers multiply. */
const TIMES = /(?:\*(?:[縦横幅奥高長长宽寬厚深세높폭깊]\p{L}{0,2})?\p{N}[^*\r\n]*){2,}/gu
/** "80*40*120cm", "2 * 3 * 4", "(*^^*)", "090-****-1234": such a star is no mark, and stands aside while the marks are read. */
const LOOSE_STAR =
  /(?:[\p{Script=Latin}\p{N}]\*(?=[\p{Script=Latin}\p{N}])|\p{N}\*{2,}(?=\p{N})|(?<![^\s\p{N}-])\*{4,}(?![^\s\p{N}-])|\s\*(?=\s)|[(（]\*(?=[^\p{L}\p{N}*])|[^\p{L}\p{M}\p{N}*!?.。！？]\*(?=[)）]))/gu
const STAR = '\uE003'
const standAside = (found: string) => found.replaceAll('*', STAR)

/** Puts patterns such as "<b>$1</b>" in the place of the marks. */
export const replaceMarks = (text: string, bold: string, slanted: string): string =>
  text
    .replace(TIMES, standAside)
    .replace(LOOSE_STAR, standAside)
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
