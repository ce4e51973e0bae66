// All that the phone keeps of a user, whichever part of the app has written it, an earlier version too. Some of it goes with
// the session. The rest waits for its user: its key ends in their id, or it names them as `userId`.

import { type Fields, isRecord, numberOf } from '@/lib/fields'
import { sessionCookie } from '@/platform/cookies'
import { type Stored, stored, storedKeys } from '@/platform/storage'
import { storedUser } from '@/stores/stored'
import { OF_SESSION, PERHAPS_UNNAMED } from '@/stores/usersKeys'

const storedKeysOf = (list: readonly string[]) =>
  storedKeys().filter((key) => list.some((one) => key === one || (one.endsWith(':') && key.startsWith(one))))

/** Changes a stored record, or each record of a stored list; one for which `change` returns undefined is removed. */
function changeRecords(key: string, change: (record: Fields) => Fields | undefined): void {
  const [one, list] = [stored<object | null>(key, null), stored<unknown[]>(key, [])]
  const record = one.read()
  const before = isRecord(record) ? [record] : list.read()
  const after = before.flatMap((row) => (isRecord(row) ? (change(row) ?? []) : [row]))
  if (before.every((row, i) => row === after[i])) return
  if (!after.length) one.remove()
  else if (record) one.write(after[0] as object)
  else list.write(after)
}

/** The session is over. What its user has left without a name must not be taken for the next one's. */
export function removeSessionValues(): void {
  const userId = numberOf(storedUser.read()?.id)
  if (userId) for (const key of storedKeysOf(PERHAPS_UNNAMED)) changeRecords(key, (record) => ({ userId, ...record }))
  for (const key of storedKeysOf(OF_SESSION)) stored(key, '').remove()
}

/** The account has been deleted. */
export function removeUsersValues(userId: number): void {
  for (const key of storedKeys()) {
    if (key.endsWith(`:${userId}`)) stored(key, '').remove()
    else changeRecords(key, (record) => (record.userId === userId ? undefined : record))
  }
  // The points calculator's answers on the web
  sessionCookie(`kobanest_hsp_draft_v1_${userId}`).remove()
}

type Value<T> = Pick<Stored<T>, 'read' | 'write' | 'remove'>

/**
 * A value that waits for its user: `open` adds the suffix to its key. What a guest has left goes to whoever signs in.
 * `storedForUser((suffix) => stored(`kobanest:draft${suffix}`, ''))`
 */
export function storedForUser<T>(open: (suffix: string) => Value<T>): Value<T> {
  function own(): Value<T> {
    const guests = open('')
    const userId = numberOf(storedUser.read()?.id)
    if (!userId) return guests
    const value = open(`:${userId}`)
    const left = guests.read()
    if (left) {
      value.write(left)
      guests.remove()
    }
    return value
  }
  return {
    read: () => own().read(),
    write: (value) => own().write(value),
    remove: () => own().remove(),
  }
}
