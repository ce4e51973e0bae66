import { defineTexts } from '@/i18n/defineTexts'

/** The user search, a user’s detail and history, and appointments. */
export default defineTexts('managementPage', {
  searchUserPlaceholder: {
    'zh-CN': '搜索用户 ID', 'en-US': 'Search by user ID', 'ja-JP': 'ユーザーIDを検索', 'vi-VN': 'Tìm theo ID người dùng',
    'zh-TW': '搜尋使用者 ID', 'ko-KR': '사용자 ID 검색', 'ne-NP': 'प्रयोगकर्ता ID',
  },
  searchButton: {
    'zh-CN': '搜索', 'en-US': 'Search', 'ja-JP': '検索', 'vi-VN': 'Tìm',
    'zh-TW': '搜尋', 'ko-KR': '검색', 'ne-NP': 'खोज्नुहोस्',
  },
  searchLoading: {
    'zh-CN': '搜索中...', 'en-US': 'Searching...', 'ja-JP': '検索中...', 'vi-VN': 'Đang tìm...',
    'zh-TW': '搜尋中...', 'ko-KR': '검색 중...', 'ne-NP': 'खोज्दै...',
  },
  searchUserHint: {
    'zh-CN': '请输入用户 ID 进行搜索', 'en-US': 'Enter a user ID to search', 'ja-JP': 'ユーザーIDを入力して検索してください', 'vi-VN': 'Nhập ID người dùng để tìm',
    'zh-TW': '請輸入使用者 ID 進行搜尋', 'ko-KR': '사용자 ID를 입력해 검색해 주세요', 'ne-NP': 'खोज्न प्रयोगकर्ता ID लेख्नुहोस्',
  },
  enterKeyword: {
    'zh-CN': '请输入关键词', 'en-US': 'Please enter a keyword', 'ja-JP': 'キーワードを入力してください', 'vi-VN': 'Vui lòng nhập từ khóa',
    'zh-TW': '請輸入關鍵字', 'ko-KR': '검색어를 입력해 주세요', 'ne-NP': 'खोज्ने शब्द लेख्नुहोस्',
  },
  noMatchedUsers: {
    'zh-CN': '没有匹配的用户', 'en-US': 'No user matches', 'ja-JP': '一致するユーザーはいません', 'vi-VN': 'Không có người dùng phù hợp',
    'zh-TW': '沒有符合的使用者', 'ko-KR': '일치하는 사용자가 없습니다', 'ne-NP': 'मिल्ने प्रयोगकर्ता भेटिएन',
  },
  searchFailedRetry: {
    'zh-CN': '搜索失败，请稍后重试', 'en-US': 'Couldn’t search. Please try again later', 'ja-JP': '検索に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể tìm kiếm. Vui lòng thử lại sau',
    'zh-TW': '搜尋失敗，請稍後再試', 'ko-KR': '검색에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'खोज्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  userNotFound: {
    'zh-CN': '未找到用户信息', 'en-US': 'User not found', 'ja-JP': 'ユーザー情報が見つかりません', 'vi-VN': 'Không tìm thấy người dùng',
    'zh-TW': '找不到使用者資訊', 'ko-KR': '사용자 정보를 찾을 수 없습니다', 'ne-NP': 'प्रयोगकर्ता भेटिएन',
  },
  userIdLabel: {
    'zh-CN': '用户 ID：', 'en-US': 'User ID: ', 'ja-JP': 'ユーザーID：', 'vi-VN': 'ID người dùng: ',
    'zh-TW': '使用者 ID：', 'ko-KR': '사용자 ID: ', 'ne-NP': 'प्रयोगकर्ता ID: ',
  },
  registerTimeLabel: {
    'zh-CN': '注册时间：', 'en-US': 'Joined: ', 'ja-JP': '登録日時：', 'vi-VN': 'Ngày đăng ký: ',
    'zh-TW': '註冊時間：', 'ko-KR': '가입 일시: ', 'ne-NP': 'दर्ता मिति: ',
  },
  lastActiveLabel: {
    'zh-CN': '最后活跃：', 'en-US': 'Last active: ', 'ja-JP': '最終アクティブ：', 'vi-VN': 'Hoạt động gần nhất: ',
    'zh-TW': '最後活動：', 'ko-KR': '최근 활동: ', 'ne-NP': 'पछिल्लो सक्रियता: ',
  },
  accountStatusLabel: {
    'zh-CN': '账号状态：', 'en-US': 'Account: ', 'ja-JP': 'アカウント状態：', 'vi-VN': 'Tài khoản: ',
    'zh-TW': '帳號狀態：', 'ko-KR': '계정 상태: ', 'ne-NP': 'खाताको स्थिति: ',
  },
  statusNormal: {
    'zh-CN': '正常', 'en-US': 'Active', 'ja-JP': '正常', 'vi-VN': 'Bình thường',
    'zh-TW': '正常', 'ko-KR': '정상', 'ne-NP': 'सामान्य',
  },
  statusBanned: {
    'zh-CN': '已封禁', 'en-US': 'Banned', 'ja-JP': '停止中', 'vi-VN': 'Đang bị khóa',
    'zh-TW': '停權中', 'ko-KR': '이용 정지 중', 'ne-NP': 'प्रतिबन्धित',
  },
  identityManagement: {
    'zh-CN': '身份管理', 'en-US': 'Role and account', 'ja-JP': '権限管理', 'vi-VN': 'Quản lý quyền',
    'zh-TW': '身分管理', 'ko-KR': '권한 관리', 'ne-NP': 'भूमिका र खाता',
  },
  penaltyManagement: {
    'zh-CN': '处罚管理', 'en-US': 'Penalties', 'ja-JP': '制限管理', 'vi-VN': 'Xử phạt',
    'zh-TW': '處罰管理', 'ko-KR': '제한 관리', 'ne-NP': 'कारबाही',
  },
  relieveManagement: {
    'zh-CN': '解除处罚', 'en-US': 'Lift penalties', 'ja-JP': '制限解除管理', 'vi-VN': 'Gỡ xử phạt',
    'zh-TW': '解除處罰', 'ko-KR': '제한 해제 관리', 'ne-NP': 'कारबाही फुकुवा',
  },
  warn: {
    'zh-CN': '警告', 'en-US': 'Warn', 'ja-JP': '警告', 'vi-VN': 'Cảnh cáo',
    'zh-TW': '警告', 'ko-KR': '경고', 'ne-NP': 'चेतावनी',
  },
  mute: {
    'zh-CN': '禁言', 'en-US': 'Mute', 'ja-JP': 'ミュート', 'vi-VN': 'Cấm đăng',
    'zh-TW': '禁言', 'ko-KR': '글쓰기 제한', 'ne-NP': 'म्युट',
  },
  banAccount: {
    'zh-CN': '封禁账号', 'en-US': 'Ban account', 'ja-JP': 'アカウント停止', 'vi-VN': 'Khóa tài khoản',
    'zh-TW': '帳號停權', 'ko-KR': '계정 이용 정지', 'ne-NP': 'खाता प्रतिबन्ध',
  },
  allBoardBlock: {
    'zh-CN': '全板块拉黑', 'en-US': 'Blocked in all boards', 'ja-JP': '全掲示板ブロック', 'vi-VN': 'Chặn ở mọi bảng tin',
    'zh-TW': '全看板封鎖', 'ko-KR': '전체 게시판 차단', 'ne-NP': 'सबै बोर्डमा ब्लक',
  },
  historyTitle: {
    'zh-CN': '历史记录', 'en-US': 'History', 'ja-JP': '履歴', 'vi-VN': 'Lịch sử',
    'zh-TW': '歷史紀錄', 'ko-KR': '이력', 'ne-NP': 'इतिहास',
  },
  noHistoryRecords: {
    'zh-CN': '暂无历史记录', 'en-US': 'No history', 'ja-JP': '履歴はありません', 'vi-VN': 'Chưa có lịch sử',
    'zh-TW': '沒有歷史紀錄', 'ko-KR': '이력이 없습니다', 'ne-NP': 'इतिहास छैन',
  },
  historyAppointDesc: {
    'zh-CN': '任命为「{boardName}」的版主', 'en-US': 'Appointed moderator of {boardName}', 'ja-JP': '「{boardName}」のモデレーターに任命', 'vi-VN': 'Được bổ nhiệm làm quản trị viên của {boardName}',
    'zh-TW': '任命為「{boardName}」的版主', 'ko-KR': '‘{boardName}’ 게시판 관리자로 임명', 'ne-NP': '{boardName} को मोडरेटर नियुक्त',
  },
  historyBanDuration: {
    'zh-CN': '封禁 {days} 天', 'en-US': 'Banned for {days} {days|day|days}', 'ja-JP': '{days}日間停止', 'vi-VN': 'Khóa {days} ngày',
    'zh-TW': '停權 {days} 天', 'ko-KR': '{days}일간 이용 정지', 'ne-NP': '{days} दिन प्रतिबन्ध',
  },
  historyBanWithReason: {
    'zh-CN': '{duration}，理由：{reason}', 'en-US': '{duration}. Reason: {reason}', 'ja-JP': '{duration}、理由：{reason}', 'vi-VN': '{duration}, lý do: {reason}',
    'zh-TW': '{duration}，理由：{reason}', 'ko-KR': '{duration}, 사유: {reason}', 'ne-NP': '{duration}, कारण: {reason}',
  },
  historyBoardDesc: {
    'zh-CN': '{title}板块：{boardName}', 'en-US': '{title}, board: {boardName}', 'ja-JP': '{title}掲示板：{boardName}', 'vi-VN': '{title}, bảng tin: {boardName}',
    'zh-TW': '{title}看板：{boardName}', 'ko-KR': '{title} 게시판: {boardName}', 'ne-NP': '{title}, बोर्ड: {boardName}',
  },
  appointModerator: {
    'zh-CN': '任命版主', 'en-US': 'Appoint moderator', 'ja-JP': 'モデレーターに任命', 'vi-VN': 'Bổ nhiệm quản trị viên',
    'zh-TW': '任命版主', 'ko-KR': '게시판 관리자 임명', 'ne-NP': 'मोडरेटर नियुक्ति',
  },
  moderatorAssigned: {
    'zh-CN': '已任命版主', 'en-US': 'Is a moderator', 'ja-JP': 'モデレーター任命済み', 'vi-VN': 'Đã là quản trị viên',
    'zh-TW': '已任命版主', 'ko-KR': '게시판 관리자 임명됨', 'ne-NP': 'मोडरेटर नियुक्त छ',
  },
  appointModeratorTitle: {
    'zh-CN': '确认任命', 'en-US': 'Confirm appointment', 'ja-JP': '任命を確認', 'vi-VN': 'Xác nhận bổ nhiệm',
    'zh-TW': '確認任命', 'ko-KR': '임명 확인', 'ne-NP': 'नियुक्तिको पुष्टि',
  },
  appointModeratorContent: {
    'zh-CN': '确定任命「{userName}」为「{boardNames}」的版主吗？', 'en-US': 'Make {userName} a moderator of {boardNames}?', 'ja-JP': '「{userName}」を「{boardNames}」のモデレーターに任命しますか？', 'vi-VN': 'Bổ nhiệm {userName} làm quản trị viên của {boardNames}?',
    'zh-TW': '確定任命「{userName}」為「{boardNames}」的版主嗎？', 'ko-KR': '‘{userName}’ 님을 ‘{boardNames}’ 게시판 관리자로 임명하시겠습니까?', 'ne-NP': '{userName} लाई {boardNames} को मोडरेटर बनाउने?',
  },
  appointVerb: {
    'zh-CN': '任命', 'en-US': 'Appoint', 'ja-JP': '任命する', 'vi-VN': 'Bổ nhiệm',
    'zh-TW': '任命', 'ko-KR': '임명', 'ne-NP': 'नियुक्त गर्नुहोस्',
  },
  appointSuccess: {
    'zh-CN': '任命成功', 'en-US': 'Appointed', 'ja-JP': '任命しました', 'vi-VN': 'Đã bổ nhiệm',
    'zh-TW': '任命成功', 'ko-KR': '임명했습니다', 'ne-NP': 'नियुक्त गरियो',
  },
  appointFailedRetry: {
    'zh-CN': '任命失败，请稍后重试', 'en-US': 'Couldn’t appoint the moderator. Please try again later', 'ja-JP': '任命に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể bổ nhiệm. Vui lòng thử lại sau',
    'zh-TW': '任命失敗，請稍後再試', 'ko-KR': '임명에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'नियुक्त गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  revokeModerator: {
    'zh-CN': '撤销版主', 'en-US': 'Remove moderator', 'ja-JP': 'モデレーターを解除', 'vi-VN': 'Gỡ quyền quản trị viên',
    'zh-TW': '撤銷版主', 'ko-KR': '게시판 관리자 해임', 'ne-NP': 'मोडरेटरबाट हटाउने',
  },
  selectBoardToRevoke: {
    'zh-CN': '请选择要撤销的板块', 'en-US': 'Choose the boards to remove this moderator from', 'ja-JP': '解除する掲示板を選択してください', 'vi-VN': 'Vui lòng chọn bảng tin cần gỡ quyền',
    'zh-TW': '請選擇要撤銷的看板', 'ko-KR': '해임할 게시판을 선택해 주세요', 'ne-NP': 'हटाउने बोर्ड छान्नुहोस्',
  },
  revokeModeratorTitle: {
    'zh-CN': '确认撤销', 'en-US': 'Confirm removal', 'ja-JP': '解除を確認', 'vi-VN': 'Xác nhận gỡ quyền',
    'zh-TW': '確認撤銷', 'ko-KR': '해임 확인', 'ne-NP': 'हटाउने पुष्टि',
  },
  revokeModeratorContent: {
    'zh-CN': '确定撤销「{userName}」在「{boardNames}」的版主身份吗？', 'en-US': 'Remove {userName} as moderator of {boardNames}?', 'ja-JP': '「{userName}」の「{boardNames}」のモデレーター権限を解除しますか？', 'vi-VN': 'Gỡ quyền quản trị viên của {userName} ở {boardNames}?',
    'zh-TW': '確定撤銷「{userName}」在「{boardNames}」的版主身分嗎？', 'ko-KR': '‘{userName}’ 님을 ‘{boardNames}’ 게시판 관리자에서 해임하시겠습니까?', 'ne-NP': '{userName} लाई {boardNames} को मोडरेटरबाट हटाउने?',
  },
  revokeVerb: {
    'zh-CN': '撤销', 'en-US': 'Remove', 'ja-JP': '解除する', 'vi-VN': 'Gỡ quyền',
    'zh-TW': '撤銷', 'ko-KR': '해임', 'ne-NP': 'हटाउनुहोस्',
  },
  revokeSuccess: {
    'zh-CN': '撤销成功', 'en-US': 'Removed', 'ja-JP': '解除しました', 'vi-VN': 'Đã gỡ quyền',
    'zh-TW': '撤銷成功', 'ko-KR': '해임했습니다', 'ne-NP': 'हटाइयो',
  },
  revokeFailedRetry: {
    'zh-CN': '撤销失败，请稍后重试', 'en-US': 'Couldn’t remove the moderator. Please try again later', 'ja-JP': '解除に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể gỡ quyền. Vui lòng thử lại sau',
    'zh-TW': '撤銷失敗，請稍後再試', 'ko-KR': '해임에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'हटाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
