import { watch } from 'vue'
import { withFailureText } from '@/app/http/results'
import { getProductDisplayLang } from '@/areas/mall/productTexts'
import texts from '@/areas/mall/texts/productGoods'
import { useRecord } from '@/composables/useRecord'
import { useText } from '@/i18n/useText'
import type { Fields } from '@/lib/fields'
import type { GoodsKind } from '@/links/mall'
import { fetchGoodsDetail, type GoodsQuery } from './api'

const t = useText(texts)

/** A product or group deal in the reader's language. `readMore` reads the fields that only the one page needs. */
export function useGoodsDetail<More extends object>(
  kind: GoodsKind,
  query: () => GoodsQuery,
  readMore: (row: unknown) => More,
) {
  let earlier: Fields = {}
  /** A field that a reload lacks keeps its value, but for the original of a translation. */
  function layOverEarlier(row: Fields): Fields {
    earlier = { ...earlier, translation_original: null, ...row }
    return earlier
  }

  const record = useRecord(async () => {
    const result = await fetchGoodsDetail(kind, { ...query(), lang: getProductDisplayLang() }, readMore, layOverEarlier)
    return withFailureText(result, t(!result.ok && result.why === 'unreachable' ? 'loadFailedDesc' : 'loadFailed'))
  })

  watch(getProductDisplayLang, () => {
    record.clear()
    void record.load()
  })
  return record
}
