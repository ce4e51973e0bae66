import { defineTexts } from '@/i18n/defineTexts'

/** The workbench’s list of mutes and blocks. */
export default defineTexts('forumMod', {
  restrictsTitle: {
    'zh-CN': '限制管理', 'en-US': 'Restrictions', 'ja-JP': '制限管理', 'vi-VN': 'Quản lý hạn chế',
    'zh-TW': '限制管理', 'ko-KR': '제한 관리', 'ne-NP': 'रोकको व्यवस्थापन',
  },
  tabMute: {
    'zh-CN': '禁言中', 'en-US': 'Muted', 'ja-JP': 'ミュート中', 'vi-VN': 'Bị cấm đăng',
    'zh-TW': '禁言中', 'ko-KR': '글쓰기 제한 중', 'ne-NP': 'म्युट गरिएका',
  },
  tabBlock: {
    'zh-CN': '拉黑中', 'en-US': 'Blocked', 'ja-JP': 'ブロック中', 'vi-VN': 'Bị chặn',
    'zh-TW': '封鎖中', 'ko-KR': '차단 중', 'ne-NP': 'ब्लक गरिएका',
  },
  emptyMute: {
    'zh-CN': '暂无禁言', 'en-US': 'Nobody is muted', 'ja-JP': 'ミュート中のユーザーはいません', 'vi-VN': 'Không có ai bị cấm đăng',
    'zh-TW': '目前沒有禁言', 'ko-KR': '글쓰기가 제한된 사용자가 없습니다', 'ne-NP': 'कसैलाई म्युट गरिएको छैन',
  },
  emptyBlock: {
    'zh-CN': '暂无拉黑', 'en-US': 'Nobody is blocked', 'ja-JP': 'ブロック中のユーザーはいません', 'vi-VN': 'Không có ai bị chặn',
    'zh-TW': '目前沒有封鎖', 'ko-KR': '차단된 사용자가 없습니다', 'ne-NP': 'कसैलाई ब्लक गरिएको छैन',
  },
  scopeGlobal: {
    'zh-CN': '全站', 'en-US': 'Whole site', 'ja-JP': 'サイト全体', 'vi-VN': 'Toàn bộ diễn đàn',
    'zh-TW': '全站', 'ko-KR': '전체', 'ne-NP': 'पूरै फोरम',
  },
  active: {
    'zh-CN': '生效中', 'en-US': 'In force', 'ja-JP': '適用中', 'vi-VN': 'Đang áp dụng',
    'zh-TW': '生效中', 'ko-KR': '적용 중', 'ne-NP': 'लागू छ',
  },
  expired: {
    'zh-CN': '已过期', 'en-US': 'Expired', 'ja-JP': '期限切れ', 'vi-VN': 'Đã hết hạn',
    'zh-TW': '已到期', 'ko-KR': '만료됨', 'ne-NP': 'म्याद सकियो',
  },
  metaUntil: {
    'zh-CN': '期限', 'en-US': 'Until', 'ja-JP': '期限', 'vi-VN': 'Thời hạn',
    'zh-TW': '期限', 'ko-KR': '기한', 'ne-NP': 'म्याद',
  },
  infinite: {
    'zh-CN': '无期限', 'en-US': 'No end', 'ja-JP': '無期限', 'vi-VN': 'Vô thời hạn',
    'zh-TW': '無期限', 'ko-KR': '무기한', 'ne-NP': 'अनिश्चितकाल',
  },
  metaReason: {
    'zh-CN': '理由', 'en-US': 'Reason', 'ja-JP': '理由', 'vi-VN': 'Lý do',
    'zh-TW': '理由', 'ko-KR': '사유', 'ne-NP': 'कारण',
  },
  metaSet: {
    'zh-CN': '设置', 'en-US': 'Set by', 'ja-JP': '設定', 'vi-VN': 'Người đặt',
    'zh-TW': '設定', 'ko-KR': '설정', 'ne-NP': 'लगाउने',
  },
  unmute: {
    'zh-CN': '解除禁言', 'en-US': 'Unmute', 'ja-JP': 'ミュート解除', 'vi-VN': 'Gỡ cấm đăng',
    'zh-TW': '解除禁言', 'ko-KR': '글쓰기 제한 해제', 'ne-NP': 'म्युट हटाउनुहोस्',
  },
  unblock: {
    'zh-CN': '解除拉黑', 'en-US': 'Unblock', 'ja-JP': 'ブロック解除', 'vi-VN': 'Bỏ chặn',
    'zh-TW': '解除封鎖', 'ko-KR': '차단 해제', 'ne-NP': 'ब्लक हटाउनुहोस्',
  },
  confirmTitle: {
    'zh-CN': '确认', 'en-US': 'Confirm', 'ja-JP': '確認', 'vi-VN': 'Xác nhận',
    'zh-TW': '確認', 'ko-KR': '확인', 'ne-NP': 'पुष्टि',
  },
  confirmUnrestrict: {
    'zh-CN': '确认解除该限制吗？', 'en-US': 'Lift this restriction?', 'ja-JP': 'この制限を解除しますか？', 'vi-VN': 'Gỡ hạn chế này?',
    'zh-TW': '確定要解除這項限制嗎？', 'ko-KR': '이 제한을 해제하시겠습니까?', 'ne-NP': 'यो रोक हटाउने हो?',
  },
  unrestricted: {
    'zh-CN': '已解除', 'en-US': 'Lifted', 'ja-JP': '解除しました', 'vi-VN': 'Đã gỡ',
    'zh-TW': '已解除', 'ko-KR': '해제했습니다', 'ne-NP': 'हटाइयो',
  },
})
