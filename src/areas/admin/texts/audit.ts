import { defineTexts } from '@/i18n/defineTexts'

/** Posts that wait for review, and the boards’ review mode. */
export default defineTexts('managementPage', {
  auditModeSetting: {
    'zh-CN': '审核模式设置', 'en-US': 'Review mode', 'ja-JP': '審査モード設定', 'vi-VN': 'Chế độ duyệt bài',
    'zh-TW': '審核模式設定', 'ko-KR': '심사 모드 설정', 'ne-NP': 'जाँच मोडको सेटिङ',
  },
  pendingAuditPosts: {
    'zh-CN': '待审核帖子', 'en-US': 'Posts to review', 'ja-JP': '審査待ちの投稿', 'vi-VN': 'Bài chờ duyệt',
    'zh-TW': '待審核貼文', 'ko-KR': '심사 대기 글', 'ne-NP': 'जाँच्न बाँकी पोस्ट',
  },
  allBoards: {
    'zh-CN': '全部板块', 'en-US': 'All boards', 'ja-JP': 'すべての掲示板', 'vi-VN': 'Tất cả bảng tin',
    'zh-TW': '全部看板', 'ko-KR': '모든 게시판', 'ne-NP': 'सबै बोर्ड',
  },
  selectAuditBoard: {
    'zh-CN': '选择要审核的板块', 'en-US': 'Choose a board to review', 'ja-JP': '審査対象の掲示板を選択', 'vi-VN': 'Chọn bảng tin cần duyệt',
    'zh-TW': '選擇要審核的看板', 'ko-KR': '심사할 게시판 선택', 'ne-NP': 'जाँच्ने बोर्ड छान्नुहोस्',
  },
  noPendingPosts: {
    'zh-CN': '暂无待审核', 'en-US': 'No posts are waiting for review', 'ja-JP': '審査待ちの投稿はありません', 'vi-VN': 'Không có bài nào chờ duyệt',
    'zh-TW': '目前沒有待審核的貼文', 'ko-KR': '심사 대기 중인 글이 없습니다', 'ne-NP': 'जाँच्न बाँकी पोस्ट छैन',
  },
  unknownBoard: {
    'zh-CN': '未知板块', 'en-US': 'Unknown board', 'ja-JP': '不明な掲示板', 'vi-VN': 'Không rõ bảng tin',
    'zh-TW': '未知看板', 'ko-KR': '알 수 없는 게시판', 'ne-NP': 'अज्ञात बोर्ड',
  },
  fullText: {
    'zh-CN': '全文', 'en-US': 'Read all', 'ja-JP': '全文', 'vi-VN': 'Xem hết',
    'zh-TW': '全文', 'ko-KR': '전체 보기', 'ne-NP': 'पूरा पढ्नुहोस्',
  },
  pendingPostLoadFailed: {
    'zh-CN': '待审核帖子加载失败，请稍后重试', 'en-US': 'Couldn’t load the waiting posts. Try again later', 'ja-JP': '審査待ちの投稿の読み込みに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không tải được bài chờ duyệt. Vui lòng thử lại sau',
    'zh-TW': '無法載入待審核貼文，請稍後再試', 'ko-KR': '심사 대기 글을 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'जाँच्न बाँकी पोस्ट लोड भएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  confirmAuditApproveTitle: {
    'zh-CN': '确认通过', 'en-US': 'Approve post', 'ja-JP': '承認の確認', 'vi-VN': 'Xác nhận duyệt',
    'zh-TW': '確認通過', 'ko-KR': '승인 확인', 'ne-NP': 'स्वीकृतिको पुष्टि',
  },
  confirmAuditApproveContent: {
    'zh-CN': '确认通过该帖子吗？', 'en-US': 'Approve this post?', 'ja-JP': 'この投稿を承認しますか？', 'vi-VN': 'Duyệt bài viết này?',
    'zh-TW': '確定要通過這則貼文嗎？', 'ko-KR': '이 글을 승인하시겠습니까?', 'ne-NP': 'यो पोस्ट स्वीकृत गर्ने हो?',
  },
  confirmAuditRejectTitle: {
    'zh-CN': '确认拒绝', 'en-US': 'Reject post', 'ja-JP': '却下の確認', 'vi-VN': 'Xác nhận từ chối',
    'zh-TW': '確認拒絕', 'ko-KR': '반려 확인', 'ne-NP': 'अस्वीकृतिको पुष्टि',
  },
  confirmAuditRejectContent: {
    'zh-CN': '确认拒绝该帖子吗？', 'en-US': 'Reject this post?', 'ja-JP': 'この投稿を却下しますか？', 'vi-VN': 'Từ chối bài viết này?',
    'zh-TW': '確定要拒絕這則貼文嗎？', 'ko-KR': '이 글을 반려하시겠습니까?', 'ne-NP': 'यो पोस्ट अस्वीकृत गर्ने हो?',
  },
  auditApproved: {
    'zh-CN': '审核通过', 'en-US': 'Post approved', 'ja-JP': '審査承認', 'vi-VN': 'Đã duyệt bài',
    'zh-TW': '審核通過', 'ko-KR': '심사 승인', 'ne-NP': 'पोस्ट स्वीकृत भयो',
  },
  auditRejectedShort: {
    'zh-CN': '已拒绝', 'en-US': 'Rejected', 'ja-JP': '却下済み', 'vi-VN': 'Đã từ chối',
    'zh-TW': '已拒絕', 'ko-KR': '반려했습니다', 'ne-NP': 'अस्वीकृत भयो',
  },
  auditFailedRetry: {
    'zh-CN': '审核失败，请稍后重试', 'en-US': 'Couldn’t send the decision. Try again later', 'ja-JP': '審査に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không gửi được kết quả duyệt. Vui lòng thử lại sau',
    'zh-TW': '審核失敗，請稍後再試', 'ko-KR': '심사에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'निर्णय पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  auditModeEnabled: {
    'zh-CN': '审核模式已开启', 'en-US': 'Review mode is on', 'ja-JP': '審査モードはオンです', 'vi-VN': 'Đã bật chế độ duyệt bài',
    'zh-TW': '審核模式已開啟', 'ko-KR': '심사 모드를 켰습니다', 'ne-NP': 'जाँच मोड खुला छ',
  },
  auditModeDisabled: {
    'zh-CN': '审核模式已关闭', 'en-US': 'Review mode is off', 'ja-JP': '審査モードはオフです', 'vi-VN': 'Đã tắt chế độ duyệt bài',
    'zh-TW': '審核模式已關閉', 'ko-KR': '심사 모드를 껐습니다', 'ne-NP': 'जाँच मोड बन्द छ',
  },
  auditSettingFailed: {
    'zh-CN': '审核模式设置失败，请稍后重试', 'en-US': 'Couldn’t change the review mode. Try again later', 'ja-JP': '審査モード設定に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không đổi được chế độ duyệt bài. Vui lòng thử lại sau',
    'zh-TW': '審核模式設定失敗，請稍後再試', 'ko-KR': '심사 모드 설정에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'जाँच मोड बदल्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
