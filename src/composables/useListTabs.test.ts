import { flushPromises } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { mountInPage } from '../../tests/mountInPage'
import { useListTabs } from './useListTabs'
import { usePagedList } from './usePagedList'

test('a tab loads when it is first opened, and keeps its rows and place until the lists are reloaded', async () => {
  const requests: string[] = []
  const listOf = (name: string) =>
    usePagedList(async () => {
      requests.push(name)
      return { ok: true, data: { rows: [name], more: false }, msg: '', body: {} }
    })
  const makeTabs = () => useListTabs({ open: listOf('open'), done: listOf('done'), help: undefined }, 'unknown')
  let tabs!: ReturnType<typeof makeTabs>
  const page = await mountInPage({
    setup() {
      tabs = makeTabs()
      return () => null
    },
  })
  const scroller = page.get('.page').element
  scroller.scrollTo = (to) => void Object.assign(scroller, { scrollTop: (to as ScrollToOptions).top })
  async function open(tab: typeof tabs.tab) {
    tabs.tab = tab
    await flushPromises()
  }

  await tabs.restart()
  scroller.scrollTop = 900
  await open('done')
  scroller.scrollTop = 20
  await open('help')
  await open('open')
  expect([requests, tabs.list?.rows, scroller.scrollTop]).toEqual([['open', 'done'], ['open'], 900])
  await tabs.refresh()
  await open('done')
  expect(requests).toEqual(['open', 'done', 'open', 'done'])
})
