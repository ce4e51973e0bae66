import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('setting', {
  language: {
    'zh-CN': '切换语言', 'en-US': 'Language', 'ja-JP': '言語の切り替え', 'vi-VN': 'Đổi ngôn ngữ',
    'zh-TW': '切換語言', 'ko-KR': '언어 변경', 'ne-NP': 'भाषा बदल्नुहोस्',
  },
})
