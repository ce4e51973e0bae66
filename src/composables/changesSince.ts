import { type Fields, isRecord } from '@/lib/fields'

/**
 * What has changed here since a request was sent is newer than its answer: a like, a mark, a translation. Call this with
 * the record when the request goes out, and the function that it returns with the same one as it is when the answer is
 * there: it lays the fields that differ over the answer.
 */
export function changesSince<T>(then: T): (now: T | undefined, answer: T) => T {
  const before = isRecord(then) ? { ...then } : undefined
  return (now, answer) => {
    if (!before || !isRecord(now) || !isRecord(answer)) return answer
    for (const [name, value] of Object.entries(now)) if (value !== before[name]) (answer as Fields)[name] = value
    return answer
  }
}

/** The same for the rows of a list, without those that were taken out since. */
export function rowChangesSince<Row>(rows: () => readonly Row[], keyOf: (row: Row) => unknown) {
  const byKey = <T>(read: (row: Row) => T) => new Map(rows().map((row) => [String(keyOf(row) || ''), read(row)]))
  const before = byKey(changesSince)
  return (answer: readonly Row[]): Row[] => {
    const now = byKey((row) => row)
    return answer.flatMap((row) => {
      const key = String(keyOf(row) || '')
      const withChanges = key && before.get(key)
      return !withChanges ? row : now.has(key) ? withChanges(now.get(key), row) : []
    })
  }
}
