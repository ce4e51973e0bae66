/*
 * Holds the checkout's wording about coupons in seven languages: choosing one, what kind it is,
 * getting a new one, and why none can be used or loaded. The set has the name 'orderAdd' in common
 * with checkout and checkoutDelivery but repeats none of their keys. No text here has a mark to
 * fill in; where a name or a date belongs, the text is made to be joined to it.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * shopCouponSuffix goes straight after a name, so each language brings its own joint: a space in
 * English and Korean, a particle in Japanese, a colon in Vietnamese. Trimming it would run the
 * words together. couponEndDate works the other way round and ends in a space or a wide colon,
 * ready for the date. coupon and couponDiscount read the same in English, Japanese and Korean but
 * not in Chinese, so they can't be merged. A failed load has one text for trying later and one for
 * the connection, while a failed receipt has only the first.
 */
export default defineTexts('orderAdd', {
  coupon: {
    'zh-CN': '优惠券', 'en-US': 'Coupon', 'ja-JP': 'クーポン', 'vi-VN': 'Phiếu giảm giá',
    'zh-TW': '優惠券', 'ko-KR': '쿠폰', 'ne-NP': 'कुपन',
  },
  shopCouponSuffix: {
    'zh-CN': '优惠券', 'en-US': ' coupon', 'ja-JP': 'のクーポン', 'vi-VN': ': phiếu giảm giá',
    'zh-TW': '優惠券', 'ko-KR': ' 쿠폰', 'ne-NP': 'को कुपन',
  },
  pleaseChoose: {
    'zh-CN': '请选择', 'en-US': 'Choose', 'ja-JP': '選択する', 'vi-VN': 'Chọn',
    'zh-TW': '請選擇', 'ko-KR': '선택', 'ne-NP': 'छान्नुहोस्',
  },
  couponDisabledForSpecial: {
    'zh-CN': '不可使用', 'en-US': 'Not available', 'ja-JP': '利用できません', 'vi-VN': 'Không áp dụng',
    'zh-TW': '無法使用', 'ko-KR': '사용 불가', 'ne-NP': 'चल्दैन',
  },
  couponDisabledForSpecialToast: {
    'zh-CN': '特殊积分商品不可使用优惠券', 'en-US': 'Coupons can’t be used on special points products', 'ja-JP': '特別ポイント商品にはクーポンを使えません', 'vi-VN': 'Không dùng được phiếu giảm giá cho sản phẩm điểm đặc biệt',
    'zh-TW': '特殊點數商品無法使用優惠券', 'ko-KR': '특별 포인트 상품에는 쿠폰을 사용할 수 없습니다', 'ne-NP': 'विशेष पोइन्ट सामानमा कुपन चल्दैन',
  },
  couponShipping: {
    'zh-CN': '免运费', 'en-US': 'Free shipping', 'ja-JP': '送料無料', 'vi-VN': 'Miễn phí vận chuyển',
    'zh-TW': '免運費', 'ko-KR': '무료 배송', 'ne-NP': 'निःशुल्क डेलिभरी',
  },
  couponReduction: {
    'zh-CN': '立减', 'en-US': 'Save', 'ja-JP': '値引き', 'vi-VN': 'Giảm',
    'zh-TW': '現折', 'ko-KR': '즉시 할인', 'ne-NP': 'छुट',
  },
  couponDiscount: {
    'zh-CN': '折扣', 'en-US': 'Coupon', 'ja-JP': 'クーポン', 'vi-VN': 'Ưu đãi',
    'zh-TW': '折扣', 'ko-KR': '쿠폰', 'ne-NP': 'अफर',
  },
  couponSelected: {
    'zh-CN': '已选择', 'en-US': 'Selected', 'ja-JP': '選択中', 'vi-VN': 'Đã chọn',
    'zh-TW': '已選擇', 'ko-KR': '선택됨', 'ne-NP': 'छानिएको',
  },
  useNow: {
    'zh-CN': '立即使用', 'en-US': 'Use', 'ja-JP': '使う', 'vi-VN': 'Dùng ngay',
    'zh-TW': '立即使用', 'ko-KR': '사용하기', 'ne-NP': 'प्रयोग गर्नुहोस्',
  },
  receiveNow: {
    'zh-CN': '立即领取', 'en-US': 'Get', 'ja-JP': '受け取る', 'vi-VN': 'Nhận ngay',
    'zh-TW': '立即領取', 'ko-KR': '받기', 'ne-NP': 'लिनुहोस्',
  },
  receiving: {
    'zh-CN': '领取中...', 'en-US': 'Getting it…', 'ja-JP': '受け取り中…', 'vi-VN': 'Đang nhận…',
    'zh-TW': '領取中…', 'ko-KR': '받는 중…', 'ne-NP': 'लिँदै…',
  },
  couponEndDate: {
    'zh-CN': '有效期至：', 'en-US': 'Valid until ', 'ja-JP': '有効期限：', 'vi-VN': 'Hạn dùng: ',
    'zh-TW': '有效期限：', 'ko-KR': '유효 기간: ', 'ne-NP': 'म्याद: ',
  },
  couponLoading: {
    'zh-CN': '正在加载优惠券...', 'en-US': 'Loading coupons…', 'ja-JP': 'クーポンを読み込み中…', 'vi-VN': 'Đang tải phiếu giảm giá…',
    'zh-TW': '正在載入優惠券…', 'ko-KR': '쿠폰을 불러오는 중…', 'ne-NP': 'कुपन लोड हुँदैछ…',
  },
  noCoupons: {
    'zh-CN': '暂无可用优惠券', 'en-US': 'No coupons for this order', 'ja-JP': '使えるクーポンがありません', 'vi-VN': 'Không có phiếu giảm giá dùng được',
    'zh-TW': '目前沒有可用優惠券', 'ko-KR': '사용할 수 있는 쿠폰이 없습니다', 'ne-NP': 'प्रयोग गर्न मिल्ने कुपन छैन',
  },
  couponLoadFailedRetry: {
    'zh-CN': '优惠券加载失败，请稍后重试', 'en-US': 'Couldn’t load the coupons. Try again later', 'ja-JP': 'クーポンを読み込めませんでした。しばらくしてからお試しください', 'vi-VN': 'Không tải được phiếu giảm giá. Vui lòng thử lại sau',
    'zh-TW': '優惠券載入失敗，請稍後再試', 'ko-KR': '쿠폰을 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'कुपन लोड भएन। केही समयपछि प्रयास गर्नुहोस्',
  },
  couponLoadFailedNetwork: {
    'zh-CN': '优惠券加载失败，请检查网络后重试', 'en-US': 'Couldn’t load the coupons. Check your connection and try again', 'ja-JP': 'クーポンを読み込めませんでした。通信状況を確認してください', 'vi-VN': 'Không tải được phiếu giảm giá. Vui lòng kiểm tra mạng rồi thử lại',
    'zh-TW': '優惠券載入失敗，請檢查網路後重試', 'ko-KR': '쿠폰을 불러오지 못했습니다. 네트워크를 확인해 주세요', 'ne-NP': 'कुपन लोड भएन। इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  receiveFailedRetry: {
    'zh-CN': '领取失败，请稍后重试', 'en-US': 'Couldn’t get the coupon. Try again later', 'ja-JP': '受け取れませんでした。しばらくしてからお試しください', 'vi-VN': 'Không nhận được phiếu. Vui lòng thử lại sau',
    'zh-TW': '領取失敗，請稍後再試', 'ko-KR': '쿠폰을 받지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'कुपन लिन सकिएन। केही समयपछि प्रयास गर्नुहोस्',
  },
  receiveSuccess: {
    'zh-CN': '领取成功', 'en-US': 'Coupon received', 'ja-JP': 'クーポンを取得しました', 'vi-VN': 'Đã nhận phiếu giảm giá',
    'zh-TW': '領取成功', 'ko-KR': '쿠폰을 받았습니다', 'ne-NP': 'कुपन पाउनुभयो',
  },
})
