// What administrators and moderators have done. The newest comes first.

import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { sample, type World } from '../../world'
import type { SampleUser } from '../account/users'
import type { SamplePost } from '../forum/posts'
import type { Deed } from './deed'
import { sampleLog } from './sampleLog'

export const adminLog = sample(sampleLog)

export function writeLog(world: World, operator: SampleUser, deed: Deed): void {
  const log = adminLog(world)
  log.unshift({ ...deed, id: log.length + 1, operatorId: operator.id, createtime: nowInSeconds() })
}

/** The fields of a deed that was done to a post. */
export const aboutPost = ({ id, userId, board, title, content }: SamplePost): Omit<Deed, 'action'> => ({
  userId,
  boardIds: [board.id],
  target: { type: 'post', id },
  detail: { title, content: content.slice(0, 140) },
})
