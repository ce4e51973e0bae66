import type { Lang } from './languages'

const KANA = /[\u3040-\u30ff]/g
const HAN = /[\u3400-\u9fff]/g
const HANGUL = /[\uac00-\ud7af]/g
const DEVANAGARI = /[\u0900-\u097f]/g
const LATIN_WORDS = /[a-z\u00c0-\u01b0\u1ea0-\u1ef9]+/gi
const VIETNAMESE = /[ăđơư\u1ea0-\u1ef9]/i
const ENGLISH = /\b(the|and|for|with|is|are|you|my|of|how|what|where)\b/i
// Frequent characters that neither Japanese nor the other Chinese writing uses.
const SIMPLIFIED = /[这们个说吗请问时间为东车买卖过还对开关发现经门见长业办签证费钱么样让给从动题应该]/
const TRADITIONAL = /[這們說嗎沒麼對關發經會來學國與賣簽證錢樣讓從應裡灣]/

/**
 * The language of what somebody wrote, for `:lang`: fonts, line breaks and a screen reader's voice follow it.
 * Undefined where the letters don't tell.
 */
export function langOf(text: string): Lang | undefined {
  const sample = text.slice(0, 200)
  const count = (pattern: RegExp) => sample.match(pattern)?.length ?? 0
  // In words, roughly: people quote Japanese terms in every language.
  const words = [(count(KANA) + count(HAN)) / 2, count(HANGUL) / 2, count(DEVANAGARI) / 4, count(LATIN_WORDS)]
  const [japaneseOrChinese, korean, nepali] = words
  const most = Math.max(...words)
  if (!most) return undefined
  if (most === korean) return 'ko-KR'
  if (most === nepali) return 'ne-NP'
  if (most !== japaneseOrChinese) return VIETNAMESE.test(sample) ? 'vi-VN' : ENGLISH.test(sample) ? 'en-US' : undefined
  if (SIMPLIFIED.test(sample)) return 'zh-CN'
  if (TRADITIONAL.test(sample)) return 'zh-TW'
  return count(KANA) ? 'ja-JP' : undefined
}
