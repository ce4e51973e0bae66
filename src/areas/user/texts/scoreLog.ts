import { defineTexts } from '@/i18n/defineTexts'

/** The points log, and the reasons for a change. */
export default defineTexts('user', {
  pointsHint: {
    'zh-CN': '商城下单可使用积分抵扣', 'en-US': 'You can use points on orders in the mall', 'ja-JP': 'ポイントはモールでのお買い物に使えます', 'vi-VN': 'Bạn có thể dùng điểm khi mua sắm',
    'zh-TW': '在商城下單可使用點數折抵', 'ko-KR': '쇼핑에서 주문할 때 포인트를 사용할 수 있습니다', 'ne-NP': 'पसलमा अर्डर गर्दा पोइन्ट प्रयोग गर्न सकिन्छ',
  },
  balanceAfter: {
    'zh-CN': '余额', 'en-US': 'Balance', 'ja-JP': '残高', 'vi-VN': 'Số dư',
    'zh-TW': '餘額', 'ko-KR': '잔액', 'ne-NP': 'बाँकी',
  },
  scoreLogEmpty: {
    'zh-CN': '暂无积分变动', 'en-US': 'No changes yet', 'ja-JP': '履歴はまだありません', 'vi-VN': 'Chưa có thay đổi',
    'zh-TW': '尚無點數異動', 'ko-KR': '아직 내역이 없습니다', 'ne-NP': 'अहिलेसम्म कुनै परिवर्तन छैन',
  },
  scoreLogEmptyHint: {
    'zh-CN': '签到、发帖、实名认证等都可以获得积分', 'en-US': 'Earn points by checking in, posting, or verifying your identity', 'ja-JP': 'チェックイン、投稿、本人確認などでポイントがたまります', 'vi-VN': 'Điểm danh, đăng bài hoặc xác minh danh tính để nhận điểm',
    'zh-TW': '簽到、發文、實名認證等都能獲得點數', 'ko-KR': '출석 체크, 글쓰기, 본인 인증 등으로 포인트를 받을 수 있습니다', 'ne-NP': 'चेक-इन, पोस्ट वा पहिचान प्रमाणित गरेर पोइन्ट कमाउनुहोस्',
  },
  scoreReasonGenericReward: {
    'zh-CN': '积分奖励', 'en-US': 'Points earned', 'ja-JP': 'ポイント獲得', 'vi-VN': 'Điểm thưởng',
    'zh-TW': '點數獎勵', 'ko-KR': '포인트 적립', 'ne-NP': 'पोइन्ट प्राप्त',
  },
  scoreReasonGenericDeduction: {
    'zh-CN': '积分扣减', 'en-US': 'Points deducted', 'ja-JP': 'ポイント減算', 'vi-VN': 'Trừ điểm',
    'zh-TW': '點數扣除', 'ko-KR': '포인트 차감', 'ne-NP': 'पोइन्ट कटौती',
  },
  scoreReasonRegister: {
    'zh-CN': '新用户注册奖励', 'en-US': 'Sign-up reward', 'ja-JP': '新規登録ボーナス', 'vi-VN': 'Thưởng đăng ký mới',
    'zh-TW': '新使用者註冊獎勵', 'ko-KR': '가입 보상', 'ne-NP': 'नयाँ दर्ताको पुरस्कार',
  },
  scoreReasonInviteeBonus: {
    'zh-CN': '填写邀请码奖励', 'en-US': 'Reward for entering an invitation code', 'ja-JP': '招待コード入力ボーナス', 'vi-VN': 'Thưởng nhập mã mời',
    'zh-TW': '填寫邀請碼獎勵', 'ko-KR': '초대 코드 입력 보상', 'ne-NP': 'निमन्त्रणा कोड हालेको पुरस्कार',
  },
  scoreReasonInviteSuccess: {
    'zh-CN': '邀请好友奖励', 'en-US': 'Reward for inviting a friend', 'ja-JP': '友だち招待ボーナス', 'vi-VN': 'Thưởng mời bạn bè',
    'zh-TW': '邀請好友獎勵', 'ko-KR': '친구 초대 보상', 'ne-NP': 'साथी बोलाएको पुरस्कार',
  },
  scoreReasonChannelDirect: {
    'zh-CN': '渠道直接邀请奖励', 'en-US': 'Partner reward: direct invitation', 'ja-JP': 'パートナー直接招待ボーナス', 'vi-VN': 'Thưởng đối tác: mời trực tiếp',
    'zh-TW': '合作夥伴直接邀請獎勵', 'ko-KR': '파트너 직접 초대 보상', 'ne-NP': 'साझेदार पुरस्कार: सिधा निमन्त्रणा',
  },
  scoreReasonChannelIndirect: {
    'zh-CN': '渠道二级邀请奖励', 'en-US': 'Partner reward: second-level invitation', 'ja-JP': 'パートナー2次招待ボーナス', 'vi-VN': 'Thưởng đối tác: mời cấp hai',
    'zh-TW': '合作夥伴第二層邀請獎勵', 'ko-KR': '파트너 2단계 초대 보상', 'ne-NP': 'साझेदार पुरस्कार: दोस्रो तहको निमन्त्रणा',
  },
  scoreReasonRealnameVerify: {
    'zh-CN': '实名认证奖励', 'en-US': 'Identity verification reward', 'ja-JP': '本人確認ボーナス', 'vi-VN': 'Thưởng xác minh danh tính',
    'zh-TW': '實名認證獎勵', 'ko-KR': '본인 인증 보상', 'ne-NP': 'पहिचान प्रमाणित गरेको पुरस्कार',
  },
  scoreReasonPostSubmit: {
    'zh-CN': '发布帖子奖励', 'en-US': 'Reward for a post', 'ja-JP': '投稿ボーナス', 'vi-VN': 'Thưởng đăng bài',
    'zh-TW': '發文獎勵', 'ko-KR': '글 작성 보상', 'ne-NP': 'पोस्ट गरेको पुरस्कार',
  },
  scoreReasonCommentSubmit: {
    'zh-CN': '发表评论奖励', 'en-US': 'Reward for a comment', 'ja-JP': 'コメントボーナス', 'vi-VN': 'Thưởng bình luận',
    'zh-TW': '留言獎勵', 'ko-KR': '댓글 작성 보상', 'ne-NP': 'कमेन्ट गरेको पुरस्कार',
  },
  scoreReasonPostSubmitReversal: {
    'zh-CN': '删除帖子，追回发帖奖励', 'en-US': 'Post deleted, reward taken back', 'ja-JP': '投稿の削除によるボーナス取消', 'vi-VN': 'Thu hồi thưởng do xóa bài viết',
    'zh-TW': '刪除貼文，收回發文獎勵', 'ko-KR': '글 삭제로 보상 회수', 'ne-NP': 'पोस्ट मेटिएकाले पुरस्कार फिर्ता लिइयो',
  },
  scoreReasonCommentSubmitReversal: {
    'zh-CN': '删除评论，追回评论奖励', 'en-US': 'Comment deleted, reward taken back', 'ja-JP': 'コメントの削除によるボーナス取消', 'vi-VN': 'Thu hồi thưởng do xóa bình luận',
    'zh-TW': '刪除留言，收回留言獎勵', 'ko-KR': '댓글 삭제로 보상 회수', 'ne-NP': 'कमेन्ट मेटिएकाले पुरस्कार फिर्ता लिइयो',
  },
  scoreReasonSigninDay1: {
    'zh-CN': '每日签到奖励', 'en-US': 'Daily check-in reward', 'ja-JP': '毎日チェックインボーナス', 'vi-VN': 'Thưởng điểm danh hằng ngày',
    'zh-TW': '每日簽到獎勵', 'ko-KR': '매일 출석 보상', 'ne-NP': 'दैनिक चेक-इनको पुरस्कार',
  },
  scoreReasonSigninDay7: {
    'zh-CN': '连续签到 7 天奖励', 'en-US': '7-day check-in streak reward', 'ja-JP': '7日連続チェックインボーナス', 'vi-VN': 'Thưởng điểm danh 7 ngày liên tiếp',
    'zh-TW': '連續簽到 7 天獎勵', 'ko-KR': '7일 연속 출석 보상', 'ne-NP': 'लगातार 7 दिन चेक-इनको पुरस्कार',
  },
  scoreReasonSigninDay30: {
    'zh-CN': '连续签到 30 天奖励', 'en-US': '30-day check-in streak reward', 'ja-JP': '30日連続チェックインボーナス', 'vi-VN': 'Thưởng điểm danh 30 ngày liên tiếp',
    'zh-TW': '連續簽到 30 天獎勵', 'ko-KR': '30일 연속 출석 보상', 'ne-NP': 'लगातार 30 दिन चेक-इनको पुरस्कार',
  },
  scoreReasonSigninDay100: {
    'zh-CN': '连续签到 100 天奖励', 'en-US': '100-day check-in streak reward', 'ja-JP': '100日連続チェックインボーナス', 'vi-VN': 'Thưởng điểm danh 100 ngày liên tiếp',
    'zh-TW': '連續簽到 100 天獎勵', 'ko-KR': '100일 연속 출석 보상', 'ne-NP': 'लगातार 100 दिन चेक-इनको पुरस्कार',
  },
  scoreReasonPostFeatured: {
    'zh-CN': '精选帖子奖励', 'en-US': 'Reward for a featured post', 'ja-JP': '注目投稿ボーナス', 'vi-VN': 'Thưởng bài viết nổi bật',
    'zh-TW': '精選貼文獎勵', 'ko-KR': '추천 글 보상', 'ne-NP': 'विशेष पोस्टको पुरस्कार',
  },
  scoreReasonPostBanner: {
    'zh-CN': '首页推荐奖励', 'en-US': 'Reward for a post on the home page', 'ja-JP': 'ホーム掲載ボーナス', 'vi-VN': 'Thưởng bài viết lên trang chủ',
    'zh-TW': '首頁推薦獎勵', 'ko-KR': '홈 추천 보상', 'ne-NP': 'होममा पोस्ट देखिएको पुरस्कार',
  },
  scoreReasonModeratorPin: {
    'zh-CN': '帖子置顶奖励', 'en-US': 'Reward for a pinned post', 'ja-JP': '固定投稿ボーナス', 'vi-VN': 'Thưởng bài viết được ghim',
    'zh-TW': '貼文置頂獎勵', 'ko-KR': '고정 글 보상', 'ne-NP': 'पोस्ट पिन भएको पुरस्कार',
  },
  scoreReasonReportValid: {
    'zh-CN': '有效举报奖励', 'en-US': 'Reward for a valid report', 'ja-JP': '有効な通報のボーナス', 'vi-VN': 'Thưởng báo cáo hợp lệ',
    'zh-TW': '有效檢舉獎勵', 'ko-KR': '유효한 신고 보상', 'ne-NP': 'सही रिपोर्टको पुरस्कार',
  },
  scoreReasonFeedbackReward: {
    'zh-CN': '意见反馈奖励', 'en-US': 'Feedback reward', 'ja-JP': 'フィードバックボーナス', 'vi-VN': 'Thưởng phản hồi',
    'zh-TW': '意見回饋獎勵', 'ko-KR': '의견 보상', 'ne-NP': 'सुझावको पुरस्कार',
  },
  scoreReasonActivityWin: {
    'zh-CN': '活动奖励', 'en-US': 'Campaign reward', 'ja-JP': 'キャンペーン特典', 'vi-VN': 'Thưởng chương trình',
    'zh-TW': '活動獎勵', 'ko-KR': '이벤트 보상', 'ne-NP': 'अभियानको पुरस्कार',
  },
  scoreReasonAdminAdjustment: {
    'zh-CN': '管理员调整积分', 'en-US': 'Adjusted by an administrator', 'ja-JP': '運営によるポイント調整', 'vi-VN': 'Ban quản trị điều chỉnh điểm',
    'zh-TW': '管理員調整點數', 'ko-KR': '관리자 포인트 조정', 'ne-NP': 'व्यवस्थापकले पोइन्ट मिलाएको',
  },
  scoreReasonGroupOrderDeduct: {
    'zh-CN': '拼团订单积分抵扣', 'en-US': 'Used on a group deal', 'ja-JP': '共同購入でポイント利用', 'vi-VN': 'Dùng điểm cho đơn mua chung',
    'zh-TW': '團購訂單點數折抵', 'ko-KR': '공동구매에 포인트 사용', 'ne-NP': 'समूह खरिदमा प्रयोग',
  },
  scoreReasonOrderDeduct: {
    'zh-CN': '订单积分抵扣', 'en-US': 'Used on an order', 'ja-JP': '注文でポイント利用', 'vi-VN': 'Dùng điểm cho đơn hàng',
    'zh-TW': '訂單點數折抵', 'ko-KR': '주문에 포인트 사용', 'ne-NP': 'अर्डरमा प्रयोग',
  },
  scoreReasonAfterSaleRefund: {
    'zh-CN': '售后退款退还积分', 'en-US': 'Returned with a refund', 'ja-JP': '返金によるポイント返還', 'vi-VN': 'Hoàn điểm khi hoàn tiền',
    'zh-TW': '退款退還點數', 'ko-KR': '환불로 포인트 반환', 'ne-NP': 'रिफन्डसँगै पोइन्ट फिर्ता',
  },
  scoreReasonOrderRefund: {
    'zh-CN': '订单取消退还积分', 'en-US': 'Returned for a canceled order', 'ja-JP': '注文キャンセルによるポイント返還', 'vi-VN': 'Hoàn điểm do hủy đơn hàng',
    'zh-TW': '訂單取消退還點數', 'ko-KR': '주문 취소로 포인트 반환', 'ne-NP': 'अर्डर रद्द भएकाले पोइन्ट फिर्ता',
  },
  scoreReasonCheckinMakeup: {
    'zh-CN': '补签消耗积分', 'en-US': 'Used for a missed check-in', 'ja-JP': '過去分のチェックインに利用', 'vi-VN': 'Dùng điểm để điểm danh bù',
    'zh-TW': '補簽消耗點數', 'ko-KR': '놓친 출석 보충에 사용', 'ne-NP': 'छुटेको चेक-इनमा प्रयोग',
  },
})
