/*
 * Keeps each user's cart on the server. One route merges the lines that the phone holds and
 * returns the cart, the other changes it as `type` says. A line is known by its goods and SKU ids
 * together, so the same goods in two variants make two lines. Both routes find goods through
 * `lookUp` before adding them.
 */
import type { WireCartLine } from '../../../src/areas/mall/cart/wire'
import { listOf } from '../../../src/lib/fields'
import { type Unread, wireOf } from '../../../src/lib/wire'
import { cartRow } from '../../data/mall/cartRow'
import { type CartEntry, canBeBought, cartOf, newEntry, removeFromCart } from '../../data/mall/carts'
import { goodsOf, skuOf } from '../../data/mall/goods'
import { missingGoods, notEnoughStock, notForCart } from '../../data/mall/refusals'
import { number, Refusal, routes, signedIn, text } from '../../routes'
import type { World } from '../../world'

type SentLine = Unread<WireCartLine>

const readLine = wireOf<WireCartLine>

const isLine = ({ goods, sku }: CartEntry, line: SentLine) =>
  goods.id === number(line.goods_id) && sku.id === number(line.sku_id)

/**
 * Hidden goods count as missing, so they cannot be added. Lines already in the cart stay there and
 * are told apart by `canBeBought`.
 */
function lookUp(world: World, line: SentLine) {
  const goods = goodsOf(world, 'goods', line.goods_id)
  const sku = skuOf(goods, line.sku_id)
  return goods && sku && !goods.hidden ? { goods, sku } : undefined
}

/** Makes the line hold what `quantity` says, given what it holds now. */
function put(world: World, userId: number, line: SentLine, quantity: (now: number) => number): void {
  const found = lookUp(world, line)
  if (!found) throw new Refusal(missingGoods)
  if (found.goods.special) throw new Refusal(notForCart)
  const cart = cartOf(world, userId)
  const entry = cart.find((entry) => isLine(entry, line))
  // Rounds down and never goes below 1, so 2.7 becomes 2 and a quantity of 0 does not remove the
  // line. Too large a quantity is refused, not cut to the stock.
  const wanted = Math.max(1, Math.floor(quantity(entry?.number ?? 0)))
  if (wanted > found.sku.stock) throw new Refusal(notEnoughStock)
  if (entry) entry.number = wanted
  else cart.push(newEntry(world, found.goods, found.sku, wanted))
}

export default routes({
  // The phone's lines join the cart. A line that both have keeps the server's quantity.
  'POST /kobanest/cart/synchro': signedIn(({ world, user, body, lang }) => {
    const cart = cartOf(world, user.id)
    // Unlike `put`, this skips unknown or special goods instead of refusing, so one bad line does
    // not stop the merge. New lines join the array being searched, so of two equal lines from the
    // phone the first one counts.
    for (const line of listOf(body.cart).map(readLine)) {
      const found = lookUp(world, line)
      if (found && !found.goods.special && !cart.some((entry) => isLine(entry, line)))
        cart.push(newEntry(world, found.goods, found.sku, Math.max(1, Math.floor(number(line.number)))))
    }
    const list = cart.filter(canBeBought).map((entry) => cartRow(entry, lang))
    // Goods that are not hidden are put down to stock, so a new rule in `canBeBought` would need a
    // reason of its own here.
    const invalid = cart
      .filter((entry) => !canBeBought(entry))
      .map((entry) => ({
        ...cartRow(entry, lang),
        reason_text: (entry.goods.hidden ? missingGoods : notEnoughStock)[lang],
      }))
    // The shape depends on the request: a plain array, or an object with both lists when
    // `include_invalid` is 1.
    return text(body.include_invalid) === '1' ? { list, invalid } : list
  }),

  'POST /kobanest/cart/storage': signedIn(({ world, user, body }) => {
    // `type` also decides where the line is. 'add' reads it from `data` and adds to the quantity,
    // so 2 on top of 3 makes 5. 'bcadd' and 'bcsub' read it from the body, whose number is the new
    // total: 4 gives 4 with either. 'del' takes a list of lines, while 'clearinvalid' takes entry
    // ids and spares those that can still be bought.
    const { type, data } = body
    const remove = (goes: (entry: CartEntry) => boolean) => removeFromCart(world, user.id, goes)
    if (type === 'add') put(world, user.id, readLine(data), (now) => now + number(readLine(data).number, 1))
    else if (type === 'bcadd' || type === 'bcsub') put(world, user.id, body, () => number(body.number))
    else if (type === 'del') remove((entry) => listOf(data).some((line) => isLine(entry, readLine(line))))
    else if (type === 'clearinvalid') remove((entry) => !canBeBought(entry) && listOf(data).includes(entry.id))
    else if (type === 'empty') remove(() => true)
    else throw new Refusal('参数错误')
  }),
})
