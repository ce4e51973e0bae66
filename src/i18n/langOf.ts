// The language of a text, guessed from its letters.

import type { Lang } from './languages'

/** With small and half-width katakana. */
export const KANA = /[\u3040-\u30ff\u31f0-\u31ff\uff66-\uff9f]/
export const HAN = /[\u3400-\u4dbf\u4e00-\u9fff\uf900-\ufaff]/
const HANGUL = /[\uac00-\ud7af]/
const DEVANAGARI = /[\u0900-\u097f]/
const LATIN = /[a-z]/i
const VIETNAMESE = /[ăâđêôơưĂÂĐÊÔƠƯáàảãạắằẳẵặấầẩẫậéèẻẽẹếềểễệíìỉĩịóòỏõọốồổỗộớờởỡợúùủũụứừửữựýỳỷỹỵ]/

const letters: Record<Lang, RegExp> = {
  'zh-CN': HAN,
  'en-US': LATIN,
  'ja-JP': KANA,
  'vi-VN': VIETNAMESE,
  'zh-TW': HAN,
  'ko-KR': HANGUL,
  'ne-NP': DEVANAGARI,
}

/** The first language of the order that has one of the text's letters: enough to ask for a translation or not. */
export const firstLangOf = (
  text: string,
  order: readonly Lang[] = ['ja-JP', 'vi-VN', 'zh-CN', 'en-US'],
): Lang | undefined => order.find((lang) => letters[lang].test(text.normalize('NFC')))

const LATIN_WORD = /[a-z\u00c0-\u01b0\u1ea0-\u1ef9]+/i
/** In no other language that people write here. */
const ONLY_VIETNAMESE = /[ăđơư\u1ea0-\u1ef9]/i
const ENGLISH = /\b(the|and|for|with|is|are|you|my|of|how|what|where)\b/i
// Frequent characters that neither Japanese nor the other Chinese writing uses.
const SIMPLIFIED = /[这们个说吗请问时间为东车买卖过还对开关发现经门见长业办签证费钱么样让给从动题应该]/
const TRADITIONAL = /[這們說嗎沒麼對關發經會來學國與賣簽證錢樣讓從應裡灣]/
/** Only Japanese writes these so; the second row is traditional Chinese, too, which `TRADITIONAL` mostly tells. */
const JAPANESE =
  /[駅円県広売図読続営検験覧歳児帰済気実発対変転込働渋沢辺札東車門間時語電話長見買書問題動員場運館線風馬魚陽業務報]/

/**
 * The language of what somebody wrote, for `:lang`: fonts, line breaks and a screen reader's voice follow it.
 * Undefined where the letters don't tell.
 */
export function langOf(text: string): Lang | undefined {
  const sample = text.slice(0, 200)
  const count = (pattern: RegExp) => sample.split(pattern).length - 1
  // In words, roughly: people quote Japanese terms in every language.
  const words = [(count(KANA) + count(HAN)) / 2, count(HANGUL) / 2, count(DEVANAGARI) / 4, count(LATIN_WORD)]
  const [japaneseOrChinese, korean, nepali] = words
  const most = Math.max(...words)
  if (!most) return undefined
  if (most === korean) return 'ko-KR'
  if (most === nepali) return 'ne-NP'
  if (most !== japaneseOrChinese)
    return ONLY_VIETNAMESE.test(sample) ? 'vi-VN' : ENGLISH.test(sample) ? 'en-US' : undefined
  if (SIMPLIFIED.test(sample)) return 'zh-CN'
  if (TRADITIONAL.test(sample)) return 'zh-TW'
  if (KANA.test(sample) || JAPANESE.test(sample)) return 'ja-JP'
  // The letters of all three: a reader of one of them keeps their own voice, anybody else needs one that knows them.
  return /^(zh|ja)/.test(document.documentElement.lang) ? undefined : 'zh-CN'
}
