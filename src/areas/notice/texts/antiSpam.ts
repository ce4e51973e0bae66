import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('antiSpam', {
  wait: {
    'zh-CN': '请稍后再试', 'en-US': 'Please wait before trying again', 'ja-JP': 'しばらくしてからお試しください', 'vi-VN': 'Vui lòng chờ trước khi thử lại',
    'zh-TW': '請稍後再試', 'ko-KR': '잠시 후 다시 시도해 주세요', 'ne-NP': 'केही समय पर्खेर फेरि प्रयास गर्नुहोस्',
  },
  contact: {
    'zh-CN': '主动联系新用户的次数已达上限，已有聊天仍可继续', 'en-US': 'New-contact limit reached. Existing conversations remain available',
    'ja-JP': '新しい相手への連絡上限に達しました。既存の会話は続けられます', 'vi-VN': 'Đã đạt giới hạn liên hệ người mới. Các cuộc trò chuyện hiện có vẫn hoạt động',
    'zh-TW': '主動聯絡新使用者的次數已達上限，既有的聊天仍可繼續', 'ko-KR': '새로운 사용자에게 연락하는 한도에 도달했습니다. 기존 대화는 계속할 수 있습니다',
    'ne-NP': 'नयाँ व्यक्तिलाई सम्पर्क गर्ने सीमा पुग्यो। पहिलेका कुराकानी जारी राख्न सकिन्छ',
  },
  duplicate: {
    'zh-CN': '内容重复发送过于频繁', 'en-US': 'You are sending the same content too often', 'ja-JP': '同じ内容を繰り返し送信しています', 'vi-VN': 'Bạn đang gửi nội dung trùng lặp quá thường xuyên',
    'zh-TW': '重複傳送相同內容過於頻繁', 'ko-KR': '같은 내용을 너무 자주 보내고 있습니다', 'ne-NP': 'तपाईं एउटै कुरा बारम्बार पठाउँदै हुनुहुन्छ',
  },
  reply: {
    'zh-CN': '消息已发送，待对方回复后可继续聊天', 'en-US': 'Wait for a reply before sending another message', 'ja-JP': '相手の返信後にメッセージを続けられます', 'vi-VN': 'Vui lòng chờ phản hồi trước khi gửi tiếp',
    'zh-TW': '訊息已送出，待對方回覆後可繼續聊天', 'ko-KR': '상대방이 답장한 후 대화를 계속할 수 있습니다', 'ne-NP': 'जवाफ आएपछि अर्को सन्देश पठाउन सकिन्छ',
  },
  attachment: {
    'zh-CN': '对方回复前只能发送一条文字消息', 'en-US': 'Only one text message is allowed before a reply', 'ja-JP': '相手の返信前はテキストを1件のみ送信できます', 'vi-VN': 'Chỉ được gửi một tin nhắn văn bản trước khi có phản hồi',
    'zh-TW': '對方回覆前只能傳送一則文字訊息', 'ko-KR': '답장 전에는 텍스트 메시지 한 개만 보낼 수 있습니다', 'ne-NP': 'जवाफ नआउन्जेल एउटा मात्र लिखित सन्देश पठाउन सकिन्छ',
  },
  muted: {
    'zh-CN': '你已被限制发言，暂时无法发送', 'en-US': 'Sending is currently restricted for your account', 'ja-JP': '現在、発言が制限されています', 'vi-VN': 'Tài khoản hiện bị hạn chế gửi nội dung',
    'zh-TW': '你已被限制發言，暫時無法傳送', 'ko-KR': '현재 메시지 전송이 제한되어 있습니다', 'ne-NP': 'अहिले तपाईंको खाताबाट पठाउन रोक लगाइएको छ',
  },
  busy: {
    'zh-CN': '发送服务暂时繁忙，请稍后重试', 'en-US': 'Sending is temporarily unavailable. Please try again later', 'ja-JP': '送信サービスが混み合っています。後でもう一度お試しください', 'vi-VN': 'Tạm thời không thể gửi. Vui lòng thử lại sau',
    'zh-TW': '傳送服務暫時忙碌，請稍後再試', 'ko-KR': '일시적으로 전송할 수 없습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अहिले पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  blocked: {
    'zh-CN': '无法向该用户发送消息', 'en-US': 'You cannot message this user', 'ja-JP': 'このユーザーには送信できません', 'vi-VN': 'Không thể gửi tin nhắn cho người dùng này',
    'zh-TW': '無法傳送訊息給這位使用者', 'ko-KR': '이 사용자에게 메시지를 보낼 수 없습니다', 'ne-NP': 'यो प्रयोगकर्तालाई सन्देश पठाउन सकिँदैन',
  },
  // Stands behind the time: "05:00 until you can retry".
  remaining: {
    'zh-CN': '后可重试', 'en-US': 'until you can retry', 'ja-JP': '後に再試行できます', 'vi-VN': 'nữa để thử lại',
    'zh-TW': '後可重試', 'ko-KR': '후 다시 시도할 수 있습니다', 'ne-NP': 'पछि फेरि प्रयास गर्न सकिन्छ',
  },
})
