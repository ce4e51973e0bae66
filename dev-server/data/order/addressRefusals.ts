import type { Words } from '../../routes'

export const missingAddress: Words = {
  'zh-CN': '地址不存在',
  'en-US': 'No such address',
  'ja-JP': 'お届け先が見つかりません',
  'vi-VN': 'Không tìm thấy địa chỉ',
  'zh-TW': '地址不存在',
  'ko-KR': '배송지를 찾을 수 없습니다',
  'ne-NP': 'ठेगाना भेटिएन',
}

export const incompleteAddress: Words = {
  'zh-CN': '地址信息不完整',
  'en-US': 'The address is incomplete',
  'ja-JP': 'お届け先の入力に不備があります',
  'vi-VN': 'Địa chỉ chưa đầy đủ',
  'zh-TW': '地址資訊不完整',
  'ko-KR': '배송지 정보가 올바르지 않습니다',
  'ne-NP': 'ठेगाना अपूरो छ',
}

export const noMobileNumber: Words = {
  'zh-CN': '手机号格式不正确',
  'en-US': 'This is not a mobile number',
  'ja-JP': '携帯番号が正しくありません',
  'vi-VN': 'Số di động không hợp lệ',
  'zh-TW': '手機號碼格式不正確',
  'ko-KR': '휴대폰 번호가 올바르지 않습니다',
  'ne-NP': 'मोबाइल नम्बर मिलेन',
}
