import { listOf, numberOf, recordOf, textOf } from '@/lib/fields'
import { stored } from '@/platform/storage'
import { useUserStore } from '@/stores/user'
import type { UnnamedKey } from '@/stores/usersKeys'

interface SearchHistoryEntry {
  keywords: string
  /** Who searched, unless it was a guest. No other account of this device gets to see it. */
  userId?: number
}

const entryOf = (keywords: string, userId: number): SearchHistoryEntry => (userId ? { keywords, userId } : { keywords })

const searchHistory = stored<SearchHistoryEntry[]>('search:history' satisfies UnnamedKey, [], {
  read: (value) =>
    listOf(value)
      .map(recordOf)
      .map(({ keywords, userId }) => entryOf(textOf(keywords), numberOf(userId)))
      .filter(({ keywords }) => keywords),
})

const isOwn = ({ userId }: SearchHistoryEntry) => !userId || userId === useUserStore().id

/** The newest first, each text once. */
export const readHistory = (): SearchHistoryEntry[] =>
  searchHistory
    .read()
    .filter(isOwn)
    .filter(({ keywords }, i, own) => own.findIndex((entry) => entry.keywords === keywords) === i)

export function setHistory(keywords: string): SearchHistoryEntry[] {
  const others = searchHistory.read().filter((entry) => entry.keywords !== keywords || !isOwn(entry))
  searchHistory.write([entryOf(keywords, useUserStore().id), ...others])
  return readHistory()
}
