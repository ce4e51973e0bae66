import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('directMenu', {
  title: {
    'zh-CN': '快捷导航', 'en-US': 'Shortcuts', 'ja-JP': 'ショートカット', 'vi-VN': 'Lối tắt',
    'zh-TW': '快速導覽', 'ko-KR': '바로가기', 'ne-NP': 'सर्टकट',
  },
  notice: {
    'zh-CN': '消息', 'en-US': 'Notifications', 'ja-JP': '通知', 'vi-VN': 'Thông báo',
    'zh-TW': '訊息', 'ko-KR': '알림', 'ne-NP': 'सूचना',
  },
  home: {
    'zh-CN': '首页', 'en-US': 'Home', 'ja-JP': 'ホーム', 'vi-VN': 'Trang chủ',
    'zh-TW': '首頁', 'ko-KR': '홈', 'ne-NP': 'होम',
  },
  mine: {
    'zh-CN': '我的', 'en-US': 'Me', 'ja-JP': 'マイページ', 'vi-VN': 'Của tôi',
    'zh-TW': '我的', 'ko-KR': '마이페이지', 'ne-NP': 'मेरो पेज',
  },
  cart: {
    'zh-CN': '购物车', 'en-US': 'Cart', 'ja-JP': 'カート', 'vi-VN': 'Giỏ hàng',
    'zh-TW': '購物車', 'ko-KR': '장바구니', 'ne-NP': 'कार्ट',
  },
  service: {
    'zh-CN': '客服', 'en-US': 'Support', 'ja-JP': 'サポート', 'vi-VN': 'Hỗ trợ',
    'zh-TW': '客服', 'ko-KR': '고객센터', 'ne-NP': 'सहायता',
  },
  feedback: {
    'zh-CN': '意见反馈', 'en-US': 'Feedback', 'ja-JP': 'フィードバック', 'vi-VN': 'Phản hồi',
    'zh-TW': '意見回饋', 'ko-KR': '의견 보내기', 'ne-NP': 'सुझाव',
  },
  share: {
    'zh-CN': '分享', 'en-US': 'Share', 'ja-JP': '共有', 'vi-VN': 'Chia sẻ',
    'zh-TW': '分享', 'ko-KR': '공유', 'ne-NP': 'सेयर',
  },
})
