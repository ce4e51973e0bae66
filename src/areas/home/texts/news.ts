import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('articlePage', {
  listTitle: {
    'zh-CN': '新闻列表', 'en-US': 'News List', 'ja-JP': 'ニュース一覧', 'vi-VN': 'Danh sách tin tức',
    'zh-TW': '新聞列表', 'ko-KR': '뉴스 목록', 'ne-NP': 'समाचार सूची',
  },
  detailTitle: {
    'zh-CN': '新闻详情', 'en-US': 'News Details', 'ja-JP': 'ニュース詳細', 'vi-VN': 'Chi tiết tin tức',
    'zh-TW': '新聞詳情', 'ko-KR': '뉴스 상세', 'ne-NP': 'समाचार विवरण',
  },
  listLoadFailedTap: {
    'zh-CN': '新闻加载失败，点击重试', 'en-US': 'Failed to load news, tap to retry', 'ja-JP': 'ニュースの読み込みに失敗しました。タップして再試行', 'vi-VN': 'Không tải được tin tức, chạm để thử lại',
    'zh-TW': '新聞載入失敗，點一下重試', 'ko-KR': '뉴스를 불러오지 못했습니다. 눌러서 다시 시도해 주세요', 'ne-NP': 'समाचार लोड हुन सकेन, फेरि प्रयास गर्न थिच्नुहोस्',
  },
  listLoadFailed: {
    'zh-CN': '新闻加载失败', 'en-US': 'Failed to load news', 'ja-JP': 'ニュースの読み込みに失敗しました', 'vi-VN': 'Không tải được tin tức',
    'zh-TW': '新聞載入失敗', 'ko-KR': '뉴스를 불러오지 못했습니다', 'ne-NP': 'समाचार लोड हुन सकेन',
  },
  emptyList: {
    'zh-CN': '暂无新闻', 'en-US': 'No news yet', 'ja-JP': 'ニュースはまだありません', 'vi-VN': 'Chưa có tin tức',
    'zh-TW': '目前沒有新聞', 'ko-KR': '아직 뉴스가 없습니다', 'ne-NP': 'अहिलेसम्म समाचार छैन',
  },
  noMore: {
    'zh-CN': '没有更多了', 'en-US': 'No more', 'ja-JP': 'これ以上ありません', 'vi-VN': 'Không còn nữa',
    'zh-TW': '沒有更多了', 'ko-KR': '더 이상 없습니다', 'ne-NP': 'थप छैन',
  },
  pullToLoad: {
    'zh-CN': '上拉加载更多', 'en-US': 'Pull up to load more', 'ja-JP': '上に引いてさらに読み込む', 'vi-VN': 'Kéo lên để tải thêm',
    'zh-TW': '上拉載入更多', 'ko-KR': '위로 당겨 더 보기', 'ne-NP': 'थप हेर्न माथि तान्नुहोस्',
  },
  latestTag: {
    'zh-CN': '最新NEW', 'en-US': 'Latest NEW', 'ja-JP': '最新NEW', 'vi-VN': 'Mới nhất',
    'zh-TW': '最新NEW', 'ko-KR': '최신 NEW', 'ne-NP': 'ताजा',
  },
  breadcrumbNews: {
    'zh-CN': '新闻', 'en-US': 'News', 'ja-JP': 'ニュース', 'vi-VN': 'Tin tức',
    'zh-TW': '新聞', 'ko-KR': '뉴스', 'ne-NP': 'समाचार',
  },
  timeLabel: {
    'zh-CN': '[时间]', 'en-US': '[Time]', 'ja-JP': '[時間]', 'vi-VN': '[Thời gian]',
    'zh-TW': '[時間]', 'ko-KR': '[시간]', 'ne-NP': '[समय]',
  },
  sourceLabel: {
    'zh-CN': '[来源]', 'en-US': '[Source]', 'ja-JP': '[出典]', 'vi-VN': '[Nguồn]',
    'zh-TW': '[來源]', 'ko-KR': '[출처]', 'ne-NP': '[स्रोत]',
  },
  readOriginal: {
    'zh-CN': '阅读原文', 'en-US': 'Read original', 'ja-JP': '原文を読む', 'vi-VN': 'Đọc bài gốc',
    'zh-TW': '閱讀原文', 'ko-KR': '원문 읽기', 'ne-NP': 'मूल लेख पढ्नुहोस्',
  },
  readCount: {
    'zh-CN': '{count} 人阅读', 'en-US': '{count} {count|read|reads}', 'ja-JP': '{count}人が閲覧', 'vi-VN': '{count} lượt đọc',
    'zh-TW': '{count} 人閱讀', 'ko-KR': '{count}명 읽음', 'ne-NP': '{count} पटक पढिएको',
  },
  metaIdPrefix: {
    'zh-CN': '编号', 'en-US': 'ID', 'ja-JP': '番号', 'vi-VN': 'Mã',
    'zh-TW': '編號', 'ko-KR': '번호', 'ne-NP': 'नम्बर',
  },
  translatedLabel: {
    'zh-CN': '译文', 'en-US': 'Translation', 'ja-JP': '翻訳', 'vi-VN': 'Bản dịch',
    'zh-TW': '譯文', 'ko-KR': '번역', 'ne-NP': 'अनुवाद',
  },
  emptyContentTitle: {
    'zh-CN': '暂无正文', 'en-US': 'No article text', 'ja-JP': '本文はありません', 'vi-VN': 'Chưa có nội dung',
    'zh-TW': '目前沒有內文', 'ko-KR': '본문이 없습니다', 'ne-NP': 'लेखको पाठ छैन',
  },
  emptyContentDesc: {
    'zh-CN': '可以通过原文链接查看完整内容。', 'en-US': 'You can read the full story in the original.', 'ja-JP': '全文は原文のリンクから読めます。', 'vi-VN': 'Bạn có thể đọc toàn bộ nội dung ở bài gốc.',
    'zh-TW': '可以透過原文連結查看完整內容。', 'ko-KR': '전체 내용은 원문 링크에서 볼 수 있습니다.', 'ne-NP': 'पूरा समाचार मूल लेखमा पढ्न सक्नुहुन्छ।',
  },
  emptyContentPlainDesc: {
    'zh-CN': '暂时没有可显示的正文内容。', 'en-US': 'There is no text to show for now.', 'ja-JP': '表示できる本文はまだありません。', 'vi-VN': 'Hiện chưa có nội dung để hiển thị.',
    'zh-TW': '暫時沒有可顯示的內文。', 'ko-KR': '지금은 표시할 본문이 없습니다.', 'ne-NP': 'अहिले देखाउन मिल्ने पाठ छैन।',
  },
  like: {
    'zh-CN': '点赞', 'en-US': 'Like', 'ja-JP': 'いいね', 'vi-VN': 'Thích',
    'zh-TW': '按讚', 'ko-KR': '좋아요', 'ne-NP': 'लाइक',
  },
  dislike: {
    'zh-CN': '点踩', 'en-US': 'Dislike', 'ja-JP': '低評価', 'vi-VN': 'Không thích',
    'zh-TW': '倒讚', 'ko-KR': '싫어요', 'ne-NP': 'डिसलाइक',
  },
  likeSuccess: {
    'zh-CN': '已点赞', 'en-US': 'Liked', 'ja-JP': 'いいねしました', 'vi-VN': 'Đã thích',
    'zh-TW': '已按讚', 'ko-KR': '좋아요를 눌렀습니다', 'ne-NP': 'लाइक गरियो',
  },
  likeCancelled: {
    'zh-CN': '已取消点赞', 'en-US': 'Like removed', 'ja-JP': 'いいねを取り消しました', 'vi-VN': 'Đã bỏ thích',
    'zh-TW': '已收回讚', 'ko-KR': '좋아요를 취소했습니다', 'ne-NP': 'लाइक हटाइयो',
  },
  dislikeSuccess: {
    'zh-CN': '已点踩', 'en-US': 'Disliked', 'ja-JP': '低評価しました', 'vi-VN': 'Đã chọn không thích',
    'zh-TW': '已按倒讚', 'ko-KR': '싫어요를 눌렀습니다', 'ne-NP': 'डिसलाइक गरियो',
  },
  dislikeCancelled: {
    'zh-CN': '已取消点踩', 'en-US': 'Dislike removed', 'ja-JP': '低評価を取り消しました', 'vi-VN': 'Đã bỏ không thích',
    'zh-TW': '已收回倒讚', 'ko-KR': '싫어요를 취소했습니다', 'ne-NP': 'डिसलाइक हटाइयो',
  },
  prevPage: {
    'zh-CN': '上一篇', 'en-US': 'Previous', 'ja-JP': '前へ', 'vi-VN': 'Trước',
    'zh-TW': '上一篇', 'ko-KR': '이전', 'ne-NP': 'अघिल्लो',
  },
  nextPage: {
    'zh-CN': '下一篇', 'en-US': 'Next', 'ja-JP': '次へ', 'vi-VN': 'Sau',
    'zh-TW': '下一篇', 'ko-KR': '다음', 'ne-NP': 'अर्को',
  },
  firstArticle: {
    'zh-CN': '已经是第一篇了', 'en-US': 'Already the first article', 'ja-JP': '最初の記事です', 'vi-VN': 'Đây là bài đầu tiên',
    'zh-TW': '已經是第一篇了', 'ko-KR': '첫 번째 기사입니다', 'ne-NP': 'यो पहिलो लेख हो',
  },
  lastArticle: {
    'zh-CN': '已经是最后一篇了', 'en-US': 'Already the last article', 'ja-JP': '最後の記事です', 'vi-VN': 'Đây là bài cuối cùng',
    'zh-TW': '已經是最後一篇了', 'ko-KR': '마지막 기사입니다', 'ne-NP': 'यो अन्तिम लेख हो',
  },
  commentsTitle: {
    'zh-CN': '评论', 'en-US': 'Comments', 'ja-JP': 'コメント', 'vi-VN': 'Bình luận',
    'zh-TW': '留言', 'ko-KR': '댓글', 'ne-NP': 'कमेन्ट',
  },
  noComments: {
    'zh-CN': '暂无评论', 'en-US': 'No comments yet', 'ja-JP': 'コメントはまだありません', 'vi-VN': 'Chưa có bình luận',
    'zh-TW': '目前沒有留言', 'ko-KR': '아직 댓글이 없습니다', 'ne-NP': 'अहिलेसम्म कमेन्ट छैन',
  },
  firstCommentPrompt: {
    'zh-CN': '来发表第一条评论吧', 'en-US': 'Be the first to comment', 'ja-JP': '最初のコメントを投稿しましょう', 'vi-VN': 'Hãy là người đầu tiên bình luận',
    'zh-TW': '來留下第一則留言吧', 'ko-KR': '첫 댓글을 남겨 주세요', 'ne-NP': 'पहिलो कमेन्ट तपाईं नै गर्नुहोस्',
  },
  anonymous: {
    'zh-CN': '匿名', 'en-US': 'Anonymous', 'ja-JP': '匿名', 'vi-VN': 'Ẩn danh',
    'zh-TW': '匿名', 'ko-KR': '익명', 'ne-NP': 'बेनामी',
  },
  publishedAt: {
    'zh-CN': '发表于', 'en-US': 'posted at', 'ja-JP': '投稿日', 'vi-VN': 'đăng lúc',
    'zh-TW': '發表於', 'ko-KR': '작성일', 'ne-NP': 'पोस्ट मिति',
  },
  reply: {
    'zh-CN': '回复', 'en-US': 'Reply', 'ja-JP': '返信', 'vi-VN': 'Trả lời',
    'zh-TW': '回覆', 'ko-KR': '답글', 'ne-NP': 'जवाफ',
  },
  inputPlaceholder: {
    'zh-CN': '说点什么...', 'en-US': 'Say something...', 'ja-JP': 'ひとこと書く...', 'vi-VN': 'Viết gì đó...',
    'zh-TW': '說點什麼...', 'ko-KR': '댓글 쓰기...', 'ne-NP': 'केही लेख्नुहोस्...',
  },
  replyToUserPlaceholder: {
    'zh-CN': '回复 @{name}...', 'en-US': 'Reply to @{name}...', 'ja-JP': '@{name} に返信...', 'vi-VN': 'Trả lời @{name}...',
    'zh-TW': '回覆 @{name}...', 'ko-KR': '@{name} 님에게 답글...', 'ne-NP': '@{name} लाई जवाफ...',
  },
  replyingTo: {
    'zh-CN': '正在回复 @{name}', 'en-US': 'Replying to @{name}', 'ja-JP': '@{name} に返信中', 'vi-VN': 'Đang trả lời @{name}',
    'zh-TW': '正在回覆 @{name}', 'ko-KR': '@{name} 님에게 답글 작성 중', 'ne-NP': '@{name} लाई जवाफ दिँदै',
  },
  send: {
    'zh-CN': '发送', 'en-US': 'Send', 'ja-JP': '送信', 'vi-VN': 'Gửi',
    'zh-TW': '傳送', 'ko-KR': '보내기', 'ne-NP': 'पठाउनुहोस्',
  },
  submitLoading: {
    'zh-CN': '提交中...', 'en-US': 'Submitting...', 'ja-JP': '送信中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '送出中...', 'ko-KR': '보내는 중...', 'ne-NP': 'पठाउँदै...',
  },
  commentRequired: {
    'zh-CN': '请输入评论内容', 'en-US': 'Please enter a comment', 'ja-JP': 'コメントを入力してください', 'vi-VN': 'Vui lòng nhập bình luận',
    'zh-TW': '請輸入留言內容', 'ko-KR': '댓글을 입력해 주세요', 'ne-NP': 'कमेन्ट लेख्नुहोस्',
  },
  commentSuccess: {
    'zh-CN': '评论成功', 'en-US': 'Comment posted', 'ja-JP': 'コメントを送信しました', 'vi-VN': 'Đã gửi bình luận',
    'zh-TW': '留言成功', 'ko-KR': '댓글을 등록했습니다', 'ne-NP': 'कमेन्ट पठाइयो',
  },
  commentFailed: {
    'zh-CN': '评论失败', 'en-US': 'Failed to post comment', 'ja-JP': 'コメント送信に失敗しました', 'vi-VN': 'Không gửi được bình luận',
    'zh-TW': '留言失敗', 'ko-KR': '댓글을 등록하지 못했습니다', 'ne-NP': 'कमेन्ट पठाउन सकिएन',
  },
  networkRetry: {
    'zh-CN': '网络异常，请稍后重试', 'en-US': 'Network error, please try again later', 'ja-JP': '通信エラーです。後でもう一度お試しください', 'vi-VN': 'Lỗi mạng. Vui lòng thử lại sau',
    'zh-TW': '網路異常，請稍後再試', 'ko-KR': '네트워크 오류입니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'नेटवर्कमा समस्या भयो, पछि फेरि प्रयास गर्नुहोस्',
  },
  moreActions: {
    'zh-CN': '更多操作', 'en-US': 'More Actions', 'ja-JP': 'その他の操作', 'vi-VN': 'Thao tác khác',
    'zh-TW': '更多操作', 'ko-KR': '더 보기', 'ne-NP': 'थप विकल्प',
  },
  report: {
    'zh-CN': '举报', 'en-US': 'Report', 'ja-JP': '通報', 'vi-VN': 'Báo cáo',
    'zh-TW': '檢舉', 'ko-KR': '신고', 'ne-NP': 'रिपोर्ट',
  },
})
