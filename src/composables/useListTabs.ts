import { nextTick, shallowRef } from 'vue'
import { usePage } from '@/platform/pages'
import { onLostAnswer } from './lostAnswers'
import type { PagedRows } from './usePagedList'

type AnyList = Pick<PagedRows<unknown>, 'rows' | 'state' | 'next' | 'restart' | 'refresh' | 'clear'>

/**
 * Tabs that each keep a list and their scroll position; a list loads when its tab is first opened.
 * `const tabs = useListTabs({ open: usePagedList(…), done: usePagedList(…) }, page.query.tab)`, `onPageLoad(tabs.restart)`,
 * `<ChoiceRow v-model="tabs.tab" …>` and `<PagedList :key="tabs.tab" :list="tabs.list" …>`.
 * A tab that shows something else has `undefined` for its list. An unknown `initial` opens the first tab.
 */
export function useListTabs<Lists extends Record<string, AnyList | undefined>>(lists: Lists, initial?: string) {
  type Tab = keyof Lists & string
  const page = usePage()
  const names = Object.keys(lists) as Tab[]
  const tab = shallowRef<string>(names.find((name) => name === initial) ?? names[0])
  const scrollTops = new Map<string, number>()
  let started = false

  async function open(next: Tab): Promise<void> {
    if (next === tab.value) return
    scrollTops.set(tab.value, page.scroller?.scrollTop ?? 0)
    tab.value = next
    const list = lists[next]
    if (started && list?.next === 1 && list.state !== 'loading') void list.restart()
    const top = scrollTops.get(next)
    if (top === undefined || !list?.rows.length) return
    await nextTick()
    page.scrollTo(top)
  }

  function dropHidden(): void {
    scrollTops.clear()
    for (const name of names) if (name !== tab.value) lists[name]?.clear()
  }

  async function reload(how: 'restart' | 'refresh'): Promise<void> {
    started = true
    dropHidden()
    await lists[tab.value]?.[how]()
  }

  onLostAnswer(async () => {
    dropHidden()
    return false
  })

  return {
    lists,
    get tab(): Tab {
      return tab.value
    },
    set tab(next: Tab) {
      void open(next)
    },
    /** The list of the open tab. */
    get list(): Lists[Tab] {
      return lists[tab.value as Tab]
    },
    /** Restarts the open tab's list. The others are dropped, and load again when they are opened. */
    restart: () => reload('restart'),
    /** The same, but the reader keeps their place: after a change that may move a row to another tab. */
    refresh: () => reload('refresh'),
    /** Empties all lists. Nothing loads until `restart`. */
    clear(): void {
      started = false
      scrollTops.clear()
      for (const name of names) lists[name]?.clear()
    },
  }
}
