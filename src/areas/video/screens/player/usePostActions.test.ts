import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { shallowRef } from 'vue'
import { shownToast } from '@/app/toast'
import { readPostDetails } from '@/areas/forum/details/postDetails'
import { shortVideoPost } from '@/areas/forum/video/shortVideo'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import type { Player } from './usePlayer'
import { usePostActions } from './usePostActions'

test('who only watches hears nothing of a follow state that is refused', async () => {
  useUserStore().$patch({ id: 7, token: 'T', isLogin: true })
  const calls = fakeNetwork(() => ({ status: 401 }))
  const post = shortVideoPost(readPostDetails({ id: 5, user: { id: 9 } }))
  const player = { current: shallowRef({ post }), list: { post }, posts: () => [post] } as unknown as Player
  await mountInPage({
    setup() {
      usePostActions(player, undefined)
      return () => null
    },
  })
  await flushPromises()
  expect(calls.map(({ path }) => path)).toEqual(['/bbs/follow/isFollowing'])
  expect(shownToast.value).toBeUndefined()
})
