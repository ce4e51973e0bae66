import { defineTexts } from '@/i18n/defineTexts'

/** What the cards of the home page need, too. */
export default defineTexts('discover', {
  wantedPrice: {
    'zh-CN': '预算面议', 'en-US': 'Open to offers', 'ja-JP': '予算は応相談', 'vi-VN': 'Giá thỏa thuận',
    'zh-TW': '預算面議', 'ko-KR': '예산 협의', 'ne-NP': 'बजेट मिलाउन सकिने',
  },
  perMonth: {
    'zh-CN': '/月', 'en-US': '/month', 'ja-JP': '/月', 'vi-VN': '/tháng',
    'zh-TW': '/月', 'ko-KR': '/월', 'ne-NP': '/महिना',
  },
  perHour: {
    'zh-CN': '/小时', 'en-US': '/hour', 'ja-JP': '/時間', 'vi-VN': '/giờ',
    'zh-TW': '/小時', 'ko-KR': '/시간', 'ne-NP': '/घण्टा',
  },
  perYear: {
    'zh-CN': '/年', 'en-US': '/year', 'ja-JP': '/年', 'vi-VN': '/năm',
    'zh-TW': '/年', 'ko-KR': '/년', 'ne-NP': '/वर्ष',
  },
  completed: {
    'zh-CN': '已成交', 'en-US': 'Completed', 'ja-JP': '成約済み', 'vi-VN': 'Đã chốt',
    'zh-TW': '已成交', 'ko-KR': '거래 완료', 'ne-NP': 'टुङ्गियो',
  },
})
