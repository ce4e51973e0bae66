import { listOf, recordOf } from '../../../src/lib/fields'
import { translate } from '../../data/common/dictionary'
import { type CartEntry, canBeBought, cartOf, newEntry, removeFromCart } from '../../data/mall/carts'
import { goodsOf, skuOf } from '../../data/mall/goods'
import { missingGoods, notEnoughStock, notForCart } from '../../data/mall/refusals'
import { skuRow } from '../../data/mall/rows'
import { type Fields, number, Refusal, routes, signedIn, text } from '../../routes'
import type { World } from '../../world'

const isLine = ({ goods, sku }: CartEntry, line: Fields) =>
  goods.id === number(line.goods_id) && sku.id === number(line.sku_id)

function lookUp(world: World, line: Fields) {
  const goods = goodsOf(world, 'goods', line.goods_id)
  const sku = skuOf(goods, line.sku_id)
  return goods && sku && !goods.hidden ? { goods, sku } : undefined
}

function entryRow({ id, goods, sku, number }: CartEntry, lang: string) {
  const buyable = Math.min(number, sku.stock)
  return {
    id,
    shop_id: goods.shop.id,
    shop_name: goods.shop.name,
    goods_id: goods.id,
    sku_id: sku.id,
    title: translate(goods.title, lang),
    image: goods.images[0],
    sku: skuRow(goods, sku),
    number: buyable,
    sum: buyable * sku.price,
    delivery_methods: goods.deliveryMethods.join(','),
  }
}

/** Makes the line hold what `quantity` says, given what it holds now. */
function put(world: World, userId: number, line: Fields, quantity: (now: number) => number): void {
  const found = lookUp(world, line)
  if (!found) throw new Refusal(missingGoods)
  if (found.goods.special) throw new Refusal(notForCart)
  const cart = cartOf(world, userId)
  const entry = cart.find((entry) => isLine(entry, line))
  const wanted = Math.max(1, Math.floor(quantity(entry?.number ?? 0)))
  if (wanted > found.sku.stock) throw new Refusal(notEnoughStock)
  if (entry) entry.number = wanted
  else cart.push(newEntry(world, found.goods, found.sku, wanted))
}

export default routes({
  // The phone's lines join the cart. A line that both have keeps the server's quantity.
  'POST /kobanest/cart/synchro': signedIn(({ world, user, body, lang }) => {
    const cart = cartOf(world, user.id)
    for (const line of listOf(body.cart).map(recordOf)) {
      const found = lookUp(world, line)
      if (found && !found.goods.special && !cart.some((entry) => isLine(entry, line)))
        cart.push(newEntry(world, found.goods, found.sku, Math.max(1, Math.floor(number(line.number)))))
    }
    const list = cart.filter(canBeBought).map((entry) => entryRow(entry, lang))
    const invalid = cart
      .filter((entry) => !canBeBought(entry))
      .map((entry) => ({
        ...entryRow(entry, lang),
        reason_text: (entry.goods.hidden ? missingGoods : notEnoughStock)[lang],
      }))
    return text(body.include_invalid) === '1' ? { list, invalid } : list
  }),

  'POST /kobanest/cart/storage': signedIn(({ world, user, body }) => {
    const { type, data } = body
    const remove = (goes: (entry: CartEntry) => boolean) => removeFromCart(world, user.id, goes)
    if (type === 'add') put(world, user.id, recordOf(data), (now) => now + number(recordOf(data).number, 1))
    else if (type === 'bcadd' || type === 'bcsub') put(world, user.id, body, () => number(body.number))
    else if (type === 'del') remove((entry) => listOf(data).some((line) => isLine(entry, recordOf(line))))
    else if (type === 'clearinvalid') remove((entry) => !canBeBought(entry) && listOf(data).includes(entry.id))
    else if (type === 'empty') remove(() => true)
    else throw new Refusal('参数错误')
  }),
})
