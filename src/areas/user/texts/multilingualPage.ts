/*
 * Supplies the message confirming a language change, worded in seven languages, under the name
 * 'multilingualPage'.
 */
import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('multilingualPage', {
  languageChanged: {
    'zh-CN': '语言已切换', 'en-US': 'Language changed', 'ja-JP': '言語を切り替えました', 'vi-VN': 'Đã chuyển ngôn ngữ',
    'zh-TW': '已切換語言', 'ko-KR': '언어를 변경했습니다', 'ne-NP': 'भाषा बदलियो',
  },
})
