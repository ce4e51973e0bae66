/*
 * Supplies the wording of the mall's landing page as one table, looked up first by text key and
 * then by locale tag. Each key holds the same seven locales, so a new text needs seven strings to
 * match the rest. None of these strings has a placeholder, so they can be shown as they stand.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The empty-state texts (noFeaturedShops, noRecommendGoods) say that nothing exists yet, while
 * mallLoadFailed reports a failed load, so swapping them would tell the user something untrue. The
 * English "See all" of allShops does not name shops, unlike the Chinese, so it reads correctly
 * only beside the shops heading.
 */
export default defineTexts('mallHome', {
  searchPlaceholder: {
    'zh-CN': '搜索商品、店铺', 'en-US': 'Search products and shops', 'ja-JP': '商品・店舗を検索', 'vi-VN': 'Tìm sản phẩm, shop',
    'zh-TW': '搜尋商品、商店', 'ko-KR': '상품, 상점 검색', 'ne-NP': 'सामान र पसल खोज्नुहोस्',
  },
  featuredShops: {
    'zh-CN': '精选店铺', 'en-US': 'Featured shops', 'ja-JP': '注目の店舗', 'vi-VN': 'Shop nổi bật',
    'zh-TW': '精選商店', 'ko-KR': '추천 상점', 'ne-NP': 'विशेष पसल',
  },
  featuredShopsCaption: {
    'zh-CN': '产地直送', 'en-US': 'Straight from the source', 'ja-JP': '産地から直接', 'vi-VN': 'Từ nơi sản xuất',
    'zh-TW': '產地直送', 'ko-KR': '산지 직송', 'ne-NP': 'सिधै उत्पादकबाट',
  },
  allShops: {
    'zh-CN': '全部店铺', 'en-US': 'See all', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '所有商店', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  noFeaturedShops: {
    'zh-CN': '暂无精选店铺', 'en-US': 'No featured shops yet', 'ja-JP': '注目の店舗はまだありません', 'vi-VN': 'Chưa có shop nổi bật',
    'zh-TW': '尚無精選商店', 'ko-KR': '아직 추천 상점이 없습니다', 'ne-NP': 'अहिलेसम्म विशेष पसल छैन',
  },
  shopFallback: {
    'zh-CN': '店铺', 'en-US': 'Shop', 'ja-JP': '店舗', 'vi-VN': 'Shop',
    'zh-TW': '商店', 'ko-KR': '상점', 'ne-NP': 'पसल',
  },
  groupBuyZone: {
    'zh-CN': '拼团专区', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購專區', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  mallLoadFailed: {
    'zh-CN': '首页数据加载失败', 'en-US': 'Part of the mall couldn’t be loaded', 'ja-JP': 'モールの一部を読み込めませんでした', 'vi-VN': 'Không tải được một phần trang mua sắm',
    'zh-TW': '商城的部分內容載入失敗', 'ko-KR': '쇼핑 화면 일부를 불러오지 못했습니다', 'ne-NP': 'पसलको केही भाग लोड हुन सकेन',
  },
  noRecommendGoods: {
    'zh-CN': '暂无推荐商品', 'en-US': 'No recommended products yet', 'ja-JP': 'おすすめ商品はまだありません', 'vi-VN': 'Chưa có sản phẩm gợi ý',
    'zh-TW': '尚無推薦商品', 'ko-KR': '아직 추천 상품이 없습니다', 'ne-NP': 'अहिलेसम्म सिफारिस गरिएको सामान छैन',
  },
})
