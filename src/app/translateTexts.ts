import { post, type Result, withData } from '@/app/http/request'
import { currentLang } from '@/i18n/catalog'
import { translationLangCode } from '@/i18n/languages'
import { extractTranslationsInOrder } from '@/i18n/translationAnswer'
import { recordOf } from '@/lib/fields'

interface TranslateOptions {
  /** As it is sent; the short code of the reader's language by default. */
  lang?: string
  /** Nothing is translated anew. */
  cacheOnly?: boolean
  quiet?: boolean
}

/** One translation for each text; empty where the server has none. Names go through `useDynamicTexts`, which caches. */
export async function translateTexts(
  texts: readonly string[],
  { lang = translationLangCode(currentLang.value), cacheOnly = false, quiet = true }: TranslateOptions = {},
): Promise<Result<string[]>> {
  const result = await post('/common/translation', { texts, lang, ...(cacheOnly && { cache_only: true }) }, { quiet })
  return withData(result, (data) => extractTranslationsInOrder(recordOf(data).data ?? data))
}
