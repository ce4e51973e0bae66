import { expect, it } from 'vitest'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { loadBlockedUsers } from './api'
import { readBlockedUser } from './blockedUsers'

it.each([
  [
    { blocked_user_id: 7, id: 3, user: { id: 9, name: 'Mai' } },
    { id: '7', nickname: 'Mai' },
  ],
  [
    { id: 3, user: null, targetUser: { id: 9 }, bio: 'Hi' },
    { id: '9', bio: 'Hi' },
  ],
  [
    { user_id: 4, id: 3, createtime: 1_700_000_000 },
    { id: '4', blockedAt: '1700000000' },
  ],
  [null, { id: '', nickname: '' }],
])('reads the row %j', (row, user) => {
  expect(readBlockedUser(row)).toMatchObject(user)
})

const full = Array.from({ length: 20 }, (_, i) => ({ id: i + 1 }))

it.each([
  ['bare rows', { data: full }, 20, true],
  ['a short page', { data: { items: full.slice(1) } }, 19, false],
  ['the last page', { data: { records: full, totalPage: 1 } }, 20, false],
  ['rows inside a result', { data: { result: { rows: full }, last_page: 2 } }, 20, true],
  ['rows in the envelope', { list: full, page_count: 1 }, 20, false],
])('finds the list and its end: %s', async (_name, body, length, more) => {
  fakeNetwork(() => ({ code: 1, ...body }))
  expect(await loadBlockedUsers(1)).toMatchObject({ data: { rows: { length }, more } })
})
