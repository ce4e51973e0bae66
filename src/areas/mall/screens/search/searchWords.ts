import { listOf, recordOf, textOf } from '@/lib/fields'
import { stored } from '@/platform/storage'

interface SearchHistoryEntry {
  keywords: string
}

/** The newest first, each text once. */
export const searchHistory = stored<SearchHistoryEntry[]>('search:history', [], {
  read: (value) =>
    listOf(value)
      .map((entry) => ({ keywords: textOf(recordOf(entry).keywords) }))
      .filter(({ keywords }) => keywords),
})

export function setHistory(keywords: string): SearchHistoryEntry[] {
  const history = [{ keywords }, ...searchHistory.read().filter((entry) => entry.keywords !== keywords)]
  searchHistory.write(history)
  return history
}

/** The text in pieces, with each place marked where the typed words stand, in capitals or not. */
export function getHighlightSegments(text: string, typed: string): { text: string; marked: boolean }[] {
  const literal = typed.trim().replace(/[.*+?^${}()|[\]\\]/g, '\\$&')
  const pieces = literal ? text.split(new RegExp(`(${literal})`, 'i')) : [text]
  return pieces.map((text, i) => ({ text, marked: i % 2 === 1 })).filter(({ text }) => text)
}
