/*
 * Checks that the page ends up showing a vote the server holds, even when the voter's own request
 * seems to fail. The fake server keeps one flag, which the vote sets and each reading of the post
 * reports.
 */
import { expect, test, vi } from 'vitest'
import { vote } from '@/areas/forum/engagement/api'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { usePostAction } from './usePostAction'
import { usePostDetails } from './usePostDetails'

test.each([
  ['whose answer is lost', undefined],
  ['that the server refuses, as it has one already,', { code: 0, msg: 'Already voted' }],
])('a vote %s shows', async (_, answer) => {
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  let voted = false
  fakeNetwork(({ path }) => {
    if (path !== '/bbs/post/vote') return { code: 1, data: { id: 1, post_type: 'poll', has_response: voted } }
    // Set before either answer, so only reading the post again can reveal it.
    voted = true
    return answer
  })
  let details!: ReturnType<typeof usePostDetails>
  let action!: ReturnType<typeof usePostAction>
  await mountInPage({
    setup() {
      details = usePostDetails('1')
      action = usePostAction(details)
      return () => null
    },
  })
  const hasVoted = () => details.post?.engagement.hasResponse
  // The first reading must be over, or it could itself bring the vote.
  await vi.waitFor(() => expect(hasVoted()).toBe(false))
  await action.run({ call: () => vote('1', [2]) })
  await vi.waitFor(() => expect(hasVoted()).toBe(true))
})
