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

/** The beginning of a text, with no half character at its end. */
export function cutText(text: string, length: number, end = '…'): string {
  if (text.length <= length) return text
  const cut = text.slice(0, length)
  return (/[\uD800-\uDBFF]$/.test(cut) ? cut.slice(0, -1) : cut) + end
}
