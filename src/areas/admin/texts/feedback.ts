import { defineTexts } from '@/i18n/defineTexts'

/** Feedback from users, and the answers to it. */
export default defineTexts('managementPage', {
  feedbackTabPending: {
    'zh-CN': '待处理', 'en-US': 'Waiting', 'ja-JP': '未対応', 'vi-VN': 'Chờ xử lý',
    'zh-TW': '待處理', 'ko-KR': '미처리', 'ne-NP': 'बाँकी',
  },
  feedbackTabProcessed: {
    'zh-CN': '已处理', 'en-US': 'Answered', 'ja-JP': '対応済み', 'vi-VN': 'Đã xử lý',
    'zh-TW': '已處理', 'ko-KR': '처리 완료', 'ne-NP': 'जवाफ दिइएका',
  },
  feedbackManagementTitle: {
    'zh-CN': '意见反馈', 'en-US': 'Feedback', 'ja-JP': 'フィードバック', 'vi-VN': 'Phản hồi',
    'zh-TW': '意見回饋', 'ko-KR': '의견', 'ne-NP': 'सुझाव',
  },
  feedbackCount: {
    'zh-CN': '共{count}条', 'en-US': '{count} in all', 'ja-JP': '全{count}件', 'vi-VN': 'Tổng {count}',
    'zh-TW': '共 {count} 則', 'ko-KR': '총 {count}건', 'ne-NP': 'जम्मा {count}',
  },
  feedbackRewardLimitNote: {
    'zh-CN': '奖励上限 {max} 积分', 'en-US': 'Reward up to {max} points', 'ja-JP': '付与上限 {max}ポイント', 'vi-VN': 'Thưởng tối đa {max} điểm',
    'zh-TW': '獎勵上限 {max} 點', 'ko-KR': '최대 {max}포인트 지급', 'ne-NP': 'बढीमा {max} पोइन्ट पुरस्कार',
  },
  noPendingFeedback: {
    'zh-CN': '暂无待处理反馈', 'en-US': 'No feedback is waiting', 'ja-JP': '未対応のフィードバックはありません', 'vi-VN': 'Không có phản hồi chờ xử lý',
    'zh-TW': '沒有待處理的意見', 'ko-KR': '미처리 의견이 없습니다', 'ne-NP': 'जवाफ दिन बाँकी सुझाव छैन',
  },
  noProcessedFeedback: {
    'zh-CN': '暂无已处理反馈', 'en-US': 'No feedback has been answered', 'ja-JP': '対応済みのフィードバックはありません', 'vi-VN': 'Chưa có phản hồi đã xử lý',
    'zh-TW': '沒有已處理的意見', 'ko-KR': '처리한 의견이 없습니다', 'ne-NP': 'जवाफ दिइएको सुझाव छैन',
  },
  feedbackListLoadFailed: {
    'zh-CN': '意见反馈加载失败，请稍后重试', 'en-US': 'Couldn’t load the feedback. Please try again later', 'ja-JP': 'フィードバックの読み込みに失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể tải phản hồi. Vui lòng thử lại sau',
    'zh-TW': '意見回饋載入失敗，請稍後再試', 'ko-KR': '의견 불러오기에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सुझाव लोड गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  feedbackPending: {
    'zh-CN': '待处理', 'en-US': 'Waiting', 'ja-JP': '未対応', 'vi-VN': 'Chờ xử lý',
    'zh-TW': '待處理', 'ko-KR': '미처리', 'ne-NP': 'बाँकी',
  },
  feedbackProcessed: {
    'zh-CN': '已处理', 'en-US': 'Answered', 'ja-JP': '対応済み', 'vi-VN': 'Đã xử lý',
    'zh-TW': '已處理', 'ko-KR': '처리 완료', 'ne-NP': 'जवाफ दिइयो',
  },
  feedbackNoContent: {
    'zh-CN': '未填写反馈内容', 'en-US': 'No text', 'ja-JP': '内容は未記入です', 'vi-VN': 'Không có nội dung',
    'zh-TW': '未填寫意見內容', 'ko-KR': '내용이 없습니다', 'ne-NP': 'केही लेखिएको छैन',
  },
  feedbackContactLabel: {
    'zh-CN': '联系方式：', 'en-US': 'Contact: ', 'ja-JP': '連絡先：', 'vi-VN': 'Liên hệ: ',
    'zh-TW': '聯絡方式：', 'ko-KR': '연락처: ', 'ne-NP': 'सम्पर्क: ',
  },
  feedbackReceiptLabel: {
    'zh-CN': '处理回执', 'en-US': 'Reply', 'ja-JP': '返信内容', 'vi-VN': 'Nội dung trả lời',
    'zh-TW': '處理回覆', 'ko-KR': '답변', 'ne-NP': 'जवाफ',
  },
  feedbackReceiptPlaceholder: {
    'zh-CN': '请填写回复用户的处理结果', 'en-US': 'Write what the user should be told', 'ja-JP': 'ユーザーへの返信を入力してください', 'vi-VN': 'Nhập kết quả xử lý để trả lời người dùng',
    'zh-TW': '請填寫回覆使用者的處理結果', 'ko-KR': '사용자에게 보낼 처리 결과를 입력해 주세요', 'ne-NP': 'प्रयोगकर्तालाई पठाउने जवाफ लेख्नुहोस्',
  },
  feedbackReceiptRequired: {
    'zh-CN': '请填写处理回执', 'en-US': 'Please write a reply', 'ja-JP': '返信内容を入力してください', 'vi-VN': 'Vui lòng nhập nội dung trả lời',
    'zh-TW': '請填寫處理回覆', 'ko-KR': '답변을 입력해 주세요', 'ne-NP': 'जवाफ लेख्नुहोस्',
  },
  processFeedbackButton: {
    'zh-CN': '处理反馈', 'en-US': 'Answer', 'ja-JP': '対応する', 'vi-VN': 'Xử lý phản hồi',
    'zh-TW': '處理意見', 'ko-KR': '처리하기', 'ne-NP': 'जवाफ दिनुहोस्',
  },
  processFeedbackTitle: {
    'zh-CN': '处理意见反馈', 'en-US': 'Answer feedback', 'ja-JP': 'フィードバックへの対応', 'vi-VN': 'Xử lý phản hồi',
    'zh-TW': '處理意見回饋', 'ko-KR': '의견 처리', 'ne-NP': 'सुझावको जवाफ',
  },
  feedbackRewardLabel: {
    'zh-CN': '奖励积分', 'en-US': 'Reward points', 'ja-JP': '付与ポイント', 'vi-VN': 'Điểm thưởng',
    'zh-TW': '獎勵點數', 'ko-KR': '지급 포인트', 'ne-NP': 'पुरस्कार पोइन्ट',
  },
  feedbackRewardHelp: {
    'zh-CN': '默认 0；处理后不可修改或重复发放', 'en-US': '0 by default. It can’t be changed or given again later', 'ja-JP': '初期値は0です。対応後の変更や再付与はできません', 'vi-VN': 'Mặc định là 0. Sau khi xử lý không thể sửa hay thưởng lại',
    'zh-TW': '預設 0；處理後不可修改或重複發放', 'ko-KR': '기본값은 0이며, 처리 후에는 수정하거나 다시 지급할 수 없습니다', 'ne-NP': 'सुरुमा 0 हुन्छ। पछि बदल्न वा फेरि दिन मिल्दैन',
  },
  feedbackRewardRange: {
    'zh-CN': '可填写 0–{max} 的整数', 'en-US': 'A whole number from 0 to {max}', 'ja-JP': '0〜{max}の整数', 'vi-VN': 'Số nguyên từ 0 đến {max}',
    'zh-TW': '可填寫 0–{max} 的整數', 'ko-KR': '0~{max} 사이의 정수', 'ne-NP': '0 देखि {max} सम्मको पूर्ण संख्या',
  },
  feedbackRewardInvalid: {
    'zh-CN': '奖励积分必须是 0 到 {max} 的整数', 'en-US': 'The reward must be a whole number from 0 to {max}', 'ja-JP': '付与ポイントは0〜{max}の整数で入力してください', 'vi-VN': 'Điểm thưởng phải là số nguyên từ 0 đến {max}',
    'zh-TW': '獎勵點數必須是 0 到 {max} 的整數', 'ko-KR': '지급 포인트는 0~{max} 사이의 정수여야 합니다', 'ne-NP': 'पुरस्कार 0 देखि {max} सम्मको पूर्ण संख्या हुनुपर्छ',
  },
  confirmProcessFeedback: {
    'zh-CN': '确认处理', 'en-US': 'Send reply', 'ja-JP': '対応を確定', 'vi-VN': 'Gửi trả lời',
    'zh-TW': '確認處理', 'ko-KR': '처리 확정', 'ne-NP': 'पठाउनुहोस्',
  },
  confirmFeedbackWithReward: {
    'zh-CN': '确认处理该反馈并向 UID{uid} 发放 {score} 积分？', 'en-US': 'Answer this feedback and give UID{uid} {score} {score|point|points}?', 'ja-JP': 'このフィードバックを対応済みにして、UID{uid}に{score}ポイントを付与しますか？', 'vi-VN': 'Xử lý phản hồi này và thưởng {score} điểm cho UID{uid}?',
    'zh-TW': '確認處理這則意見並向 UID{uid} 發放 {score} 點？', 'ko-KR': '이 의견을 처리하고 UID{uid}에게 {score}포인트를 지급하시겠습니까?', 'ne-NP': 'यो सुझावको जवाफ पठाएर UID{uid} लाई {score} पोइन्ट दिने?',
  },
  confirmFeedbackWithoutReward: {
    'zh-CN': '确认处理该反馈吗？本次不发放积分。', 'en-US': 'Answer this feedback without giving points?', 'ja-JP': 'このフィードバックを対応済みにしますか？ポイントは付与されません。', 'vi-VN': 'Xử lý phản hồi này mà không thưởng điểm?',
    'zh-TW': '確認處理這則意見嗎？本次不發放點數。', 'ko-KR': '포인트 지급 없이 이 의견을 처리하시겠습니까?', 'ne-NP': 'पोइन्ट नदिई यो सुझावको जवाफ पठाउने?',
  },
  feedbackProcessedWithReward: {
    'zh-CN': '反馈已处理并发放 {score} 积分', 'en-US': 'Answered, and {score} {score|point|points} given', 'ja-JP': '対応を完了し、{score}ポイントを付与しました', 'vi-VN': 'Đã xử lý và thưởng {score} điểm',
    'zh-TW': '意見已處理並發放 {score} 點', 'ko-KR': '의견을 처리하고 {score}포인트를 지급했습니다', 'ne-NP': 'जवाफ पठाइयो र {score} पोइन्ट दिइयो',
  },
  feedbackProcessedWithoutReward: {
    'zh-CN': '反馈已处理', 'en-US': 'Feedback answered', 'ja-JP': '対応を完了しました', 'vi-VN': 'Đã xử lý phản hồi',
    'zh-TW': '意見已處理', 'ko-KR': '의견을 처리했습니다', 'ne-NP': 'जवाफ पठाइयो',
  },
  feedbackProcessFailed: {
    'zh-CN': '处理反馈失败，请稍后重试', 'en-US': 'Couldn’t answer the feedback. Please try again later', 'ja-JP': 'フィードバックへの対応に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không thể xử lý phản hồi. Vui lòng thử lại sau',
    'zh-TW': '處理意見失敗，請稍後再試', 'ko-KR': '의견 처리에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'जवाफ पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
