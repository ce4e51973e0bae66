// Who may see and change a post.

import { type Call, Refusal } from '../../routes'
import type { SampleUser } from '../account/users'
import { isAdmin, moderates } from '../admin/rights'
import { postOf, type SamplePost } from './posts'
import { missingPost } from './refusals'

/** Administrators manage every post, moderators those of their boards. */
export const manages = (user: SampleUser | undefined, { board }: SamplePost): boolean =>
  !!user && (isAdmin(user) || moderates(user, board))

/** The post that a call names. One that waits for review exists only for its author and its managers. */
export function requirePost({ world, user, body }: Call, id = body.post_id): SamplePost {
  const post = postOf(world, id)
  if (!post || (post.pendingAudit && post.userId !== user?.id && !manages(user, post))) throw new Refusal(missingPost)
  return post
}
