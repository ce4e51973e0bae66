import { defineTexts } from '@/i18n/defineTexts'

/** Names of the channels, of their intents and of their sub-categories. */
export default defineTexts('discover', {
  'channels.second.title': {
    'zh-CN': '二手市场', 'en-US': 'Second-hand', 'ja-JP': '中古マーケット', 'vi-VN': 'Chợ đồ cũ',
    'zh-TW': '二手市集', 'ko-KR': '중고 장터', 'ne-NP': 'सेकेन्ड ह्यान्ड बजार',
  },
  'channels.housing.title': {
    'zh-CN': '房产租售', 'en-US': 'Housing', 'ja-JP': '不動産賃貸・売買', 'vi-VN': 'Thuê & mua bán nhà đất',
    'zh-TW': '房屋租售', 'ko-KR': '부동산 임대·매매', 'ne-NP': 'घर भाडा र किनबेच',
  },
  'channels.jobs.title': {
    'zh-CN': '工作招聘', 'en-US': 'Jobs', 'ja-JP': '求人・仕事', 'vi-VN': 'Việc làm',
    'zh-TW': '工作徵才', 'ko-KR': '구인·구직', 'ne-NP': 'जागिर',
  },
  'channels.tasukeai.title': {
    'zh-CN': '求助互助', 'en-US': 'Mutual aid', 'ja-JP': '助け合い', 'vi-VN': 'Giúp đỡ nhau',
    'zh-TW': '求助互助', 'ko-KR': '서로 돕기', 'ne-NP': 'आपसी सहयोग',
  },
  'intents.second.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'intents.second.sell': {
    'zh-CN': '出售', 'en-US': 'For sale', 'ja-JP': '売ります', 'vi-VN': 'Cần bán',
    'zh-TW': '出售', 'ko-KR': '팝니다', 'ne-NP': 'बिक्रीमा',
  },
  'intents.second.free': {
    'zh-CN': '免费赠送', 'en-US': 'Giveaway', 'ja-JP': 'あげます', 'vi-VN': 'Cho tặng',
    'zh-TW': '免費贈送', 'ko-KR': '나눔', 'ne-NP': 'सित्तैमा दिने',
  },
  'intents.second.wanted': {
    'zh-CN': '求购', 'en-US': 'Wanted', 'ja-JP': '探しています', 'vi-VN': 'Cần mua',
    'zh-TW': '徵求', 'ko-KR': '삽니다', 'ne-NP': 'चाहियो',
  },
  'intents.housing.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'intents.housing.offer': {
    'zh-CN': '出租', 'en-US': 'For rent', 'ja-JP': '貸します', 'vi-VN': 'Cho thuê',
    'zh-TW': '出租', 'ko-KR': '임대', 'ne-NP': 'भाडामा',
  },
  'intents.housing.wanted': {
    'zh-CN': '求租', 'en-US': 'Looking to rent', 'ja-JP': '借りたい', 'vi-VN': 'Cần thuê',
    'zh-TW': '求租', 'ko-KR': '임차 희망', 'ne-NP': 'भाडामा चाहियो',
  },
  'intents.housing.sell': {
    'zh-CN': '出售', 'en-US': 'For sale', 'ja-JP': '売ります', 'vi-VN': 'Cần bán',
    'zh-TW': '出售', 'ko-KR': '매매', 'ne-NP': 'बिक्रीमा',
  },
  'intents.housing.buy': {
    'zh-CN': '求购', 'en-US': 'Looking to buy', 'ja-JP': '買いたい', 'vi-VN': 'Cần mua',
    'zh-TW': '求購', 'ko-KR': '매수 희망', 'ne-NP': 'किन्न चाहियो',
  },
  'intents.jobs.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'intents.jobs.hiring': {
    'zh-CN': '招聘', 'en-US': 'Hiring', 'ja-JP': '求人', 'vi-VN': 'Tuyển dụng',
    'zh-TW': '徵才', 'ko-KR': '구인', 'ne-NP': 'कामदार चाहियो',
  },
  'intents.jobs.seeking': {
    'zh-CN': '求职', 'en-US': 'Looking for work', 'ja-JP': '求職', 'vi-VN': 'Tìm việc',
    'zh-TW': '求職', 'ko-KR': '구직', 'ne-NP': 'काम चाहियो',
  },
  'intents.tasukeai.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'intents.tasukeai.pending': {
    'zh-CN': '待解决', 'en-US': 'Pending', 'ja-JP': '未解決', 'vi-VN': 'Chưa giải quyết',
    'zh-TW': '待解決', 'ko-KR': '미해결', 'ne-NP': 'समाधान बाँकी',
  },
  'intents.tasukeai.resolved': {
    'zh-CN': '已解决', 'en-US': 'Resolved', 'ja-JP': '解決済み', 'vi-VN': 'Đã giải quyết',
    'zh-TW': '已解決', 'ko-KR': '해결됨', 'ne-NP': 'समाधान भयो',
  },
  'subcategories.second.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'subcategories.second.home': {
    'zh-CN': '家具家电', 'en-US': 'Furniture & appliances', 'ja-JP': '家具・家電', 'vi-VN': 'Nội thất, gia dụng',
    'zh-TW': '家具家電', 'ko-KR': '가구·가전', 'ne-NP': 'फर्निचर र घरेलु सामान',
  },
  'subcategories.second.digital': {
    'zh-CN': '数码产品', 'en-US': 'Electronics', 'ja-JP': 'スマホ・パソコン', 'vi-VN': 'Đồ điện tử',
    'zh-TW': '3C 產品', 'ko-KR': '디지털 기기', 'ne-NP': 'इलेक्ट्रोनिक्स',
  },
  'subcategories.second.study': {
    'zh-CN': '书籍学习', 'en-US': 'Books & study', 'ja-JP': '本・学習', 'vi-VN': 'Sách, học tập',
    'zh-TW': '書籍學習', 'ko-KR': '도서·학습', 'ne-NP': 'किताब र पढाइ',
  },
  'subcategories.second.family': {
    'zh-CN': '母婴服饰', 'en-US': 'Kids & clothing', 'ja-JP': '子ども・衣類', 'vi-VN': 'Trẻ em, quần áo',
    'zh-TW': '嬰幼兒・服飾', 'ko-KR': '유아·의류', 'ne-NP': 'बच्चा र लुगा',
  },
  'subcategories.second.sports': {
    'zh-CN': '运动户外', 'en-US': 'Sports & outdoors', 'ja-JP': 'スポーツ・アウトドア', 'vi-VN': 'Thể thao, dã ngoại',
    'zh-TW': '運動戶外', 'ko-KR': '스포츠·아웃도어', 'ne-NP': 'खेलकुद',
  },
  'subcategories.second.bicycle': {
    'zh-CN': '自行车', 'en-US': 'Bicycles', 'ja-JP': '自転車', 'vi-VN': 'Xe đạp',
    'zh-TW': '自行車', 'ko-KR': '자전거', 'ne-NP': 'साइकल',
  },
  'subcategories.second.moving': {
    'zh-CN': '搬家处理', 'en-US': 'Moving sale', 'ja-JP': '引越し処分', 'vi-VN': 'Thanh lý chuyển nhà',
    'zh-TW': '搬家出清', 'ko-KR': '이사 정리', 'ne-NP': 'घर सर्दाको सामान',
  },
  'subcategories.second.other': {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
  'subcategories.second.car': {
    'zh-CN': '二手车', 'en-US': 'Used cars', 'ja-JP': '中古車', 'vi-VN': 'Ô tô cũ',
    'zh-TW': '二手車', 'ko-KR': '중고차', 'ne-NP': 'पुराना गाडी',
  },
  'subcategories.housing.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'subcategories.housing.whole': {
    'zh-CN': '整套', 'en-US': 'Whole home', 'ja-JP': '物件まるごと', 'vi-VN': 'Nguyên căn',
    'zh-TW': '整層住家', 'ko-KR': '집 전체', 'ne-NP': 'पूरै घर',
  },
  'subcategories.housing.share': {
    'zh-CN': '合租', 'en-US': 'Shared house', 'ja-JP': 'シェアハウス', 'vi-VN': 'Nhà ở chung',
    'zh-TW': '分租', 'ko-KR': '셰어하우스', 'ne-NP': 'साझा घर',
  },
  'subcategories.housing.roommate': {
    'zh-CN': '找室友', 'en-US': 'Roommate', 'ja-JP': 'ルームメイト', 'vi-VN': 'Ở ghép',
    'zh-TW': '找室友', 'ko-KR': '룸메이트', 'ne-NP': 'कोठा साथी',
  },
  'subcategories.housing.shortStay': {
    'zh-CN': '短租', 'en-US': 'Short stay', 'ja-JP': '短期滞在', 'vi-VN': 'Ngắn hạn',
    'zh-TW': '短租', 'ko-KR': '단기 임대', 'ne-NP': 'छोटो बसाइ',
  },
  'subcategories.housing.other': {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
  'subcategories.jobs.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'subcategories.jobs.partTime': {
    'zh-CN': '兼职', 'en-US': 'Part-time', 'ja-JP': 'アルバイト', 'vi-VN': 'Bán thời gian',
    'zh-TW': '兼職', 'ko-KR': '아르바이트', 'ne-NP': 'पार्ट टाइम',
  },
  'subcategories.jobs.fullTime': {
    'zh-CN': '全职', 'en-US': 'Full-time', 'ja-JP': '正社員', 'vi-VN': 'Toàn thời gian',
    'zh-TW': '全職', 'ko-KR': '정규직', 'ne-NP': 'फुल टाइम',
  },
  'subcategories.jobs.contract': {
    'zh-CN': '合同工・派遣', 'en-US': 'Contract', 'ja-JP': '契約・派遣', 'vi-VN': 'Hợp đồng, phái cử',
    'zh-TW': '約聘・派遣', 'ko-KR': '계약·파견', 'ne-NP': 'करार',
  },
  'subcategories.jobs.internship': {
    'zh-CN': '实习', 'en-US': 'Internship', 'ja-JP': 'インターン', 'vi-VN': 'Thực tập',
    'zh-TW': '實習', 'ko-KR': '인턴', 'ne-NP': 'इन्टर्नसिप',
  },
  'subcategories.jobs.other': {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
  'subcategories.tasukeai.all': {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  'subcategories.tasukeai.paperwork': {
    'zh-CN': '手续办理', 'en-US': 'Paperwork', 'ja-JP': '手続き', 'vi-VN': 'Thủ tục',
    'zh-TW': '手續辦理', 'ko-KR': '행정 절차', 'ne-NP': 'कागजी काम',
  },
  'subcategories.tasukeai.translation': {
    'zh-CN': '翻译', 'en-US': 'Translation', 'ja-JP': '翻訳・通訳', 'vi-VN': 'Phiên dịch',
    'zh-TW': '翻譯', 'ko-KR': '번역·통역', 'ne-NP': 'अनुवाद',
  },
  'subcategories.tasukeai.hospital': {
    'zh-CN': '就医', 'en-US': 'Hospital', 'ja-JP': '病院', 'vi-VN': 'Bệnh viện',
    'zh-TW': '就醫', 'ko-KR': '병원', 'ne-NP': 'अस्पताल',
  },
  'subcategories.tasukeai.moving': {
    'zh-CN': '搬家', 'en-US': 'Moving', 'ja-JP': '引越し', 'vi-VN': 'Chuyển nhà',
    'zh-TW': '搬家', 'ko-KR': '이사', 'ne-NP': 'घर सराइ',
  },
  'subcategories.tasukeai.family': {
    'zh-CN': '家庭育儿', 'en-US': 'Family', 'ja-JP': '家族・子育て', 'vi-VN': 'Gia đình',
    'zh-TW': '家庭育兒', 'ko-KR': '가족·육아', 'ne-NP': 'परिवार',
  },
  'subcategories.tasukeai.school': {
    'zh-CN': '学校', 'en-US': 'School', 'ja-JP': '学校', 'vi-VN': 'Trường học',
    'zh-TW': '學校', 'ko-KR': '학교', 'ne-NP': 'स्कुल',
  },
  'subcategories.tasukeai.lost': {
    'zh-CN': '失物招领', 'en-US': 'Lost & found', 'ja-JP': '落とし物', 'vi-VN': 'Đồ thất lạc',
    'zh-TW': '失物招領', 'ko-KR': '분실물', 'ne-NP': 'हराएको सामान',
  },
  'subcategories.tasukeai.other': {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
})
