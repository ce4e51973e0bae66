/*
 * Drives `useSubmit` on a mounted page, with the real compose state except for the parts that a
 * test replaces. One test watches the button while a photo uploads. The other sends, fails and
 * taps twice more, which shows how the stored mark of a post on its way decides between asking and
 * sending at once.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test, vi } from 'vitest'
import { reactive } from 'vue'
import { failureOf, successOf } from '@/app/http/results'
import { emptyForm } from '@/areas/publish/form/composeForm'
import { stored } from '@/platform/storage'
import { storedUser } from '@/stores/stored'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { answer, question } from '../../../../tests/question'
import type { ComposeMode } from './composeMode'
import { type ComposeState, useComposeState } from './useComposeState'
import { type SubmitRules, useSubmit } from './useSubmit'

/**
 * `changes` is spread last and so wins over the real state. The mode has no `saved` or `finish`,
 * which follow a success, so a test that submits needs a `send` that fails.
 */
async function openForm(changes: object, send: unknown = async () => successOf({})) {
  const mode = { status: { is: 'ready' }, onItsWay: stored('on-its-way', false) } as ComposeMode
  const rules = { label: 'confirm', findProblem: () => undefined, send } as SubmitRules
  let submit!: ReturnType<typeof useSubmit>
  await mountInPage({
    setup() {
      submit = useSubmit({ ...useComposeState(async () => successOf([])), ...changes } as ComposeState, mode, rules)
      return () => null
    },
  })
  return submit
}

test('a post waits for its photos', async () => {
  const media = reactive({ uploadingCount: 1 })
  const submit = await openForm({ media })
  // Read now, because the computed value turns as soon as the count drops.
  const waits = submit.submitDisabled.value
  media.uploadingCount = 0
  expect([waits, submit.submitDisabled.value]).toEqual([true, false])
})

test.each([
  ['unreachable', true],
  ['refused', false],
] as const)('after an answer that was %s, a second post is asked about: %s', async (why, asks) => {
  const form = reactive({ ...emptyForm(), title: 'At the tap' })
  Object.assign(useUserStore(), { id: 1, token: 'one', isLogin: true })
  // Store and storage hold the same user, as `handleSubmit` gives up before sending if nobody is
  // logged in.
  storedUser.write({ id: 1, token: 'one' })
  const send = vi.fn(async () => failureOf(why))
  fakeNetwork(() => ({ code: 1 }))
  const { handleSubmit } = await openForm({ form, board: { value: {} } }, send)
  // Awaited, so that the first answer is in; a tap during the sending would be dropped by the
  // disabled button.
  await handleSubmit()
  void handleSubmit()
  void handleSubmit()
  await flushPromises()
  // Unreachable leaves the mark, so the double tap brings a question and `send` stays at 1 call.
  // Refused removes it, so one tap sends at once, which makes 2, and the other is dropped.
  expect([!!question(), send.mock.calls.length]).toEqual([asks, asks ? 1 : 2])
  // Cancelling this question means sending again, not giving up.
  answer('cancelled')
  // The form is copied before the question is asked, so a title changed meanwhile must not reach
  // the server.
  form.title = 'Too late'
  await vi.waitFor(() => expect([question(), send.mock.calls.length]).toEqual([undefined, 2]))
  expect(send).toHaveBeenLastCalledWith(expect.objectContaining({ title: 'At the tap' }), {}, '')
})
