import { shallowRef, watch } from 'vue'
import { get } from '@/app/http/request'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import {
  type PickupBoardItem,
  type PickupBoardSnapshot,
  pickupBoardExpiryDelay,
  pickupBoardRegion,
  pickupBoardResponseItems,
  readPickupBoardItems,
  withoutEnded,
} from './pickupBoard'

export interface PickupBoardHost {
  regionId: string | number
  active: boolean
  refreshKey: number
  initialSnapshot?: PickupBoardSnapshot
}

/** The slots of the host's region. They load whenever the host changes, and each leaves when it ends; nothing polls. */
export function usePickupBoard(host: Readonly<PickupBoardHost>, onSnapshot: (snapshot: PickupBoardSnapshot) => void) {
  const latest = useLatestRequest()
  const expiry = usePageTimer()
  const region = () => pickupBoardRegion(host.regionId)
  const items = shallowRef(host.initialSnapshot?.regionId === region() ? withoutEnded(host.initialSnapshot.items) : [])

  function show(next: readonly PickupBoardItem[]): void {
    items.value = withoutEnded(next)
    if (items.value.length) expiry.after(pickupBoardExpiryDelay(items.value), () => replace(items.value))
    else expiry.stop()
  }

  function replace(next: readonly PickupBoardItem[]): void {
    show(next)
    onSnapshot({ regionId: region(), items: items.value })
  }

  async function load(): Promise<void> {
    show(items.value)
    const result = await latest.send(() =>
      get('/kobanest/common/pickupBoard', { region_id: region() }, { timeout: 15_000 }),
    )
    if (result) replace(result.ok ? readPickupBoardItems(pickupBoardResponseItems(result.body)) : [])
  }

  watch(
    [region, () => host.active, () => host.refreshKey],
    ([key, active], [formerKey = key]) => {
      if (key !== formerKey) replace([])
      if (active) void load()
      else latest.cancel()
    },
    { immediate: true },
  )

  return items
}
