import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('mapPage', {
  chooseResidentRegion: {
    'zh-CN': '选择常驻大区', 'en-US': 'Choose your region', 'ja-JP': 'お住まいのエリアを選択', 'vi-VN': 'Chọn khu vực',
    'zh-TW': '選擇居住地區', 'ko-KR': '거주 지역 선택', 'ne-NP': 'बसोबास क्षेत्र छान्नुहोस्',
  },
  language: {
    'zh-CN': '语言', 'en-US': 'Language', 'ja-JP': '言語', 'vi-VN': 'Ngôn ngữ',
    'zh-TW': '語言', 'ko-KR': '언어', 'ne-NP': 'भाषा',
  },
  loadingTitle: {
    'zh-CN': '正在加载地区', 'en-US': 'Loading Areas', 'ja-JP': '地域を読み込み中', 'vi-VN': 'Đang tải khu vực',
    'zh-TW': '正在載入地區', 'ko-KR': '지역을 불러오는 중', 'ne-NP': 'क्षेत्रहरू लोड हुँदैछन्',
  },
  errorTitle: {
    'zh-CN': '地区加载失败', 'en-US': 'Failed to load areas', 'ja-JP': '地域の読み込みに失敗しました', 'vi-VN': 'Không tải được khu vực',
    'zh-TW': '地區載入失敗', 'ko-KR': '지역을 불러오지 못했습니다', 'ne-NP': 'क्षेत्रहरू लोड हुन सकेनन्',
  },
  loadingDesc: {
    'zh-CN': '正在同步可选择的地区数据，请稍候', 'en-US': 'Please wait while we sync the available areas', 'ja-JP': '選択できる地域データを同期しています。しばらくお待ちください', 'vi-VN': 'Đang đồng bộ các khu vực có thể chọn. Vui lòng chờ',
    'zh-TW': '正在同步可選擇的地區資料，請稍候', 'ko-KR': '선택할 수 있는 지역을 불러오고 있습니다. 잠시만 기다려 주세요', 'ne-NP': 'छान्न मिल्ने क्षेत्रहरू ल्याउँदै छौँ, एकछिन पर्खनुहोस्',
  },
  noData: {
    'zh-CN': '暂无地区数据', 'en-US': 'No area data available', 'ja-JP': '地域データがありません', 'vi-VN': 'Chưa có dữ liệu khu vực',
    'zh-TW': '尚無地區資料', 'ko-KR': '지역 데이터가 없습니다', 'ne-NP': 'क्षेत्रको जानकारी छैन',
  },
  retryToast: {
    'zh-CN': '地区加载失败，请重试', 'en-US': 'Failed to load areas. Please try again', 'ja-JP': '地域の読み込みに失敗しました。再度お試しください', 'vi-VN': 'Không tải được khu vực. Vui lòng thử lại',
    'zh-TW': '地區載入失敗，請再試一次', 'ko-KR': '지역을 불러오지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'क्षेत्रहरू लोड हुन सकेनन्। फेरि प्रयास गर्नुहोस्',
  },
  networkChecking: {
    'zh-CN': '正在检查网络连接...', 'en-US': 'Checking network...', 'ja-JP': 'ネットワーク接続を確認しています...', 'vi-VN': 'Đang kiểm tra kết nối mạng...',
    'zh-TW': '正在檢查網路連線...', 'ko-KR': '네트워크 연결을 확인하고 있습니다...', 'ne-NP': 'इन्टरनेट जाँच्दै...',
  },
  networkRetryToast: {
    'zh-CN': '无法确认网络连接，请连接网络后重新加载', 'en-US': 'Could not confirm network connection. Please reconnect and reload.', 'ja-JP': 'ネットワーク接続を確認できません。接続後に再読み込みしてください', 'vi-VN': 'Không xác nhận được kết nối mạng. Hãy kết nối lại rồi tải lại trang',
    'zh-TW': '無法確認網路連線，請連線後重新載入', 'ko-KR': '네트워크 연결을 확인할 수 없습니다. 연결한 뒤 다시 불러와 주세요', 'ne-NP': 'इन्टरनेट जोडिएको छैन। जोडेर फेरि लोड गर्नुहोस्',
  },
  withoutRegion: {
    'zh-CN': '暂不选择，先去首页', 'en-US': 'Skip and go to the home page', 'ja-JP': '選ばずにホームへ進む', 'vi-VN': 'Bỏ qua và vào trang chủ',
    'zh-TW': '先不選擇，前往首頁', 'ko-KR': '선택하지 않고 홈으로', 'ne-NP': 'नछानी होममा जानुहोस्',
  },
  'city.sapporo': {
    'zh-CN': '札幌', 'en-US': 'Sapporo', 'ja-JP': '札幌', 'vi-VN': 'Sapporo',
    'zh-TW': '札幌', 'ko-KR': '삿포로', 'ne-NP': 'साप्पोरो',
  },
  'city.sendai': {
    'zh-CN': '仙台', 'en-US': 'Sendai', 'ja-JP': '仙台', 'vi-VN': 'Sendai',
    'zh-TW': '仙台', 'ko-KR': '센다이', 'ne-NP': 'सेन्दाई',
  },
  'city.niigata': {
    'zh-CN': '新潟', 'en-US': 'Niigata', 'ja-JP': '新潟', 'vi-VN': 'Niigata',
    'zh-TW': '新潟', 'ko-KR': '니가타', 'ne-NP': 'निगाता',
  },
  'city.tokyo': {
    'zh-CN': '东京', 'en-US': 'Tokyo', 'ja-JP': '東京', 'vi-VN': 'Tokyo',
    'zh-TW': '東京', 'ko-KR': '도쿄', 'ne-NP': 'टोकियो',
  },
  'city.nagoya': {
    'zh-CN': '名古屋', 'en-US': 'Nagoya', 'ja-JP': '名古屋', 'vi-VN': 'Nagoya',
    'zh-TW': '名古屋', 'ko-KR': '나고야', 'ne-NP': 'नागोया',
  },
  'city.osaka': {
    'zh-CN': '大阪', 'en-US': 'Osaka', 'ja-JP': '大阪', 'vi-VN': 'Osaka',
    'zh-TW': '大阪', 'ko-KR': '오사카', 'ne-NP': 'ओसाका',
  },
  'city.hiroshima': {
    'zh-CN': '广岛', 'en-US': 'Hiroshima', 'ja-JP': '広島', 'vi-VN': 'Hiroshima',
    'zh-TW': '廣島', 'ko-KR': '히로시마', 'ne-NP': 'हिरोसिमा',
  },
  'city.fukuoka': {
    'zh-CN': '福冈', 'en-US': 'Fukuoka', 'ja-JP': '福岡', 'vi-VN': 'Fukuoka',
    'zh-TW': '福岡', 'ko-KR': '후쿠오카', 'ne-NP': 'फुकुओका',
  },
  'city.kagoshima': {
    'zh-CN': '鹿儿岛', 'en-US': 'Kagoshima', 'ja-JP': '鹿児島', 'vi-VN': 'Kagoshima',
    'zh-TW': '鹿兒島', 'ko-KR': '가고시마', 'ne-NP': 'कागोसिमा',
  },
  'city.naha': {
    'zh-CN': '那霸', 'en-US': 'Naha', 'ja-JP': '那覇', 'vi-VN': 'Naha',
    'zh-TW': '那霸', 'ko-KR': '나하', 'ne-NP': 'नाहा',
  },
})
