import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('publishing', {
  channelUnavailableToast: {
    'zh-CN': '该频道暂不可用，请选择其他分类', 'en-US': 'This channel isn’t available. Choose another board', 'ja-JP': 'このチャンネルは利用できません。別の掲示板を選択してください', 'vi-VN': 'Kênh này hiện không khả dụng. Vui lòng chọn bảng tin khác',
    'zh-TW': '這個頻道暫時無法使用，請選擇其他看板', 'ko-KR': '이 채널은 지금 사용할 수 없습니다. 다른 게시판을 선택해 주세요', 'ne-NP': 'यो च्यानल अहिले उपलब्ध छैन। अर्को बोर्ड छान्नुहोस्',
  },
  'amountUnits.total': {
    'zh-CN': '总价', 'en-US': 'In total', 'ja-JP': '総額', 'vi-VN': 'Tổng giá',
    'zh-TW': '總價', 'ko-KR': '총액', 'ne-NP': 'जम्मा',
  },
  'amountUnits.month': {
    'zh-CN': '每月', 'en-US': 'Per month', 'ja-JP': '月額', 'vi-VN': 'Mỗi tháng',
    'zh-TW': '每月', 'ko-KR': '월 단위', 'ne-NP': 'प्रतिमहिना',
  },
  'amountUnits.hour': {
    'zh-CN': '时薪', 'en-US': 'Per hour', 'ja-JP': '時給', 'vi-VN': 'Mỗi giờ',
    'zh-TW': '時薪', 'ko-KR': '시급', 'ne-NP': 'प्रतिघण्टा',
  },
  'amountUnits.year': {
    'zh-CN': '年薪', 'en-US': 'Per year', 'ja-JP': '年収', 'vi-VN': 'Mỗi năm',
    'zh-TW': '年薪', 'ko-KR': '연봉', 'ne-NP': 'प्रतिवर्ष',
  },
})
