// The eight regions of Japan, and which of the server's areas each of them is.

import type { Region } from '@/stores/region'
import type { RegionKey } from './names'

interface RegionFacts {
  /** How pickers show it while the server can't be reached. */
  offline: Region & { prefectures: string }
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

/** In the order of the map, which is the server's. */
const REGIONS: Record<RegionKey, RegionFacts> = {
  northJapan: {
    offline: { id: '19555', name: '北日本', prefectures: '北海道・東北' },
    name: '北日本エリア',
    color: '#3478dc',
    ink: WHITE,
    parts: ['北日本', '北海道', '東北', '东北'],
  },
  northKantoShinetsu: {
    offline: { id: '19556', name: '北陸・甲信越', prefectures: '長野・新潟・石川…' },
    name: '北関東信越エリア',
    color: '#7bbd3f',
    ink: DARK,
    parts: ['北关东', '北関東', '信越', '北陸'],
  },
  tokyoMetroCore: {
    offline: { id: '19557', name: '東京都圏', prefectures: '東京・千葉' },
    name: '東京都コアエリア',
    color: '#f05a40',
    ink: WHITE,
    parts: ['东京', '東京'],
  },
  southTokaiKanagawa: {
    offline: { id: '19558', name: '南東海・神奈川', prefectures: '神奈川・愛知・静岡' },
    name: '南東海神奈川エリア',
    color: '#f49a22',
    ink: DARK,
    parts: ['南东海', '南東海', '神奈川', '静岡', '愛知'],
  },
  kinkiChubu: {
    offline: { id: '19559', name: '近畿・中部', prefectures: '大阪・京都・奈良…' },
    name: '近畿中部エリア',
    color: '#8d64c8',
    ink: WHITE,
    parts: ['近畿', '中部'],
  },
  setouchi: {
    offline: { id: '19560', name: '瀬戸内', prefectures: '広島・岡山・兵庫…' },
    name: '瀬戸内エリア',
    color: '#3f9b72',
    ink: WHITE,
    parts: ['濑户内', '瀬戸内', '瀬户内', '中国四国'],
  },
  kanmonNorthKyushu: {
    offline: { id: '19561', name: '関門・北九州', prefectures: '福岡・佐賀・長崎…' },
    name: '関門北九州エリア',
    color: '#f4bf24',
    ink: DARK,
    parts: ['关门', '関門', '北九州', '福岡'],
  },
  southWest: {
    offline: { id: '19562', name: '南西', prefectures: '沖縄・鹿児島・熊本' },
    name: '南西エリア',
    color: '#ef6f69',
    ink: DARK,
    parts: ['南西', '沖縄', '冲绳', '熊本', '鹿児島'],
  },
}

export const regionList = (Object.keys(REGIONS) as RegionKey[]).map((key) => ({ key, ...REGIONS[key] }))

export interface KnownRegion extends Region {
  /** The names of its prefectures. */
  inside: string[]
}

export type RegionTable = Partial<Record<RegionKey, KnownRegion>>

function keyOfName(name: string): RegionKey | undefined {
  const plain = name.replace(/[\s·.、・]/g, '')
  return regionList.find(({ parts }) => parts.some((part) => plain.includes(part)))?.key
}

/** Names in other languages say nothing here: the server sends the regions in the order of the map. */
export function buildRegionMap(areas: readonly (KnownRegion & { parentId: string })[]): RegionTable {
  const top = areas.filter(({ parentId }) => !parentId)
  const table: RegionTable = {}
  for (const [place, { id, name, inside }] of (top.length ? top : areas).entries()) {
    const region = regionList.find(({ key }) => key === keyOfName(name)) ?? regionList[place]
    if (region) table[region.key] = { id, name: name || region.name, inside }
  }
  return table
}

/** Which region of the map is the user's; by its name while the server's areas are not there yet. */
export function selectedRegionKey(table: RegionTable, { id, name }: Region): RegionKey | undefined {
  return (id && regionList.find(({ key }) => table[key]?.id === id)?.key) || keyOfName(name)
}
