import { defineTexts } from '@/i18n/defineTexts'

/** What a post's card says, and its actions. */
export default defineTexts('forumPage', {
  moderatorRole: {
    'zh-CN': '版主', 'en-US': 'Moderator', 'ja-JP': 'モデレーター', 'vi-VN': 'Quản trị viên',
    'zh-TW': '版主', 'ko-KR': '게시판 관리자', 'ne-NP': 'मोडरेटर',
  },
  featured: {
    'zh-CN': '精选', 'en-US': 'Featured', 'ja-JP': '注目', 'vi-VN': 'Nổi bật',
    'zh-TW': '精選', 'ko-KR': '추천', 'ne-NP': 'विशेष',
  },
  pinnedTag: {
    'zh-CN': '置顶', 'en-US': 'Pinned', 'ja-JP': '固定', 'vi-VN': 'Đã ghim',
    'zh-TW': '置頂', 'ko-KR': '고정', 'ne-NP': 'पिन गरिएको',
  },
  pendingAuditOwnOnly: {
    'zh-CN': '待审核 · 仅自己可见', 'en-US': 'In review · only you can see it', 'ja-JP': '審査中 · 自分だけに表示', 'vi-VN': 'Đang duyệt · chỉ bạn thấy',
    'zh-TW': '待審核 · 僅自己可見', 'ko-KR': '심사 중 · 나만 볼 수 있음', 'ne-NP': 'जाँच हुँदैछ · तपाईंले मात्र देख्नुहुन्छ',
  },
  fallbackUser: {
    'zh-CN': '用户', 'en-US': 'User', 'ja-JP': 'ユーザー', 'vi-VN': 'Người dùng',
    'zh-TW': '使用者', 'ko-KR': '사용자', 'ne-NP': 'प्रयोगकर्ता',
  },
  moreActions: {
    'zh-CN': '更多操作', 'en-US': 'More', 'ja-JP': 'その他の操作', 'vi-VN': 'Thao tác khác',
    'zh-TW': '更多操作', 'ko-KR': '더 보기', 'ne-NP': 'थप कार्य',
  },
  report: {
    'zh-CN': '举报', 'en-US': 'Report', 'ja-JP': '通報する', 'vi-VN': 'Báo cáo',
    'zh-TW': '檢舉', 'ko-KR': '신고하기', 'ne-NP': 'रिपोर्ट गर्नुहोस्',
  },
  likeAction: {
    'zh-CN': '点赞', 'en-US': 'Like', 'ja-JP': 'いいね', 'vi-VN': 'Thích',
    'zh-TW': '按讚', 'ko-KR': '좋아요', 'ne-NP': 'लाइक',
  },
  commentsLabel: {
    'zh-CN': '评论', 'en-US': 'Comments', 'ja-JP': 'コメント', 'vi-VN': 'Bình luận',
    'zh-TW': '留言', 'ko-KR': '댓글', 'ne-NP': 'कमेन्ट',
  },
  favoriteAction: {
    'zh-CN': '收藏', 'en-US': 'Save', 'ja-JP': 'お気に入り', 'vi-VN': 'Lưu',
    'zh-TW': '收藏', 'ko-KR': '즐겨찾기', 'ne-NP': 'सेभ गर्नुहोस्',
  },
  viewsLabel: {
    'zh-CN': '浏览', 'en-US': 'Views', 'ja-JP': '閲覧数', 'vi-VN': 'Lượt xem',
    'zh-TW': '瀏覽', 'ko-KR': '조회', 'ne-NP': 'हेराइ',
  },
  likeFailed: {
    'zh-CN': '点赞失败', 'en-US': 'Couldn’t send your like', 'ja-JP': 'いいねできませんでした', 'vi-VN': 'Không gửi được lượt thích',
    'zh-TW': '按讚失敗', 'ko-KR': '좋아요를 누르지 못했습니다', 'ne-NP': 'लाइक गर्न सकिएन',
  },
  favoriteFailed: {
    'zh-CN': '收藏操作失败', 'en-US': 'Couldn’t update your saved posts', 'ja-JP': 'お気に入りを変更できませんでした', 'vi-VN': 'Không cập nhật được bài đã lưu',
    'zh-TW': '收藏操作失敗', 'ko-KR': '즐겨찾기를 변경하지 못했습니다', 'ne-NP': 'सेभ गरिएको सूची बदल्न सकिएन',
  },
})
