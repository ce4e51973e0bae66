import { defineTexts } from '@/i18n/defineTexts'

/** What the details of a group-deal order say about its group. */
export default defineTexts('groupOrderDetails', {
  grouping: {
    'zh-CN': '拼团中', 'en-US': 'Group forming', 'ja-JP': 'メンバー募集中', 'vi-VN': 'Đang ghép nhóm',
    'zh-TW': '團購中', 'ko-KR': '모집 중', 'ne-NP': 'समूह बन्दै',
  },
  waitShareGroup: {
    'zh-CN': '等待成团，分享给好友更快成团', 'en-US': 'Waiting for the group to fill', 'ja-JP': '人数がそろうのを待っています', 'vi-VN': 'Đang chờ nhóm đủ người',
    'zh-TW': '等待成團，分享給好友更快成團', 'ko-KR': '인원이 모이기를 기다리고 있습니다', 'ne-NP': 'समूहमा मान्छे पुग्न बाँकी छ',
  },
  groupDetail: {
    'zh-CN': '拼团详情', 'en-US': 'Group details', 'ja-JP': '共同購入詳細', 'vi-VN': 'Chi tiết mua chung',
    'zh-TW': '團購詳情', 'ko-KR': '공동구매 상세', 'ne-NP': 'समूहको विवरण',
  },
  groupShareGuideTitle: {
    'zh-CN': '支付成功，邀请好友参团', 'en-US': 'Paid! Now invite your friends', 'ja-JP': 'お支払いが完了しました。友だちを招待しましょう', 'vi-VN': 'Đã thanh toán, hãy mời bạn bè',
    'zh-TW': '付款成功，邀請好友參團', 'ko-KR': '결제가 완료되었습니다. 친구를 초대해 주세요', 'ne-NP': 'भुक्तानी भयो, साथी बोलाउनुहोस्',
  },
  groupShareGuideDesc: {
    'zh-CN': '分享给好友，人数凑齐即可成团', 'en-US': 'Share this with friends. The deal goes ahead once enough people join.', 'ja-JP': '友だちに共有しましょう。人数がそろうと共同購入が成立します。', 'vi-VN': 'Chia sẻ với bạn bè. Đủ người tham gia là nhóm thành công.',
    'zh-TW': '分享給好友，人數湊齊即可成團', 'ko-KR': '친구에게 공유해 주세요. 인원이 모이면 공동구매가 성사됩니다.', 'ne-NP': 'साथीहरूलाई सेयर गर्नुहोस्। मान्छे पुगेपछि समूह खरिद पक्का हुन्छ।',
  },
  sharing: {
    'zh-CN': '分享中...', 'en-US': 'Sharing…', 'ja-JP': '共有中…', 'vi-VN': 'Đang chia sẻ…',
    'zh-TW': '分享中...', 'ko-KR': '공유 중…', 'ne-NP': 'सेयर हुँदै…',
  },
  groupShareLinkCopied: {
    'zh-CN': '链接已复制，快发给好友吧', 'en-US': 'Link copied. Send it to your friends', 'ja-JP': 'リンクをコピーしました。友だちに送りましょう', 'vi-VN': 'Đã sao chép liên kết. Hãy gửi cho bạn bè',
    'zh-TW': '連結已複製，快傳給好友吧', 'ko-KR': '링크를 복사했습니다. 친구에게 보내 주세요', 'ne-NP': 'लिङ्क कपी भयो। साथीहरूलाई पठाउनुहोस्',
  },
})
