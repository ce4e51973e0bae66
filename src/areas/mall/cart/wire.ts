// A line of the cart as the server writes it and takes it back. The phone's copy has the same names.

import type { WireDeliveryMethods } from '@/areas/mall/deliveryMethods'
import type { WireSku } from '@/areas/mall/goods/wire'
import type { Aliases } from '@/lib/wire'

export interface WireCartLine extends WireDeliveryMethods, Aliases<'is_groups' | 'is_group_buy' | 'group_id'> {
  id: number
  shop_id: number
  shop_name: string
  goods_id: number
  sku_id: number
  title: string
  image: string
  sku: WireSku
  number: number
  sum: number
  /** The phone's alone. */
  checked?: boolean
  type?: string
  goods_type?: string
  order_type?: string
  activity_type?: string
  groups_id?: number
  /** Why it can no longer be bought. */
  reason_text?: string
}
