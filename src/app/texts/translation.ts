import { defineTexts } from '@/i18n/defineTexts'

/** The control that shows a text in the reader's language. */
export default defineTexts('translation', {
  mark: {
    'zh-CN': '译', 'en-US': 'Translate', 'ja-JP': '訳', 'vi-VN': 'Dịch',
    'zh-TW': '譯', 'ko-KR': '번역', 'ne-NP': 'अनुवाद',
  },
  translate: {
    'zh-CN': '翻译', 'en-US': 'Translate', 'ja-JP': '翻訳する', 'vi-VN': 'Dịch',
    'zh-TW': '翻譯', 'ko-KR': '번역하기', 'ne-NP': 'अनुवाद गर्नुहोस्',
  },
  showOriginal: {
    'zh-CN': '显示原文', 'en-US': 'Show original', 'ja-JP': '原文を見る', 'vi-VN': 'Xem bản gốc',
    'zh-TW': '顯示原文', 'ko-KR': '원문 보기', 'ne-NP': 'मूल पाठ हेर्नुहोस्',
  },
  showTranslation: {
    'zh-CN': '显示译文', 'en-US': 'Show translation', 'ja-JP': '翻訳を見る', 'vi-VN': 'Xem bản dịch',
    'zh-TW': '顯示譯文', 'ko-KR': '번역 보기', 'ne-NP': 'अनुवाद हेर्नुहोस्',
  },
  translating: {
    'zh-CN': '翻译中...', 'en-US': 'Translating...', 'ja-JP': '翻訳中...', 'vi-VN': 'Đang dịch...',
    'zh-TW': '翻譯中...', 'ko-KR': '번역 중...', 'ne-NP': 'अनुवाद हुँदैछ...',
  },
  failed: {
    'zh-CN': '翻译失败，请稍后重试', 'en-US': 'Couldn’t translate. Please try again later', 'ja-JP': '翻訳できませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Không dịch được. Vui lòng thử lại sau',
    'zh-TW': '翻譯失敗，請稍後再試', 'ko-KR': '번역하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अनुवाद हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
