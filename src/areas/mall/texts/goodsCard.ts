import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('goodsCard', {
  groupDeal: {
    'zh-CN': '拼团', 'en-US': 'Group deal', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  groupSold: {
    'zh-CN': '已拼 {count} 件', 'en-US': '{count} bought in groups', 'ja-JP': '共同購入 {count}点', 'vi-VN': 'Đã mua chung {count}',
    'zh-TW': '已團購 {count} 件', 'ko-KR': '{count}개 공동구매', 'ne-NP': 'समूहमा {count} वटा बिक्री',
  },
  regionLimited: {
    'zh-CN': '地区限定', 'en-US': 'Limited area', 'ja-JP': '地域限定', 'vi-VN': 'Giới hạn khu vực',
    'zh-TW': '地區限定', 'ko-KR': '지역 한정', 'ne-NP': 'सीमित ठाउँमा मात्र',
  },
  enterShop: {
    'zh-CN': '进店', 'en-US': 'Visit shop', 'ja-JP': '店舗へ', 'vi-VN': 'Vào shop',
    'zh-TW': '進入商店', 'ko-KR': '상점 가기', 'ne-NP': 'पसल हेर्नुहोस्',
  },
})
