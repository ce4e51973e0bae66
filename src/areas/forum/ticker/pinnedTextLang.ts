import { detectTickerTextLang } from '@/i18n/detectTickerTextLang'
import type { Lang } from '@/i18n/languages'

const furtherScripts: [Lang, RegExp][] = [
  ['ko-KR', /[\uac00-\ud7af]/],
  ['ne-NP', /[\u0900-\u097f]/],
  ['ja-JP', /[\u31f0-\u31ff\uff66-\uff9f]/],
]

/** A guess from the letters alone, for all seven languages. */
export const detectPinnedTextLang = (title: string): Lang | undefined =>
  furtherScripts.find(([, letters]) => letters.test(title))?.[0] ?? detectTickerTextLang(title)
