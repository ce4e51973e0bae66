import { shallowRef } from 'vue'
import translationTexts from '@/app/texts/translation'
import { toast } from '@/app/toast'
import { useAction } from '@/composables/useAction'
import { usePagedList } from '@/composables/usePagedList'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'
import { fetchProductReviews, translateReview } from './api'
import type { ProductReviewRow, ReviewStatistics } from './review'

const t = useText(translationTexts)

export function useProductReviews(kind: GoodsKind, id: Id) {
  const statistics = shallowRef<ReviewStatistics>({ total: 0, figure: 0 })
  const translating = useAction()

  const reviews = usePagedList<ProductReviewRow>(async (page) => {
    const result = await fetchProductReviews(kind, id, page)
    if (result.ok && result.data.statistics) statistics.value = result.data.statistics
    return result
  })

  function toggleTranslation(row: ProductReviewRow): void {
    if (row.translatedText) return reviews.update(row.id, { showTranslated: !row.showTranslated })
    const failed = () => void toast(t('failed'))
    void translating.run({
      key: row.id,
      call: () => translateReview(row.content),
      done: (text) => (text ? reviews.update(row.id, { translatedText: text, showTranslated: true }) : failed()),
      failed,
    })
  }

  return { reviews, statistics, isTranslating: translating.busy, toggleTranslation }
}
