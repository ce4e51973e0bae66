import { type CallOptions, get, post } from '@/app/http/request'
import { type Failure, failureOf, payloadOf, type Result, withData } from '@/app/http/results'
import { rowsOf } from '@/app/http/withPage'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import { type Fields, firstText, type Id, isSet, recordOf, unwrapPayload, wireId } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'
import { type GoodsDetail, readGoodsDetail } from './goodsDetail'
import { normalizeStock } from './goodsSku'

const pathOf = (kind: GoodsKind) => (kind === 'groups' ? '/kobanest/groups/product' : '/kobanest/product')

/** What a "success" without a product means. */
const DELETED: Failure = { ...failureOf('refused'), status: 200, code: 1 }

export type GoodsQuery = { id: Id; lang?: string } & Record<string, unknown>

/**
 * `readMore` reads what only the caller needs of the record, and `complete` fills it in before it is read. Quiet: the
 * caller shows its own failed state.
 */
export async function fetchGoodsDetail<More extends object = object>(
  kind: GoodsKind,
  query: GoodsQuery,
  readMore?: (row: unknown) => More,
  complete = (row: Fields) => row,
): Promise<Result<GoodsDetail & More>> {
  const response = await get(`${pathOf(kind)}/goods`, { ...query, id: query.id || 0 }, { quiet: true })
  const result = withData(response, payloadOf)
  if (result.ok && !firstText(result.data.id, result.data.title)) return DELETED
  return withData(result, (data) => {
    const row = complete(recordOf(data))
    return { ...readGoodsDetail(row, kind), ...(readMore?.(row) as More) }
  })
}

/** The stock of this moment; null where the server names none. */
export async function requestLiveStock(kind: GoodsKind, skuId: Id): Promise<Result<number | null>> {
  const options: CallOptions = { quiet: true, timeout: 8000 }
  const result = await get(`${pathOf(kind)}/stock`, { sku_id: wireId(skuId) }, options)
  return withData(result, (data) => normalizeStock(unwrapPayload(data)))
}

/** The data say whether it is a favourite now, where the server tells. */
export async function toggleGoodsFollow(kind: GoodsKind, id: Id): Promise<Result<boolean | undefined>> {
  return withData(await post(`${pathOf(kind)}/follow`, { id: wireId(id) }), (data) => {
    const { follow = null } = recordOf(data)
    return follow === null ? undefined : isSet(follow)
  })
}

/** Has the server translate the product and keep the translation, which then comes with its record. */
export const requestProductTranslation = (kind: GoodsKind, id: Id) =>
  post(`${pathOf(kind)}/translation`, { id, lang: getProductDisplayLang() }, { form: true, quiet: true })

export const fetchHasAddress = async (): Promise<Result<boolean>> =>
  withData(
    await get('/kobanest/address/getaddress', { page: '1', limit: '1' }, { quiet: true }),
    (data) => rowsOf(data).length > 0,
  )
