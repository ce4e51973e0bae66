import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('categoryPage', {
  searchPlaceholder: {
    'zh-CN': '搜索商品', 'en-US': 'Search products', 'ja-JP': '商品を検索', 'vi-VN': 'Tìm sản phẩm',
    'zh-TW': '搜尋商品', 'ko-KR': '상품 검색', 'ne-NP': 'सामान खोज्नुहोस्',
  },
  viewAll: {
    'zh-CN': '查看全部', 'en-US': 'See all', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '查看全部', 'ko-KR': '전체 보기', 'ne-NP': 'सबै',
  },
  noGoods: {
    'zh-CN': '该分类暂无商品', 'en-US': 'No products in this category yet', 'ja-JP': 'このカテゴリの商品はまだありません', 'vi-VN': 'Danh mục này chưa có sản phẩm',
    'zh-TW': '此分類尚無商品', 'ko-KR': '이 카테고리에는 상품이 없습니다', 'ne-NP': 'यो वर्गमा अहिले सामान छैन',
  },
  recommendTab: {
    'zh-CN': '推荐', 'en-US': 'For you', 'ja-JP': 'おすすめ', 'vi-VN': 'Gợi ý',
    'zh-TW': '推薦', 'ko-KR': '추천', 'ne-NP': 'सिफारिस',
  },
  groupBuyTab: {
    'zh-CN': '拼团', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  adTitle: {
    'zh-CN': '找到你想要的好物', 'en-US': 'Find what you need', 'ja-JP': 'ほしいものを見つけよう', 'vi-VN': 'Tìm món bạn cần',
    'zh-TW': '找到你想要的好物', 'ko-KR': '필요한 상품을 찾아보세요', 'ne-NP': 'चाहिएको सामान भेट्टाउनुहोस्',
  },
  adDesc: {
    'zh-CN': '从家乡的味道到生活用品', 'en-US': 'From the tastes of home to daily goods', 'ja-JP': 'ふるさとの味から日用品まで', 'vi-VN': 'Từ hương vị quê nhà đến đồ dùng hằng ngày',
    'zh-TW': '從家鄉的味道到生活用品', 'ko-KR': '고향의 맛부터 생활용품까지', 'ne-NP': 'घरको स्वाददेखि दैनिक सामानसम्म',
  },
  shortcutAllGoods: {
    'zh-CN': '全部商品', 'en-US': 'All products', 'ja-JP': '全商品', 'vi-VN': 'Tất cả sản phẩm',
    'zh-TW': '全部商品', 'ko-KR': '전체 상품', 'ne-NP': 'सबै सामान',
  },
  shortcutGroupBuy: {
    'zh-CN': '拼团', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  shortcutCart: {
    'zh-CN': '购物车', 'en-US': 'Cart', 'ja-JP': 'カート', 'vi-VN': 'Giỏ hàng',
    'zh-TW': '購物車', 'ko-KR': '장바구니', 'ne-NP': 'कार्ट',
  },
  shortcutSearch: {
    'zh-CN': '搜索', 'en-US': 'Search', 'ja-JP': '検索', 'vi-VN': 'Tìm kiếm',
    'zh-TW': '搜尋', 'ko-KR': '검색', 'ne-NP': 'खोज',
  },
  noGroupBuy: {
    'zh-CN': '暂无拼团商品', 'en-US': 'No group deals yet', 'ja-JP': '共同購入はまだありません', 'vi-VN': 'Chưa có sản phẩm mua chung',
    'zh-TW': '尚無團購商品', 'ko-KR': '공동구매 상품이 없습니다', 'ne-NP': 'अहिले समूह खरिद छैन',
  },
  goProductList: {
    'zh-CN': '去看看全部商品', 'en-US': 'Browse all products', 'ja-JP': '商品一覧を見る', 'vi-VN': 'Xem tất cả sản phẩm',
    'zh-TW': '去看看全部商品', 'ko-KR': '전체 상품 보기', 'ne-NP': 'सबै सामान हेर्नुहोस्',
  },
})
