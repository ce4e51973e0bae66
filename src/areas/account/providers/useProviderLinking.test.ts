/*
 * Checks that a link is sent only while the user who asked is still the current one. The user's id
 * is switched inside the phone's sign-in, the moment at which linkProvider is waiting.
 */
import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { fakeShell } from '../../../../tests/fakeShell'
import { mountInPage } from '../../../../tests/mountInPage'
import { useProviderLinking } from './useProviderLinking'

test.each([
  ['the user who asked', 1, 1],
  ['nobody else', 2, 0],
])('an account at a provider is linked to %s', async (_whom, userId, count) => {
  const user = useUserStore()
  user.id = 1
  const signIn = () => {
    // With 1 nothing changes and one request follows; with 2 the ids differ and none may be sent.
    user.id = userId
    return { code: 'c' }
  }
  fakeShell({ os: 'ios' }, { 'apple.signOut': () => {}, 'apple.signIn': signIn })
  const calls = fakeNetwork(() => ({ code: 1 }))
  let linking!: ReturnType<typeof useProviderLinking>
  await mountInPage({
    setup() {
      linking = useProviderLinking({ isLinked: () => false, linked: () => {} })
      return () => null
    },
  })
  await linking.linkProvider('apple')
  await flushPromises()
  expect(calls).toHaveLength(count)
})
