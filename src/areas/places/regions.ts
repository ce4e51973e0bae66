// The eight regions of the map, and which of the server's areas each of them is.

import type { RegionKey } from '@/areas/forum/boards/forumNames'
import type { Region } from '@/stores/region'

interface MapRegion {
  key: RegionKey
  /** Until the server has named it. */
  name: string
  color: string
  /** Of the number on that colour. */
  ink: string
  /** What its names have in common, in Japanese and Chinese, without white space and dots. */
  parts: string[]
}

const WHITE = '#fff'
const DARK = '#151b26'

export const regionButtonList: readonly MapRegion[] = [
  {
    key: 'northJapan',
    name: '北日本エリア',
    color: '#3478dc',
    ink: WHITE,
    parts: ['北日本', '北海道', '東北', '东北'],
  },
  {
    key: 'northKantoShinetsu',
    name: '北関東信越エリア',
    color: '#7bbd3f',
    ink: DARK,
    parts: ['北关东', '北関東', '信越', '北陸'],
  },
  {
    key: 'tokyoMetroCore',
    name: '東京都コアエリア',
    color: '#f05a40',
    ink: WHITE,
    parts: ['东京', '東京'],
  },
  {
    key: 'southTokaiKanagawa',
    name: '南東海神奈川エリア',
    color: '#f49a22',
    ink: DARK,
    parts: ['南东海', '南東海', '神奈川', '静岡', '愛知'],
  },
  { key: 'kinkiChubu', name: '近畿中部エリア', color: '#8d64c8', ink: WHITE, parts: ['近畿', '中部'] },
  {
    key: 'setouchi',
    name: '瀬戸内エリア',
    color: '#3f9b72',
    ink: WHITE,
    parts: ['濑户内', '瀬戸内', '瀬户内', '中国四国'],
  },
  {
    key: 'kanmonNorthKyushu',
    name: '関門北九州エリア',
    color: '#f4bf24',
    ink: DARK,
    parts: ['关门', '関門', '北九州', '福岡'],
  },
  {
    key: 'southWest',
    name: '南西エリア',
    color: '#ef6f69',
    ink: DARK,
    parts: ['南西', '沖縄', '冲绳', '熊本', '鹿児島'],
  },
]

export interface KnownRegion extends Region {
  /** The names of its prefectures. */
  inside: string[]
}

export type RegionTable = Partial<Record<RegionKey, KnownRegion>>

function keyOfName(name: string): RegionKey | undefined {
  const plain = name.replace(/[\s·.、・]/g, '')
  return regionButtonList.find(({ parts }) => parts.some((part) => plain.includes(part)))?.key
}

/** Names in other languages say nothing here: the server sends the regions in the order of the map. */
export function buildRegionMap(areas: readonly (KnownRegion & { parentId: string })[]): RegionTable {
  const top = areas.filter(({ parentId }) => !parentId)
  const table: RegionTable = {}
  for (const [place, { id, name, inside }] of (top.length ? top : areas).entries()) {
    const region = regionButtonList.find(({ key }) => key === keyOfName(name)) ?? regionButtonList[place]
    if (region) table[region.key] = { id, name: name || region.name, inside }
  }
  return table
}

/** Which region of the map is the user's; by its name while the server's areas are not there yet. */
export function selectedRegionKey(table: RegionTable, { id, name }: Region): RegionKey | undefined {
  return (id && regionButtonList.find(({ key }) => table[key]?.id === id)?.key) || keyOfName(name)
}
