/*
 * Checks what the refund form does when a new request gets no answer, both on a page that starts
 * anew and after the user has left. The network is faked, and the form is mounted in a page so
 * that restarting and leaving act on it.
 */
import { expect, test, vi } from 'vitest'
import { shownToast } from '@/app/toast'
import { relaunch, restartPages } from '@/platform/pages'
import { fakeNetwork, noAnswer } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { answer, question } from '../../../../tests/question'
import { applicationOfDraft } from './refundApplication'
import { readRefundQuote } from './refundQuote'
import { useRefundForm } from './useRefundForm'

/**
 * Returns a holder and not the form itself: `setup` runs again when pages restart and puts a new
 * form into `opened.form`. A form taken out earlier is then the old one.
 */
async function openForm() {
  const quote = readRefundQuote({ order_id: 5, items: [{ id: 51 }], max_refund_amount: 900 })
  const opened = {} as { form: ReturnType<typeof useRefundForm> }
  await mountInPage({
    setup() {
      opened.form = useRefundForm(applicationOfDraft(quote), () => {})
      // Without these two choices the checks of a new request would stop it before anything is
      // sent.
      Object.assign(opened.form.values, { expressType: 0, reason: 0 })
      return () => null
    },
  })
  return opened
}

test('a request on its way is sent again from a page that starts anew only after a question', async () => {
  const calls = fakeNetwork(() => noAnswer())
  const opened = await openForm()
  const { form } = opened
  form.addData()
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  restartPages(() => true)
  await vi.waitFor(() => expect(opened.form).not.toBe(form))
  opened.form.addData()
  await vi.waitFor(() => expect(question()?.title).toBe('Send the request again?'))
  // Turning the question down must leave the count of calls at one.
  answer('dismissed')
  expect(calls).toHaveLength(1)
})

test('who leaves during a request whose answer is lost reads that it may exist', async () => {
  let lose = () => {}
  // Keeps the request open until `lose()` is called, so that the page can be left first and the
  // answer lost afterwards.
  const calls = fakeNetwork(() => new Promise((resolve) => (lose = () => resolve(undefined))))
  const opened = await openForm()
  opened.form.addData()
  await vi.waitFor(() => expect(calls).toHaveLength(1))
  relaunch('/pages/user')
  lose()
  await vi.waitFor(() => expect(shownToast.value?.message).toMatch('may have arrived'))
})
