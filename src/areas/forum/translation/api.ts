import { post, type Result, withData } from '@/app/http/request'
import { currentLang } from '@/i18n/catalog'
import { translationLangCode } from '@/i18n/languages'
import { extractTranslationsInOrder } from '@/i18n/translationAnswer'
import { recordOf } from '@/lib/fields'

/** One text for each, in the reader's language; empty where there is none. `cacheOnly` has nothing translated anew. */
export async function translateTexts(texts: string[], { cacheOnly = false } = {}): Promise<Result<string[]>> {
  const fields = { texts, lang: translationLangCode(currentLang.value), ...(cacheOnly && { cache_only: true }) }
  const result = await post('/common/translation', fields, { quiet: true })
  return withData(result, (data) => extractTranslationsInOrder(recordOf(data).data ?? data))
}
