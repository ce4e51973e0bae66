import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { shownToast } from '@/app/toast'
import { vote } from '@/areas/forum/engagement/api'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { usePostAction } from './usePostAction'
import { usePostDetails } from './usePostDetails'

test('a vote whose answer was lost shows once the server refuses the next', async () => {
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  let votes = 0
  fakeNetwork(({ path }) => {
    if (path === '/bbs/post/detail') return { code: 1, data: { id: 1, post_type: 'poll', has_response: votes > 0 } }
    votes += 1
    return votes === 1 ? undefined : { code: 0, msg: 'Already voted' }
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
  const send = () => action.run({ call: () => vote('1', [2]) })
  await send()
  await send()
  expect(shownToast.value?.message).toBe('Already voted')
  await flushPromises()
  expect(details.post?.engagement.hasResponse).toBe(true)
})
