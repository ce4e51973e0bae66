import { randomUUID } from 'node:crypto'
import { DELIVERY_METHODS } from '../../../src/areas/mall/deliveryMethods'
import type { WireCheckoutQuote, WireCheckoutShop } from '../../../src/areas/order/checkout/wire'
import { orderPath } from '../../../src/areas/order/orderStates'
import { type Fields, flagOf, listOf, numberOf, recordOf, textOf } from '../../../src/lib/fields'
import type { OrderType } from '../../../src/links/order'
import type { SampleUser } from '../../data/account/users'
import { translate } from '../../data/common/dictionary'
import { findSlot, pickupOptions, requireSlot, reserveSlot } from '../../data/groups/pickup'
import { dealLineRow } from '../../data/groups/teamRows'
import { offeredCoupons, receivedCoupons } from '../../data/mall/coupons'
import { goodsOf } from '../../data/mall/goods'
import { addressesOf } from '../../data/order/addresses'
import * as refusals from '../../data/order/checkoutRefusals'
import { selfPickupOf } from '../../data/order/orderRow'
import { holdForOrder, orders } from '../../data/order/orders'
import {
  type Basket,
  basketsOf,
  discountOf,
  freightOf,
  MIN_CASH,
  methodsOf,
  openQuotes,
  priceOf,
  specialTermsOf,
} from '../../data/order/quotes'
import { makeOrder } from '../../data/order/sampleOrder'
import { issuePayToken } from '../../data/pay/payments'
import { type Call, Refusal, type Routes, routes, signedIn } from '../../routes'
import type { World } from '../../world'

const { MERCHANT, SCHEDULED_PICKUP } = DELIVERY_METHODS

function requireAddress(world: World, user: SampleUser, id: unknown) {
  const own = addressesOf(world, user.id)
  const address = own.find((one) => one.id === Number(id)) ?? own[0]
  if (!address) throw new Refusal(refusals.addressRequired, { status: 0 })
  return address
}

function quotedShop(
  { world, lang }: Pick<Call, 'world' | 'lang'>,
  user: SampleUser,
  basket: Basket,
  method: number,
  chosen: Fields,
): WireCheckoutShop {
  const { shop, lines, price } = basket
  const scheduled = method === SCHEDULED_PICKUP
  const slot = scheduled
    ? findSlot(world, shop.id, chosen.scheduled_pickup_point_id, chosen.scheduled_pickup_slot_id)
    : undefined
  const fee = flagOf(chosen.pickup_home_delivery) ? (slot?.homeDeliveryFee ?? undefined) : undefined
  const terms = specialTermsOf(basket)
  return {
    shop_id: shop.id,
    shop_name: shop.name,
    products: lines.map(({ goods, sku, number, group }) => ({
      id: goods.id,
      title: translate(goods.title, lang),
      image: goods.images[0],
      number,
      sku: {
        id: sku.id,
        price: sku.price.toFixed(2),
        market_price: sku.marketPrice.toFixed(2),
        difference: sku.options,
      },
      freight_id: shop.id,
      shop_category_id: goods.shopCategoryId,
      payment_rule_type: goods.special ? 'special_score_cash' : 'normal',
      ...(goods.kind === 'groups' && dealLineRow(group)),
    })),
    freight: { name: '', price: freightOf(basket, method, fee).toFixed(2) },
    order_price: price.toFixed(2),
    remarks: '',
    coupon: offeredCoupons(world, user.id, shop.id, price),
    special_score_cash: terms && {
      enabled: true,
      score_required: terms.points,
      missing_score: Math.max(0, terms.points - user.score),
      valid: true,
      error: '',
      realname_required: Number(terms.needsIdentity),
    },
    ...selfPickupOf(shop),
    scheduled_pickup_options: pickupOptions(world, shop.id),
    pickup_home_delivery: Number(fee !== undefined),
    pickup_home_delivery_fee: fee ?? 0,
  }
}

/** One shop's part of an order, checked. Nothing is taken yet. */
function planOrder(world: World, user: SampleUser, type: OrderType, row: Fields) {
  const [basket, ...others] = basketsOf(world, user.id, type, row.products)
  const deliveryMethod = numberOf(row.delivery_method)
  if (others.length || !methodsOf([basket]).includes(deliveryMethod)) throw new Refusal(refusals.staleQuote)
  const { shop, lines, price } = basket
  const slot =
    deliveryMethod === SCHEDULED_PICKUP
      ? requireSlot(world, shop.id, row.scheduled_pickup_point_id, row.scheduled_pickup_slot_id)
      : undefined
  const homeDelivery = flagOf(row.pickup_home_delivery)
  if (homeDelivery && slot?.homeDeliveryFee !== numberOf(row.pickup_home_delivery_fee))
    throw new Refusal(refusals.staleQuote)
  const freight = freightOf(basket, deliveryMethod, homeDelivery ? (slot?.homeDeliveryFee ?? 0) : 0)

  const terms = specialTermsOf(basket)
  if (terms?.needsIdentity && !flagOf(user.is_verified))
    throw new Refusal(refusals.identityRequired, { status: 0, data: { reason: 'realname_required' } })
  const coupon = receivedCoupons(world).find(
    ({ id, userId, used, coupon }) =>
      id === Number(row.coupon_id) && userId === user.id && !used && coupon.shopId === shop.id && coupon.limit <= price,
  )
  if (numberOf(row.coupon_id) && (!coupon || terms)) throw new Refusal(refusals.couponUnusable)
  const discount = discountOf(coupon?.coupon, price, freight)
  const points = terms?.points ?? numberOf(row.use_score)
  if (points < 0) throw new Refusal(refusals.staleQuote)
  const plan = { user, shop, lines, deliveryMethod, freight, discount, points, coupon, remarks: textOf(row.remarks) }
  return { plan, slot, homeDelivery, price, cost: price + freight - discount }
}

/** The quote sets no limit for a shop, so points that one shop's order can't take go to the next. */
function sharePoints(user: SampleUser, parts: ReturnType<typeof planOrder>[]): void {
  let left = parts.reduce((sum, { plan }) => sum + plan.points, 0)
  if (left > user.score) throw new Refusal(refusals.notEnoughPoints)
  if (parts.reduce((sum, { cost }) => sum + cost, 0) - left < MIN_CASH) throw new Refusal(refusals.staleQuote)
  for (const { plan, cost } of parts) {
    plan.points = Math.min(left, cost)
    left -= plan.points
  }
}

/** Both kinds of order have the same calls, each under its own path. */
const routesOf = (type: OrderType): Routes => ({
  [`POST ${orderPath(type, 'getOrderGoodsList')}`]: signedIn(({ world, user, body, lang }) => {
    const baskets = basketsOf(world, user.id, type, body.data)
    const methods = methodsOf(baskets)
    const method = methods.find((code) => code === Number(body.delivery_method)) ?? methods[0]
    // Only a shop that delivers by itself must know the place before it can quote.
    const withoutAddress = method !== MERCHANT && !addressesOf(world, user.id).length
    const addressData = withoutAddress ? undefined : requireAddress(world, user, body.address_id)
    const chosen = recordOf(body.scheduled_pickup_selections)
    const lists = baskets.map((basket) =>
      quotedShop({ world, lang }, user, basket, method, recordOf(chosen[basket.shop.id])),
    )
    const token = randomUUID()
    openQuotes(world).set(token, { userId: user.id, price: priceOf(baskets) })
    const statis = {
      allnum: baskets.flatMap(({ lines }) => lines).reduce((sum, { number }) => sum + number, 0),
      allsub: lists.reduce((sum, shop) => sum + Number(shop.order_price) + Number(shop.freight.price), 0),
    }
    return {
      token,
      addressData,
      orderData: { lists, statis, delivery_method: method, delivery_methods: methods.join() },
      user_score_available: user.score,
      score_ratio: 1,
      min_cash_pay: MIN_CASH,
    } satisfies WireCheckoutQuote
  }),

  [`POST ${orderPath(type, 'addOrder')}`]: signedIn(({ world, user, body }) => {
    const { lists, address_id } = recordOf(body.order)
    const parts = listOf(lists).map((row) => planOrder(world, user, type, recordOf(row)))
    const { name, mobile, province, city, district, ...place } = requireAddress(world, user, address_id)
    const street = [`${province}/${city}/${district}`, place.address, place.address_full].filter(Boolean).join(' ')
    const address = { name, mobile, address: street, address_name: place.address_name }
    sharePoints(user, parts)
    const token = textOf(body.token)
    const quote = openQuotes(world).get(token)
    if (quote?.userId !== user.id || quote.price !== priceOf(parts)) throw new Refusal(refusals.staleQuote)
    openQuotes(world).delete(token)

    const made = parts.map(({ plan, slot, homeDelivery }) => {
      const id = Math.max(...orders(world).map((order) => order.id)) + 1
      const reservationId = slot && reserveSlot(world, slot, homeDelivery)
      const order = makeOrder(id, { ...plan, address, reservationId })
      orders(world).unshift(order)
      holdForOrder(world, order, true)
      return order
    })
    return { token: issuePayToken(world, made), list: made.map(({ id }) => ({ order_id: id, type })) }
  }),
})

export default routes({
  ...routesOf('goods'),
  ...routesOf('groups'),

  'POST /dev/price': ({ world, body }) => {
    for (const sku of goodsOf(world, 'goods', body.goods_id)?.skus ?? []) sku.price = numberOf(body.price)
  },
})
