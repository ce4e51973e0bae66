import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('places', {
  'region.northJapan': {
    'zh-CN': '北日本大区', 'en-US': 'North Japan', 'ja-JP': '北日本エリア', 'vi-VN': 'Bắc Nhật Bản',
    'zh-TW': '北日本地區', 'ko-KR': '북일본 지역', 'ne-NP': 'उत्तर जापान',
  },
  'region.northKantoShinetsu': {
    'zh-CN': '北关东・信越区', 'en-US': 'North Kanto / Shinetsu', 'ja-JP': '北関東・信越エリア', 'vi-VN': 'Bắc Kanto / Shinetsu',
    'zh-TW': '北關東・信越地區', 'ko-KR': '북간토·신에쓰 지역', 'ne-NP': 'उत्तर कान्तो / सिनएत्सु',
  },
  'region.tokyoMetroCore': {
    'zh-CN': '东京都会核心区', 'en-US': 'Tokyo Metro Core', 'ja-JP': '東京都コアエリア', 'vi-VN': 'Trung tâm Tokyo',
    'zh-TW': '東京都會核心地區', 'ko-KR': '도쿄 도심 지역', 'ne-NP': 'टोकियो मुख्य क्षेत्र',
  },
  'region.southTokaiKanagawa': {
    'zh-CN': '南东海・神奈川区', 'en-US': 'South Tokai / Kanagawa', 'ja-JP': '南東海・神奈川エリア', 'vi-VN': 'Nam Tokai / Kanagawa',
    'zh-TW': '南東海・神奈川地區', 'ko-KR': '남도카이·가나가와 지역', 'ne-NP': 'दक्षिण तोकाई / कानागावा',
  },
  'region.kinkiChubu': {
    'zh-CN': '近畿・中部区', 'en-US': 'Kinki / Chubu', 'ja-JP': '近畿・中部エリア', 'vi-VN': 'Kinki / Chubu',
    'zh-TW': '近畿・中部地區', 'ko-KR': '긴키·주부 지역', 'ne-NP': 'किन्की / चुबु',
  },
  'region.setouchi': {
    'zh-CN': '濑户内大区', 'en-US': 'Setouchi', 'ja-JP': '瀬戸内エリア', 'vi-VN': 'Setouchi',
    'zh-TW': '瀨戶內地區', 'ko-KR': '세토우치 지역', 'ne-NP': 'सेतोउची',
  },
  'region.kanmonNorthKyushu': {
    'zh-CN': '关门・北九州区', 'en-US': 'Kanmon / North Kyushu', 'ja-JP': '関門・北九州エリア', 'vi-VN': 'Kanmon / Bắc Kyushu',
    'zh-TW': '關門・北九州地區', 'ko-KR': '간몬·북규슈 지역', 'ne-NP': 'कान्मोन / उत्तर क्युस्यु',
  },
  'region.southWest': {
    'zh-CN': '南西大区', 'en-US': 'Southwest', 'ja-JP': '南西エリア', 'vi-VN': 'Tây Nam',
    'zh-TW': '南西地區', 'ko-KR': '남서 지역', 'ne-NP': 'दक्षिणपश्चिम',
  },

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
