// The words of the sample catalogue in all languages, so that the stand-in's translator knows them.

import type { Translations } from '../../../src/i18n/languages'
import { addTranslations } from '../common/dictionary'

// biome-ignore format: one product a line
export const productNames = {
  rice: ['新潟越光米 5kg', 'Niigata Koshihikari rice, 5 kg', '新潟コシヒカリ 5kg', 'Gạo Koshihikari Niigata 5kg', '新潟越光米 5kg', '니가타 고시히카리 5kg', 'निगाता कोशिहिकारी चामल 5 kg'],
  momo: ['冷冻尼泊尔饺子 20 个', 'Frozen momo, 20 pieces', '冷凍モモ 20個入り', 'Momo đông lạnh 20 cái', '冷凍尼泊爾餃子 20 個', '냉동 모모 20개입', 'फ्रोजन मःमः 20 पिस'],
  noodle: ['越南河粉 5 份装', 'Pho set, 5 servings', 'フォー 5食セット', 'Bộ phở 5 phần', '越南河粉 5 份裝', '쌀국수 5인분 세트', 'फो सेट, 5 जनालाई'],
  spice: ['南亚香料套装 6 种', 'South Asian spices, set of 6', '南アジアのスパイス6種セット', 'Bộ 6 loại gia vị Nam Á', '南亞香料組 6 種', '남아시아 향신료 6종 세트', 'दक्षिण एसियाली मसला 6 प्रकार'],
  orange: ['爱媛蜜柑 5kg', 'Ehime mandarins, 5 kg', '愛媛みかん 5kg', 'Quýt Ehime 5kg', '愛媛蜜柑 5kg', '에히메 귤 5kg', 'एहिमे सुन्तला 5 kg'],
  cooker: ['英文按键电饭煲 1L', 'Rice cooker with English buttons, 1 L', '英語表示の炊飯器 5.5合', 'Nồi cơm điện hiển thị tiếng Anh 1L', '英文按鍵電子鍋 6 人份', '영어 표시 밥솥 6인용', 'अङ्ग्रेजी बटन भएको राइस कुकर'],
  teatin: ['静冈新茶 100g 罐装', 'Shizuoka new tea, 100 g tin', '静岡の新茶 100g 缶入り', 'Trà mới Shizuoka hộp 100g', '靜岡新茶 100g 罐裝', '시즈오카 햇차 100g 캔', 'सिजुओकाको नयाँ चिया 100 g'],
  kettle: ['电热水壶 0.8L', 'Electric kettle, 0.8 L', '電気ケトル 0.8L', 'Ấm đun siêu tốc 0.8L', '快煮壺 0.8L', '전기 주전자 0.8L', 'बिजुली केतली 0.8 L'],
  tee: ['“来日第一年”T 恤', '“First year in Japan” T-shirt', '「来日一年目」Tシャツ', 'Áo phông “Năm đầu ở Nhật”', '「來日第一年」T 恤', '‘일본 생활 1년 차’ 티셔츠', '“जापानको पहिलो वर्ष” टी-सर्ट'],
  cup: ['美浓烧马克杯', 'Mino ware mug', '美濃焼のマグカップ', 'Cốc gốm Mino', '美濃燒馬克杯', '미노야키 머그컵', 'मिनो माटोको कप'],
  yunomi: ['波佐见烧 茶杯 青釉 日本制', 'Hasami ware teacup, blue glaze, made in Japan', '波佐見焼 湯のみ 青釉 日本製', 'Chén trà gốm Hasami men xanh, sản xuất tại Nhật', '波佐見燒 茶杯 青釉 日本製', '하사미야키 찻잔 청유 일본산', 'हासामी माटोको चिया कप, निलो पालिस, जापानमा बनेको'],
  sim: ['预付费 SIM 卡 30 天', 'Prepaid SIM card, 30 days', 'プリペイドSIM 30日間', 'SIM trả trước 30 ngày', '預付 SIM 卡 30 天', '선불 유심 30일', 'प्रिपेड सिम कार्ड, 30 दिन'],
  lantern: ['和纸灯笼台灯', 'Washi paper lantern lamp', '和紙のちょうちんランプ', 'Đèn lồng giấy washi', '和紙燈籠檯燈', '화지 등롱 램프', 'वासी कागजको लालटिन बत्ती'],
  boxes: ['搬家纸箱 10 个装', 'Moving boxes, pack of 10', '引っ越し用ダンボール 10枚', 'Thùng carton chuyển nhà, 10 cái', '搬家紙箱 10 入', '이사용 박스 10장', 'घर सर्ने कार्टुन, 10 वटा'],
  food: ['清真冷冻便当 4 份', 'Halal frozen meals, set of 4', 'ハラールの冷凍弁当 4食', 'Cơm hộp halal đông lạnh, 4 phần', '清真冷凍便當 4 份', '할랄 냉동 도시락 4식', 'हलाल फ्रोजन खाना, 4 छाक'],
  sofa: ['小户型双人沙发', 'Compact two-seat sofa', 'コンパクトな2人掛けソファ', 'Sofa đôi nhỏ gọn', '小坪數雙人沙發', '콤팩트 2인용 소파', 'दुई जना बस्ने सानो सोफा'],
  bike: ['城市自行车 26 寸', 'City bicycle, 26 inch', 'シティサイクル 26インチ', 'Xe đạp thành phố 26 inch', '城市自行車 26 吋', '시티 자전거 26인치', 'सिटी साइकल, 26 इन्च'],
  giftCard: ['商城礼品卡', 'Mall gift card', 'モールのギフトカード', 'Thẻ quà tặng mua sắm', '商城禮物卡', '쇼핑 기프트 카드', 'पसलको गिफ्ट कार्ड'],
} satisfies Record<string, Translations>

/**
 * The table uses `satisfies` instead of a type annotation, so its keys stay literal and this is a
 * union of them rather than plain `string`. A misspelt product in `titleOf` or on a shelf in
 * shopFronts.ts then fails type checking. A new entry in the table joins the union by itself, but
 * no shelf picks it up: until it is listed there, shops show no category for it.
 */
export type ProductName = keyof typeof productNames

// biome-ignore format: one edition a line
const editions: Translations[] = [
  ['超值装', 'value pack', 'お徳用', 'gói tiết kiệm', '超值包', '대용량', 'ठूलो प्याक'],
  ['礼盒装', 'gift wrapped', 'ギフト包装', 'gói quà', '禮盒裝', '선물 포장', 'उपहार प्याक'],
  ['奥特莱斯', 'outlet', 'アウトレット', 'hàng outlet', '福利品', '아웃렛', 'आउटलेट'],
  ['本季限定', 'limited edition', '今季限定', 'bản giới hạn', '本季限定', '시즌 한정', 'सीमित संस्करण'],
  ['100% 日本产', '100% made in Japan', '国産100%', '100% Nhật Bản', '100% 日本產', '100% 일본산', '100% जापानी'],
]

/** A product's name, or that of one of its special editions. In Japanese, as merchants write. */
export function titleOf(name: ProductName, edition = 0): string {
  // Editions count from 1, so 0, the default, looks up index -1 and finds nothing, which leaves
  // the plain name; a number past the last edition does the same. Each language gets its own
  // suffix: rice in edition 1 is "新潟コシヒカリ 5kg (お徳用)" and "Niigata Koshihikari rice, 5 kg (value
  // pack)". The combined titles are registered here because no table holds them, and without that
  // the returned Japanese title would have no translations to be found by. Index 2 is the Japanese
  // one.
  const suffix = editions[edition - 1]
  const titles = productNames[name].map((title, i) => (suffix ? `${title} (${suffix[i]})` : title))
  addTranslations([titles as unknown as Translations])
  return titles[2]
}

// biome-ignore format: one text a line
addTranslations([
  ['内容量', 'Amount', '内容量', 'Khối lượng', '內容量', '용량', 'मात्रा'],
  ['口味', 'Flavor', '味', 'Vị', '口味', '맛', 'स्वाद'],
  ['蔬菜', 'Vegetable', '野菜', 'Rau củ', '蔬菜', '채소', 'तरकारी'],
  ['鸡肉', 'Chicken', 'チキン', 'Gà', '雞肉', '치킨', 'चिकेन'],
  ['蓝色', 'Blue', '青', 'Xanh lam', '藍色', '파란색', 'निलो'],
  ['白色', 'White', '白', 'Trắng', '白色', '흰색', 'सेतो'],
  ['灰色', 'Gray', 'グレー', 'Xám', '灰色', '회색', 'खरानी रङ'],
  ['黑色', 'Black', '黒', 'Đen', '黑色', '검은색', 'कालो'],
  ['颜色', 'Color', '色', 'Màu', '顏色', '색상', 'रङ'],
  ['尺寸', 'Size', 'サイズ', 'Kích cỡ', '尺寸', '사이즈', 'साइज'],
  ['对杯', 'Pair set', 'ペアセット', 'Bộ đôi', '對杯', '2개 세트', 'जोडी सेट'],
  ['店主亲自挑选，仔细包装后发货。', 'Picked by the shop owner and packed with care.', '店主が選んだ品を、ていねいに包んでお届けします。', 'Do chủ shop tuyển chọn và đóng gói cẩn thận.', '店主親自挑選，仔細包裝後出貨。', '주인이 직접 고른 상품을 정성껏 포장해 보내 드립니다.', 'पसलेले आफैं छानेको सामान राम्ररी प्याक गरेर पठाइन्छ।'],
  ['附七种语言的说明书。有问题请随时通过聊天咨询。', 'Instructions in seven languages are included. Ask us in the chat any time.', '7言語の説明書つきです。ご不明な点はチャットでお尋ねください。', 'Có hướng dẫn bằng bảy ngôn ngữ. Bạn có thể hỏi qua trò chuyện bất cứ lúc nào.', '附七種語言的說明書。有問題請隨時透過聊天詢問。', '7개 언어 설명서가 들어 있습니다. 궁금한 점은 채팅으로 문의해 주세요.', 'सात भाषाको निर्देशिका सँगै आउँछ। केही सोध्नु परे च्याट गर्नुहोस्।'],
  ['传承四百年的日用器皿', 'Everyday ware with 400 years of history', '400年つづく、毎日のうつわ', 'Đồ gốm hằng ngày với 400 năm lịch sử', '傳承四百年的日用器皿', '400년을 이어 온 일상의 그릇', '400 वर्ष पुरानो परम्पराका दैनिक भाँडा'],
  ['每件均为手工上釉，色泽各不相同。微波炉和洗碗机均可使用。', 'Each cup is glazed by hand, so no two are alike. Microwave & dishwasher safe.', 'ひとつずつ手で釉薬をかけるため、色合いが少しずつ異なります。レンジ & 食洗機に対応。', 'Mỗi chén được tráng men thủ công nên màu hơi khác nhau. Dùng được với lò vi sóng & máy rửa bát.', '每件皆為手工上釉，色澤略有不同。微波爐和洗碗機皆可使用。', '하나씩 손으로 유약을 입혀 색감이 조금씩 다릅니다. 전자레인지 & 식기세척기 사용 가능.', 'हरेक कपमा हातले पालिस गरिने हुनाले रङ अलि फरक हुन्छ। माइक्रोवेभ र डिसवासरमा चल्छ।'],
  ['口径', 'Diameter', '口径', 'Đường kính', '口徑', '지름', 'व्यास'],
  ['高度', 'Height', '高さ', 'Chiều cao', '高度', '높이', 'उचाइ'],
  ['重量', 'Weight', '重さ', 'Cân nặng', '重量', '무게', 'तौल'],
  ['也寄给了家乡的家人，他们很喜欢。', 'I sent one to my family at home, and they loved it.', '国の家族にも送りました。とても喜ばれました。', 'Mình gửi cho gia đình ở quê, ai cũng thích.', '也寄給了家鄉的家人，他們很喜歡。', '고향 가족에게도 보냈는데 아주 좋아했어요.', 'घरमा परिवारलाई पनि पठाएँ, धेरै खुसी भए।'],
  ['聊天回复很快，买得很放心。', 'The shop answered my questions quickly.', 'チャットの返事が早くて、安心して買えました。', 'Shop trả lời nhanh nên mua rất yên tâm.', '聊天回覆很快，買得很放心。', '채팅 답변이 빨라서 안심하고 샀어요.', 'च्याटमा छिटो जवाफ आयो, ढुक्कले किनेँ।'],
  ['朋友推荐的，买对了。', 'A friend recommended it, and she was right.', '友だちにすすめられて買いました。正解でした。', 'Bạn giới thiệu nên mua, quả là đúng.', '朋友推薦的，買對了。', '친구 추천으로 샀는데 잘 샀어요.', 'साथीको सल्लाहमा किनेको, ठीक रहेछ।'],
  ['箱子有点瘪，不过里面完好。', 'The box was a little dented, but nothing was harmed.', '箱が少しへこんでいましたが、中身は無事でした。', 'Hộp hơi móp nhưng bên trong vẫn nguyên.', '箱子有點凹，不過裡面完好。', '상자가 조금 찌그러졌지만 내용물은 멀쩡했어요.', 'बाकस अलि कुच्चिएको थियो, तर सामान ठीक थियो।'],
  ['附近买不到，帮了大忙。', 'I could not find it nearby, so this was a great help.', '近所では見つからなかったので助かりました。', 'Gần nhà không có bán nên rất tiện.', '附近買不到，幫了大忙。', '근처에서 못 구했는데 덕분에 샀어요.', 'नजिकै कतै नपाइएकोले धेरै सजिलो भयो।'],
  ['很快就到了，包装也很仔细。', 'It came quickly and was packed with care.', 'すぐに届きました。梱包もていねいでした。', 'Hàng đến nhanh, đóng gói cẩn thận.', '很快就到了，包裝也很仔細。', '빨리 도착했고 포장도 꼼꼼했습니다.', 'छिट्टै आइपुग्यो, प्याकिङ पनि राम्रो थियो।'],
  ['和照片一样，还会再买。', 'Just like the photo. I will buy it again.', '写真のとおりでした。また買います。', 'Giống hệt ảnh. Tôi sẽ mua lại.', '和照片一樣，還會再買。', '사진과 똑같습니다. 또 살 생각입니다.', 'फोटोमा जस्तै छ। फेरि किन्छु।'],
  ['比想象中小一点，不过这个价格很满意。', 'A little smaller than I expected, but good for the price.', '思ったより少し小さめですが、この値段なら満足です。', 'Hơi nhỏ hơn tôi nghĩ nhưng đáng tiền.', '比想像中小一點，不過這個價格很滿意。', '생각보다 조금 작지만 이 가격이면 만족합니다.', 'सोचेभन्दा अलि सानो, तर मूल्यअनुसार ठीक छ।'],
])
