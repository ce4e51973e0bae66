/*
 * Holds the wording around entering the shop console: its long and short labels, the progress text
 * and two separate failure texts. The strings are plain, without placeholders, and each key covers
 * the same seven locales.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The two failures are kept apart by what the user can do: an invalid link gets no invitation to
 * retry, while merchantConsoleFailed asks for another try. English contractions use the curly
 * apostrophe, since a straight one would end the single-quoted literal.
 */
export default defineTexts('merchantConsole', {
  merchantConsole: {
    'zh-CN': '店铺后台', 'en-US': 'Shop console', 'ja-JP': '店舗管理', 'vi-VN': 'Quản lý shop',
    'zh-TW': '商店後台', 'ko-KR': '상점 관리', 'ne-NP': 'पसल व्यवस्थापन',
  },
  merchantConsoleOpening: {
    'zh-CN': '正在进入店铺后台', 'en-US': 'Opening the shop console', 'ja-JP': '店舗管理を開いています', 'vi-VN': 'Đang mở trang quản lý shop',
    'zh-TW': '正在進入商店後台', 'ko-KR': '상점 관리를 여는 중', 'ne-NP': 'पसल व्यवस्थापन खुल्दै छ',
  },
  merchantConsoleInvalidLink: {
    'zh-CN': '店铺后台入口无效', 'en-US': 'The link to the shop console is not valid', 'ja-JP': '店舗管理のリンクが無効です', 'vi-VN': 'Liên kết quản lý shop không hợp lệ',
    'zh-TW': '商店後台入口無效', 'ko-KR': '상점 관리 링크가 올바르지 않습니다', 'ne-NP': 'पसल व्यवस्थापनको लिङ्क मान्य छैन',
  },
  merchantConsoleFailed: {
    'zh-CN': '店铺后台打开失败，请重试',
    'en-US': 'Couldn’t open the shop console. Please try again',
    'ja-JP': '店舗管理を開けませんでした。もう一度お試しください',
    'vi-VN': 'Không mở được trang quản lý shop. Vui lòng thử lại',
    'zh-TW': '無法開啟商店後台，請再試一次',
    'ko-KR': '상점 관리를 열지 못했습니다. 다시 시도해 주세요',
    'ne-NP': 'पसल व्यवस्थापन खोल्न सकिएन। फेरि प्रयास गर्नुहोस्',
  },
  merchantConsoleShort: {
    'zh-CN': '后台', 'en-US': 'Console', 'ja-JP': '管理', 'vi-VN': 'Quản lý',
    'zh-TW': '後台', 'ko-KR': '관리', 'ne-NP': 'व्यवस्थापन',
  },
})
