/*
 * Covers the compose form from a blank or edited post to what is sent. New forms are fitted to a
 * board first and then go to the submit checks or the payload, so both are tested on the same kind
 * of input. Posts from the server take the opposite way, into a form. Smaller cases cover what
 * counts as a change, bold text and the options of a poll.
 */
import { describe, expect, test } from 'vitest'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import { findChannelForCategory } from '@/areas/forum/listings/channels'
import { readVehicleFields } from '@/areas/forum/listings/vehicleFields'
import { removePollOption } from '@/areas/publish/engagement/engagement'
import { normalizeDraftQuestions } from '@/areas/publish/engagement/questions'
import { normalizeDiscoverFieldsForBoard } from '@/areas/publish/listing/listingFields'
import { NO_PLACE } from '@/areas/publish/place/composePlace'
import { type ComposeForm, emptyForm, isNewPostDirty } from './composeForm'
import { getEditFormSnapshot, readEditedPost } from './editedPost'
import { readLinkedGoods } from './linkedGoods'
import { findSubmitProblem } from './submitChecks'
import { buildSubmitPayload } from './submitPayload'
import { wrapSelection } from './typing'

type Case<Expected> = [board: string, fields: Partial<ComposeForm>, expected: Expected]

/**
 * Returns form and board as a pair, in the order in which `findSubmitProblem` and
 * `buildSubmitPayload` take them.
 */
function formOn(code: string, fields: Partial<ComposeForm>) {
  const board = readBoard({ id: 3, code, name: code })
  const form = { ...emptyForm(), title: 'Title' }
  normalizeDiscoverFieldsForBoard(form, findChannelForCategory(board))
  // Assigned after the board's own fields are set, so that a case can hold values which the board
  // would have replaced, such as the intent `hiring` on `second`.
  return [Object.assign(form, fields), board] as const
}

/**
 * The first question has a blank title and must not be sent. The second goes out as `Day?`,
 * optional because of the `'0'`.
 */
const questions = (optionsText: string) =>
  normalizeDraftQuestions([' ', { title: ' Day? ', question_type: 'single_choice', is_required: '0', optionsText }])
/**
 * The Windows line break and the empty line in the options test the clean-up: `a` and `b` are
 * left.
 */
const activity = { postType: 'activity', peopleCount: '5', questions: questions('a\r\n\nb') } as const
const vehicleFields = readVehicleFields({ vehicle_brand: 'honda', vehicle_model: 'fit', vehicle_year: 2015 })
const car = { vehicleFields, place: { ...NO_PLACE, regionId: '9' } }

// Only the first problem is reported, so the rows also fix the order of the checks: a price range
// upside down comes before a missing title, and a car's model before its place. Unlimited capacity
// skips the count and stops at the start time. A single filled option is too few for a choice
// question or a poll. A poll with blank options passes on `second`, and a free car needs no price
// but still the notice.
test.each<Case<string | undefined>>([
  ['plain', {}, undefined],
  ['plain', { title: '  ' }, 'title'],
  ['plain', { ...activity, peopleCount: '05' }, 'peopleCount'],
  ['plain', { ...activity, peopleCount: '', unlimitedCapacity: true }, 'eventStartAt'],
  ['plain', { postType: 'survey' }, 'questions'],
  ['plain', { postType: 'survey', questions: questions('a\n \n') }, 'questions'],
  ['plain', { postType: 'poll', pollOptions: ['a', ' '] }, 'pollOptions'],
  ['second', { postType: 'poll' }, undefined],
  ['second', { intent: 'hiring' }, 'intent'],
  ['second', { subcategory: 'all' }, 'subcategory'],
  ['jobs', { amountMin: '1-2' }, 'amount'],
  ['jobs', { amountMin: '5000', amountMax: '3000', title: '' }, 'amount'],
  ['cars', {}, 'vehicleModel'],
  ['cars', { intent: 'wanted' }, 'place'],
  ['cars', car, 'amount'],
  ['cars', { ...car, intent: 'free' }, 'vehicleNotice'],
  ['cars', { ...car, amountMin: '1', vehicleNoticeAgreed: true }, undefined],
])('on %s, %j stops at %s', (code, fields, field) => {
  expect(findSubmitProblem(...formOn(code, fields))?.[0]).toBe(field)
})

// What the form holds isn't always what goes out. A tag still being typed is added, car details
// are dropped on a plain board, and a poll on `tasukeai` is sent as `mutual`. Free means 0 for
// both amounts, while an empty price means null. A fixed price of 9 fills the upper amount too.
test.each<Case<object>>([
  [
    'plain',
    { tags: ['a'], tagInput: 'b' },
    { tags: ['a', 'b'], post_type: 'post', area_id: '', location_name: '', city_area_id: 0 },
  ],
  ['plain', activity, { limit_count: 5, questions: [{ title: 'Day?', is_required: 0, options: ['a', 'b'] }] }],
  ['plain', { ...activity, postType: 'mutual' }, { limit_count: 0, questions: [], poll_options: [] }],
  [
    'plain',
    { postType: 'poll', pollShowVoters: true },
    { result_visibility: 'after_submit', poll_max_choices: 1, poll_show_voters: 1 },
  ],
  ['plain', { postType: 'poll', pollShowVoters: true, responseAnonymous: true }, { poll_show_voters: 0 }],
  ['plain', { linkedGoods: readLinkedGoods({ product_id: 4 }) }, { goods_id: 4, groups_goods_id: '' }],
  ['plain', { vehicleFields }, { vehicle_brand: '', vehicle_year: null }],
  [
    'tasukeai',
    { postType: 'poll' },
    { post_type: 'mutual', intent_code: '', sub_category_code: 'paperwork', amount_unit: 'total' },
  ],
  ['second', { intent: 'free', amountMin: '9' }, { amount_min: 0, amount_max: 0 }],
  ['housing', {}, { discover_schema_version: 1, amount_min: null, amount_max: null, amount_unit: 'month' }],
  ['cars', { ...car, amountMin: '9' }, { amount_max: 9, vehicle_year: 2015, area_id: '9' }],
])('on %s, %j is sent as %j', (code, fields, expected) => {
  // Compares only the fields that a row names; the rest of the payload is left open.
  expect(buildSubmitPayload(...formOn(code, fields), '')).toMatchObject(expected)
})

// The first row gathers what doesn't count as begun: a blank title, a board, a poll switch, linked
// goods and a place. A tag counts before it is finished.
test.each<[Partial<ComposeForm>, boolean]>([
  [{ title: ' ', boardId: '3', pollRevote: true, linkedGoods: readLinkedGoods({ id: 1 }), place: car.place }, false],
  [{ tagInput: 'a' }, true],
  [{ postType: 'mutual' }, true],
  [{ subcategory: 'home' }, true],
])('a new post with %j is dirty: %s', (fields, dirty) => {
  expect(isNewPostDirty({ ...emptyForm(), ...fields })).toBe(dirty)
})

// Without a selection the caret lands between the marks. In the last row each line gets marks of
// its own, the space after `b` stays outside them, and the caret ends behind the last mark, at 14.
test.each([
  ['', 0, 0, '****', 2],
  ['ab', 1, 1, 'a****b', 3],
  ['a b \nc', 2, 6, 'a **b** \n**c**', 14],
])('bold in %j from %d to %d', (before, start, end, text, caret) => {
  expect(wrapSelection(before, start, end, '**')).toEqual({ text, caret })
})

// With three options the chosen one goes; with two it is only emptied, so that two fields remain.
test('a poll keeps two options', () => {
  expect([removePollOption(['a', 'b', 'c'], 1), removePollOption(['a', 'b'], 1)]).toEqual([
    ['a', 'c'],
    ['a', ''],
  ])
})

describe('an edited post', () => {
  // Months count from 0, so this is 5 April, 02:00 UTC, which is 11:00 in Japan.
  const time = Date.UTC(2026, 3, 5, 2)
  // Placed behind 25 photos in one row below: 20 photos and all 10 clips must remain, so each kind
  // has a limit of its own.
  const clips = Array.from({ length: 10 }, (_, i) => ({ type: 2, video_id: i + 1 }))

  // Times are understood in milliseconds and in seconds, and 0 means none. Equal amounts open as a
  // fixed price even if one is the text `3000.00`. The goods take their id from `groups_goods_id`,
  // so 2 and not 9. An area whose `pid` is 0 is itself the region; otherwise `pid` names the
  // region and the area is the prefecture.
  test.each<[object, object]>([
    [
      { post_type: 'quiz', result_visibility: 'friends' },
      { postType: 'post', resultVisibility: 'owner', responseEditable: true },
    ],
    [
      { post_type: 'activity', limit_count: 0 },
      { unlimitedCapacity: true, peopleCount: '' },
    ],
    [
      { event_start_at: time, event_end_at: time / 1000, signup_end_at: 0 },
      { eventStartAt: '2026-04-05 11:00', eventEndAt: '2026-04-05 11:00', signupEndAt: '' },
    ],
    [
      { poll_options: [{ label: 'a' }, 'b'], tags: [{ name: 'x' }, ' y', ''] },
      { pollOptions: ['a', 'b'], tags: ['x', 'y'] },
    ],
    [{ media: [{ path: '/old.jpg' }, '/older.jpg'] }, { images: ['/old.jpg', '/older.jpg'] }],
    [{ media: [...Array(25).fill('/a.jpg'), ...clips] }, { images: Array(20).fill('/a.jpg'), videos: { length: 10 } }],
    [
      { amount_min: '3000.00', amount_max: 3000 },
      { amountMin: '3000', amountMode: 'fixed' },
    ],
    [
      { amount_min: null, amount_max: 5000 },
      { amountMax: '5000', amountMode: 'range' },
    ],
    [
      { goods_id: 1, groups_goods_id: 2, groups_goods: { id: 9, name: 'Mango' } },
      { linkedGoods: { id: '2', type: 'groups', title: 'Mango' } },
    ],
    [
      { area: { id: 5, pid: 1, name: '千葉県' }, city_name: '船橋市' },
      { place: { regionId: '1', prefectureId: '5', cityName: '船橋市' } },
    ],
    [
      { area_id: 1, area: { pid: 0, name: 'North' } },
      { place: { regionId: '1', regionName: 'North', prefectureId: '' } },
    ],
  ])('%j opens as %j', (post, form) => {
    expect(readEditedPost({ ...post }, '7').form).toMatchObject(form)
  })

  test('is changed by its title, not by the notice, a look at another price mode or the names of its place', () => {
    const { form } = readEditedPost({ area_id: 1 }, '7')
    // Differs from the opened form only in things that must not count as an edit.
    const same: typeof form = {
      ...form,
      amountMode: 'range',
      vehicleNoticeAgreed: true,
      place: { ...form.place, regionName: 'North' },
    }
    expect(getEditFormSnapshot(same)).toBe(getEditFormSnapshot(form))
    // A single space counts here, although a blank title doesn't make a new post dirty.
    expect(getEditFormSnapshot({ ...form, title: ' ' })).not.toBe(getEditFormSnapshot(form))
  })
})
