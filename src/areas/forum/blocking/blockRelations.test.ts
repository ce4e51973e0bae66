import { expect, it } from 'vitest'
import { extractBlockedByPeerState, extractBlockState } from './blockRelations'

it.each<[unknown, boolean, boolean]>([
  [{ data: { is_block: 1 } }, false, true],
  // What stands nearer counts, even against what lies deeper.
  [{ status: 0, data: { isBlocked: true } }, true, false],
  [{ blocked: '', isBlocked: true }, false, false],
  [{ data: [{ blocked: 1 }] }, false, false],
  [{ isBlock: ' BLOCKED ' }, false, true],
  [{ isBlock: 'normal' }, true, false],
  [2, true, false],
  ['block', false, true],
  [null, true, true],
])('reads %j, else %j, as blocked: %j', (value, fallback, blocked) => {
  expect(extractBlockState(value, fallback)).toBe(blocked)
})

it('tells a block by the other user from one’s own', () => {
  expect(extractBlockedByPeerState({ is_blocked_by_peer: '1' })).toBe(true)
  expect(extractBlockedByPeerState({ isBlocked: true })).toBe(false)
})
