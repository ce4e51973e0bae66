import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('userMapPage', {
  title: {
    'zh-CN': '选择地区', 'en-US': 'Choose a region', 'ja-JP': '地域を選択', 'vi-VN': 'Chọn khu vực',
    'zh-TW': '選擇地區', 'ko-KR': '지역 선택', 'ne-NP': 'क्षेत्र छान्नुहोस्',
  },
  loadFailed: {
    'zh-CN': '地区信息加载失败', 'en-US': 'The regions couldn’t be loaded', 'ja-JP': '地域情報を読み込めませんでした', 'vi-VN': 'Không tải được thông tin khu vực',
    'zh-TW': '地區資訊載入失敗', 'ko-KR': '지역 정보를 불러오지 못했습니다', 'ne-NP': 'क्षेत्रको जानकारी लोड हुन सकेन',
  },
  loadFailedRetry: {
    'zh-CN': '请检查网络后重试', 'en-US': 'Check your connection and try again', 'ja-JP': '通信状況を確認して、もう一度お試しください', 'vi-VN': 'Hãy kiểm tra kết nối mạng rồi thử lại',
    'zh-TW': '請檢查網路後再試一次', 'ko-KR': '네트워크를 확인하고 다시 시도해 주세요', 'ne-NP': 'इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  checkingNetwork: {
    'zh-CN': '正在检查网络', 'en-US': 'Checking the network', 'ja-JP': 'ネットワークを確認しています', 'vi-VN': 'Đang kiểm tra mạng',
    'zh-TW': '正在檢查網路', 'ko-KR': '네트워크를 확인하고 있습니다', 'ne-NP': 'इन्टरनेट जाँच्दै',
  },
  areaLoading: {
    'zh-CN': '正在加载地区', 'en-US': 'Loading regions', 'ja-JP': '地域を読み込み中', 'vi-VN': 'Đang tải khu vực',
    'zh-TW': '正在載入地區', 'ko-KR': '지역을 불러오는 중', 'ne-NP': 'क्षेत्रहरू लोड हुँदैछन्',
  },
  loadingDesc: {
    'zh-CN': '地区数据准备好后即可选择', 'en-US': 'You can choose as soon as they load', 'ja-JP': '準備ができるとお選びいただけます', 'vi-VN': 'Bạn có thể chọn ngay khi dữ liệu sẵn sàng',
    'zh-TW': '地區資料準備好後即可選擇', 'ko-KR': '준비되면 바로 선택할 수 있습니다', 'ne-NP': 'तयार हुनासाथ छान्न सकिन्छ',
  },
  networkUnavailable: {
    'zh-CN': '网络连接不可用', 'en-US': 'No network connection', 'ja-JP': 'ネットワークに接続できません', 'vi-VN': 'Không có kết nối mạng',
    'zh-TW': '網路連線無法使用', 'ko-KR': '네트워크에 연결할 수 없습니다', 'ne-NP': 'इन्टरनेट जोडिएको छैन',
  },
  emptyData: {
    'zh-CN': '暂无地区数据', 'en-US': 'No regions available', 'ja-JP': '地域データがありません', 'vi-VN': 'Chưa có dữ liệu khu vực',
    'zh-TW': '尚無地區資料', 'ko-KR': '지역 데이터가 없습니다', 'ne-NP': 'क्षेत्रको जानकारी छैन',
  },
})
