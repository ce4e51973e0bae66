/*
 * Holds the wording of the product list: its title, the sort choices with their directions, the
 * search prompt within a shop and the texts for a list without results. Each key gives the same
 * seven locales. Only searchEmpty takes a value, the {name} that was searched for.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The asc and desc texts are written for prices: Japanese and Nepali say "cheapest first" and
 * "most expensive first", so they would read wrongly beside sales or newest. The three empty texts
 * cover different cases: empty is general, searchEmpty repeats the search term, and emptyInShop
 * says the shop has no products yet. The quotation marks around {name} belong to each translation,
 * so the value goes in without its own: "tea" gives No products found for “tea” in English and
 * 「tea」 in Japanese.
 */
export default defineTexts('productList', {
  title: {
    'zh-CN': '商品列表', 'en-US': 'Products', 'ja-JP': '商品一覧', 'vi-VN': 'Danh sách sản phẩm',
    'zh-TW': '商品列表', 'ko-KR': '상품 목록', 'ne-NP': 'सामानको सूची',
  },
  sortBy: {
    'zh-CN': '排序', 'en-US': 'Sort by', 'ja-JP': '並べ替え', 'vi-VN': 'Sắp xếp',
    'zh-TW': '排序', 'ko-KR': '정렬', 'ne-NP': 'क्रम',
  },
  comprehensive: {
    'zh-CN': '综合', 'en-US': 'Best match', 'ja-JP': 'おすすめ', 'vi-VN': 'Phù hợp',
    'zh-TW': '綜合', 'ko-KR': '추천순', 'ne-NP': 'सिफारिस',
  },
  sales: {
    'zh-CN': '销量', 'en-US': 'Sales', 'ja-JP': '販売数', 'vi-VN': 'Lượt bán',
    'zh-TW': '銷量', 'ko-KR': '판매량', 'ne-NP': 'बिक्री',
  },
  price: {
    'zh-CN': '价格', 'en-US': 'Price', 'ja-JP': '価格', 'vi-VN': 'Giá',
    'zh-TW': '價格', 'ko-KR': '가격', 'ne-NP': 'मूल्य',
  },
  newest: {
    'zh-CN': '最新', 'en-US': 'Newest', 'ja-JP': '新着', 'vi-VN': 'Mới nhất',
    'zh-TW': '最新', 'ko-KR': '최신순', 'ne-NP': 'नयाँ',
  },
  asc: {
    'zh-CN': '从低到高', 'en-US': 'low to high', 'ja-JP': '安い順', 'vi-VN': 'thấp đến cao',
    'zh-TW': '由低到高', 'ko-KR': '낮은 순', 'ne-NP': 'सस्तो पहिले',
  },
  desc: {
    'zh-CN': '从高到低', 'en-US': 'high to low', 'ja-JP': '高い順', 'vi-VN': 'cao đến thấp',
    'zh-TW': '由高到低', 'ko-KR': '높은 순', 'ne-NP': 'महँगो पहिले',
  },
  empty: {
    'zh-CN': '没有找到商品', 'en-US': 'No products found', 'ja-JP': '商品が見つかりません', 'vi-VN': 'Không tìm thấy sản phẩm',
    'zh-TW': '找不到商品', 'ko-KR': '상품을 찾을 수 없습니다', 'ne-NP': 'कुनै सामान भेटिएन',
  },
  emptyHint: {
    'zh-CN': '换个关键词试试', 'en-US': 'Try another word', 'ja-JP': '別のキーワードでお試しください', 'vi-VN': 'Hãy thử từ khóa khác',
    'zh-TW': '換個關鍵字試試', 'ko-KR': '다른 검색어로 찾아 주세요', 'ne-NP': 'अर्को शब्दले खोज्नुहोस्',
  },
  searchInShop: {
    'zh-CN': '搜索店内商品', 'en-US': 'Search this shop', 'ja-JP': 'この店舗の商品を検索', 'vi-VN': 'Tìm trong shop',
    'zh-TW': '搜尋店內商品', 'ko-KR': '상점 내 상품 검색', 'ne-NP': 'यो पसलमा खोज्नुहोस्',
  },
  searchEmpty: {
    'zh-CN': '没有找到“{name}”相关商品', 'en-US': 'No products found for “{name}”', 'ja-JP': '「{name}」の商品は見つかりません', 'vi-VN': 'Không có sản phẩm cho “{name}”',
    'zh-TW': '找不到「{name}」相關商品', 'ko-KR': '‘{name}’ 상품을 찾을 수 없습니다', 'ne-NP': '“{name}” को कुनै सामान भेटिएन',
  },
  emptyInShop: {
    'zh-CN': '店内暂无商品', 'en-US': 'This shop has no products yet', 'ja-JP': 'この店舗にはまだ商品がありません', 'vi-VN': 'Shop chưa có sản phẩm',
    'zh-TW': '店內尚無商品', 'ko-KR': '아직 등록된 상품이 없습니다', 'ne-NP': 'यो पसलमा अहिले सामान छैन',
  },
})
