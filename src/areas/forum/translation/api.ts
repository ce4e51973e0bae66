import { post, type Result, withData } from '@/app/http/request'
import { currentLang } from '@/i18n/catalog'
import { translationLangCode } from '@/i18n/languages'
import { extractTranslationsInOrder } from '@/i18n/translationAnswer'

const getPostTranslateLang = () => translationLangCode(currentLang.value)

/** One text for each, in the reader's language; empty where there is none. `cacheOnly` has nothing translated anew. */
export async function translateTexts(texts: string[], { cacheOnly = false } = {}): Promise<Result<string[]>> {
  const fields = { texts, lang: getPostTranslateLang(), ...(cacheOnly && { cache_only: true }) }
  return withData(await post('/common/translation', fields, { quiet: true }), extractTranslationsInOrder)
}
