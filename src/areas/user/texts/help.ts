/*
 * Supplies the help center's title and the labels of its two entries, questions and feedback, in
 * seven languages.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * `feedback` repeats the wording of the about page except in Vietnamese, where a verb is added;
 * the two are separate entries, so editing one leaves the other unchanged.
 */
export default defineTexts('helpPage', {
  title: {
    'zh-CN': '帮助中心', 'en-US': 'Help center', 'ja-JP': 'ヘルプセンター', 'vi-VN': 'Trung tâm trợ giúp',
    'zh-TW': '說明中心', 'ko-KR': '도움말 센터', 'ne-NP': 'सहायता केन्द्र',
  },
  faq: {
    'zh-CN': '常见问题', 'en-US': 'Frequently asked questions', 'ja-JP': 'よくある質問', 'vi-VN': 'Câu hỏi thường gặp',
    'zh-TW': '常見問題', 'ko-KR': '자주 묻는 질문', 'ne-NP': 'धेरै सोधिने प्रश्न',
  },
  feedback: {
    'zh-CN': '意见反馈', 'en-US': 'Feedback', 'ja-JP': 'フィードバック', 'vi-VN': 'Gửi phản hồi',
    'zh-TW': '意見回饋', 'ko-KR': '의견 보내기', 'ne-NP': 'सुझाव',
  },
})
