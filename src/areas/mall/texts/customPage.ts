import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('customPage', {
  loadFailedTitle: {
    'zh-CN': '页面加载失败', 'en-US': 'Couldn’t load the page', 'ja-JP': 'ページを読み込めませんでした', 'vi-VN': 'Không tải được trang',
    'zh-TW': '頁面載入失敗', 'ko-KR': '페이지를 불러오지 못했습니다', 'ne-NP': 'पेज लोड हुन सकेन',
  },
  shareTitle: {
    'zh-CN': '分享', 'en-US': 'Share', 'ja-JP': '共有', 'vi-VN': 'Chia sẻ',
    'zh-TW': '分享', 'ko-KR': '공유', 'ne-NP': 'सेयर',
  },
  missingParams: {
    'zh-CN': '页面参数缺失', 'en-US': 'This link is incomplete', 'ja-JP': 'リンクにページの指定がありません', 'vi-VN': 'Liên kết không chỉ rõ trang nào',
    'zh-TW': '連結中沒有指定頁面', 'ko-KR': '링크에 페이지 정보가 없습니다', 'ne-NP': 'लिङ्कमा पेजको जानकारी छैन',
  },
  timeout: {
    'zh-CN': '页面加载超时，请稍后重试', 'en-US': 'The page is taking too long. Please try again later', 'ja-JP': '読み込みに時間がかかっています。しばらくしてからもう一度お試しください', 'vi-VN': 'Tải trang quá lâu. Vui lòng thử lại sau',
    'zh-TW': '頁面載入逾時，請稍後再試', 'ko-KR': '시간이 초과되었습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'पेज खुल्न धेरै समय लाग्यो। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  unavailable: {
    'zh-CN': '页面不存在或暂时无法访问', 'en-US': 'This page doesn’t exist or isn’t available now', 'ja-JP': 'ページが存在しないか、現在表示できません', 'vi-VN': 'Trang không tồn tại hoặc tạm thời không mở được',
    'zh-TW': '頁面不存在或暫時無法瀏覽', 'ko-KR': '페이지가 없거나 지금은 열 수 없습니다', 'ne-NP': 'यो पेज छैन वा अहिले खोल्न मिल्दैन',
  },
  invalidData: {
    'zh-CN': '页面数据异常', 'en-US': 'The page’s content can’t be read', 'ja-JP': 'ページのデータに問題があります', 'vi-VN': 'Dữ liệu của trang bị lỗi',
    'zh-TW': '頁面資料異常', 'ko-KR': '페이지 데이터에 문제가 있습니다', 'ne-NP': 'पेजको डेटामा समस्या छ',
  },
  networkError: {
    'zh-CN': '网络异常，请稍后重试', 'en-US': 'Network error. Please try again later', 'ja-JP': '通信エラーです。しばらくしてからもう一度お試しください', 'vi-VN': 'Lỗi mạng. Vui lòng thử lại sau',
    'zh-TW': '網路異常，請稍後再試', 'ko-KR': '네트워크 오류입니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'नेटवर्कमा समस्या भयो। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  temporarilyUnavailable: {
    'zh-CN': '页面暂时无法访问', 'en-US': 'This page isn’t available right now', 'ja-JP': '現在このページを表示できません', 'vi-VN': 'Tạm thời không mở được trang',
    'zh-TW': '頁面暫時無法瀏覽', 'ko-KR': '지금은 페이지를 열 수 없습니다', 'ne-NP': 'यो पेज अहिले खोल्न मिल्दैन',
  },
  backHome: {
    'zh-CN': '返回首页', 'en-US': 'Back to home', 'ja-JP': 'ホームへ戻る', 'vi-VN': 'Về trang chủ',
    'zh-TW': '返回首頁', 'ko-KR': '홈으로', 'ne-NP': 'होममा फर्कनुहोस्',
  },
  reload: {
    'zh-CN': '重新加载', 'en-US': 'Reload', 'ja-JP': '再読み込み', 'vi-VN': 'Tải lại',
    'zh-TW': '重新載入', 'ko-KR': '다시 불러오기', 'ne-NP': 'फेरि लोड गर्नुहोस्',
  },
})
