import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('frame', {
  loading: {
    'zh-CN': '加载中', 'en-US': 'Loading', 'ja-JP': '読み込み中', 'vi-VN': 'Đang tải',
    'zh-TW': '載入中', 'ko-KR': '불러오는 중', 'ne-NP': 'लोड हुँदैछ',
  },
  back: {
    'zh-CN': '返回', 'en-US': 'Back', 'ja-JP': '戻る', 'vi-VN': 'Quay lại',
    'zh-TW': '返回', 'ko-KR': '뒤로', 'ne-NP': 'पछाडि',
  },
  home: {
    'zh-CN': '回到首页', 'en-US': 'Go to home', 'ja-JP': 'ホームへ', 'vi-VN': 'Về trang chủ',
    'zh-TW': '回到首頁', 'ko-KR': '홈으로', 'ne-NP': 'होममा जानुहोस्',
  },
  close: {
    'zh-CN': '关闭', 'en-US': 'Close', 'ja-JP': '閉じる', 'vi-VN': 'Đóng',
    'zh-TW': '關閉', 'ko-KR': '닫기', 'ne-NP': 'बन्द गर्नुहोस्',
  },
  clear: {
    'zh-CN': '清空', 'en-US': 'Clear', 'ja-JP': '消去', 'vi-VN': 'Xóa',
    'zh-TW': '清空', 'ko-KR': '지우기', 'ne-NP': 'मेटाउनुहोस्',
  },
  fewer: {
    'zh-CN': '减少一个', 'en-US': 'One less', 'ja-JP': '1つ減らす', 'vi-VN': 'Bớt một',
    'zh-TW': '減少一個', 'ko-KR': '하나 줄이기', 'ne-NP': 'एउटा घटाउनुहोस्',
  },
  more: {
    'zh-CN': '增加一个', 'en-US': 'One more', 'ja-JP': '1つ増やす', 'vi-VN': 'Thêm một',
    'zh-TW': '增加一個', 'ko-KR': '하나 늘리기', 'ne-NP': 'एउटा थप्नुहोस्',
  },
  chooseAction: {
    'zh-CN': '请选择操作', 'en-US': 'What would you like to do?', 'ja-JP': '操作を選んでください', 'vi-VN': 'Chọn thao tác',
    'zh-TW': '請選擇操作', 'ko-KR': '작업을 선택해 주세요', 'ne-NP': 'के गर्ने, छान्नुहोस्',
  },
  retry: {
    'zh-CN': '重新加载', 'en-US': 'Try again', 'ja-JP': '再読み込み', 'vi-VN': 'Thử lại',
    'zh-TW': '重新載入', 'ko-KR': '다시 시도', 'ne-NP': 'फेरि प्रयास गर्नुहोस्',
  },
  pageFailed: {
    'zh-CN': '页面未能加载', 'en-US': 'This page couldn’t be loaded', 'ja-JP': 'ページを読み込めませんでした', 'vi-VN': 'Không tải được trang này',
    'zh-TW': '頁面無法載入', 'ko-KR': '페이지를 불러오지 못했습니다', 'ne-NP': 'यो पेज लोड हुन सकेन',
  },
  textFailed: {
    'zh-CN': '正文未能加载', 'en-US': 'This text couldn’t be loaded', 'ja-JP': '本文を読み込めませんでした', 'vi-VN': 'Không tải được nội dung này',
    'zh-TW': '內文無法載入', 'ko-KR': '본문을 불러오지 못했습니다', 'ne-NP': 'यो सामग्री लोड हुन सकेन',
  },
  checkConnection: {
    'zh-CN': '请检查网络连接后重试', 'en-US': 'Check your connection and try again', 'ja-JP': '通信状況を確認して、もう一度お試しください', 'vi-VN': 'Hãy kiểm tra kết nối mạng rồi thử lại',
    'zh-TW': '請檢查網路連線後再試一次', 'ko-KR': '네트워크 연결을 확인하고 다시 시도해 주세요', 'ne-NP': 'इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
})
