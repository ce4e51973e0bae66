import { expect, test } from 'vitest'
import { nextTick } from 'vue'
import { successOf } from '@/app/http/results'
import { restartPages, topPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { mountInPage } from '../../tests/mountInPage'
import { useForm } from './useForm'

const startForm = () => useForm({ text: '', newPassword: '' })
let form: ReturnType<typeof startForm>
const page = {
  setup() {
    form = startForm()
    return () => null
  },
}

/** What the page finds when it starts anew for this user; 0 is a guest. */
async function textFor(id: number): Promise<string> {
  useUserStore().$patch({ id, isLogin: id > 0 })
  restartPages(() => true)
  for (let ticks = 0; ticks < 20 && !topPage()?.drawn; ticks += 1) await nextTick()
  return form.values.text
}

test('what was typed waits for its user, and for nobody else', async () => {
  useUserStore().$patch({ id: 7, isLogin: true })
  await mountInPage(page)
  form.values.text = 'mine'
  expect([await textFor(7), await textFor(0), await textFor(7), await textFor(8)]).toEqual(['mine', '', 'mine', ''])
})

test('what was sent does not come back', async () => {
  await mountInPage(page)
  form.values.text = 'sent'
  await form.submit({ call: async () => successOf(null) })
  expect([form.values.text, await textFor(0)]).toEqual(['sent', ''])
})

test('a password is never stored', async () => {
  await mountInPage(page)
  Object.assign(form.values, { text: 'tea', newPassword: 'secret' })
  dispatchEvent(new Event('pagehide'))
  expect(sessionStorage.getItem('kobanest:unsent')).toMatch(/^(?!.*secret).*tea/)
})
