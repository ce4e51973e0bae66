import { defineTexts } from '@/i18n/defineTexts'

/** The sky by its WMO code. */
export default defineTexts('weather', {
  unknown: {
    'zh-CN': '未知', 'en-US': 'Unknown', 'ja-JP': '不明', 'vi-VN': 'Không rõ',
    'zh-TW': '未知', 'ko-KR': '알 수 없음', 'ne-NP': 'थाहा छैन',
  },
  'condition.0': {
    'zh-CN': '晴朗', 'en-US': 'Clear', 'ja-JP': '快晴', 'vi-VN': 'Trời quang',
    'zh-TW': '晴朗', 'ko-KR': '맑음', 'ne-NP': 'सफा',
  },
  'condition.1': {
    'zh-CN': '晴', 'en-US': 'Mostly clear', 'ja-JP': '晴れ', 'vi-VN': 'Ít mây',
    'zh-TW': '晴', 'ko-KR': '대체로 맑음', 'ne-NP': 'प्रायः सफा',
  },
  'condition.2': {
    'zh-CN': '局部多云', 'en-US': 'Partly cloudy', 'ja-JP': '一部曇り', 'vi-VN': 'Mây rải rác',
    'zh-TW': '局部多雲', 'ko-KR': '구름 조금', 'ne-NP': 'आंशिक बादल',
  },
  'condition.3': {
    'zh-CN': '阴', 'en-US': 'Overcast', 'ja-JP': '曇り', 'vi-VN': 'Nhiều mây',
    'zh-TW': '陰', 'ko-KR': '흐림', 'ne-NP': 'बादल लागेको',
  },
  'condition.45': {
    'zh-CN': '雾', 'en-US': 'Fog', 'ja-JP': '霧', 'vi-VN': 'Sương mù',
    'zh-TW': '霧', 'ko-KR': '안개', 'ne-NP': 'कुहिरो',
  },
  'condition.48': {
    'zh-CN': '雾凇', 'en-US': 'Rime fog', 'ja-JP': '霧氷', 'vi-VN': 'Sương mù đóng băng',
    'zh-TW': '霧淞', 'ko-KR': '상고대 안개', 'ne-NP': 'जमेको कुहिरो',
  },
  'condition.51': {
    'zh-CN': '小毛毛雨', 'en-US': 'Light drizzle', 'ja-JP': '小雨', 'vi-VN': 'Mưa phùn nhẹ',
    'zh-TW': '小毛毛雨', 'ko-KR': '약한 이슬비', 'ne-NP': 'हल्का सिमसिम वर्षा',
  },
  'condition.53': {
    'zh-CN': '毛毛雨', 'en-US': 'Drizzle', 'ja-JP': '雨', 'vi-VN': 'Mưa phùn',
    'zh-TW': '毛毛雨', 'ko-KR': '이슬비', 'ne-NP': 'सिमसिम वर्षा',
  },
  'condition.55': {
    'zh-CN': '强毛毛雨', 'en-US': 'Heavy drizzle', 'ja-JP': '強い雨', 'vi-VN': 'Mưa phùn nặng hạt',
    'zh-TW': '強毛毛雨', 'ko-KR': '강한 이슬비', 'ne-NP': 'बाक्लो सिमसिम वर्षा',
  },
  'condition.61': {
    'zh-CN': '小雨', 'en-US': 'Light rain', 'ja-JP': '雨', 'vi-VN': 'Mưa nhẹ',
    'zh-TW': '小雨', 'ko-KR': '약한 비', 'ne-NP': 'हल्का वर्षा',
  },
  'condition.63': {
    'zh-CN': '中雨', 'en-US': 'Rain', 'ja-JP': '雨', 'vi-VN': 'Mưa',
    'zh-TW': '中雨', 'ko-KR': '비', 'ne-NP': 'वर्षा',
  },
  'condition.65': {
    'zh-CN': '大雨', 'en-US': 'Heavy rain', 'ja-JP': '強い雨', 'vi-VN': 'Mưa lớn',
    'zh-TW': '大雨', 'ko-KR': '강한 비', 'ne-NP': 'भारी वर्षा',
  },
  'condition.71': {
    'zh-CN': '小雪', 'en-US': 'Light snow', 'ja-JP': '雪', 'vi-VN': 'Tuyết nhẹ',
    'zh-TW': '小雪', 'ko-KR': '약한 눈', 'ne-NP': 'हल्का हिमपात',
  },
  'condition.73': {
    'zh-CN': '中雪', 'en-US': 'Snow', 'ja-JP': '雪', 'vi-VN': 'Tuyết',
    'zh-TW': '中雪', 'ko-KR': '눈', 'ne-NP': 'हिमपात',
  },
  'condition.75': {
    'zh-CN': '大雪', 'en-US': 'Heavy snow', 'ja-JP': '大雪', 'vi-VN': 'Tuyết dày',
    'zh-TW': '大雪', 'ko-KR': '많은 눈', 'ne-NP': 'भारी हिमपात',
  },
  'condition.80': {
    'zh-CN': '小阵雨', 'en-US': 'Light showers', 'ja-JP': 'にわか雨', 'vi-VN': 'Mưa rào nhẹ',
    'zh-TW': '小陣雨', 'ko-KR': '약한 소나기', 'ne-NP': 'हल्का छिटफुट वर्षा',
  },
  'condition.81': {
    'zh-CN': '阵雨', 'en-US': 'Showers', 'ja-JP': 'にわか雨', 'vi-VN': 'Mưa rào',
    'zh-TW': '陣雨', 'ko-KR': '소나기', 'ne-NP': 'छिटफुट वर्षा',
  },
  'condition.82': {
    'zh-CN': '强阵雨', 'en-US': 'Heavy showers', 'ja-JP': '大雨', 'vi-VN': 'Mưa rào lớn',
    'zh-TW': '強陣雨', 'ko-KR': '강한 소나기', 'ne-NP': 'भारी छिटफुट वर्षा',
  },
  'condition.95': {
    'zh-CN': '雷雨', 'en-US': 'Thunderstorm', 'ja-JP': '雷雨', 'vi-VN': 'Dông',
    'zh-TW': '雷雨', 'ko-KR': '뇌우', 'ne-NP': 'चट्याङसहित वर्षा',
  },
  'condition.96': {
    'zh-CN': '雷雨伴冰雹', 'en-US': 'Thunderstorm with hail', 'ja-JP': '雷雨', 'vi-VN': 'Dông kèm mưa đá',
    'zh-TW': '雷雨夾冰雹', 'ko-KR': '우박을 동반한 뇌우', 'ne-NP': 'असिनासहित चट्याङ',
  },
  'condition.99': {
    'zh-CN': '强雷雨伴冰雹', 'en-US': 'Severe thunderstorm with hail', 'ja-JP': '激しい雷雨', 'vi-VN': 'Dông mạnh kèm mưa đá',
    'zh-TW': '強雷雨夾冰雹', 'ko-KR': '우박을 동반한 강한 뇌우', 'ne-NP': 'असिनासहित कडा चट्याङ',
  },
})
