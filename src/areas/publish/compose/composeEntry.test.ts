/*
 * Follows the query of the compose page's address to what it leads to: `readComposeEntry` reads
 * it, and its result goes on to the board search, the draft key or the starting form. No page is
 * mounted, so each case is a plain call with its expected answer. The cases share one small list
 * of boards and one call for a pickup.
 */
import { expect, test } from 'vitest'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import { findWantedBoard, prioritizePublishBoards } from '@/areas/publish/boards/publishBoards'
import { getDraftKey } from '@/areas/publish/stored'
import { readComposeEntry, startingForm } from './composeEntry'

/**
 * The ids follow the order of the codes, so cars is 1, toshi 2, food 3 and SEIKATSU 4. Boards
 * without priority keep this order behind the others.
 */
const boards = ['cars', 'toshi', 'food', 'SEIKATSU'].map((code, i) => readBoard({ id: i + 1, code, name: `${code}!` }))
const help = { shop_id: 1, pickup_slot_id: '2', title: ' Join ', content: 'Saturday' }
const helpQuery = (changes = {}) => ({ pickup_help: encodeURIComponent(JSON.stringify({ ...help, ...changes })) })

test('the everyday boards come first', () => {
  expect(prioritizePublishBoards(boards).map(({ id }) => id)).toEqual(['4', '2', '1', '3'])
})

// An unknown id falls back to the name, and `toshi%21` has to be decoded to `toshi!` first. A car
// subcategory outranks the channel beside it. Food with the channel cars finds nothing, since the
// two contradict each other.
test.each([
  [{ category_id: '3' }, '3'],
  [{ category_id: '99', category_name: 'toshi%21' }, '2'],
  [{ sub_category_code: 'car', channel: 'second' }, '1'],
  [{ category_id: '3', channel: 'cars' }, undefined],
  [{ channel: 'jobs' }, undefined],
])('%j opens on board %s', (query, id) => {
  const { board } = readComposeEntry(query)
  expect(board && findWantedBoard(boards, board)?.id).toBe(id)
})

// A call that can't be read gets the plain draft key, as if the address had held none.
test.each([
  [{ channel: 'cars' }, ':cars'],
  [helpQuery(), ':pickup_help:7:1:2'],
  [helpQuery({ shop_id: '01' }), ''],
  [helpQuery({ title: 5 }), ''],
  [helpQuery({ content: 'x'.repeat(60_000) }), ''],
])('draft key %#', (query, suffix) => {
  expect(getDraftKey(7, readComposeEntry(query))).toBe(`kobanest:forum_release_draft${suffix}`)
})

test('a call for a pickup fills the form only the first time, and links no product', () => {
  const entry = readComposeEntry({ ...helpQuery(), goods_info: '{"id":1}' })
  expect(startingForm(entry, {})).toMatchObject({ title: 'Join', postType: 'mutual', linkedGoods: null })
  // The flag says that the type was preset before, so the author's `post` isn't turned into
  // `mutual` again.
  const draft = { title: 'Mine', pickupHelpTypeDefaultApplied: true, pickupHelpCategoryId: '3' }
  expect(startingForm(entry, draft)).toMatchObject({ title: 'Mine', content: '', postType: 'post', boardId: '3' })
})
