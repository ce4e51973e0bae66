/*
 * Checks that useShownUser settles a deed whose answer was lost by searching the user again, and
 * that it doesn't mistake the entry of an earlier deed for the new one.
 */
import { expect, test, vi } from 'vitest'
import { h } from 'vue'
import { post } from '@/app/http/request'
import { provideManagementCentre } from '@/areas/admin/centre/managementCentre'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { mountInPage } from '../../../../tests/mountInPage'
import { readSearchedUsers } from './managementUser'
import { type ShownUser, useShownUser } from './useShownUser'

test.each([
  ['arrived', true, 1],
  ['never arrived', false, 0],
])('after a mute, a warning without an answer is looked for in the history: it %s', async (_, arrives, times) => {
  const punish_logs: object[] = []
  fakeNetwork(({ method, path }) => {
    if (method === 'GET') return { code: 1, data: [{ id: 7, punish_logs }] }
    // The mute is logged in both cases, the warning only if it arrives. An answered mute isn't
    // followed by a search, so the view counts 0 entries plus 1 unlisted: finding 2 runs done,
    // finding 1 does not.
    if (path === '/mute' || arrives) punish_logs.push({ action: path })
    return path === '/mute' ? { code: 1 } : undefined
  })
  let shown!: ShownUser
  const Detail = {
    setup() {
      shown = useShownUser(readSearchedUsers([{ id: 7 }])[0])
      return () => null
    },
  }
  await mountInPage({
    setup() {
      provideManagementCentre('user')
      return () => h(Detail)
    },
  })
  await shown.act({ call: () => post('/mute'), success: '' })
  const done = vi.fn()
  await shown.act({ call: () => post('/warn'), success: '', done })
  expect(done).toHaveBeenCalledTimes(times)
})
