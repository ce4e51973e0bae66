// The light markup of posts and comments as HTML: links, **bold**, *slanted* and line breaks. Show it with `RichText`.

import { escapeHtml, plainText, trimEndOf } from '@/lib/plainText'

const link = /https?:\/\/(?:(?!\*\*)[^\s<>"'，。、；！？])+/g
const TRAILING = ')）.,，。;；:!?？'

export const BOLD = /\*\*([^*\r\n]+)\*\*/g
export const SLANTED = /\*([^*\r\n]+)\*/g

/** For an excerpt: one line, without tags and without the stars of the marks. `gap` takes the place of a tag. */
export const plainPostText = (text: string, gap = ''): string =>
  plainText(text.replace(BOLD, '$1').replace(SLANTED, '$1'), gap)

export function parsePostContent(text: unknown): string {
  const anchors: string[] = []
  // Links stand aside while the marks are read, so that no mark gets into an address.
  const marked = escapeHtml(
    String(text ?? '')
      .replace(/[\uE000\uE001]/g, '')
      .replace(link, (found) => {
        const url = trimEndOf(found, TRAILING)
        const address = escapeHtml(url)
        anchors.push(`<a href="${address}" class="post-link">${address}</a>`)
        return `\uE000${anchors.length - 1}\uE001${found.slice(url.length)}`
      }),
  )
  return marked
    .replace(BOLD, '<strong>$1</strong>')
    .replace(SLANTED, '<em>$1</em>')
    .replace(/\r\n|\r|\n/g, '<br>')
    .replace(/\uE000(\d+)\uE001/g, (_, index) => anchors[index])
}
