import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { successOf } from '@/app/http/results'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import { type ComposeState, useComposeState } from '@/areas/publish/compose/useComposeState'
import { currentDialog } from '@/platform/dialogs'
import { restartPages } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import { useEditPost } from './useEditPost'

test('an edit comes back without the video that was still on its way, and says so', async () => {
  useUserStore().$patch({ id: 7, isLogin: true })
  fakeNetwork(() => ({
    code: 1,
    data: { title: 'Old', category_id: 8, can_edit: 1, media: [{ type: 2, video_id: 3 }] },
  }))
  let state!: ComposeState
  await mountInPage({
    setup() {
      state = useComposeState(async () => successOf([readBoard({ id: 8 })]))
      useEditPost('5', state)
      return () => null
    },
  })
  await flushPromises()
  const { form } = state
  form.title = 'New'
  form.videos = [...form.videos, { client_key: 'a', status: 'uploading' }]
  await flushPromises()
  restartPages(() => true)
  await flushPromises()
  expect(state.form).not.toBe(form)
  expect(state.form).toMatchObject({ title: 'New', videos: [{ id: 3 }] })
  expect(currentDialog()).toMatchObject({ request: { text: expect.stringContaining('1 file ') } })
})
