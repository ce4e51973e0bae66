import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('common', {
  loading: {
    'zh-CN': '加载中...', 'en-US': 'Loading...', 'ja-JP': '読み込み中...', 'vi-VN': 'Đang tải...',
    'zh-TW': '載入中...', 'ko-KR': '불러오는 중...', 'ne-NP': 'लोड हुँदैछ...',
  },
  loadMore: {
    'zh-CN': '查看更多', 'en-US': 'Show more', 'ja-JP': 'もっと見る', 'vi-VN': 'Xem thêm',
    'zh-TW': '查看更多', 'ko-KR': '더 보기', 'ne-NP': 'थप हेर्नुहोस्',
  },
  more: {
    'zh-CN': '更多', 'en-US': 'More', 'ja-JP': 'もっと見る', 'vi-VN': 'Xem thêm',
    'zh-TW': '更多', 'ko-KR': '더 보기', 'ne-NP': 'थप',
  },
  allLoaded: {
    'zh-CN': '已全部加载', 'en-US': 'All loaded', 'ja-JP': 'すべて読み込みました', 'vi-VN': 'Đã tải hết',
    'zh-TW': '已全部載入', 'ko-KR': '모두 불러왔습니다', 'ne-NP': 'सबै लोड भयो',
  },
  loadFailedTap: {
    'zh-CN': '加载失败，点按重试', 'en-US': 'Couldn’t load. Tap to try again', 'ja-JP': '読み込めませんでした。タップで再試行', 'vi-VN': 'Không tải được. Chạm để thử lại',
    'zh-TW': '載入失敗，點一下重試', 'ko-KR': '불러오지 못했습니다. 눌러서 다시 시도', 'ne-NP': 'लोड हुन सकेन। फेरि प्रयास गर्न थिच्नुहोस्',
  },
  cancel: {
    'zh-CN': '取消', 'en-US': 'Cancel', 'ja-JP': 'キャンセル', 'vi-VN': 'Hủy',
    'zh-TW': '取消', 'ko-KR': '취소', 'ne-NP': 'रद्द गर्नुहोस्',
  },
  confirm: {
    'zh-CN': '确认', 'en-US': 'Confirm', 'ja-JP': '確認', 'vi-VN': 'Xác nhận',
    'zh-TW': '確認', 'ko-KR': '확인', 'ne-NP': 'पुष्टि गर्नुहोस्',
  },
  listEnd: {
    'zh-CN': '— 到底了 —', 'en-US': '— You’ve reached the end —', 'ja-JP': '— これで全部です —', 'vi-VN': '— Đã hết —',
    'zh-TW': '— 到底了 —', 'ko-KR': '— 마지막입니다 —', 'ne-NP': '— यत्ति नै हो —',
  },
  user: {
    'zh-CN': '用户', 'en-US': 'User', 'ja-JP': 'ユーザー', 'vi-VN': 'Người dùng',
    'zh-TW': '使用者', 'ko-KR': '사용자', 'ne-NP': 'प्रयोगकर्ता',
  },
  loginExpired: {
    'zh-CN': '登录已过期,请重新登录', 'en-US': 'Your session has expired. Please sign in again', 'ja-JP': 'ログインの有効期限が切れました。再度ログインしてください', 'vi-VN': 'Phiên đăng nhập đã hết hạn. Vui lòng đăng nhập lại',
    'zh-TW': '登入已過期，請重新登入', 'ko-KR': '로그인이 만료되었습니다. 다시 로그인해 주세요', 'ne-NP': 'लगइनको म्याद सकियो। फेरि लगइन गर्नुहोस्',
  },
  networkError: {
    'zh-CN': '网络错误,请稍后重试', 'en-US': 'Network error. Please try again later', 'ja-JP': '通信エラーです。しばらくしてからもう一度お試しください', 'vi-VN': 'Lỗi mạng. Vui lòng thử lại sau',
    'zh-TW': '網路錯誤，請稍後再試', 'ko-KR': '네트워크 오류입니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'नेटवर्कमा समस्या भयो। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  formerPrice: {
    'zh-CN': '原价', 'en-US': 'Was', 'ja-JP': '値下げ前', 'vi-VN': 'Giá cũ',
    'zh-TW': '原價', 'ko-KR': '할인 전', 'ne-NP': 'पहिलेको मूल्य',
  },
  copied: {
    'zh-CN': '已复制', 'en-US': 'Copied', 'ja-JP': 'コピーしました', 'vi-VN': 'Đã sao chép',
    'zh-TW': '已複製', 'ko-KR': '복사했습니다', 'ne-NP': 'कपी भयो',
  },
  copyFailed: {
    'zh-CN': '复制失败', 'en-US': 'Couldn’t copy', 'ja-JP': 'コピーに失敗しました', 'vi-VN': 'Không sao chép được',
    'zh-TW': '複製失敗', 'ko-KR': '복사하지 못했습니다', 'ne-NP': 'कपी गर्न सकिएन',
  },
})
