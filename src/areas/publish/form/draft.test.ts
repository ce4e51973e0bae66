/*
 * Checks how a compose form becomes a stored draft and comes back, what incomplete or older
 * records turn into, and when a draft's place gives way to the user's region. The tables hand raw
 * records straight to `formOfDraft`, while the last two tests go through `storedDraft`, where each
 * account number has a draft of its own. Those two share `localStorage` and the same key.
 */
import { expect, test } from 'vitest'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import { NO_PLACE } from '@/areas/publish/place/composePlace'
import { storedDraft } from '@/areas/publish/stored'
import { type ComposeForm, emptyForm } from './composeForm'
import { formOfDraft, shouldRefreshDraftLocation, toDraft } from './draft'
import { readLinkedGoods } from './linkedGoods'

test('a draft brings its form back, but for the notice and a video that is still uploading', () => {
  const form: ComposeForm = {
    ...emptyForm(),
    boardId: '8',
    postType: 'poll',
    displayNameOverride: 'Tanuki',
    title: ' Half a ti',
    pollOptions: ['a', '', 'c'],
    images: ['/a.jpg'],
    linkedGoods: readLinkedGoods({ id: 3, type: 'groups', path: '/pages/apps/groups/goods?id=3' }),
    place: { ...NO_PLACE, regionId: '1', regionName: 'North', explicit: true },
  }
  // Spread only into what gets stored. `form` itself keeps the defaults, so the final `toEqual`
  // shows that both were dropped on the way.
  const passing = { vehicleNoticeAgreed: true, videos: [{ status: 'uploading' }] }
  const boards = [readBoard({ id: 3 }), readBoard({ id: 8 })]
  const draft = toDraft({ ...form, ...passing }, { boards, lists: {}, pickupHelp: false })
  expect(draft).toMatchObject({ selectedIndex: 1, postTypeIndex: 3, linkedGoodsInfo: { goods_id: '3' } })
  // The trip through JSON is the one a stored draft makes. The blank poll option and the title's
  // leading space have to survive it.
  expect(formOfDraft(JSON.parse(JSON.stringify(draft)))).toEqual(form)
})

// An empty name is still a name and stays. Only a draft without one is judged by its board: 8 is a
// secret-talk board, 1 isn't.
test.each([
  [{ title: 'Secret', displayNameOverride: '' }, ''],
  [{ title: 'Secret', boardId: '8' }, 'Anonymous'],
  [{ title: 'Hello', boardId: '1' }, undefined],
  [{ displayNameOverride: 'Cat' }, 'Cat'],
])('the draft %j goes out under the name "%s"', (draft, name) => {
  expect(formOfDraft(draft).displayNameOverride).toBe(name)
})

// A known `postTypeValue` beats the index, and index 9 falls back to a plain post. One video
// leaves room for 29 of the 30 images.
test.each<[object, object]>([
  [{ postTypeIndex: 3 }, { postType: 'mutual' }],
  [{ postTypeIndex: 1, postTypeValue: 'poll' }, { postType: 'poll' }],
  [{ postTypeIndex: 9, title: {}, tags: 'a', questions: 1, linkedGoodsInfo: 'x' }, emptyForm()],
  [{ questions: ['Why?'] }, { questions: [{ title: 'Why?', question_type: 'short_text', is_required: true }] }],
  [
    { video: { id: 4 }, images: Array(30).fill('/a') },
    { videos: [{ id: 4 }], images: { length: 29 } },
  ],
  [
    { responseLimit: '0', resultVisibility: 'all' },
    { responseLimit: '', resultVisibility: 'owner' },
  ],
  [
    { carsEntry: true, carsCategoryId: '23', vehicle_year: 2010 },
    { boardId: '23', vehicleFields: { vehicle_year: '2010' } },
  ],
])('the stored %j reads as %j', (draft, form) => {
  expect(formOfDraft({ ...draft })).toMatchObject(form)
})

test.each([
  [{}, true],
  [{ title: 'Hello' }, false],
  [{ selectedLocationParentId: '2' }, false],
])('a draft from another region with %j follows the user: %s', (fields, follows) => {
  // The region passed below has no name, so the ids alone decide: '1' against '2' is a move, '2'
  // against '2' is none.
  const draft = { hasSelectedLocation: true, selectedLocationParentId: '1', ...fields }
  expect(shouldRefreshDraftLocation(draft, { id: '2', name: '' })).toBe(follows)
})

test('a draft is read by its author alone', () => {
  storedDraft('draft', 1).write({ title: 'Secret' })
  expect([storedDraft('draft', 1).read().title, storedDraft('draft', 2).read()]).toEqual(['Secret', {}])
})

test('a draft outlasts what another account writes and discards, until its author discards it', () => {
  const [first, second] = [storedDraft('draft', 1), storedDraft('draft', 2)]
  first.write({ title: 'First' })
  second.write({ title: 'Second' })
  // Writing back what was just read must not disturb the draft that the second account saved in
  // between.
  first.write(first.read())
  expect([first.read().title, second.read().title]).toEqual(['First', 'Second'])
  second.remove()
  expect([first.read().title, second.read()]).toEqual(['First', {}])
  first.remove()
  expect(Object.keys(localStorage).filter((key) => key.startsWith('draft'))).toEqual([])
})
