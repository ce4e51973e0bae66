// Who likes, keeps, follows and blocks what. The newest comes first.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import { sampleUserId, sampleUserIds, users } from '../account/users'
import { DAY } from '../common/times'
import { luck, posts } from './posts'

type Kind = 'likes' | 'commentLikes' | 'favorites' | 'follows' | 'blocks'
type Relations = Record<Kind, Map<number, number[]>>

const relations = sample((world): Relations => {
  const everyone = users(world)
  const chance = (share: number, seed: string, ids: number[]) =>
    new Map(
      everyone.map(({ id }) => [id, ids.filter((other) => other !== id && luck(`${seed}${id}-${other}`) < share)]),
    )
  const known = posts(world)
    .filter(({ title, pendingAudit }) => title && !pendingAudit)
    .map(({ id }) => id)
  const people = everyone.map(({ id }) => id)
  const follows = chance(0.25, 'follow', people)
  // Linh has three pages of followers and of people she follows; not all of them are mutual.
  const linh = sampleUserId('linh')
  const others = people.filter((id) => id !== linh)
  const except = (names: string) =>
    others.filter((id) => !names.split(' ').some((name) => sampleUserIds.get(name) === id))
  const fans = except('admin marco quiet newbie okada sakura olga')
  for (const id of others) {
    const rest = (follows.get(id) ?? []).filter((other) => other !== linh)
    follows.set(id, fans.includes(id) ? [linh, ...rest] : rest)
  }
  follows.set(linh, except('sunita marco rajesh hoa tom ahao takumi kenta'))
  return {
    likes: chance(0.14, 'like', known),
    commentLikes: new Map(),
    favorites: chance(0.08, 'keep', known),
    follows,
    blocks: new Map([
      [linh, [sampleUserId('marco')]],
      // Two pages of blocked users
      [sampleUserId('hoa'), people.slice(-24)],
    ]),
  }
})

export const idsOf = (world: World, kind: Kind, userId: number | undefined): readonly number[] =>
  relations(world)[kind].get(userId ?? 0) ?? []

export const has = (world: World, kind: Kind, userId: number | undefined, id: number): boolean =>
  idsOf(world, kind, userId).includes(id)

const startTimes = sample(() => new Map<string, number>())

/** When a relation began, in Unix seconds. A sample's began some days ago. */
export const since = (world: World, kind: Kind, userId: number, id: number): number =>
  startTimes(world).get(`${kind}${userId}-${id}`) ??
  nowInSeconds() - (idsOf(world, kind, userId).indexOf(id) + 1) * 3 * DAY

/** Turns it on or off; without a wish the other way round. Answers the new state. */
export function turn(world: World, kind: Kind, userId: number, id: number, on?: boolean): boolean {
  const others = idsOf(world, kind, userId).filter((other) => other !== id)
  const wanted = on ?? !has(world, kind, userId, id)
  relations(world)[kind].set(userId, wanted ? [id, ...others] : others)
  if (wanted) startTimes(world).set(`${kind}${userId}-${id}`, nowInSeconds())
  return wanted
}

export const followersOf = (world: World, userId: number): number[] =>
  [...relations(world).follows].filter(([, ids]) => ids.includes(userId)).map(([id]) => id)
