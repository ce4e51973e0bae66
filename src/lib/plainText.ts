/** Text without its tags, on one line. In one pass, as a search for pairs would take minutes over a text full of "<". */
export function plainText(value: unknown, gap = ''): string {
  const parts = String(value ?? '').split('>')
  const rest = parts.pop() ?? ''
  const kept = parts.map((part) => {
    const start = part.indexOf('<')
    return start < 0 ? `${part}>` : part.slice(0, start) + gap
  })
  return (kept.join('') + rest).replace(/\s+/g, ' ').trim()
}

/** The same for what an editor has written: each tag and each "&nbsp;" is a blank. */
export const plainWords = (html: string): string => plainText(html.replace(/&nbsp;/gi, ' '), ' ')

/** The first `length` units of a text, but never half an emoji. */
export const sliceText = (text: string, length: number): string => text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '')

/** Japanese and Chinese have no spaces between words, and may be cut anywhere. */
const UNSPACED = /[\u3000-\u9fff\uff00-\uffef]/

/** The beginning of a text. It ends between words, unless that would cost most of it. */
export function cutText(text: string, length: number, end = '…'): string {
  if (text.length <= length) return text
  const cut = text.slice(0, length)
  const lastWord = text.slice(0, length + 1).search(/[,;:]?\s\S*$/)
  if (lastWord > length / 3 && !UNSPACED.test(cut.slice(lastWord))) return cut.slice(0, lastWord) + end
  return sliceText(text, length) + end
}

/** The text up to the last letter that is none of these. A pattern would try the whole row of them from each on. */
export function trimEndOf(text: string, letters: string): string {
  let end = text.length
  while (end > 0 && letters.includes(text[end - 1])) end -= 1
  return text.slice(0, end)
}

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

export const escapeHtml = (text: string): string => text.replace(/[&<>"']/g, (letter) => ENTITIES[letter])
