// One list for all sources: each message once, the oldest first. One that waits for the server is the newest; once the
// server has accepted or refused it, it stays where it is.

import { numberOf } from '@/lib/fields'
import type { ChatMessageRow } from './chatMessage'

/** A sync asks for the messages that follow these. */
export interface SyncMarks {
  id: number
  time: number
}

export const updateLastSyncedFromMessages = (marks: SyncMarks, rows: readonly ChatMessageRow[]): SyncMarks =>
  rows.reduce(
    ({ id, time }, row) => ({ id: Math.max(id, numberOf(row.id)), time: Math.max(time, row.createtime) }),
    marks,
  )

export const isUnsent = ({ sendStatus }: ChatMessageRow) => sendStatus === 'sending' || sendStatus === 'failed'

function comesAfter(row: ChatMessageRow, other: ChatMessageRow): boolean {
  if (row.sendStatus) return row.sendStatus === 'sending' || numberOf(other.id) <= (row.writtenAfter ?? Infinity)
  const [id, otherId] = [numberOf(row.id), numberOf(other.id)]
  return id && otherId ? id > otherId : row.createtime > other.createtime
}

/** The stored messages of a list, with these unsent ones among them. */
export function withUnsent(shown: readonly ChatMessageRow[], unsent: readonly ChatMessageRow[]): ChatMessageRow[] {
  const rows = shown.filter((row) => !isUnsent(row))
  for (const row of unsent) {
    const next = rows.findIndex((other) => !other.sendStatus && !comesAfter(row, other))
    rows.splice(next < 0 ? rows.length : next, 0, row)
  }
  return rows
}

/** The server doesn't repeat the request id, so a message is known by its content, and by being new enough. */
function isStoredFormOf(stored: ChatMessageRow, row: ChatMessageRow): boolean {
  if (!row.sendStatus || stored.content !== row.content || stored.image?.url !== row.image?.url) return false
  return row.writtenAfter === undefined
    ? Math.abs(stored.createtime - row.createtime) < 10
    : numberOf(stored.id) > row.writtenAfter
}

function optimisticRowOf(rows: readonly ChatMessageRow[], stored: ChatMessageRow): ChatMessageRow | undefined {
  const candidates = stored.isRight ? rows.filter((row) => isStoredFormOf(stored, row)) : []
  return candidates.find((row) => row.sendStatus !== 'failed') ?? candidates[0]
}

/**
 * `arrived` runs from the oldest. `answers` is the temporary id of the row whose send brought them. Gives the same
 * list where nothing has changed, and the rows that were not in it.
 */
export function mergeMessages(shown: readonly ChatMessageRow[], arrived: readonly ChatMessageRow[], answers?: string) {
  const known = new Map(shown.map((row) => [row.id, row]))
  const answered = known.get(answers ?? '')
  const added: ChatMessageRow[] = []
  const rows = shown.filter((row) => row !== answered)
  let changed = !!answered

  for (const stored of arrived) {
    const before = known.get(stored.id)
    if (before && (before.read || !stored.read)) continue
    changed = true
    if (before) {
      const read = { ...before, read: true }
      rows.splice(rows.indexOf(before), 1, read)
      known.set(stored.id, read)
      continue
    }
    const optimistic = answers ? answered : optimisticRowOf(rows, stored)
    if (optimistic && optimistic !== answered) rows.splice(rows.indexOf(optimistic), 1)
    /** Own messages stay in the order of sending, even if the server has confirmed the second one first. */
    const isEarlier = (row: ChatMessageRow) =>
      !!row.sendStatus && !!optimistic && shown.indexOf(row) < shown.indexOf(optimistic)
    let place = rows.length
    while (place > 0 && comesAfter(rows[place - 1], stored) && !isEarlier(rows[place - 1])) place -= 1
    const row = optimistic ? { ...stored, key: optimistic.key } : stored
    rows.splice(place, 0, row)
    known.set(row.id, row)
    if (!optimistic) added.push(stored)
  }
  return { rows: changed ? rows : shown, added }
}
