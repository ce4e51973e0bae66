import { expect, test, vi } from 'vitest'
import { nextTick } from 'vue'
import { successOf } from '@/app/http/results'
import { openPage, relaunch, restartPages, startPages, topPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { mountInPage } from '../../tests/mountInPage'
import { useForm } from './useForm'
import { useUnsentInput } from './useUnsentInput'

const startForm = () => useForm({ text: '', newPassword: '' })
let form: ReturnType<typeof startForm>
const page = {
  setup() {
    form = startForm()
    return () => null
  },
}

async function drawn(): Promise<void> {
  for (let ticks = 0; ticks < 20 && !topPage()?.drawn; ticks += 1) await nextTick()
}

/** What the page finds when it starts anew for this user; 0 is a guest. */
async function textFor(id: number): Promise<string> {
  useUserStore().$patch({ id, isLogin: id > 0 })
  restartPages(() => true)
  await drawn()
  return form.values.text
}

test('what was typed waits for its user, and for nobody else', async () => {
  useUserStore().$patch({ id: 7, isLogin: true })
  await mountInPage(page)
  form.values.text = 'mine'
  expect([await textFor(7), await textFor(0), await textFor(7), await textFor(8)]).toEqual(['mine', '', 'mine', ''])
})

test('who signs in comes back to what they have typed, and who leaves the page does not', async () => {
  await mountInPage(page)
  startPages({
    routes: ['/pages/index', '/pages/user', '/pages/user/auth/auth'].map((path) => ({ path, bar: 'own' })),
    entry: '/pages/index',
    load: async (path) => (path === '/pages/index' ? page : { render: () => null }),
  })
  await drawn()
  const found: string[] = []
  for (const way of ['/pages/user/auth/auth', '/pages/user'] as const) {
    form.values.text = 'typed'
    openPage(way)
    await drawn()
    relaunch('/pages/index')
    await drawn()
    found.push(form.values.text)
  }
  expect(found).toEqual(['typed', ''])
})

test('what was sent does not come back', async () => {
  await mountInPage(page)
  form.values.text = 'sent'
  await form.submit({ call: async () => successOf(null) })
  expect([form.values.text, await textFor(0)]).toEqual(['sent', ''])
})

test('what was typed is kept when the page goes, and soon anyway; a password never is', async () => {
  const kept = () => sessionStorage.getItem('kobanest:unsent')
  await mountInPage(page)
  Object.assign(form.values, { text: 'tea', newPassword: 'secret' })
  dispatchEvent(new Event('pagehide'))
  expect(kept()).toMatch(/^(?!.*secret).*tea/)
  form.values.text = 'rice'
  await vi.waitFor(() => expect(kept()).toMatch(/^(?!.*secret).*rice/))
})

test('a form for anybody leaves the user’s other input alone', async () => {
  useUserStore().$patch({ id: 7, isLogin: true })
  await mountInPage({
    setup() {
      form = startForm()
      useUnsentInput({ key: '' }, { forAnybody: true })
      return () => null
    },
  })
  form.values.text = 'tea'
  expect(await textFor(7)).toBe('tea')
})
