import { useDynamicTexts } from '@/composables/useDynamicTexts'
import type { ForumBoard } from './forumBoard'
import { forumBoardKey, normalizeForumBoardIntro, normalizeForumBoardName } from './forumNames'

/** Names and introductions of boards in the reader's language: ours where a board is well known, else translated. */
export function useBoardTexts(boards: () => readonly ForumBoard[]) {
  const translated = useDynamicTexts(
    () =>
      boards().flatMap(({ name, intro }) => [
        forumBoardKey(name) ? '' : name,
        normalizeForumBoardIntro(name, intro) === intro ? intro : '',
      ]),
    'forum-category',
  )
  return {
    boardName: ({ name }: ForumBoard) => translated(normalizeForumBoardName(name)),
    boardIntro: ({ name, intro }: ForumBoard) => translated(normalizeForumBoardIntro(name, intro)),
  }
}
