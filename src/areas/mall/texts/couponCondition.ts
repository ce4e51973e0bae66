import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('couponListPage', {
  conditionUse: {
    'zh-CN': '订单满 ¥{amount} 可用', 'en-US': 'On orders of ¥{amount} or more', 'ja-JP': '¥{amount}以上のご注文で使えます', 'vi-VN': 'Cho đơn từ ¥{amount}',
    'zh-TW': '訂單滿 ¥{amount} 可用', 'ko-KR': '¥{amount} 이상 주문 시 사용 가능', 'ne-NP': '¥{amount} वा बढीको अर्डरमा',
  },
  conditionShip: {
    'zh-CN': '订单满 ¥{amount} 包邮', 'en-US': 'Free shipping from ¥{amount}', 'ja-JP': '¥{amount}以上のご注文で送料無料', 'vi-VN': 'Miễn phí vận chuyển cho đơn từ ¥{amount}',
    'zh-TW': '訂單滿 ¥{amount} 免運', 'ko-KR': '¥{amount} 이상 주문 시 무료 배송', 'ne-NP': '¥{amount} देखि निःशुल्क डेलिभरी',
  },
})
