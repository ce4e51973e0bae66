// One list for all sources: each message once, the oldest first, and the rows that wait for the server last.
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

function comesAfter(row: ChatMessageRow, other: ChatMessageRow): boolean {
  if (row.sendStatus) return true
  const [id, otherId] = [numberOf(row.id), numberOf(other.id)]
  return id && otherId ? id > otherId : row.createtime > other.createtime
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
  let rows = answered ? shown.filter((row) => row !== answered) : shown

  for (const stored of arrived) {
    const before = known.get(stored.id)
    if (before) {
      if (stored.read && !before.read) rows = rows.map((row) => (row === before ? { ...row, read: true } : row))
      continue
    }
    const optimistic = answers ? answered : optimisticRowOf(rows, stored)
    const next = rows.filter((row) => row !== optimistic)
    let place = next.length
    while (place > 0 && comesAfter(next[place - 1], stored)) place -= 1
    next.splice(place, 0, optimistic ? { ...stored, key: optimistic.key } : stored)
    rows = next
    known.set(stored.id, stored)
    if (!optimistic) added.push(stored)
  }
  return { rows, added }
}
