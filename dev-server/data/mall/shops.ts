// The shops of the mall, in all regions. Each belongs to a sample user, whom its customers chat with.

import type { WireShop } from '../../../src/areas/mall/goods/wire'
import { SERVICE_TEXTS } from '../../../src/areas/mall/productTextTables'
import { SUPPORTED_LANGS, type Translations } from '../../../src/i18n/languages'
import { sample, type World } from '../../world'
import { sampleUserId } from '../account/users'
import { addTranslations } from '../common/dictionary'
import { areaNamed, pathOf } from '../forum/areas'
import { people } from '../forum/people'
import { luck } from '../forum/posts'
import { placeName } from '../home/placeNames'
import { shopDescriptions } from './shopDescriptions'

/**
 * Other modules compare shops by reference, so pass these objects on rather than copies.
 */
export interface SampleShop {
  /**
   * The shop's row number, starting at 1. The domains and banners in shopFronts.ts refer to it, so
   * moving a row hands them to another shop.
   */
  id: number
  name: string
  /** Empty for a shop without a logo. */
  avatar: string
  /**
   * In Japanese, from the same position in `shopDescriptions`.
   */
  description: string
  /**
   * The topmost area above the shop's city; `place` has the rest of that path.
   */
  regionId: number
  /** Prefecture and city. */
  place: string[]
  /**
   * Assigned by position from `owners`, so it too depends on the order of the rows.
   */
  ownerId: number
  fans: number
  /** Run by the makers of the app. */
  isself: boolean
  /**
   * True for the first eight rows.
   */
  featured: boolean
  /**
   * From none to three, cut from the front of one shared list.
   */
  services: WireShop['service_ids']
}

/**
 * Each line has the shop's own name, its city and its name in Latin letters. Commas separate them,
 * so none may contain one, and a space after a comma would become part of the value. The city must
 * be a name that `areaNamed` finds. Ids, descriptions and owners all follow from the line's
 * position, so a new shop belongs at the end, with a description added to match.
 */
const rows = `くらし雑貨 木の実,長崎市,Konomi Living
ヒマラヤ食材店,新宿区,Himalaya Grocery
瀬戸内マルシェ,松山市,Setouchi Marché
八女の茶舗,久留米市,Yame Tea House
ひとり暮らし家電のミナト,横浜市,Minato Appliances
KOBANEST 公式ストア,渋谷区,KOBANEST Official Store
越後こめ蔵,新潟市,Echigo Rice Store
Chợ Việt Osaka,大阪市,Chợ Việt Osaka
北のくらし道具店,札幌市,Kita Housewares
杜の都ハラールキッチン,仙台市,Sendai Halal Kitchen
Mercado Brasil おおいずみ,大泉町,Mercado Brasil Oizumi
川口アジアストア,川口市,Kawaguchi Asia Store
池袋 小李食品,豊島区,Xiao Li Foods
はままつサイクル,浜松市,Hamamatsu Cycle
名古屋リユース家具,名古屋市,Nagoya Used Furniture
京あかり工房,京都市,Kyo Akari Lamps
美濃うつわ堂,岐阜市,Mino Utsuwa
ひろしまSIMセンター,広島市,Hiroshima SIM Center
さぬき麺の里,高松市,Sanuki Noodles
関門ひっこし資材,下関市,Kanmon Moving Supplies
博多 한국마트,福岡市,Hakata Korean Mart
べっぷ湯の町商店,別府市,Beppu Yunomachi Store
くまもと果樹園,熊本市,Kumamoto Orchard
Kathmandu Bazaar Okinawa,那覇市,Kathmandu Bazaar Okinawa
さつま茶園,鹿児島市,Satsuma Tea Garden`
  .split('\n')
  .map((line) => line.split(','))

/**
 * The order counts, since a shop takes the first few: the refund without reasons is the most
 * common, and the quick one appears only at shops that have all three.
 */
const services: WireShop['service_ids'] = [
  { name: '7日間返金する理由なし', description: '返金条件を満たすと、ユーザーは7日間返金を申請することができます。' },
  { name: '48時間以内に出荷', description: '業者保障、48時間以内に商品を発送' },
  { name: '急速な返金', description: '信用あるユーザーは返品後、急速に口座に返金する' },
]
// No service, place or shop's name comes back from the translator as an unknown text.
addTranslations(
  SERVICE_TEXTS.map(([[key], [zh, en, , ...others]]) => [zh, en, key, ...others] as unknown as Translations),
)
// Leaves out the first area of each path, the region, and registers the names below it. The names
// are made in the order of `SUPPORTED_LANGS`, which has to be that of `Translations`, as the cast
// hides a mismatch.
for (const { name } of rows.flatMap(([, city]) => pathOf(areaNamed(city)).slice(1)))
  addTranslations([SUPPORTED_LANGS.map((lang) => placeName(name, lang)) as unknown as Translations])
// Readers of Chinese and Japanese see the shop's own name; those of English, Vietnamese, Korean
// and Nepali see the Latin one.
addTranslations(rows.map(([own, , latin]) => [own, latin, own, latin, own, latin, latin]))

/** The first shop is Mayu's. */
const owners = ['mayu', ...people.map(([username]) => username)]

/**
 * Shop 1 belongs to the first owner, and shop n to entry n - 1 of `people`, which therefore needs
 * at least 24 entries for the 25 rows.
 */
export const shops = sample((): SampleShop[] =>
  rows.map(([name, city], i) => {
    // The path runs from the region downwards, so the first area gives `regionId` and the rest
    // become `place`.
    const [region, ...place] = pathOf(areaNamed(city))
    // Shops 7, 14 and 21 have no logo; the others go through six pictures, so shop 1 has s5 and
    // shop 8 has s1. Services go 3, 2, 1, 0 and start over, which leaves shop 4 without one.
    // `isself` depends on how the name begins, so renaming the official store would clear it.
    return {
      id: i + 1,
      name,
      avatar: i % 7 === 6 ? '' : `/uploads/s${[5, 1, 4, 2, 3, 6][i % 6]}.svg`,
      description: shopDescriptions[i],
      regionId: region.id,
      place: place.map((area) => area.name),
      ownerId: sampleUserId(owners[i]),
      fans: Math.round(20 + luck(name) * 1500),
      isself: name.startsWith('KOBANEST'),
      featured: i < 8,
      services: services.slice(0, 3 - (i % 4)),
    }
  }),
)

/**
 * Takes an id as a request may carry it: "6" and 6 find the same shop. What isn't a number becomes
 * NaN, which equals no id, so the result is undefined.
 */
export const shopOf = (world: World, id: unknown): SampleShop | undefined =>
  shops(world).find((shop) => shop.id === Number(id))

/**
 * The shop as it appears inside product rows and at the base of `shopInfo`. Name and description
 * stay in Japanese or the shop's own words, and `isself` turns into 1 or 0.
 */
export const shopRow = (shop: SampleShop): WireShop => ({
  id: shop.id,
  shopname: shop.name,
  avatar: shop.avatar,
  city: shop.place.join('/'),
  description: shop.description,
  isself: Number(shop.isself),
  service_ids: shop.services,
  find_user: { user_id: shop.ownerId, fans: shop.fans },
})
