import { normalizeForumRegionName } from '@/areas/forum/boards/forumNames'
import { useText } from '@/i18n/useText'
import texts from './texts/names'

const t = useText(texts)

const known = {
  东京: 'tokyo',
  東京: 'tokyo',
  东京都: 'tokyoTo',
  東京都: 'tokyoTo',
  福冈市: 'fukuoka',
  福岡市: 'fukuoka',
  北九州市: 'kitakyushu',
  大阪市: 'osaka',
  名古屋市: 'nagoya',
} as const

/** A stored name may be from before the user changed the language. Names that nobody knows stay as they are. */
export function normalizeLocaleAreaName(name: string): string {
  const place = name.trim()
  return Object.hasOwn(known, place) ? t(known[place as keyof typeof known]) : normalizeForumRegionName(place)
}
