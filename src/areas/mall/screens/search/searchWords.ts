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
