// What the mall recommends on the home page: products and group deals, in the order of the shops' own weight.
import { addTranslations, type Translations } from '../common/dictionary'

export interface RecommendedGoods {
  id: number
  goods_type: 'goods' | 'groups'
  /** In the order of the dictionary; the third is Japanese. */
  title: Translations
  image: string
  price: string
  sales: number
  stock: number
}

type Row = [
  id: number,
  type: RecommendedGoods['goods_type'],
  picture: string,
  price: number,
  sales: number,
  stock: number,
  title: Translations,
]

const rows: Row[] = [
  [
    101,
    'goods',
    'rice',
    2980,
    326,
    48,
    [
      '新潟越光米 5kg',
      'Niigata Koshihikari rice, 5 kg',
      '新潟コシヒカリ 5kg',
      'Gạo Koshihikari Niigata 5kg',
      '新潟越光米 5kg',
      '니가타 고시히카리 5kg',
      'निगाता कोशिहिकारी चामल 5 kg',
    ],
  ],
  [
    102,
    'goods',
    'momo',
    1280,
    1042,
    210,
    [
      '冷冻尼泊尔饺子 20 个',
      'Frozen momo, 20 pieces',
      '冷凍モモ 20個入り',
      'Momo đông lạnh 20 cái',
      '冷凍尼泊爾餃子 20 個',
      '냉동 모모 20개입',
      'फ्रोजन मःमः 20 पिस',
    ],
  ],
  [
    31,
    'groups',
    'noodle',
    1150,
    518,
    73,
    [
      '越南河粉 5 份装',
      'Pho set, 5 servings',
      'フォー 5食セット',
      'Bộ phở 5 phần',
      '越南河粉 5 份裝',
      '쌀국수 5인분 세트',
      'फो सेट, 5 जनालाई',
    ],
  ],
  [
    103,
    'goods',
    'spice',
    860,
    274,
    120,
    [
      '南亚香料套装 6 种',
      'South Asian spices, set of 6',
      '南アジアのスパイス6種セット',
      'Bộ 6 loại gia vị Nam Á',
      '南亞香料組 6 種',
      '남아시아 향신료 6종 세트',
      'दक्षिण एसियाली मसला 6 प्रकार',
    ],
  ],
  [
    32,
    'groups',
    'orange',
    2400,
    195,
    34,
    [
      '爱媛蜜柑 5kg 拼团',
      'Ehime mandarins, 5 kg, group deal',
      '愛媛みかん 5kg 共同購入',
      'Quýt Ehime 5kg mua chung',
      '愛媛蜜柑 5kg 團購',
      '에히메 귤 5kg 공동구매',
      'एहिमे सुन्तला 5 kg समूह खरिद',
    ],
  ],
  [
    104,
    'goods',
    'cooker',
    6980,
    88,
    15,
    [
      '英文按键电饭煲 1L',
      'Rice cooker with English buttons, 1 L',
      '英語表示の炊飯器 5.5合',
      'Nồi cơm điện hiển thị tiếng Anh 1L',
      '英文按鍵電子鍋 6 人份',
      '영어 표시 밥솥 6인용',
      'अङ्ग्रेजी बटन भएको राइस कुकर',
    ],
  ],
  [
    105,
    'goods',
    'teatin',
    1480,
    402,
    66,
    [
      '静冈新茶 100g 罐装',
      'Shizuoka new tea, 100 g tin',
      '静岡の新茶 100g 缶入り',
      'Trà mới Shizuoka hộp 100g',
      '靜岡新茶 100g 罐裝',
      '시즈오카 햇차 100g 캔',
      'सिजुओकाको नयाँ चिया 100 g',
    ],
  ],
  [
    106,
    'goods',
    'kettle',
    2380,
    157,
    22,
    [
      '电热水壶 0.8L',
      'Electric kettle, 0.8 L',
      '電気ケトル 0.8L',
      'Ấm đun siêu tốc 0.8L',
      '快煮壺 0.8L',
      '전기 주전자 0.8L',
      'बिजुली केतली 0.8 L',
    ],
  ],
  [
    33,
    'groups',
    'tee',
    1900,
    61,
    40,
    [
      '“来日第一年”T 恤',
      '“First year in Japan” T-shirt',
      '「来日一年目」Tシャツ',
      'Áo phông “Năm đầu ở Nhật”',
      '「來日第一年」T 恤',
      '‘일본 생활 1년 차’ 티셔츠',
      '“जापानको पहिलो वर्ष” टी-सर्ट',
    ],
  ],
  [
    107,
    'goods',
    'cup',
    1260,
    233,
    0,
    [
      '美浓烧马克杯',
      'Mino ware mug',
      '美濃焼のマグカップ',
      'Cốc gốm Mino',
      '美濃燒馬克杯',
      '미노야키 머그컵',
      'मिनो माटोको कप',
    ],
  ],
]

addTranslations(rows.map((row) => row[6]))

export const recommendedGoods: RecommendedGoods[] = rows.map(
  ([id, goods_type, picture, price, sales, stock, title]) => ({
    id,
    goods_type,
    title,
    image: `/uploads/${picture}.svg`,
    price: price.toFixed(2),
    sales,
    stock,
  }),
)
