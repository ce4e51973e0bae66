import { expect, test } from 'vitest'
import { setHistory } from '@/areas/mall/screens/search/searchWords'
import { useUserStore } from '@/stores/user'
import { fakeNetwork } from '../../../tests/fakeNetwork'
import { mountInPage } from '../../../tests/mountInPage'
import search from './search.vue'

test('the next user does not see what the former one has searched for', async () => {
  fakeNetwork(() => ({ code: 1, data: {} }))
  const user = useUserStore()
  user.$patch({ id: 7, isLogin: true })
  setHistory('tea')
  const shown = await mountInPage(search)
  expect(shown.text()).toContain('tea')
  user.$patch({ id: 8 })
  await shown.vm.$nextTick()
  expect(shown.text()).not.toContain('tea')
})
