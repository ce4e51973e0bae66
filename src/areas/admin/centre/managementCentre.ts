// What the tabs of the management centre share. The page provides it, each tab asks for it.

import { type InjectionKey, inject, provide, shallowReactive } from 'vue'
import { useBoardOptions } from './useBoardOptions'

export type MainTab = 'document' | 'audit' | 'report' | 'feedback' | 'user' | 'log'

interface TabLoader {
  /** Loads the first page, unless the rows are fresh and `force` is not set. */
  load(force?: boolean): Promise<void>
  invalidate(): void
  /** Runs at a tap on the tab, before its `load`. */
  onTap?(): void
}

interface ManagementCentre {
  tab: MainTab
  /** The user tab draws the detail; the page then hides its tabs, and its back button returns to them. */
  view: 'main' | 'userDetail'
  readonly boards: ReturnType<typeof useBoardOptions>
  /** Of the tabs that have been opened and have a list. */
  readonly lists: Map<MainTab, TabLoader>
  /** These tabs load anew when they are next tapped or shown. */
  invalidateListCaches(...tabs: MainTab[]): void
}

const provided: InjectionKey<ManagementCentre> = Symbol('management centre')

export function provideManagementCentre(tab: MainTab): ManagementCentre {
  const lists = new Map<MainTab, TabLoader>()
  const centre = shallowReactive<ManagementCentre>({
    tab,
    view: 'main',
    boards: useBoardOptions(),
    lists,
    invalidateListCaches(...tabs) {
      for (const tab of tabs) lists.get(tab)?.invalidate()
    },
  })
  provide(provided, centre)
  return centre
}

export function useManagementCentre(): ManagementCentre {
  const centre = inject(provided)
  if (!centre) throw new Error('Only for parts of the management centre')
  return centre
}
