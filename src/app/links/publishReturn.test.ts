/*
 * Runs each query both onto a post's link and into the address of the list. `return_scope`
 * outranks `scope`, and without a nationwide scope `from` is dropped too.
 */
import { expect, test } from 'vitest'
import { pageLink } from '@/lib/pageLink'
import { appendForumPublishReturnContext, buildForumPublishReturnListUrl } from './publishReturn'

const post = pageLink('/pages/forum/v2/postDetails', { id: 7 })

test.each([
  [{ return_scope: ' ZENKOKU ' }, '&return_scope=zenkoku', '?scope=zenkoku'],
  [{ scope: 'zenkoku', from: 'Home' }, '&return_scope=zenkoku&return_from=home', '?scope=zenkoku&from=home'],
  [{ return_from: 'home' }, '', undefined],
  [{ return_scope: 'regional', scope: 'zenkoku' }, '', undefined],
])('the context of %j', (query, appended, list) => {
  expect(appendForumPublishReturnContext(post, query)).toBe(post + appended)
  // The `&&` passes undefined on where no list is expected.
  expect(buildForumPublishReturnListUrl(query)).toBe(list && `/pages/forum/v2/postList${list}`)
})
