import { defineTexts } from '@/i18n/defineTexts'

/** The countdown of a group. */
export default defineTexts('timeoutComponent', {
  remaining: {
    'zh-CN': '剩余', 'en-US': 'Time left', 'ja-JP': '残り', 'vi-VN': 'Còn lại',
    'zh-TW': '剩餘', 'ko-KR': '남은 시간', 'ne-NP': 'बाँकी',
  },
  ended: {
    'zh-CN': '活动已结束', 'en-US': 'The time is up', 'ja-JP': '受付は終了しました', 'vi-VN': 'Đã hết thời gian',
    'zh-TW': '活動已結束', 'ko-KR': '종료되었습니다', 'ne-NP': 'समय सकियो',
  },
  day: {
    'zh-CN': '天', 'en-US': 'd', 'ja-JP': '日', 'vi-VN': 'ngày',
    'zh-TW': '天', 'ko-KR': '일', 'ne-NP': 'दिन',
  },
  hour: {
    'zh-CN': '时', 'en-US': 'h', 'ja-JP': '時間', 'vi-VN': 'giờ',
    'zh-TW': '時', 'ko-KR': '시간', 'ne-NP': 'घण्टा',
  },
  minute: {
    'zh-CN': '分', 'en-US': 'min', 'ja-JP': '分', 'vi-VN': 'phút',
    'zh-TW': '分', 'ko-KR': '분', 'ne-NP': 'मिनेट',
  },
  second: {
    'zh-CN': '秒', 'en-US': 's', 'ja-JP': '秒', 'vi-VN': 'giây',
    'zh-TW': '秒', 'ko-KR': '초', 'ne-NP': 'सेकेन्ड',
  },
  millisecond: {
    'zh-CN': '毫秒', 'en-US': 'ms', 'ja-JP': 'ミリ秒', 'vi-VN': 'mili giây',
    'zh-TW': '毫秒', 'ko-KR': '밀리초', 'ne-NP': 'मिलिसेकेन्ड',
  },
})
