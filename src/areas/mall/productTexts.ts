// Merchants write in Japanese or Chinese, and machine translation leaves bits of its instructions in front of a text.
// Every product text is cleaned before it is shown or looked up.

import { currentLang } from '@/i18n/catalog'
import { normalizeLangHeaderValue, normalizeSupportedLang, translationIn } from '@/i18n/languages'
import { quoted } from '@/i18n/punctuation'
import { firstText } from '@/lib/fields'
import { isolated } from '@/lib/isolated'
import { type Aliases, wireOf } from '@/lib/wire'
import { CATEGORY_TEXTS, SERVICE_TEXTS, SPEC_TEXTS, type TextTable } from './productTextTables'

const RULES_AND_LABEL = /^R\d+\s*[:：].{0,260}?(?:原文|原始文本|source|original)\s*[:：]\s*/is
const LABEL = /^(?:原文|原始文本|source|original)\s*[:：]\s*/i
const WORDS = '[^\\r\\n!.?。]'
const RULE_SENTENCE = new RegExp(
  `^(?:R\\d+|(?:规则|規則|Rule)\\s*\\d*)\\s*[:：]\\s*${WORDS}{0,100}(?:必须|必須|必ず|must|should)` +
    `${WORDS}{0,140}(?:翻译|翻譯|译|訳|translate)${WORDS}*[!.?。]\\s*`,
  'i',
)

export function cleanProductDisplayText(value: unknown): string {
  if (typeof value !== 'string' && typeof value !== 'number') return ''
  let text = String(value).trim().replace(RULES_AND_LABEL, '').replace(LABEL, '')
  while (RULE_SENTENCE.test(text)) text = text.replace(RULE_SENTENCE, '')
  return text.replace(/\s+/g, ' ').trim()
}

/** The first line of a question about a product; nothing where it has no name. */
export function productLine(title: string | undefined): string {
  const name = cleanProductDisplayText(title)
  return name && `${quoted(isolated(name))}\n`
}

/** The `lang` of the mall's requests: "zh-cn", "en", "ja" … */
export const getProductDisplayLang = (): string => normalizeLangHeaderValue(currentLang.value)

/** A row whose texts the server may have translated. */
export interface WireTranslated extends Aliases<'translationStatus' | 'translationLang'> {
  translation_status?: 'translated' | 'manual' | 'pending'
  translation_lang?: string
}

/** Whether the server has sent the texts of this row in the language. */
export function hasBackendProductTranslation(row: unknown, lang = getProductDisplayLang()): boolean {
  const { translation_status, translationStatus, translation_lang, translationLang } = wireOf<WireTranslated>(row)
  const status = firstText(translation_status, translationStatus).toLowerCase()
  const into = firstText(translation_lang, translationLang)
  const sameLanguage = !!into && normalizeSupportedLang(into) === normalizeSupportedLang(lang)
  return sameLanguage && ['translated', 'manual'].includes(status)
}

/** Whether a text is worth sending to the translator: it has kana, Han characters or Hangul. */
export const shouldTranslatePreviewText = (text: string, lang = getProductDisplayLang()): boolean =>
  lang !== 'zh-cn' && /[\u3040-\u30ff\u3400-\u9fff\uac00-\ud7af]/.test(text)

/** Looks up common words. `unknown` has a word for the others; without it they stay as they are. */
function lookUpIn(table: TextTable, { keepsKana = false } = {}) {
  const rows = new Map(table.flatMap(([keys, texts]) => keys.map((key) => [key, texts] as const)))
  return (value: unknown, lang: string = currentLang.value, unknown = (text: string) => text): string => {
    const text = cleanProductDisplayText(value)
    const code = normalizeSupportedLang(lang)
    if (keepsKana && code === 'ja-JP' && /[\u3040-\u30ff]/.test(text)) return text
    const known = rows.get(text)
    return known ? translationIn(code, known) : unknown(text)
  }
}

/** Colours and sizes. A Japanese reader keeps the merchant's own Japanese: ブルー does not become 青. */
export const translateProductSpecText = lookUpIn(SPEC_TEXTS, { keepsKana: true })
/** A shop's services. */
export const translateProductStaticText = lookUpIn(SERVICE_TEXTS)
export const translateProductCategoryText = lookUpIn(CATEGORY_TEXTS)
