import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('inputs', {
  send: {
    'zh-CN': '发送', 'en-US': 'Send', 'ja-JP': '送信', 'vi-VN': 'Gửi',
    'zh-TW': '傳送', 'ko-KR': '보내기', 'ne-NP': 'पठाउनुहोस्',
  },
  done: {
    'zh-CN': '完成', 'en-US': 'Done', 'ja-JP': '決定', 'vi-VN': 'Xong',
    'zh-TW': '完成', 'ko-KR': '완료', 'ne-NP': 'ठीक छ',
  },
  year: {
    'zh-CN': '年', 'en-US': 'Year', 'ja-JP': '年', 'vi-VN': 'Năm',
    'zh-TW': '年', 'ko-KR': '년', 'ne-NP': 'वर्ष',
  },
  month: {
    'zh-CN': '月', 'en-US': 'Month', 'ja-JP': '月', 'vi-VN': 'Tháng',
    'zh-TW': '月', 'ko-KR': '월', 'ne-NP': 'महिना',
  },
  day: {
    'zh-CN': '日', 'en-US': 'Day', 'ja-JP': '日', 'vi-VN': 'Ngày',
    'zh-TW': '日', 'ko-KR': '일', 'ne-NP': 'दिन',
  },
  hour: {
    'zh-CN': '时', 'en-US': 'Hour', 'ja-JP': '時', 'vi-VN': 'Giờ',
    'zh-TW': '時', 'ko-KR': '시', 'ne-NP': 'घण्टा',
  },
  minute: {
    'zh-CN': '分', 'en-US': 'Minute', 'ja-JP': '分', 'vi-VN': 'Phút',
    'zh-TW': '分', 'ko-KR': '분', 'ne-NP': 'मिनेट',
  },
  required: {
    'zh-CN': '必填', 'en-US': 'Required', 'ja-JP': '必須', 'vi-VN': 'Bắt buộc',
    'zh-TW': '必填', 'ko-KR': '필수', 'ne-NP': 'अनिवार्य',
  },
  tooLong: {
    'zh-CN': '最多 {max} 个字', 'en-US': 'At most {max} characters', 'ja-JP': '{max}文字まで', 'vi-VN': 'Tối đa {max} ký tự',
    'zh-TW': '最多 {max} 個字', 'ko-KR': '최대 {max}자', 'ne-NP': 'बढीमा {max} अक्षर',
  },
  stars: {
    'zh-CN': '{stars} 星，满分 5 星', 'en-US': '{stars} of 5 stars', 'ja-JP': '星5つ中{stars}', 'vi-VN': '{stars} trên 5 sao',
    'zh-TW': '{stars} 顆星，滿分 5 顆星', 'ko-KR': '별 5개 중 {stars}개', 'ne-NP': '5 मध्ये {stars} तारा',
  },
  searchButton: {
    'zh-CN': '搜索', 'en-US': 'Search', 'ja-JP': '検索', 'vi-VN': 'Tìm',
    'zh-TW': '搜尋', 'ko-KR': '검색', 'ne-NP': 'खोज',
  },
})
