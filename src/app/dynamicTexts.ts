// Short texts that people typed in (names of boards, tags, categories, pickup points) in the reader's language. The
// server translates them on demand; its responses are cached, so that each is requested once.

import { HAN, KANA } from '@/i18n/langOf'
import { normalizeSupportedLang } from '@/i18n/languages'
import { extractTranslationsInOrder } from '@/i18n/translationAnswer'
import { innerData, textOf } from '@/lib/fields'
import { stored } from '@/platform/storage'
import { post } from './http/request'

const DEFAULT_SCENE = 'dynamic-label'
const MOST_KEPT = 300

type Cache = Record<string, { text: string; updatedAt: number } | undefined>

const storedCache = stored<Cache | null>('kobanest:dynamic-text-i18n:v2', null, {
  rebuildable: true,
})
let cache: Cache | undefined
/** Pending requests, so that two pages that need the same text share one. */
const pending = new Map<string, Promise<string>>()

const keyOf = (text: string, language: unknown, scene = DEFAULT_SCENE) =>
  [normalizeSupportedLang(language), scene.trim() || DEFAULT_SCENE, text.trim()].join('\n')

function keptTranslations(): Cache {
  cache ??= storedCache.read() ?? {}
  return cache
}

function keep(key: string, text: string): void {
  const kept = keptTranslations()
  kept[key] = { text, updatedAt: Date.now() }
  const surplus = Object.keys(kept).length - MOST_KEPT
  if (surplus <= 0) return
  const age = (key: string) => Number(kept[key]?.updatedAt) || 0
  const oldestFirst = Object.keys(kept).sort((a, b) => age(a) - age(b))
  for (const old of oldestFirst.slice(0, surplus)) delete kept[old]
}

/** The translation that is known already, else an empty text. */
export function getCachedDynamicTranslation(text: string, language: unknown, scene?: string): string {
  return textOf(keptTranslations()[keyOf(text, language, scene)]?.text)
}

/** A guess from the script alone: with kana it is Japanese, Han characters without kana are taken for Chinese. */
export function dynamicTextNeedsTranslation(text: string, language: unknown): boolean {
  const lang = normalizeSupportedLang(language)
  const kana = KANA.test(text)
  if (!text.trim()) return false
  if (lang === 'ja-JP') return !kana
  return lang !== 'zh-CN' || kana || !HAN.test(text)
}

/**
 * Each trimmed text with its translation, or with itself where it needs none; one that could not be translated is
 * missing. `force` asks also for texts that look as if they were in the reader's language.
 */
export async function translateDynamicTexts(
  texts: readonly string[],
  language: unknown,
  { scene, force = false }: { scene?: string; force?: boolean } = {},
): Promise<Record<string, string>> {
  const result: Record<string, string> = Object.create(null)
  const asked: string[] = []
  for (const text of new Set(texts.map((text) => text.trim()).filter(Boolean))) {
    const translation = getCachedDynamicTranslation(text, language, scene)
    if (translation) result[text] = translation
    else if (force || dynamicTextNeedsTranslation(text, language)) asked.push(text)
    else result[text] = text
  }
  const fresh = asked.filter((text) => !pending.has(keyOf(text, language, scene)))
  if (fresh.length) startBatch(fresh, language, scene)
  await Promise.all(
    asked.map(async (text) => {
      const translation = await pending.get(keyOf(text, language, scene))
      if (translation) result[text] = translation
    }),
  )
  return result
}

function startBatch(texts: string[], language: unknown, scene?: string): void {
  const keys = texts.map((text) => keyOf(text, language, scene))
  const answer = requestTranslations(texts, normalizeSupportedLang(language), scene).then((translations) => {
    for (const [i, text] of translations.entries()) if (text) keep(keys[i], text)
    storedCache.write(keptTranslations())
    for (const key of keys) pending.delete(key)
    return translations
  })
  for (const [i, key] of keys.entries()) {
    const translation = answer.then((translations) => translations[i] ?? '')
    pending.set(key, translation)
  }
}

/** By position, as far as the response goes. */
async function requestTranslations(texts: string[], lang: string, scene?: string): Promise<string[]> {
  const fields = { texts, lang, scene: scene?.trim() || DEFAULT_SCENE }
  const result = await post('/common/translation', fields, { quiet: true, codeless: true, relayed: true })
  return result.ok ? extractTranslationsInOrder(innerData(result.data)).slice(0, texts.length) : []
}
