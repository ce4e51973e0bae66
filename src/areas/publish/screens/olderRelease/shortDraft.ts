// The first-generation page's share of the draft, which it keeps under the same key as the current page.

import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { isBoardNamed, type WantedBoard } from '@/areas/publish/boards/publishBoards'
import type { PostType } from '@/areas/publish/engagement/engagement'
import { normalizeDraftQuestions } from '@/areas/publish/engagement/questions'
import { type ComposeForm, emptyForm } from '@/areas/publish/form/composeForm'
import { formOfDraft, toDraft } from '@/areas/publish/form/draft'
import { type PlaceLists, withCity } from '@/areas/publish/place/composePlace'
import { type Fields, numberOf } from '@/lib/fields'
import { pick } from '@/lib/pick'

/** A draft stores the position in this list. */
export const SHORT_POST_TYPES: readonly PostType[] = ['post', 'survey', 'activity', 'mutual']

const PLAIN_FIELDS = [
  'boardId',
  'displayNameOverride',
  'title',
  'content',
  'peopleCount',
  'videos',
  'images',
  'tags',
  'tagInput',
] as const

const titlesOf = ({ questions }: ComposeForm) => questions.map(({ title }) => title)

/** From a draft of either page. */
export function formOfShortDraft(draft: Fields): ComposeForm {
  const form = formOfDraft(draft)
  return {
    ...emptyForm(),
    ...pick(form, [...PLAIN_FIELDS, 'linkedGoods']),
    postType: SHORT_POST_TYPES.includes(form.postType) ? form.postType : 'post',
    questions: normalizeDraftQuestions(titlesOf(form)),
    place: withCity(form.place),
  }
}

export const toShortDraft = (form: ComposeForm, selectedIndex: number, lists: PlaceLists) => ({
  ...pick(toDraft(form, { lists, pickupHelp: false }), [
    ...PLAIN_FIELDS,
    'linkUrl',
    'linkedGoodsInfo',
    'selectedLocationParentIndex',
    'selectedLocationChildIndex',
    'selectedLocationParentId',
    'selectedLocationChildId',
    'hasSelectedLocation',
    'draftLocationParentName',
    'draftLocationChildName',
  ]),
  postTypeIndex: SHORT_POST_TYPES.indexOf(form.postType),
  questions: titlesOf(form),
  selectedIndex,
})

/** In the server's order of boards. The current page counts in its own, and keeps the board's id. */
export const storedBoardIndex = (draft: Fields): number => (draft.boardId ? 0 : numberOf(draft.selectedIndex))

/** The one that the address asks for, else the draft's, else the first. */
export function startingBoard(
  boards: readonly ForumBoard[],
  draft: Fields,
  wanted?: WantedBoard,
): ForumBoard | undefined {
  const index = storedBoardIndex(draft)
  return (
    (wanted && boards.find((board) => board.id === wanted.id || isBoardNamed(board, wanted.name))) ??
    boards.find(({ id }) => id === draft.boardId) ??
    boards[index < boards.length ? index : 0]
  )
}
