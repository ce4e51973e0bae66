/*
 * Holds the paged reviews of one product, their counts and the translation of single rows. Each
 * page load goes through `fetchProductReviews`, which may also refresh the counts.
 */
import { shallowRef } from 'vue'
import { usePagedList } from '@/composables/usePagedList'
import { useRowTranslations } from '@/composables/useRowTranslations'
import type { Id } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'
import { fetchProductReviews, translateReview } from './api'
import type { ProductReviewRow, ReviewStatistics } from './review'

export function useProductReviews(kind: GoodsKind, id: Id) {
  const statistics = shallowRef<ReviewStatistics>({ total: 0, figure: 0 })

  const reviews = usePagedList<ProductReviewRow>(async (page) => {
    const result = await fetchProductReviews(kind, id, page)
    // A failed page or one without counts leaves the earlier counts standing, rather than
    // resetting them to zero.
    if (result.ok && result.data.statistics) statistics.value = result.data.statistics
    return result
  })

  return { reviews, statistics, ...useRowTranslations(reviews, (row) => translateReview(row.content)) }
}
