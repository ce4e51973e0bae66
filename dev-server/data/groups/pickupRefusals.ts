import type { Words } from '../../routes'

export const slotClosed: Words = {
  'zh-CN': '该班次已无法预约',
  'en-US': 'This slot can no longer be booked',
  'ja-JP': 'この便は予約できません',
  'vi-VN': 'Chuyến này không còn nhận đặt',
  'zh-TW': '此時段已無法預約',
  'ko-KR': '이 회차는 예약할 수 없습니다',
  'ne-NP': 'यो समय अब बुक गर्न मिल्दैन',
}

export const slotFull: Words = {
  'zh-CN': '该班次名额已满',
  'en-US': 'This slot is full',
  'ja-JP': 'この便は満員です',
  'vi-VN': 'Chuyến này đã hết chỗ',
  'zh-TW': '此時段名額已滿',
  'ko-KR': '이 회차는 마감되었습니다',
  'ne-NP': 'यो समयमा ठाउँ भरियो',
}
