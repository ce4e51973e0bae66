import { defineTexts } from '@/i18n/defineTexts'

/** What the feedback page says beyond the report form. */
export default defineTexts('feedbackPage', {
  feedbackRewardTitle: {
    'zh-CN': 'Bug 反馈被采纳，最高可得 10,000 积分', 'en-US': 'Get up to 10,000 points for a bug report that we accept', 'ja-JP': '不具合の報告が採用されると最大10,000ポイント', 'vi-VN': 'Báo lỗi được ghi nhận, nhận tới 10.000 điểm',
    'zh-TW': 'Bug 回報獲採納，最高可得 10,000 點', 'ko-KR': '버그 제보가 채택되면 최대 10,000포인트', 'ne-NP': 'बगको रिपोर्ट स्वीकार भए 10,000 पोइन्टसम्म पाउनुहोस्',
  },
  feedbackRewardDesc: {
    'zh-CN': '奖励由管理员根据问题影响和复现信息审核后发放', 'en-US': 'Our team decides the reward by the impact and your steps to reproduce it', 'ja-JP': '影響の大きさと再現手順を運営が確認してから付与します', 'vi-VN': 'Ban quản trị xét thưởng theo mức ảnh hưởng và cách tái hiện lỗi',
    'zh-TW': '獎勵由管理員依問題影響與重現資訊審核後發放', 'ko-KR': '관리자가 문제의 영향과 재현 정보를 검토한 뒤 지급합니다', 'ne-NP': 'समस्याको असर र दोहोर्‍याउने तरिका हेरेर व्यवस्थापकले पुरस्कार दिनुहुन्छ',
  },
  feedbackReasonTitle: {
    'zh-CN': '问题类型（单选）', 'en-US': 'Type of problem (choose one)', 'ja-JP': '問題の種類（1つ選択）', 'vi-VN': 'Loại sự cố (chọn một)',
    'zh-TW': '問題類型（單選）', 'ko-KR': '문제 유형(하나 선택)', 'ne-NP': 'समस्याको प्रकार (एउटा छान्नुहोस्)',
  },
  feedbackReasonLayout: {
    'zh-CN': '页面显示异常', 'en-US': 'A page doesn’t display correctly', 'ja-JP': '画面が正しく表示されない', 'vi-VN': 'Trang hiển thị bị lỗi',
    'zh-TW': '頁面顯示異常', 'ko-KR': '화면이 제대로 표시되지 않음', 'ne-NP': 'पेज ठीकसँग देखिँदैन',
  },
  feedbackReasonSlow: {
    'zh-CN': '启动慢或操作卡顿', 'en-US': 'Slow to start or respond', 'ja-JP': '起動や動作が遅い', 'vi-VN': 'Khởi động chậm hoặc bị giật',
    'zh-TW': '啟動慢或操作不順', 'ko-KR': '실행이나 동작이 느림', 'ne-NP': 'खुल्न वा चल्न ढिलो',
  },
  feedbackReasonUi: {
    'zh-CN': '界面体验不好', 'en-US': 'Hard to use', 'ja-JP': '使いにくい', 'vi-VN': 'Giao diện khó dùng',
    'zh-TW': '介面不好用', 'ko-KR': '사용하기 불편함', 'ne-NP': 'चलाउन अप्ठ्यारो',
  },
  feedbackReasonCrash: {
    'zh-CN': 'App 偶尔闪退', 'en-US': 'The app sometimes crashes', 'ja-JP': 'アプリがときどき落ちる', 'vi-VN': 'Ứng dụng thỉnh thoảng tự thoát',
    'zh-TW': 'App 偶爾閃退', 'ko-KR': '앱이 가끔 종료됨', 'ne-NP': 'एप कहिलेकाहीँ आफैँ बन्द हुन्छ',
  },
  feedbackReasonOther: {
    'zh-CN': '其他', 'en-US': 'Other', 'ja-JP': 'その他', 'vi-VN': 'Khác',
    'zh-TW': '其他', 'ko-KR': '기타', 'ne-NP': 'अन्य',
  },
  feedbackSubmitSuccess: {
    'zh-CN': '反馈已提交', 'en-US': 'Feedback sent', 'ja-JP': 'フィードバックを送信しました', 'vi-VN': 'Đã gửi phản hồi',
    'zh-TW': '已送出意見回饋', 'ko-KR': '의견을 보냈습니다', 'ne-NP': 'सुझाव पठाइयो',
  },
  feedbackSubmitRetry: {
    'zh-CN': '反馈提交失败，请稍后重试', 'en-US': 'Couldn’t send your feedback. Please try again later', 'ja-JP': 'フィードバックを送信できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không gửi được phản hồi. Vui lòng thử lại sau',
    'zh-TW': '意見回饋送出失敗，請稍後再試', 'ko-KR': '의견을 보내지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सुझाव पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
