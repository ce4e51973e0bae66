import { defineTexts } from '@/i18n/defineTexts'

/** The list of a board's posts, and the posts about a product. */
export default defineTexts('forumPage', {
  title: {
    'zh-CN': '论坛', 'en-US': 'Forum', 'ja-JP': 'フォーラム', 'vi-VN': 'Diễn đàn',
    'zh-TW': '論壇', 'ko-KR': '포럼', 'ne-NP': 'फोरम',
  },
  search: {
    'zh-CN': '搜索', 'en-US': 'Search', 'ja-JP': '検索', 'vi-VN': 'Tìm kiếm',
    'zh-TW': '搜尋', 'ko-KR': '검색', 'ne-NP': 'खोज्नुहोस्',
  },
  selectCategory: {
    'zh-CN': '选择分类', 'en-US': 'Choose a board', 'ja-JP': '掲示板を選択', 'vi-VN': 'Chọn bảng tin',
    'zh-TW': '選擇看板', 'ko-KR': '게시판 선택', 'ne-NP': 'बोर्ड छान्नुहोस्',
  },
  all: {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  latest: {
    'zh-CN': '最新', 'en-US': 'Newest', 'ja-JP': '最新', 'vi-VN': 'Mới nhất',
    'zh-TW': '最新', 'ko-KR': '최신', 'ne-NP': 'नयाँ',
  },
  hottest: {
    'zh-CN': '最热', 'en-US': 'Popular', 'ja-JP': '人気', 'vi-VN': 'Phổ biến',
    'zh-TW': '熱門', 'ko-KR': '인기', 'ne-NP': 'लोकप्रिय',
  },
  newInteractions: {
    'zh-CN': '最新评论', 'en-US': 'New comments', 'ja-JP': '最新コメント', 'vi-VN': 'Bình luận mới',
    'zh-TW': '最新留言', 'ko-KR': '최신 댓글', 'ne-NP': 'नयाँ कमेन्ट',
  },
  curated: {
    'zh-CN': '精选', 'en-US': 'Featured', 'ja-JP': '注目', 'vi-VN': 'Nổi bật',
    'zh-TW': '精選', 'ko-KR': '추천', 'ne-NP': 'विशेष',
  },
  national: {
    'zh-CN': '全国', 'en-US': 'Nationwide', 'ja-JP': '全国', 'vi-VN': 'Toàn quốc',
    'zh-TW': '全國', 'ko-KR': '전국', 'ne-NP': 'देशभर',
  },
  region: {
    'zh-CN': '地区', 'en-US': 'My region', 'ja-JP': '地域', 'vi-VN': 'Khu vực',
    'zh-TW': '地區', 'ko-KR': '지역', 'ne-NP': 'मेरो क्षेत्र',
  },
  activity: {
    'zh-CN': '活动', 'en-US': 'Events', 'ja-JP': 'イベント', 'vi-VN': 'Sự kiện',
    'zh-TW': '活動', 'ko-KR': '모임', 'ne-NP': 'कार्यक्रम',
  },
  filter: {
    'zh-CN': '筛选', 'en-US': 'Filter', 'ja-JP': '絞り込み', 'vi-VN': 'Lọc',
    'zh-TW': '篩選', 'ko-KR': '필터', 'ne-NP': 'फिल्टर',
  },
  selectFilter: {
    'zh-CN': '选择筛选', 'en-US': 'Choose a filter', 'ja-JP': '絞り込みを選択', 'vi-VN': 'Chọn bộ lọc',
    'zh-TW': '選擇篩選條件', 'ko-KR': '필터 선택', 'ne-NP': 'फिल्टर छान्नुहोस्',
  },
  current: {
    'zh-CN': '当前', 'en-US': 'Current', 'ja-JP': '選択中', 'vi-VN': 'Đã chọn',
    'zh-TW': '目前', 'ko-KR': '선택됨', 'ne-NP': 'अहिलेको',
  },
  currentFilterEmpty: {
    'zh-CN': '当前条件下暂无帖子', 'en-US': 'No posts match this filter yet', 'ja-JP': 'この条件の投稿はまだありません', 'vi-VN': 'Chưa có bài viết nào theo điều kiện này',
    'zh-TW': '目前條件下沒有貼文', 'ko-KR': '이 조건에 맞는 글이 아직 없습니다', 'ne-NP': 'यो फिल्टरमा अहिलेसम्म कुनै पोस्ट छैन',
  },
  noMoreData: {
    'zh-CN': '没有更多了', 'en-US': 'You’ve reached the end', 'ja-JP': 'これで全部です', 'vi-VN': 'Đã hết',
    'zh-TW': '沒有更多了', 'ko-KR': '마지막입니다', 'ne-NP': 'यत्ति नै हो',
  },
  postsLoadFailed: {
    'zh-CN': '帖子加载失败，请稍后重试', 'en-US': 'Couldn’t load the posts. Please try again later', 'ja-JP': '投稿を読み込めませんでした。しばらくしてからもう一度お試しください', 'vi-VN': 'Không tải được bài viết. Vui lòng thử lại sau',
    'zh-TW': '貼文載入失敗，請稍後再試', 'ko-KR': '글을 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'पोस्टहरू लोड हुन सकेनन्। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  productDiscussionTitle: {
    'zh-CN': '商品讨论', 'en-US': 'Product talk', 'ja-JP': '商品についての投稿', 'vi-VN': 'Thảo luận sản phẩm',
    'zh-TW': '商品討論', 'ko-KR': '상품 이야기', 'ne-NP': 'सामानबारे छलफल',
  },
  productRelatedPosts: {
    'zh-CN': '商品相关帖子', 'en-US': 'Posts about this product', 'ja-JP': 'この商品の関連投稿', 'vi-VN': 'Bài viết về sản phẩm này',
    'zh-TW': '商品相關貼文', 'ko-KR': '이 상품에 관한 글', 'ne-NP': 'यो सामानसम्बन्धी पोस्ट',
  },
  productDiscussionFallback: {
    'zh-CN': '当前商品', 'en-US': 'This product', 'ja-JP': 'この商品', 'vi-VN': 'Sản phẩm này',
    'zh-TW': '目前的商品', 'ko-KR': '현재 상품', 'ne-NP': 'यो सामान',
  },
  productDiscussionDesc: {
    'zh-CN': '这里只显示与该商品关联的体验、反馈和讨论', 'en-US': 'Only experiences, feedback and questions about this product', 'ja-JP': 'この商品の体験談、感想、質問だけを表示しています', 'vi-VN': 'Chỉ gồm trải nghiệm, góp ý và thảo luận về sản phẩm này',
    'zh-TW': '這裡只顯示與該商品相關的體驗、回饋和討論', 'ko-KR': '이 상품에 관한 경험, 후기, 질문만 보여 줍니다', 'ne-NP': 'यहाँ यही सामानका अनुभव, प्रतिक्रिया र छलफल मात्र देखिन्छन्',
  },
  productPostsEmpty: {
    'zh-CN': '该商品暂时还没有相关帖子', 'en-US': 'Nobody has written about this product yet', 'ja-JP': 'この商品についての投稿はまだありません', 'vi-VN': 'Chưa có bài viết nào về sản phẩm này',
    'zh-TW': '該商品目前還沒有相關貼文', 'ko-KR': '이 상품에 관한 글이 아직 없습니다', 'ne-NP': 'यो सामानबारे अहिलेसम्म कसैले लेखेको छैन',
  },
})
