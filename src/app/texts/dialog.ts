import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('dialog', {
  defaultTitle: {
    'zh-CN': '提示', 'en-US': 'Notice', 'ja-JP': 'お知らせ', 'vi-VN': 'Thông báo',
    'zh-TW': '提示', 'ko-KR': '알림', 'ne-NP': 'सूचना',
  },
  confirmText: {
    'zh-CN': '确定', 'en-US': 'Confirm', 'ja-JP': '確認', 'vi-VN': 'Xác nhận',
    'zh-TW': '確定', 'ko-KR': '확인', 'ne-NP': 'ठीक छ',
  },
  cancelText: { 'zh-CN': '取消', 'en-US': 'Cancel', 'ja-JP': 'キャンセル', 'vi-VN': 'Hủy' },
})
