// A SKU is one variant of a product that can be bought: one option of each spec group, with its price and stock.

import { cleanProductDisplayText } from '@/areas/mall/productTexts'
import { specDecoder } from '@/areas/mall/specText'
import { finiteOf, type Id, idOf, isRecord, listOf, numberOf, recordOf, textOf, wholeOf, wireId } from '@/lib/fields'
import { type Unread, wireOf } from '@/lib/wire'
import type { GoodsKind } from '@/links/mall'
import { extractImageUrl } from './goodsImages'
import type { WireSku } from './wire'

export interface GoodsSku {
  /** Empty for one that can't be bought. */
  id: Id
  price: number
  marketPrice: number
  /** Null for no limit; undefined where the record does not mention a stock at all. */
  stock?: number | null
  /** As the server writes it; `isOnOffer` reads it. */
  state?: number
  /** Decoded, in the order of the spec groups. */
  difference: string[]
  thumbnail: string
}

/** A product's SKU is on offer with 0 or without a state, a group deal's with anything but 0. */
export const isOnOffer = ({ state }: Pick<GoodsSku, 'state'>, kind: GoodsKind): boolean =>
  kind === 'groups' ? state !== 0 : !state

export interface GoodsSpecGroup {
  /** Empty for a group that was made from the SKUs. */
  name: string
  /** Where a SKU's `difference` names its option of this group. */
  position: number
  /** Decoded, cleaned, and none twice. */
  options: string[]
}

export function normalizeCartQuantity(value: unknown, fallback = 1): number {
  const quantity = Math.floor(numberOf(value))
  return quantity > 0 ? quantity : fallback
}

/** Null stands for no limit. */
export function normalizeStock(value: unknown): number | null {
  return finiteOf(value) === null ? null : wholeOf(value)
}

/** Carts and orders also hold a SKU's options as a record, or as a text with commas. */
function optionsOf(sku: unknown): unknown[] {
  const { difference } = wireOf<WireSku>(sku)
  if (Array.isArray(difference) || isRecord(difference)) return Object.values(difference)
  return textOf(difference)
    .split(',')
    .map((part) => part.trim())
    .filter(Boolean)
}

/** A reader for the options of one product. */
function optionReader(options: readonly unknown[]): (option: unknown) => string {
  const decode = specDecoder(options)
  return (option) => (typeof option === 'object' ? '' : cleanProductDisplayText(decode(option)))
}

export function readSku(item: unknown, readOption = optionReader(optionsOf(item))): GoodsSku {
  const sku = wireOf<WireSku>(item)
  return {
    id: Number(sku.id) > 0 ? idOf(sku.id) : '',
    price: numberOf(sku.price),
    marketPrice: numberOf(sku.market_price),
    stock: sku.stock === undefined ? undefined : normalizeStock(sku.stock),
    state: finiteOf(sku.state) ?? undefined,
    difference: optionsOf(item).map(readOption),
    thumbnail: extractImageUrl(sku.thumbnail),
  }
}

/** All SKUs of one product. */
export function readSkus(items: unknown): GoodsSku[] {
  const rows = listOf(items)
  const readOption = optionReader(rows.flatMap(optionsOf))
  return rows.map((row) => readSku(row, readOption))
}

/** As the server takes it back with a cart line. */
export const writeSku = ({
  id,
  price,
  marketPrice,
  stock,
  state,
  difference,
  thumbnail,
}: GoodsSku): Unread<WireSku> => ({
  id: wireId(id),
  price,
  market_price: marketPrice,
  stock,
  state: state === undefined ? undefined : String(state),
  difference,
  thumbnail,
})

const distinct = (options: string[]) => [...new Set(options)].filter(Boolean)

/** Where the server names no groups for several SKUs, their options make them. */
export function readSpecGroups(spu: unknown, skus: readonly GoodsSku[]): GoodsSpecGroup[] {
  const named = listOf(spu)
    .map(recordOf)
    .map(({ name, item }) => ({ name, options: listOf(item).map((option) => recordOf(option).name) }))
  const readOption = optionReader(named.flatMap(({ options }) => options))
  if (named.length || skus.length < 2)
    return named.map(({ name, options }, position) => ({
      name: cleanProductDisplayText(name),
      position,
      options: distinct(options.map(readOption)),
    }))
  const length = Math.max(...skus.map(({ difference }) => difference.length))
  return Array.from({ length }, (_, position) => ({
    name: '',
    position,
    options: distinct(skus.map(({ difference }) => difference[position])),
  })).filter(({ options }) => options.length)
}
