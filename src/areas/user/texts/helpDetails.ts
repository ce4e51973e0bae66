/*
 * Supplies the title of a single help page in seven languages.
 */
import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('helpDetailsPage', {
  title: {
    'zh-CN': '帮助详情', 'en-US': 'Help', 'ja-JP': 'ヘルプ', 'vi-VN': 'Trợ giúp',
    'zh-TW': '說明內容', 'ko-KR': '도움말', 'ne-NP': 'सहायता',
  },
})
