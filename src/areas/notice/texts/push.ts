import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('push', {
  defaultTitle: {
    'zh-CN': '消息通知', 'en-US': 'New notification', 'ja-JP': 'メッセージ通知', 'vi-VN': 'Thông báo mới',
    'zh-TW': '訊息通知', 'ko-KR': '메시지 알림', 'ne-NP': 'नयाँ सूचना',
  },
})
