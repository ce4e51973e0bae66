// Where and when a shop hands out its goods, in the reader's language as far as the phrases are known.

import { cleanProductDisplayText, getProductDisplayLang } from '@/areas/mall/productTexts'
import { normalizeSupportedLang, type Translations, translationIn } from '@/i18n/languages'

/**
 * A key must equal the cleaned text exactly, spaces included. Translations go by position:
 * Simplified Chinese, English, Japanese, Vietnamese, Traditional Chinese, Korean, Nepali.
 */
const PICKUP_INFO_SENTENCES = new Map<string, Translations>([
  [
    '每周日 小仓站前可自提；每周三 門司駅前可自提',
    [
      '每周日小仓站前可自提；每周三门司站前可自提',
      'Pickup is available every Sunday near Kokura Station and every Wednesday near Moji Station.',
      '毎週日曜日は小倉駅前、毎週水曜日は門司駅前で受け取りできます。',
      'Có thể nhận hàng vào Chủ nhật hằng tuần gần ga Kokura và thứ Tư hằng tuần gần ga Moji.',
      '每週日可在小倉站前自取；每週三可在門司站前自取',
      '매주 일요일은 고쿠라역 앞, 매주 수요일은 모지역 앞에서 수령할 수 있습니다.',
      'हरेक आइतबार कोकुरा स्टेसन अगाडि र हरेक बुधबार मोजी स्टेसन अगाडि लिन सकिन्छ।',
    ],
  ],
])

/**
 * These patterns accept Chinese and Japanese spellings alike. They are shared between languages,
 * which works as replace starts a global pattern from the beginning each time.
 */
const SUNDAY = /每[周週]日|毎週日曜日/g
const WEDNESDAY = /每[周週]三|毎週水曜日/g
const KOKURA = /小[仓倉][站駅]前/g
const MOJI = /[門门]司[站駅]前/g
/**
 * The Japanese table has a narrower pattern of its own, so wording that is already Japanese stays
 * as written.
 */
const AVAILABLE = /可以?自提|受け取り(?:できます|可能)/g

// biome-ignore format: a table
const PICKUP_INFO_PHRASES: Record<string, [RegExp, string][] | undefined> = {
  en: [
    [SUNDAY, 'Every Sunday'], [WEDNESDAY, 'Every Wednesday'], [KOKURA, 'near Kokura Station'],
    [MOJI, 'near Moji Station'], [AVAILABLE, 'pickup available'], [/；/g, '; '],
  ],
  ja: [
    [SUNDAY, '毎週日曜日'], [WEDNESDAY, '毎週水曜日'], [KOKURA, '小倉駅前'],
    [MOJI, '門司駅前'], [/可以?自提/g, '受け取りできます'], [/；/g, '、'],
  ],
  vi: [
    [SUNDAY, 'Chủ nhật hằng tuần'], [WEDNESDAY, 'Thứ Tư hằng tuần'], [KOKURA, 'gần ga Kokura'],
    [MOJI, 'gần ga Moji'], [AVAILABLE, 'có thể nhận hàng'], [/；/g, '; '],
  ],
  'zh-cn': [[/小倉/g, '小仓'], [/門司/g, '门司'], [/駅前/g, '站前']],
}

/**
 * A known whole sentence is translated at once; other texts have their phrases replaced one after
 * another, each on the result of the one before. What no phrase matches stays in its own language.
 */
export function formatPickupInfoText(value: string, lang = getProductDisplayLang()): string {
  const text = cleanProductDisplayText(value)
  const sentence = PICKUP_INFO_SENTENCES.get(text)
  if (sentence) return translationIn(normalizeSupportedLang(lang), sentence)
  // A language without a table only has its spaces tidied.
  return (PICKUP_INFO_PHRASES[lang] ?? [])
    .reduce((done, [phrase, translation]) => done.replace(phrase, translation), text)
    .replace(/\s+/g, ' ')
    .trim()
}
