/*
 * Provides the labels and status messages of a settings screen in seven languages. The wording
 * falls into a heading with a summary, three group names, the entries a user can pick, and
 * messages for an update check and for notification settings that would not open. It is a static
 * table handed to defineTexts under the name 'setting', with no logic that decides which message
 * applies; that choice rests with the code that reads the keys.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * summaryDesc repeats in prose what the address, language, security and help entries offer, so
 * renaming or dropping one of those means editing that sentence in seven languages too. The update
 * messages belong to different moments: checkingUpdate while the check runs, versionLatest when
 * nothing newer exists, versionCheckFailed when no answer was obtained, so a failure must not be
 * reported as being up to date. notificationSettingsFailure has to stand on its own, since it
 * tells the user the manual route through the phone's settings. The en-US “Couldn’t” uses a curly
 * apostrophe; a straight one would end the single-quoted string.
 */
export default defineTexts('setting', {
  title: {
    'zh-CN': '设置', 'en-US': 'Settings', 'ja-JP': '設定', 'vi-VN': 'Cài đặt',
    'zh-TW': '設定', 'ko-KR': '설정', 'ne-NP': 'सेटिङ',
  },
  summaryTitle: {
    'zh-CN': '账户设置', 'en-US': 'Account settings', 'ja-JP': 'アカウント設定', 'vi-VN': 'Cài đặt tài khoản',
    'zh-TW': '帳號設定', 'ko-KR': '계정 설정', 'ne-NP': 'खाता सेटिङ',
  },
  summaryDesc: {
    'zh-CN': '地址、语言、安全和帮助入口',
    'en-US': 'Addresses, language, security and help',
    'ja-JP': 'お届け先、言語、セキュリティ、ヘルプ',
    'vi-VN': 'Địa chỉ, ngôn ngữ, bảo mật và trợ giúp',
    'zh-TW': '地址、語言、安全與說明',
    'ko-KR': '배송지, 언어, 보안, 도움말',
    'ne-NP': 'ठेगाना, भाषा, सुरक्षा र सहायता',
  },
  groupCommon: {
    'zh-CN': '常用', 'en-US': 'General', 'ja-JP': '一般', 'vi-VN': 'Chung',
    'zh-TW': '常用', 'ko-KR': '일반', 'ne-NP': 'सामान्य',
  },
  groupAccount: {
    'zh-CN': '账户', 'en-US': 'Account', 'ja-JP': 'アカウント', 'vi-VN': 'Tài khoản',
    'zh-TW': '帳號', 'ko-KR': '계정', 'ne-NP': 'खाता',
  },
  groupSupport: {
    'zh-CN': '支持', 'en-US': 'Support', 'ja-JP': 'サポート', 'vi-VN': 'Hỗ trợ',
    'zh-TW': '支援', 'ko-KR': '지원', 'ne-NP': 'सहायता',
  },
  address: {
    'zh-CN': '收货地址', 'en-US': 'Delivery addresses', 'ja-JP': 'お届け先', 'vi-VN': 'Địa chỉ nhận hàng',
    'zh-TW': '收件地址', 'ko-KR': '배송지', 'ne-NP': 'डेलिभरी ठेगाना',
  },
  language: {
    'zh-CN': '语言切换', 'en-US': 'Language', 'ja-JP': '言語の切り替え', 'vi-VN': 'Đổi ngôn ngữ',
    'zh-TW': '切換語言', 'ko-KR': '언어 변경', 'ne-NP': 'भाषा बदल्नुहोस्',
  },
  regionSwitch: {
    'zh-CN': '大区切换', 'en-US': 'Region', 'ja-JP': 'エリアの切り替え', 'vi-VN': 'Đổi khu vực',
    'zh-TW': '切換地區', 'ko-KR': '지역 변경', 'ne-NP': 'क्षेत्र बदल्नुहोस्',
  },
  security: {
    'zh-CN': '账号安全', 'en-US': 'Account and security', 'ja-JP': 'アカウントとセキュリティ', 'vi-VN': 'Tài khoản và bảo mật',
    'zh-TW': '帳號安全', 'ko-KR': '계정 및 보안', 'ne-NP': 'खाता र सुरक्षा',
  },
  certificate: {
    'zh-CN': '证件夹', 'en-US': 'ID documents', 'ja-JP': '本人確認書類', 'vi-VN': 'Giấy tờ tùy thân',
    'zh-TW': '證件夾', 'ko-KR': '신분증', 'ne-NP': 'परिचयका कागजात',
  },
  help: {
    'zh-CN': '常见问题', 'en-US': 'FAQ', 'ja-JP': 'よくある質問', 'vi-VN': 'Câu hỏi thường gặp',
    'zh-TW': '常見問題', 'ko-KR': '자주 묻는 질문', 'ne-NP': 'धेरै सोधिने प्रश्न',
  },
  about: {
    'zh-CN': '关于我们', 'en-US': 'About', 'ja-JP': 'このアプリについて', 'vi-VN': 'Giới thiệu',
    'zh-TW': '關於我們', 'ko-KR': '앱 정보', 'ne-NP': 'एपको बारेमा',
  },
  versionUpdate: {
    'zh-CN': '版本更新', 'en-US': 'Check for updates', 'ja-JP': 'アップデートの確認', 'vi-VN': 'Kiểm tra cập nhật',
    'zh-TW': '版本更新', 'ko-KR': '업데이트 확인', 'ne-NP': 'अपडेट जाँच्नुहोस्',
  },
  checkingUpdate: {
    'zh-CN': '检查更新中...', 'en-US': 'Checking for updates...', 'ja-JP': 'アップデートを確認中...', 'vi-VN': 'Đang kiểm tra cập nhật...',
    'zh-TW': '正在檢查更新...', 'ko-KR': '업데이트 확인 중...', 'ne-NP': 'अपडेट जाँच्दै...',
  },
  versionLatest: {
    'zh-CN': '当前已是最新版本', 'en-US': 'You have the latest version', 'ja-JP': '最新のバージョンです', 'vi-VN': 'Bạn đang dùng phiên bản mới nhất',
    'zh-TW': '目前已是最新版本', 'ko-KR': '최신 버전입니다', 'ne-NP': 'तपाईंसँग नयाँ संस्करण नै छ',
  },
  versionCheckFailed: {
    'zh-CN': '检查更新失败，请稍后重试',
    'en-US': 'Couldn’t check for updates. Please try again later',
    'ja-JP': 'アップデートを確認できませんでした',
    'vi-VN': 'Không kiểm tra được cập nhật. Vui lòng thử lại sau',
    'zh-TW': '無法檢查更新，請稍後再試',
    'ko-KR': '업데이트를 확인하지 못했습니다',
    'ne-NP': 'अपडेट जाँच्न सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
  notificationSettingsFailure: {
    'zh-CN': '无法打开设置，请前往手机系统设置中开启 KOBANEST 通知。',
    'en-US': 'Could not open settings. Enable KOBANEST notifications in your phone settings.',
    'ja-JP': '設定を開けませんでした。端末の設定で KOBANEST の通知を有効にしてください。',
    'vi-VN': 'Không thể mở cài đặt. Hãy bật thông báo KOBANEST trong cài đặt điện thoại.',
    'zh-TW': '無法開啟設定，請前往手機系統設定中開啟 KOBANEST 通知。',
    'ko-KR': '설정을 열 수 없습니다. 휴대폰 설정에서 KOBANEST 알림을 켜 주세요.',
    'ne-NP': 'सेटिङ खोल्न सकिएन। फोनको सेटिङमा KOBANEST सूचनाहरू सक्षम गर्नुहोस्।',
  },
})
