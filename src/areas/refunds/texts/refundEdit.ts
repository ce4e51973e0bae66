/*
 * Supplies the refund type and remark labels in seven locales, passed to defineTexts under the
 * name refundEditPage.
 */
import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('refundEditPage', {
  refundType: {
    'zh-CN': '退款类型', 'en-US': 'Refund type', 'ja-JP': '申請の種類', 'vi-VN': 'Loại hoàn tiền',
    'zh-TW': '退款類型', 'ko-KR': '환불 유형', 'ne-NP': 'रिफन्डको प्रकार',
  },
  refundRemark: {
    'zh-CN': '退款说明', 'en-US': 'Remark', 'ja-JP': '備考', 'vi-VN': 'Ghi chú',
    'zh-TW': '退款說明', 'ko-KR': '메모', 'ne-NP': 'टिप्पणी',
  },
})
