// The marks between pieces of text, as the reader's language writes them: "Parking: free", 「駐車場：無料」.

import { isolated } from '@/lib/isolated'
import { currentLang } from './catalog'
import type { Lang } from './languages'

const isFullWidth = () => /^(ja|zh)/.test(currentLang.value)

export const colon = (): string => (isFullWidth() ? '：' : ': ')
export const bar = (): string => (isFullWidth() ? '｜' : ' | ')
export const listed = (names: readonly string[]): string => names.map(isolated).join(isFullWidth() ? '、' : ', ')
/** For the names of places. */
export const dotted = (names: readonly string[]): string => names.join(isFullWidth() ? '・' : ', ')
/** Follows a word: "With photos (3)". */
export const bracketed = (note: string | number): string => (isFullWidth() ? `（${note}）` : ` (${note})`)

const QUOTATION_MARKS: Partial<Record<Lang, string>> = {
  'ja-JP': '「」',
  'zh-CN': '《》',
  'zh-TW': '《》',
  'ko-KR': '‘’',
}
export const quoted = (title: string): string => [...(QUOTATION_MARKS[currentLang.value] ?? '“”')].join(title)
