import type { Lang } from './languages'
import { HAN, KANA, LATIN, VIETNAMESE } from './letters'

const scripts: [Lang, RegExp][] = [
  ['ja-JP', KANA],
  ['vi-VN', VIETNAMESE],
  ['zh-CN', HAN],
  ['en-US', LATIN],
]

/** A guess from the letters alone; undefined for figures and for scripts that only one of our languages has. */
export const detectTickerTextLang = (title: string): Lang | undefined =>
  scripts.find(([, letters]) => letters.test(title.normalize('NFC')))?.[0]
