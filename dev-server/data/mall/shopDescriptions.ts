/*
 * Holds an introduction for each of the 25 sample shops in seven languages, registers them all
 * with the dictionary while the module loads, and exports the Japanese ones. Each line has its
 * languages in the order of `Translations`: Simplified Chinese, English, Japanese, Vietnamese,
 * Traditional Chinese, Korean, Nepali. Nothing but position ties a line to its shop: shops.ts
 * reads the entry at the index of its own row. So a line put in or taken out here needs the same
 * change there, or every later shop gets its neighbour's text, and the last may get none.
 */
import type { Translations } from '../../../src/i18n/languages'
import { addTranslations } from '../common/dictionary'

/** In the order of the shops. */
// biome-ignore format: one shop a line
const descriptions: Translations[] = [
  ['长崎的器皿与生活用具，融入每天的餐桌和房间。', 'Tableware and tools from Nagasaki for everyday living.', '毎日の食卓と部屋になじむ、長崎のうつわと道具の店です。', 'Bát đĩa và đồ dùng Nagasaki cho cuộc sống hằng ngày.', '長崎的器皿與生活用具，融入每天的餐桌和房間。', '매일의 식탁에 어울리는 나가사키의 그릇과 도구.', 'दैनिक जीवनका लागि नागासाकीका भाँडा र सामान।'],
  ['手工尼泊尔饺子和现磨香料。', 'Handmade momo and freshly ground spices.', '手づくりのモモと、挽きたてのスパイスをお届けします。', 'Momo làm tay và gia vị mới xay.', '手工尼泊爾餃子和現磨香料。', '손으로 빚은 모모와 갓 간 향신료.', 'हातले बनाएको मःमः र भर्खर पिसेको मसला।'],
  ['岛上农家直送的当季蜜柑。', 'Mandarins in season, straight from island farms.', '島の農家から、旬のみかんを直送します。', 'Quýt đúng mùa, gửi thẳng từ vườn trên đảo.', '島上農家直送的當季蜜柑。', '섬 농가에서 바로 보내는 제철 귤.', 'टापुका किसानबाट सिधै आएको मौसमी सुन्तला।'],
  ['三代相传的茶铺，可在聊天中教您泡茶。', 'Three generations of tea. Ask us how to brew it.', '三代つづく茶舗。いれ方もチャットでお教えします。', 'Tiệm trà ba đời. Hãy hỏi chúng tôi cách pha.', '三代相傳的茶舖，可在聊天中教您泡茶。', '3대째 이어 온 찻집. 우리는 법도 알려 드립니다.', 'तीन पुस्ताको चिया पसल। बनाउने तरिका सोध्नुहोस्।'],
  ['适合小房间的家电。', 'Appliances that fit a small flat.', '小さな部屋にちょうどいい家電をそろえています。', 'Đồ điện vừa vặn cho căn phòng nhỏ.', '適合小房間的家電。', '작은 방에 딱 맞는 가전.', 'सानो कोठामा सुहाउने बिजुलीका सामान।'],
  ['运营团队为日本新生活挑选的必需品。', 'Our team’s picks for starting life in Japan.', '日本での新生活に必要なものを、運営チームが選びました。', 'Đồ thiết yếu cho cuộc sống mới ở Nhật, do chúng tôi chọn.', '營運團隊為日本新生活挑選的必需品。', '운영팀이 고른 일본 새 생활 필수품.', 'जापानको नयाँ बसाइका लागि हाम्रो टोलीले छानेका सामान।'],
  ['下单后现碾现发的大米。', 'Rice milled on the day you order.', 'ご注文を受けてから精米して発送します。', 'Gạo xay xát sau khi bạn đặt hàng.', '下單後現碾現寄的白米。', '주문을 받은 뒤 도정해서 보냅니다.', 'अर्डर गरेपछि मात्र कुटिने चामल।'],
  ['河粉、调料等越南风味一应俱全。', 'Pho, sauces and other tastes of Vietnam.', 'フォーや調味料など、ベトナムの味がそろいます。', 'Phở, gia vị và đủ hương vị quê nhà.', '河粉、調味料等越南風味一應俱全。', '쌀국수와 양념 등 베트남의 맛.', 'फो, सस र भियतनामका अरू स्वाद।'],
  ['温暖北国冬天的厨房用具。', 'Kitchenware for warm northern winters.', '北国の冬をあたたかく過ごす台所道具の店です。', 'Đồ bếp cho mùa đông phương Bắc ấm áp.', '溫暖北國冬天的廚房用具。', '북쪽의 겨울을 따뜻하게 해 줄 주방 도구.', 'उत्तरको जाडो न्यानो बनाउने भान्साका सामान।'],
  ['来自仙台、加热即食的清真料理。', 'Halal meals from Sendai, ready to heat.', '温めるだけのハラール料理を、仙台からお届けします。', 'Món halal từ Sendai, chỉ cần hâm nóng.', '來自仙台、加熱即食的清真料理。', '데우기만 하면 되는 센다이의 할랄 요리.', 'तताएर खान मिल्ने सेन्दाईका हलाल परिकार।'],
  ['巴西食材和熟食，可用葡萄牙语咨询。', 'Brazilian groceries and meals. We speak Portuguese.', 'ブラジルの食材と惣菜。ポルトガル語でもどうぞ。', 'Thực phẩm và món ăn Brazil. Có hỗ trợ tiếng Bồ Đào Nha.', '巴西食材和熟食，可用葡萄牙語詢問。', '브라질 식재료와 반찬. 포르투갈어 상담 가능.', 'ब्राजिलका खानेकुरा। पोर्चुगिजमा पनि कुरा गर्न सकिन्छ।'],
  ['亚洲各国的米、面和冷冻食品，一站买齐。', 'Rice, noodles and frozen food from all over Asia.', 'アジア各国のお米、麺、冷凍食品をまとめて買えます。', 'Gạo, mì và đồ đông lạnh từ khắp châu Á.', '亞洲各國的米、麵和冷凍食品，一站買齊。', '아시아 각국의 쌀, 면, 냉동식품을 한곳에서.', 'एसियाभरिका चामल, चाउचाउ र फ्रोजन खाना।'],
  ['在池袋十五年，留学生的家乡厨房。', 'Feeding Ikebukuro’s students for 15 years.', '池袋で15年。留学生の台所を支えています。', '15 năm đồng hành cùng bếp của du học sinh Ikebukuro.', '在池袋十五年，留學生的家鄉廚房。', '이케부쿠로에서 15년, 유학생의 부엌을 지킵니다.', 'इकेबुकुरोका विद्यार्थीको भान्सामा 15 वर्षदेखि।'],
  ['整备完毕的自行车，含防盗登记。', 'Serviced bicycles, registration included.', '整備済みの自転車を、防犯登録つきでお渡しします。', 'Xe đạp đã bảo dưỡng, kèm đăng ký chống trộm.', '整備完畢的自行車，含防盜登記。', '정비를 마친 자전거, 방범 등록 포함.', 'मर्मत गरिएका साइकल, दर्तासहित।'],
  ['精心清洁的二手家具，送到房间。', 'Well-kept used furniture, carried to your room.', 'きれいに手入れした中古家具を、お部屋まで運びます。', 'Nội thất cũ sạch đẹp, giao tận phòng.', '精心清潔的二手家具，送到房間。', '깨끗이 손질한 중고 가구를 방까지 옮겨 드립니다.', 'सफा पुराना फर्निचर, कोठासम्मै पुर्‍याइन्छ।'],
  ['一盏盏手工制作的竹与和纸灯。', 'Lamps of bamboo and washi, each made by hand.', '竹と和紙のあかりを、ひとつずつ手でつくっています。', 'Đèn tre và giấy washi, làm tay từng chiếc.', '一盞盞手工製作的竹與和紙燈。', '대나무와 화지로 하나씩 손수 만드는 조명.', 'बाँस र वासी कागजका हातले बनाइएका बत्ती।'],
  ['从窑厂直接进货的日用美浓烧。', 'Everyday Mino ware, direct from the kilns.', '窯元から直接仕入れた、ふだん使いの美濃焼です。', 'Gốm Mino dùng hằng ngày, lấy thẳng từ lò.', '從窯廠直接進貨的日用美濃燒。', '가마에서 직접 들여온 생활 미노야키.', 'भट्टीबाट सिधै ल्याइएका मिनो भाँडा।'],
  ['来日当天即可使用的 SIM 卡。', 'SIM cards that work from your first day in Japan.', '来日したその日から使えるSIMを扱っています。', 'SIM dùng được ngay ngày đầu đến Nhật.', '來日當天即可使用的 SIM 卡。', '일본에 온 날부터 쓸 수 있는 유심.', 'जापान आएकै दिनदेखि चल्ने सिम कार्ड।'],
  ['乌冬之乡的制面所，也做起了米粉。', 'A noodle maker from udon country, now with rice noodles.', 'うどんの町の製麺所が、米の麺もつくりました。', 'Xưởng mì xứ udon, nay có cả sợi phở.', '烏龍麵之鄉的製麵所，也做起了河粉。', '우동의 고장 제면소가 쌀국수도 만듭니다.', 'उदोनको सहरको कारखाना, अब चामलका चाउचाउ पनि।'],
  ['结实的纸箱，赶在搬家前送到。', 'Sturdy boxes, in time for your move.', '丈夫なダンボールを、引っ越しの日に間に合わせます。', 'Thùng carton chắc chắn, kịp ngày chuyển nhà.', '堅固的紙箱，趕在搬家前送到。', '튼튼한 박스를 이삿날에 맞춰 보냅니다.', 'बलिया कार्टुन, घर सर्ने दिनअगावै।'],
  ['韩国面食和小菜，从博多冷藏发货。', 'Korean noodles and side dishes, sent chilled from Hakata.', '韓国の麺とおかずを、博多から冷蔵便で。', 'Mì và món ăn kèm Hàn Quốc, gửi lạnh từ Hakata.', '韓國麵食和小菜，從博多冷藏出貨。', '한국의 면과 반찬을 하카타에서 냉장 배송.', 'हाकाताबाट चिसोमै पठाइने कोरियाली चाउचाउ र परिकार।'],
  ['温泉小镇的杂货铺，从大米到特产都有。', 'A hot-spring town’s general store, from rice to souvenirs.', '温泉町のよろず屋です。お米からおみやげまで。', 'Tiệm tạp hóa phố suối nước nóng, từ gạo đến quà.', '溫泉小鎮的雜貨舖，從白米到名產都有。', '온천 마을의 만물상. 쌀부터 기념품까지.', 'तातोपानी सहरको किराना पसल, चामलदेखि कोसेलीसम्म।'],
  ['自家种的水果，在最甜的时候采摘。', 'Family-grown fruit, picked at its sweetest.', '家族で育てた果物を、いちばん甘い時期に収穫します。', 'Trái cây nhà trồng, hái lúc ngọt nhất.', '自家種的水果，在最甜的時候採收。', '가족이 기른 과일을 가장 달 때 수확합니다.', 'परिवारले फलाएको फलफूल, सबैभन्दा गुलियो हुँदा टिपिन्छ।'],
  ['在冲绳也能尝到尼泊尔的家乡味。', 'The tastes of Nepal, here in Okinawa.', '沖縄で、ふるさとネパールの味に出会えます。', 'Hương vị Nepal ngay tại Okinawa.', '在沖繩也能嚐到尼泊爾的家鄉味。', '오키나와에서 만나는 네팔의 맛.', 'ओकिनावामै नेपालको घरको स्वाद।'],
  ['南国阳光下长成的甘醇绿茶。', 'Sweet, rich tea grown in the southern sun.', '南国の日ざしで育った、甘みの濃いお茶です。', 'Trà đậm vị ngọt, lớn lên dưới nắng phương Nam.', '南國陽光下長成的甘醇綠茶。', '남쪽 햇살에 자란 단맛 깊은 차.', 'दक्षिणको घाममा हुर्केको मीठो चिया।'],
]
// Runs on import, so the translations are registered by the time another module can read the
// exported texts. The whole lines go in, not just the Japanese, because a shop carries its
// description in Japanese alone and the dictionary is what links that text to the other six.
// Editing the Japanese here changes both sides together; a copy of the old wording elsewhere would
// no longer be found.
addTranslations(descriptions)

/** In Japanese, as the shops write them. */
export const shopDescriptions = descriptions.map(([, , japanese]) => japanese)
