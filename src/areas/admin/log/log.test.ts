import { expect, it } from 'vitest'
import { readAdminLog, wordLogEntry } from './logEntry'
import { readOperatorOptions } from './logOperators'
import { wholeDays } from './logRange'

const nameOf = (id: string) => ({ 1: 'Help', 2: 'Visa' })[id] ?? ''

it.each([
  [null, { label: 'Log', type: 'pass', operator: '--', time: '--', user: '' }],
  [{ action: 'NEW_THING' }, { label: 'new_thing', type: 'pass' }],
  [
    { action: 'Mute_User', who: { name: 'Mayu' }, detail: { category_ids: [2, 0, 9, '1'], reason: ' Spam ' } },
    { type: 'mute', operator: 'Mayu', board: 'Visa, Help', reason: 'Spam' },
  ],
  [
    { action: 'revoke_mod', target: { type: 'user', name: 'Tom' }, detail: { categories: { 9: 'Old' } } },
    { summary: 'Removed Tom as moderator of Old' },
  ],
  [
    { action: 'post_audit_toggle', target: { type: 'category', summary: 'Old' }, detail: { post_audit: '1' } },
    { summary: 'Post review in Old turned on' },
  ],
  [
    { action: 'audit_reject', target: { type: 'post', id: 5 }, detail: { author_id: 7 } },
    { summary: 'Reject post: UID7', quoteTitle: '#5' },
  ],
  [{ target_type: 'feedback', detail: { user_id: 7, author_id: 8 } }, { user: 'UID7' }],
])('a log row %j', (row, shown) => {
  const entry = readAdminLog(row)
  expect({ ...entry, ...wordLogEntry(entry, nameOf) }).toMatchObject(shown)
})

it('offers each administrator and moderator once', () => {
  const list = [
    { uid: 1, role: 'ADMIN' },
    { id: 1, group_id: 2 },
    { id: 2, role: 'editor' },
    { id: 3, group_id: 1, role: 'admin' },
    { user_id: 4, group_id: '2', name: ' Mayu ' },
  ]
  expect(readOperatorOptions({ data: { list } })).toEqual([
    { id: '1', nickname: 'UID1', role: 'admin' },
    { id: '4', nickname: 'Mayu', role: 'moderator' },
  ])
})

it('covers a chosen day from its first second to its last', () => {
  const midnight = new Date(2025, 5, 10).getTime() / 1000
  const day = '2025-06-10'
  expect(wholeDays({ start: day, end: day })).toMatchObject({ startTime: midnight, endTime: midnight + 86_399 })
})
