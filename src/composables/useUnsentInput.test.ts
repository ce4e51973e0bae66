import { expect, test } from 'vitest'
import { nextTick } from 'vue'
import { restartPages, topPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { mountInPage } from '../../tests/mountInPage'
import { useUnsentInput } from './useUnsentInput'

let input: { text: string; newPassword: string }
const page = {
  setup() {
    input = useUnsentInput({ text: '', newPassword: '' })
    return () => null
  },
}

/** What the page finds when it starts anew for this user; 0 is a guest. */
async function textFor(id: number): Promise<string> {
  useUserStore().$patch({ id, isLogin: id > 0 })
  restartPages(() => true)
  for (let ticks = 0; ticks < 20 && !topPage()?.drawn; ticks += 1) await nextTick()
  return input.text
}

test('what was typed waits for its user, and for nobody else', async () => {
  useUserStore().$patch({ id: 7, isLogin: true })
  await mountInPage(page)
  input.text = 'mine'
  expect([await textFor(7), await textFor(0), await textFor(7), await textFor(8)]).toEqual(['mine', '', 'mine', ''])
})

test('a password is never stored', async () => {
  await mountInPage(page)
  Object.assign(input, { text: 'tea', newPassword: 'secret' })
  dispatchEvent(new Event('pagehide'))
  expect(sessionStorage.getItem('kobanest:unsent')).toMatch(/^(?!.*secret).*tea/)
})
