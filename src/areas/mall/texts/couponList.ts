import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('couponListPage', {
  title: {
    'zh-CN': '优惠券', 'en-US': 'Coupons', 'ja-JP': 'クーポン', 'vi-VN': 'Phiếu giảm giá',
    'zh-TW': '優惠券', 'ko-KR': '쿠폰', 'ne-NP': 'कुपन',
  },
  tabUnused: {
    'zh-CN': '未使用', 'en-US': 'Unused', 'ja-JP': '未使用', 'vi-VN': 'Chưa dùng',
    'zh-TW': '未使用', 'ko-KR': '미사용', 'ne-NP': 'बाँकी',
  },
  tabUsed: {
    'zh-CN': '已使用', 'en-US': 'Used', 'ja-JP': '使用済み', 'vi-VN': 'Đã dùng',
    'zh-TW': '已使用', 'ko-KR': '사용 완료', 'ne-NP': 'प्रयोग भएका',
  },
  tabExpired: {
    'zh-CN': '已过期', 'en-US': 'Expired', 'ja-JP': '期限切れ', 'vi-VN': 'Hết hạn',
    'zh-TW': '已過期', 'ko-KR': '기간 만료', 'ne-NP': 'म्याद सकिएका',
  },
  sectionUnused: {
    'zh-CN': '未使用优惠券', 'en-US': 'Unused coupons', 'ja-JP': '未使用のクーポン', 'vi-VN': 'Phiếu chưa dùng',
    'zh-TW': '未使用的優惠券', 'ko-KR': '사용하지 않은 쿠폰', 'ne-NP': 'प्रयोग गर्न बाँकी कुपन',
  },
  sectionUsed: {
    'zh-CN': '已使用优惠券', 'en-US': 'Used coupons', 'ja-JP': '使用済みのクーポン', 'vi-VN': 'Phiếu đã dùng',
    'zh-TW': '已使用的優惠券', 'ko-KR': '사용한 쿠폰', 'ne-NP': 'प्रयोग भएका कुपन',
  },
  sectionExpired: {
    'zh-CN': '已过期优惠券', 'en-US': 'Expired coupons', 'ja-JP': '期限切れのクーポン', 'vi-VN': 'Phiếu đã hết hạn',
    'zh-TW': '已過期的優惠券', 'ko-KR': '기간이 지난 쿠폰', 'ne-NP': 'म्याद सकिएका कुपन',
  },
  labelReduction: {
    'zh-CN': '立减', 'en-US': 'Save', 'ja-JP': '値引き', 'vi-VN': 'Giảm ngay',
    'zh-TW': '現折', 'ko-KR': '즉시 할인', 'ne-NP': 'छुट',
  },
  labelShipping: {
    'zh-CN': '包邮', 'en-US': 'Free shipping', 'ja-JP': '送料無料', 'vi-VN': 'Miễn phí vận chuyển',
    'zh-TW': '免運費', 'ko-KR': '무료 배송', 'ne-NP': 'निःशुल्क डेलिभरी',
  },
  datePrefix: {
    'zh-CN': '有效期:', 'en-US': 'Valid until: ', 'ja-JP': '有効期限：', 'vi-VN': 'Hạn dùng: ',
    'zh-TW': '有效期限：', 'ko-KR': '유효 기간: ', 'ne-NP': 'म्याद: ',
  },
  dateFallback: {
    'zh-CN': '请查看券面有效期', 'en-US': 'See the coupon for its expiry date', 'ja-JP': '有効期限はクーポンの記載をご確認ください', 'vi-VN': 'Xem hạn dùng ghi trên phiếu',
    'zh-TW': '請查看券面的有效期限', 'ko-KR': '쿠폰에 적힌 유효 기간을 확인해 주세요', 'ne-NP': 'म्याद कुपनमै हेर्नुहोस्',
  },
  actionUseNow: {
    'zh-CN': '立即使用', 'en-US': 'Use now', 'ja-JP': '今すぐ使う', 'vi-VN': 'Dùng ngay',
    'zh-TW': '立即使用', 'ko-KR': '바로 사용', 'ne-NP': 'प्रयोग गर्नुहोस्',
  },
  actionUsed: {
    'zh-CN': '已使用', 'en-US': 'Used', 'ja-JP': '使用済み', 'vi-VN': 'Đã dùng',
    'zh-TW': '已使用', 'ko-KR': '사용 완료', 'ne-NP': 'प्रयोग भयो',
  },
  actionExpired: {
    'zh-CN': '已过期', 'en-US': 'Expired', 'ja-JP': '期限切れ', 'vi-VN': 'Hết hạn',
    'zh-TW': '已過期', 'ko-KR': '기간 만료', 'ne-NP': 'म्याद सकियो',
  },
  noMore: {
    'zh-CN': '没有更多了', 'en-US': 'No more coupons', 'ja-JP': 'クーポンは以上です', 'vi-VN': 'Không còn phiếu nào nữa',
    'zh-TW': '沒有更多了', 'ko-KR': '쿠폰이 더 없습니다', 'ne-NP': 'थप कुपन छैन',
  },
  empty: {
    'zh-CN': '暂无优惠券', 'en-US': 'No coupons', 'ja-JP': 'クーポンはありません', 'vi-VN': 'Chưa có phiếu giảm giá',
    'zh-TW': '尚無優惠券', 'ko-KR': '쿠폰이 없습니다', 'ne-NP': 'कुनै कुपन छैन',
  },
})
