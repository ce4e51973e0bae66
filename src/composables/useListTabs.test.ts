import { flushPromises, mount } from '@vue/test-utils'
import { expect, test } from 'vitest'
import { providedVisit } from '@/platform/pages'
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
  const scroller = { scrollTop: 0 }
  let tabs!: ReturnType<typeof makeTabs>
  mount(
    {
      setup() {
        tabs = makeTabs()
        return () => null
      },
    },
    { global: { provide: { [providedVisit as symbol]: { scroller } } } },
  )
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
