export const splitTags = (text: string): string[] => text.split(/\s+/).filter(Boolean)

/** Puts the marker around the selected text, line by line since marks end with their line; else a pair at the caret. */
export function wrapSelection(text: string, start: number, end: number, marker: string) {
  const selected = text.slice(start, end)
  const blank = !selected.trim()
  const wrapped = blank ? selected + marker + marker : selected.replace(/\S(.*\S)?/g, (line) => marker + line + marker)
  return {
    text: text.slice(0, start) + wrapped + text.slice(end),
    caret: start + wrapped.length - (blank ? marker.length : 0),
  }
}
