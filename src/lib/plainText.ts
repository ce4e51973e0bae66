const TAG = /<[a-z/!?]/i

/**
 * Text without its tags, on one line: "<b>" is one, "<new>" in another script and "a < b" are none. In one pass, as a
 * search for pairs would take minutes over a text full of "<".
 */
export function plainText(value: unknown, gap = ''): string {
  const parts = String(value ?? '').split('>')
  const rest = parts.pop() ?? ''
  const kept = parts.map((part) => {
    const start = part.search(TAG)
    return start < 0 ? `${part}>` : part.slice(0, start) + gap
  })
  return (kept.join('') + rest).replace(/\s+/g, ' ').trim()
}

/** HTML without its styles, scripts and comments, whose text is not for readers. In one pass, like `plainText`. */
export function withoutHiddenText(html: string): string {
  const opening = /<(?:!--|(style|script)\b)/gi
  let kept = ''
  let done = 0
  for (let found = opening.exec(html); found; found = opening.exec(html)) {
    kept += html.slice(done, found.index)
    const closing = found[1] ? /<\/(?:style|script)\b[^<>]*>/gi : /-->/g
    closing.lastIndex = opening.lastIndex
    // One that never ends hides all the rest, as in a browser.
    if (!closing.exec(html)) return kept
    done = closing.lastIndex
    opening.lastIndex = done
  }
  return kept + html.slice(done)
}

/** "&amp;", "&#8217;" and their like as the letters that they mean, also where a feed has escaped them twice. */
export function decodeEntities(text: string): string {
  if (!/&[#a-z]/i.test(text)) return text
  const reader = document.createElement('textarea')
  // It takes no markup but its own end.
  const once = (escaped: string) => {
    reader.innerHTML = escaped.replaceAll('<', '&lt;')
    return reader.value
  }
  return once(once(text.replace(/&nbsp;/gi, ' ')))
}

/** `plainText` for what an editor has written: each tag is a blank, and what is escaped is read. */
export const plainWords = (html: string): string =>
  decodeEntities(plainText(withoutHiddenText(html), ' '))
    .replace(/\s+/g, ' ')
    .trim()

let segmenter: Intl.Segmenter | undefined

/** The letters that a reader sees: a flag is one, and so is a Nepali letter with its signs. */
export function lettersOf(text: string): string[] {
  if (!Intl.Segmenter) return [...text]
  // The first one takes a phone a tenth of a second.
  segmenter ??= new Intl.Segmenter()
  return Array.from(segmenter.segment(text), ({ segment }) => segment)
}

/** A sign goes with the letter before it, and so does a Nepali letter after a half one. */
const JOINED = /^.\p{M}$|^\u094d[\u0915-\u0939]$/u
/** Emoji, unseen signs, parts of Korean syllables, and the signs of scripts that none of our languages has. */
const UNCLEAR =
  /(?![\u0900-\u0963])\p{M}|[\p{C}\u{10000}-\u{10ffff}\u0d4e\u0e33\u0eb3\u1100-\u11ff\ua960-\ua97f\uff9e\uff9f]/u

/** Whether a letter ends at this place. Undefined where only the segmenter can tell. */
function endsAt(text: string, place: number): boolean | undefined {
  const neighbours = text.slice(place - 1, place + 1)
  return UNCLEAR.test(neighbours) ? undefined : !JOINED.test(neighbours)
}

/** No letter is longer than this. */
const LONGEST_LETTER = 50

export function firstLetterOf(text: string): string {
  let end = 1
  while (endsAt(text, end) === false) end += 1
  return endsAt(text, end) ? text.slice(0, end) : (lettersOf(text.slice(0, LONGEST_LETTER)).at(0) ?? '')
}

/** The beginning of a text, as many whole letters as fit into `length` units. */
export function sliceText(text: string, length: number): string {
  if (text.length <= length) return text
  let end = length
  while (endsAt(text, end) === false) end -= 1
  if (endsAt(text, end)) return text.slice(0, end)
  end = 0
  for (const letter of lettersOf(text.slice(0, length + LONGEST_LETTER))) {
    if (end + letter.length > length) break
    end += letter.length
  }
  return text.slice(0, end)
}

export const cutText = (text: string, length: number, end = '…'): string =>
  text.length > length ? sliceText(text, length) + end : text

/** The text up to the last letter that is none of these. A pattern would try the whole row of them from each on. */
export function trimEndOf(text: string, letters: string): string {
  let end = text.length
  while (end > 0 && letters.includes(text[end - 1])) end -= 1
  return text.slice(0, end)
}

const ENTITIES: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' }

export const escapeHtml = (text: string): string => text.replace(/[&<>"']/g, (letter) => ENTITIES[letter])
