import { detectTickerTextLang } from '@/i18n/detectTickerTextLang'
import type { Lang } from '@/i18n/languages'
import { DEVANAGARI, HANGUL, RARE_KANA } from '@/i18n/letters'

const furtherScripts: [Lang, RegExp][] = [
  ['ko-KR', HANGUL],
  ['ne-NP', DEVANAGARI],
  ['ja-JP', RARE_KANA],
]

/** A guess from the letters alone, for all seven languages. */
export const detectPinnedTextLang = (title: string): Lang | undefined =>
  furtherScripts.find(([, letters]) => letters.test(title))?.[0] ?? detectTickerTextLang(title)
