/*
 * Pins down the requests that the mall's writing calls send: method, path and body. One stored
 * cart record is read into a line, and the calls made with that line are compared with bodies
 * derived from the same record.
 */
import { testWrites } from '../../../tests/writes'
import { sendCartChange, syncCart } from './cart/api'
import { readCartItem } from './cart/cartLine'
import { receiveCoupon } from './coupons/api'
import { toggleGoodsFollow } from './goods/api'
import { toggleShopFollow } from './shops/shopFollow'

const sku = { id: 11, price: 500, market_price: 600, stock: 9, state: '0', difference: ['M'], thumbnail: '/s.jpg' }
/**
 * The spreads merge into one flat record. Its `sum` is 2 × 500, the number times the price in
 * `sku`.
 */
const stored = {
  ...{ shop_id: 6, shop_name: 'Tea', goods_id: 101, title: 'Cup', number: 2, image: '/c.jpg', sku, sku_id: 11 },
  ...{ sum: 1000, checked: false, type: 'goods', goods_type: 'goods', order_type: '', activity_type: '', groups_id: 0 },
  delivery_methods: '1,3',
}
/**
 * `syncCart` and 'del' must give `stored` back whole, so reading may lose none of its fields.
 */
const line = readCartItem(stored)
/**
 * Adding sends the record without these three fields; the underscored names merely take them out
 * of the rest.
 */
const { checked: _checked, activity_type: _type, groups_id: _group, ...added } = stored
/**
 * A step up or down sends just these fields, with the line's number and sum as they stand.
 */
const changed = { goods_id: 101, sku_id: 11, number: 2, sum: 1000 }

// biome-ignore format: a table
testWrites([
  [() => syncCart([line]), 'POST /kobanest/cart/synchro', { cart: [stored], include_invalid: 1 }],
  [() => syncCart([]), 'POST /kobanest/cart/synchro', { cart: [], include_invalid: 1 }],
  [() => syncCart(null), 'POST /kobanest/cart/synchro', { cart: null, include_invalid: 1 }],
  [() => sendCartChange({ type: 'add', line }), 'POST /kobanest/cart/storage', { type: 'add', data: added }],
  [() => sendCartChange({ type: 'bcadd', line }), 'POST /kobanest/cart/storage', { type: 'bcadd', ...changed }],
  [() => sendCartChange({ type: 'bcsub', line }), 'POST /kobanest/cart/storage', { type: 'bcsub', ...changed }],
  [() => sendCartChange({ type: 'del', lines: [line] }), 'POST /kobanest/cart/storage', { type: 'del', data: [stored] }],
  [() => sendCartChange({ type: 'clearinvalid', ids: [4] }), 'POST /kobanest/cart/storage', { type: 'clearinvalid', data: [4] }],
  [() => sendCartChange({ type: 'empty' }), 'POST /kobanest/cart/storage', { type: 'empty' }],
  [() => receiveCoupon('4'), 'POST /kobanest/coupon/receive', { id: 4 }],
  [() => toggleGoodsFollow('goods', '101'), 'POST /kobanest/product/follow', { id: 101 }],
  [() => toggleGoodsFollow('groups', '48'), 'POST /kobanest/groups/product/follow', { id: 48 }],
  [() => toggleShopFollow(9, false), 'POST /kobanest/find/user/setFindUser', { id: 9, type: 'follow' }],
])
