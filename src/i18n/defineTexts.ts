import type { DerivedLang, Lang } from './languages'

/** One text in the languages it is written in. */
export type TextEntry = Record<Exclude<Lang, DerivedLang>, string> & Partial<Record<DerivedLang, string>>

/** The texts of one section of the catalog; a key may have a group: "errors.offline". */
export interface Texts<K extends string = string> {
  section: string
  entries?: Record<K, TextEntry>
}

/** Source form of a text file. The build keeps the section name and moves the texts into bundles, by language. */
export function defineTexts<K extends string>(section: string, entries: Record<K, TextEntry>): Texts<K> {
  return { section, entries }
}
