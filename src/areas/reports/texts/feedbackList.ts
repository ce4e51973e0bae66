import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('feedbackListPage', {
  empty: {
    'zh-CN': '暂无反馈', 'en-US': 'You haven’t sent any feedback yet', 'ja-JP': 'フィードバックはまだありません', 'vi-VN': 'Bạn chưa gửi phản hồi nào',
    'zh-TW': '尚無意見回饋', 'ko-KR': '아직 보낸 의견이 없습니다', 'ne-NP': 'तपाईंले अहिलेसम्म सुझाव पठाउनुभएको छैन',
  },
  noContent: {
    'zh-CN': '未填写内容', 'en-US': 'No text', 'ja-JP': '本文なし', 'vi-VN': 'Không có nội dung',
    'zh-TW': '未填寫內容', 'ko-KR': '내용 없음', 'ne-NP': 'केही लेखिएको छैन',
  },
  rewardGranted: {
    'zh-CN': '已奖励 {score} 积分', 'en-US': 'Reward: {score} pt', 'ja-JP': '{score}ポイントを付与しました', 'vi-VN': 'Đã thưởng {score} điểm',
    'zh-TW': '已獎勵 {score} 點', 'ko-KR': '{score}포인트를 지급했습니다', 'ne-NP': '{score} पोइन्ट पुरस्कार दिइयो',
  },
  replyPrefix: {
    'zh-CN': '官方回复', 'en-US': 'Our reply', 'ja-JP': '運営からの返信', 'vi-VN': 'Ban quản trị trả lời',
    'zh-TW': '官方回覆', 'ko-KR': '운영팀 답변', 'ne-NP': 'हाम्रो जवाफ',
  },
})
