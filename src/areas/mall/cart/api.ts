import { type CallOptions, post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { fetchGoodsDetail } from '@/areas/mall/goods/api'
import { isSpecialGoods } from '@/areas/mall/goods/specialPoints'
import { innerData, isRecord, listOf } from '@/lib/fields'
import { type CartItem, readCartItems, readInvalidEntry, refreshCartItem, writeCartItem } from './cartLine'

/**
 * Sends the local lines, null for a phone that never had any, and gets the account's cart with them in it; nothing where
 * the response holds none.
 */
export async function syncCart(lines: readonly CartItem[] | null) {
  const fields = { cart: lines?.map(writeCartItem) ?? null, include_invalid: 1 }
  return withData(await post('/kobanest/cart/synchro', fields, { quiet: true }), (data) => {
    const cart = innerData(data)
    const { list, invalid } = isRecord(cart) ? cart : { list: cart, invalid: null }
    // An empty cart in its place would wipe the local copy.
    if (!Array.isArray(list) && !Array.isArray(invalid)) return undefined
    return { lines: readCartItems(list), invalid: listOf(invalid).map(readInvalidEntry) }
  })
}

/** A guest's lines as the catalogue has them now. A line stays as it is while the server can't be asked about it. */
export async function filterLocalUnavailable(lines: readonly CartItem[]): Promise<CartItem[]> {
  const checked = lines
    .filter(({ sku }) => sku.id)
    .map(async (line) => {
      const result = await fetchGoodsDetail(line.kind, { id: line.goodsId }, (row) => ({
        special: isSpecialGoods(row),
      }))
      if (result.ok) return refreshCartItem(line, result.data)
      return result.status === 200 && result.code !== undefined ? undefined : line
    })
  return (await Promise.all(checked)).filter((line) => line !== undefined)
}

export type CartChange =
  | { type: 'add' | 'bcadd' | 'bcsub'; line: CartItem }
  | { type: 'del'; lines: readonly CartItem[] }
  | { type: 'clearinvalid'; ids: number[] }
  | { type: 'empty' }

function fieldsOf(change: CartChange): object {
  if (change.type === 'empty') return {}
  if (change.type === 'del') return { data: change.lines.map(writeCartItem) }
  if (change.type === 'clearinvalid') return { data: change.ids }
  const { checked: _checked, activity_type: _type, groups_id: _group, ...line } = writeCartItem(change.line)
  const { goods_id, sku_id, number, sum } = line
  return change.type === 'add' ? { data: line } : { goods_id, sku_id, number, sum }
}

export const sendCartChange = (change: CartChange, options?: CallOptions) =>
  post('/kobanest/cart/storage', { type: change.type, ...fieldsOf(change) }, options)
