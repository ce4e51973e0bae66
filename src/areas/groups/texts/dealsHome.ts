import { defineTexts } from '@/i18n/defineTexts'

/** The first page of the group deals. */
export default defineTexts('dealsHome', {
  allTab: {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  subCategoryTitle: {
    'zh-CN': '子分类', 'en-US': 'Subcategories', 'ja-JP': 'サブカテゴリ', 'vi-VN': 'Danh mục con',
    'zh-TW': '子分類', 'ko-KR': '하위 카테고리', 'ne-NP': 'उपवर्ग',
  },
  groupRecommendGoods: {
    'zh-CN': '拼团推荐', 'en-US': 'Recommended deals', 'ja-JP': 'おすすめの共同購入', 'vi-VN': 'Mua chung gợi ý',
    'zh-TW': '團購推薦', 'ko-KR': '추천 공동구매', 'ne-NP': 'सिफारिस गरिएका समूह खरिद',
  },
  noGroupBuy: {
    'zh-CN': '暂无拼团商品', 'en-US': 'No group deals yet', 'ja-JP': '共同購入の商品はまだありません', 'vi-VN': 'Chưa có sản phẩm mua chung',
    'zh-TW': '目前沒有團購商品', 'ko-KR': '공동구매 상품이 없습니다', 'ne-NP': 'अहिले समूह खरिद छैन',
  },
  noCurrentGroupBuy: {
    'zh-CN': '当前分类暂无拼团商品', 'en-US': 'No group deals in this category', 'ja-JP': 'このカテゴリに共同購入の商品はありません', 'vi-VN': 'Danh mục này chưa có sản phẩm mua chung',
    'zh-TW': '此分類目前沒有團購商品', 'ko-KR': '이 카테고리에는 공동구매 상품이 없습니다', 'ne-NP': 'यो वर्गमा समूह खरिद छैन',
  },
  comeBackLater: {
    'zh-CN': '稍后再来看看吧', 'en-US': 'Have another look later', 'ja-JP': 'また後でのぞいてみてください', 'vi-VN': 'Hãy quay lại sau nhé',
    'zh-TW': '稍後再來看看吧', 'ko-KR': '나중에 다시 확인해 주세요', 'ne-NP': 'पछि फेरि हेर्नुहोस्',
  },
})
