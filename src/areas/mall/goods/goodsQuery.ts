import type { SharedPickup } from '@/areas/order/links'
import { numberOf, textOf } from '@/lib/fields'
import { decodeText, getParam } from '@/lib/query'

/** What the page of a product or group deal is opened with. A scanned code brings its values in `scene`. */
export function readGoodsQuery(query: Record<string, string>) {
  const scene = 'scene' in query ? getParam(decodeText(query.scene)) : undefined
  const pickup: SharedPickup = {
    pointId: Math.max(0, numberOf(query.pickup_point_id)),
    slotId: Math.max(0, numberOf(query.pickup_slot_id)),
  }
  return { id: textOf((scene ?? query).id), scene, pickup, returnShopId: textOf(query.from_shop_id) }
}
