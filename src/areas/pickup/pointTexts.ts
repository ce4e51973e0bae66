import type { Lang } from '@/i18n/languages'
import { POINT_TEXT_FIELDS, type PointTextField, type ScheduledPickupPoint } from './pickupRecords'

export const SCHEDULED_PICKUP_POINT_TRANSLATION_SCENE = 'scheduled-pickup-point'

const TAGS: Record<Lang, string[]> = {
  'zh-CN': ['zh-CN', 'zh-cn', 'zh_cn', 'zh', 'cn'],
  'en-US': ['en-US', 'en-us', 'en_us', 'en'],
  'ja-JP': ['ja-JP', 'ja-jp', 'ja_jp', 'ja', 'jp'],
  'vi-VN': ['vi-VN', 'vi-vn', 'vi_vn', 'vi', 'vn'],
  'zh-TW': ['zh-TW', 'zh-tw', 'zh-Hant', 'zh-hant', 'zh-HK', 'zh-hk', 'zh-MO', 'zh-mo'],
  'ko-KR': ['ko-KR', 'ko-kr', 'ko_KR', 'ko'],
  'ne-NP': ['ne-NP', 'ne-np', 'ne_NP', 'ne'],
}

export const getScheduledPickupPointPresetText = (point: ScheduledPickupPoint, field: PointTextField, lang: Lang) =>
  TAGS[lang].map((tag) => point.presets[field].get(tag)).find(Boolean) ?? ''

/** The shop's own translation comes before the machine's. */
export const resolveScheduledPickupPointText = (
  point: ScheduledPickupPoint,
  field: PointTextField,
  lang: Lang,
  translate: (text: string) => string,
): string => point[field] && (getScheduledPickupPointPresetText(point, field, lang) || translate(point[field]))

/** The texts that the shop has not translated itself. */
export function collectScheduledPickupPointTexts(points: readonly ScheduledPickupPoint[], lang: Lang): string[] {
  const texts = points.flatMap((point) =>
    POINT_TEXT_FIELDS.filter((field) => !getScheduledPickupPointPresetText(point, field, lang)).map(
      (field) => point[field],
    ),
  )
  return [...new Set(texts)].filter(Boolean)
}
