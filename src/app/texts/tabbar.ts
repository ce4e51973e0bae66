import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('tabbar', {
  home: {
    'zh-CN': '首页', 'en-US': 'Home', 'ja-JP': 'ホーム', 'vi-VN': 'Trang chủ',
    'zh-TW': '首頁', 'ko-KR': '홈', 'ne-NP': 'होम',
  },
  discover: {
    'zh-CN': '发现', 'en-US': 'Discover', 'ja-JP': 'みつける', 'vi-VN': 'Khám phá',
    'zh-TW': '探索', 'ko-KR': '둘러보기', 'ne-NP': 'एक्सप्लोर',
  },
  publish: {
    'zh-CN': '发布', 'en-US': 'Post', 'ja-JP': '投稿', 'vi-VN': 'Đăng bài',
    'zh-TW': '發布', 'ko-KR': '글쓰기', 'ne-NP': 'पोस्ट',
  },
  mall: {
    'zh-CN': '商城', 'en-US': 'Mall', 'ja-JP': 'モール', 'vi-VN': 'Mua sắm',
    'zh-TW': '商城', 'ko-KR': '쇼핑', 'ne-NP': 'पसल',
  },
  mine: {
    'zh-CN': '我的', 'en-US': 'Me', 'ja-JP': 'マイ', 'vi-VN': 'Của tôi',
    'zh-TW': '我的', 'ko-KR': '마이', 'ne-NP': 'मेरो',
  },
})
