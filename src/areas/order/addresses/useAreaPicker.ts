import { shallowReactive } from 'vue'
import { isRefusal } from '@/app/http/results'
import { toast } from '@/app/toast'
import texts from '@/areas/order/texts/address'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import type { AreaSelection } from './addressRecord'
import { fetchAddressAreas } from './api'
import { type AreaItem, areaSelectionOf } from './areas'

const TOWN = 2
const t = useText(texts)

/** What `QuelAddress` shows. It belongs to the page, so that the picker opens again where it was left. */
export function useAreaPicker() {
  const latest = useLatestRequest()
  const picker = shallowReactive({
    levels: [] as AreaItem[][],
    chosen: [] as AreaItem[],
    /** The level that is shown. */
    currentIndex: 0,
    loading: false,
    /** Why the last level did not come. */
    problem: '',
    refused: false,
    loadPrefectures,
    switchLevel,
    selectItem,
    setByAreaIds,
  })

  async function loadLevel(level: number, parentId: Id | 0): Promise<void> {
    Object.assign(picker, { loading: true, problem: '' })
    const result = await latest.send(() => fetchAddressAreas(parentId))
    if (!result) return
    picker.loading = false
    if (result.ok && result.data.length) {
      Object.assign(picker, { levels: [...picker.levels.slice(0, level), result.data], currentIndex: level })
      return
    }
    picker.problem = t(result.ok ? 'areaUnavailable' : 'areaLoadFailed')
    picker.refused = result.ok || isRefusal(result)
    // Without a list, the picker itself says it.
    if (level) void toast(picker.problem)
  }

  function loadPrefectures(): void {
    if (!picker.levels.length) void loadLevel(0, 0)
  }

  function switchLevel(level: number): void {
    picker.currentIndex = level
  }

  /** The selection, once a town is chosen. */
  function selectItem(item: AreaItem): AreaSelection | undefined {
    const level = picker.currentIndex
    picker.chosen = [...picker.chosen.slice(0, level), item]
    picker.levels = picker.levels.slice(0, level + 1)
    if (level === TOWN) return areaSelectionOf(picker.chosen)
    void loadLevel(level + 1, item.id)
  }

  /** Changes nothing unless all three are found while they are still wanted. */
  async function setByAreaIds(ids: Id[], isStale: () => boolean): Promise<AreaSelection | 'unknown' | 'failed'> {
    const results = await Promise.all([0 as const, ...ids.slice(0, TOWN)].map((id) => fetchAddressAreas(id)))
    const levels = results.flatMap((result) => (result.ok ? [result.data] : []))
    if (levels.length <= TOWN) return 'failed'
    const chosen = levels.flatMap((areas, level) => areas.find(({ id }) => id === ids[level]) ?? [])
    if (chosen.length <= TOWN || isStale()) return 'unknown'
    latest.cancel()
    Object.assign(picker, { levels, chosen, loading: false, problem: '' })
    return areaSelectionOf(chosen)
  }

  return picker
}

export type AreaPicker = ReturnType<typeof useAreaPicker>
