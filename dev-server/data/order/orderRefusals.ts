import type { Words } from '../../routes'

export const missingOrder: Words = {
  'zh-CN': '订单不存在',
  'en-US': 'No such order',
  'ja-JP': '注文が見つかりません',
  'vi-VN': 'Không tìm thấy đơn hàng',
  'zh-TW': '訂單不存在',
  'ko-KR': '주문을 찾을 수 없습니다',
  'ne-NP': 'अर्डर भेटिएन',
}

export const wrongOrderState: Words = {
  'zh-CN': '订单状态已变更，请刷新后重试',
  'en-US': 'This order has changed. Please refresh it.',
  'ja-JP': '注文の状態が変わりました。更新してください',
  'vi-VN': 'Trạng thái đơn hàng đã thay đổi. Vui lòng tải lại.',
  'zh-TW': '訂單狀態已變更，請重新整理後再試',
  'ko-KR': '주문 상태가 변경되었습니다. 새로고침해 주세요',
  'ne-NP': 'अर्डरको अवस्था बदलिएको छ। कृपया रिफ्रेस गर्नुहोस्।',
}
