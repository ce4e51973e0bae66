/*
 * Runs the edit page against a fake network to check two moments when changes could get lost:
 * cancelling during a save, and a restart of the page during an upload.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { successOf } from '@/app/http/results'
import { shownToast } from '@/app/toast'
import { readBoard } from '@/areas/forum/boards/forumBoard'
import type { ComposeMode } from '@/areas/publish/compose/composeMode'
import { type ComposeState, useComposeState } from '@/areas/publish/compose/useComposeState'
import { currentDialog } from '@/platform/dialogs'
import { restartPages, topPageRefuses } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { fakeNetwork, noAnswer } from '../../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../../tests/mountInPage'
import { question } from '../../../../../tests/question'
import { useEditPost } from './useEditPost'

/** With another title. The page may be mounted anew, so its parts are read anew as well. */
async function openChangedPost() {
  useUserStore().$patch({ id: 7, isLogin: true })
  fakeNetwork(() => ({
    code: 1,
    data: { title: 'Old', category_id: 8, can_edit: 1, media: [{ type: 2, video_id: 3 }] },
  }))
  // Setup writes into this shared object, so after a restart it holds the new state, while a
  // variable taken earlier still holds the old one.
  const page = {} as { state: ComposeState; mode: ComposeMode }
  await mountInPage({
    setup() {
      page.state = useComposeState(async () => successOf([readBoard({ id: 8 })]))
      page.mode = useEditPost('5', page.state)
      return () => null
    },
  })
  await flushPromises()
  page.state.form.title = 'New'
  return page
}

test('changes that are being saved are not offered to be discarded', async () => {
  const { state, mode } = await openChangedPost()
  // The call gets no answer, which keeps the action busy while the cancel is tried.
  void state.action.run({ call: noAnswer })
  void mode.handleCancel()
  // No question was asked, the page still refuses to go, and the toast gives the reason.
  expect([question(), topPageRefuses(), shownToast.value?.message]).toEqual([undefined, true, 'Saving…'])
})

test('an edit comes back without the video that was still on its way, and says so', async () => {
  const page = await openChangedPost()
  const { form } = page.state
  form.videos = [...form.videos, { client_key: 'a', status: 'uploading' }]
  // Lets the watch in useEditPost store the changed form before the restart.
  await flushPromises()
  restartPages(() => true)
  await flushPromises()
  // Proves that the page was really built again, so the title 'New' must come from the stored
  // input and not from the old form.
  expect(page.state.form).not.toBe(form)
  expect(page.state.form).toMatchObject({ title: 'New', videos: [{ id: 3 }] })
  // One video was uploading, so the dialog counts one lost file. Video 3, which has an id, is
  // kept.
  expect(currentDialog()).toMatchObject({ request: { text: expect.stringContaining('1 file ') } })
})
