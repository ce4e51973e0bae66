// What the stand-in translator knows. Sample data of any area may add its own texts with `addTranslations`, in any of the
// seven languages; a text that nobody has entered comes back under a word that says it is a translation.

import { normalizeSupportedLang, type Translations, translationIn } from '../../../src/i18n/languages'

/**
 * Each text of a row, in whichever language, leads to the whole row, so a lookup needn't know the
 * language it starts from. The map belongs to the module and is shared by all worlds.
 */
const byText = new Map<string, Translations>()

/**
 * The first row to bring a text keeps it; a later row with the same text is still reachable
 * through its other texts. Within a row repeats are harmless, as with '旅行', which stands there
 * three times. Texts must come without spaces around them, because the lookups trim what they
 * search for.
 */
export function addTranslations(rows: readonly Translations[]): void {
  for (const row of rows) for (const text of row) if (!byText.has(text)) byText.set(text, row)
}

/**
 * In the same order of languages as the rows, since translationIn picks from both by position:
 * simplified Chinese, English, Japanese, Vietnamese, traditional Chinese, Korean, Nepali.
 */
const mark: Translations = ['译文：', 'Translation: ', '翻訳：', 'Bản dịch: ', '譯文：', '번역: ', 'अनुवाद: ']

/** Writing that already is in the wanted language comes back unchanged. */
const ownScript: Partial<Record<string, RegExp>> = {
  'ja-JP': /[\u3040-\u30ff]/,
  'ko-KR': /[\uac00-\ud7a3]/,
  'ne-NP': /[\u0900-\u097f]/,
  'en-US': /^[\x20-\x7e\n]+$/,
  'vi-VN': /[ăđơưạ-ỹ]/i,
}

/**
 * Exact apart from the spaces around the text: 'Jobs' is known, 'jobs' is not.
 */
export const isKnownText = (text: string): boolean => byText.has(text.trim())

/** A text in all seven languages, or alone where the dictionary lacks it. */
export const inAllLanguages = (text: string): readonly string[] => byText.get(text.trim()) ?? [text]

/** Whether a search for these words finds the text, in whichever language. No words find everything. */
export const hasWords = (text: string, words: string): boolean =>
  inAllLanguages(text).some((one) => one.toLowerCase().includes(words.trim().toLowerCase()))

/**
 * Tries the dictionary first, then whether the text can stay as it is, and marks it only as a last
 * resort. It always answers with something, so callers who must tell a real translation from a
 * marked text need isKnownText.
 */
export function translate(text: string, language: string): string {
  // Comes first because both the row and ownScript are looked up by the normalized code.
  const lang = normalizeSupportedLang(language)
  const known = byText.get(text.trim())
  // Applies even when the text is already in the wanted language; the row then gives back that
  // same text, without any spaces around it.
  if (known) return translationIn(lang, known)
  // An unknown 'Hello' stays 'Hello' in English and becomes '翻訳：Hello' in Japanese. Blank text
  // comes back without a mark. Chinese has no pattern, so an unknown Chinese text is marked even
  // when Chinese is wanted, and so is a Japanese one without any kana when Japanese is wanted. The
  // patterns carry no g flag, so test remembers nothing between calls.
  return !text.trim() || ownScript[lang]?.test(text) ? text : translationIn(lang, mark) + text
}

// Runs when the module loads, before a module that imports addTranslations can add its own rows,
// so these win over later rows with the same text. Each row needs all seven places in the order of
// mark, even where languages share a word. A title that changes by a single character elsewhere no
// longer matches its row and comes back marked.
addTranslations([
  // Boards
  ['互助', 'Helping hands', '助け合い', 'Giúp đỡ nhau', '互助', '서로 돕기', 'सहयोग'],
  ['二手市场', 'Second-hand market', '中古マーケット', 'Chợ đồ cũ', '二手市集', '중고 장터', 'पुराना सामान बजार'],
  ['求职招聘', 'Jobs', '求人・仕事', 'Việc làm', '求職徵才', '구인·구직', 'रोजगारी'],
  [
    '房屋租售',
    'Homes to rent and buy',
    '不動産賃貸・売買',
    'Thuê và mua nhà',
    '房屋租售',
    '부동산 임대·매매',
    'घर भाडा र खरिद',
  ],
  ['同乡会', 'Hometown groups', '同郷会', 'Hội đồng hương', '同鄉會', '고향 모임', 'आफ्नै ठाउँका साथी'],
  ['悄悄话', 'Between us', '内緒話', 'Chuyện thầm kín', '悄悄話', '비밀 이야기', 'गोप्य कुरा'],
  ['生活分享', 'Daily life', '生活シェア', 'Chia sẻ đời sống', '生活分享', '생활 나눔', 'दैनिक जीवन'],
  [
    '签证与手续',
    'Visas and paperwork',
    '在留資格・手続き',
    'Visa và thủ tục',
    '簽證與手續',
    '비자·행정 절차',
    'भिसा र कागजात',
  ],
  [
    '育儿与教育',
    'Children and schools',
    '子育て・教育',
    'Nuôi dạy con',
    '育兒與教育',
    '육아·교육',
    'बालबालिका र शिक्षा',
  ],
  ['医疗健康', 'Health', '医療・健康', 'Y tế và sức khỏe', '醫療健康', '의료·건강', 'स्वास्थ्य'],
  ['美食', 'Food', 'グルメ', 'Ẩm thực', '美食', '맛집', 'खाना'],
  ['旅行', 'Travel', '旅行', 'Du lịch', '旅行', '여행', 'यात्रा'],
  ['日语学习', 'Learning Japanese', '日本語学習', 'Học tiếng Nhật', '日語學習', '일본어 공부', 'जापानी भाषा सिकाइ'],
  ['留学生活', 'Student life', '留学生活', 'Đời sống du học', '留學生活', '유학 생활', 'विद्यार्थी जीवन'],
  ['宠物', 'Pets', 'ペット', 'Thú cưng', '寵物', '반려동물', 'घरपालुवा जनावर'],
  ['汽车', 'Cars', '車', 'Ô tô', '汽車', '자동차', 'गाडी'],
  ['活动聚会', 'Events', 'イベント・集まり', 'Sự kiện', '活動聚會', '행사·모임', 'कार्यक्रम'],
  ['全国论坛', 'All-Japan forum', '全国フォーラム', 'Diễn đàn toàn quốc', '全國論壇', '전국 포럼', 'जापानभरिको फोरम'],
  // Tags
  ['搬家', 'Moving', '引っ越し', 'Chuyển nhà', '搬家', '이사', 'बसाइँसराइ'],
  ['垃圾分类', 'Garbage', 'ごみ', 'Phân loại rác', '垃圾分類', '쓰레기 분리', 'फोहोर'],
  ['税金', 'Taxes', '税金', 'Thuế', '稅金', '세금', 'कर'],
  ['保险', 'Insurance', '保険', 'Bảo hiểm', '保險', '보험', 'बीमा'],
  ['银行开户', 'Bank accounts', '銀行口座', 'Tài khoản ngân hàng', '銀行開戶', '은행 계좌', 'बैंक खाता'],
  ['打工', 'Part-time work', 'アルバイト', 'Làm thêm', '打工', '아르바이트', 'पार्टटाइम काम'],
  ['横滨市', 'Yokohama', '横浜市', 'Yokohama', '橫濱市', '요코하마시', 'योकोहामा'],
  // Goods
  ['食品', 'Groceries', '食品', 'Thực phẩm', '食品', '식품', 'खाद्यान्न'],
  ['日用杂货', 'Household goods', '日用品', 'Đồ gia dụng', '生活雜貨', '생활용품', 'घरायसी सामान'],
  ['家电', 'Appliances', '家電', 'Đồ điện', '家電', '가전', 'विद्युतीय सामान'],
  ['茶', 'Tea', 'お茶', 'Trà', '茶', '차', 'चिया'],
  // Posts
  [
    '新来的朋友：用法和几点约定',
    'New here? Read this first',
    'はじめての方へ：使い方とお願い',
    'Bạn mới đến? Xin đọc trước',
    '新來的朋友：使用方式與約定',
    '처음 오신 분께: 이용 방법과 부탁',
    'नयाँ हुनुहुन्छ? यो पढ्नुहोस्',
  ],
  [
    '大件垃圾怎么扔，配照片整理好了（横滨市）',
    'How to get rid of bulky garbage, with photos (Yokohama)',
    '粗大ごみの出し方を写真つきでまとめました（横浜市）',
    'Cách vứt rác cồng kềnh, có ảnh minh họa (Yokohama)',
    '大型垃圾怎麼丟，附照片整理好了（橫濱市）',
    '대형 쓰레기 버리는 법을 사진과 함께 정리했어요 (요코하마시)',
    'ठूलो फोहोर कसरी फाल्ने, फोटोसहित (योकोहामा)',
  ],
  [
    '收入下降的那年，国民健康保险的减额申请什么时候能提交？',
    'My income dropped this year. When can I apply for lower health insurance payments?',
    '国民健康保険の減額申請、収入が下がった年はいつ出せばいいですか',
    'Năm thu nhập giảm thì nộp đơn xin giảm bảo hiểm y tế quốc dân khi nào?',
    '收入減少的那一年，國民健康保險的減額申請什麼時候可以提出？',
    '소득이 줄어든 해에 국민건강보험 감액 신청은 언제 하면 되나요?',
    'आम्दानी घटेको वर्ष राष्ट्रिय स्वास्थ्य बीमा छुटको निवेदन कहिले दिने?',
  ],
  [
    '申请保育园，就业证明最晚什么时候交来得及？',
    'Nursery applications: how late can the employment certificate be?',
    '保育園の入園申込み、就労証明書はいつまでに出せば間に合いますか',
    'Đăng ký nhà trẻ: nộp giấy chứng nhận việc làm muộn nhất khi nào thì kịp?',
    '申請托兒所，在職證明最晚什麼時候交來得及？',
    '어린이집 입소 신청, 취업 증명서는 언제까지 내면 되나요?',
    'बालगृहको भर्नाका लागि रोजगार प्रमाणपत्र कहिलेसम्म बुझाए पुग्छ?',
  ],
  [
    '搬家后的第一个月，开通水电煤气时踩过的坑',
    'My first month after moving: where I got stuck with electricity and gas',
    '引っ越して最初の月、電気とガスの開始手続きでつまずいた話',
    'Tháng đầu chuyển nhà: tôi đã vướng gì khi đăng ký điện và gas',
    '搬家後的第一個月，申請電和瓦斯時卡關的經驗',
    '이사 첫 달, 전기와 가스 개통에서 헤맨 이야기',
    'घर सरेको पहिलो महिना, बिजुली र ग्यास सुरु गर्दा अलमलिएको कुरा',
  ],
  [
    '在留卡网上更新时犹豫的地方',
    'Renewing the residence card online: where I hesitated',
    '在留カードのオンライン更新で迷ったところ',
    'Gia hạn thẻ cư trú trực tuyến: những chỗ tôi băn khoăn',
    '在留卡線上更新時猶豫的地方',
    '재류카드 온라인 갱신에서 헷갈렸던 점',
    'रेजिडेन्स कार्ड अनलाइन नवीकरण गर्दा अलमल भएका ठाउँ',
  ],
])
