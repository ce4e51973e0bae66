// The two lists from which the profile's region is chosen. Looking around in them changes nothing.

import { computed, shallowRef } from 'vue'
import { mapData, type Result } from '@/app/http/results'
import { fetchAreas, fetchRegions } from '@/areas/places/api'
import type { Area } from '@/areas/places/area'
import { normalizeForumRegionName, withRegionNames } from '@/areas/places/names'
import { useRecord } from '@/composables/useRecord'
import { useUserStore } from '@/stores/user'
import { formatLocationLabel } from './profileFields'

/** The server names the eight regions in Japanese, whatever the language. */
async function fetchNamedRegions(): Promise<Result<Area[]>> {
  return mapData(await fetchRegions(), (areas) =>
    areas.map((area) => ({ ...area, name: normalizeForumRegionName(area.name) })),
  )
}

export function useRegionChoice() {
  const user = useUserStore()
  /** Whose children are listed. */
  const parent = shallowRef<Area>()
  const parents = useRecord(fetchNamedRegions, { immediate: false })
  const children = useRecord(() => fetchAreas(parent.value?.id ?? ''), { immediate: false })

  const storedParent = computed(() => parents.data?.find(({ id }) => Number(id) === user.province_id))
  const storedChild = computed(() => children.data?.find(({ id }) => Number(id) === user.city_id))
  const label = computed(
    () => withRegionNames(user.region) || formatLocationLabel(storedParent.value?.name, storedChild.value?.name),
  )

  function selectLocationParent(area?: Area): void {
    if (area === parent.value && children.state !== 'failed') return
    parent.value = area
    children.clear()
    if (area?.id) void children.load()
  }

  /** Starts at the stored region, else at the first. */
  async function loadRootAreas(): Promise<void> {
    if (!parents.data?.length) await parents.load()
    selectLocationParent(storedParent.value ?? parents.data?.[0])
  }

  // A region that is stored by its ids alone gets its name from the lists.
  if (!user.region && user.province_id) void loadRootAreas()

  return { parents, children, parent, storedChild, label, selectLocationParent, loadRootAreas }
}
