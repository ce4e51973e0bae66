/*
 * Supplies the wording of the searchable list of shops in seven languages, registered under
 * 'shopList'.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * `noShops` is for a search without a result, `noMoreShops` for the end of a list that did show
 * shops. `defaultDescription` speaks in the shop's own voice, so it reads as a greeting and not as
 * a notice that a description is lacking.
 */
export default defineTexts('shopList', {
  searchPlaceholder: {
    'zh-CN': '搜索店铺', 'en-US': 'Search shops', 'ja-JP': '店舗を検索', 'vi-VN': 'Tìm shop',
    'zh-TW': '搜尋商店', 'ko-KR': '상점 검색', 'ne-NP': 'पसल खोज्नुहोस्',
  },
  officialShop: {
    'zh-CN': '官方', 'en-US': 'Official', 'ja-JP': '公式', 'vi-VN': 'Chính thức',
    'zh-TW': '官方', 'ko-KR': '공식', 'ne-NP': 'आधिकारिक',
  },
  defaultDescription: {
    'zh-CN': '欢迎光临本店', 'en-US': 'Welcome to our shop', 'ja-JP': 'ご来店をお待ちしています', 'vi-VN': 'Chào mừng bạn đến với shop',
    'zh-TW': '歡迎光臨本店', 'ko-KR': '방문을 환영합니다', 'ne-NP': 'हाम्रो पसलमा स्वागत छ',
  },
  noShops: {
    'zh-CN': '没有找到店铺', 'en-US': 'No shops found', 'ja-JP': '店舗が見つかりません', 'vi-VN': 'Không tìm thấy shop',
    'zh-TW': '找不到商店', 'ko-KR': '상점을 찾을 수 없습니다', 'ne-NP': 'कुनै पसल भेटिएन',
  },
  noMoreShops: {
    'zh-CN': '已显示全部店铺', 'en-US': 'That’s all the shops', 'ja-JP': 'すべての店舗を表示しました', 'vi-VN': 'Đã hiện tất cả shop',
    'zh-TW': '已顯示全部商店', 'ko-KR': '모든 상점을 확인했습니다', 'ne-NP': 'सबै पसल देखाइयो',
  },
})
