/*
 * Sends a result from a picker to the cart below it in a mounted page stack, once with the cart
 * alive and once after a reload that left it unmounted. The log shows the order of loading and
 * receiving.
 */
import { flushPromises, mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import PageStack from '@/components/frame/PageStack.vue'
import { definePageResult } from './pageResult'
import { departing, onPageLoad, openPage, startPages, topPage, usePage, type Visit } from './pages'

const picked = definePageResult<string>()

/** Two carts with the picker on top. A reload leaves the carts unmounted. */
async function start(reloaded: boolean) {
  const log: string[] = []
  const cart = {
    setup() {
      const { id } = usePage()
      // Both carts have the same path, so the id tells whether the receiver was on top or still
      // covered by the picker.
      picked.onReceive((value) => log.push(`${id === topPage()?.id ? 'top' : 'covered'} got ${value}`))
      onPageLoad(() => log.push('load'))
      return () => null
    },
  }
  const state = reloaded ? { place: 1, below: ['/pages/cart', '/pages/cart'] } : null
  history.replaceState(state, '', reloaded ? '/#/pages/map' : '/')
  startPages({
    routes: ['/pages/cart', '/pages/map'].map((path) => ({ path, bar: 'own' })),
    entry: '/pages/cart',
    load: async (path) => (path === '/pages/cart' ? cart : { render: () => null }),
  })
  departing.value = []
  mount(PageStack)
  if (!reloaded) for (const link of ['/pages/cart', '/pages/map'] as const) openPage(link)
  await flushPromises()
  // Drops the loads of the opening, so that the log holds only what follows the sending.
  log.length = 0
  return { log, picker: topPage() as Visit }
}

test.each([
  ['at once', false, ['covered got Osaka']],
  ['after a reload, once it has loaded', true, ['load', 'top got Osaka']],
])('only the page right below gets a result: %s', async (_name, reloaded, expected) => {
  const { log, picker } = await start(reloaded)
  picked.send(picker, 'Osaka')
  picker.close()
  await flushPromises()
  // A closed page has no page below it any more, so this value is dropped, not queued.
  picked.send(picker, 'from a closed page')
  expect(log).toEqual(expected)

  // Brings up the lower cart, where a result delivered to the wrong inbox would now come out.
  topPage()?.close()
  await flushPromises()
  expect(log.filter((line) => line.includes('got'))).toHaveLength(1)
})
