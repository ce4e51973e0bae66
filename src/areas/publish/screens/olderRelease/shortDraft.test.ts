/*
 * Pins down how a draft becomes a short form, how that form is written back, and which board the
 * page starts on.
 */
import { expect, test } from 'vitest'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import { formOfShortDraft, startingBoard, toShortDraft } from './shortDraft'

// The stored value decides before the index does: index 3 with 'poll' gives 'post', because the
// short page has no polls, while index 3 alone gives 'mutual'.
test.each([
  [{ postTypeIndex: 3, postTypeValue: 'poll' }, 'post'],
  [{ postTypeIndex: 4, postTypeValue: 'mutual' }, 'mutual'],
  [{ postTypeIndex: 3 }, 'mutual'],
  [{ postTypeIndex: -1 }, 'post'],
])('the draft %j opens as "%s"', (draft, type) => {
  expect(formOfShortDraft(draft).postType).toBe(type)
})

test('a draft of the current page is written back in the short layout', () => {
  const form = formOfShortDraft({
    postTypeValue: 'mutual',
    questions: [{ title: 'Day', question_type: 'single_choice' }],
    pollOptions: ['a'],
    hasSelectedLocation: true,
    selectedLocationParentId: '1',
  })
  const draft = toShortDraft(form, 2, {})
  // Nine plain fields, nine for links and location, and three that toShortDraft computes itself:
  // 21.
  expect(Object.keys(draft)).toHaveLength(21)
  expect(draft).toMatchObject({ postTypeIndex: 3, questions: ['Day'], selectedIndex: 2, selectedLocationParentId: '1' })
})

// With three boards, index 3 is out of range and falls back to the first, while -1 passes the
// upper bound check and finds nothing. The wish for id 9 named "Board 8" gives 8, since the first
// board that matches either one wins.
test.each([
  [{}, undefined, '7'],
  [{ selectedIndex: 2 }, undefined, '9'],
  [{ selectedIndex: 3 }, undefined, '7'],
  [{ selectedIndex: -1 }, undefined, undefined],
  [{ selectedIndex: 2, boardId: '8' }, undefined, '8'],
  [{ selectedIndex: 2, boardId: 'gone' }, undefined, '7'],
  [{}, { id: '9', name: 'Board 8' }, '8'],
  [{ selectedIndex: 1 }, { id: '1', name: '' }, '8'],
])('with the draft %j and the wish %j, the board is %s', (draft, wanted, id) => {
  const boards = [7, 8, 9].map((id) => readBoard({ id, name: `Board ${id}` }))
  expect(startingBoard(boards, draft, wanted && { ...wanted, channel: '' })?.id).toBe(id)
})
