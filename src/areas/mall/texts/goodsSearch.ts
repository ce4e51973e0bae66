import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('goodsSearch', {
  all: {
    'zh-CN': '搜索商品、拼团', 'en-US': 'Search the mall', 'ja-JP': '商品・共同購入を検索', 'vi-VN': 'Tìm mọi sản phẩm',
    'zh-TW': '搜尋商品、團購', 'ko-KR': '상품, 공동구매 검색', 'ne-NP': 'सबै सामान खोज्नुहोस्',
  },
  goods: {
    'zh-CN': '搜索商品', 'en-US': 'Search products', 'ja-JP': '商品を検索', 'vi-VN': 'Tìm sản phẩm',
    'zh-TW': '搜尋商品', 'ko-KR': '상품 검색', 'ne-NP': 'सामान खोज्नुहोस्',
  },
  groups: {
    'zh-CN': '搜索拼团', 'en-US': 'Search group deals', 'ja-JP': '共同購入を検索', 'vi-VN': 'Tìm mua chung',
    'zh-TW': '搜尋團購', 'ko-KR': '공동구매 검색', 'ne-NP': 'समूह खरिद खोज्नुहोस्',
  },
  find: {
    'zh-CN': '搜索发现', 'en-US': 'Search and discover', 'ja-JP': '気になるものを検索', 'vi-VN': 'Tìm và khám phá',
    'zh-TW': '搜尋發現', 'ko-KR': '둘러보며 검색', 'ne-NP': 'नयाँ कुरा खोज्नुहोस्',
  },
  historyTitle: {
    'zh-CN': '搜索历史', 'en-US': 'Recent searches', 'ja-JP': '検索履歴', 'vi-VN': 'Tìm kiếm gần đây',
    'zh-TW': '搜尋紀錄', 'ko-KR': '최근 검색어', 'ne-NP': 'हालैका खोज',
  },
  hotTitle: {
    'zh-CN': '热门搜索', 'en-US': 'Popular searches', 'ja-JP': '人気のキーワード', 'vi-VN': 'Tìm kiếm phổ biến',
    'zh-TW': '熱門搜尋', 'ko-KR': '인기 검색어', 'ne-NP': 'लोकप्रिय खोज',
  },
  hotEmptyTitle: {
    'zh-CN': '暂无热门搜索', 'en-US': 'No popular searches yet', 'ja-JP': '人気のキーワードはまだありません', 'vi-VN': 'Chưa có từ khóa phổ biến',
    'zh-TW': '尚無熱門搜尋', 'ko-KR': '아직 인기 검색어가 없습니다', 'ne-NP': 'अहिले लोकप्रिय खोज छैन',
  },
  hotEmptyDesc: {
    'zh-CN': '输入你想找的商品吧', 'en-US': 'Type what you are looking for', 'ja-JP': 'お探しの商品名を入力してください', 'vi-VN': 'Hãy nhập thứ bạn đang tìm',
    'zh-TW': '輸入你想找的商品吧', 'ko-KR': '찾으시는 상품을 입력해 주세요', 'ne-NP': 'खोजेको सामानको नाम लेख्नुहोस्',
  },
  inCategory: {
    'zh-CN': '{name} 分类', 'en-US': 'Category: {name}', 'ja-JP': '{name}のカテゴリ', 'vi-VN': 'Danh mục {name}',
    'zh-TW': '{name} 分類', 'ko-KR': '{name} 카테고리', 'ne-NP': '{name} वर्ग',
  },
  emptyText: {
    'zh-CN': '没有相关的搜索建议', 'en-US': 'No suggestions', 'ja-JP': '候補がありません', 'vi-VN': 'Không có gợi ý',
    'zh-TW': '沒有相關的搜尋建議', 'ko-KR': '추천 검색어가 없습니다', 'ne-NP': 'कुनै सुझाव छैन',
  },
  emptyHint: {
    'zh-CN': '点击“搜索”直接查找', 'en-US': 'Tap Search to look for it anyway', 'ja-JP': '「検索」を押すと、このまま検索できます', 'vi-VN': 'Chạm “Tìm” để tìm với từ này',
    'zh-TW': '點選「搜尋」直接尋找', 'ko-KR': '‘검색’을 누르면 그대로 검색합니다', 'ne-NP': 'यही शब्द खोज्न “खोज” थिच्नुहोस्',
  },
})
