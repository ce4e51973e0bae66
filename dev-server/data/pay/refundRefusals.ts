import type { Words } from '../../routes'

/** The back-end has this one in Chinese only. */
export const missingRefund = '没找到退款信息'

export const tooManyUnits: Words = {
  'zh-CN': '申请数量超过可售后数量',
  'en-US': 'These units are no longer eligible for a refund',
  'ja-JP': '申請できる数量を超えています',
  'vi-VN': 'Số lượng vượt quá mức có thể hoàn',
  'zh-TW': '申請數量超過可退數量',
  'ko-KR': '신청 가능한 수량을 초과했습니다',
  'ne-NP': 'रिफन्ड माग्न मिल्ने संख्याभन्दा बढी भयो',
}

export const tooMuchMoney: Words = {
  'zh-CN': '退款金额超过可退金额',
  'en-US': 'This amount can’t be refunded',
  'ja-JP': '返金できる金額を超えています',
  'vi-VN': 'Số tiền vượt quá mức có thể hoàn',
  'zh-TW': '退款金額超過可退金額',
  'ko-KR': '환불 가능한 금액을 초과했습니다',
  'ne-NP': 'रिफन्ड हुन सक्ने रकमभन्दा बढी भयो',
}

export const incompleteRequest: Words = {
  'zh-CN': '请完整填写售后信息',
  'en-US': 'Please complete the request',
  'ja-JP': '申請内容に不備があります',
  'vi-VN': 'Vui lòng điền đầy đủ yêu cầu',
  'zh-TW': '請完整填寫申請資訊',
  'ko-KR': '신청 내용을 모두 입력해 주세요',
  'ne-NP': 'कृपया अनुरोध पूरा भर्नुहोस्',
}

export const wrongRefundState: Words = {
  'zh-CN': '售后状态已变更，请刷新后重试',
  'en-US': 'This request has changed. Please refresh it',
  'ja-JP': '申請の状態が変わりました。更新してください',
  'vi-VN': 'Trạng thái yêu cầu đã thay đổi. Vui lòng tải lại',
  'zh-TW': '申請狀態已變更，請重新整理後再試',
  'ko-KR': '신청 상태가 변경되었습니다. 새로고침해 주세요',
  'ne-NP': 'अनुरोधको अवस्था बदलिएको छ। कृपया रिफ्रेस गर्नुहोस्',
}
