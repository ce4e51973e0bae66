import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { shallowRef } from 'vue'
import { readPostDetails } from '@/areas/forum/details/postDetails'
import { shortVideoPost } from '@/areas/forum/video/shortVideo'
import { createShortVideoActions } from '@/areas/video/shortVideoActions'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import type { PostActions } from './usePostActions'
import { useVideoComments, type VideoComments } from './useVideoComments'

test('a secret that is sent late keeps its name, though its author has gone on to the next video', async () => {
  const [secret, next] = [5, 6].map((id) => shortVideoPost(readPostDetails({ id, category_id: 8 })))
  const current = shallowRef(secret)
  let send = () => {}
  const actions = {
    of: createShortVideoActions,
    isSignedIn: () => true,
    // As after a lost answer, which is looked for first.
    run: async (_post, _name, steps) => {
      send = () => void steps.call()
      return true
    },
  } as Partial<PostActions> as PostActions
  const calls = fakeNetwork(() => ({ code: 1 }))
  let comments!: VideoComments
  await mountInPage({
    setup() {
      comments = useVideoComments(() => current.value, actions)
      return () => null
    },
  })
  comments.alias.value = 'Cat'
  comments.draft.value = 'Nobody may know'
  void comments.sendComment()
  current.value = next
  await flushPromises()
  send()
  await flushPromises()
  expect(calls).toMatchObject([{ body: { post_id: 5, display_name_override: 'Cat' } }])
})
