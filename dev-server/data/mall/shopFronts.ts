// What a shop has set up for its own pages: a sub-domain, banners, categories and an introduction.

import type { WireShopCategory, WireShopInfo } from '../../../src/areas/mall/shops/wire'
import type { Translations } from '../../../src/i18n/languages'
import type { Call } from '../../routes'
import { addTranslations } from '../common/dictionary'
import { followedShops } from './followedShops'
import { catalogue } from './goods'
import { type SampleShop, shopRow } from './shops'
import { type ProductName, productNames } from './words'

/** By shop. All others have none. */
export const domains: Record<number, { slug: string; status: WireShopInfo['domain_status'] } | undefined> = {
  1: { slug: 'konomi', status: 'active' },
  2: { slug: 'himalaya', status: 'disabled' },
  6: { slug: 'store', status: 'active' },
}

/**
 * By shop id, like `domains`. A shop that isn't listed gets an empty list from `shopInfo`.
 */
const banners: Record<number, WireShopInfo['banner'] | undefined> = {
  1: [{ id: 1, image: '/uploads/room.svg', link: '/pages/product/goods?id=108' }],
  6: [
    { id: 2, image: '/uploads/market.svg', link: '/pages/shop/info?id=6' },
    { id: 3, image: '/uploads/town.svg', link: 'pages/product/goods?id=110' },
  ],
}

// biome-ignore format: one shelf a line
const shelves: [Translations, ProductName[]][] = [
  [['食品', 'Food', '食品', 'Thực phẩm', '食品', '식품', 'खानेकुरा'], ['rice', 'momo', 'noodle', 'spice', 'orange', 'teatin', 'food']],
  [['厨房用品', 'Kitchen', 'キッチン用品', 'Đồ bếp', '廚房用品', '주방용품', 'भान्साका सामान'], ['cooker', 'kettle', 'cup', 'yunomi']],
  [['新生活', 'Moving in', '新生活', 'Cuộc sống mới', '新生活', '새 출발', 'नयाँ बसाइ'], ['sim', 'boxes', 'bike', 'sofa', 'lantern']],
  [['礼品', 'Gifts', '贈りもの', 'Quà tặng', '禮品', '선물', 'उपहार'], ['giftCard', 'tee']],
]
// Registers just the shelves' names, not the product keys beside them. `categoriesOf` sends the
// Japanese name, which needs its translations in the dictionary.
addTranslations(shelves.map(([names]) => names))

/** The shelves that the shop has something on; a shop with a single one goes without. */
function categoriesOf({ world }: Call, shop: SampleShop): WireShopCategory[] {
  // Hidden products don't count, so a shelf with nothing else on it disappears. Shops are compared
  // by reference, so `shop` must be the object that the catalogue's products point to.
  const own = catalogue(world).filter((goods) => goods.shop === shop && !goods.hidden)
  // The id comes from the shelf's place in the table, before empty shelves are dropped, so food is
  // 501 and moving in 503 at every shop. Several products may share a name key, as editions of the
  // rice do: the first one found stands for them all and gives its `shopCategoryId`.
  const used = shelves
    .map(([names, products], i) => ({
      id: 501 + i,
      name: names[2],
      childlist: own
        .filter(({ product }) => products.includes(product))
        .filter(({ product }, at, all) => all.findIndex((other) => other.product === product) === at)
        .map(({ product, shopCategoryId }) => ({ id: shopCategoryId, name: productNames[product][2], childlist: [] })),
    }))
    .filter(({ childlist }) => childlist.length)
  // A shop with rice and momo has just shelf 501 and gets an empty list; one with rice and cups
  // gets 501 and 502.
  return used.length > 1 ? used : []
}

/**
 * The places are joined without a separator, as a Japanese address is written, whereas `shopRow`
 * puts a slash between them.
 */
const bioOf = ({ name, place, description }: SampleShop) =>
  `<p>${place.join('')}の「${name}」です。${description}</p>
<p><img src="/uploads/market.svg" alt="売り場"><img src="/uploads/town.svg" alt="店のある町"></p>
<h3>営業時間</h3><p>10:00〜18:00（水曜定休）。チャットでのお問い合わせは、いつでもどうぞ。</p>`

/**
 * The remainders vary the samples: shops 5, 10, 15, 20 and 25 have no introduction, and every
 * fourth shop has `verify` 0 instead of 3. A shop without a domain gets an empty slug and the
 * status "disabled", which shop 2 has as well, though with a slug. `isFollow` is 1 or 0, not a
 * boolean.
 */
export const shopInfo = (call: Call, shop: SampleShop): WireShopInfo => ({
  ...shopRow(shop),
  user_id: shop.ownerId,
  bio: shop.id % 5 ? bioOf(shop) : '',
  verify: shop.id % 4 ? 3 : 0,
  isFollow: Number(followedShops(call.world, call.user?.id).includes(shop)),
  domain_slug: domains[shop.id]?.slug ?? '',
  domain_status: domains[shop.id]?.status ?? 'disabled',
  banner: banners[shop.id] ?? [],
  category: categoriesOf(call, shop),
})
