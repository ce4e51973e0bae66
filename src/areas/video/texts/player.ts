import { defineTexts } from '@/i18n/defineTexts'

/** The short-video player. */
export default defineTexts('shortVideo', {
  follow: {
    'zh-CN': '关注', 'en-US': 'Follow', 'ja-JP': 'フォロー', 'vi-VN': 'Theo dõi',
    'zh-TW': '追蹤', 'ko-KR': '팔로우', 'ne-NP': 'फलो',
  },
  following: {
    'zh-CN': '已关注', 'en-US': 'Following', 'ja-JP': 'フォロー中', 'vi-VN': 'Đang theo dõi',
    'zh-TW': '追蹤中', 'ko-KR': '팔로잉', 'ne-NP': 'फलो गरिएको',
  },
  like: {
    'zh-CN': '点赞', 'en-US': 'Like', 'ja-JP': 'いいね', 'vi-VN': 'Thích',
    'zh-TW': '按讚', 'ko-KR': '좋아요', 'ne-NP': 'लाइक',
  },
  comments: {
    'zh-CN': '评论', 'en-US': 'Comments', 'ja-JP': 'コメント', 'vi-VN': 'Bình luận',
    'zh-TW': '留言', 'ko-KR': '댓글', 'ne-NP': 'कमेन्ट',
  },
  favorite: {
    'zh-CN': '收藏', 'en-US': 'Save', 'ja-JP': '保存', 'vi-VN': 'Lưu',
    'zh-TW': '收藏', 'ko-KR': '즐겨찾기', 'ne-NP': 'सेभ',
  },
  share: {
    'zh-CN': '分享', 'en-US': 'Share', 'ja-JP': '共有', 'vi-VN': 'Chia sẻ',
    'zh-TW': '分享', 'ko-KR': '공유', 'ne-NP': 'सेयर',
  },
  reply: {
    'zh-CN': '回复', 'en-US': 'Reply', 'ja-JP': '返信', 'vi-VN': 'Trả lời',
    'zh-TW': '回覆', 'ko-KR': '답글', 'ne-NP': 'जवाफ',
  },
  send: {
    'zh-CN': '发送', 'en-US': 'Send', 'ja-JP': '送信', 'vi-VN': 'Gửi',
    'zh-TW': '送出', 'ko-KR': '보내기', 'ne-NP': 'पठाउनुहोस्',
  },
  write: {
    'zh-CN': '写评论…', 'en-US': 'Add a comment…', 'ja-JP': 'コメントを入力…', 'vi-VN': 'Viết bình luận…',
    'zh-TW': '寫留言…', 'ko-KR': '댓글 입력…', 'ne-NP': 'कमेन्ट लेख्नुहोस्…',
  },
  empty: {
    'zh-CN': '暂无评论', 'en-US': 'No comments yet', 'ja-JP': 'コメントはまだありません', 'vi-VN': 'Chưa có bình luận',
    'zh-TW': '還沒有留言', 'ko-KR': '아직 댓글이 없습니다', 'ne-NP': 'अहिलेसम्म कमेन्ट छैन',
  },
  loading: {
    'zh-CN': '加载中…', 'en-US': 'Loading…', 'ja-JP': '読み込み中…', 'vi-VN': 'Đang tải…',
    'zh-TW': '載入中…', 'ko-KR': '불러오는 중…', 'ne-NP': 'लोड हुँदैछ…',
  },
  retry: {
    'zh-CN': '重试', 'en-US': 'Retry', 'ja-JP': '再試行', 'vi-VN': 'Thử lại',
    'zh-TW': '重試', 'ko-KR': '다시 시도', 'ne-NP': 'फेरि प्रयास',
  },
  failed: {
    'zh-CN': '操作失败，请重试', 'en-US': 'Unable to complete. Please retry.', 'ja-JP': '失敗しました。再試行してください', 'vi-VN': 'Không thực hiện được. Vui lòng thử lại.',
    'zh-TW': '操作失敗，請重試', 'ko-KR': '실패했습니다. 다시 시도해 주세요', 'ne-NP': 'पूरा हुन सकेन। फेरि प्रयास गर्नुहोस्',
  },
  last: {
    'zh-CN': '这是该帖子的最后一个视频', 'en-US': 'Last video in this post', 'ja-JP': 'この投稿の最後の動画です', 'vi-VN': 'Video cuối cùng của bài viết này',
    'zh-TW': '這是這篇貼文的最後一部影片', 'ko-KR': '이 글의 마지막 동영상입니다', 'ne-NP': 'यो पोस्टको अन्तिम भिडियो',
  },
  swipe: {
    'zh-CN': '上下滑动切换视频', 'en-US': 'Swipe up or down for this post’s videos', 'ja-JP': '上下にスワイプして次の動画へ', 'vi-VN': 'Vuốt lên hoặc xuống để xem video khác',
    'zh-TW': '上下滑動切換影片', 'ko-KR': '위아래로 밀어 다른 동영상 보기', 'ne-NP': 'अर्को भिडियोका लागि माथि वा तल स्वाइप गर्नुहोस्',
  },
  login: {
    'zh-CN': '请先登录', 'en-US': 'Please sign in', 'ja-JP': 'ログインしてください', 'vi-VN': 'Vui lòng đăng nhập',
    'zh-TW': '請先登入', 'ko-KR': '로그인해 주세요', 'ne-NP': 'कृपया लगइन गर्नुहोस्',
  },
  alias: {
    'zh-CN': '匿名昵称（选填）', 'en-US': 'Anonymous name (optional)', 'ja-JP': '匿名の名前（任意）', 'vi-VN': 'Tên ẩn danh (không bắt buộc)',
    'zh-TW': '匿名暱稱（選填）', 'ko-KR': '익명 이름 (선택)', 'ne-NP': 'गोप्य नाम (ऐच्छिक)',
  },
  locked: {
    'zh-CN': '该帖子已关闭评论', 'en-US': 'Comments are closed for this post', 'ja-JP': 'この投稿にはコメントできません', 'vi-VN': 'Bài viết này đã tắt bình luận',
    'zh-TW': '這篇貼文已關閉留言', 'ko-KR': '이 글에는 댓글을 달 수 없습니다', 'ne-NP': 'यो पोस्टमा कमेन्ट बन्द छ',
  },
  cancel: {
    'zh-CN': '取消', 'en-US': 'Cancel', 'ja-JP': 'キャンセル', 'vi-VN': 'Hủy',
    'zh-TW': '取消', 'ko-KR': '취소', 'ne-NP': 'रद्द गर्नुहोस्',
  },
  close: {
    'zh-CN': '关闭', 'en-US': 'Close', 'ja-JP': '閉じる', 'vi-VN': 'Đóng',
    'zh-TW': '關閉', 'ko-KR': '닫기', 'ne-NP': 'बन्द गर्नुहोस्',
  },
  play: {
    'zh-CN': '播放', 'en-US': 'Play', 'ja-JP': '再生', 'vi-VN': 'Phát',
    'zh-TW': '播放', 'ko-KR': '재생', 'ne-NP': 'चलाउनुहोस्',
  },
  pause: {
    'zh-CN': '暂停', 'en-US': 'Pause', 'ja-JP': '一時停止', 'vi-VN': 'Tạm dừng',
    'zh-TW': '暫停', 'ko-KR': '일시 정지', 'ne-NP': 'रोक्नुहोस्',
  },
  progress: {
    'zh-CN': '播放进度', 'en-US': 'Playback position', 'ja-JP': '再生位置', 'vi-VN': 'Vị trí phát',
    'zh-TW': '播放進度', 'ko-KR': '재생 위치', 'ne-NP': 'भिडियोको प्रगति',
  },
  details: {
    'zh-CN': '详情', 'en-US': 'Details', 'ja-JP': '詳細', 'vi-VN': 'Chi tiết',
    'zh-TW': '詳情', 'ko-KR': '자세히', 'ne-NP': 'विवरण',
  },
  notInterested: {
    'zh-CN': '不感兴趣', 'en-US': 'Not interested', 'ja-JP': '興味がない', 'vi-VN': 'Không quan tâm',
    'zh-TW': '不感興趣', 'ko-KR': '관심 없음', 'ne-NP': 'रुचि छैन',
  },
  dismissed: {
    'zh-CN': '将不再推荐该帖子', 'en-US': 'This post is hidden from recommendations', 'ja-JP': 'この投稿をおすすめから除外しました', 'vi-VN': 'Đã ẩn bài viết này khỏi phần gợi ý',
    'zh-TW': '將不再推薦這篇貼文', 'ko-KR': '이 글을 추천에서 제외했습니다', 'ne-NP': 'यो पोस्ट सिफारिसबाट हटाइयो',
  },
  floor: {
    'zh-CN': '{count} 楼', 'en-US': '#{count}', 'ja-JP': '{count}番', 'vi-VN': '#{count}',
    'zh-TW': '{count} 樓', 'ko-KR': '{count}번', 'ne-NP': '#{count}',
  },
  replyFloor: {
    'zh-CN': '回复 {count} 楼', 'en-US': 'Reply to #{count}', 'ja-JP': '{count}番に返信', 'vi-VN': 'Trả lời #{count}',
    'zh-TW': '回覆 {count} 樓', 'ko-KR': '{count}번에 답글', 'ne-NP': '#{count} लाई जवाफ',
  },
  more: {
    'zh-CN': '更多操作', 'en-US': 'More actions', 'ja-JP': 'その他の操作', 'vi-VN': 'Thao tác khác',
    'zh-TW': '更多操作', 'ko-KR': '더 보기', 'ne-NP': 'थप विकल्प',
  },
  report: {
    'zh-CN': '举报', 'en-US': 'Report', 'ja-JP': '通報', 'vi-VN': 'Báo cáo',
    'zh-TW': '檢舉', 'ko-KR': '신고', 'ne-NP': 'रिपोर्ट',
  },
  delete: {
    'zh-CN': '删除评论', 'en-US': 'Delete comment', 'ja-JP': 'コメントを削除', 'vi-VN': 'Xóa bình luận',
    'zh-TW': '刪除留言', 'ko-KR': '댓글 삭제', 'ne-NP': 'कमेन्ट मेटाउनुहोस्',
  },
  deleteConfirm: {
    'zh-CN': '要删除这条评论吗？删除后无法恢复。', 'en-US': 'Delete this comment? This cannot be undone.', 'ja-JP': 'このコメントを削除しますか？元に戻すことはできません。', 'vi-VN': 'Xóa bình luận này? Không thể hoàn tác.',
    'zh-TW': '要刪除這則留言嗎？刪除後無法復原。', 'ko-KR': '이 댓글을 삭제하시겠습니까? 되돌릴 수 없습니다.', 'ne-NP': 'यो कमेन्ट मेटाउने? फेरि फर्काउन सकिँदैन।',
  },
  deleted: {
    'zh-CN': '评论已删除', 'en-US': 'Comment deleted', 'ja-JP': 'コメントを削除しました', 'vi-VN': 'Đã xóa bình luận',
    'zh-TW': '留言已刪除', 'ko-KR': '댓글을 삭제했습니다', 'ne-NP': 'कमेन्ट मेटाइयो',
  },
  block: {
    'zh-CN': '屏蔽用户', 'en-US': 'Block user', 'ja-JP': 'ユーザーをブロック', 'vi-VN': 'Chặn người dùng',
    'zh-TW': '封鎖使用者', 'ko-KR': '사용자 차단', 'ne-NP': 'प्रयोगकर्ता ब्लक गर्नुहोस्',
  },
  unblock: {
    'zh-CN': '取消屏蔽', 'en-US': 'Unblock user', 'ja-JP': 'ブロック解除', 'vi-VN': 'Bỏ chặn',
    'zh-TW': '解除封鎖', 'ko-KR': '차단 해제', 'ne-NP': 'ब्लक हटाउनुहोस्',
  },
  blockConfirm: {
    'zh-CN': '要屏蔽“{name}”吗？屏蔽后你们将无法互动。', 'en-US': 'Block {name}? You will no longer be able to interact.', 'ja-JP': '「{name}」をブロックしますか？ブロック後は交流できなくなります。', 'vi-VN': 'Chặn {name}? Hai bạn sẽ không thể tương tác nữa.',
    'zh-TW': '要封鎖「{name}」嗎？封鎖後你們將無法互動。', 'ko-KR': '‘{name}’ 님을 차단하시겠습니까? 차단하면 서로 교류할 수 없습니다.', 'ne-NP': '{name} लाई ब्लक गर्ने? त्यसपछि एकअर्कासँग कुरा गर्न सकिँदैन।',
  },
  unblockConfirm: {
    'zh-CN': '要取消屏蔽“{name}”吗？', 'en-US': 'Unblock {name}?', 'ja-JP': '「{name}」のブロックを解除しますか？', 'vi-VN': 'Bỏ chặn {name}?',
    'zh-TW': '要解除封鎖「{name}」嗎？', 'ko-KR': '‘{name}’ 님의 차단을 해제하시겠습니까?', 'ne-NP': '{name} को ब्लक हटाउने?',
  },
  blocked: {
    'zh-CN': '已屏蔽', 'en-US': 'User blocked', 'ja-JP': 'ブロックしました', 'vi-VN': 'Đã chặn người dùng',
    'zh-TW': '已封鎖', 'ko-KR': '차단했습니다', 'ne-NP': 'ब्लक गरियो',
  },
  unblocked: {
    'zh-CN': '已取消屏蔽', 'en-US': 'User unblocked', 'ja-JP': 'ブロックを解除しました', 'vi-VN': 'Đã bỏ chặn',
    'zh-TW': '已解除封鎖', 'ko-KR': '차단을 해제했습니다', 'ne-NP': 'ब्लक हटाइयो',
  },
  user: {
    'zh-CN': '用户', 'en-US': 'User', 'ja-JP': 'ユーザー', 'vi-VN': 'Người dùng',
    'zh-TW': '使用者', 'ko-KR': '사용자', 'ne-NP': 'प्रयोगकर्ता',
  },
  emptyHint: {
    'zh-CN': '说说你的想法吧', 'en-US': 'Share your thoughts', 'ja-JP': 'あなたの感想を聞かせてください', 'vi-VN': 'Hãy chia sẻ suy nghĩ của bạn',
    'zh-TW': '說說你的想法吧', 'ko-KR': '생각을 들려주세요', 'ne-NP': 'आफ्नो विचार लेख्नुहोस्',
  },
  end: {
    'zh-CN': '已显示全部评论', 'en-US': 'All comments shown', 'ja-JP': 'すべてのコメントを表示しました', 'vi-VN': 'Đã hiển thị tất cả bình luận',
    'zh-TW': '已顯示全部留言', 'ko-KR': '모든 댓글을 표시했습니다', 'ne-NP': 'सबै कमेन्ट देखाइयो',
  },
})
