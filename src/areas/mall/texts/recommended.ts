/*
 * Holds the wording for recommended products and the hero banner, including fallback texts for a
 * product name, a banner title and its subtitle, each in seven locales.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * soldCount states the number as it is, with no plus sign, so 120 reads "120 sold". The English
 * needs no singular and plural pair because "sold" stays the same for 1 and for many.
 */
export default defineTexts('recommended', {
  recommendGoods: {
    'zh-CN': '推荐商品', 'en-US': 'Recommended for you', 'ja-JP': 'おすすめ商品', 'vi-VN': 'Sản phẩm gợi ý',
    'zh-TW': '推薦商品', 'ko-KR': '추천 상품', 'ne-NP': 'सिफारिस गरिएका सामान',
  },
  productFallback: {
    'zh-CN': '商品', 'en-US': 'Product', 'ja-JP': '商品', 'vi-VN': 'Sản phẩm',
    'zh-TW': '商品', 'ko-KR': '상품', 'ne-NP': 'सामान',
  },
  soldCount: {
    'zh-CN': '已售 {count} 件', 'en-US': '{count} sold', 'ja-JP': '販売数 {count}', 'vi-VN': 'Đã bán {count}',
    'zh-TW': '已售 {count} 件', 'ko-KR': '{count}개 판매', 'ne-NP': '{count} वटा बिक्री',
  },
  heroFallbackTitle: {
    'zh-CN': '九州精选特产', 'en-US': 'The best of Kyushu', 'ja-JP': '九州のおいしい特産品', 'vi-VN': 'Đặc sản chọn lọc từ Kyushu',
    'zh-TW': '九州精選特產', 'ko-KR': '규슈 특산품 모음', 'ne-NP': 'क्युस्युका मिठा परिकार',
  },
  heroSubFallback: {
    'zh-CN': '美味直送到家', 'en-US': 'Delivered to your door', 'ja-JP': 'おいしさをご自宅へ直送', 'vi-VN': 'Giao món ngon tận nhà',
    'zh-TW': '美味直送到家', 'ko-KR': '맛을 집까지 배송', 'ne-NP': 'घरमै डेलिभरी',
  },
})
