import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('toolsPage', {
  toolsSubtitle: {
    'zh-CN': '实用试算和生活辅助', 'en-US': 'Handy calculators and help for daily life',
    'ja-JP': '便利な試算と暮らしのサポート', 'vi-VN': 'Công cụ tính toán và hỗ trợ cuộc sống',
    'zh-TW': '實用試算和生活輔助', 'ko-KR': '유용한 계산과 생활 도우미', 'ne-NP': 'उपयोगी हिसाब र दैनिक जीवनमा सहयोग',
  },
  toolsEmpty: {
    'zh-CN': '暂无小工具', 'en-US': 'No tools yet', 'ja-JP': 'ツールはまだありません', 'vi-VN': 'Chưa có công cụ nào',
    'zh-TW': '目前沒有小工具', 'ko-KR': '아직 도구가 없습니다', 'ne-NP': 'अहिलेसम्म कुनै उपकरण छैन',
  },
  toolsEmptyDesc: {
    'zh-CN': '新工具上线后会显示在这里', 'en-US': 'New tools will appear here',
    'ja-JP': '新しいツールが公開されると、ここに表示されます', 'vi-VN': 'Công cụ mới sẽ hiện ở đây',
    'zh-TW': '新工具上線後會顯示在這裡', 'ko-KR': '새 도구가 나오면 여기에 표시됩니다', 'ne-NP': 'नयाँ उपकरण यहाँ देखिनेछन्',
  },
  hspCalculator: {
    'zh-CN': '高度人才打分器', 'en-US': 'HSP Points Calculator', 'ja-JP': '高度人材ポイント計算',
    'vi-VN': 'Tính điểm visa HSP',
    'zh-TW': '高度人才計分器', 'ko-KR': '고도인재 포인트 계산', 'ne-NP': 'HSP पोइन्ट क्याल्कुलेटर',
  },
  gaimenQuiz: {
    'zh-CN': '外免切替题库', 'en-US': 'License Conversion Quiz', 'ja-JP': '外免切替 問題集',
    'vi-VN': 'Ôn thi đổi bằng lái',
    'zh-TW': '外國駕照換領題庫', 'ko-KR': '외국 면허 전환 문제집', 'ne-NP': 'लाइसेन्स परिवर्तन क्विज',
  },
})
