/*
 * Fetches pages of mall reviews and translates a single review text. Both list requests go through
 * `get` and then `withPage`, which hands each row to a reader from `./review`, with 10 rows to a
 * page. The product's list can also carry counts, taken from the same response.
 */
import { get } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { type PageOf, withPage } from '@/app/http/withPage'
import { requestTranslation } from '@/app/translateTexts'
import { getStoredOrSystemLang } from '@/i18n/chosenLanguage'
import { extractSingleTranslatedText } from '@/i18n/translationAnswer'
import { type Id, isRecord, numberOf, recordOf, textOf } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'
import {
  type ProductReviewRow,
  type ReviewStatistics,
  readProductReview,
  readUserReview,
  type UserReviewRow,
} from './review'

export async function fetchOwnReviews(kind: GoodsKind, page: number): Promise<Result<PageOf<UserReviewRow>>> {
  // Only group deals send a `type`; for goods the request carries the page alone.
  const result = await get('/kobanest/user/comment', kind === 'groups' ? { page, type: kind } : { page })
  return withPage(result, { page, limit: 10, endsAt: 'lastPageOrNone' }, (row) => readUserReview(row, kind))
}

export async function fetchProductReviews(
  kind: GoodsKind,
  id: Id,
  page: number,
): Promise<Result<PageOf<ProductReviewRow> & { statistics?: ReviewStatistics }>> {
  const path = kind === 'groups' ? '/kobanest/groups/product/comment' : '/kobanest/product/comment'
  const result = await get(path, { id, page }, { quiet: true })
  // The rows are nested under `comment`, so that part is taken out before `withPage` reads it.
  const comment = withData(result, (data) => recordOf(data).comment)
  const reviews = withPage(comment, { page, limit: 10, endsAt: 'lastPageOrNone' }, (row) =>
    readProductReview(row, kind, id),
  )
  // The counts are beside `comment`, not in it, hence the second look at the whole response.
  const { statistics } = recordOf(result.ok && result.data)
  // Without counts the key is left out, so a caller can tell "not sent" from zero.
  if (!reviews.ok || !isRecord(statistics)) return reviews
  const counts = { total: numberOf(statistics.total), figure: numberOf(statistics.figure) }
  return { ...reviews, data: { ...reviews.data, statistics: counts } }
}

/** Empty when the server has no translation. */
export async function translateReview(text: string): Promise<Result<string>> {
  const result = await requestTranslation([text], { lang: getStoredOrSystemLang() })
  return withData(result, (data) => extractSingleTranslatedText(data) || textOf(recordOf(data).content))
}
