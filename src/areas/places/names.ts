// Names of regions and cities. The server sends a region in whatever spelling it was once given; known ones show in the
// user's language, others as they came. The texts follow a change of language wherever they are read in a template.

import { useText } from '@/i18n/useText'
import { textOf } from '@/lib/fields'
import texts from './texts/names'

const t = useText(texts)

// Four Chinese spellings carry the Latin middle dot (·), all others the Japanese one (・).
const REGION_ALIASES = {
  northJapan: ['北日本エリア', '北日本大区', '北日本'],
  northKantoShinetsu: [
    '北関東信越エリア',
    '北関東・信越エリア',
    '北関東・信越',
    '北关东·信越区',
    '北关东・信越区',
    '北关东信越区',
    '北关东・信越',
  ],
  tokyoMetroCore: [
    '東京都コアエリア',
    '東京都コア',
    '東京都会核心区',
    '东京都会核心区',
    '东京都核心区',
    '东京都会核心',
  ],
  southTokaiKanagawa: [
    '南東海神奈川エリア',
    '南東海・神奈川エリア',
    '南東海・神奈川',
    '南东海·神奈川区',
    '南东海・神奈川区',
    '南东海神奈川区',
    '南东海・神奈川',
  ],
  kinkiChubu: ['近畿中部エリア', '近畿・中部エリア', '近畿・中部', '近畿·中部区', '近畿・中部区', '近畿中部区'],
  setouchi: ['瀬戸内エリア', '瀬戸内', '濑户内大区', '濑户内'],
  kanmonNorthKyushu: [
    '関門北九州エリア',
    '関門・北九州エリア',
    '関門・北九州',
    '关门·北九州区',
    '关门・北九州区',
    '关门北九州区',
    '关门・北九州',
  ],
  southWest: ['南西エリア', '南西大区', '南西'],
} as const

export type RegionKey = keyof typeof REGION_ALIASES

const regions = new Map(
  Object.entries(REGION_ALIASES).flatMap(([key, names]) => names.map((name) => [name as string, key as RegionKey])),
)

export const isRegionName = (name: string): boolean => regions.has(name)

export function normalizeForumRegionName(name: unknown): string {
  const key = regions.get(textOf(name))
  return key ? t(`region.${key}`) : textOf(name)
}

const PARTS_NAMES = '[\\s·・、，,/]'
const namesInText = new RegExp(
  `(^|${PARTS_NAMES})(${[...regions.keys()].sort((a, b) => b.length - a.length).join('|')})(?=$|${PARTS_NAMES})`,
  'g',
)

/** A text of the server in which regions stand beside other words: "北日本エリア · 札幌市" becomes "North Japan · 札幌市". */
export const withRegionNames = (text: string): string =>
  text.replace(namesInText, (_, before, name) => before + normalizeForumRegionName(name))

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
