// The lines of the cart: as the app holds them, and as the server and the local copy have them.

import { type DeliveryMethod, readDeliveryMethods } from '@/areas/mall/deliveryMethods'
import type { GoodsDetail } from '@/areas/mall/goods/goodsDetail'
import { type GoodsSku, isOnOffer, normalizeCartQuantity, readSku, writeSku } from '@/areas/mall/goods/goodsSku'
import { bcmul } from '@/lib/decimals'
import { firstText, type Id, idOf, listOf, numberOf, textOf, wireId } from '@/lib/fields'
import { priceNumber } from '@/lib/prices'
import { type Unread, wireOf } from '@/lib/wire'
import type { GoodsKind } from '@/links/mall'
import type { CartCheckoutLine } from '@/links/order'
import type { WireCartLine } from './wire'

export interface CartItem {
  shopId: Id
  shopName: string
  goodsId: Id
  kind: GoodsKind
  /** The server's four names for the kind, and its group, which go back as they came. */
  marks: Required<Pick<WireCartLine, 'type' | 'goods_type' | 'order_type' | 'activity_type' | 'groups_id'>>
  title: string
  image: string
  sku: GoodsSku
  number: number
  /** What the line costs. */
  sum: number
  deliveryMethods: DeliveryMethod[]
  checked: boolean
}

/** A line that can no longer be bought. */
export interface CartInvalidEntry extends Pick<CartItem, 'goodsId' | 'kind' | 'title' | 'image' | 'sku'> {
  id: number
  reason: string
}

/** Shops, products and group deals each have ids of their own, so that equal ones meet in a cart. */
export const lineKey = ({ shopId, kind, goodsId, sku }: Pick<CartItem, 'shopId' | 'kind' | 'goodsId' | 'sku'>) =>
  [shopId, kind, goodsId, sku.id].join('-')

const sumFor = (sku: GoodsSku, number: number): number => priceNumber(bcmul(sku.price, number))

function getCartProductType(row: Unread<WireCartLine>): GoodsKind {
  const named = firstText(row.type, row.goods_type, row.order_type, row.activity_type).toLowerCase()
  const marked = [row.is_groups, row.is_group_buy, row.group_id, row.groups_id].find(Boolean)
  return named === 'groups' || numberOf(marked) > 0 ? 'groups' : 'goods'
}

/** A line never arrives checked. */
export function readCartItem(item: unknown): CartItem {
  const row = wireOf<WireCartLine>(item)
  const sku = readSku(row.sku)
  const number = normalizeCartQuantity(row.number)
  return {
    shopId: idOf(row.shop_id),
    shopName: textOf(row.shop_name),
    goodsId: idOf(row.goods_id, row.id),
    kind: getCartProductType(row),
    marks: {
      type: textOf(row.type),
      goods_type: textOf(row.goods_type),
      order_type: textOf(row.order_type),
      activity_type: textOf(row.activity_type),
      groups_id: numberOf(row.groups_id),
    },
    title: textOf(row.title),
    image: textOf(row.image),
    sku: { ...sku, id: idOf(row.sku_id, sku.id) },
    number,
    sum: priceNumber(row.sum, sumFor(sku, number)),
    deliveryMethods: readDeliveryMethods(row),
    checked: false,
  }
}

export function readInvalidEntry(item: unknown): CartInvalidEntry {
  const row = wireOf<WireCartLine>(item)
  const { kind, title, image, sku } = readCartItem(row)
  const id = Math.floor(numberOf(row.id))
  return { id, goodsId: idOf(row.goods_id), kind, title, image, sku, reason: textOf(row.reason_text) }
}

export const readCartItems = (rows: unknown): CartItem[] =>
  listOf(rows)
    .map(readCartItem)
    .filter(({ goodsId }) => goodsId)

export const writeCartItem = (line: CartItem): Unread<WireCartLine> => ({
  shop_id: wireId(line.shopId),
  shop_name: line.shopName,
  goods_id: wireId(line.goodsId),
  title: line.title,
  number: line.number,
  image: line.image,
  sku: writeSku(line.sku),
  sku_id: wireId(line.sku.id),
  sum: line.sum,
  checked: line.checked,
  ...line.marks,
  delivery_methods: line.deliveryMethods.join(','),
})

/** The line with another quantity, at its SKU's price. */
export const withNumber = (line: CartItem, number: number): CartItem => ({
  ...line,
  number,
  sum: sumFor(line.sku, number),
})

export const toCheckoutLine = ({
  goodsId,
  sku,
  number,
}: Pick<CartItem, 'goodsId' | 'sku' | 'number'>): CartCheckoutLine => ({
  goods_id: wireId(goodsId),
  number,
  sku_id: wireId(sku.id),
})

export const newCartItem = (goods: GoodsDetail, sku: GoodsSku, number: number): CartItem => ({
  shopId: goods.shop.id,
  shopName: goods.shop.name,
  goodsId: goods.id,
  kind: 'goods',
  marks: { type: 'goods', goods_type: 'goods', order_type: 'goods', activity_type: 'goods', groups_id: 0 },
  title: goods.title,
  image: goods.image,
  sku,
  number,
  sum: sumFor(sku, number),
  deliveryMethods: goods.deliveryMethods,
  checked: false,
})

/** The line with the product's present name, price and stock; nothing when it can't be bought any more. */
export function refreshCartItem(line: CartItem, goods: GoodsDetail & { special: boolean }): CartItem | undefined {
  const sku = goods.skus.find(({ id }) => id === line.sku.id)
  if (!goods.listed || goods.special || !sku?.stock || !isOnOffer(sku, line.kind)) return undefined
  const refreshed = {
    ...line,
    shopId: goods.shop.id || line.shopId,
    shopName: goods.shop.name || line.shopName,
    title: goods.title || line.title,
    image: goods.image || line.image,
    deliveryMethods: goods.deliveryMethods,
    sku,
  }
  return withNumber(refreshed, Math.min(line.number, sku.stock))
}
