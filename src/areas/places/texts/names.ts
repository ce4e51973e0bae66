import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('homePlaces', {
  tokyo: {
    'zh-CN': '东京', 'en-US': 'Tokyo', 'ja-JP': '東京', 'vi-VN': 'Tokyo',
    'zh-TW': '東京', 'ko-KR': '도쿄', 'ne-NP': 'टोकियो',
  },
  tokyoTo: {
    'zh-CN': '东京都', 'en-US': 'Tokyo', 'ja-JP': '東京都', 'vi-VN': 'Tokyo',
    'zh-TW': '東京都', 'ko-KR': '도쿄도', 'ne-NP': 'टोकियो',
  },
  fukuoka: {
    'zh-CN': '福冈市', 'en-US': 'Fukuoka', 'ja-JP': '福岡市', 'vi-VN': 'Fukuoka',
    'zh-TW': '福岡市', 'ko-KR': '후쿠오카시', 'ne-NP': 'फुकुओका',
  },
  kitakyushu: {
    'zh-CN': '北九州市', 'en-US': 'Kitakyushu', 'ja-JP': '北九州市', 'vi-VN': 'Kitakyushu',
    'zh-TW': '北九州市', 'ko-KR': '기타큐슈시', 'ne-NP': 'किताक्युस्यु',
  },
  osaka: {
    'zh-CN': '大阪市', 'en-US': 'Osaka', 'ja-JP': '大阪市', 'vi-VN': 'Osaka',
    'zh-TW': '大阪市', 'ko-KR': '오사카시', 'ne-NP': 'ओसाका',
  },
  nagoya: {
    'zh-CN': '名古屋市', 'en-US': 'Nagoya', 'ja-JP': '名古屋市', 'vi-VN': 'Nagoya',
    'zh-TW': '名古屋市', 'ko-KR': '나고야시', 'ne-NP': 'नागोया',
  },
})
