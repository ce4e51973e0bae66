// Names of prefectures and cities in Latin letters, for readers of neither Japanese nor Chinese.
const latin: Record<string, string> = Object.fromEntries(
  `北海道 Hokkaido,札幌市 Sapporo,函館市 Hakodate,旭川市 Asahikawa,ニセコ町 Niseko,青森県 Aomori,青森市 Aomori City,弘前市 Hirosaki,
岩手県 Iwate,盛岡市 Morioka,宮城県 Miyagi,仙台市 Sendai,石巻市 Ishinomaki,秋田県 Akita,秋田市 Akita City,山形県 Yamagata,山形市 Yamagata City,
福島県 Fukushima,福島市 Fukushima City,いわき市 Iwaki,郡山市 Koriyama,茨城県 Ibaraki,つくば市 Tsukuba,水戸市 Mito,栃木県 Tochigi,宇都宮市 Utsunomiya,
群馬県 Gunma,太田市 Ota,大泉町 Oizumi,前橋市 Maebashi,埼玉県 Saitama,川口市 Kawaguchi,さいたま市 Saitama City,蕨市 Warabi,新潟県 Niigata,
新潟市 Niigata City,長野県 Nagano,長野市 Nagano City,松本市 Matsumoto,山梨県 Yamanashi,甲府市 Kofu,東京都 Tokyo,新宿区 Shinjuku,豊島区 Toshima,
江戸川区 Edogawa,渋谷区 Shibuya,足立区 Adachi,八王子市 Hachioji,台東区 Taito,千葉県 Chiba,千葉市 Chiba City,船橋市 Funabashi,松戸市 Matsudo,
神奈川県 Kanagawa,横浜市 Yokohama,川崎市 Kawasaki,相模原市 Sagamihara,厚木市 Atsugi,静岡県 Shizuoka,浜松市 Hamamatsu,静岡市 Shizuoka City,
愛知県 Aichi,名古屋市 Nagoya,豊田市 Toyota,豊橋市 Toyohashi,小牧市 Komaki,大阪府 Osaka,大阪市 Osaka City,東大阪市 Higashiosaka,堺市 Sakai,
京都府 Kyoto,京都市 Kyoto City,奈良県 Nara,奈良市 Nara City,滋賀県 Shiga,大津市 Otsu,三重県 Mie,津市 Tsu,鈴鹿市 Suzuka,和歌山県 Wakayama,
和歌山市 Wakayama City,岐阜県 Gifu,岐阜市 Gifu City,美濃加茂市 Minokamo,石川県 Ishikawa,金沢市 Kanazawa,富山県 Toyama,富山市 Toyama City,
福井県 Fukui,福井市 Fukui City,兵庫県 Hyogo,神戸市 Kobe,姫路市 Himeji,岡山県 Okayama,岡山市 Okayama City,倉敷市 Kurashiki,広島県 Hiroshima,
広島市 Hiroshima City,福山市 Fukuyama,香川県 Kagawa,高松市 Takamatsu,徳島県 Tokushima,徳島市 Tokushima City,愛媛県 Ehime,松山市 Matsuyama,
今治市 Imabari,高知県 Kochi,高知市 Kochi City,鳥取県 Tottori,鳥取市 Tottori City,島根県 Shimane,松江市 Matsue,出雲市 Izumo,福岡県 Fukuoka,
福岡市 Fukuoka City,北九州市 Kitakyushu,久留米市 Kurume,山口県 Yamaguchi,下関市 Shimonoseki,佐賀県 Saga,佐賀市 Saga City,長崎県 Nagasaki,
長崎市 Nagasaki City,大分県 Oita,大分市 Oita City,別府市 Beppu,熊本県 Kumamoto,熊本市 Kumamoto City,宮崎県 Miyazaki,宮崎市 Miyazaki City,
鹿児島県 Kagoshima,鹿児島市 Kagoshima City,沖縄県 Okinawa,那覇市 Naha,石垣市 Ishigaki,沖縄市 Okinawa City`
    .split(',')
    .map((pair) => {
      const [name, ...rest] = pair.trim().split(' ')
      return [name, rest.join(' ')]
    }),
)

/** Regions keep their Japanese name: the app knows them in every language. */
export const placeName = (name: string, lang: string): string => (/^(ja|zh)/.test(lang) ? name : (latin[name] ?? name))
