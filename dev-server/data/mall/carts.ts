// Each user's cart. It holds what was chosen; prices, stock and whether it can still be bought are looked up anew.

import { sample, type World } from '../../world'
import { sampleUserIds } from '../account/users'
import { goodsOf, type SampleGoods, type SampleSku, skuOf } from './goods'

export interface CartEntry {
  id: number
  goods: SampleGoods
  sku: SampleSku
  number: number
}

const state = sample(() => ({ lastId: 0, carts: new Map<number, CartEntry[]>() }))

/** Linh's: two shops, and a T-shirt that is no longer sold. */
const FIRST_ENTRIES = [
  [106, 10_601, 1],
  [102, 10_201, 2],
  [103, 10_301, 1],
  [116, 11_601, 1],
]

export const newEntry = (world: World, goods: SampleGoods, sku: SampleSku, number: number): CartEntry => ({
  id: ++state(world).lastId,
  goods,
  sku,
  number,
})

export function cartOf(world: World, userId: number): CartEntry[] {
  const kept = state(world).carts.get(userId)
  if (kept) return kept
  const entries = (userId === sampleUserIds.get('linh') ? FIRST_ENTRIES : []).flatMap(([goodsId, skuId, number]) => {
    const goods = goodsOf(world, 'goods', goodsId)
    const sku = skuOf(goods, skuId)
    return goods && sku ? [newEntry(world, goods, sku, number)] : []
  })
  state(world).carts.set(userId, entries)
  return entries
}

export function removeFromCart(world: World, userId: number, goes: (entry: CartEntry) => boolean): void {
  const kept = cartOf(world, userId).filter((entry) => !goes(entry))
  state(world).carts.set(userId, kept)
}

export const canBeBought = ({ goods, sku }: Pick<CartEntry, 'goods' | 'sku'>): boolean => !goods.hidden && sku.stock > 0
