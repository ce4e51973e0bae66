// The app's own words in any language, found by what they say in Japanese.

import { readdirSync } from 'node:fs'
import type { TextEntry, Texts } from '../../../src/i18n/defineTexts'

export type Language = 'ja-JP' | 'vi-VN'

const src = new URL('../../../src/', import.meta.url)
const files = readdirSync(src, { recursive: true, encoding: 'utf8' }).filter((file) => /\btexts.\w+\.ts$/.test(file))
const catalog: TextEntry[] = []
for (const file of files) {
  const texts: Texts | undefined = (await import(new URL(file, src).href)).default
  catalog.push(...Object.values(texts?.entries ?? {}))
}

/** One Japanese word may have several translations: the pattern takes each. */
export function wording(japanese: string, language: Language): RegExp {
  const words = catalog.filter((entry) => entry['ja-JP'] === japanese).map((entry) => entry[language])
  if (!words.length) throw new Error(`No text says "${japanese}"`)
  return new RegExp(words.map((word) => word.replace(/[$()*+.?[\\\]^{|}]/g, '\\$&')).join('|'))
}
