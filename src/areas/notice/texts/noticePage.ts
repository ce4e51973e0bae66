import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('noticePage', {
  orderListTitle: {
    'zh-CN': '订单信息', 'en-US': 'Order Info', 'ja-JP': '注文情報', 'vi-VN': 'Thông tin đơn hàng',
    'zh-TW': '訂單資訊', 'ko-KR': '주문 정보', 'ne-NP': 'अर्डरको जानकारी',
  },
  systemListTitle: {
    'zh-CN': '系统通知', 'en-US': 'System Notice', 'ja-JP': 'システム通知', 'vi-VN': 'Thông báo hệ thống',
    'zh-TW': '系統通知', 'ko-KR': '시스템 알림', 'ne-NP': 'प्रणालीका सूचना',
  },
  notifyTitle: {
    'zh-CN': '通知消息', 'en-US': 'Notifications', 'ja-JP': '通知', 'vi-VN': 'Thông báo',
    'zh-TW': '通知訊息', 'ko-KR': '알림', 'ne-NP': 'सूचना',
  },
  fallbackNotice: {
    'zh-CN': '通知', 'en-US': 'Notice', 'ja-JP': 'お知らせ', 'vi-VN': 'Thông báo',
    'zh-TW': '通知', 'ko-KR': '알림', 'ne-NP': 'सूचना',
  },
  noMoreData: {
    'zh-CN': '没有更多了', 'en-US': 'No more data', 'ja-JP': 'これ以上ありません', 'vi-VN': 'Không còn nữa',
    'zh-TW': '沒有更多了', 'ko-KR': '더 이상 없습니다', 'ne-NP': 'अरू छैन',
  },
  checkingTarget: {
    'zh-CN': '加载中...', 'en-US': 'Loading...', 'ja-JP': '読み込み中...', 'vi-VN': 'Đang tải...',
    'zh-TW': '載入中...', 'ko-KR': '불러오는 중...', 'ne-NP': 'लोड हुँदैछ...',
  },
  targetNotFound: {
    'zh-CN': '未找到相关记录，请在订单列表中查看', 'en-US': 'This couldn’t be found. Please check your order list', 'ja-JP': '対象データが見つかりません。注文一覧からご確認ください', 'vi-VN': 'Không tìm thấy dữ liệu. Vui lòng kiểm tra trong danh sách đơn hàng',
    'zh-TW': '找不到相關紀錄，請至訂單列表查看', 'ko-KR': '해당 내역을 찾을 수 없습니다. 주문 목록에서 확인해 주세요', 'ne-NP': 'यो भेटिएन। अर्डर सूचीमा हेर्नुहोस्',
  },
  emptyDetail: {
    'zh-CN': '暂无内容', 'en-US': 'No content', 'ja-JP': '内容はありません', 'vi-VN': 'Không có nội dung',
    'zh-TW': '尚無內容', 'ko-KR': '내용이 없습니다', 'ne-NP': 'कुनै सामग्री छैन',
  },
  translate: {
    'zh-CN': '翻译', 'en-US': 'Translate', 'ja-JP': '翻訳', 'vi-VN': 'Dịch',
    'zh-TW': '翻譯', 'ko-KR': '번역', 'ne-NP': 'अनुवाद',
  },
  translating: {
    'zh-CN': '翻译中...', 'en-US': 'Translating...', 'ja-JP': '翻訳中...', 'vi-VN': 'Đang dịch...',
    'zh-TW': '翻譯中...', 'ko-KR': '번역 중...', 'ne-NP': 'अनुवाद हुँदैछ...',
  },
  showOriginal: {
    'zh-CN': '显示原文', 'en-US': 'Show original', 'ja-JP': '原文を表示', 'vi-VN': 'Xem bản gốc',
    'zh-TW': '顯示原文', 'ko-KR': '원문 보기', 'ne-NP': 'मूल पाठ हेर्नुहोस्',
  },
  translationFailed: {
    'zh-CN': '翻译失败，请稍后再试', 'en-US': 'Translation failed. Please try again later.', 'ja-JP': '翻訳に失敗しました。しばらくしてからもう一度お試しください', 'vi-VN': 'Không dịch được. Vui lòng thử lại sau',
    'zh-TW': '翻譯失敗，請稍後再試', 'ko-KR': '번역하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अनुवाद हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  fromPrefix: {
    'zh-CN': '来自 ', 'en-US': 'From ', 'ja-JP': '送信元 ', 'vi-VN': 'Từ ',
    'zh-TW': '來自 ', 'ko-KR': '보낸 사람: ', 'ne-NP': 'पठाउने: ',
  },
  notifyEmpty: {
    'zh-CN': '暂无优惠券、直播或新品通知', 'en-US': 'No coupon, live, or new product updates', 'ja-JP': 'クーポン、配信、新商品のお知らせはありません', 'vi-VN': 'Chưa có thông báo về phiếu giảm giá, livestream hay sản phẩm mới',
    'zh-TW': '尚無優惠券、直播或新品通知', 'ko-KR': '쿠폰, 라이브, 신상품 소식이 없습니다', 'ne-NP': 'कुपन, लाइभ वा नयाँ सामानको सूचना छैन',
  },
  logisticsEmpty: {
    'zh-CN': '暂无交易物流消息', 'en-US': 'No logistics updates found', 'ja-JP': '取引物流メッセージは見つかりませんでした', 'vi-VN': 'Chưa có thông báo giao dịch hay vận chuyển',
    'zh-TW': '尚無交易物流訊息', 'ko-KR': '거래·배송 알림이 없습니다', 'ne-NP': 'अर्डर वा डेलिभरीको सूचना भेटिएन',
  },
})
