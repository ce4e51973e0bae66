/*
 * Words the label of an advert in seven languages, by tag.
 */
import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('advert', {
  adLabel: {
    'zh-CN': '广告', 'en-US': 'Ad', 'ja-JP': '広告', 'vi-VN': 'Quảng cáo',
    'zh-TW': '廣告', 'ko-KR': '광고', 'ne-NP': 'विज्ञापन',
  },
})
