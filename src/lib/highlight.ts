/** The text in pieces, with each place marked where the typed words stand, in capitals or not. */
export function getHighlightSegments(text: string, typed: string): { text: string; marked: boolean }[] {
  const literal = typed.trim().replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
  const pieces = literal ? text.split(new RegExp(`(${literal})`, 'i')) : [text]
  return pieces.map((text, i) => ({ text, marked: i % 2 === 1 })).filter(({ text }) => text)
}
