import { defineTexts } from '@/i18n/defineTexts'

/** The log of what administrators and moderators have done. */
export default defineTexts('managementPage', {
  operationLogs: {
    'zh-CN': '操作日志', 'en-US': 'Log', 'ja-JP': '操作ログ', 'vi-VN': 'Nhật ký thao tác',
    'zh-TW': '操作紀錄', 'ko-KR': '작업 기록', 'ne-NP': 'कार्य लग',
  },
  noOperationLogs: {
    'zh-CN': '暂无操作日志', 'en-US': 'Nothing in the log', 'ja-JP': '操作ログはありません', 'vi-VN': 'Chưa có nhật ký thao tác',
    'zh-TW': '沒有操作紀錄', 'ko-KR': '작업 기록이 없습니다', 'ne-NP': 'लगमा केही छैन',
  },
  adminLogLoadFailed: {
    'zh-CN': '操作日志加载失败，请稍后重试', 'en-US': 'Couldn’t load the log. Please try again later', 'ja-JP': '操作ログの読み込みに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể tải nhật ký. Vui lòng thử lại sau',
    'zh-TW': '操作紀錄載入失敗，請稍後再試', 'ko-KR': '작업 기록 불러오기에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'लग लोड गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  operatorListLoadFailed: {
    'zh-CN': '操作人列表加载失败，请稍后重试', 'en-US': 'Couldn’t load the operators. Please try again later', 'ja-JP': '操作人一覧の読み込みに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể tải danh sách người xử lý. Vui lòng thử lại sau',
    'zh-TW': '操作人列表載入失敗，請稍後再試', 'ko-KR': '담당자 목록 불러오기에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सञ्चालकको सूची लोड गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  allOperators: {
    'zh-CN': '全部操作人', 'en-US': 'All operators', 'ja-JP': 'すべての操作人', 'vi-VN': 'Mọi người xử lý',
    'zh-TW': '全部操作人', 'ko-KR': '모든 담당자', 'ne-NP': 'सबै सञ्चालक',
  },
  operatorTypeTitle: {
    'zh-CN': '操作人', 'en-US': 'Operator', 'ja-JP': '担当者', 'vi-VN': 'Người xử lý',
    'zh-TW': '操作人', 'ko-KR': '담당자', 'ne-NP': 'सञ्चालक',
  },
  operatorRoleAdmin: {
    'zh-CN': '超级管理员', 'en-US': 'Administrator', 'ja-JP': 'スーパー管理者', 'vi-VN': 'Quản trị cấp cao',
    'zh-TW': '超級管理員', 'ko-KR': '최고 관리자', 'ne-NP': 'सुपर एडमिन',
  },
  operatorRoleModerator: {
    'zh-CN': '版主', 'en-US': 'Moderator', 'ja-JP': 'モデレーター', 'vi-VN': 'Quản trị viên',
    'zh-TW': '版主', 'ko-KR': '게시판 관리자', 'ne-NP': 'मोडरेटर',
  },
  actionTypeTitle: {
    'zh-CN': '操作类型', 'en-US': 'Action', 'ja-JP': '操作タイプ', 'vi-VN': 'Loại thao tác',
    'zh-TW': '操作類型', 'ko-KR': '작업 유형', 'ne-NP': 'कामको प्रकार',
  },
  last24Hours: {
    'zh-CN': '最近 24 小时', 'en-US': 'Last 24 hours', 'ja-JP': '過去24時間', 'vi-VN': '24 giờ qua',
    'zh-TW': '最近 24 小時', 'ko-KR': '최근 24시간', 'ne-NP': 'पछिल्लो 24 घण्टा',
  },
  dateRangeTo: {
    'zh-CN': '至', 'en-US': '–', 'ja-JP': '〜', 'vi-VN': '–',
    'zh-TW': '至', 'ko-KR': '~', 'ne-NP': '–',
  },
  selectDateTitle: {
    'zh-CN': '选择日期', 'en-US': 'Choose dates', 'ja-JP': '日付を選択', 'vi-VN': 'Chọn ngày',
    'zh-TW': '選擇日期', 'ko-KR': '날짜 선택', 'ne-NP': 'मिति छान्नुहोस्',
  },
  startDateLabel: {
    'zh-CN': '开始日期', 'en-US': 'Start date', 'ja-JP': '開始日', 'vi-VN': 'Từ ngày',
    'zh-TW': '開始日期', 'ko-KR': '시작일', 'ne-NP': 'सुरु मिति',
  },
  endDateLabel: {
    'zh-CN': '结束日期', 'en-US': 'End date', 'ja-JP': '終了日', 'vi-VN': 'Đến ngày',
    'zh-TW': '結束日期', 'ko-KR': '종료일', 'ne-NP': 'अन्तिम मिति',
  },
  invalidDateRange: {
    'zh-CN': '开始日期不能晚于结束日期', 'en-US': 'The start date can’t be after the end date', 'ja-JP': '開始日は終了日以前にしてください', 'vi-VN': 'Ngày bắt đầu không được sau ngày kết thúc',
    'zh-TW': '開始日期不能晚於結束日期', 'ko-KR': '시작일은 종료일보다 늦을 수 없습니다', 'ne-NP': 'सुरु मिति अन्तिम मितिभन्दा पछि हुन सक्दैन',
  },
  operatorLabel: {
    'zh-CN': '操作人：', 'en-US': 'Operator: ', 'ja-JP': '担当者：', 'vi-VN': 'Người xử lý: ',
    'zh-TW': '操作人：', 'ko-KR': '담당자: ', 'ne-NP': 'सञ्चालक: ',
  },
  reasonLabel: {
    'zh-CN': '理由：', 'en-US': 'Reason: ', 'ja-JP': '理由：', 'vi-VN': 'Lý do: ',
    'zh-TW': '理由：', 'ko-KR': '사유: ', 'ne-NP': 'कारण: ',
  },
  boardLabelShort: {
    'zh-CN': '板块：', 'en-US': 'Board: ', 'ja-JP': '掲示板：', 'vi-VN': 'Bảng tin: ',
    'zh-TW': '看板：', 'ko-KR': '게시판: ', 'ne-NP': 'बोर्ड: ',
  },
  userLabelShort: {
    'zh-CN': '用户：', 'en-US': 'User: ', 'ja-JP': 'ユーザー：', 'vi-VN': 'Người dùng: ',
    'zh-TW': '使用者：', 'ko-KR': '사용자: ', 'ne-NP': 'प्रयोगकर्ता: ',
  },
  colon: {
    'zh-CN': '：', 'en-US': ': ', 'ja-JP': '：', 'vi-VN': ': ',
    'zh-TW': '：', 'ko-KR': ': ', 'ne-NP': ': ',
  },
  appointActionPrefix: {
    'zh-CN': '任命', 'en-US': 'Appointed', 'ja-JP': '', 'vi-VN': 'Bổ nhiệm',
    'zh-TW': '任命', 'ko-KR': '', 'ne-NP': '',
  },
  appointActionSuffix: {
    'zh-CN': '管理{boardName}', 'en-US': 'to {boardName}', 'ja-JP': 'さんを{boardName}のモデレーターに任命', 'vi-VN': 'làm quản trị viên của {boardName}',
    'zh-TW': '管理{boardName}', 'ko-KR': '님을 {boardName} 게시판 관리자로 임명', 'ne-NP': 'लाई {boardName} को मोडरेटर बनाइयो',
  },
  revokeModeratorSummary: {
    'zh-CN': '撤销 {userName} 在 {boardName} 的版主权限', 'en-US': 'Removed {userName} as moderator of {boardName}', 'ja-JP': '{userName} の {boardName} モデレーター権限を解除', 'vi-VN': 'Gỡ quyền quản trị viên của {userName} ở {boardName}',
    'zh-TW': '撤銷 {userName} 在 {boardName} 的版主權限', 'ko-KR': '{userName} 님의 {boardName} 게시판 관리자 권한 해제', 'ne-NP': '{userName} लाई {boardName} को मोडरेटरबाट हटाइयो',
  },
  auditStatusEnabled: {
    'zh-CN': '开启', 'en-US': 'on', 'ja-JP': 'オン', 'vi-VN': 'Bật',
    'zh-TW': '開啟', 'ko-KR': '켜짐', 'ne-NP': 'अन',
  },
  auditStatusDisabled: {
    'zh-CN': '关闭', 'en-US': 'off', 'ja-JP': 'オフ', 'vi-VN': 'Tắt',
    'zh-TW': '關閉', 'ko-KR': '꺼짐', 'ne-NP': 'अफ',
  },
  auditBoardSummary: {
    'zh-CN': '{status}板块「{boardName}」的帖子审核', 'en-US': 'Post review in {boardName} turned {status}', 'ja-JP': '掲示板「{boardName}」の投稿審査を{status}', 'vi-VN': '{status} duyệt bài ở {boardName}',
    'zh-TW': '{status}看板「{boardName}」的貼文審核', 'ko-KR': '‘{boardName}’ 게시판 글 심사 {status}', 'ne-NP': '{boardName} मा पोस्ट जाँच {status}',
  },
  auditSummary: {
    'zh-CN': '{status}帖子审核', 'en-US': 'Post review turned {status}', 'ja-JP': '投稿審査を{status}', 'vi-VN': '{status} duyệt bài',
    'zh-TW': '{status}貼文審核', 'ko-KR': '글 심사 {status}', 'ne-NP': 'पोस्ट जाँच {status}',
  },
  logActionAllTypes: {
    'zh-CN': '全部操作类型', 'en-US': 'All actions', 'ja-JP': 'すべての操作タイプ', 'vi-VN': 'Mọi thao tác',
    'zh-TW': '全部操作類型', 'ko-KR': '모든 작업 유형', 'ne-NP': 'सबै काम',
  },
  logActionMuteUser: {
    'zh-CN': '禁言用户', 'en-US': 'Mute user', 'ja-JP': 'ユーザーをミュート', 'vi-VN': 'Cấm đăng',
    'zh-TW': '禁言使用者', 'ko-KR': '글쓰기 제한', 'ne-NP': 'प्रयोगकर्ता म्युट',
  },
  logActionUnmuteUser: {
    'zh-CN': '解除禁言', 'en-US': 'Unmute', 'ja-JP': 'ミュート解除', 'vi-VN': 'Gỡ cấm đăng',
    'zh-TW': '解除禁言', 'ko-KR': '글쓰기 제한 해제', 'ne-NP': 'म्युट फुकुवा',
  },
  logActionBlockUser: {
    'zh-CN': '拉黑用户', 'en-US': 'Block user', 'ja-JP': 'ユーザーをブロック', 'vi-VN': 'Chặn người dùng',
    'zh-TW': '封鎖使用者', 'ko-KR': '사용자 차단', 'ne-NP': 'प्रयोगकर्ता ब्लक',
  },
  logActionUnblockUser: {
    'zh-CN': '解除拉黑', 'en-US': 'Unblock', 'ja-JP': 'ブロック解除', 'vi-VN': 'Bỏ chặn',
    'zh-TW': '解除封鎖', 'ko-KR': '차단 해제', 'ne-NP': 'ब्लक फुकुवा',
  },
  logActionTogglePostAudit: {
    'zh-CN': '切换帖子审核', 'en-US': 'Switch post review', 'ja-JP': '投稿審査を切り替え', 'vi-VN': 'Bật/tắt duyệt bài',
    'zh-TW': '切換貼文審核', 'ko-KR': '글 심사 전환', 'ne-NP': 'पोस्ट जाँच अन/अफ',
  },
  logActionBanUser: {
    'zh-CN': '封禁用户', 'en-US': 'Ban user', 'ja-JP': 'ユーザーを停止', 'vi-VN': 'Khóa tài khoản',
    'zh-TW': '停權使用者', 'ko-KR': '이용 정지', 'ne-NP': 'प्रयोगकर्ता प्रतिबन्ध',
  },
  logActionUnbanUser: {
    'zh-CN': '解除封禁', 'en-US': 'Unban', 'ja-JP': '停止を解除', 'vi-VN': 'Mở khóa tài khoản',
    'zh-TW': '解除停權', 'ko-KR': '이용 정지 해제', 'ne-NP': 'प्रतिबन्ध फुकुवा',
  },
  logActionAssignModerator: {
    'zh-CN': '任命版主', 'en-US': 'Appoint moderator', 'ja-JP': 'モデレーターに任命', 'vi-VN': 'Bổ nhiệm quản trị viên',
    'zh-TW': '任命版主', 'ko-KR': '게시판 관리자 임명', 'ne-NP': 'मोडरेटर नियुक्ति',
  },
  logActionRevokeModerator: {
    'zh-CN': '撤销版主', 'en-US': 'Remove moderator', 'ja-JP': 'モデレーターを解除', 'vi-VN': 'Gỡ quyền quản trị viên',
    'zh-TW': '撤銷版主', 'ko-KR': '게시판 관리자 해임', 'ne-NP': 'मोडरेटरबाट हटाइएको',
  },
  logActionWarnUser: {
    'zh-CN': '警告用户', 'en-US': 'Warn user', 'ja-JP': 'ユーザーに警告', 'vi-VN': 'Cảnh cáo người dùng',
    'zh-TW': '警告使用者', 'ko-KR': '사용자 경고', 'ne-NP': 'प्रयोगकर्तालाई चेतावनी',
  },
  logActionPinPost: {
    'zh-CN': '置顶帖子', 'en-US': 'Pin post', 'ja-JP': '投稿を固定', 'vi-VN': 'Ghim bài viết',
    'zh-TW': '置頂貼文', 'ko-KR': '글 고정', 'ne-NP': 'पोस्ट पिन',
  },
  logActionLockPost: {
    'zh-CN': '锁定帖子', 'en-US': 'Lock post', 'ja-JP': 'スレッドをロック', 'vi-VN': 'Khóa bài viết',
    'zh-TW': '鎖定貼文', 'ko-KR': '글 잠금', 'ne-NP': 'पोस्ट लक',
  },
  logActionSetFeatured: {
    'zh-CN': '设为精选', 'en-US': 'Feature post', 'ja-JP': '注目投稿に設定', 'vi-VN': 'Đặt làm nổi bật',
    'zh-TW': '設為精選', 'ko-KR': '추천 글로 설정', 'ne-NP': 'विशेष पोस्ट',
  },
  logActionEditTitle: {
    'zh-CN': '修改标题', 'en-US': 'Change title', 'ja-JP': 'タイトルを変更', 'vi-VN': 'Sửa tiêu đề',
    'zh-TW': '修改標題', 'ko-KR': '제목 변경', 'ne-NP': 'शीर्षक परिवर्तन',
  },
  logActionMovePost: {
    'zh-CN': '移动帖子', 'en-US': 'Move post', 'ja-JP': '投稿を移動', 'vi-VN': 'Chuyển bài viết',
    'zh-TW': '移動貼文', 'ko-KR': '글 이동', 'ne-NP': 'पोस्ट सारिएको',
  },
  logActionLimitPost: {
    'zh-CN': '限制帖子展示', 'en-US': 'Limit post', 'ja-JP': '投稿を表示制限', 'vi-VN': 'Hạn chế hiển thị bài',
    'zh-TW': '限制貼文顯示', 'ko-KR': '글 노출 제한', 'ne-NP': 'पोस्ट सीमित',
  },
  logActionDeletePost: {
    'zh-CN': '删除帖子', 'en-US': 'Delete post', 'ja-JP': '投稿削除', 'vi-VN': 'Xóa bài viết',
    'zh-TW': '刪除貼文', 'ko-KR': '글 삭제', 'ne-NP': 'पोस्ट मेटाइएको',
  },
  logActionDeleteComment: {
    'zh-CN': '删除评论', 'en-US': 'Delete comment', 'ja-JP': 'コメント削除', 'vi-VN': 'Xóa bình luận',
    'zh-TW': '刪除留言', 'ko-KR': '댓글 삭제', 'ne-NP': 'कमेन्ट मेटाइएको',
  },
  logActionAuditPass: {
    'zh-CN': '审核通过', 'en-US': 'Approve post', 'ja-JP': '審査承認', 'vi-VN': 'Duyệt bài viết',
    'zh-TW': '審核通過', 'ko-KR': '심사 승인', 'ne-NP': 'पोस्ट स्वीकृत',
  },
  logActionAuditReject: {
    'zh-CN': '审核拒绝', 'en-US': 'Reject post', 'ja-JP': '審査却下', 'vi-VN': 'Từ chối bài viết',
    'zh-TW': '審核拒絕', 'ko-KR': '심사 반려', 'ne-NP': 'पोस्ट अस्वीकृत',
  },
  logActionDocumentApprove: {
    'zh-CN': '证件审核通过', 'en-US': 'Approve document', 'ja-JP': '書類審査承認', 'vi-VN': 'Duyệt giấy tờ',
    'zh-TW': '證件審核通過', 'ko-KR': '서류 승인', 'ne-NP': 'कागजात स्वीकृत',
  },
  logActionDocumentReject: {
    'zh-CN': '证件审核拒绝', 'en-US': 'Reject document', 'ja-JP': '書類審査却下', 'vi-VN': 'Từ chối giấy tờ',
    'zh-TW': '證件審核拒絕', 'ko-KR': '서류 반려', 'ne-NP': 'कागजात अस्वीकृत',
  },
  logActionFeedbackProcess: {
    'zh-CN': '处理反馈', 'en-US': 'Answer feedback', 'ja-JP': 'フィードバック対応', 'vi-VN': 'Xử lý phản hồi',
    'zh-TW': '處理意見', 'ko-KR': '의견 처리', 'ne-NP': 'सुझावको जवाफ',
  },
  logActionCategoryIntroUpdate: {
    'zh-CN': '更新板块简介', 'en-US': 'Update board description', 'ja-JP': '掲示板説明を更新', 'vi-VN': 'Cập nhật giới thiệu bảng tin',
    'zh-TW': '更新看板簡介', 'ko-KR': '게시판 설명 수정', 'ne-NP': 'बोर्डको विवरण अपडेट',
  },
  logActionReportReject: {
    'zh-CN': '驳回举报', 'en-US': 'Dismiss report', 'ja-JP': '通報を却下', 'vi-VN': 'Bác bỏ báo cáo',
    'zh-TW': '駁回檢舉', 'ko-KR': '신고 기각', 'ne-NP': 'रिपोर्ट खारेज',
  },
})
