import { defineTexts } from '@/i18n/defineTexts'

/** The cars channel and its filters. */
export default defineTexts('vehicle', {
  carsIntro: {
    'zh-CN': '按车型、年份、价格和地区找车。车商和个人都可以发布。', 'en-US': 'Find cars by model, year, price and location. Dealers and individuals can post.', 'ja-JP': '車種・年式・価格・地域で車を探せます。販売店も個人も投稿できます。', 'vi-VN': 'Tìm xe theo dòng xe, đời xe, giá và khu vực. Đại lý và cá nhân đều đăng được.',
    'zh-TW': '依車型、年份、價格和地區找車。車商和個人都可以刊登。', 'ko-KR': '차종, 연식, 가격, 지역으로 차를 찾을 수 있습니다. 딜러도 개인도 올릴 수 있습니다.', 'ne-NP': 'मोडेल, वर्ष, मूल्य र ठाउँअनुसार गाडी खोज्नुहोस्। विक्रेता र व्यक्ति दुवैले राख्न सक्छन्।',
  },
  carsTitle: {
    'zh-CN': '二手车', 'en-US': 'Used cars', 'ja-JP': '中古車', 'vi-VN': 'Ô tô cũ',
    'zh-TW': '二手車', 'ko-KR': '중고차', 'ne-NP': 'पुराना गाडी',
  },
  filtersTitle: {
    'zh-CN': '筛选车辆', 'en-US': 'Filter cars', 'ja-JP': '条件で絞り込む', 'vi-VN': 'Lọc xe',
    'zh-TW': '篩選車輛', 'ko-KR': '차량 필터', 'ne-NP': 'गाडी फिल्टर',
  },
  allBrands: {
    'zh-CN': '全部品牌', 'en-US': 'All makes', 'ja-JP': 'すべてのメーカー', 'vi-VN': 'Tất cả các hãng',
    'zh-TW': '全部廠牌', 'ko-KR': '모든 제조사', 'ne-NP': 'सबै कम्पनी',
  },
  sellerAll: {
    'zh-CN': '全部卖家', 'en-US': 'All sellers', 'ja-JP': 'すべての出品者', 'vi-VN': 'Mọi người bán',
    'zh-TW': '全部賣家', 'ko-KR': '모든 판매자', 'ne-NP': 'सबै विक्रेता',
  },
  personalSeller: {
    'zh-CN': '个人卖家', 'en-US': 'Private seller', 'ja-JP': '個人出品者', 'vi-VN': 'Cá nhân bán',
    'zh-TW': '個人賣家', 'ko-KR': '개인 판매자', 'ne-NP': 'व्यक्तिगत विक्रेता',
  },
  yearFrom: {
    'zh-CN': '最早年份', 'en-US': 'Year from', 'ja-JP': '年式の下限', 'vi-VN': 'Từ năm',
    'zh-TW': '最早年份', 'ko-KR': '최소 연식', 'ne-NP': 'वर्षदेखि',
  },
  yearTo: {
    'zh-CN': '最晚年份', 'en-US': 'Year to', 'ja-JP': '年式の上限', 'vi-VN': 'Đến năm',
    'zh-TW': '最晚年份', 'ko-KR': '최대 연식', 'ne-NP': 'वर्षसम्म',
  },
  minPrice: {
    'zh-CN': '最低价格', 'en-US': 'Min. price', 'ja-JP': '価格の下限', 'vi-VN': 'Giá từ',
    'zh-TW': '最低價格', 'ko-KR': '최저 가격', 'ne-NP': 'न्यूनतम मूल्य',
  },
  maxPrice: {
    'zh-CN': '最高价格', 'en-US': 'Max. price', 'ja-JP': '価格の上限', 'vi-VN': 'Giá đến',
    'zh-TW': '最高價格', 'ko-KR': '최고 가격', 'ne-NP': 'अधिकतम मूल्य',
  },
  includeCompleted: {
    'zh-CN': '包含已售车辆', 'en-US': 'Include sold cars', 'ja-JP': '売却済みも表示', 'vi-VN': 'Gồm cả xe đã bán',
    'zh-TW': '包含已售車輛', 'ko-KR': '판매 완료 포함', 'ne-NP': 'बिक्री भइसकेका पनि',
  },
  applyFilters: {
    'zh-CN': '应用筛选', 'en-US': 'Apply', 'ja-JP': '絞り込む', 'vi-VN': 'Áp dụng',
    'zh-TW': '套用篩選', 'ko-KR': '적용', 'ne-NP': 'लागू गर्नुहोस्',
  },
  clearFilters: {
    'zh-CN': '清除筛选', 'en-US': 'Clear', 'ja-JP': '条件をクリア', 'vi-VN': 'Xóa bộ lọc',
    'zh-TW': '清除篩選', 'ko-KR': '초기화', 'ne-NP': 'हटाउनुहोस्',
  },
  filterInvalid: {
    'zh-CN': '请检查年份和价格范围', 'en-US': 'Check the year and price ranges', 'ja-JP': '年式と価格の範囲を確認してください', 'vi-VN': 'Vui lòng kiểm tra khoảng đời xe và giá',
    'zh-TW': '請檢查年份和價格範圍', 'ko-KR': '연식과 가격 범위를 확인해 주세요', 'ne-NP': 'वर्ष र मूल्यको दायरा जाँच्नुहोस्',
  },
})
