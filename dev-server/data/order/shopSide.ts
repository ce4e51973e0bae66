// What a shop can do with an order: a button on the page /api/dev/shop, and `POST /dev/order { id, type, action }`.

import type { Call } from '../../routes'
import type { World } from '../../world'
import type { SampleOrder } from './sampleOrder'

export interface ShopButton {
  /** The `action` of the call. */
  name: string
  label: string
  shows(order: SampleOrder, world: World): boolean
  run(call: Call, order: SampleOrder): unknown
}

export const shopButtons = new Map<string, ShopButton>()

/** A route file adds its own when it is loaded. */
export function addShopButtons(...buttons: ShopButton[]): void {
  for (const button of buttons) shopButtons.set(button.name, button)
}
