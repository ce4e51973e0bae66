import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('orderCommentPage', {
  title: {
    'zh-CN': '评价', 'en-US': 'Write a review', 'ja-JP': 'レビューを書く', 'vi-VN': 'Viết đánh giá',
    'zh-TW': '評價', 'ko-KR': '리뷰 작성', 'ne-NP': 'रिभ्यु लेख्नुहोस्',
  },
  loadingTitle: {
    'zh-CN': '正在加载评价商品', 'en-US': 'Loading the products to review', 'ja-JP': 'レビューする商品を読み込み中', 'vi-VN': 'Đang tải sản phẩm cần đánh giá',
    'zh-TW': '正在載入評價商品', 'ko-KR': '리뷰할 상품을 불러오는 중', 'ne-NP': 'रिभ्यु गर्ने सामान लोड हुँदैछ',
  },
  loadingDesc: {
    'zh-CN': '请稍候，正在读取订单商品', 'en-US': 'Please wait a moment', 'ja-JP': 'しばらくお待ちください', 'vi-VN': 'Vui lòng đợi trong giây lát',
    'zh-TW': '請稍候，正在讀取訂單商品', 'ko-KR': '잠시만 기다려 주세요', 'ne-NP': 'कृपया एकछिन पर्खनुहोस्',
  },
  loadFailedTitle: {
    'zh-CN': '评价信息加载失败', 'en-US': 'Couldn’t load the order', 'ja-JP': '注文を読み込めませんでした', 'vi-VN': 'Không tải được đơn hàng',
    'zh-TW': '評價資訊載入失敗', 'ko-KR': '주문을 불러오지 못했습니다', 'ne-NP': 'अर्डर लोड हुन सकेन',
  },
  loadFailedDesc: {
    'zh-CN': '网络或接口暂时不可用，请返回后重试', 'en-US': 'Check your connection and try again', 'ja-JP': '通信状況を確認して、もう一度お試しください', 'vi-VN': 'Vui lòng kiểm tra kết nối và thử lại',
    'zh-TW': '網路或服務暫時無法使用，請返回後再試', 'ko-KR': '연결 상태를 확인한 뒤 다시 시도해 주세요', 'ne-NP': 'इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  emptyTitle: {
    'zh-CN': '暂无可评价商品', 'en-US': 'Nothing to review', 'ja-JP': 'レビューできる商品はありません', 'vi-VN': 'Không có sản phẩm để đánh giá',
    'zh-TW': '尚無可評價的商品', 'ko-KR': '리뷰할 상품이 없습니다', 'ne-NP': 'रिभ्यु गर्ने सामान छैन',
  },
  emptyDesc: {
    'zh-CN': '订单可能已评价、已失效，或当前账号暂无可评价内容', 'en-US': 'This order may have been reviewed already, or is no longer valid', 'ja-JP': 'この注文はレビュー済みか、無効になっている可能性があります', 'vi-VN': 'Đơn hàng có thể đã được đánh giá hoặc không còn hiệu lực',
    'zh-TW': '訂單可能已評價、已失效，或目前帳號沒有可評價的內容', 'ko-KR': '이미 리뷰를 작성했거나 유효하지 않은 주문일 수 있습니다', 'ne-NP': 'यो अर्डरको रिभ्यु भइसकेको वा अर्डर अमान्य भएको हुन सक्छ',
  },
  backToOrders: {
    'zh-CN': '返回订单列表', 'en-US': 'Back to orders', 'ja-JP': '注文一覧に戻る', 'vi-VN': 'Về danh sách đơn hàng',
    'zh-TW': '返回訂單列表', 'ko-KR': '주문 목록으로', 'ne-NP': 'अर्डर सूचीमा फर्कनुहोस्',
  },
  ratingProduct: {
    'zh-CN': '商品品质', 'en-US': 'Quality', 'ja-JP': '商品の品質', 'vi-VN': 'Chất lượng',
    'zh-TW': '商品品質', 'ko-KR': '상품 품질', 'ne-NP': 'गुणस्तर',
  },
  ratingLogistics: {
    'zh-CN': '配送', 'en-US': 'Delivery', 'ja-JP': '配送', 'vi-VN': 'Giao hàng',
    'zh-TW': '配送', 'ko-KR': '배송', 'ne-NP': 'डेलिभरी',
  },
  ratingService: {
    'zh-CN': '客服服务', 'en-US': 'Service', 'ja-JP': '店舗の対応', 'vi-VN': 'Phục vụ',
    'zh-TW': '客服服務', 'ko-KR': '고객 응대', 'ne-NP': 'ग्राहक सेवा',
  },
  commentLabel: {
    'zh-CN': '评价内容', 'en-US': 'Your review', 'ja-JP': 'レビュー本文', 'vi-VN': 'Nhận xét của bạn',
    'zh-TW': '評價內容', 'ko-KR': '리뷰 내용', 'ne-NP': 'तपाईंको रिभ्यु',
  },
  placeholder: {
    'zh-CN': '欢迎分享你的购物感受...', 'en-US': 'Tell others what you think…', 'ja-JP': '商品の感想をお聞かせください…', 'vi-VN': 'Hãy chia sẻ cảm nhận của bạn…',
    'zh-TW': '歡迎分享你的購物心得…', 'ko-KR': '리뷰를 들려주세요…', 'ne-NP': 'किनमेलको अनुभव लेख्नुहोस्…',
  },
  submit: {
    'zh-CN': '提交', 'en-US': 'Submit', 'ja-JP': '投稿する', 'vi-VN': 'Gửi',
    'zh-TW': '送出', 'ko-KR': '등록', 'ne-NP': 'पठाउनुहोस्',
  },
  submitting: {
    'zh-CN': '提交中...', 'en-US': 'Submitting…', 'ja-JP': '送信中…', 'vi-VN': 'Đang gửi…',
    'zh-TW': '送出中…', 'ko-KR': '등록 중…', 'ne-NP': 'पठाउँदै…',
  },
  commentSuccess: {
    'zh-CN': '评价已提交', 'en-US': 'Review submitted', 'ja-JP': 'レビューを投稿しました', 'vi-VN': 'Đã gửi đánh giá',
    'zh-TW': '評價已送出', 'ko-KR': '리뷰를 등록했습니다', 'ne-NP': 'रिभ्यु पठाइयो',
  },
  submitFailed: {
    'zh-CN': '提交失败，请稍后重试', 'en-US': 'Couldn’t submit. Please try again later', 'ja-JP': '送信できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không gửi được. Vui lòng thử lại sau',
    'zh-TW': '送出失敗，請稍後再試', 'ko-KR': '등록하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
})
