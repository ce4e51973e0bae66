// Why a quote or an order is refused.

import type { Words } from '../../routes'

export const addressRequired: Words = {
  'zh-CN': '请添加收货地址',
  'en-US': 'Please add a shipping address',
  'ja-JP': 'お届け先住所を追加してください',
  'vi-VN': 'Vui lòng thêm địa chỉ nhận hàng',
  'zh-TW': '请添加收货地址',
  'ko-KR': 'Please add a shipping address',
  'ne-NP': 'Please add a shipping address',
}

export const staleQuote: Words = {
  'zh-CN': '订单信息已变更，请重新下单',
  'en-US': 'This order is out of date. Please start it again.',
  'ja-JP': '注文内容が変わりました。もう一度お試しください',
  'vi-VN': 'Thông tin đơn hàng đã thay đổi. Vui lòng đặt lại.',
  'zh-TW': '訂單資訊已變更，請重新下單',
  'ko-KR': '주문 정보가 변경되었습니다. 다시 주문해 주세요',
  'ne-NP': 'अर्डरको विवरण बदलिएको छ। कृपया फेरि अर्डर गर्नुहोस्।',
}

export const couponUnusable: Words = {
  'zh-CN': '优惠券不可用',
  'en-US': 'This coupon can’t be used',
  'ja-JP': 'このクーポンは利用できません',
  'vi-VN': 'Không thể dùng phiếu giảm giá này',
  'zh-TW': '優惠券無法使用',
  'ko-KR': '사용할 수 없는 쿠폰입니다',
  'ne-NP': 'यो कुपन प्रयोग गर्न मिल्दैन',
}

export const notEnoughPoints: Words = {
  'zh-CN': '积分不足',
  'en-US': 'Not enough points',
  'ja-JP': 'ポイントが足りません',
  'vi-VN': 'Không đủ điểm',
  'zh-TW': '點數不足',
  'ko-KR': '포인트가 부족합니다',
  'ne-NP': 'पोइन्ट पर्याप्त छैन',
}

export const identityRequired: Words = {
  'zh-CN': '请先完成实名认证',
  'en-US': 'Please verify your identity first',
  'ja-JP': '先に本人確認を完了してください',
  'vi-VN': 'Vui lòng xác minh danh tính trước',
  'zh-TW': '請先完成實名認證',
  'ko-KR': '먼저 본인 인증을 완료해 주세요',
  'ne-NP': 'पहिले आफ्नो परिचय प्रमाणित गर्नुहोस्',
}

/** The app knows this refusal by its Chinese words, and has its own for it. */
export const specialGoodsMixed = '特殊积分商品请单独下单'

export const noCommonDelivery: Words = {
  'zh-CN': '这些商品的配送方式不同，请分开下单',
  'en-US': 'These products can’t be delivered together. Please order them separately.',
  'ja-JP': '配送方法が異なる商品は、分けてご注文ください',
  'vi-VN': 'Các sản phẩm này không thể giao cùng nhau. Vui lòng đặt riêng.',
  'zh-TW': '這些商品的配送方式不同，請分開下單',
  'ko-KR': '배송 방법이 다른 상품은 따로 주문해 주세요',
  'ne-NP': 'यी सामान सँगै डेलिभरी गर्न मिल्दैन। कृपया छुट्टाछुट्टै अर्डर गर्नुहोस्।',
}
