// Warnings, mutes and blocks. Each is checked, logged and told to the user here, whoever imposes it.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { Refusal, say } from '../../routes'
import { sample, type World } from '../../world'
import type { SampleUser } from '../account/users'
import { DAY } from '../common/times'
import type { Board } from '../forum/boards'
import { invalidInput, notPossible } from '../forum/postWords'
import type { Deed } from './deed'
import { writeLog } from './log'
import { isAdmin } from './rights'
import { type Restriction, type RestrictionKind, sampleRestrictions } from './sampleRestrictions'
import { notAgainstAdmin, tellUser } from './words'

interface Measure {
  kind: RestrictionKind
  /** None for the whole site. */
  boardIds: number[]
  reason: string
}

/** The newest comes first. An expired one stays, a lifted one goes. */
export const restrictions = sample(sampleRestrictions)

const lastId = sample(() => ({ value: 1000 }))

export const inForce = ({ until }: Restriction): boolean => !until || until > nowInSeconds()

export const restrictionsOf = (world: World, userId: number): Restriction[] =>
  restrictions(world).filter((one) => one.userId === userId && inForce(one))

/** For whatever posts or comments. It names no waiting time, which the app would hold against the other boards too. */
export function refuseRestricted(world: World, user: SampleUser, board?: Board): void {
  if (restrictionsOf(world, user.id).some(({ boardId }) => !boardId || boardId === board?.id))
    throw new Refusal('Speaking restricted', { data: { anti_spam: true, reason: 'speaking_restricted' } })
}

export function refuseAgainstAdmin(user: SampleUser): void {
  if (isAdmin(user)) throw new Refusal(notAgainstAdmin)
}

/** When a penalty of so many days ends, in seconds; 0 for no end. */
export function endAfter(days: number): number {
  if (!Number.isInteger(days) || days < 0) throw new Refusal(invalidInput)
  return days && nowInSeconds() + days * DAY
}

export const aboutUser = ({ id }: SampleUser): Omit<Deed, 'action'> => ({ userId: id, target: { type: 'user', id } })

const titles = {
  warn: say('運営からの警告', 'A warning from the moderators', '来自管理员的警告'),
  mute: say('ミュートされました', 'You have been muted', '你已被禁言'),
  block: say('ブロックされました', 'You have been blocked', '你已被拉黑'),
  unmute: say('ミュートが解除されました', 'Your mute was lifted', '禁言已解除'),
  unblock: say('ブロックが解除されました', 'Your block was lifted', '拉黑已解除'),
}

const scopesOf = ({ boardIds }: Measure) => (boardIds.length ? boardIds : [0])

/** Takes the user's restrictions of this kind and scope out. */
function takeOut(world: World, user: SampleUser, measure: Measure): void {
  const all = restrictions(world)
  const found = all.filter(
    ({ userId, kind, boardId }) => userId === user.id && kind === measure.kind && scopesOf(measure).includes(boardId),
  )
  for (const one of found) all.splice(all.indexOf(one), 1)
}

export function warn(world: World, operator: SampleUser, user: SampleUser, content: string): void {
  refuseAgainstAdmin(user)
  writeLog(world, operator, { action: 'warn_user', ...aboutUser(user), reason: content })
  tellUser(world, user.id, titles.warn, content, 'bbs_warn')
}

/** Takes the place of an earlier restriction of the same kind and scope. */
export function restrict(
  world: World,
  operator: SampleUser,
  user: SampleUser,
  measure: Measure & { days: number },
): void {
  const { kind, boardIds, reason, days } = measure
  refuseAgainstAdmin(user)
  const fields = { userId: user.id, kind, until: endAfter(days), reason, operatorId: operator.id }
  takeOut(world, user, measure)
  for (const boardId of scopesOf(measure))
    restrictions(world).unshift({ ...fields, boardId, id: ++lastId(world).value, createtime: nowInSeconds() })
  const detail = { duration_days: days }
  writeLog(world, operator, { action: `${kind}_user`, ...aboutUser(user), boardIds, reason, detail })
  tellUser(world, user.id, titles[kind], reason)
}

/** Refuses where there is nothing to lift. */
export function lift(world: World, operator: SampleUser, user: SampleUser, measure: Measure): void {
  const { kind, boardIds, reason } = measure
  const standing = restrictionsOf(world, user.id).filter((one) => one.kind === kind)
  if (!standing.some(({ boardId }) => scopesOf(measure).includes(boardId))) throw new Refusal(notPossible)
  takeOut(world, user, measure)
  writeLog(world, operator, { action: `un${kind}_user`, ...aboutUser(user), boardIds, reason })
  tellUser(world, user.id, titles[`un${kind}`], reason)
}
