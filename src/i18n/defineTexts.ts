/** One text in the languages it is written in. The last three may be left out where the build can derive them. */
export interface TextEntry {
  'zh-CN': string
  'en-US': string
  'ja-JP': string
  'vi-VN': string
  'zh-TW'?: string
  'ko-KR'?: string
  'ne-NP'?: string
}

/** The texts of one section of the catalog; a key may have a group: "errors.offline". */
export interface Texts<K extends string = string> {
  section: string
  entries?: Record<K, TextEntry>
}

/** Source form of a text file. The build keeps the section name and moves the texts into bundles, by language. */
export function defineTexts<K extends string>(section: string, entries: Record<K, TextEntry>): Texts<K> {
  return { section, entries }
}
