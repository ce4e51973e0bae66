// One cache for all open lists. It is written to the phone's store when the app goes to the background: writing a long
// list takes long enough to be felt while scrolling.

import { shallowReactive } from 'vue'
import { onAppHide } from '@/platform/appState'
import { type PostListCacheEntry, unpackEntry } from './postListCache'
import { storedPostLists } from './stored'
import { forumChangeCount, forumChangedAt } from './useForumChanges'
import { followPostReactions } from './usePostReactions'

const entries = new Map<string, PostListCacheEntry>()
/** The state of the forum that the entries belong to; a later one drops them. */
let readAt = -1
let unsaved = false

function allEntries(): Map<string, PostListCacheEntry> {
  if (readAt === forumChangeCount()) return entries
  readAt = forumChangeCount()
  unsaved = false
  entries.clear()
  for (const [key, value] of Object.entries(storedPostLists.read() ?? {})) {
    const entry = unpackEntry(value)
    if (entry) entries.set(key, { ...entry, posts: entry.posts.map((post) => shallowReactive(post)) })
  }
  return entries
}

onAppHide(() => {
  const current = allEntries()
  if (!unsaved) return
  unsaved = false
  storedPostLists.write(Object.fromEntries(current))
})

followPostReactions(() => {
  const posts = [...allEntries().values()].flatMap(({ posts }) => posts)
  unsaved = true
  return posts
})

export const readPostList = (key: string): PostListCacheEntry | undefined => allEntries().get(key)

/** The rows stay the list's own, so that later likes and translations are kept along. */
export function cachePostList(key: string, entry: PostListCacheEntry): void {
  if (entry.updatedAt < forumChangedAt()) return
  allEntries().set(key, entry)
  unsaved = true
}

/** Where the reader left a list; says nothing of its age. */
export function cacheScrollTop(key: string, scrollTop: number): void {
  const entry = allEntries().get(key)
  if (!entry) return
  entry.scrollTop = scrollTop
  unsaved = true
}
