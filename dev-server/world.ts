// Each browser has a world of its own: its users, posts and orders, in memory. Two that share a world can chat.

import { randomUUID } from 'node:crypto'
import { otherAppOrigin } from './appOrigin'

export interface World {
  readonly id: string
  /** What this world's back-end is made to do wrong, for tests. */
  faults: Fault[]
  lastSeen: number
  /** Where its browser finds this server, for sample data that need a whole address. */
  origin: string
}

export interface Fault {
  /** Beginning of the path, such as "/bbs/post". */
  path: string
  /**
   * "drop" breaks the connection, "silence" holds it without a word. "flat": the call works, but its data stand in the
   * envelope itself. A status alone is a refusal without a reason.
   */
  answer: 'html' | 'drop' | 'silence' | 'flat' | { status: number; body?: unknown }
  /** How often it happens. */
  times: number
}

const worlds = new Map<string, World>()
const MOST_WORLDS = 500

export function worldOf(cookie: string | undefined): World {
  // Calls from another origin carry no cookie, so that all browsers are in one world then.
  const id = otherAppOrigin() ? 'shared' : cookie
  const known = id && worlds.get(id)
  const world = known || { id: id && /^[\w-]{4,64}$/.test(id) ? id : randomUUID(), faults: [], lastSeen: 0, origin: '' }
  world.lastSeen = Date.now()
  worlds.set(world.id, world)
  if (worlds.size > MOST_WORLDS) {
    const oldest = [...worlds.values()].sort((a, b) => a.lastSeen - b.lastSeen)[0]
    worlds.delete(oldest.id)
  }
  return world
}

/**
 * Declares sample data. Each world gets its own copy when it first asks:
 * `export const boards = sample(() => [{ id: 1, … }])`, then `boards(world)`.
 */
export function sample<T>(create: (world: World) => T): (world: World) => T {
  const copies = new WeakMap<World, T>()
  return (world) => {
    let copy = copies.get(world)
    if (copy === undefined) {
      copy = create(world)
      copies.set(world, copy)
    }
    return copy
  }
}
