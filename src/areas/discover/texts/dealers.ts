import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('vehicle', {
  certifiedDealer: {
    'zh-CN': '认证车商', 'en-US': 'Certified dealer', 'ja-JP': '認定販売店', 'vi-VN': 'Đại lý được chứng nhận',
    'zh-TW': '認證車商', 'ko-KR': '인증 딜러', 'ne-NP': 'प्रमाणित विक्रेता',
  },
})
