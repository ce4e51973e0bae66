import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('noNetworkPage', {
  title: {
    'zh-CN': '网络连接不可用', 'en-US': 'No network connection', 'ja-JP': 'ネットワークに接続できません', 'vi-VN': 'Không có kết nối mạng',
    'zh-TW': '網路連線無法使用', 'ko-KR': '네트워크에 연결할 수 없습니다', 'ne-NP': 'इन्टरनेट जोडिएको छैन',
  },
  desc: {
    'zh-CN': '请打开 3G、4G 或 Wi-Fi 后再刷新页面', 'en-US': 'Turn on mobile data or Wi‑Fi, then reload', 'ja-JP': 'モバイル通信かWi‑Fiをオンにしてください', 'vi-VN': 'Hãy bật dữ liệu di động hoặc Wi‑Fi rồi tải lại',
    'zh-TW': '請開啟行動數據或 Wi‑Fi 後重新載入', 'ko-KR': '모바일 데이터나 Wi‑Fi를 켜 주세요', 'ne-NP': 'मोबाइल डाटा वा Wi‑Fi खोलेर फेरि लोड गर्नुहोस्',
  },
  refresh: {
    'zh-CN': '重新加载', 'en-US': 'Reload', 'ja-JP': '再読み込み', 'vi-VN': 'Tải lại',
    'zh-TW': '重新載入', 'ko-KR': '다시 불러오기', 'ne-NP': 'फेरि लोड गर्नुहोस्',
  },
  retryToSystemTitle: {
    'zh-CN': '提示', 'en-US': 'Notice', 'ja-JP': 'お知らせ', 'vi-VN': 'Thông báo',
    'zh-TW': '提示', 'ko-KR': '알림', 'ne-NP': 'सूचना',
  },
  retryToSystemContent: {
    'zh-CN': '多次刷新仍无法连接网络，是否直接进入应用？', 'en-US': 'Still no network after many refresh attempts. Go directly to the app?', 'ja-JP': '何度更新してもネットワークに接続できません。アプリへ直接進みますか？', 'vi-VN': 'Đã thử lại nhiều lần mà vẫn không có mạng. Vào thẳng ứng dụng?',
    'zh-TW': '多次重新載入仍無法連線，要直接進入 App 嗎？', 'ko-KR': '여러 번 시도해도 네트워크에 연결되지 않습니다. 바로 앱으로 들어갈까요?', 'ne-NP': 'धेरै पटक प्रयास गर्दा पनि इन्टरनेट जोडिएन। सिधै एपमा जाने?',
  },
  checkingNetworkToast: {
    'zh-CN': '正在检查网络，请稍候', 'en-US': 'Checking network, please wait', 'ja-JP': 'ネットワークを確認しています。しばらくお待ちください', 'vi-VN': 'Đang kiểm tra mạng. Vui lòng chờ',
    'zh-TW': '正在檢查網路，請稍候', 'ko-KR': '네트워크를 확인하고 있습니다. 잠시만 기다려 주세요', 'ne-NP': 'इन्टरनेट जाँच्दै, एकछिन पर्खनुहोस्',
  },
})
