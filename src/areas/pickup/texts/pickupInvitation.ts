import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('scheduledPickup', {
  waitingFormationDesc: {
    'zh-CN': '还差 ¥{amount} 成团，邀请好友一起预约', 'en-US': '¥{amount} more is needed. Invite friends to book with you.', 'ja-JP': '成立まであと¥{amount}。友だちを誘って予約しましょう', 'vi-VN': 'Còn thiếu ¥{amount}. Hãy rủ bạn bè cùng đặt.',
    'zh-TW': '還差 ¥{amount} 成團，邀請好友一起預約', 'ko-KR': '성사까지 ¥{amount} 남았습니다. 친구를 초대해 함께 예약하세요', 'ne-NP': 'अझै ¥{amount} चाहिन्छ। साथीहरूलाई सँगै बुक गर्न बोलाउनुहोस्।',
  },
  slotFormedDesc: {
    'zh-CN': '商家将按预约时间备货并送达取货地点', 'en-US': 'The shop will bring your order to the pickup point at the booked time', 'ja-JP': '店舗が予約時間に受取場所へお届けします', 'vi-VN': 'Shop sẽ mang hàng đến điểm nhận đúng giờ hẹn',
    'zh-TW': '賣家將按預約時間備貨並送達取貨地點', 'ko-KR': '상점이 예약 시간에 맞춰 수령 장소로 가져다드립니다', 'ne-NP': 'पसलले बुक गरेको समयमा सामान तोकिएको ठाउँमा ल्याउनेछ',
  },
  shareFormationMessage: {
    'zh-CN': '这个取货班次还差 ¥{amount} 成团，邀请你进店选购商品，一起预约同一取货班次。', 'en-US': 'This pickup slot needs ¥{amount} more. Have a look at the shop and book the same slot with me.', 'ja-JP': 'この受取便は成立まであと¥{amount}です。店舗で商品を選んで、同じ便を一緒に予約しませんか。', 'vi-VN': 'Chuyến nhận hàng này còn thiếu ¥{amount}. Mời bạn vào shop chọn mua và đặt cùng chuyến.',
    'zh-TW': '這個取貨時段還差 ¥{amount} 成團，邀請你進店選購商品，一起預約同一取貨時段。', 'ko-KR': '이 수령 회차는 성사까지 ¥{amount} 남았습니다. 상점에서 상품을 고르고 같은 회차를 함께 예약해 주세요.', 'ne-NP': 'यो पिकअप समयलाई अझै ¥{amount} चाहिन्छ। पसलमा सामान छानेर यही समय सँगै बुक गरौँ।',
  },
  shareFormedMessage: {
    'zh-CN': '这个取货班次已成团，邀请你进店选购商品，一起预约同一取货班次。', 'en-US': 'This pickup slot is confirmed. Have a look at the shop and book the same slot with me.', 'ja-JP': 'この受取便は成立しました。店舗で商品を選んで、同じ便を一緒に予約しませんか。', 'vi-VN': 'Chuyến nhận hàng này đã được chốt. Mời bạn vào shop chọn mua và đặt cùng chuyến.',
    'zh-TW': '這個取貨時段已成團，邀請你進店選購商品，一起預約同一取貨時段。', 'ko-KR': '이 수령 회차가 성사되었습니다. 상점에서 상품을 고르고 같은 회차를 함께 예약해 주세요.', 'ne-NP': 'यो पिकअप समय पक्का भयो। पसलमा सामान छानेर यही समय सँगै बुक गरौँ।',
  },
  shareFormationCopied: {
    'zh-CN': '邀请内容已复制，可以发送给好友', 'en-US': 'Invitation copied. Send it to your friends', 'ja-JP': '招待文をコピーしました。友だちに送れます', 'vi-VN': 'Đã sao chép lời mời, hãy gửi cho bạn bè',
    'zh-TW': '邀請內容已複製，可以傳送給好友', 'ko-KR': '초대 내용을 복사했습니다. 친구에게 보내 보세요', 'ne-NP': 'निमन्त्रणा कपी भयो। साथीहरूलाई पठाउनुहोस्',
  },
  missingShopId: {
    'zh-CN': '缺少店铺信息', 'en-US': 'The shop is unknown', 'ja-JP': '店舗の情報がありません', 'vi-VN': 'Thiếu thông tin shop',
    'zh-TW': '缺少商店資訊', 'ko-KR': '상점 정보가 없습니다', 'ne-NP': 'पसलको जानकारी छैन',
  },
})
