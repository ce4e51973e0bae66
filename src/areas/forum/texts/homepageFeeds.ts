import { defineTexts } from '@/i18n/defineTexts'

/** The tabs of a homepage and their lists. */
export default defineTexts('forumPage', {
  myPosts: {
    'zh-CN': '我的帖子', 'en-US': 'Posts', 'ja-JP': '自分の投稿', 'vi-VN': 'Bài viết',
    'zh-TW': '我的貼文', 'ko-KR': '내 글', 'ne-NP': 'मेरा पोस्ट',
  },
  likedPosts: {
    'zh-CN': '点赞过的', 'en-US': 'Liked', 'ja-JP': 'いいね済み', 'vi-VN': 'Đã thích',
    'zh-TW': '按讚過的', 'ko-KR': '좋아요한 글', 'ne-NP': 'लाइक गरेका',
  },
  favoritesLabel: {
    'zh-CN': '收藏', 'en-US': 'Saved', 'ja-JP': 'お気に入り', 'vi-VN': 'Đã lưu',
    'zh-TW': '收藏', 'ko-KR': '즐겨찾기', 'ne-NP': 'सेभ गरिएका',
  },
  badgesLabel: {
    'zh-CN': '勋章', 'en-US': 'Badges', 'ja-JP': 'バッジ', 'vi-VN': 'Huy hiệu',
    'zh-TW': '勳章', 'ko-KR': '배지', 'ne-NP': 'ब्याच',
  },
  noContent: {
    'zh-CN': '暂无内容', 'en-US': 'Nothing here yet', 'ja-JP': '内容はありません', 'vi-VN': 'Chưa có nội dung',
    'zh-TW': '目前沒有內容', 'ko-KR': '아직 내용이 없습니다', 'ne-NP': 'अहिलेसम्म केही छैन',
  },
  postsTabDesc: {
    'zh-CN': '发布的帖子和动态会显示在这里', 'en-US': 'Posts and activity will appear here', 'ja-JP': '投稿やアクティビティがここに表示されます', 'vi-VN': 'Bài viết và hoạt động sẽ hiện ở đây',
    'zh-TW': '發布的貼文和動態會顯示在這裡', 'ko-KR': '글과 활동이 여기에 표시됩니다', 'ne-NP': 'पोस्ट र गतिविधि यहाँ देखिन्छन्',
  },
  noCommentActivity: {
    'zh-CN': '还没有评论记录', 'en-US': 'No comments yet', 'ja-JP': 'まだコメント履歴がありません', 'vi-VN': 'Chưa có bình luận nào',
    'zh-TW': '還沒有留言紀錄', 'ko-KR': '아직 댓글이 없습니다', 'ne-NP': 'अहिलेसम्म कमेन्ट छैन',
  },
  commentTabDesc: {
    'zh-CN': '回复和评论会排列在这里', 'en-US': 'Replies and comments will be listed here', 'ja-JP': '返信やコメントを投稿するとここに並びます', 'vi-VN': 'Các trả lời và bình luận sẽ được liệt kê ở đây',
    'zh-TW': '回覆和留言會排列在這裡', 'ko-KR': '답글과 댓글을 쓰면 여기에 표시됩니다', 'ne-NP': 'जवाफ र कमेन्ट यहाँ देखिन्छन्',
  },
  noLikedPosts: {
    'zh-CN': '还没有点赞过帖子', 'en-US': 'No liked posts yet', 'ja-JP': 'まだいいねした投稿がありません', 'vi-VN': 'Chưa có bài nào được thích',
    'zh-TW': '還沒有按讚過貼文', 'ko-KR': '아직 좋아요한 글이 없습니다', 'ne-NP': 'अहिलेसम्म लाइक गरेको पोस्ट छैन',
  },
  likesTabDesc: {
    'zh-CN': '点赞过的帖子会汇总在这里', 'en-US': 'Posts you like are collected here', 'ja-JP': 'いいねした投稿がここにまとまります', 'vi-VN': 'Những bài bạn thích sẽ được gom ở đây',
    'zh-TW': '按讚過的貼文會彙整在這裡', 'ko-KR': '좋아요한 글이 여기에 모입니다', 'ne-NP': 'लाइक गरेका पोस्ट यहाँ जम्मा हुन्छन्',
  },
  noFavorites: {
    'zh-CN': '还没有收藏', 'en-US': 'Nothing saved yet', 'ja-JP': 'まだお気に入りがありません', 'vi-VN': 'Chưa lưu bài nào',
    'zh-TW': '還沒有收藏', 'ko-KR': '아직 즐겨찾기한 글이 없습니다', 'ne-NP': 'अहिलेसम्म केही सेभ गरिएको छैन',
  },
  favoritesTabDesc: {
    'zh-CN': '收藏的帖子可以从这里打开', 'en-US': 'Open the posts you saved from here', 'ja-JP': '保存した投稿をここから開けます', 'vi-VN': 'Mở các bài đã lưu từ đây',
    'zh-TW': '收藏的貼文可以從這裡開啟', 'ko-KR': '즐겨찾기한 글을 여기에서 열 수 있습니다', 'ne-NP': 'सेभ गरेका पोस्ट यहाँबाट खोल्न सकिन्छ',
  },
  categoryFallback: {
    'zh-CN': '未设置分类', 'en-US': 'No board', 'ja-JP': 'カテゴリー未設定', 'vi-VN': 'Chưa có bảng tin',
    'zh-TW': '未設定看板', 'ko-KR': '게시판 없음', 'ne-NP': 'बोर्ड छैन',
  },
  postsFooter: {
    'zh-CN': '公开的帖子', 'en-US': 'Public post', 'ja-JP': '公開中の投稿', 'vi-VN': 'Bài công khai',
    'zh-TW': '公開的貼文', 'ko-KR': '공개된 글', 'ne-NP': 'सार्वजनिक पोस्ट',
  },
  likesFooter: {
    'zh-CN': '点赞过的帖子', 'en-US': 'Liked post', 'ja-JP': 'いいね済みの投稿', 'vi-VN': 'Bài đã thích',
    'zh-TW': '按讚過的貼文', 'ko-KR': '좋아요한 글', 'ne-NP': 'लाइक गरेको पोस्ट',
  },
  favoritesFooter: {
    'zh-CN': '收藏的帖子', 'en-US': 'Saved post', 'ja-JP': '保存した投稿', 'vi-VN': 'Bài đã lưu',
    'zh-TW': '收藏的貼文', 'ko-KR': '즐겨찾기한 글', 'ne-NP': 'सेभ गरेको पोस्ट',
  },
  forumUntitled: {
    'zh-CN': '无标题帖子', 'en-US': 'Untitled post', 'ja-JP': '無題の投稿', 'vi-VN': 'Bài không tiêu đề',
    'zh-TW': '無標題貼文', 'ko-KR': '제목 없는 글', 'ne-NP': 'शीर्षक नभएको पोस्ट',
  },
  noCommentContent: {
    'zh-CN': '评论没有内容', 'en-US': 'This comment has no text', 'ja-JP': 'コメント内容がありません', 'vi-VN': 'Bình luận không có nội dung',
    'zh-TW': '留言沒有內容', 'ko-KR': '댓글 내용이 없습니다', 'ne-NP': 'कमेन्टमा केही लेखिएको छैन',
  },
  viewPost: {
    'zh-CN': '查看帖子', 'en-US': 'View post', 'ja-JP': '投稿を見る', 'vi-VN': 'Xem bài viết',
    'zh-TW': '查看貼文', 'ko-KR': '글 보기', 'ne-NP': 'पोस्ट हेर्नुहोस्',
  },
})
