// The eight regions with their prefectures and some of their cities. Regions count from 19555, prefectures from 101 in
// the order below, cities are numbered within their prefecture.

import type { WireArea } from '../../../src/areas/places/wire'

/**
 * The prefecture's own name, then its cities in the order that numbers them.
 */
type Prefecture = [name: string, ...cities: string[]]

/**
 * The order is part of the data, since ids come from positions. An entry put in the middle shifts
 * the ids after it, and whatever has stored those would point to another place; appending cities
 * to a prefecture leaves the existing ids alone.
 */
const regions: [name: string, color: string, prefectures: Prefecture[]][] = [
  [
    '北日本エリア',
    '#3478dc',
    [
      ['北海道', '札幌市', '函館市', '旭川市', 'ニセコ町'],
      ['青森県', '青森市', '弘前市'],
      ['岩手県', '盛岡市'],
      ['宮城県', '仙台市', '石巻市'],
      ['秋田県', '秋田市'],
      ['山形県', '山形市'],
      ['福島県', '福島市', 'いわき市', '郡山市'],
    ],
  ],
  [
    '北関東・信越エリア',
    '#7bbd3f',
    [
      ['茨城県', 'つくば市', '水戸市'],
      ['栃木県', '宇都宮市'],
      ['群馬県', '太田市', '大泉町', '前橋市'],
      ['埼玉県', '川口市', 'さいたま市', '蕨市'],
      ['新潟県', '新潟市'],
      ['長野県', '長野市', '松本市'],
      ['山梨県', '甲府市'],
    ],
  ],
  [
    '東京都コアエリア',
    '#f05a40',
    [
      ['東京都', '新宿区', '豊島区', '江戸川区', '渋谷区', '足立区', '八王子市', '台東区'],
      ['千葉県', '千葉市', '船橋市', '松戸市'],
    ],
  ],
  [
    '南東海・神奈川エリア',
    '#f49a22',
    [
      ['神奈川県', '横浜市', '川崎市', '相模原市', '厚木市'],
      ['静岡県', '浜松市', '静岡市'],
      ['愛知県', '名古屋市', '豊田市', '豊橋市', '小牧市'],
    ],
  ],
  [
    '近畿・中部エリア',
    '#8d64c8',
    [
      ['大阪府', '大阪市', '東大阪市', '堺市'],
      ['京都府', '京都市'],
      ['奈良県', '奈良市'],
      ['滋賀県', '大津市'],
      ['三重県', '津市', '鈴鹿市'],
      ['和歌山県', '和歌山市'],
      ['岐阜県', '岐阜市', '美濃加茂市'],
      ['石川県', '金沢市'],
      ['富山県', '富山市'],
      ['福井県', '福井市'],
    ],
  ],
  [
    '瀬戸内エリア',
    '#3f9b72',
    [
      ['兵庫県', '神戸市', '姫路市'],
      ['岡山県', '岡山市', '倉敷市'],
      ['広島県', '広島市', '福山市'],
      ['香川県', '高松市'],
      ['徳島県', '徳島市'],
      ['愛媛県', '松山市', '今治市'],
      ['高知県', '高知市'],
      ['鳥取県', '鳥取市'],
      ['島根県', '松江市', '出雲市'],
    ],
  ],
  [
    '関門・北九州エリア',
    '#f4bf24',
    [
      ['福岡県', '福岡市', '北九州市', '久留米市'],
      ['山口県', '下関市'],
      ['佐賀県', '佐賀市'],
      ['長崎県', '長崎市'],
      ['大分県', '大分市', '別府市'],
    ],
  ],
  [
    '南西エリア',
    '#ef6f69',
    [
      ['熊本県', '熊本市'],
      ['宮崎県', '宮崎市'],
      ['鹿児島県', '鹿児島市'],
      ['沖縄県', '那覇市', '石垣市', '沖縄市'],
    ],
  ],
]

/**
 * The pid is the id of the area one level up, and 0 for a region.
 */
export interface Area extends Pick<WireArea, 'id' | 'pid' | 'name'> {
  level: 'region' | 'prefecture' | 'city'
  /**
   * Set on regions only; a prefecture or city has to take it from the first entry of its pathOf.
   */
  color?: string
}

/**
 * Stands outside the flatMap so that the count runs on across regions instead of starting again in
 * each.
 */
let prefectures = 100
/**
 * One flat list in which each region is followed by its prefectures, and each prefecture by its
 * cities.
 */
export const areas: Area[] = regions.flatMap(([name, color, children], index) => {
  const region: Area = { id: 19_555 + index, pid: 0, name, level: 'region', color }
  return [
    region,
    ...children.flatMap(([prefecture, ...cities]) => {
      prefectures += 1
      const id = prefectures
      // A city's id is its prefecture's times 100 plus its place: 東京都 is the fifteenth prefecture,
      // 115, so 新宿区 is 11501. This leaves room for 99 cities each. The 47 prefectures end at 147
      // and the cities at 14703, below the regions, so no ids meet.
      return [
        { id, pid: region.id, name: prefecture, level: 'prefecture' as const },
        ...cities.map((city, i) => ({ id: id * 100 + i + 1, pid: id, name: city, level: 'city' as const })),
      ]
    }),
  ]
})

/**
 * Takes the id as a number or as text from a request. What isn't a number becomes NaN, which
 * equals nothing, and so gives undefined.
 */
export const areaOf = (id: unknown): Area | undefined => areas.find((area) => area.id === Number(id))
export const areaNamed = (name: string): Area | undefined => areas.find((area) => area.name === name)
/**
 * With 0 it lists the regions, and so it does with null or an empty text, which Number turns into
 * 0.
 */
export const areasIn = (pid: unknown): Area[] => areas.filter((area) => area.pid === Number(pid))

/** From the region down to the area itself. */
export function pathOf(area: Area | undefined): Area[] {
  // Climbs by pid until areaOf finds nothing, which happens above a region because no area has the
  // id 0. 新宿区 gives 東京都コアエリア, 東京都, 新宿区; an unknown area gives an empty list.
  return area ? [...pathOf(areaOf(area.pid)), area] : []
}
