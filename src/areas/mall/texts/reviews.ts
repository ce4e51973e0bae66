/*
 * Supplies the wording of the review list in seven languages: its heading, score and count lines,
 * sort and filter labels, and the lines shown when something is absent. The default export is
 * whatever `defineTexts` makes of the table, registered under 'commentPage', which differs from
 * the file's own name. Nothing is computed here; numbers enter through named placeholders in the
 * strings.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Each entry carries the same seven locale keys, so a new text needs all seven as well.
 * Placeholder names must stay identical across an entry's languages: `{score}` in `scoreUnit`,
 * `{count}` in `subtitleRealReviews` and `scoreSuffix`. English alone adds a choice such as
 * `{count|review|reviews}`, singular first, because its noun changes with the number; the other
 * languages keep one form. `empty` speaks of a list without reviews, `noMore` of its end, and
 * `noContent` of a single review without words.
 */
export default defineTexts('commentPage', {
  title: {
    'zh-CN': '评价', 'en-US': 'Reviews', 'ja-JP': 'レビュー', 'vi-VN': 'Đánh giá',
    'zh-TW': '評價', 'ko-KR': '리뷰', 'ne-NP': 'रिभ्यु',
  },
  scoreUnit: {
    'zh-CN': '{score} 分', 'en-US': '{score}', 'ja-JP': '{score}点', 'vi-VN': '{score} điểm',
    'zh-TW': '{score} 分', 'ko-KR': '{score}점', 'ne-NP': '{score} अङ्क',
  },
  subtitleRealReviews: {
    'zh-CN': '共 {count} 条评价', 'en-US': '{count} {count|review|reviews}', 'ja-JP': '全{count}件', 'vi-VN': '{count} đánh giá',
    'zh-TW': '共 {count} 則評價', 'ko-KR': '리뷰 {count}개', 'ne-NP': '{count} रिभ्यु',
  },
  sortDefault: {
    'zh-CN': '综合排序', 'en-US': 'Top rated', 'ja-JP': '評価順', 'vi-VN': 'Điểm cao nhất',
    'zh-TW': '綜合排序', 'ko-KR': '평점순', 'ne-NP': 'उच्च रेटिङ',
  },
  sortLatest: {
    'zh-CN': '最新', 'en-US': 'Newest', 'ja-JP': '新着順', 'vi-VN': 'Mới nhất',
    'zh-TW': '最新', 'ko-KR': '최신순', 'ne-NP': 'सबैभन्दा नयाँ',
  },
  allScores: {
    'zh-CN': '全部评分', 'en-US': 'All ratings', 'ja-JP': 'すべての評価', 'vi-VN': 'Mọi số sao',
    'zh-TW': '全部評分', 'ko-KR': '전체 평점', 'ne-NP': 'सबै रेटिङ',
  },
  scoreSuffix: {
    'zh-CN': '{count} 星', 'en-US': '{count} {count|star|stars}', 'ja-JP': '星{count}つ', 'vi-VN': '{count} sao',
    'zh-TW': '{count} 星', 'ko-KR': '별 {count}개', 'ne-NP': '{count} स्टार',
  },
  withImages: {
    'zh-CN': '有图', 'en-US': 'With photos', 'ja-JP': '写真あり', 'vi-VN': 'Có ảnh',
    'zh-TW': '有圖', 'ko-KR': '사진 리뷰', 'ne-NP': 'फोटोसहित',
  },
  empty: {
    'zh-CN': '暂无评价', 'en-US': 'No reviews', 'ja-JP': 'レビューはありません', 'vi-VN': 'Chưa có đánh giá',
    'zh-TW': '尚無評價', 'ko-KR': '리뷰가 없습니다', 'ne-NP': 'कुनै रिभ्यु छैन',
  },
  noMore: {
    'zh-CN': '没有更多评价了', 'en-US': 'No more reviews', 'ja-JP': 'レビューは以上です', 'vi-VN': 'Không còn đánh giá nào nữa',
    'zh-TW': '沒有更多評價了', 'ko-KR': '리뷰가 더 없습니다', 'ne-NP': 'थप रिभ्यु छैन',
  },
  defaultSpec: {
    'zh-CN': '默认规格', 'en-US': 'Standard', 'ja-JP': '標準仕様', 'vi-VN': 'Loại tiêu chuẩn',
    'zh-TW': '預設規格', 'ko-KR': '기본 옵션', 'ne-NP': 'साधारण',
  },
  anonymous: {
    'zh-CN': '匿名用户', 'en-US': 'Anonymous', 'ja-JP': '匿名ユーザー', 'vi-VN': 'Người dùng ẩn danh',
    'zh-TW': '匿名使用者', 'ko-KR': '익명 사용자', 'ne-NP': 'अज्ञात प्रयोगकर्ता',
  },
  noContent: {
    'zh-CN': '暂无评价内容', 'en-US': 'No written review', 'ja-JP': 'コメントはありません', 'vi-VN': 'Không có nhận xét',
    'zh-TW': '尚無評價內容', 'ko-KR': '작성한 내용이 없습니다', 'ne-NP': 'केही लेखिएको छैन',
  },
  goodsInfo: {
    'zh-CN': '商品信息', 'en-US': 'Product details', 'ja-JP': '商品情報', 'vi-VN': 'Thông tin sản phẩm',
    'zh-TW': '商品資訊', 'ko-KR': '상품 정보', 'ne-NP': 'सामानको विवरण',
  },
  goodsNotFound: {
    'zh-CN': '商品不存在', 'en-US': 'Product not found', 'ja-JP': '商品が見つかりません', 'vi-VN': 'Không tìm thấy sản phẩm',
    'zh-TW': '找不到商品', 'ko-KR': '상품을 찾을 수 없습니다', 'ne-NP': 'सामान भेटिएन',
  },
})
