/*
 * Supplies the wording for spending points at checkout, in seven languages, by handing one literal
 * table to defineTexts under the 'orderAdd' namespace. Two groups of text sit side by side:
 * ordinary points, where the shopper types an amount up to a limit, and the special products whose
 * share of points is fixed and can't be lowered. Nothing is calculated here; balances, limits and
 * yen amounts have to come from whoever displays the texts. Several entries are only pieces of a
 * line, so they make sense just when a number is set next to them.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Every entry carries the same seven locales, so a new key needs all seven to match. Only
 * pointsUnit takes a parameter, {count}; en-US alone writes two unit forms, pt and pts, while
 * ja-JP joins number and unit without a space, as in 5ポイント. Placement matters for the pieces:
 * pointsRateSuffix follows a number, pointsDeductPrefix already ends in ¥ and so goes before the
 * amount, and specialScoreMissing breaks off where the shortfall belongs. Adding another ¥ beside
 * the prefix would show it twice. pointsLockedPay and specialRequiredPoints differ only in ne-NP,
 * so a wording change usually concerns both.
 */
export default defineTexts('orderAdd', {
  pointsUnit: {
    'zh-CN': '{count} 积分', 'en-US': '{count} {count|pt|pts}', 'ja-JP': '{count}ポイント', 'vi-VN': '{count} điểm',
    'zh-TW': '{count} 點', 'ko-KR': '{count}포인트', 'ne-NP': '{count} पोइन्ट',
  },
  pointsAvailable: {
    'zh-CN': '可用积分', 'en-US': 'Points', 'ja-JP': 'ポイント利用', 'vi-VN': 'Dùng điểm',
    'zh-TW': '可用點數', 'ko-KR': '포인트 사용', 'ne-NP': 'पोइन्ट',
  },
  pointsLockedPay: {
    'zh-CN': '积分支付', 'en-US': 'Paid with points', 'ja-JP': 'ポイント払い', 'vi-VN': 'Trả bằng điểm',
    'zh-TW': '點數付款', 'ko-KR': '포인트 결제', 'ne-NP': 'पोइन्टबाट भुक्तानी',
  },
  pointsMaxUsable: {
    'zh-CN': '最高可用', 'en-US': 'Up to', 'ja-JP': '最大', 'vi-VN': 'Tối đa',
    'zh-TW': '最多可用', 'ko-KR': '최대', 'ne-NP': 'बढीमा',
  },
  pointsApplied: {
    'zh-CN': '已用积分', 'en-US': 'Using', 'ja-JP': '利用中', 'vi-VN': 'Đã dùng',
    'zh-TW': '已使用', 'ko-KR': '사용', 'ne-NP': 'प्रयोग गरिएको',
  },
  pointsRequired: {
    'zh-CN': '必用', 'en-US': 'Required', 'ja-JP': '必要', 'vi-VN': 'Cần',
    'zh-TW': '需使用', 'ko-KR': '필요', 'ne-NP': 'चाहिने',
  },
  pointsUnavailable: {
    'zh-CN': '暂无可用积分', 'en-US': 'No points to use', 'ja-JP': '使えるポイントがありません', 'vi-VN': 'Không có điểm để dùng',
    'zh-TW': '目前沒有可用點數', 'ko-KR': '사용할 수 있는 포인트가 없습니다', 'ne-NP': 'प्रयोग गर्न मिल्ने पोइन्ट छैन',
  },
  pointsDeduction: {
    'zh-CN': '积分抵扣', 'en-US': 'Points discount', 'ja-JP': 'ポイント値引き', 'vi-VN': 'Giảm bằng điểm',
    'zh-TW': '點數折抵', 'ko-KR': '포인트 할인', 'ne-NP': 'पोइन्ट छुट',
  },
  pointsPopupTitle: {
    'zh-CN': '积分使用', 'en-US': 'Use points', 'ja-JP': 'ポイントを使う', 'vi-VN': 'Dùng điểm',
    'zh-TW': '使用點數', 'ko-KR': '포인트 사용', 'ne-NP': 'पोइन्ट प्रयोग',
  },
  pointsBalance: {
    'zh-CN': '积分余额', 'en-US': 'Your points', 'ja-JP': 'ポイント残高', 'vi-VN': 'Số điểm hiện có',
    'zh-TW': '點數餘額', 'ko-KR': '보유 포인트', 'ne-NP': 'तपाईंको पोइन्ट',
  },
  pointsOrderMaxUsable: {
    'zh-CN': '本单最高可用', 'en-US': 'Limit for this order', 'ja-JP': 'この注文の上限', 'vi-VN': 'Tối đa cho đơn này',
    'zh-TW': '本單最多可用', 'ko-KR': '이번 주문 최대', 'ne-NP': 'यो अर्डरमा बढीमा',
  },
  pointsRequiredForOrder: {
    'zh-CN': '本单需用', 'en-US': 'Needed for this order', 'ja-JP': 'この注文に必要', 'vi-VN': 'Đơn này cần',
    'zh-TW': '本單需使用', 'ko-KR': '이번 주문에 필요', 'ne-NP': 'यो अर्डरलाई चाहिने',
  },
  pointsRateSuffix: {
    'zh-CN': '积分抵¥1', 'en-US': 'pt = ¥1', 'ja-JP': 'ポイント＝¥1', 'vi-VN': 'điểm = ¥1',
    'zh-TW': '點折抵 ¥1', 'ko-KR': '포인트 = ¥1', 'ne-NP': 'पोइन्ट = ¥1',
  },
  pointsInputPlaceholder: {
    'zh-CN': '请输入使用积分数量', 'en-US': 'Points to use', 'ja-JP': '使うポイント数を入力', 'vi-VN': 'Nhập số điểm muốn dùng',
    'zh-TW': '請輸入要使用的點數', 'ko-KR': '사용할 포인트 입력', 'ne-NP': 'प्रयोग गर्ने पोइन्ट लेख्नुहोस्',
  },
  pointsDeductPrefix: {
    'zh-CN': '可抵扣¥', 'en-US': 'Saves ¥', 'ja-JP': '値引き ¥', 'vi-VN': 'Giảm ¥',
    'zh-TW': '可折抵 ¥', 'ko-KR': '할인 ¥', 'ne-NP': 'छुट ¥',
  },
  confirm: {
    'zh-CN': '确定', 'en-US': 'Apply', 'ja-JP': '適用する', 'vi-VN': 'Áp dụng',
    'zh-TW': '確定', 'ko-KR': '적용', 'ne-NP': 'लागू गर्नुहोस्',
  },
  known: {
    'zh-CN': '知道了', 'en-US': 'Got it', 'ja-JP': 'わかりました', 'vi-VN': 'Đã hiểu',
    'zh-TW': '知道了', 'ko-KR': '확인', 'ne-NP': 'बुझेँ',
  },
  specialScoreTitle: {
    'zh-CN': '特殊积分商品支付', 'en-US': 'Special points payment', 'ja-JP': '特別ポイント商品のお支払い', 'vi-VN': 'Thanh toán sản phẩm điểm đặc biệt',
    'zh-TW': '特殊點數商品付款', 'ko-KR': '특별 포인트 상품 결제', 'ne-NP': 'विशेष पोइन्ट सामानको भुक्तानी',
  },
  specialLocked: {
    'zh-CN': '已锁定', 'en-US': 'Fixed', 'ja-JP': '固定', 'vi-VN': 'Cố định',
    'zh-TW': '已鎖定', 'ko-KR': '고정', 'ne-NP': 'तोकिएको',
  },
  specialInvalid: {
    'zh-CN': '需调整', 'en-US': 'Needs a change', 'ja-JP': '要変更', 'vi-VN': 'Cần điều chỉnh',
    'zh-TW': '需調整', 'ko-KR': '변경 필요', 'ne-NP': 'मिलाउनुपर्ने',
  },
  specialScoreDesc: {
    'zh-CN': '该商品属于准现金类商品，需按设定比例使用积分+现金支付，不支持优惠券或混单。', 'en-US': 'This product is like cash (a gift card, for example), so part of it is paid in points and the rest in yen, in a fixed ratio. You can’t use a coupon or order it with other products.', 'ja-JP': '金券類のため、決められた割合のポイントと、PayPay・カードなどを組み合わせてお支払いいただきます。クーポンの利用や、ほかの商品との同時注文はできません。', 'vi-VN': 'Sản phẩm này tương đương tiền mặt nên phải trả bằng điểm và tiền theo tỷ lệ cố định. Không dùng được phiếu giảm giá hay đặt chung với sản phẩm khác.',
    'zh-TW': '此商品屬於準現金類商品，需按設定比例以點數搭配 PayPay、信用卡等付款，不能使用優惠券或與其他商品合併下單。', 'ko-KR': '현금성 상품이므로 정해진 비율에 따라 포인트와 PayPay·카드 등으로 나누어 결제합니다. 쿠폰 사용이나 다른 상품과의 동시 주문은 할 수 없습니다.', 'ne-NP': 'यो नगदसरहको सामान भएकाले तोकिएको अनुपातमा पोइन्ट र पैसाले तिर्नुपर्छ। कुपन चल्दैन र अरू सामानसँग अर्डर गर्न मिल्दैन।',
  },
  specialRequiredPoints: {
    'zh-CN': '积分支付', 'en-US': 'Paid with points', 'ja-JP': 'ポイント払い', 'vi-VN': 'Trả bằng điểm',
    'zh-TW': '點數付款', 'ko-KR': '포인트 결제', 'ne-NP': 'पोइन्टबाट',
  },
  specialCashPay: {
    'zh-CN': '现金支付', 'en-US': 'Paid in yen', 'ja-JP': 'ポイント以外のお支払い', 'vi-VN': 'Trả bằng tiền',
    'zh-TW': '點數以外付款', 'ko-KR': '포인트 외 결제', 'ne-NP': 'पैसाबाट',
  },
  specialScoreMissing: {
    'zh-CN': '积分不足，还差', 'en-US': 'Not enough points. You still need', 'ja-JP': 'ポイントが足りません。あと', 'vi-VN': 'Không đủ điểm, còn thiếu',
    'zh-TW': '點數不足，還差', 'ko-KR': '포인트가 부족합니다. 부족분:', 'ne-NP': 'पोइन्ट पुगेन। अझै चाहिने:',
  },
  specialPointsLockedTitle: {
    'zh-CN': '特殊积分商品已锁定积分支付', 'en-US': 'The points for this product are fixed', 'ja-JP': 'この商品は使うポイントが決まっています', 'vi-VN': 'Số điểm cho sản phẩm này là cố định',
    'zh-TW': '此特殊點數商品的點數用量固定', 'ko-KR': '이 상품은 사용할 포인트가 정해져 있습니다', 'ne-NP': 'यो सामानको पोइन्ट तोकिएको छ',
  },
  specialPointsLockedDesc: {
    'zh-CN': '系统会按商品设置自动使用积分，不能手动调低或改为纯现金支付。', 'en-US': 'They are used automatically. You can’t use fewer, or pay in yen alone.', 'ja-JP': 'ポイントは自動で使われます。減らしたり、ポイントを使わずに支払ったりすることはできません。', 'vi-VN': 'Điểm được dùng tự động. Bạn không thể giảm số điểm hoặc chỉ trả bằng tiền.',
    'zh-TW': '系統會依商品設定自動使用點數，不能調低，也不能完全不用點數付款。', 'ko-KR': '포인트는 자동으로 사용되며, 줄이거나 포인트 없이 결제할 수 없습니다.', 'ne-NP': 'पोइन्ट आफैँ प्रयोग हुन्छ। घटाउन वा पैसाले मात्र तिर्न मिल्दैन।',
  },
})
