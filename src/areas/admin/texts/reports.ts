import { defineTexts } from '@/i18n/defineTexts'

/** Reports, as the centre shows them and as far as the workbench says the same. */
export default defineTexts('managementPage', {
  reportTabAll: {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  reportTabPending: {
    'zh-CN': '待处理', 'en-US': 'Open', 'ja-JP': '未対応', 'vi-VN': 'Chờ xử lý',
    'zh-TW': '待處理', 'ko-KR': '미처리', 'ne-NP': 'बाँकी',
  },
  reportTabProcessed: {
    'zh-CN': '已处理', 'en-US': 'Handled', 'ja-JP': '対応済み', 'vi-VN': 'Đã xử lý',
    'zh-TW': '已處理', 'ko-KR': '처리 완료', 'ne-NP': 'टुङ्गिएका',
  },
  reportTabRejected: {
    'zh-CN': '已驳回', 'en-US': 'Dismissed', 'ja-JP': '通報却下済み', 'vi-VN': 'Đã bác bỏ',
    'zh-TW': '已駁回', 'ko-KR': '기각됨', 'ne-NP': 'खारेज',
  },
  noReportData: {
    'zh-CN': '暂无举报', 'en-US': 'No reports', 'ja-JP': '通報データはありません', 'vi-VN': 'Không có báo cáo nào',
    'zh-TW': '目前沒有檢舉', 'ko-KR': '신고가 없습니다', 'ne-NP': 'कुनै रिपोर्ट छैन',
  },
  reportListLoadFailed: {
    'zh-CN': '举报列表加载失败，请稍后重试', 'en-US': 'Couldn’t load the reports. Try again later', 'ja-JP': '通報一覧の読み込みに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không tải được danh sách báo cáo. Vui lòng thử lại sau',
    'zh-TW': '無法載入檢舉列表，請稍後再試', 'ko-KR': '신고 목록을 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'रिपोर्टहरू लोड भएनन्। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  anonymousUser: {
    'zh-CN': '匿名用户', 'en-US': 'Anonymous user', 'ja-JP': '匿名ユーザー', 'vi-VN': 'Người dùng ẩn danh',
    'zh-TW': '匿名使用者', 'ko-KR': '익명 사용자', 'ne-NP': 'अज्ञात प्रयोगकर्ता',
  },
  reporterLabel: {
    'zh-CN': '举报人：', 'en-US': 'Reported by: ', 'ja-JP': '通報者：', 'vi-VN': 'Người báo cáo: ',
    'zh-TW': '檢舉人：', 'ko-KR': '신고자: ', 'ne-NP': 'रिपोर्ट गर्ने: ',
  },
  reportReasonLabel: {
    'zh-CN': '举报原因：', 'en-US': 'Reason: ', 'ja-JP': '通報理由：', 'vi-VN': 'Lý do: ',
    'zh-TW': '檢舉原因：', 'ko-KR': '신고 사유: ', 'ne-NP': 'कारण: ',
  },
  reasonWithText: {
    'zh-CN': '{label}（{text}）', 'en-US': '{label} ({text})', 'ja-JP': '{label}（{text}）', 'vi-VN': '{label} ({text})',
    'zh-TW': '{label}（{text}）', 'ko-KR': '{label} ({text})', 'ne-NP': '{label} ({text})',
  },
  issueDescriptionLabel: {
    'zh-CN': '问题描述：', 'en-US': 'Description: ', 'ja-JP': '問題の説明：', 'vi-VN': 'Mô tả: ',
    'zh-TW': '問題說明：', 'ko-KR': '문제 설명: ', 'ne-NP': 'विवरण: ',
  },
  reportTargetTitle: {
    'zh-CN': '{targetTypeText}举报', 'en-US': '{targetTypeText} reported', 'ja-JP': '{targetTypeText}の通報', 'vi-VN': '{targetTypeText} bị báo cáo',
    'zh-TW': '{targetTypeText}檢舉', 'ko-KR': '{targetTypeText} 신고', 'ne-NP': 'रिपोर्ट गरिएको {targetTypeText}',
  },
  reportTargetComment: {
    'zh-CN': '评论', 'en-US': 'Comment', 'ja-JP': 'コメント', 'vi-VN': 'Bình luận',
    'zh-TW': '留言', 'ko-KR': '댓글', 'ne-NP': 'कमेन्ट',
  },
  reportTargetPost: {
    'zh-CN': '帖子', 'en-US': 'Post', 'ja-JP': '投稿', 'vi-VN': 'Bài viết',
    'zh-TW': '貼文', 'ko-KR': '게시글', 'ne-NP': 'पोस्ट',
  },
  reportTargetContent: {
    'zh-CN': '内容', 'en-US': 'Content', 'ja-JP': '内容', 'vi-VN': 'Nội dung',
    'zh-TW': '內容', 'ko-KR': '콘텐츠', 'ne-NP': 'सामग्री',
  },
  typeLabel: {
    'zh-CN': '类型：', 'en-US': 'Type: ', 'ja-JP': 'タイプ：', 'vi-VN': 'Loại: ',
    'zh-TW': '類型：', 'ko-KR': '유형: ', 'ne-NP': 'प्रकार: ',
  },
  postIdLabel: {
    'zh-CN': '帖子ID：', 'en-US': 'Post ID: ', 'ja-JP': '投稿ID：', 'vi-VN': 'ID bài viết: ',
    'zh-TW': '貼文 ID：', 'ko-KR': '글 ID: ', 'ne-NP': 'पोस्ट ID: ',
  },
  viewPostDetail: {
    'zh-CN': '查看帖子详情', 'en-US': 'View post', 'ja-JP': '投稿を見る', 'vi-VN': 'Xem bài viết',
    'zh-TW': '查看貼文', 'ko-KR': '글 보기', 'ne-NP': 'पोस्ट हेर्नुहोस्',
  },
  processResultLabel: {
    'zh-CN': '处理结果：', 'en-US': 'Result: ', 'ja-JP': '対応結果：', 'vi-VN': 'Kết quả: ',
    'zh-TW': '處理結果：', 'ko-KR': '처리 결과: ', 'ne-NP': 'नतिजा: ',
  },
  operatorShortLabel: {
    'zh-CN': '处理人：', 'en-US': 'Handled by: ', 'ja-JP': '対応者：', 'vi-VN': 'Người xử lý: ',
    'zh-TW': '處理人：', 'ko-KR': '처리자: ', 'ne-NP': 'टुङ्ग्याउने: ',
  },
  processTimeLabel: {
    'zh-CN': '处理时间：', 'en-US': 'Handled on: ', 'ja-JP': '対応時間：', 'vi-VN': 'Thời gian xử lý: ',
    'zh-TW': '處理時間：', 'ko-KR': '처리 시간: ', 'ne-NP': 'टुङ्गिएको समय: ',
  },
  limitContent: {
    'zh-CN': '限制展示', 'en-US': 'Limit reach', 'ja-JP': '表示制限', 'vi-VN': 'Hạn chế hiển thị',
    'zh-TW': '限制顯示', 'ko-KR': '노출 제한', 'ne-NP': 'पहुँच सीमित',
  },
  muteAndDeleteContent: {
    'zh-CN': '禁言', 'en-US': 'Mute', 'ja-JP': 'ミュート', 'vi-VN': 'Cấm đăng',
    'zh-TW': '禁言', 'ko-KR': '글쓰기 제한', 'ne-NP': 'म्युट',
  },
  warnAuthor: {
    'zh-CN': '警告', 'en-US': 'Warn author', 'ja-JP': '投稿者に警告', 'vi-VN': 'Cảnh cáo',
    'zh-TW': '警告', 'ko-KR': '작성자 경고', 'ne-NP': 'चेतावनी',
  },
  deleteContent: {
    'zh-CN': '删除', 'en-US': 'Delete content', 'ja-JP': 'コンテンツを削除', 'vi-VN': 'Xóa nội dung',
    'zh-TW': '刪除', 'ko-KR': '콘텐츠 삭제', 'ne-NP': 'सामग्री मेटाउनुहोस्',
  },
  rejectReport: {
    'zh-CN': '驳回', 'en-US': 'Dismiss', 'ja-JP': '却下', 'vi-VN': 'Bác bỏ',
    'zh-TW': '駁回', 'ko-KR': '기각', 'ne-NP': 'खारेज',
  },
  reportIdLabel: {
    'zh-CN': '举报ID：', 'en-US': 'Report ID: ', 'ja-JP': '通報ID：', 'vi-VN': 'ID báo cáo: ',
    'zh-TW': '檢舉 ID：', 'ko-KR': '신고 ID: ', 'ne-NP': 'रिपोर्ट ID: ',
  },
  muteDeleteWarning: {
    'zh-CN': '执行后，被举报的帖子或评论也会同时隐藏。', 'en-US': 'This also hides the reported post or comment.', 'ja-JP': '実行すると、通報対象の投稿またはコメントも同時に非表示になります。', 'vi-VN': 'Bài viết hoặc bình luận bị báo cáo cũng sẽ bị ẩn.',
    'zh-TW': '執行後，被檢舉的貼文或留言也會同時隱藏。', 'ko-KR': '실행하면 신고된 글 또는 댓글도 함께 숨겨집니다.', 'ne-NP': 'रिपोर्ट गरिएको पोस्ट वा कमेन्ट पनि लुकाइनेछ।',
  },
  handleReasonLabel: {
    'zh-CN': '处理原因：', 'en-US': 'Reason:', 'ja-JP': '対応理由：', 'vi-VN': 'Lý do xử lý:',
    'zh-TW': '處理原因：', 'ko-KR': '처리 사유:', 'ne-NP': 'कारण:',
  },
  enterHandleReason: {
    'zh-CN': '请输入处理原因', 'en-US': 'Enter a reason', 'ja-JP': '対応理由を入力してください', 'vi-VN': 'Vui lòng nhập lý do xử lý',
    'zh-TW': '請輸入處理原因', 'ko-KR': '처리 사유를 입력해 주세요', 'ne-NP': 'कारण लेख्नुहोस्',
  },
  confirmAction: {
    'zh-CN': '确认执行', 'en-US': 'Confirm', 'ja-JP': '確定する', 'vi-VN': 'Xác nhận',
    'zh-TW': '確認執行', 'ko-KR': '확정', 'ne-NP': 'पुष्टि गर्नुहोस्',
  },
  reportNotFound: {
    'zh-CN': '未找到举报信息', 'en-US': 'Report not found', 'ja-JP': '通報情報が見つかりません', 'vi-VN': 'Không tìm thấy báo cáo',
    'zh-TW': '找不到檢舉資訊', 'ko-KR': '신고 정보를 찾을 수 없습니다', 'ne-NP': 'रिपोर्ट भेटिएन',
  },
  actionSuccess: {
    'zh-CN': '{action}成功', 'en-US': '{action}: done', 'ja-JP': '{action}しました', 'vi-VN': '{action}: đã xong',
    'zh-TW': '{action}成功', 'ko-KR': '{action} 완료', 'ne-NP': '{action}: सम्पन्न भयो',
  },
  actionFailedRetry: {
    'zh-CN': '{action}失败，请稍后重试', 'en-US': '{action}: failed. Try again later', 'ja-JP': '{action}できませんでした。しばらくしてからもう一度お試しください', 'vi-VN': '{action}: không thành công. Vui lòng thử lại sau',
    'zh-TW': '{action}失敗，請稍後再試', 'ko-KR': '{action}에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': '{action}: असफल भयो। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
