// A post's body as it is drawn: links and floor references, and the **bold** and *slanted* of the compose page's preview.

import { type ForumTextSegment, getLinkSegments } from '@/areas/forum/links/floorSegments'
import { replaceMarks } from '@/areas/forum/posts/postContent'

type BodySegment = ForumTextSegment & { bold: boolean; slanted: boolean }

// Private characters stand for links and marks while the text is searched.
const [HELD, BOLD_MARK, SLANT_MARK] = ['\uE000', '\uE001', '\uE002']
const PRIVATE = /([\uE000-\uE003])/g

export function bodySegments(body: string): BodySegment[] {
  // An address ends before "**".
  const segments = body
    .replace(PRIVATE, '')
    .split(/(\*\*)/)
    .flatMap(getLinkSegments)
  const held = segments.filter(({ type }) => type !== 'text')
  const written = segments.map(({ type, text }) => (type === 'text' ? text : HELD)).join('')
  const marked = replaceMarks(written, `${BOLD_MARK}$1${BOLD_MARK}`, `${SLANT_MARK}$1${SLANT_MARK}`)

  const style = { bold: false, slanted: false }
  let next = 0
  return marked.split(PRIVATE).flatMap((text) => {
    if (text === BOLD_MARK) style.bold = !style.bold
    else if (text === SLANT_MARK) style.slanted = !style.slanted
    else if (text) return [{ ...(text === HELD ? held[next++] : { type: 'text' as const, text }), ...style }]
    return []
  })
}
