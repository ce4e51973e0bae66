import type { Lang } from '@/i18n/languages'
import { HAN, KANA, LATIN, RARE_KANA, VIETNAMESE } from '@/i18n/letters'

/** A guess from the letters alone. Nothing for Chinese: its two writings look alike, so the translator decides. */
export function detectBannerHeroTextLang(text: string): Lang | undefined {
  if (KANA.test(text) || RARE_KANA.test(text)) return 'ja-JP'
  if (VIETNAMESE.test(text)) return 'vi-VN'
  if (HAN.test(text)) return undefined
  return LATIN.test(text) ? 'en-US' : undefined
}
