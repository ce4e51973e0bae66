// What users are told: of likes, comments and follows, of the moderators' decisions, of offers and of their orders.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sendFrame } from '../../socket'
import { sample, type World } from '../../world'
import { has } from '../forum/relations'
import type { NewNotice, SampleNotice } from './noticeKinds'
import { ORDER_MODULES } from './noticeKinds'
import { sampleNotices } from './sampleNotices'

/** Oldest first. */
const notices = sample((world): SampleNotice[] =>
  sampleNotices(world)
    .sort((a, b) => a.createtime - b.createtime)
    .map((notice, i) => ({ ...notice, id: 70_001 + i })),
)

const lastId = sample((world) => ({ value: 70_000 + notices(world).length }))
export const lastNoticeId = (world: World) => lastId(world).value

/**
 * Makes a notice: `notify(world, { modules: 'bbs_comment', to: post.userId, from: user.id, postId, commentId, quote })`.
 * Nobody hears of their own doings or from somebody they have blocked, and a like or follow is told once.
 */
export function notify(world: World, notice: NewNotice): void {
  const { modules, to, from } = notice
  if (from === to || (from && has(world, 'blocks', to, from))) return
  const same = (other: SampleNotice) =>
    (['modules', 'to', 'from', 'postId', 'commentId'] as const).every((name) => other[name] === notice[name])
  if (/like|follow/.test(modules) && notices(world).some(same)) return
  const id = ++lastId(world).value
  notices(world).push({ ...notice, id, createtime: nowInSeconds(), read: false })
  if (ORDER_MODULES.includes(modules)) sendFrame(world, { type: 'order' }, to)
}

/** Newest first. */
export const noticesOf = (world: World, userId: number): SampleNotice[] =>
  notices(world)
    .filter(({ to, deleted }) => to === userId && !deleted)
    .reverse()
