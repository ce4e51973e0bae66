import { useDynamicTexts } from '@/composables/useDynamicTexts'
import type { ForumBoard } from './forumBoard'
import { forumBoardKey, normalizeForumBoardIntro, normalizeForumBoardName } from './forumNames'

/** Names of boards in the reader's language: ours where a board is well known, else translated. */
export function useBoardNames(names: () => readonly (string | undefined)[]): (name: string) => string {
  const translated = useDynamicTexts(
    () => names().flatMap((name) => (name && !forumBoardKey(name) ? [name] : [])),
    'forum-category',
  )
  return (name) => translated(normalizeForumBoardName(name))
}

/** The same for whole boards, whose introductions go along in the one call. */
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
