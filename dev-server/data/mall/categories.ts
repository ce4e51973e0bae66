// The mall's category tree. A third-level category is one kind of product, and has the id that shops give it too.

import type { Translations } from '../../../src/i18n/languages'
import { sample } from '../../world'
import { addTranslations, translate } from '../common/dictionary'
import type { SampleGoods } from './goods'
import { type ProductName, productNames } from './words'

// biome-ignore format: one name a line
const names = {
  picks: ['新生活精选', 'New life picks', '新生活', 'Cuộc sống mới', '新生活精選', '새 생활', 'नयाँ जीवन'],
  groceries: ['食品', 'Food', '食品', 'Thực phẩm', '食品', '식품', 'खानेकुरा'],
  staples: ['米面', 'Rice and noodles', '米・麺', 'Gạo và mì', '米麵', '쌀·면', 'चामल र चाउचाउ'],
  frozen: ['冷冻食品', 'Frozen food', '冷凍食品', 'Đồ đông lạnh', '冷凍食品', '냉동식품', 'फ्रोजन खाना'],
  treats: ['茶・水果・调料', 'Tea, fruit and spices', 'お茶・果物・調味料', 'Trà, trái cây, gia vị', '茶・水果・調味料', '차·과일·양념', 'चिया, फलफूल, मसला'],
  kitchen: ['厨房', 'Kitchen', 'キッチン', 'Nhà bếp', '廚房', '주방', 'भान्सा'],
  appliances: ['厨房电器', 'Appliances', '調理家電', 'Đồ điện', '廚房家電', '주방 가전', 'बिजुलीका सामान'],
  tableware: ['餐具', 'Tableware', '食器', 'Bát đĩa', '餐具', '식기', 'भाँडाकुँडा'],
  living: ['生活', 'Living', '暮らし', 'Đời sống', '生活', '생활', 'घरायसी'],
  interior: ['家居', 'Interior', 'インテリア', 'Nội thất', '家居', '인테리어', 'सजावट'],
  outside: ['出行', 'Out and about', 'おでかけ', 'Ra ngoài', '外出', '외출', 'घुमफिर'],
  gifts: ['礼品卡', 'Gift cards', 'ギフト', 'Thẻ quà tặng', '禮物卡', '기프트', 'गिफ्ट कार्ड'],
  everyday: ['日常必备', 'Everyday', '定番', 'Hằng ngày', '日常必備', '생필품', 'दैनिक सामान'],
  rice: ['大米', 'Rice', 'お米', 'Gạo', '白米', '쌀', 'चामल'],
  noodle: ['河粉', 'Pho', 'フォー', 'Phở', '河粉', '쌀국수', 'फो'],
  momo: ['饺子', 'Momo', 'モモ', 'Momo', '餃子', '모모', 'मःमः'],
  food: ['便当', 'Meals', 'お弁当', 'Cơm hộp', '便當', '도시락', 'तयारी खाना'],
  teatin: ['茶叶', 'Tea', 'お茶', 'Trà', '茶葉', '차', 'चिया'],
  orange: ['水果', 'Fruit', '果物', 'Trái cây', '水果', '과일', 'फलफूल'],
  spice: ['香料', 'Spices', 'スパイス', 'Gia vị', '香料', '향신료', 'मसला'],
  cooker: ['电饭煲', 'Rice cookers', '炊飯器', 'Nồi cơm điện', '電子鍋', '밥솥', 'राइस कुकर'],
  kettle: ['水壶', 'Kettles', 'ケトル', 'Ấm đun', '快煮壺', '주전자', 'केतली'],
  cup: ['马克杯', 'Mugs', 'マグカップ', 'Cốc', '馬克杯', '머그컵', 'कप'],
  yunomi: ['茶杯', 'Teacups', '湯のみ', 'Chén trà', '茶杯', '찻잔', 'चिया कप'],
  sofa: ['沙发', 'Sofas', 'ソファ', 'Sofa', '沙發', '소파', 'सोफा'],
  lantern: ['灯具', 'Lamps', '照明', 'Đèn', '燈具', '조명', 'बत्ती'],
  boxes: ['纸箱', 'Boxes', 'ダンボール', 'Thùng carton', '紙箱', '박스', 'बाकस'],
  bike: ['自行车', 'Bicycles', '自転車', 'Xe đạp', '自行車', '자전거', 'साइकल'],
  tee: ['T 恤', 'T-shirts', 'Tシャツ', 'Áo phông', 'T 恤', '티셔츠', 'टिसर्ट'],
  sim: ['SIM 卡', 'SIM cards', 'SIMカード', 'Thẻ SIM', 'SIM 卡', '유심', 'सिम कार्ड'],
  about: ['店主精选，送货上门', 'Chosen by our shops', '店主が選んだ品をお届け', 'Do các shop tuyển chọn', '店主精選，送貨到府', '상점이 고른 상품', 'पसलले छानेका सामान'],
} satisfies Record<string, Translations>
addTranslations(Object.values(names))

type Name = keyof typeof names

interface Category {
  id: number
  name: Name
  picture?: string
  products: ProductName[]
  children: Category[]
}

const parent = (id: number, name: Name, children: Category[], picture?: string): Category => ({
  id,
  name,
  picture,
  children,
  products: children.flatMap(({ products }) => products),
})

const kinds = (...products: (ProductName & Name)[]): Category[] =>
  products.map((name) => ({ id: Object.keys(productNames).indexOf(name) + 1, name, products: [name], children: [] }))

const tree: Category[] = [
  { ...parent(100, 'picks', [], 'town'), products: ['cooker', 'kettle', 'sim', 'boxes', 'bike', 'sofa', 'lantern'] },
  parent(
    200,
    'groceries',
    [
      parent(210, 'staples', kinds('rice', 'noodle')),
      parent(220, 'frozen', kinds('momo', 'food')),
      parent(230, 'treats', kinds('teatin', 'orange', 'spice')),
    ],
    'market',
  ),
  parent(
    300,
    'kitchen',
    [parent(310, 'appliances', kinds('cooker', 'kettle')), parent(320, 'tableware', kinds('cup', 'yunomi'))],
    'room',
  ),
  parent(
    400,
    'living',
    [parent(410, 'interior', kinds('sofa', 'lantern', 'boxes')), parent(420, 'outside', kinds('bike', 'tee', 'sim'))],
    'coast',
  ),
  { ...parent(500, 'gifts', [], 'sakura'), products: ['giftCard'] },
  // More children than the group deals' first page shows.
  parent(
    600,
    'everyday',
    [
      ...kinds('rice', 'noodle', 'momo', 'food', 'teatin', 'orange', 'spice'),
      ...kinds('cooker', 'kettle', 'cup', 'yunomi', 'boxes', 'sim'),
    ],
    'food',
  ),
]

const withDescendants = (category: Category): Category[] => [category, ...category.children.flatMap(withDescendants)]

/** The categories of all levels that a product belongs to. */
export const categoryIdsOf = ({ product }: SampleGoods): number[] =>
  tree.flatMap(withDescendants).flatMap(({ id, products }) => (products.includes(product) ? id : []))

const categoryRow = ({ id, name, picture, children }: Category, lang: string): object => ({
  id,
  name: translate(names[name][2], lang),
  translation_status: 'manual',
  translation_lang: lang,
  image: picture ? `/uploads/${picture}.svg` : '',
  description: picture ? translate(names.about[2], lang) : '',
  childlist: children.map((child) => categoryRow(child, lang)),
})

export const categoryTree = (lang: string): object[] => tree.map((category) => categoryRow(category, lang))

/** 1 to 4; with 0 the settings carry no tree. */
export const categoryLayout = sample(() => ({ style: 4 }))

export const categoryAdverts = {
  200: [
    { id: 51, title: 'アジアの食材、そろいます', media: '/uploads/market.svg', url: '/pages/shop/index?id=2' },
    { id: 52, title: 'みんなで買うと安くなる', media: '/uploads/coast.svg', url: '/pages/apps/groups/index' },
  ],
  300: [{ id: 53, title: '秋のうつわ市', media: '/uploads/room.svg', url: '/pages/product/goods?id=108' }],
}
