// A product's options ("L", "野菜") in the reader's language, wherever they show.

import { namesOf } from '@/composables/useDynamicTexts'
import { currentLang } from '@/i18n/catalog'
import { cleanProductDisplayText, shouldTranslatePreviewText, translateProductSpecText } from './productTexts'
import { specDecoder, splitAtSlash } from './specText'

const translationOf = namesOf('mall-shop-product')

/** Common words come from a fixed table, all others from the translator. */
export const optionNameOf = (option: string): string =>
  translateProductSpecText(option, currentLang.value, (text) =>
    shouldTranslatePreviewText(text) ? cleanProductDisplayText(translationOf(text)) : text,
  )

/** The options of one product, as the server sends them. */
export function optionNames(options: readonly string[]): string[] {
  const decode = specDecoder(options)
  return options.map((option) => optionNameOf(decode(option))).filter(Boolean)
}

/** The same for an order's line, which has them in one text. */
export function formatSpecText(text: string): string {
  const PIECES = /[^／,，、\s]+/g
  const cleaned = cleanProductDisplayText(text)
  const decode = specDecoder((cleaned.match(PIECES) ?? []).flatMap(splitAtSlash))
  return cleaned.replace(PIECES, (piece) => splitAtSlash(piece).map(decode).map(optionNameOf).join('/'))
}
