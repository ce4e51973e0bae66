import { defineTexts } from '@/i18n/defineTexts'

/** The region's pickup slots, on the home page and in the mall. */
export default defineTexts('pickupBoard', {
  title: {
    'zh-CN': '预约取货班次', 'en-US': 'Scheduled pickups', 'ja-JP': '予約受取便', 'vi-VN': 'Chuyến nhận hàng đặt trước',
    'zh-TW': '預約取貨時段', 'ko-KR': '예약 수령 일정', 'ne-NP': 'तोकिएको पिकअप',
  },
  date: {
    'zh-CN': '{year}年{month}月{day}日', 'en-US': '{year}/{month}/{day}', 'ja-JP': '{year}年{month}月{day}日', 'vi-VN': '{day}/{month}/{year}',
    'zh-TW': '{year}年{month}月{day}日', 'ko-KR': '{year}년 {month}월 {day}일', 'ne-NP': '{year}/{month}/{day}',
  },
  waiting: {
    'zh-CN': '等待成团', 'en-US': 'Forming', 'ja-JP': '成立待ち', 'vi-VN': 'Chờ đủ đơn',
    'zh-TW': '等待成團', 'ko-KR': '모집 중', 'ne-NP': 'पुग्न बाँकी',
  },
  formed: {
    'zh-CN': '已成团', 'en-US': 'Confirmed', 'ja-JP': '成立済み', 'vi-VN': 'Đã xác nhận',
    'zh-TW': '已成團', 'ko-KR': '확정', 'ne-NP': 'पक्का भयो',
  },
  pointFallback: {
    'zh-CN': '取货地点', 'en-US': 'Pickup point', 'ja-JP': '受取場所', 'vi-VN': 'Điểm nhận hàng',
    'zh-TW': '取貨地點', 'ko-KR': '수령 장소', 'ne-NP': 'पिकअप ठाउँ',
  },
  shopFallback: {
    'zh-CN': '商家', 'en-US': 'Shop', 'ja-JP': '店舗', 'vi-VN': 'Shop',
    'zh-TW': '商家', 'ko-KR': '상점', 'ne-NP': 'पसल',
  },
  paidProgress: {
    'zh-CN': '已付 ¥{paid} / 门槛 ¥{target}', 'en-US': 'Paid ¥{paid} / target ¥{target}', 'ja-JP': '支払済み ¥{paid} / 目標 ¥{target}', 'vi-VN': 'Đã trả ¥{paid} / mức ¥{target}',
    'zh-TW': '已付 ¥{paid} / 門檻 ¥{target}', 'ko-KR': '결제 ¥{paid} / 목표 ¥{target}', 'ne-NP': 'तिरेको ¥{paid} / लक्ष्य ¥{target}',
  },
})
