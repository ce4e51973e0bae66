// The pages show what has failed, so no request here has a toast.

import { get } from '@/app/http/request'
import { type Failure, failureOf, type Result, withData } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import texts from '@/areas/mall/texts/shopIndex'
import { useText } from '@/i18n/useText'
import { type Id, idOf, isRecord, recordOf, textOf } from '@/lib/fields'
import { readShopDirectoryItem, readShopInfo, type ShopInfoRecord } from './shopInfo'

const t = useText(texts)
const LIST_ROWS = 20

const invalidData = (): Failure => failureOf('unreadable', t('invalidData'))

export async function fetchShops(keyword: string, page: number) {
  const result = await get('/kobanest/shop/lists', { page, list_rows: LIST_ROWS, keyword }, { quiet: true })
  return withPage(result, { page, limit: LIST_ROWS, endsAt: 'lastPage' }, (row) => {
    const shop = readShopDirectoryItem(row)
    return shop.id ? shop : undefined
  })
}

/** `slug` is the one that led here, for a record that names none. */
export async function loadShopInfo(id: Id, slug = ''): Promise<Result<ShopInfoRecord>> {
  const result = await get('/kobanest/shop/getShopInfo', { id }, { quiet: true })
  if (!result.ok) return result
  const payload = [recordOf(result.data).data, result.data].find(isRecord)
  return payload ? withData(result, () => readShopInfo({ domain_slug: slug, ...payload }, id)) : invalidData()
}

/** The shop behind a sub-domain. */
export async function resolveShopSlug(slug: string): Promise<Result<{ id: Id; slug: string }>> {
  const result = withData(await get('/kobanest/shop/resolve', { slug }, { quiet: true }), (data) => {
    const { id, domain_slug } = recordOf(data)
    return { id: idOf(id), slug: textOf(domain_slug) || slug }
  })
  return result.ok && !result.data.id ? invalidData() : result
}
