import { defineTexts } from '@/i18n/defineTexts'

/** Boards and their introductions, by the keys of forumNames.ts. */
export default defineTexts('forumNames', {
  'board.help': {
    'zh-CN': '互助', 'en-US': 'Help', 'ja-JP': '助け合い', 'vi-VN': 'Giúp đỡ',
    'zh-TW': '互助', 'ko-KR': '서로 돕기', 'ne-NP': 'आपसी सहयोग',
  },
  'board.secondhand': {
    'zh-CN': '二手市场', 'en-US': 'Secondhand Market', 'ja-JP': '中古マーケット', 'vi-VN': 'Chợ đồ cũ',
    'zh-TW': '二手市集', 'ko-KR': '중고 장터', 'ne-NP': 'सेकेन्ड ह्यान्ड बजार',
  },
  'board.hometown': {
    'zh-CN': '同乡会', 'en-US': 'Hometown Club', 'ja-JP': '同郷会', 'vi-VN': 'Hội đồng hương',
    'zh-TW': '同鄉會', 'ko-KR': '고향 모임', 'ne-NP': 'आफ्नै ठाउँका साथी',
  },
  'board.heart': {
    'zh-CN': '心灵相连', 'en-US': 'Heart-to-heart', 'ja-JP': '心のつながり', 'vi-VN': 'Kết nối tâm sự',
    'zh-TW': '心靈相連', 'ko-KR': '마음 나누기', 'ne-NP': 'मनको कुरा',
  },
  'board.lifeShare': {
    'zh-CN': '生活分享', 'en-US': 'Life Sharing', 'ja-JP': '生活シェア', 'vi-VN': 'Chia sẻ cuộc sống',
    'zh-TW': '生活分享', 'ko-KR': '생활 이야기', 'ne-NP': 'जीवनका अनुभव',
  },
  'board.cityLife': {
    'zh-CN': '都市生活', 'en-US': 'City Life', 'ja-JP': '都会生活', 'vi-VN': 'Đời sống đô thị',
    'zh-TW': '都市生活', 'ko-KR': '도시 생활', 'ne-NP': 'सहरी जीवन',
  },
  'board.secretTalk': {
    'zh-CN': '悄悄话', 'en-US': 'Anonymous Talk', 'ja-JP': '内緒話', 'vi-VN': 'Tâm sự ẩn danh',
    'zh-TW': '悄悄話', 'ko-KR': '익명 이야기', 'ne-NP': 'गोप्य कुरा',
  },
  'board.regionTalk': {
    'zh-CN': '地区杂谈', 'en-US': 'Regional Chat', 'ja-JP': '地域雑談', 'vi-VN': 'Tán gẫu khu vực',
    'zh-TW': '地區閒聊', 'ko-KR': '지역 잡담', 'ne-NP': 'क्षेत्रीय गफगाफ',
  },
  'board.japanDaily': {
    'zh-CN': '日本日常', 'en-US': 'Japan Daily', 'ja-JP': '日本あるある', 'vi-VN': 'Nhật Bản hằng ngày',
    'zh-TW': '日本日常', 'ko-KR': '일본 일상', 'ne-NP': 'जापानको दैनिकी',
  },
  'board.jobs': {
    'zh-CN': '工作招聘', 'en-US': 'Jobs', 'ja-JP': '求人・仕事', 'vi-VN': 'Việc làm',
    'zh-TW': '工作徵才', 'ko-KR': '구인·구직', 'ne-NP': 'जागिर',
  },
  'board.housing': {
    'zh-CN': '房产租售', 'en-US': 'Property Rentals & Sales', 'ja-JP': '不動産賃貸・売買', 'vi-VN': 'Thuê & mua bán nhà đất',
    'zh-TW': '房屋租售', 'ko-KR': '부동산 임대·매매', 'ne-NP': 'घर भाडा र किनबेच',
  },
  'board.school': {
    'zh-CN': '学校语言', 'en-US': 'School & Language', 'ja-JP': '学校・言語', 'vi-VN': 'Trường học & ngôn ngữ',
    'zh-TW': '學校與語言', 'ko-KR': '학교·언어', 'ne-NP': 'विद्यालय र भाषा',
  },

  'intro.help': {
    'zh-CN': '手续、租房、工作、生活问题互相帮忙, 标题写清楚更容易被看到。', 'en-US': 'Ask for help with paperwork, housing, work, and daily life.', 'ja-JP': '手続き、住まい、仕事、生活の困りごとを助け合う板です。', 'vi-VN': 'Cùng hỗ trợ thủ tục, nhà ở, việc làm và vấn đề đời sống.',
    'zh-TW': '手續、租屋、工作和生活問題互相幫忙，標題寫清楚更容易被看到。', 'ko-KR': '행정 절차, 집, 일, 생활의 어려움을 서로 돕는 게시판입니다.', 'ne-NP': 'कागजपत्र, कोठा, काम र जीवनमा एकअर्काको सहयोग।',
  },
  'intro.secondhand': {
    'zh-CN': '搬家出清、闲置转让、免费领取和低价交换, 按地区找更快。', 'en-US': 'Moving sales, free pickups, and local second-hand exchanges.', 'ja-JP': '引越し処分、譲渡、無料受け取りを地域別に探せます。', 'vi-VN': 'Đồ chuyển nhà, nhượng lại, nhận miễn phí và trao đổi theo khu vực.',
    'zh-TW': '搬家出清、閒置轉讓、免費領取和低價交換，依地區找更快。', 'ko-KR': '이사 정리, 나눔, 무료 수령, 중고 교환을 지역별로 찾을 수 있습니다.', 'ne-NP': 'सस्तो वा निःशुल्क सामान नजिकै खोज्नुहोस्।',
  },
  'intro.hometown': {
    'zh-CN': '找同乡、约饭、语言互助、文化活动和线下聚会信息。', 'en-US': 'Find people from your hometown, meals, language exchange, and meetups.', 'ja-JP': '同郷の人探し、食事会、言語交換、地域の集まり。', 'vi-VN': 'Tìm đồng hương, hẹn ăn, trao đổi ngôn ngữ và hoạt động offline.',
    'zh-TW': '找同鄉、約吃飯、語言交換、文化活動和線下聚會資訊。', 'ko-KR': '고향 사람 찾기, 식사 모임, 언어 교환, 지역 모임 소식.', 'ne-NP': 'आफ्नो ठाउँका साथी, खानपिन र भेटघाट।',
  },
  'intro.heart': {
    'zh-CN': '情绪、关系、孤独感和压力倾诉, 找到能听懂你的人。', 'en-US': 'A place to talk about feelings, relationships, loneliness, and stress.', 'ja-JP': '気持ち、関係、孤独、ストレスを安心して話せる場所。', 'vi-VN': 'Nơi chia sẻ cảm xúc, quan hệ, cô đơn và áp lực.',
    'zh-TW': '聊聊情緒、關係、孤獨感和壓力，找到聽得懂你的人。', 'ko-KR': '감정, 관계, 외로움, 스트레스를 편하게 이야기하는 곳.', 'ne-NP': 'मनका कुरा र तनाव ढुक्कले भन्ने ठाउँ।',
  },
  'intro.lifeShare': {
    'zh-CN': '饮食、购物、租房、打工、学校和日常经验分享。', 'en-US': 'Daily tips about food, shopping, housing, work, and school.', 'ja-JP': '食事、買い物、住まい、仕事、学校など日常経験の共有。', 'vi-VN': 'Chia sẻ kinh nghiệm ăn uống, mua sắm, thuê nhà, làm thêm, trường học.',
    'zh-TW': '飲食、購物、租屋、打工、學校和日常經驗分享。', 'ko-KR': '음식, 쇼핑, 집, 일, 학교 등 일상의 경험을 나눕니다.', 'ne-NP': 'खाना, किनमेल, कोठा र कामका अनुभव।',
  },
  'intro.cityLife': {
    'zh-CN': '通勤、房租、商圈、交通和城市生活攻略。', 'en-US': 'Transit, rent, neighborhoods, and city living tips.', 'ja-JP': '通勤、家賃、商圏、交通など都市生活の情報。', 'vi-VN': 'Thông tin đi lại, tiền nhà, khu phố, giao thông và đời sống đô thị.',
    'zh-TW': '通勤、房租、商圈、交通和城市生活攻略。', 'ko-KR': '통근, 월세, 상권, 교통 등 도시 생활 정보.', 'ne-NP': 'आवतजावत, भाडा र सहरी जीवनका जानकारी।',
  },
  'intro.secretTalk': {
    'zh-CN': '匿名吐槽、轻松闲聊和不方便实名说的话题。', 'en-US': 'Anonymous chats and topics that are hard to say under your real name.', 'ja-JP': '匿名で話したい本音、軽い雑談、言いにくい話題。', 'vi-VN': 'Tán gẫu ẩn danh và những chuyện khó nói bằng tên thật.',
    'zh-TW': '匿名吐槽、輕鬆閒聊和不方便具名說的話題。', 'ko-KR': '익명으로 나누는 속마음, 가벼운 잡담, 실명으로 말하기 어려운 이야기.', 'ne-NP': 'नाम नखुलाई मनका कुरा गर्ने ठाउँ।',
  },
  'intro.japanDaily': {
    'zh-CN': '在日本生活时遇到的文化差异、小发现和真实感受。', 'en-US': 'Culture gaps, small discoveries, and real moments from life in Japan.', 'ja-JP': '日本生活で感じた文化差や小さな発見、リアルな体験。', 'vi-VN': 'Khác biệt văn hóa, phát hiện nhỏ và trải nghiệm thật ở Nhật.',
    'zh-TW': '在日本生活時遇到的文化差異、小發現和真實感受。', 'ko-KR': '일본 생활에서 느낀 문화 차이와 작은 발견, 생생한 경험.', 'ne-NP': 'जापानमा भेटिएका फरक र रमाइला कुरा।',
  },
  'intro.regionTalk': {
    'zh-CN': '按大区聚合的本地闲聊、新闻和身边事。', 'en-US': 'Local chat, news, and everyday stories grouped by region.', 'ja-JP': 'エリアごとの雑談、ニュース、身近な出来事。', 'vi-VN': 'Tán gẫu, tin tức và chuyện quanh bạn theo từng vùng.',
    'zh-TW': '各地區的在地閒聊、新聞和身邊事。', 'ko-KR': '지역별 잡담, 뉴스, 주변 이야기.', 'ne-NP': 'क्षेत्रअनुसारका गफ, समाचार र घटना।',
  },
  'intro.jobs': {
    'zh-CN': '招聘、求职、兼职、全职和实习信息，按地区寻找机会。', 'en-US': 'Part-time, full-time, contract, internship, and job-seeking posts by area.', 'ja-JP': 'アルバイト、正社員、派遣・契約、インターンの求人・求職情報。', 'vi-VN': 'Việc làm thêm, toàn thời gian, hợp đồng, thực tập và tìm việc theo khu vực.',
    'zh-TW': '徵才、求職、兼職、全職和實習資訊，依地區尋找機會。', 'ko-KR': '아르바이트, 정규직, 파견·계약, 인턴 구인·구직 정보.', 'ne-NP': 'पार्टटाइम, फुलटाइम, करार र इन्टर्नसिप।',
  },
  'intro.housing': {
    'zh-CN': '出租、求租、出售、求购，以及合租、找室友和短期住宿信息。', 'en-US': 'Property rentals, purchases, sales, shared homes, roommates, and short stays.', 'ja-JP': '賃貸・購入・売却、シェア、ルームメイト、短期滞在の物件情報。', 'vi-VN': 'Thông tin thuê, mua, bán nhà đất, ở ghép, tìm bạn cùng phòng và lưu trú ngắn hạn.',
    'zh-TW': '出租、求租、出售、求購，以及合租、找室友和短期住宿資訊。', 'ko-KR': '임대·매매, 셰어하우스, 룸메이트, 단기 체류 매물 정보.', 'ne-NP': 'घर भाडा, किनबेच, रुममेट र छोटो बसाइ।',
  },
})
