// Names of boards and regions. The server sends them in whatever spelling a board was once given; known ones show in
// the user's language, others as they came. The texts follow a change of language wherever they are read in a template.

import type { PostPlace } from '@/areas/forum/posts/postPlace'
import texts from '@/areas/forum/texts/names'
import { useText } from '@/i18n/useText'
import { textOf } from '@/lib/fields'

const t = useText(texts)

const FORUM_BOARD_ALIASES = {
  help: ['助け合い', '求助互助', '手续互助', '互助'],
  secondhand: ['無料中古', '免费二手', '中古マーケット', '二手市场'],
  hometown: ['同郷会', '同鄉會', '同乡会'],
  heart: ['心のつながり', '心灵相连'],
  lifeShare: ['生活シェア', '生活分享'],
  cityLife: ['都会生活', '都市生活'],
  secretTalk: ['内緒話', '悄悄话'],
  regionTalk: ['地域雑談', '地域杂谈', '地区杂谈'],
  japanDaily: ['日本あるある', '日本日常'],
  jobs: ['求人・仕事', '工作招聘', 'Jobs'],
  housing: [
    '住まい・引越し',
    '租房搬家',
    '不動産賃貸・売買',
    '賃貸住宅',
    '房产租售',
    '房屋租赁',
    'Housing',
    'Property Rentals & Sales',
    'Rental Housing',
    'Thuê & mua bán nhà đất',
    'Nhà cho thuê',
  ],
  school: ['学校语言'],
} as const

// Four Chinese spellings carry the Latin middle dot (·), all others the Japanese one (・).
const FORUM_REGION_ALIASES = {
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

type BoardKey = keyof typeof FORUM_BOARD_ALIASES
export type RegionKey = keyof typeof FORUM_REGION_ALIASES

const byAlias = <K extends string>(table: Record<K, readonly string[]>): Map<string, K> =>
  new Map(Object.entries<readonly string[]>(table).flatMap(([key, names]) => names.map((name) => [name, key as K])))

const boards = byAlias<BoardKey>(FORUM_BOARD_ALIASES)
const regions = byAlias<RegionKey>(FORUM_REGION_ALIASES)

/** Which of the well-known boards a name means, in any of its spellings. */
export const forumBoardKey = (name: unknown): BoardKey | undefined => boards.get(textOf(name))

export function normalizeForumBoardName(name: unknown): string {
  const key = forumBoardKey(name)
  return key ? t(`board.${key}`) : textOf(name)
}

export function normalizeForumBoardIntro(name: unknown, fallbackIntro?: unknown): string {
  const key = forumBoardKey(name)
  return key && key !== 'school' ? t(`intro.${key}`) : textOf(fallbackIntro)
}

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

/** "北日本大区・札幌" and "札幌市" become "North Japan・札幌市": the area's own name takes the place of the last part. */
export function normalizeForumPostLocation(location: unknown, areaName: unknown): string {
  const place = textOf(location)
  const area = textOf(areaName)
  if (!area) return normalizeForumRegionName(place)
  const parts = place
    .split(/[·・]/)
    .map((part) => part.trim())
    .filter(Boolean)
  if (place === area || regions.has(place) || parts.length < 2) return area
  const region = normalizeForumRegionName(parts.slice(0, -1).join('・'))
  return region !== area ? `${region}・${area}` : area
}

/** The one-line place of a post, from whichever parts the server has filled. */
export const resolveForumPostLocation = (place: PostPlace): string => withRegionNames(joinPlace(place))

function joinPlace({ tag, city, area }: PostPlace): string {
  if (!city) return normalizeForumPostLocation(tag, area)
  if (!tag) return area && area !== city ? `${area} · ${city}` : city
  if (tag.includes(city) || tag.split(/\s·\s/).filter((part) => part.trim()).length >= 3) return tag
  const base =
    regions.has(tag) && area
      ? `${normalizeForumRegionName(tag)}・${area}`
      : normalizeForumPostLocation(tag, area) || tag
  return base === city ? city : `${base} · ${city}`
}
