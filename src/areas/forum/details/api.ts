/*
 * Reads one post for its own page and reports a share of it, both as quiet requests.
 */
import { get, post } from '@/app/http/request'
import { failureOf, type Result, withData } from '@/app/http/results'
import { type Id, wireId } from '@/lib/fields'
import { type ForumPostDetails, readPostDetails } from './postDetails'

/** A success without a post counts as a failure that gives no reason. */
export async function fetchPostDetails(id: Id): Promise<Result<ForumPostDetails>> {
  const response = await get('/bbs/post/detail', { id }, { quiet: true })
  // Where the response has no `data`, the post's fields are read from the envelope itself.
  const result = withData(response, (data, envelope) => readPostDetails(data ?? envelope))
  return result.ok && !result.data.id ? failureOf('unreadable') : result
}

export const reportPostShare = (id: Id) => post('/bbs/post/share', { post_id: wireId(id) }, { quiet: true })
