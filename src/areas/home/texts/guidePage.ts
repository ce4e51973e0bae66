import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('guidePage', {
  skip: {
    'zh-CN': '跳过', 'en-US': 'Skip', 'ja-JP': 'スキップ', 'vi-VN': 'Bỏ qua',
    'zh-TW': '略過', 'ko-KR': '건너뛰기', 'ne-NP': 'छोड्नुहोस्',
  },
  start: {
    'zh-CN': '立即体验', 'en-US': 'Get started', 'ja-JP': 'はじめる', 'vi-VN': 'Bắt đầu',
    'zh-TW': '立即體驗', 'ko-KR': '시작하기', 'ne-NP': 'सुरु गर्नुहोस्',
  },
  desc: {
    'zh-CN': '进入你的在日生活与论坛社区', 'en-US': 'Your life in Japan, and the people who share it', 'ja-JP': '日本での暮らしと、仲間のいるコミュニティへ', 'vi-VN': 'Cuộc sống ở Nhật và cộng đồng của bạn',
    'zh-TW': '進入你的在日生活與論壇社群', 'ko-KR': '일본 생활과 커뮤니티가 시작됩니다', 'ne-NP': 'जापानको जीवन र तपाईंको समुदायमा स्वागत छ',
  },
})
