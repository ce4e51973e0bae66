import { defineTexts } from '@/i18n/defineTexts'

/** Local news; the home page's area picker and weather card use some of them. */
export default defineTexts('localRss', {
  title: {
    'zh-CN': '本地资讯', 'en-US': 'Local updates', 'ja-JP': '地域のお知らせ', 'vi-VN': 'Tin địa phương',
    'zh-TW': '在地資訊', 'ko-KR': '지역 소식', 'ne-NP': 'स्थानीय सूचना',
  },
  region: {
    'zh-CN': '整个大区', 'en-US': 'Whole region', 'ja-JP': 'エリア全域', 'vi-VN': 'Toàn khu vực',
    'zh-TW': '整個地區', 'ko-KR': '지역 전체', 'ne-NP': 'पूरै क्षेत्र',
  },
  pref: {
    'zh-CN': '整个都道府县', 'en-US': 'Whole prefecture', 'ja-JP': '都道府県全域', 'vi-VN': 'Toàn tỉnh',
    'zh-TW': '整個都道府縣', 'ko-KR': '도도부현 전체', 'ne-NP': 'पूरै प्रिफेक्चर',
  },
  pin: {
    'zh-CN': '置顶', 'en-US': 'Pinned', 'ja-JP': '固定', 'vi-VN': 'Đã ghim',
    'zh-TW': '置頂', 'ko-KR': '고정', 'ne-NP': 'पिन गरिएको',
  },
  empty: {
    'zh-CN': '暂无新消息', 'en-US': 'No recent updates', 'ja-JP': '新着情報はありません', 'vi-VN': 'Chưa có tin mới',
    'zh-TW': '目前沒有新消息', 'ko-KR': '새 소식이 없습니다', 'ne-NP': 'नयाँ सूचना छैन',
  },
  fallback: {
    'zh-CN': '来自整个大区的消息', 'en-US': 'From this region', 'ja-JP': 'エリアの情報', 'vi-VN': 'Tin của khu vực',
    'zh-TW': '來自整個地區的消息', 'ko-KR': '지역 전체 소식', 'ne-NP': 'यस क्षेत्रको सूचना',
  },
  place: {
    'zh-CN': '选择地点', 'en-US': 'Choose a place', 'ja-JP': '場所を選択', 'vi-VN': 'Chọn địa điểm',
    'zh-TW': '選擇地點', 'ko-KR': '지역 선택', 'ne-NP': 'ठाउँ छान्नुहोस्',
  },
  categories: {
    'zh-CN': '全部分类', 'en-US': 'All categories', 'ja-JP': '全分類', 'vi-VN': 'Tất cả',
    'zh-TW': '全部分類', 'ko-KR': '전체 분류', 'ne-NP': 'सबै वर्ग',
  },
  weatherEmpty: {
    'zh-CN': '无法获取天气', 'en-US': 'Weather unavailable', 'ja-JP': '天気を取得できません', 'vi-VN': 'Không có thông tin thời tiết',
    'zh-TW': '無法取得天氣', 'ko-KR': '날씨를 가져올 수 없습니다', 'ne-NP': 'मौसम जानकारी पाइएन',
  },
  confirmArea: {
    'zh-CN': '确认地区', 'en-US': 'Confirm area', 'ja-JP': '地域を確認', 'vi-VN': 'Xác nhận địa phương',
    'zh-TW': '確認地區', 'ko-KR': '지역 확인', 'ne-NP': 'ठाउँ पक्का गर्नुहोस्',
  },

  'category.living': {
    'zh-CN': '生活', 'en-US': 'Daily life', 'ja-JP': 'くらし', 'vi-VN': 'Đời sống',
    'zh-TW': '生活', 'ko-KR': '생활', 'ne-NP': 'दैनिक जीवन',
  },
  'category.events': {
    'zh-CN': '活动', 'en-US': 'Events', 'ja-JP': 'イベント', 'vi-VN': 'Sự kiện',
    'zh-TW': '活動', 'ko-KR': '행사', 'ne-NP': 'कार्यक्रम',
  },
  'category.notices': {
    'zh-CN': '公告', 'en-US': 'Notices', 'ja-JP': 'お知らせ', 'vi-VN': 'Thông báo',
    'zh-TW': '公告', 'ko-KR': '공지사항', 'ne-NP': 'सूचना',
  },
})
