import { type Id, numberOf } from '@/lib/fields'
import { stored } from '@/platform/storage'
import { storedUser } from '@/stores/stored'

const MAX_DISLIKED = 1000

/** Post ids, oldest first. Each user has a list, and all guests share one. */
const storedDisliked = () =>
  stored<number[]>(`kobanest:video:not-interested:${numberOf(storedUser.read()?.id)}`, [], {
    read: (ids) => (ids as unknown[]).map(numberOf).filter((id) => id > 0),
  })

export const dislikedVideoPosts = (): Set<Id> => new Set(storedDisliked().read().map(String))

/** Keeps the post out of this user's recommendations. */
export function dislikeVideoPost(postId: Id): void {
  const id = numberOf(postId)
  if (id <= 0) return
  const list = storedDisliked()
  list.write([...list.read().filter((other) => other !== id), id].slice(-MAX_DISLIKED))
}
