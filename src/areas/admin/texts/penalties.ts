import { defineTexts } from '@/i18n/defineTexts'

/** Warnings, bans, mutes and blocks, and their lifting. */
export default defineTexts('managementPage', {
  enterWarningContent: {
    'zh-CN': '请输入警告内容', 'en-US': 'Please write the warning', 'ja-JP': '警告内容を入力してください', 'vi-VN': 'Vui lòng nhập nội dung cảnh cáo',
    'zh-TW': '請輸入警告內容', 'ko-KR': '경고 내용을 입력해 주세요', 'ne-NP': 'चेतावनी लेख्नुहोस्',
  },
  confirmWarning: {
    'zh-CN': '确认警告', 'en-US': 'Warn', 'ja-JP': '警告を確定', 'vi-VN': 'Cảnh cáo',
    'zh-TW': '確認警告', 'ko-KR': '경고 확정', 'ne-NP': 'चेतावनी दिनुहोस्',
  },
  warnSuccess: {
    'zh-CN': '已警告', 'en-US': 'Warning sent', 'ja-JP': '警告しました', 'vi-VN': 'Đã cảnh cáo',
    'zh-TW': '已警告', 'ko-KR': '경고했습니다', 'ne-NP': 'चेतावनी दिइयो',
  },
  warnFailedRetry: {
    'zh-CN': '警告失败，请稍后重试', 'en-US': 'Couldn’t send the warning. Please try again later', 'ja-JP': '警告に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể cảnh cáo. Vui lòng thử lại sau',
    'zh-TW': '警告失敗，請稍後再試', 'ko-KR': '경고에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'चेतावनी दिन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  banDurationLabel: {
    'zh-CN': '封禁时长：', 'en-US': 'Ban for: ', 'ja-JP': '停止期間：', 'vi-VN': 'Thời hạn khóa: ',
    'zh-TW': '停權時間：', 'ko-KR': '정지 기간: ', 'ne-NP': 'प्रतिबन्ध अवधि: ',
  },
  selectBanDuration: {
    'zh-CN': '请选择封禁时长', 'en-US': 'Choose how long the ban lasts', 'ja-JP': '停止期間を選択してください', 'vi-VN': 'Vui lòng chọn thời hạn khóa',
    'zh-TW': '請選擇停權時間', 'ko-KR': '정지 기간을 선택해 주세요', 'ne-NP': 'प्रतिबन्ध अवधि छान्नुहोस्',
  },
  banReasonLabel: {
    'zh-CN': '封禁理由：', 'en-US': 'Reason: ', 'ja-JP': '停止理由：', 'vi-VN': 'Lý do khóa: ',
    'zh-TW': '停權理由：', 'ko-KR': '정지 사유: ', 'ne-NP': 'प्रतिबन्धको कारण: ',
  },
  enterBanReason: {
    'zh-CN': '请输入封禁理由', 'en-US': 'Please give a reason for the ban', 'ja-JP': '停止理由を入力してください', 'vi-VN': 'Vui lòng nhập lý do khóa',
    'zh-TW': '請輸入停權理由', 'ko-KR': '정지 사유를 입력해 주세요', 'ne-NP': 'प्रतिबन्धको कारण लेख्नुहोस्',
  },
  confirmBan: {
    'zh-CN': '确认封禁', 'en-US': 'Ban', 'ja-JP': '停止を確定', 'vi-VN': 'Khóa tài khoản',
    'zh-TW': '確認停權', 'ko-KR': '정지 확정', 'ne-NP': 'प्रतिबन्ध लगाउनुहोस्',
  },
  banSuccess: {
    'zh-CN': '已封禁', 'en-US': 'Account banned', 'ja-JP': '停止しました', 'vi-VN': 'Đã khóa tài khoản',
    'zh-TW': '已停權', 'ko-KR': '이용을 정지했습니다', 'ne-NP': 'प्रतिबन्ध लगाइयो',
  },
  banFailedRetry: {
    'zh-CN': '封禁失败，请稍后重试', 'en-US': 'Couldn’t ban the account. Please try again later', 'ja-JP': '停止に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể khóa tài khoản. Vui lòng thử lại sau',
    'zh-TW': '停權失敗，請稍後再試', 'ko-KR': '이용 정지에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'प्रतिबन्ध लगाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  relieveBanButton: {
    'zh-CN': '解除封禁', 'en-US': 'Unban', 'ja-JP': '停止を解除', 'vi-VN': 'Mở khóa',
    'zh-TW': '解除停權', 'ko-KR': '정지 해제', 'ne-NP': 'प्रतिबन्ध हटाउनुहोस्',
  },
  unbanAccount: {
    'zh-CN': '解除账号封禁', 'en-US': 'Unban account', 'ja-JP': 'アカウント停止解除', 'vi-VN': 'Mở khóa tài khoản',
    'zh-TW': '解除帳號停權', 'ko-KR': '계정 이용 정지 해제', 'ne-NP': 'खाता प्रतिबन्ध फुकुवा',
  },
  confirmUnban: {
    'zh-CN': '确认解封', 'en-US': 'Unban', 'ja-JP': '停止解除を確認', 'vi-VN': 'Mở khóa',
    'zh-TW': '確認解除停權', 'ko-KR': '정지 해제 확인', 'ne-NP': 'प्रतिबन्ध हटाउनुहोस्',
  },
  unbanSuccess: {
    'zh-CN': '已解除封禁', 'en-US': 'Ban lifted', 'ja-JP': '停止を解除しました', 'vi-VN': 'Đã mở khóa tài khoản',
    'zh-TW': '已解除停權', 'ko-KR': '정지를 해제했습니다', 'ne-NP': 'प्रतिबन्ध हटाइयो',
  },
  unbanFailedRetry: {
    'zh-CN': '解除封禁失败，请稍后重试', 'en-US': 'Couldn’t lift the ban. Please try again later', 'ja-JP': '停止解除に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể mở khóa tài khoản. Vui lòng thử lại sau',
    'zh-TW': '解除停權失敗，請稍後再試', 'ko-KR': '정지 해제에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'प्रतिबन्ध हटाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  selectBoardRequired: {
    'zh-CN': '请选择板块', 'en-US': 'Please choose a board', 'ja-JP': '掲示板を選択してください', 'vi-VN': 'Vui lòng chọn bảng tin',
    'zh-TW': '請選擇看板', 'ko-KR': '게시판을 선택해 주세요', 'ne-NP': 'बोर्ड छान्नुहोस्',
  },
  noRelieveBoards: {
    'zh-CN': '没有可解除的板块', 'en-US': 'There are no boards to lift this in', 'ja-JP': '解除可能な掲示板がありません', 'vi-VN': 'Không có bảng tin nào để gỡ',
    'zh-TW': '沒有可解除的看板', 'ko-KR': '해제할 수 있는 게시판이 없습니다', 'ne-NP': 'फुकुवा गर्न मिल्ने बोर्ड छैन',
  },
  selectMuteBoard: {
    'zh-CN': '选择禁言板块', 'en-US': 'Mute in which boards?', 'ja-JP': 'ミュート対象の掲示板を選択', 'vi-VN': 'Chọn bảng tin để cấm đăng',
    'zh-TW': '選擇禁言看板', 'ko-KR': '글쓰기를 제한할 게시판 선택', 'ne-NP': 'म्युट गर्ने बोर्ड छान्नुहोस्',
  },
  muteReasonLabel: {
    'zh-CN': '禁言理由：', 'en-US': 'Reason:', 'ja-JP': 'ミュート理由：', 'vi-VN': 'Lý do cấm đăng:',
    'zh-TW': '禁言理由：', 'ko-KR': '제한 사유:', 'ne-NP': 'म्युटको कारण:',
  },
  enterMuteReason: {
    'zh-CN': '请输入禁言理由', 'en-US': 'Please give a reason for the mute', 'ja-JP': 'ミュート理由を入力してください', 'vi-VN': 'Vui lòng nhập lý do cấm đăng',
    'zh-TW': '請輸入禁言理由', 'ko-KR': '제한 사유를 입력해 주세요', 'ne-NP': 'म्युटको कारण लेख्नुहोस्',
  },
  confirmMute: {
    'zh-CN': '确认禁言', 'en-US': 'Mute', 'ja-JP': 'ミュートを確定', 'vi-VN': 'Cấm đăng',
    'zh-TW': '確認禁言', 'ko-KR': '제한 확정', 'ne-NP': 'म्युट गर्नुहोस्',
  },
  muteSuccess: {
    'zh-CN': '已禁言', 'en-US': 'Muted', 'ja-JP': 'ミュートしました', 'vi-VN': 'Đã cấm đăng',
    'zh-TW': '已禁言', 'ko-KR': '글쓰기를 제한했습니다', 'ne-NP': 'म्युट गरियो',
  },
  muteFailedRetry: {
    'zh-CN': '禁言失败，请稍后重试', 'en-US': 'Couldn’t mute the user. Please try again later', 'ja-JP': 'ミュートに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể cấm đăng. Vui lòng thử lại sau',
    'zh-TW': '禁言失敗，請稍後再試', 'ko-KR': '글쓰기 제한에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'म्युट गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  globalMuteUser: {
    'zh-CN': '全站禁言', 'en-US': 'Mute everywhere', 'ja-JP': '全体ミュート', 'vi-VN': 'Cấm đăng toàn bộ',
    'zh-TW': '全站禁言', 'ko-KR': '전체 글쓰기 제한', 'ne-NP': 'सबैतिर म्युट',
  },
  remarkLabel: {
    'zh-CN': '备注：', 'en-US': 'Note:', 'ja-JP': '備考：', 'vi-VN': 'Ghi chú:',
    'zh-TW': '備註：', 'ko-KR': '비고:', 'ne-NP': 'टिप्पणी:',
  },
  userAlreadyGlobalMuted: {
    'zh-CN': '该用户已被全站禁言', 'en-US': 'This user is already muted everywhere', 'ja-JP': '現在のユーザーはすでに全体ミュートされています', 'vi-VN': 'Người dùng này đã bị cấm đăng toàn bộ',
    'zh-TW': '這位使用者已被全站禁言', 'ko-KR': '이미 전체 글쓰기가 제한된 사용자입니다', 'ne-NP': 'यो प्रयोगकर्तालाई पहिले नै सबैतिर म्युट गरिएको छ',
  },
  globalMuteSuccess: {
    'zh-CN': '已全站禁言', 'en-US': 'Muted everywhere', 'ja-JP': '全体ミュートしました', 'vi-VN': 'Đã cấm đăng toàn bộ',
    'zh-TW': '已全站禁言', 'ko-KR': '전체 글쓰기를 제한했습니다', 'ne-NP': 'सबैतिर म्युट गरियो',
  },
  globalMuteFailedRetry: {
    'zh-CN': '全站禁言失败，请稍后重试', 'en-US': 'Couldn’t mute the user everywhere. Please try again later', 'ja-JP': '全体ミュートに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể cấm đăng toàn bộ. Vui lòng thử lại sau',
    'zh-TW': '全站禁言失敗，請稍後再試', 'ko-KR': '전체 글쓰기 제한에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सबैतिर म्युट गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  boardBlock: {
    'zh-CN': '板块拉黑', 'en-US': 'Block in boards', 'ja-JP': '掲示板ブロック', 'vi-VN': 'Chặn ở bảng tin',
    'zh-TW': '看板封鎖', 'ko-KR': '게시판 차단', 'ne-NP': 'बोर्डमा ब्लक',
  },
  selectBlockBoard: {
    'zh-CN': '选择拉黑板块', 'en-US': 'Block in which boards?', 'ja-JP': 'ブロック対象の掲示板を選択', 'vi-VN': 'Chọn bảng tin để chặn',
    'zh-TW': '選擇封鎖看板', 'ko-KR': '차단할 게시판 선택', 'ne-NP': 'ब्लक गर्ने बोर्ड छान्नुहोस्',
  },
  blockReasonLabel: {
    'zh-CN': '拉黑理由：', 'en-US': 'Reason:', 'ja-JP': 'ブロック理由：', 'vi-VN': 'Lý do chặn:',
    'zh-TW': '封鎖理由：', 'ko-KR': '차단 사유:', 'ne-NP': 'ब्लकको कारण:',
  },
  enterBlockReason: {
    'zh-CN': '请输入拉黑理由', 'en-US': 'Please give a reason for the block', 'ja-JP': 'ブロック理由を入力してください', 'vi-VN': 'Vui lòng nhập lý do chặn',
    'zh-TW': '請輸入封鎖理由', 'ko-KR': '차단 사유를 입력해 주세요', 'ne-NP': 'ब्लकको कारण लेख्नुहोस्',
  },
  confirmBlock: {
    'zh-CN': '确认拉黑', 'en-US': 'Block', 'ja-JP': 'ブロックを確定', 'vi-VN': 'Chặn',
    'zh-TW': '確認封鎖', 'ko-KR': '차단 확정', 'ne-NP': 'ब्लक गर्नुहोस्',
  },
  blockSuccess: {
    'zh-CN': '已拉黑', 'en-US': 'Blocked', 'ja-JP': 'ブロックしました', 'vi-VN': 'Đã chặn',
    'zh-TW': '已封鎖', 'ko-KR': '차단했습니다', 'ne-NP': 'ब्लक गरियो',
  },
  blockFailedRetry: {
    'zh-CN': '拉黑失败，请稍后重试', 'en-US': 'Couldn’t block the user. Please try again later', 'ja-JP': 'ブロックに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể chặn. Vui lòng thử lại sau',
    'zh-TW': '封鎖失敗，請稍後再試', 'ko-KR': '차단에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'ब्लक गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  globalBlockUser: {
    'zh-CN': '全站拉黑', 'en-US': 'Block everywhere', 'ja-JP': '全体ブロック', 'vi-VN': 'Chặn toàn bộ',
    'zh-TW': '全站封鎖', 'ko-KR': '전체 차단', 'ne-NP': 'सबैतिर ब्लक',
  },
  globalBlockSuccess: {
    'zh-CN': '已全站拉黑', 'en-US': 'Blocked everywhere', 'ja-JP': '全体ブロックしました', 'vi-VN': 'Đã chặn toàn bộ',
    'zh-TW': '已全站封鎖', 'ko-KR': '전체 차단했습니다', 'ne-NP': 'सबैतिर ब्लक गरियो',
  },
  globalBlockFailedRetry: {
    'zh-CN': '全站拉黑失败，请稍后重试', 'en-US': 'Couldn’t block the user everywhere. Please try again later', 'ja-JP': '全体ブロックに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể chặn toàn bộ. Vui lòng thử lại sau',
    'zh-TW': '全站封鎖失敗，請稍後再試', 'ko-KR': '전체 차단에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सबैतिर ब्लक गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  relieveReasonLabel: {
    'zh-CN': '解除理由：', 'en-US': 'Reason:', 'ja-JP': '解除理由：', 'vi-VN': 'Lý do gỡ:',
    'zh-TW': '解除理由：', 'ko-KR': '해제 사유:', 'ne-NP': 'फुकुवाको कारण:',
  },
  enterRelieveReason: {
    'zh-CN': '请输入解除理由', 'en-US': 'Please give a reason for lifting it', 'ja-JP': '解除理由を入力してください', 'vi-VN': 'Vui lòng nhập lý do gỡ',
    'zh-TW': '請輸入解除理由', 'ko-KR': '해제 사유를 입력해 주세요', 'ne-NP': 'फुकुवाको कारण लेख्नुहोस्',
  },
  confirmRelieve: {
    'zh-CN': '确认解除', 'en-US': 'Lift', 'ja-JP': '解除を確定', 'vi-VN': 'Gỡ',
    'zh-TW': '確認解除', 'ko-KR': '해제 확정', 'ne-NP': 'फुकुवा गर्नुहोस्',
  },
  unmuteTitle: {
    'zh-CN': '解除禁言', 'en-US': 'Unmute', 'ja-JP': 'ミュート解除', 'vi-VN': 'Gỡ cấm đăng',
    'zh-TW': '解除禁言', 'ko-KR': '글쓰기 제한 해제', 'ne-NP': 'म्युट फुकुवा',
  },
  selectUnmuteBoard: {
    'zh-CN': '选择解除禁言的板块', 'en-US': 'Unmute in which boards?', 'ja-JP': 'ミュート解除対象の掲示板を選択', 'vi-VN': 'Chọn bảng tin để gỡ cấm đăng',
    'zh-TW': '選擇解除禁言的看板', 'ko-KR': '제한을 해제할 게시판 선택', 'ne-NP': 'म्युट हटाउने बोर्ड छान्नुहोस्',
  },
  unmuteSuccess: {
    'zh-CN': '已解除禁言', 'en-US': 'Mute lifted', 'ja-JP': 'ミュートを解除しました', 'vi-VN': 'Đã gỡ cấm đăng',
    'zh-TW': '已解除禁言', 'ko-KR': '글쓰기 제한을 해제했습니다', 'ne-NP': 'म्युट हटाइयो',
  },
  unmuteFailedRetry: {
    'zh-CN': '解除禁言失败，请稍后重试', 'en-US': 'Couldn’t lift the mute. Please try again later', 'ja-JP': 'ミュート解除に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể gỡ cấm đăng. Vui lòng thử lại sau',
    'zh-TW': '解除禁言失敗，請稍後再試', 'ko-KR': '글쓰기 제한 해제에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'म्युट हटाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  globalUnmuteUser: {
    'zh-CN': '解除全站禁言', 'en-US': 'Unmute everywhere', 'ja-JP': '全体ミュート解除', 'vi-VN': 'Gỡ cấm đăng toàn bộ',
    'zh-TW': '解除全站禁言', 'ko-KR': '전체 글쓰기 제한 해제', 'ne-NP': 'सबैतिरको म्युट फुकुवा',
  },
  userNoGlobalMute: {
    'zh-CN': '该用户没有被全站禁言', 'en-US': 'This user isn’t muted everywhere', 'ja-JP': '現在のユーザーには全体ミュート設定がありません', 'vi-VN': 'Người dùng này không bị cấm đăng toàn bộ',
    'zh-TW': '這位使用者沒有被全站禁言', 'ko-KR': '전체 글쓰기가 제한된 사용자가 아닙니다', 'ne-NP': 'यो प्रयोगकर्तालाई सबैतिर म्युट गरिएको छैन',
  },
  unmuteAllTitle: {
    'zh-CN': '提示', 'en-US': 'Notice', 'ja-JP': 'ご案内', 'vi-VN': 'Thông báo',
    'zh-TW': '提示', 'ko-KR': '안내', 'ne-NP': 'सूचना',
  },
  unmuteAllContent: {
    'zh-CN': '确定解除该用户的全站禁言吗？', 'en-US': 'Lift this user’s site-wide mute?', 'ja-JP': 'このユーザーの全体ミュートを解除しますか？', 'vi-VN': 'Gỡ cấm đăng toàn bộ cho người dùng này?',
    'zh-TW': '確定解除這位使用者的全站禁言嗎？', 'ko-KR': '이 사용자의 전체 글쓰기 제한을 해제하시겠습니까?', 'ne-NP': 'यो प्रयोगकर्ताको सबैतिरको म्युट हटाउने?',
  },
  globalUnmuteSuccess: {
    'zh-CN': '已解除全站禁言', 'en-US': 'Site-wide mute lifted', 'ja-JP': '全体ミュートを解除しました', 'vi-VN': 'Đã gỡ cấm đăng toàn bộ',
    'zh-TW': '已解除全站禁言', 'ko-KR': '전체 글쓰기 제한을 해제했습니다', 'ne-NP': 'सबैतिरको म्युट हटाइयो',
  },
  globalUnmuteFailedRetry: {
    'zh-CN': '解除全站禁言失败，请稍后重试', 'en-US': 'Couldn’t lift the site-wide mute. Please try again later', 'ja-JP': '全体ミュート解除に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể gỡ cấm đăng toàn bộ. Vui lòng thử lại sau',
    'zh-TW': '解除全站禁言失敗，請稍後再試', 'ko-KR': '전체 글쓰기 제한 해제에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सबैतिरको म्युट हटाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  unblockTitle: {
    'zh-CN': '解除拉黑', 'en-US': 'Unblock', 'ja-JP': 'ブロック解除', 'vi-VN': 'Bỏ chặn',
    'zh-TW': '解除封鎖', 'ko-KR': '차단 해제', 'ne-NP': 'ब्लक फुकुवा',
  },
  selectUnblockBoard: {
    'zh-CN': '选择解除拉黑的板块', 'en-US': 'Unblock in which boards?', 'ja-JP': 'ブロック解除対象の掲示板を選択', 'vi-VN': 'Chọn bảng tin để bỏ chặn',
    'zh-TW': '選擇解除封鎖的看板', 'ko-KR': '차단을 해제할 게시판 선택', 'ne-NP': 'ब्लक हटाउने बोर्ड छान्नुहोस्',
  },
  unblockSuccess: {
    'zh-CN': '已解除拉黑', 'en-US': 'Block lifted', 'ja-JP': 'ブロックを解除しました', 'vi-VN': 'Đã bỏ chặn',
    'zh-TW': '已解除封鎖', 'ko-KR': '차단을 해제했습니다', 'ne-NP': 'ब्लक हटाइयो',
  },
  unblockFailedRetry: {
    'zh-CN': '解除拉黑失败，请稍后重试', 'en-US': 'Couldn’t lift the block. Please try again later', 'ja-JP': 'ブロック解除に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể bỏ chặn. Vui lòng thử lại sau',
    'zh-TW': '解除封鎖失敗，請稍後再試', 'ko-KR': '차단 해제에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'ब्लक हटाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  globalUnblockUser: {
    'zh-CN': '解除全站拉黑', 'en-US': 'Unblock everywhere', 'ja-JP': '全体ブロック解除', 'vi-VN': 'Bỏ chặn toàn bộ',
    'zh-TW': '解除全站封鎖', 'ko-KR': '전체 차단 해제', 'ne-NP': 'सबैतिरको ब्लक फुकुवा',
  },
  userNoGlobalBlock: {
    'zh-CN': '该用户没有被全站拉黑', 'en-US': 'This user isn’t blocked everywhere', 'ja-JP': '現在のユーザーには全体ブロック設定がありません', 'vi-VN': 'Người dùng này không bị chặn toàn bộ',
    'zh-TW': '這位使用者沒有被全站封鎖', 'ko-KR': '전체 차단된 사용자가 아닙니다', 'ne-NP': 'यो प्रयोगकर्तालाई सबैतिर ब्लक गरिएको छैन',
  },
  globalUnblockSuccess: {
    'zh-CN': '已解除全站拉黑', 'en-US': 'Site-wide block lifted', 'ja-JP': '全体ブロックを解除しました', 'vi-VN': 'Đã bỏ chặn toàn bộ',
    'zh-TW': '已解除全站封鎖', 'ko-KR': '전체 차단을 해제했습니다', 'ne-NP': 'सबैतिरको ब्लक हटाइयो',
  },
  globalUnblockFailedRetry: {
    'zh-CN': '解除全站拉黑失败，请稍后重试', 'en-US': 'Couldn’t lift the site-wide block. Please try again later', 'ja-JP': '全体ブロック解除に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể bỏ chặn toàn bộ. Vui lòng thử lại sau',
    'zh-TW': '解除全站封鎖失敗，請稍後再試', 'ko-KR': '전체 차단 해제에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सबैतिरको ब्लक हटाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
