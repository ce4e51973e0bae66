import { defineTexts } from '@/i18n/defineTexts'

/** What the cards and sheets of the centre and the workbench share. */
export default defineTexts('managementPage', {
  fallbackUser: {
    'zh-CN': '用户', 'en-US': 'User', 'ja-JP': 'ユーザー', 'vi-VN': 'Người dùng',
    'zh-TW': '使用者', 'ko-KR': '사용자', 'ne-NP': 'प्रयोगकर्ता',
  },
  approve: {
    'zh-CN': '通过', 'en-US': 'Approve', 'ja-JP': '承認', 'vi-VN': 'Duyệt',
    'zh-TW': '通過', 'ko-KR': '승인', 'ne-NP': 'स्वीकार',
  },
  reject: {
    'zh-CN': '拒绝', 'en-US': 'Reject', 'ja-JP': '却下', 'vi-VN': 'Từ chối',
    'zh-TW': '拒絕', 'ko-KR': '반려', 'ne-NP': 'अस्वीकार',
  },
  processing: {
    'zh-CN': '处理中...', 'en-US': 'Working...', 'ja-JP': '処理中...', 'vi-VN': 'Đang xử lý...',
    'zh-TW': '處理中...', 'ko-KR': '처리 중...', 'ne-NP': 'प्रक्रियामा...',
  },
  submitting: {
    'zh-CN': '提交中...', 'en-US': 'Sending...', 'ja-JP': '送信中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '送出中...', 'ko-KR': '전송 중...', 'ne-NP': 'पठाउँदै...',
  },
  cancel: {
    'zh-CN': '取消', 'en-US': 'Cancel', 'ja-JP': 'キャンセル', 'vi-VN': 'Hủy',
    'zh-TW': '取消', 'ko-KR': '취소', 'ne-NP': 'रद्द',
  },
  confirm: {
    'zh-CN': '确认', 'en-US': 'Confirm', 'ja-JP': '確認', 'vi-VN': 'Xác nhận',
    'zh-TW': '確認', 'ko-KR': '확인', 'ne-NP': 'पुष्टि',
  },
  targetObjectLabel: {
    'zh-CN': '对象：', 'en-US': 'User: ', 'ja-JP': '対象：', 'vi-VN': 'Đối tượng: ',
    'zh-TW': '對象：', 'ko-KR': '대상: ', 'ne-NP': 'प्रयोगकर्ता: ',
  },
  targetBoardsLabel: {
    'zh-CN': '对象板块：', 'en-US': 'Boards: ', 'ja-JP': '対象掲示板：', 'vi-VN': 'Bảng tin: ',
    'zh-TW': '對象看板：', 'ko-KR': '대상 게시판: ', 'ne-NP': 'बोर्ड: ',
  },
  nameSeparator: {
    'zh-CN': '、', 'en-US': ', ', 'ja-JP': '、', 'vi-VN': ', ',
    'zh-TW': '、', 'ko-KR': ', ', 'ne-NP': ', ',
  },
  enterPlaceholder: {
    'zh-CN': '请输入', 'en-US': 'Type here', 'ja-JP': '入力してください', 'vi-VN': 'Nhập nội dung',
    'zh-TW': '請輸入', 'ko-KR': '입력해 주세요', 'ne-NP': 'यहाँ लेख्नुहोस्',
  },
  muteDurationLabel: {
    'zh-CN': '禁言时长：', 'en-US': 'Mute for:', 'ja-JP': 'ミュート期間：', 'vi-VN': 'Thời hạn cấm đăng:',
    'zh-TW': '禁言時間：', 'ko-KR': '글쓰기 제한 기간:', 'ne-NP': 'म्युट अवधि:',
  },
  selectMuteDuration: {
    'zh-CN': '请选择禁言时长', 'en-US': 'Choose how long the mute lasts', 'ja-JP': 'ミュート期間を選択してください', 'vi-VN': 'Vui lòng chọn thời hạn cấm đăng',
    'zh-TW': '請選擇禁言時間', 'ko-KR': '글쓰기 제한 기간을 선택해 주세요', 'ne-NP': 'म्युट अवधि छान्नुहोस्',
  },
  warningContentLabel: {
    'zh-CN': '警告内容：', 'en-US': 'Warning:', 'ja-JP': '警告内容：', 'vi-VN': 'Nội dung cảnh cáo:',
    'zh-TW': '警告內容：', 'ko-KR': '경고 내용:', 'ne-NP': 'चेतावनी:',
  },
  boardNotFound: {
    'zh-CN': '未找到板块信息', 'en-US': 'Board not found', 'ja-JP': '掲示板情報が見つかりません', 'vi-VN': 'Không tìm thấy bảng tin',
    'zh-TW': '找不到看板資訊', 'ko-KR': '게시판 정보를 찾을 수 없습니다', 'ne-NP': 'बोर्ड भेटिएन',
  },
  postNotFound: {
    'zh-CN': '未找到帖子信息', 'en-US': 'Post not found', 'ja-JP': '投稿情報が見つかりません', 'vi-VN': 'Không tìm thấy bài viết',
    'zh-TW': '找不到貼文資訊', 'ko-KR': '글 정보를 찾을 수 없습니다', 'ne-NP': 'पोस्ट भेटिएन',
  },
  duration1Day: {
    'zh-CN': '1天', 'en-US': '1 day', 'ja-JP': '1日', 'vi-VN': '1 ngày',
    'zh-TW': '1 天', 'ko-KR': '1일', 'ne-NP': '1 दिन',
  },
  duration3Days: {
    'zh-CN': '3天', 'en-US': '3 days', 'ja-JP': '3日', 'vi-VN': '3 ngày',
    'zh-TW': '3 天', 'ko-KR': '3일', 'ne-NP': '3 दिन',
  },
  duration7Days: {
    'zh-CN': '7天', 'en-US': '7 days', 'ja-JP': '7日', 'vi-VN': '7 ngày',
    'zh-TW': '7 天', 'ko-KR': '7일', 'ne-NP': '7 दिन',
  },
  duration30Days: {
    'zh-CN': '30天', 'en-US': '30 days', 'ja-JP': '30日', 'vi-VN': '30 ngày',
    'zh-TW': '30 天', 'ko-KR': '30일', 'ne-NP': '30 दिन',
  },
  durationPermanent: {
    'zh-CN': '永久', 'en-US': 'No end', 'ja-JP': '無期限', 'vi-VN': 'Vô thời hạn',
    'zh-TW': '永久', 'ko-KR': '무기한', 'ne-NP': 'अनिश्चितकाल',
  },
})
