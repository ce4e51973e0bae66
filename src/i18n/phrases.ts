// Fixed phrases that the server writes in Chinese or Japanese, in the user's language. They are matched whole.
// The tables are loaded after the first page; until then a phrase shows as it came.

import { currentLang } from './catalog'
import { DERIVED_LANGS, type Lang, normalizeLangHeaderValue } from './languages'

export interface Phrases {
  /** Chinese to Japanese for Japanese, Japanese to Chinese for the languages derived from Chinese. */
  visible: Record<string, string>
  /** Simplified Chinese to the derived language. */
  extended: Record<string, string>
}

const tables = new Map<string, { visible: Map<string, string>; extended: Map<string, string> }>()

const loaders: Record<Lang, (() => Promise<{ default: Phrases }>) | undefined> = {
  'en-US': undefined,
  'vi-VN': undefined,
  'ja-JP': () => import('virtual:phrases/ja-JP'),
  'zh-CN': () => import('virtual:phrases/zh-CN'),
  'zh-TW': () => import('virtual:phrases/zh-TW'),
  'ko-KR': () => import('virtual:phrases/ko-KR'),
  'ne-NP': () => import('virtual:phrases/ne-NP'),
}

/** Without a connection phrases show as they came, until the next change of language. */
export async function loadPhrases(lang: Lang = currentLang.value): Promise<void> {
  if (tables.has(lang)) return
  const file = await loaders[lang]?.().catch(() => undefined)
  if (file)
    tables.set(lang, {
      visible: new Map(Object.entries(file.default.visible)),
      extended: new Map(Object.entries(file.default.extended)),
    })
}

/** A Simplified Chinese text in Traditional Chinese, Korean or Nepali; any other text or language passes unchanged. */
export function localizeExtendedText(text: string, lang: string): string {
  const full = DERIVED_LANGS.find((code) => normalizeLangHeaderValue(code) === lang) ?? lang
  return tables.get(full)?.extended.get(text) ?? text
}

const translators = new Set<(phrase: string) => string>()

/** For an area whose server has phrases of its own, in all languages. The translator returns nothing for any other. */
export const addPhraseTranslator = (translate: (phrase: string) => string): void => void translators.add(translate)

/** A fixed phrase as the user should see it. The tables have nothing for English and Vietnamese. */
export function normalizeVisibleText(text: unknown, lang: string = currentLang.value): string {
  const phrase = String(text ?? '')
  const translated = [...translators].map((translate) => translate(phrase)).find(Boolean)
  return translated ?? localizeExtendedText(tables.get(lang)?.visible.get(phrase) ?? phrase, lang)
}
