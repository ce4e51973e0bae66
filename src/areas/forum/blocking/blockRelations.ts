// Who has blocked whom. The server tells it under many names and at many depths.

import type { WireProfile } from '@/areas/forum/people/wire'
import { isRecord, recordOf } from '@/lib/fields'

/** The wire type's name for it, then others. */
type Names = readonly [keyof WireProfile, ...string[]]

const BLOCK_STATE_KEYS: Names = [
  'isBlockedByMe',
  'is_blocked_by_me',
  'blockedByMe',
  'isBlock',
  'is_block',
  'blocked',
  'isBlocked',
  'block',
  'status',
  'data',
]
const BLOCKED_BY_PEER_KEYS: Names = ['isBlockedByPeer', 'is_blocked_by_peer', 'blockedByPeer']
const BLOCK_TRUE_VALUES = ['1', 'true', 'yes', 'on', 'blocked', 'block']

const isPlain = (value: unknown) => ['boolean', 'number', 'string'].includes(typeof value)

function normalizeBooleanLike(value: unknown, fallback = false): boolean {
  if (typeof value === 'boolean') return value
  if (typeof value === 'number') return value === 1
  const word = typeof value === 'string' ? value.trim().toLowerCase() : ''
  return word ? BLOCK_TRUE_VALUES.includes(word) : fallback
}

/** The records nearest to the start are searched first. */
function findState(start: unknown, keys: readonly string[], fallback: boolean): boolean {
  if (isPlain(start)) return normalizeBooleanLike(start, fallback)
  const waiting = [start]
  for (const record of waiting) {
    if (!isRecord(record)) continue
    for (const key of keys) {
      const value = record[key]
      if (isPlain(value)) return normalizeBooleanLike(value, fallback)
      if (isRecord(value)) waiting.push(value)
    }
  }
  return fallback
}

/** Whether the signed-in user blocks the other one. */
export const extractBlockState = (value: unknown, fallback = false): boolean =>
  findState(value, BLOCK_STATE_KEYS, fallback)

/** Whether the other user blocks the signed-in one. */
export const extractBlockedByPeerState = (value: unknown, fallback = false): boolean =>
  findState(value, BLOCKED_BY_PEER_KEYS, fallback)

/** Whether the reader blocks the author of a post or comment. Its own `status` and `data` say nothing about that. */
export function extractAuthorBlockState(content: unknown): boolean {
  const { status: _status, data: _data, ...fields } = recordOf(content)
  return extractBlockState(fields, extractBlockState(fields.user))
}
