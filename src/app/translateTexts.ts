import { post } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { currentLang } from '@/i18n/catalog'
import { translationLangCode } from '@/i18n/languages'
import { extractTranslationsInOrder } from '@/i18n/translationAnswer'
import { innerData } from '@/lib/fields'

interface TranslateOptions {
  /** As it is sent; the short code of the reader's language by default. */
  lang?: string
  /** Nothing is translated anew. */
  cacheOnly?: boolean
  quiet?: boolean
}

/** The translator's payload, for a caller that reads it in its own way. */
export async function requestTranslation(
  texts: readonly string[],
  { lang = translationLangCode(currentLang.value), cacheOnly = false, quiet = true }: TranslateOptions = {},
): Promise<Result<unknown>> {
  const fields = { texts, lang, ...(cacheOnly && { cache_only: true }) }
  const result = await post('/common/translation', fields, { quiet, relayed: true })
  return withData(result, (data, body) => innerData(data) ?? body)
}

/** One translation for each text; empty where the server has none. Names go through `useDynamicTexts`, which caches. */
export const translateTexts = async (texts: readonly string[], options?: TranslateOptions): Promise<Result<string[]>> =>
  withData(await requestTranslation(texts, options), extractTranslationsInOrder)
