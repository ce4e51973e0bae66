// The one catalog of fixed texts. A page's texts arrive in the current language before the page shows,
// so a look-up never waits, and every text on the screen follows a change of language.

import { ref } from 'vue'
import { isolated } from '@/lib/isolated'
import { getStoredOrSystemLang } from './chosenLanguage'
import { groupCount } from './groupCount'
import { type Lang, SUPPORTED_LANGS } from './languages'

type AreaTexts = Record<string, string>
type Loader = () => Promise<{ default: AreaTexts }>

const loaders = new Map<string, Record<Lang, Loader | AreaTexts>>()
const loaded = new Map<Lang, { areas: Set<string>; texts: Map<string, string> }>()

/**
 * The language that the app speaks now. The common store changes it, once its texts are there. Not a shallow ref: a watcher
 * that lists one among its sources runs even when none of them has changed.
 */
export const currentLang = ref<Lang>(getStoredOrSystemLang())

/** Called by the text files themselves, see scripts/textsPlugin.ts. */
export function registerTexts(area: string, languages: Record<Lang, Loader | AreaTexts>): void {
  loaders.set(area, languages)
  for (const [lang, texts] of Object.entries(languages))
    if (typeof texts !== 'function') keep(lang as Lang, area, texts)
}

/** The same in a build, where a bundle of texts is one file per language beside the app's scripts. */
export function registerTextBundle(name: string): void {
  const loader = (lang: Lang) => [lang, () => import(/* @vite-ignore */ `./${name}.${lang}.js`)]
  registerTexts(name, Object.fromEntries(SUPPORTED_LANGS.map(loader)))
}

function keep(lang: Lang, area: string, areaTexts: AreaTexts): void {
  const { areas, texts } = loaded.get(lang) ?? { areas: new Set(), texts: new Map() }
  for (const [key, text] of Object.entries(areaTexts)) texts.set(key, text)
  loaded.set(lang, { areas: areas.add(area), texts })
}

/** Loads what the scripts loaded so far need in a language. Fails when the files can't be had. */
export async function loadTexts(lang?: Lang): Promise<void> {
  const wanted = lang ?? currentLang.value
  const missing = [...loaders].filter(([area]) => !loaded.get(wanted)?.areas.has(area))
  if (!missing.length) return
  await Promise.all(
    missing.map(async ([area, languages]) => {
      const texts = languages[wanted]
      keep(wanted, area, typeof texts === 'function' ? (await texts()).default : texts)
    }),
  )
  // While these were on their way another area may have come, or the user changed the language.
  await loadTexts(lang)
}

/** Loads a module together with its texts. */
export async function withTexts<T>(part: Promise<T>): Promise<T> {
  const module = await part
  await loadTexts()
  return module
}

export function findText(key: string, lang = currentLang.value): string | undefined {
  return loaded.get(lang)?.texts.get(key)
}

export type TextParams = Record<string, unknown>

/**
 * Fills `{name}` placeholders; one without a value stays, so that a text can be filled in two passes. A number
 * gets its digits grouped, unless it is a `{year}`, a name written from right to left stands apart, and `{count|post|posts}` is the singular or plural that goes with a value.
 */
export function interpolateI18nText(text: string, params: TextParams = {}, lang = currentLang.value): string {
  return text.replace(/\{(\w+)(?:\|([^|{}]*)\|([^|{}]*))?\}/g, (whole, name, singular, plural) => {
    const value = Object.hasOwn(params, name) ? params[name] : undefined
    if (value === undefined || value === null) return whole
    // None of our languages has more than these two forms.
    if (plural !== undefined) return String(value) === '1' ? singular : plural
    return typeof value === 'number' && name !== 'year' ? groupCount(value, lang) : isolated(String(value))
  })
}

/** The text of a key made at run time, or the key itself. Fixed keys go through `useText`, which checks them. */
export function $t(key: string, params?: TextParams, lang?: Lang): string {
  const text = findText(key, lang)
  return text === undefined ? key : interpolateI18nText(text, params, lang)
}
