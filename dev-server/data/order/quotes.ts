// What goods cost, shop by shop. A quote and its order are worked out by the same functions; a point is worth a yen.

import { listOf, numberOf, recordOf } from '../../../src/lib/fields'
import type { GoodsKind } from '../../../src/links/mall'
import { Refusal } from '../../routes'
import { sample, type World } from '../../world'
import { requirePurchase } from '../groups/groupPurchases'
import { type GroupPurchase, groupPriceOf } from '../groups/teams'
import type { SampleCoupon } from '../mall/coupons'
import { goodsOf, type SampleGoods, type SampleSku, skuOf } from '../mall/goods'
import { missingGoods, notEnoughStock } from '../mall/refusals'
import type { SampleShop } from '../mall/shops'
import { noCommonDelivery, specialGoodsMixed } from './checkoutRefusals'

/** The least that an order costs in money. */
export const MIN_CASH = 50

export interface Basket {
  shop: SampleShop
  lines: { goods: SampleGoods; sku: SampleSku; number: number; price: number; group?: GroupPurchase }[]
  /** The goods alone. */
  price: number
}

/** By token: the quotes that have not become an order yet. */
export const openQuotes = sample(() => new Map<string, { userId: number; price: number }>())

/** The goods alone. */
export const priceOf = (baskets: Pick<Basket, 'price'>[]): number => baskets.reduce((sum, { price }) => sum + price, 0)

export function basketsOf(world: World, userId: number, kind: GoodsKind, rows: unknown): Basket[] {
  const baskets = new Map<SampleShop, Basket>()
  for (const row of listOf(rows).map(recordOf)) {
    const goods = goodsOf(world, kind, row.goods_id)
    const sku = skuOf(goods, row.sku_id)
    const number = Math.floor(numberOf(row.number))
    if (!goods || goods.hidden || !sku || number < 1) throw new Refusal(missingGoods)
    if (number > sku.stock) throw new Refusal(notEnoughStock)
    const basket = baskets.get(goods.shop) ?? { shop: goods.shop, lines: [], price: 0 }
    const group = kind === 'groups' ? requirePurchase(world, userId, goods, row) : undefined
    const price = kind === 'groups' && !group ? sku.marketPrice : groupPriceOf(sku, group?.tier)
    basket.lines.push({ goods, sku, number, price, group })
    basket.price += price * number
    baskets.set(goods.shop, basket)
  }
  if (!baskets.size) throw new Refusal(missingGoods)
  const lines = [...baskets.values()].flatMap((basket) => basket.lines)
  if (lines.length > 1 && lines.some(({ goods }) => goods.special)) throw new Refusal(specialGoodsMixed, { status: 0 })
  return [...baskets.values()]
}

/** The ways of delivery that all the goods allow. */
export function methodsOf(baskets: Basket[]): number[] {
  const [first, ...others] = baskets.flatMap(({ lines }) => lines.map(({ goods }) => goods.deliveryMethods))
  const common = first.filter((method) => others.every((methods) => methods.includes(method)))
  if (!common.length) throw new Refusal(noCommonDelivery, { status: 0 })
  return common
}

/** A shop charges the highest freight among its goods once. A pickup costs only its home delivery, if there is one. */
export const freightOf = ({ lines }: Basket, method: number, homeDeliveryFee = 0): number =>
  method > 2 ? homeDeliveryFee : Math.max(...lines.map(({ goods }) => goods.freight))

export function discountOf(coupon: SampleCoupon | undefined, price: number, freight: number): number {
  if (!coupon) return 0
  const effect = coupon.type === 'vip' ? coupon.usertype : coupon.type
  if (effect === 'shipping') return freight
  if (effect === 'reduction') return Math.min(coupon.price, price + freight - 1)
  const percent = Number(coupon.discount) > 10 ? Number(coupon.discount) : Number(coupon.discount) * 10
  return price - Math.round((price * percent) / 100)
}

/** The terms of a basket of special-points goods. */
export function specialTermsOf({ lines, price }: Basket) {
  const special = lines.find(({ goods }) => goods.special)?.goods.special
  if (!special) return undefined
  const cash = Math.max(special.min_cash_pay ?? MIN_CASH, Math.round((price * (special.cash_percent ?? 0)) / 100))
  return { points: price - cash, needsIdentity: special.realname_required !== 0 }
}
