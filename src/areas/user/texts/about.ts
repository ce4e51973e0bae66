/*
 * Supplies the wording of the about page in seven languages, registered under the name
 * `aboutPage`. It covers the page title, the feedback and rating entries, the message for a store
 * that cannot be opened, and the titles of three legal or policy pages.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * `storeUnavailable` belongs with `rate`: it is the answer when rating cannot open a store. It
 * speaks of the present moment in every language, so it suits a passing failure. None of these
 * texts has a placeholder, so they can be shown as they stand.
 */
export default defineTexts('aboutPage', {
  title: {
    'zh-CN': '关于我们', 'en-US': 'About', 'ja-JP': 'このアプリについて', 'vi-VN': 'Giới thiệu',
    'zh-TW': '關於我們', 'ko-KR': '앱 정보', 'ne-NP': 'एपको बारेमा',
  },
  feedback: {
    'zh-CN': '意见反馈', 'en-US': 'Feedback', 'ja-JP': 'フィードバック', 'vi-VN': 'Phản hồi',
    'zh-TW': '意見回饋', 'ko-KR': '의견 보내기', 'ne-NP': 'सुझाव',
  },
  rate: {
    'zh-CN': '给我们评分', 'en-US': 'Rate the app', 'ja-JP': 'アプリを評価する', 'vi-VN': 'Đánh giá ứng dụng',
    'zh-TW': '為我們評分', 'ko-KR': '앱 평가하기', 'ne-NP': 'एपलाई रेटिङ दिनुहोस्',
  },
  storeUnavailable: {
    'zh-CN': '暂时无法打开应用商店',
    'en-US': 'The app store is not available right now',
    'ja-JP': '現在、アプリストアを開けません',
    'vi-VN': 'Hiện chưa mở được cửa hàng ứng dụng',
    'zh-TW': '暫時無法開啟應用程式商店',
    'ko-KR': '지금은 앱 스토어를 열 수 없습니다',
    'ne-NP': 'अहिले एप स्टोर खोल्न मिल्दैन',
  },
  communityGuidelinesTitle: {
    'zh-CN': '社区规范', 'en-US': 'Community guidelines', 'ja-JP': 'コミュニティガイドライン', 'vi-VN': 'Quy tắc cộng đồng',
    'zh-TW': '社群規範', 'ko-KR': '커뮤니티 가이드라인', 'ne-NP': 'समुदायका नियम',
  },
  userAgreementTitle: {
    'zh-CN': '用户协议', 'en-US': 'Terms of Use', 'ja-JP': '利用規約', 'vi-VN': 'Điều khoản sử dụng',
    'zh-TW': '服務條款', 'ko-KR': '이용약관', 'ne-NP': 'प्रयोगका सर्तहरू',
  },
  privacyPolicyTitle: {
    'zh-CN': '隐私政策', 'en-US': 'Privacy Policy', 'ja-JP': 'プライバシーポリシー', 'vi-VN': 'Chính sách quyền riêng tư',
    'zh-TW': '隱私權政策', 'ko-KR': '개인정보 처리방침', 'ne-NP': 'गोपनीयता नीति',
  },
})
