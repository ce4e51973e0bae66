import { textOf } from '@/lib/fields'
import { getParam, safeDecodeURIComponent } from '@/lib/query'
import { readSharedPickup } from '@/links/pickupContext'

/** What the page of a product or group deal is opened with. A scanned code brings its values in `scene`. */
export function readGoodsQuery(query: Record<string, string>) {
  const scene = 'scene' in query ? getParam(safeDecodeURIComponent(query.scene)) : undefined

  return {
    id: textOf((scene ?? query).id),
    scene,
    pickup: readSharedPickup(query),
    returnShopId: textOf(query.from_shop_id),
  }
}
