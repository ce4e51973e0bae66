/*
 * Checks that the wait between two codes belongs to one address, by holding back the server's
 * answer and changing the address before or after it arrives.
 */
import { expect, test } from 'vitest'
import { reactive } from 'vue'
import type { Result } from '@/app/http/results'
import { mountInPage } from '../../../tests/mountInPage'
import { type EmailCode, useEmailCode } from './useEmailCode'

test('another address needs no wait, and loses the code that is not for it', async () => {
  const values = reactive({ email: 'linh@exmple.com', code: '' })
  let answer = () => {}
  // The promise stays open until answer() is called, which gives the test a moment between sending
  // and the response.
  const request = () =>
    new Promise<Result<unknown>>((resolve) => {
      answer = () => resolve({ ok: true, data: null, msg: '', body: { code: 1 } })
    })
  let code = {} as EmailCode
  await mountInPage({
    setup: () => {
      code = useEmailCode(request, { values })
      return () => null
    },
  })
  // send() runs up to its first await at once, so the address is already noted when meanwhile()
  // changes it.
  async function send(meanwhile = () => {}): Promise<void> {
    const sent = code.send()
    meanwhile()
    answer()
    await sent
  }

  await send()
  values.code = '123456'
  // Trimmed and in lower case this is the same address, so neither the count nor the code is
  // touched.
  values.email = 'Linh@exmple.com '
  expect([code.left, values.code]).toEqual([60, '123456'])
  values.email = 'linh@example.com'
  // No tick is awaited: the watcher runs synchronously with the assignment.
  expect([code.left, values.code]).toEqual([0, ''])

  // The answer belongs to the address before this change, so it must not start a count for the new
  // one.
  await send(() => (values.email = 'linh@example.jp'))
  expect(code.left).toBe(0)
})
