import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('shareDialog', {
  shareLinkTitle: {
    'zh-CN': '分享链接', 'en-US': 'Share link', 'ja-JP': 'リンクを共有', 'vi-VN': 'Chia sẻ liên kết',
    'zh-TW': '分享連結', 'ko-KR': '링크 공유', 'ne-NP': 'लिङ्क सेयर गर्नुहोस्',
  },
  copyLink: {
    'zh-CN': '复制链接', 'en-US': 'Copy link', 'ja-JP': 'リンクをコピー', 'vi-VN': 'Sao chép liên kết',
    'zh-TW': '複製連結', 'ko-KR': '링크 복사', 'ne-NP': 'लिङ्क कपी गर्नुहोस्',
  },
})
