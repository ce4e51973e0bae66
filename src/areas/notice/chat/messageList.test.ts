/*
 * Checks how newly arrived messages join the rows on show: their order, which optimistic row a
 * stored message replaces, and when the list stays the same object. The helpers build rows for
 * user "1", and their defaults make a stored own message match a waiting row. Results are compared
 * as a string of ids in order.
 */
import { expect, it } from 'vitest'
import { type ChatMessageRow, readChatMessage } from './chatMessage'
import { mergeMessages } from './messageList'

const peer = (id: number, content = 'hi') => readChatMessage({ id, content, form_uid: 2, createtime: id }, '1')
const own = (id: number, content = 'ok') => readChatMessage({ id, content, form_uid: 1, createtime: id }, '1')
/**
 * Has the same content as `own`, so an own message with an id above 5 counts as its stored form,
 * while id 4 is too old.
 */
const waiting = (id: string, sendStatus: ChatMessageRow['sendStatus'] = 'sending'): ChatMessageRow => ({
  ...own(1),
  id,
  key: id,
  sendStatus,
  writtenAfter: 5,
})

// Columns: name, rows on show, arrivals, the temporary id that a response answers, and the
// expected ids. With `writtenAfter` undefined the times decide: 900 and 4 are 10 seconds or more
// apart, so "a" stays.
it.each<[string, ChatMessageRow[], ChatMessageRow[], string | undefined, string]>([
  [
    'orders by id, waiting rows last',
    [peer(5), peer(9), waiting('a')],
    [peer(2), peer(5), peer(7)],
    undefined,
    '2 5 7 9 a',
  ],
  ['a response confirms its own row', [waiting('a'), waiting('b')], [own(6)], 'b', 'a 6'],
  ['a response after the sync', [own(6), waiting('a')], [own(6)], 'a', '6'],
  ['a sync before the response', [waiting('a')], [own(6)], undefined, '6'],
  [
    'an accepted row gives way before a failed one',
    [waiting('a', 'failed'), waiting('b', 'success')],
    [own(6)],
    undefined,
    'a 6',
  ],
  [
    'an answer below the accepted and the failed row',
    [peer(5), waiting('a', 'success'), waiting('b', 'failed')],
    [peer(4), peer(6), own(7, 'no')],
    undefined,
    '4 5 a b 6 7',
  ],
  ['a message whose response was lost', [waiting('a', 'failed')], [own(6)], undefined, '6'],
  ['the same words in an older page', [waiting('a')], [own(4)], undefined, '4 a'],
  [
    'the same words from the peer, other words from the user',
    [waiting('a')],
    [peer(6, 'ok'), own(7, 'no')],
    undefined,
    '6 7 a',
  ],
  [
    'old words in the first page',
    [{ ...waiting('a'), createtime: 900, writtenAfter: undefined }],
    [own(4)],
    undefined,
    '4 a',
  ],
  [
    'a message that comes twice, the second time as read',
    [waiting('a'), { ...waiting('b'), content: 'and?' }],
    [own(6), { ...own(6), read: true }],
    undefined,
    '6 b',
  ],
])('%s', (_, shown, arrived, answers, ids) => {
  const { rows } = mergeMessages(shown, arrived, answers)
  expect(rows.map(({ id }) => id).join(' ')).toBe(ids)
})

it('takes a read mark from a repeated message, and is otherwise left as it is', () => {
  const shown = [own(6)]
  // Identity matters here: an equal copy would fail.
  expect(mergeMessages(shown, [own(6)]).rows).toBe(shown)
  expect(mergeMessages(shown, [{ ...own(6), read: true }])).toMatchObject({ rows: [{ read: true }], added: [] })
})
