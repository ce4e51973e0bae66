/*
 * Holds the wording for two separate privacy choices, usage statistics and ad measurement, in
 * seven languages. The table is keyed by text first and by language tag second, so a new text
 * needs an entry under each of the seven tags to be as complete as the others. The statistics part
 * has a title and a description, while the measurement part has a title, a full question and the
 * wording of its two answers. A message for a choice that could not be saved and a label for
 * further ad options complete it. Nothing is computed here, and no text has a placeholder to fill
 * in.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The measurement question states facts about what the app sends, so it has to change together
 * with the events themselves: installs alone go to TikTok, for example, while Google gets first
 * opens, usage and registrations. The seven translations make the same statements, and a change to
 * one belongs in all of them. It also promises that declining does not affect use and that the
 * choice can be changed in About. The statistics description calls itself separate from the
 * system's tracking permission, whereas the question says that the iPhone's tracking settings
 * apply too, so a sentence can't simply be moved from one to the other.
 */
export default defineTexts('adPrivacy', {
  analyticsTitle: {
    'zh-CN': '使用情况统计', 'en-US': 'Usage statistics', 'ja-JP': '利用状況の統計', 'vi-VN': 'Thống kê sử dụng',
    'zh-TW': '使用情況統計', 'ko-KR': '이용 통계', 'ne-NP': 'प्रयोग तथ्याङ्क',
  },
  analyticsDescription: {
    'zh-CN': '统计首次打开、使用情况和注册，帮助改进体验；独立于系统跟踪授权。',
    'en-US': 'Measure first opens, usage and registrations to improve the app. Separate from system tracking permission.',
    'ja-JP': '初回起動・利用状況・登録を集計し、改善に役立てます。システムのトラッキング許可とは別の設定です。',
    'vi-VN': 'Thống kê lần mở đầu tiên, sử dụng và đăng ký để cải thiện ứng dụng. Tách biệt với quyền theo dõi của hệ thống.',
    'zh-TW': '統計首次開啟、使用情況與註冊，協助改善體驗；與系統追蹤授權分開處理。',
    'ko-KR': '최초 실행·이용·가입을 집계해 앱을 개선합니다. 시스템 추적 권한과 별도로 관리합니다.',
    'ne-NP': 'एप सुधार गर्न पहिलो खोलाइ, प्रयोग र दर्ताको तथ्याङ्क राखिन्छ। यो प्रणालीको ट्र्याकिङ अनुमतिबाट अलग छ।',
  },
  saveError: {
    'zh-CN': '未能保存，请重试',
    'en-US': 'Could not save. Please try again.',
    'ja-JP': '保存できませんでした。もう一度お試しください。',
    'vi-VN': 'Không lưu được. Vui lòng thử lại.',
    'zh-TW': '無法儲存，請重試',
    'ko-KR': '저장하지 못했습니다. 다시 시도해 주세요.',
    'ne-NP': 'सेभ हुन सकेन। फेरि प्रयास गर्नुहोस्।',
  },
  measurementTitle: {
    'zh-CN': '广告效果衡量', 'en-US': 'Ad measurement', 'ja-JP': '広告の効果測定', 'vi-VN': 'Đo lường quảng cáo',
    'zh-TW': '廣告成效衡量', 'ko-KR': '광고 효과 측정', 'ne-NP': 'विज्ञापन मापन',
  },
  measurementQuestion: {
    'zh-CN': '是否允许 Google、Meta、TikTok、Singular 和 X 衡量 KobaNest 广告？Google 接收首次打开、使用及注册事件，Meta 接收启动、安装及注册事件，TikTok 接收安装事件，Singular 接收安装及会话数据，并向 X 回传安装归因；同时包括应用实例和广告标识符、安装来源、设备、应用及诊断信息。不附加账号、邮箱、电话或帖子，不用于 Google 个性化广告。拒绝不影响使用，可在“关于”更改。iPhone 还受系统跟踪设置控制。',
    'en-US': 'Allow Google, Meta, TikTok, Singular and X to measure KobaNest ads? Google receives first-open, usage and registration events; Meta receives launch, install and registration events; TikTok receives installs. Singular receives install and session data and shares install attribution with X. This includes app instance and ad identifiers, install source, device, app and diagnostic information. No account IDs, email, phone or posts are attached. Google ad personalization stays off. Declining does not affect use. Change this in About. iPhone tracking settings also apply.',
    'ja-JP': 'KobaNest の広告効果測定を Google・Meta・TikTok・Singular・X に許可しますか？Google には初回起動・利用状況・登録、Meta には起動・インストール・登録、TikTok にはインストールのイベントを共有します。Singular はインストール・セッション情報を受け取り、X にインストールの計測結果を共有します。アプリ・広告識別子、インストール元、端末・アプリ・診断情報も含みます。アカウント ID・メール・電話・投稿は付加せず、Google のパーソナライズ広告は無効です。拒否しても利用でき、「このアプリについて」から変更できます。iPhone はシステムの追跡設定にも従います。',
    'vi-VN': 'Cho phép Google, Meta, TikTok, Singular và X đo lường quảng cáo KobaNest? Google nhận sự kiện mở lần đầu, sử dụng và đăng ký; Meta nhận mở ứng dụng, cài đặt và đăng ký; TikTok nhận cài đặt. Singular nhận dữ liệu cài đặt và phiên, đồng thời chia sẻ kết quả phân bổ cài đặt với X. Bao gồm mã ứng dụng, mã quảng cáo, nguồn cài đặt, thông tin thiết bị, ứng dụng và chẩn đoán. Không gửi ID tài khoản, email, điện thoại hay bài đăng. Quảng cáo cá nhân hóa Google luôn tắt. Từ chối không ảnh hưởng sử dụng; đổi trong Giới thiệu. iPhone còn tuân theo cài đặt theo dõi hệ thống.',
    'zh-TW': '是否允許 Google、Meta、TikTok、Singular 和 X 衡量 KobaNest 廣告？Google 接收首次開啟、使用及註冊事件，Meta 接收啟動、安裝及註冊事件，TikTok 接收安裝事件，Singular 接收安裝與工作階段資料，並向 X 回傳安裝歸因；另含應用實例與廣告識別碼、安裝來源、裝置、應用及診斷資訊。不附加帳號、電郵、電話或貼文，不用於 Google 個人化廣告。拒絕不影響使用，可在「關於」更改。iPhone 另受系統追蹤設定控制。',
    'ko-KR': 'Google, Meta, TikTok, Singular, X에 KobaNest 광고 측정을 허용하시겠습니까? Google에는 최초 실행·이용·가입, Meta에는 실행·설치·가입, TikTok에는 설치 이벤트를 공유합니다. Singular는 설치·세션 데이터를 받고 X에 설치 기여도 데이터를 공유합니다. 앱·광고 식별자, 설치 출처, 기기·앱·진단 정보도 포함됩니다. 계정 ID, 이메일, 전화번호, 게시물은 첨부하지 않으며 Google 맞춤 광고는 꺼져 있습니다. 거부해도 이용할 수 있고 앱 정보에서 변경할 수 있습니다. iPhone 시스템 추적 설정도 적용됩니다.',
    'ne-NP': 'KobaNest विज्ञापन मापनका लागि Google, Meta, TikTok, Singular र X लाई अनुमति दिनुहुन्छ? Google लाई पहिलो खोलाइ, प्रयोग र दर्ता; Meta लाई खोलाइ, स्थापना र दर्ता; TikTok लाई स्थापना घटना पठाइन्छ। Singular ले स्थापना र सत्र डेटा प्राप्त गरी X लाई स्थापना श्रेयको जानकारी पठाउँछ। एप र विज्ञापन पहिचानकर्ता, स्थापना स्रोत, उपकरण, एप र निदान जानकारी पनि समावेश हुन्छ। खाता ID, इमेल, फोन वा पोस्ट पठाइँदैन। Google व्यक्तिगत विज्ञापन बन्द रहन्छ। अस्वीकारले प्रयोगमा असर गर्दैन; एपको बारेमा खण्डबाट बदल्न सकिन्छ। iPhone प्रणालीको ट्र्याकिङ सेटिङ पनि लागू हुन्छ।',
  },
  allow: {
    'zh-CN': '允许', 'en-US': 'Allow', 'ja-JP': '許可する', 'vi-VN': 'Cho phép',
    'zh-TW': '允許', 'ko-KR': '허용', 'ne-NP': 'अनुमति दिनुहोस्',
  },
  decline: {
    'zh-CN': '不允许', 'en-US': 'Decline', 'ja-JP': '許可しない', 'vi-VN': 'Từ chối',
    'zh-TW': '不允許', 'ko-KR': '허용 안 함', 'ne-NP': 'अनुमति नदिनुहोस्',
  },
  privacyOptions: {
    'zh-CN': '广告隐私选项',
    'en-US': 'Ad privacy options',
    'ja-JP': '広告のプライバシー設定',
    'vi-VN': 'Tùy chọn quyền riêng tư quảng cáo',
    'zh-TW': '廣告隱私選項',
    'ko-KR': '광고 개인정보 보호 옵션',
    'ne-NP': 'विज्ञापन गोपनीयता विकल्प',
  },
})
