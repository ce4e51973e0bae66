// Names of boards, and the place of a post in words. The server sends a board in whatever spelling it was once given;
// known ones show in the user's language, others as they came. The texts follow a change of language wherever they are
// read in a template.

import type { PostPlace } from '@/areas/forum/posts/postPlace'
import texts from '@/areas/forum/texts/names'
import { isRegionName, normalizeForumRegionName, withRegionNames } from '@/areas/places/names'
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

type BoardKey = keyof typeof FORUM_BOARD_ALIASES

const boards = new Map(
  Object.entries(FORUM_BOARD_ALIASES).flatMap(([key, names]) => names.map((name) => [name as string, key as BoardKey])),
)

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

/** "北日本大区・札幌" and "札幌市" become "North Japan・札幌市": the area's own name takes the place of the last part. */
export function normalizeForumPostLocation(location: unknown, areaName: unknown): string {
  const place = textOf(location)
  const area = textOf(areaName)
  if (!area) return normalizeForumRegionName(place)
  const parts = place
    .split(/[·・]/)
    .map((part) => part.trim())
    .filter(Boolean)
  if (place === area || isRegionName(place) || parts.length < 2) return area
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
    isRegionName(tag) && area
      ? `${normalizeForumRegionName(tag)}・${area}`
      : normalizeForumPostLocation(tag, area) || tag
  return base === city ? city : `${base} · ${city}`
}
