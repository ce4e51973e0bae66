import { defineTexts } from '@/i18n/defineTexts'

/** Reading and writing comments. */
export default defineTexts('forumPage', {
  commentsTitle: {
    'zh-CN': '评论', 'en-US': 'Comments', 'ja-JP': 'コメント', 'vi-VN': 'Bình luận',
    'zh-TW': '留言', 'ko-KR': '댓글', 'ne-NP': 'कमेन्ट',
  },
  onlyAuthor: {
    'zh-CN': '只看楼主', 'en-US': 'Author only', 'ja-JP': '投稿者のみ', 'vi-VN': 'Chỉ tác giả',
    'zh-TW': '只看原 PO', 'ko-KR': '작성자만', 'ne-NP': 'लेखक मात्र',
  },
  orderDesc: {
    'zh-CN': '最新在前', 'en-US': 'Newest first', 'ja-JP': '新しい順', 'vi-VN': 'Mới nhất',
    'zh-TW': '由新到舊', 'ko-KR': '최신순', 'ne-NP': 'नयाँ पहिले',
  },
  orderAsc: {
    'zh-CN': '最早在前', 'en-US': 'Oldest first', 'ja-JP': '古い順', 'vi-VN': 'Cũ nhất',
    'zh-TW': '由舊到新', 'ko-KR': '오래된 순', 'ne-NP': 'पुरानो पहिले',
  },
  commentsLoading: {
    'zh-CN': '评论加载中...', 'en-US': 'Loading comments...', 'ja-JP': 'コメントを読み込み中...', 'vi-VN': 'Đang tải bình luận...',
    'zh-TW': '留言載入中...', 'ko-KR': '댓글을 불러오는 중...', 'ne-NP': 'कमेन्ट लोड हुँदैछ...',
  },
  commentsLoadFailedTap: {
    'zh-CN': '评论加载失败,点击重试', 'en-US': 'Couldn’t load the comments. Tap to try again', 'ja-JP': 'コメントの読み込みに失敗しました。タップして再試行してください', 'vi-VN': 'Không tải được bình luận. Chạm để thử lại',
    'zh-TW': '留言載入失敗，點一下重試', 'ko-KR': '댓글을 불러오지 못했습니다. 눌러서 다시 시도해 주세요', 'ne-NP': 'कमेन्ट लोड भएन। फेरि प्रयास गर्न थिच्नुहोस्',
  },
  noComments: {
    'zh-CN': '暂无评论', 'en-US': 'No comments yet', 'ja-JP': 'コメントはまだありません', 'vi-VN': 'Chưa có bình luận',
    'zh-TW': '尚無留言', 'ko-KR': '아직 댓글이 없습니다', 'ne-NP': 'अहिलेसम्म कमेन्ट छैन',
  },
  noMoreComments: {
    'zh-CN': '没有更多评论', 'en-US': 'No more comments', 'ja-JP': 'これ以上コメントはありません', 'vi-VN': 'Đã hết bình luận',
    'zh-TW': '沒有更多留言', 'ko-KR': '더 이상 댓글이 없습니다', 'ne-NP': 'थप कमेन्ट छैन',
  },
  loadMoreComments: {
    'zh-CN': '继续加载', 'en-US': 'Load more', 'ja-JP': 'さらに読み込む', 'vi-VN': 'Tải thêm',
    'zh-TW': '載入更多', 'ko-KR': '더 보기', 'ne-NP': 'अझै हेर्नुहोस्',
  },
  replyAction: {
    'zh-CN': '回复', 'en-US': 'Reply', 'ja-JP': '返信', 'vi-VN': 'Trả lời',
    'zh-TW': '回覆', 'ko-KR': '답글', 'ne-NP': 'जवाफ',
  },
  replyingToInline: {
    'zh-CN': '回复 @{name}', 'en-US': 'Reply to @{name}', 'ja-JP': '@{name} への返信', 'vi-VN': 'Trả lời @{name}',
    'zh-TW': '回覆 @{name}', 'ko-KR': '@{name} 님에게 답글', 'ne-NP': '@{name} लाई जवाफ',
  },
  quotedFloor: {
    'zh-CN': '引用{count}楼', 'en-US': 'Quoting #{count}', 'ja-JP': '{count}番を引用', 'vi-VN': 'Trích #{count}',
    'zh-TW': '引用 {count} 樓', 'ko-KR': '{count}번 인용', 'ne-NP': '#{count} उद्धृत',
  },
  floorNumber: {
    'zh-CN': '{count}楼', 'en-US': '#{count}', 'ja-JP': '{count}番', 'vi-VN': '#{count}',
    'zh-TW': '{count} 樓', 'ko-KR': '{count}번', 'ne-NP': '#{count}',
  },
  floorNotFound: {
    'zh-CN': '该楼层不存在', 'en-US': 'That comment isn’t in this list', 'ja-JP': 'その番号のコメントは見つかりません', 'vi-VN': 'Không có bình luận số này trong danh sách',
    'zh-TW': '找不到這個樓層', 'ko-KR': '해당 번호의 댓글을 찾을 수 없습니다', 'ne-NP': 'त्यो नम्बरको कमेन्ट भेटिएन',
  },
  commentNotFound: {
    'zh-CN': '未找到目标评论', 'en-US': 'Couldn’t find that comment', 'ja-JP': '対象のコメントが見つかりません', 'vi-VN': 'Không tìm thấy bình luận đó',
    'zh-TW': '找不到該則留言', 'ko-KR': '해당 댓글을 찾을 수 없습니다', 'ne-NP': 'त्यो कमेन्ट भेटिएन',
  },
  bestAnswer: {
    'zh-CN': '最佳答案', 'en-US': 'Best answer', 'ja-JP': 'ベストアンサー', 'vi-VN': 'Câu trả lời hay nhất',
    'zh-TW': '最佳解答', 'ko-KR': '베스트 답변', 'ne-NP': 'उत्कृष्ट जवाफ',
  },
  setBestAnswer: {
    'zh-CN': '设为最佳', 'en-US': 'Mark as best', 'ja-JP': 'ベストにする', 'vi-VN': 'Chọn là hay nhất',
    'zh-TW': '設為最佳', 'ko-KR': '베스트로 선택', 'ne-NP': 'उत्कृष्ट छान्नुहोस्',
  },
  commentPages: {
    'zh-CN': '评论页码', 'en-US': 'Comment page', 'ja-JP': 'コメントのページ', 'vi-VN': 'Trang bình luận',
    'zh-TW': '留言頁碼', 'ko-KR': '댓글 페이지', 'ne-NP': 'कमेन्टको पेज',
  },
  onePageComments: {
    'zh-CN': '评论只有一页', 'en-US': 'There is only one page of comments', 'ja-JP': 'コメントは1ページのみです', 'vi-VN': 'Chỉ có một trang bình luận',
    'zh-TW': '留言只有一頁', 'ko-KR': '댓글은 한 페이지뿐입니다', 'ne-NP': 'कमेन्टको एउटा मात्र पेज छ',
  },
  prevCommentPage: {
    'zh-CN': '上一页', 'en-US': 'Previous page', 'ja-JP': '前のページ', 'vi-VN': 'Trang trước',
    'zh-TW': '上一頁', 'ko-KR': '이전 페이지', 'ne-NP': 'अघिल्लो पेज',
  },
  nextCommentPage: {
    'zh-CN': '下一页', 'en-US': 'Next page', 'ja-JP': '次のページ', 'vi-VN': 'Trang sau',
    'zh-TW': '下一頁', 'ko-KR': '다음 페이지', 'ne-NP': 'अर्को पेज',
  },
  firstPage: {
    'zh-CN': '第一页', 'en-US': 'First page', 'ja-JP': '最初のページへ', 'vi-VN': 'Trang đầu',
    'zh-TW': '第一頁', 'ko-KR': '첫 페이지', 'ne-NP': 'पहिलो पेज',
  },
  lastPage: {
    'zh-CN': '最后一页', 'en-US': 'Last page', 'ja-JP': '最後のページへ', 'vi-VN': 'Trang cuối',
    'zh-TW': '最後一頁', 'ko-KR': '마지막 페이지', 'ne-NP': 'अन्तिम पेज',
  },
  replyToPlaceholder: {
    'zh-CN': '输入评论...', 'en-US': 'Comment...', 'ja-JP': 'コメントを入力...', 'vi-VN': 'Bình luận...',
    'zh-TW': '輸入留言...', 'ko-KR': '댓글 입력...', 'ne-NP': 'कमेन्ट...',
  },
  replyToUserPlaceholder: {
    'zh-CN': '回复 @{name}', 'en-US': 'Reply to @{name}', 'ja-JP': '@{name} に返信', 'vi-VN': 'Trả lời @{name}',
    'zh-TW': '回覆 @{name}', 'ko-KR': '@{name} 님에게 답글', 'ne-NP': '@{name} लाई जवाफ',
  },
  naishoCommentAliasLabel: {
    'zh-CN': '匿名回复（选填）', 'en-US': 'Reply anonymously (optional)', 'ja-JP': '匿名で返信(任意)', 'vi-VN': 'Trả lời ẩn danh (không bắt buộc)',
    'zh-TW': '匿名回覆（選填）', 'ko-KR': '익명으로 답글(선택)', 'ne-NP': 'नाम लुकाएर जवाफ (ऐच्छिक)',
  },
  naishoCommentAliasPlaceholder: {
    'zh-CN': '留空则使用账号昵称回复', 'en-US': 'Leave empty to use your account name', 'ja-JP': '空欄ならアカウント名で返信', 'vi-VN': 'Để trống để dùng tên tài khoản',
    'zh-TW': '留空則以帳號名稱回覆', 'ko-KR': '비워 두면 계정 이름으로 표시됩니다', 'ne-NP': 'खाली छोडे खाताको नाम देखिन्छ',
  },
  addCommentImage: {
    'zh-CN': '添加图片', 'en-US': 'Add a picture', 'ja-JP': '画像を追加', 'vi-VN': 'Thêm ảnh',
    'zh-TW': '新增圖片', 'ko-KR': '이미지 추가', 'ne-NP': 'फोटो थप्नुहोस्',
  },
  commentImageLimit: {
    'zh-CN': '每条评论只能上传1张图片', 'en-US': 'A comment can have only one picture', 'ja-JP': 'コメントに添付できる画像は1枚です', 'vi-VN': 'Mỗi bình luận chỉ được đính kèm 1 ảnh',
    'zh-TW': '每則留言只能上傳 1 張圖片', 'ko-KR': '댓글에는 이미지를 1장만 첨부할 수 있습니다', 'ne-NP': 'एउटा कमेन्टमा एउटा मात्र फोटो राख्न मिल्छ',
  },
  imageUploadingShort: {
    'zh-CN': '图片上传中', 'en-US': 'Uploading the picture', 'ja-JP': '画像アップロード中', 'vi-VN': 'Đang tải ảnh lên',
    'zh-TW': '圖片上傳中', 'ko-KR': '이미지 업로드 중', 'ne-NP': 'फोटो अपलोड हुँदैछ',
  },
  commentInputRequired: {
    'zh-CN': '请输入评论内容或添加图片', 'en-US': 'Write a comment or add a picture', 'ja-JP': 'コメントを入力するか画像を追加してください', 'vi-VN': 'Vui lòng nhập bình luận hoặc thêm ảnh',
    'zh-TW': '請輸入留言或新增圖片', 'ko-KR': '댓글을 입력하거나 이미지를 추가해 주세요', 'ne-NP': 'कमेन्ट लेख्नुहोस् वा फोटो थप्नुहोस्',
  },
  postLocked: {
    'zh-CN': '该帖子已锁定', 'en-US': 'This post is locked', 'ja-JP': 'この投稿はロックされています', 'vi-VN': 'Bài viết này đã bị khóa',
    'zh-TW': '這則貼文已鎖定', 'ko-KR': '잠긴 글입니다', 'ne-NP': 'यो पोस्ट लक गरिएको छ',
  },
  commentSending: {
    'zh-CN': '发送中...', 'en-US': 'Sending...', 'ja-JP': '送信中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '傳送中...', 'ko-KR': '보내는 중...', 'ne-NP': 'पठाउँदैछ...',
  },
  commentSuccess: {
    'zh-CN': '评论已发送', 'en-US': 'Comment sent', 'ja-JP': 'コメントを送信しました', 'vi-VN': 'Đã gửi bình luận',
    'zh-TW': '留言已送出', 'ko-KR': '댓글을 등록했습니다', 'ne-NP': 'कमेन्ट पठाइयो',
  },
  commentFailed: {
    'zh-CN': '评论发送失败', 'en-US': 'Couldn’t send the comment', 'ja-JP': 'コメント送信に失敗しました', 'vi-VN': 'Không gửi được bình luận',
    'zh-TW': '留言送出失敗', 'ko-KR': '댓글을 등록하지 못했습니다', 'ne-NP': 'कमेन्ट पठाउन सकिएन',
  },
  deleteComment: {
    'zh-CN': '删除评论', 'en-US': 'Delete comment', 'ja-JP': 'コメントを削除', 'vi-VN': 'Xóa bình luận',
    'zh-TW': '刪除留言', 'ko-KR': '댓글 삭제', 'ne-NP': 'कमेन्ट मेटाउनुहोस्',
  },
  deleteCommentConfirmTitle: {
    'zh-CN': '删除评论', 'en-US': 'Delete comment', 'ja-JP': 'コメントを削除', 'vi-VN': 'Xóa bình luận',
    'zh-TW': '刪除留言', 'ko-KR': '댓글 삭제', 'ne-NP': 'कमेन्ट मेटाउने',
  },
  deleteCommentConfirmDesc: {
    'zh-CN': '删除后无法恢复，确定删除这条评论吗？', 'en-US': 'Delete this comment? This can’t be undone.', 'ja-JP': 'このコメントを削除しますか？削除すると元に戻せません。', 'vi-VN': 'Xóa bình luận này? Bạn sẽ không thể khôi phục.',
    'zh-TW': '刪除後無法復原，確定要刪除這則留言嗎？', 'ko-KR': '이 댓글을 삭제하시겠습니까? 삭제하면 되돌릴 수 없습니다.', 'ne-NP': 'यो कमेन्ट मेटाउने? मेटाएपछि फर्काउन मिल्दैन।',
  },
  deleteCommentSuccess: {
    'zh-CN': '评论已删除', 'en-US': 'Comment deleted', 'ja-JP': 'コメントを削除しました', 'vi-VN': 'Đã xóa bình luận',
    'zh-TW': '留言已刪除', 'ko-KR': '댓글을 삭제했습니다', 'ne-NP': 'कमेन्ट मेटाइयो',
  },
  deleteCommentFailed: {
    'zh-CN': '删除失败，请稍后重试', 'en-US': 'Couldn’t delete the comment. Please try again', 'ja-JP': 'コメントを削除できませんでした。もう一度お試しください', 'vi-VN': 'Không xóa được bình luận. Vui lòng thử lại',
    'zh-TW': '刪除失敗，請稍後再試', 'ko-KR': '댓글을 삭제하지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'कमेन्ट मेटाउन सकिएन। फेरि प्रयास गर्नुहोस्',
  },
})
