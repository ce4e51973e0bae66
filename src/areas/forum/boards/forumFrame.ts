// What stands around every list of posts: the boards, and the announcement pinned above them. They are the same on all
// pages and are kept while the app runs, so that a page which is opened again stands at once.

import { shallowRef } from 'vue'
import { fetchPinnedPost, fetchTickerPost } from '@/areas/forum/posts/api'
import type { ForumPost } from '@/areas/forum/posts/forumPost'
import { useLatestRequest } from '@/composables/useLatestRequest'
import type { Id } from '@/lib/fields'
import { type ForumHomePreview, fetchBoards } from './api'
import type { ForumBoard } from './forumBoard'

/** Undefined until the server has named them. */
export const forumBoards = shallowRef<readonly ForumBoard[]>()
export const pinnedPost = shallowRef<ForumPost>()
/** The boards and regions with their sizes, as the forum home shows them. */
export const homePreview = shallowRef<ForumHomePreview>()

export async function loadForumBoards(): Promise<void> {
  const result = await fetchBoards()
  if (result.ok) forumBoards.value = result.data
}

/** Brings a saved change to the boards that are kept here. */
export function updateKeptBoard(id: Id, changes: Partial<ForumBoard>): void {
  const changed = (board: ForumBoard) => (board.id === id ? { ...board, ...changes } : board)
  forumBoards.value = forumBoards.value?.map(changed)
  homePreview.value &&= { ...homePreview.value, boards: homePreview.value.boards.map(changed) }
}

const latest = useLatestRequest()

export async function loadPinnedPost(): Promise<void> {
  const isStale = latest.start()
  const result = await fetchPinnedPost()
  if (isStale()) return
  if (result.ok) pinnedPost.value = result.data
  else if (result.why !== 'withheld') pinnedPost.value = undefined
}

/** Above a post a failure changes nothing. */
export async function loadTopPostForTicker(): Promise<void> {
  const result = await latest.send(fetchTickerPost)
  if (result?.ok) pinnedPost.value = result.data
}
