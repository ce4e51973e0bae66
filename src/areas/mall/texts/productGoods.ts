/*
 * Holds the wording of the product page, from loading and pictures through coupons, options and
 * purchase to delivery, reviews, forum posts and the shop. Each key maps the same seven locale
 * tags to a string. Names in braces mark values to be filled in, and they are spelled alike in all
 * seven languages although their position in the sentence moves. Three English texts also carry a
 * singular and a plural word tied to the count, as in {count|piece|pieces}: 1 reads "1 piece" and
 * 3 reads "3 pieces". Renaming a placeholder therefore means changing all seven strings and
 * whatever supplies the value.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Keys that look like duplicates differ in some language: couponReceived and couponReceiveSuccess
 * match in Chinese but not in English, and selectLabel and specTitle match in English but not in
 * Japanese. The yen sign is part of the coupon texts, so limit and price are bare amounts, whereas
 * discount must be a whole phrase: "10% off" with limit 1000 reads "10% off ¥1000 or more". Spaces
 * inside the separators count: "Color" and "Size" joined with the English specSeparator make
 * pleaseSelect read "Choose Color, Size". In five locales selected is only {specs}, so an empty
 * value leaves nothing to show.
 */
export default defineTexts('productGoods', {
  // Loading
  loading: {
    'zh-CN': '加载中...', 'en-US': 'Loading...', 'ja-JP': '読み込み中...', 'vi-VN': 'Đang tải...',
    'zh-TW': '載入中...', 'ko-KR': '불러오는 중...', 'ne-NP': 'लोड हुँदैछ...',
  },
  loadFailedTitle: {
    'zh-CN': '商品加载失败', 'en-US': 'Couldn’t load this product', 'ja-JP': '商品を読み込めませんでした', 'vi-VN': 'Không tải được sản phẩm',
    'zh-TW': '商品載入失敗', 'ko-KR': '상품을 불러오지 못했습니다', 'ne-NP': 'सामान लोड हुन सकेन',
  },
  loadFailedDesc: {
    'zh-CN': '请检查网络后重试', 'en-US': 'Check your connection and try again', 'ja-JP': '通信状況を確認して、もう一度お試しください', 'vi-VN': 'Vui lòng kiểm tra mạng rồi thử lại',
    'zh-TW': '請檢查網路後再試', 'ko-KR': '네트워크를 확인하고 다시 시도해 주세요', 'ne-NP': 'नेटवर्क जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  loadFailed: {
    'zh-CN': '商品加载失败,请稍后重试', 'en-US': 'Something went wrong. Please try again later', 'ja-JP': 'しばらくしてからもう一度お試しください', 'vi-VN': 'Đã có lỗi. Vui lòng thử lại sau',
    'zh-TW': '商品載入失敗，請稍後再試', 'ko-KR': '잠시 후 다시 시도해 주세요', 'ne-NP': 'केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  loadTimeout: {
    'zh-CN': '商品加载超时,请稍后重试', 'en-US': 'This is taking too long. Please try again later', 'ja-JP': '読み込みに時間がかかっています。しばらくしてからお試しください', 'vi-VN': 'Tải quá lâu. Vui lòng thử lại sau',
    'zh-TW': '商品載入逾時，請稍後再試', 'ko-KR': '시간이 오래 걸리고 있습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'धेरै समय लाग्यो। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  reload: {
    'zh-CN': '重新加载', 'en-US': 'Reload', 'ja-JP': '再読み込み', 'vi-VN': 'Tải lại',
    'zh-TW': '重新載入', 'ko-KR': '다시 불러오기', 'ne-NP': 'फेरि लोड गर्नुहोस्',
  },
  retry: {
    'zh-CN': '重试', 'en-US': 'Try again', 'ja-JP': '再試行', 'vi-VN': 'Thử lại',
    'zh-TW': '重試', 'ko-KR': '다시 시도', 'ne-NP': 'फेरि प्रयास गर्नुहोस्',
  },
  actionFailed: {
    'zh-CN': '操作失败，请稍后重试', 'en-US': 'That didn’t work. Please try again later', 'ja-JP': '操作できませんでした。しばらくしてからお試しください', 'vi-VN': 'Thao tác không thành công. Vui lòng thử lại sau',
    'zh-TW': '操作失敗，請稍後再試', 'ko-KR': '처리하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'काम हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },

  // Bar, pictures and name
  search: {
    'zh-CN': '搜索', 'en-US': 'Search', 'ja-JP': '検索', 'vi-VN': 'Tìm kiếm',
    'zh-TW': '搜尋', 'ko-KR': '검색', 'ne-NP': 'खोज्नुहोस्',
  },
  favorite: {
    'zh-CN': '收藏', 'en-US': 'Favorite', 'ja-JP': 'お気に入り', 'vi-VN': 'Yêu thích',
    'zh-TW': '收藏', 'ko-KR': '즐겨찾기', 'ne-NP': 'सेभ',
  },
  pictures: {
    'zh-CN': '商品图片', 'en-US': 'Product pictures', 'ja-JP': '商品画像', 'vi-VN': 'Ảnh sản phẩm',
    'zh-TW': '商品圖片', 'ko-KR': '상품 이미지', 'ne-NP': 'सामानका फोटो',
  },
  enlarge: {
    'zh-CN': '查看大图', 'en-US': 'Enlarge picture', 'ja-JP': '画像を拡大', 'vi-VN': 'Phóng to ảnh',
    'zh-TW': '查看大圖', 'ko-KR': '이미지 크게 보기', 'ne-NP': 'फोटो ठूलो पार्नुहोस्',
  },
  sold: {
    'zh-CN': '已售 {count}+', 'en-US': '{count}+ sold', 'ja-JP': '販売数 {count}+', 'vi-VN': 'Đã bán {count}+',
    'zh-TW': '已售 {count}+', 'ko-KR': '{count}개 이상 판매', 'ne-NP': '{count}+ बिक्री',
  },
  titleCopied: {
    'zh-CN': '商品标题已复制', 'en-US': 'Product name copied', 'ja-JP': '商品名をコピーしました', 'vi-VN': 'Đã sao chép tên sản phẩm',
    'zh-TW': '已複製商品標題', 'ko-KR': '상품명을 복사했습니다', 'ne-NP': 'सामानको नाम कपी भयो',
  },
  titleEmpty: {
    'zh-CN': '暂无可复制的商品标题', 'en-US': 'There is no product name to copy', 'ja-JP': 'コピーできる商品名がありません', 'vi-VN': 'Không có tên sản phẩm để sao chép',
    'zh-TW': '沒有可複製的商品標題', 'ko-KR': '복사할 상품명이 없습니다', 'ne-NP': 'कपी गर्ने नाम छैन',
  },
  detailTitle: {
    'zh-CN': '商品详情', 'en-US': 'Product details', 'ja-JP': '商品詳細', 'vi-VN': 'Chi tiết sản phẩm',
    'zh-TW': '商品詳情', 'ko-KR': '상품 상세', 'ne-NP': 'सामानको विवरण',
  },

  // Translation
  translate: {
    'zh-CN': '翻译', 'en-US': 'Translate', 'ja-JP': '翻訳する', 'vi-VN': 'Dịch',
    'zh-TW': '翻譯', 'ko-KR': '번역하기', 'ne-NP': 'अनुवाद गर्नुहोस्',
  },
  translating: {
    'zh-CN': '翻译中…', 'en-US': 'Translating…', 'ja-JP': '翻訳中…', 'vi-VN': 'Đang dịch…',
    'zh-TW': '翻譯中…', 'ko-KR': '번역 중…', 'ne-NP': 'अनुवाद हुँदैछ…',
  },
  showOriginal: {
    'zh-CN': '显示原文', 'en-US': 'Show original', 'ja-JP': '原文を見る', 'vi-VN': 'Xem bản gốc',
    'zh-TW': '顯示原文', 'ko-KR': '원문 보기', 'ne-NP': 'मूल पाठ हेर्नुहोस्',
  },
  showTranslation: {
    'zh-CN': '显示译文', 'en-US': 'Show translation', 'ja-JP': '翻訳を見る', 'vi-VN': 'Xem bản dịch',
    'zh-TW': '顯示譯文', 'ko-KR': '번역 보기', 'ne-NP': 'अनुवाद हेर्नुहोस्',
  },
  translationFailed: {
    'zh-CN': '翻译失败，请稍后重试', 'en-US': 'Couldn’t translate. Please try again later', 'ja-JP': '翻訳できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không dịch được. Vui lòng thử lại sau',
    'zh-TW': '翻譯失敗，請稍後再試', 'ko-KR': '번역하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अनुवाद हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },

  // Sharing
  shareTitle: {
    'zh-CN': '分享给好友', 'en-US': 'Share with friends', 'ja-JP': '友だちに共有', 'vi-VN': 'Chia sẻ với bạn bè',
    'zh-TW': '分享給好友', 'ko-KR': '친구에게 공유', 'ne-NP': 'साथीलाई सेयर गर्नुहोस्',
  },
  shareHeadline: {
    'zh-CN': 'KOBANEST 好物推荐', 'en-US': 'A KOBANEST find', 'ja-JP': 'KOBANESTのおすすめ', 'vi-VN': 'KOBANEST gợi ý',
    'zh-TW': 'KOBANEST 好物推薦', 'ko-KR': 'KOBANEST 추천 상품', 'ne-NP': 'KOBANEST को सिफारिस',
  },
  shareMessage: {
    'zh-CN': '打开链接查看商品详情与购买方式', 'en-US': 'Open the link for details and how to buy', 'ja-JP': 'リンクから商品の詳細と購入方法を確認できます', 'vi-VN': 'Mở liên kết để xem chi tiết và cách mua',
    'zh-TW': '開啟連結查看商品詳情與購買方式', 'ko-KR': '링크에서 상품 정보와 구매 방법을 확인해 주세요', 'ne-NP': 'विवरण र किन्ने तरिका हेर्न लिङ्क खोल्नुहोस्',
  },
  shareDesc: {
    'zh-CN': '系统分享不可用时，可复制完整文案或仅复制商品链接', 'en-US': 'Sharing isn’t available here, so copy the whole text or just the link', 'ja-JP': '共有機能が使えないときは、紹介文かリンクをコピーできます', 'vi-VN': 'Khi không chia sẻ được, bạn có thể sao chép toàn bộ nội dung hoặc chỉ liên kết',
    'zh-TW': '無法使用系統分享時，可複製完整文案或僅複製商品連結', 'ko-KR': '공유 기능을 쓸 수 없을 때는 전체 문구나 링크만 복사할 수 있습니다', 'ne-NP': 'सेयर गर्न नमिल्दा पूरा सन्देश वा लिङ्क मात्र कपी गर्नुहोस्',
  },
  copyShareText: {
    'zh-CN': '复制完整分享文案', 'en-US': 'Copy the whole text', 'ja-JP': '紹介文をコピー', 'vi-VN': 'Sao chép toàn bộ nội dung',
    'zh-TW': '複製完整分享文案', 'ko-KR': '전체 문구 복사', 'ne-NP': 'पूरा सन्देश कपी गर्नुहोस्',
  },
  copyLink: {
    'zh-CN': '仅复制链接', 'en-US': 'Copy the link only', 'ja-JP': 'リンクだけコピー', 'vi-VN': 'Chỉ sao chép liên kết',
    'zh-TW': '僅複製連結', 'ko-KR': '링크만 복사', 'ne-NP': 'लिङ्क मात्र कपी गर्नुहोस्',
  },
  shareTextCopied: {
    'zh-CN': '完整分享文案已复制', 'en-US': 'Text copied', 'ja-JP': '紹介文をコピーしました', 'vi-VN': 'Đã sao chép nội dung',
    'zh-TW': '已複製完整分享文案', 'ko-KR': '전체 문구를 복사했습니다', 'ne-NP': 'पूरा सन्देश कपी भयो',
  },
  linkCopied: {
    'zh-CN': '链接已复制', 'en-US': 'Link copied', 'ja-JP': 'リンクをコピーしました', 'vi-VN': 'Đã sao chép liên kết',
    'zh-TW': '已複製連結', 'ko-KR': '링크를 복사했습니다', 'ne-NP': 'लिङ्क कपी भयो',
  },
  copyLinkFailed: {
    'zh-CN': '复制失败，请稍后重试', 'en-US': 'Couldn’t copy. Please try again later', 'ja-JP': 'コピーできませんでした。しばらくしてからお試しください', 'vi-VN': 'Không sao chép được. Vui lòng thử lại sau',
    'zh-TW': '複製失敗，請稍後再試', 'ko-KR': '복사하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'कपी गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },

  // Special points
  specialScoreTitle: {
    'zh-CN': '特殊积分商品', 'en-US': 'Special points product', 'ja-JP': '特別ポイント商品', 'vi-VN': 'Sản phẩm điểm đặc biệt',
    'zh-TW': '特殊點數商品', 'ko-KR': '특별 포인트 상품', 'ne-NP': 'विशेष पोइन्टको सामान',
  },
  pointsCashPay: {
    'zh-CN': '积分+现金', 'en-US': 'Points + yen', 'ja-JP': 'ポイント＋お支払い', 'vi-VN': 'Điểm + tiền',
    'zh-TW': '點數+現金', 'ko-KR': '포인트+현금', 'ne-NP': 'पोइन्ट + पैसा',
  },
  specialScoreDesc: {
    'zh-CN': '准现金类商品需按比例使用积分和现金支付，不支持优惠券或加入购物车混单。', 'en-US': 'Products that are like cash (gift cards, for example) are paid partly in points and partly in yen, in a fixed ratio. You can’t use coupons or add them to the cart.', 'ja-JP': '金券類は、決められた割合のポイントと、PayPay・カードなどを組み合わせてお支払いいただきます。クーポンやカートはご利用いただけません。', 'vi-VN': 'Sản phẩm tương đương tiền mặt được trả bằng điểm và tiền theo tỷ lệ cố định, không dùng được phiếu giảm giá hay giỏ hàng.',
    'zh-TW': '準現金類商品需按比例以點數搭配 PayPay、信用卡等付款，不可使用優惠券或加入購物車合併結帳。', 'ko-KR': '현금성 상품은 정해진 비율에 따라 포인트와 PayPay·카드 등으로 나누어 결제하며, 쿠폰과 장바구니는 사용할 수 없습니다.', 'ne-NP': 'नगदसरहका सामानको भुक्तानी तोकिएको अनुपातमा पोइन्ट र पैसाले हुन्छ। कुपन चल्दैन र कार्टमा राख्न मिल्दैन।',
  },
  specialRequiredPoints: {
    'zh-CN': '积分支付', 'en-US': 'In points', 'ja-JP': 'ポイントで支払う分', 'vi-VN': 'Trả bằng điểm',
    'zh-TW': '點數付款', 'ko-KR': '포인트 결제', 'ne-NP': 'पोइन्टबाट',
  },
  specialCashPay: {
    'zh-CN': '现金支付', 'en-US': 'In yen', 'ja-JP': 'ポイント以外で支払う分', 'vi-VN': 'Trả bằng tiền',
    'zh-TW': '點數以外付款', 'ko-KR': '포인트 외 결제', 'ne-NP': 'पैसाबाट',
  },
  specialScoreMissing: {
    'zh-CN': '积分不足，还差 {count} 积分', 'en-US': 'You need {count} more {count|point|points}', 'ja-JP': '{count}ポイント足りません', 'vi-VN': 'Bạn còn thiếu {count} điểm',
    'zh-TW': '點數不足，還差 {count} 點', 'ko-KR': '{count}포인트가 부족합니다', 'ne-NP': 'अझै {count} पोइन्ट पुगेन',
  },

  // Coupons
  more: {
    'zh-CN': '查看更多', 'en-US': 'More', 'ja-JP': 'もっと見る', 'vi-VN': 'Xem thêm',
    'zh-TW': '查看更多', 'ko-KR': '더 보기', 'ne-NP': 'थप',
  },
  couponTitle: {
    'zh-CN': '优惠券', 'en-US': 'Coupons', 'ja-JP': 'クーポン', 'vi-VN': 'Phiếu giảm giá',
    'zh-TW': '優惠券', 'ko-KR': '쿠폰', 'ne-NP': 'कुपन',
  },
  couponReduction: {
    'zh-CN': '满¥{limit}减¥{price}', 'en-US': '¥{price} off ¥{limit} or more', 'ja-JP': '¥{limit}以上で¥{price}引き', 'vi-VN': 'Giảm ¥{price} cho đơn từ ¥{limit}',
    'zh-TW': '滿¥{limit}折¥{price}', 'ko-KR': '¥{limit} 이상 구매 시 ¥{price} 할인', 'ne-NP': '¥{limit} देखि ¥{price} छुट',
  },
  couponDiscount: {
    'zh-CN': '满¥{limit}享{discount}', 'en-US': '{discount} ¥{limit} or more', 'ja-JP': '¥{limit}以上で{discount}', 'vi-VN': '{discount} cho đơn từ ¥{limit}',
    'zh-TW': '滿¥{limit}享{discount}', 'ko-KR': '¥{limit} 이상 구매 시 {discount}', 'ne-NP': '¥{limit} देखि {discount}',
  },
  couponShipping: {
    'zh-CN': '满¥{limit}包邮', 'en-US': 'Free shipping from ¥{limit}', 'ja-JP': '¥{limit}以上で送料無料', 'vi-VN': 'Miễn phí vận chuyển cho đơn từ ¥{limit}',
    'zh-TW': '滿¥{limit}免運', 'ko-KR': '¥{limit} 이상 구매 시 무료 배송', 'ne-NP': '¥{limit} देखि निःशुल्क डेलिभरी',
  },
  couponUsable: {
    'zh-CN': '下单时可用', 'en-US': 'Use it at checkout', 'ja-JP': '注文時に使えます', 'vi-VN': 'Dùng khi đặt hàng',
    'zh-TW': '下單時可用', 'ko-KR': '주문할 때 사용할 수 있습니다', 'ne-NP': 'अर्डर गर्दा चल्छ',
  },
  couponReceiveNow: {
    'zh-CN': '立即领取', 'en-US': 'Get it', 'ja-JP': '受け取る', 'vi-VN': 'Nhận ngay',
    'zh-TW': '立即領取', 'ko-KR': '받기', 'ne-NP': 'लिनुहोस्',
  },
  couponReceiving: {
    'zh-CN': '领取中...', 'en-US': 'Getting it...', 'ja-JP': '受け取り中...', 'vi-VN': 'Đang nhận...',
    'zh-TW': '領取中...', 'ko-KR': '받는 중...', 'ne-NP': 'लिँदै...',
  },
  couponReceived: {
    'zh-CN': '已领取', 'en-US': 'Got it', 'ja-JP': '受け取り済み', 'vi-VN': 'Đã nhận',
    'zh-TW': '已領取', 'ko-KR': '받음', 'ne-NP': 'लिइसकियो',
  },
  couponReceiveSuccess: {
    'zh-CN': '已领取', 'en-US': 'The coupon is yours', 'ja-JP': 'クーポンを受け取りました', 'vi-VN': 'Đã nhận phiếu giảm giá',
    'zh-TW': '已領取', 'ko-KR': '쿠폰을 받았습니다', 'ne-NP': 'कुपन पाउनुभयो',
  },
  couponReceiveFailed: {
    'zh-CN': '领取失败，请稍后重试', 'en-US': 'Couldn’t get the coupon. Please try again later', 'ja-JP': '受け取れませんでした。しばらくしてからお試しください', 'vi-VN': 'Không nhận được. Vui lòng thử lại sau',
    'zh-TW': '領取失敗，請稍後再試', 'ko-KR': '쿠폰을 받지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'कुपन लिन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },

  // Group deal
  groupInfoTitle: {
    'zh-CN': '拼团信息', 'en-US': 'Group deal', 'ja-JP': '共同購入について', 'vi-VN': 'Thông tin mua chung',
    'zh-TW': '團購資訊', 'ko-KR': '공동구매 정보', 'ne-NP': 'समूह खरिद',
  },
  groupInfoDesc: {
    'zh-CN': '该商品支持拼团', 'en-US': 'This product is also sold as a group deal', 'ja-JP': 'この商品は共同購入できます', 'vi-VN': 'Sản phẩm này có thể mua chung',
    'zh-TW': '此商品可以團購', 'ko-KR': '공동구매할 수 있는 상품입니다', 'ne-NP': 'यो सामान समूहमा पनि किन्न मिल्छ',
  },
  groupInfoHint: {
    'zh-CN': '选择规格后即可发起拼团', 'en-US': 'Choose your options to start a group', 'ja-JP': '仕様を選ぶと共同購入を始められます', 'vi-VN': 'Chọn phân loại để mở nhóm mua chung',
    'zh-TW': '選擇規格後即可發起團購', 'ko-KR': '옵션을 선택하면 공동구매를 시작할 수 있습니다', 'ne-NP': 'विकल्प छानेपछि समूह सुरु गर्न सकिन्छ',
  },
  groupBuyNow: {
    'zh-CN': '立即拼团', 'en-US': 'Start a group', 'ja-JP': '共同購入する', 'vi-VN': 'Mua chung ngay',
    'zh-TW': '立即團購', 'ko-KR': '공동구매하기', 'ne-NP': 'समूह सुरु गर्नुहोस्',
  },

  // Options and purchase
  selectLabel: {
    'zh-CN': '选择', 'en-US': 'Options', 'ja-JP': '選択', 'vi-VN': 'Chọn',
    'zh-TW': '選擇', 'ko-KR': '선택', 'ne-NP': 'छनोट',
  },
  specTitle: {
    'zh-CN': '规格', 'en-US': 'Options', 'ja-JP': '仕様', 'vi-VN': 'Phân loại',
    'zh-TW': '規格', 'ko-KR': '옵션', 'ne-NP': 'विकल्प',
  },
  specNumber: {
    'zh-CN': '规格 {number}', 'en-US': 'Option {number}', 'ja-JP': '仕様{number}', 'vi-VN': 'Phân loại {number}',
    'zh-TW': '規格 {number}', 'ko-KR': '옵션 {number}', 'ne-NP': 'विकल्प {number}',
  },
  specSeparator: {
    'zh-CN': ' ', 'en-US': ', ', 'ja-JP': '・', 'vi-VN': ', ',
    'zh-TW': ' ', 'ko-KR': ', ', 'ne-NP': ', ',
  },
  pleaseSelect: {
    'zh-CN': '请选择 {specs}', 'en-US': 'Choose {specs}', 'ja-JP': '{specs}を選んでください', 'vi-VN': 'Vui lòng chọn: {specs}',
    'zh-TW': '請選擇 {specs}', 'ko-KR': '{specs} 선택 필요', 'ne-NP': '{specs} छान्नुहोस्',
  },
  selected: {
    'zh-CN': '已选择 {specs}', 'en-US': '{specs}', 'ja-JP': '{specs}', 'vi-VN': '{specs}',
    'zh-TW': '已選擇 {specs}', 'ko-KR': '{specs}', 'ne-NP': '{specs}',
  },
  quantityChosen: {
    'zh-CN': '{count} 件', 'en-US': '{count} {count|piece|pieces}', 'ja-JP': '{count}点', 'vi-VN': '{count} sản phẩm',
    'zh-TW': '{count} 件', 'ko-KR': '{count}개', 'ne-NP': '{count} वटा',
  },
  stock: {
    'zh-CN': '库存 {count} 件', 'en-US': '{count} in stock', 'ja-JP': '在庫 {count}点', 'vi-VN': 'Còn {count} sản phẩm',
    'zh-TW': '庫存 {count} 件', 'ko-KR': '재고 {count}개', 'ne-NP': 'स्टकमा {count} वटा',
  },
  quantity: {
    'zh-CN': '数量', 'en-US': 'Quantity', 'ja-JP': '数量', 'vi-VN': 'Số lượng',
    'zh-TW': '數量', 'ko-KR': '수량', 'ne-NP': 'संख्या',
  },
  done: {
    'zh-CN': '完成', 'en-US': 'Done', 'ja-JP': '完了', 'vi-VN': 'Xong',
    'zh-TW': '完成', 'ko-KR': '완료', 'ne-NP': 'भयो',
  },
  addToCartButton: {
    'zh-CN': '加入购物车', 'en-US': 'Add to cart', 'ja-JP': 'カートに入れる', 'vi-VN': 'Thêm vào giỏ',
    'zh-TW': '加入購物車', 'ko-KR': '장바구니 담기', 'ne-NP': 'कार्टमा राख्नुहोस्',
  },
  buyNowButton: {
    'zh-CN': '立即购买', 'en-US': 'Buy now', 'ja-JP': '今すぐ購入', 'vi-VN': 'Mua ngay',
    'zh-TW': '立即購買', 'ko-KR': '바로 구매', 'ne-NP': 'अहिले किन्नुहोस्',
  },
  selectSpec: {
    'zh-CN': '请选择完整规格', 'en-US': 'Please choose all options', 'ja-JP': 'すべての項目を選んでください', 'vi-VN': 'Vui lòng chọn đủ phân loại',
    'zh-TW': '請選擇完整規格', 'ko-KR': '옵션을 모두 선택해 주세요', 'ne-NP': 'सबै विकल्प छान्नुहोस्',
  },
  skuUnavailable: {
    'zh-CN': '商品规格不可用，请联系商家', 'en-US': 'This product can’t be ordered. Please contact the shop', 'ja-JP': 'この商品は現在注文できません。店舗にお問い合わせください', 'vi-VN': 'Không đặt được sản phẩm này. Vui lòng liên hệ shop',
    'zh-TW': '商品規格無法使用，請聯絡賣家', 'ko-KR': '주문할 수 없는 상품입니다. 상점에 문의해 주세요', 'ne-NP': 'यो सामान अर्डर गर्न मिल्दैन। पसललाई सम्पर्क गर्नुहोस्',
  },
  outOfStock: {
    'zh-CN': '当前规格库存不足', 'en-US': 'This option is out of stock', 'ja-JP': 'この仕様は在庫切れです', 'vi-VN': 'Phân loại này đã hết hàng',
    'zh-TW': '目前規格庫存不足', 'ko-KR': '선택한 옵션은 품절입니다', 'ne-NP': 'यो विकल्प स्टकमा छैन',
  },
  stockLimitCount: {
    'zh-CN': '数量不能超过库存 {count} 件', 'en-US': 'Only {count} in stock', 'ja-JP': '在庫は{count}点までです', 'vi-VN': 'Số lượng không được vượt quá {count}',
    'zh-TW': '數量不能超過庫存 {count} 件', 'ko-KR': '재고 {count}개를 넘을 수 없습니다', 'ne-NP': 'स्टकमा {count} वटा मात्र छ',
  },
  cartStockLimit: {
    'zh-CN': '购物车已有 {current} 件，最多可购买 {count} 件', 'en-US': 'You have {current} in your cart, and can buy {count} at most', 'ja-JP': 'カートにすでに{current}点あります。購入できるのは{count}点までです', 'vi-VN': 'Giỏ hàng đã có {current}, chỉ mua được tối đa {count}',
    'zh-TW': '購物車已有 {current} 件，最多可購買 {count} 件', 'ko-KR': '장바구니에 이미 {current}개가 있습니다. 최대 {count}개까지 구매할 수 있습니다', 'ne-NP': 'कार्टमा {current} वटा छ, बढीमा {count} वटा किन्न मिल्छ',
  },
  addedToCart: {
    'zh-CN': '已加入购物车', 'en-US': 'Added to your cart', 'ja-JP': 'カートに追加しました', 'vi-VN': 'Đã thêm vào giỏ hàng',
    'zh-TW': '已加入購物車', 'ko-KR': '장바구니에 담았습니다', 'ne-NP': 'कार्टमा राखियो',
  },
  addedOffline: {
    'zh-CN': '网络不可用，已先保存到本机的购物车', 'en-US': 'No connection. Saved in the cart on this phone for now', 'ja-JP': '通信できないため、この端末のカートに保存しました', 'vi-VN': 'Không có mạng. Đã tạm lưu vào giỏ hàng trên máy này',
    'zh-TW': '網路無法使用，已先儲存到本機的購物車', 'ko-KR': '연결할 수 없어 이 기기의 장바구니에 저장했습니다', 'ne-NP': 'नेटवर्क छैन। अहिलेलाई यही फोनको कार्टमा राखियो',
  },
  addressLoadFailed: {
    'zh-CN': '地址信息获取失败，请稍后重试', 'en-US': 'Couldn’t load your addresses. Please try again later', 'ja-JP': '住所を読み込めませんでした。しばらくしてからお試しください', 'vi-VN': 'Không tải được địa chỉ. Vui lòng thử lại sau',
    'zh-TW': '無法取得地址資訊，請稍後再試', 'ko-KR': '주소를 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'ठेगाना लोड हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },

  // Delivery
  serviceTitle: {
    'zh-CN': '服务保障', 'en-US': 'Delivery and service', 'ja-JP': '配送とサービス', 'vi-VN': 'Giao hàng và dịch vụ',
    'zh-TW': '服務保障', 'ko-KR': '배송 및 서비스', 'ne-NP': 'डेलिभरी र सेवा',
  },
  shippingTitle: {
    'zh-CN': '配送说明', 'en-US': 'About delivery', 'ja-JP': '配送について', 'vi-VN': 'Thông tin giao hàng',
    'zh-TW': '配送說明', 'ko-KR': '배송 안내', 'ne-NP': 'डेलिभरीबारे',
  },
  shippingFrom: {
    'zh-CN': '发货地', 'en-US': 'Ships from', 'ja-JP': '発送元', 'vi-VN': 'Gửi từ',
    'zh-TW': '出貨地', 'ko-KR': '출고지', 'ne-NP': 'पठाउने ठाउँ',
  },
  defaultCountry: {
    'zh-CN': '日本', 'en-US': 'Japan', 'ja-JP': '日本', 'vi-VN': 'Nhật Bản',
    'zh-TW': '日本', 'ko-KR': '일본', 'ne-NP': 'जापान',
  },
  freightTitle: {
    'zh-CN': '运费', 'en-US': 'Shipping fee', 'ja-JP': '送料', 'vi-VN': 'Phí vận chuyển',
    'zh-TW': '運費', 'ko-KR': '배송비', 'ne-NP': 'डेलिभरी शुल्क',
  },
  deliveryMethodTitle: {
    'zh-CN': '配送方式', 'en-US': 'Delivery', 'ja-JP': '配送方法', 'vi-VN': 'Cách giao',
    'zh-TW': '配送方式', 'ko-KR': '배송 방법', 'ne-NP': 'डेलिभरीको तरिका',
  },
  listSeparator: {
    'zh-CN': '、', 'en-US': ', ', 'ja-JP': '、', 'vi-VN': ', ',
    'zh-TW': '、', 'ko-KR': ', ', 'ne-NP': ', ',
  },
  deliveryUnavailable: {
    'zh-CN': '暂不可配送', 'en-US': 'No delivery at the moment', 'ja-JP': '現在配送できません', 'vi-VN': 'Hiện chưa giao được',
    'zh-TW': '暫時無法配送', 'ko-KR': '현재 배송할 수 없습니다', 'ne-NP': 'अहिले डेलिभरी हुँदैन',
  },
  deliveryRegionTitle: {
    'zh-CN': '配送地区', 'en-US': 'Delivery area', 'ja-JP': '配送地域', 'vi-VN': 'Khu vực giao',
    'zh-TW': '配送地區', 'ko-KR': '배송 지역', 'ne-NP': 'डेलिभरी हुने ठाउँ',
  },
  deliveryNationwide: {
    'zh-CN': '全国', 'en-US': 'Nationwide', 'ja-JP': '全国', 'vi-VN': 'Toàn quốc',
    'zh-TW': '全國', 'ko-KR': '전국', 'ne-NP': 'देशभर',
  },

  // Reviews
  reviewTitle: {
    'zh-CN': '商品评价 {count}', 'en-US': 'Reviews ({count})', 'ja-JP': 'レビュー {count}件', 'vi-VN': 'Đánh giá ({count})',
    'zh-TW': '商品評價 {count}', 'ko-KR': '리뷰 {count}개', 'ne-NP': 'रिभ्यु ({count})',
  },
  scoreLabel: {
    'zh-CN': '评分', 'en-US': 'Rating', 'ja-JP': '評価', 'vi-VN': 'Điểm đánh giá',
    'zh-TW': '評分', 'ko-KR': '평점', 'ne-NP': 'रेटिङ',
  },
  noComments: {
    'zh-CN': '暂无评价。购买后欢迎分享使用感受', 'en-US': 'No reviews yet. Tell us what you think after buying', 'ja-JP': 'レビューはまだありません。購入後にぜひ感想をお寄せください', 'vi-VN': 'Chưa có đánh giá. Hãy chia sẻ cảm nhận sau khi mua',
    'zh-TW': '尚無評價。購買後歡迎分享使用心得', 'ko-KR': '아직 리뷰가 없습니다. 구매 후 소감을 남겨 주세요', 'ne-NP': 'अहिलेसम्म रिभ्यु छैन। किनेपछि आफ्नो अनुभव लेख्नुहोस्',
  },
  commentsEmptyToast: {
    'zh-CN': '暂无评价', 'en-US': 'No reviews yet', 'ja-JP': 'レビューはまだありません', 'vi-VN': 'Chưa có đánh giá',
    'zh-TW': '尚無評價', 'ko-KR': '아직 리뷰가 없습니다', 'ne-NP': 'अहिलेसम्म रिभ्यु छैन',
  },
  anonymousUser: {
    'zh-CN': '匿名用户', 'en-US': 'Anonymous', 'ja-JP': '匿名ユーザー', 'vi-VN': 'Người dùng ẩn danh',
    'zh-TW': '匿名使用者', 'ko-KR': '익명 사용자', 'ne-NP': 'अज्ञात प्रयोगकर्ता',
  },

  // Forum
  forumDiscussionsTitle: {
    'zh-CN': '相关论坛帖子', 'en-US': 'From the forum', 'ja-JP': 'フォーラムの関連投稿', 'vi-VN': 'Bài viết liên quan',
    'zh-TW': '相關論壇貼文', 'ko-KR': '관련 포럼 글', 'ne-NP': 'फोरमका पोस्ट',
  },
  forumDiscussionsSubtitle: {
    'zh-CN': '这里可以查看商品体验、到货反馈和使用感受', 'en-US': 'What buyers say about the product and its delivery', 'ja-JP': '使ってみた感想や、届いたときの様子を読めます', 'vi-VN': 'Xem trải nghiệm và phản hồi của người đã mua',
    'zh-TW': '這裡可以查看商品體驗、到貨回饋和使用心得', 'ko-KR': '사용 후기와 배송 소감을 볼 수 있습니다', 'ne-NP': 'किन्नेहरूको अनुभव र प्रतिक्रिया यहाँ पढ्नुहोस्',
  },
  forumLoading: {
    'zh-CN': '相关帖子加载中...', 'en-US': 'Loading posts...', 'ja-JP': '関連投稿を読み込み中...', 'vi-VN': 'Đang tải bài viết...',
    'zh-TW': '相關貼文載入中...', 'ko-KR': '관련 글을 불러오는 중...', 'ne-NP': 'पोस्ट लोड हुँदैछ...',
  },
  forumLoadFailed: {
    'zh-CN': '相关帖子加载失败', 'en-US': 'Couldn’t load the posts', 'ja-JP': '関連投稿を読み込めませんでした', 'vi-VN': 'Không tải được bài viết',
    'zh-TW': '相關貼文載入失敗', 'ko-KR': '관련 글을 불러오지 못했습니다', 'ne-NP': 'पोस्ट लोड हुन सकेन',
  },
  forumEmptyTitle: {
    'zh-CN': '还没有相关讨论', 'en-US': 'No posts yet', 'ja-JP': '関連する投稿はまだありません', 'vi-VN': 'Chưa có bài viết nào',
    'zh-TW': '還沒有相關討論', 'ko-KR': '아직 관련 글이 없습니다', 'ne-NP': 'अहिलेसम्म पोस्ट छैन',
  },
  forumEmpty: {
    'zh-CN': '购买、收货或使用后，欢迎分享真实体验。', 'en-US': 'Bought it, received it or tried it? Tell others how it was.', 'ja-JP': '購入したら、ぜひ感想を教えてください。', 'vi-VN': 'Sau khi mua hoặc dùng thử, hãy chia sẻ trải nghiệm thật của bạn.',
    'zh-TW': '購買、收貨或使用後，歡迎分享真實體驗。', 'ko-KR': '구매하거나 사용해 보셨다면 솔직한 후기를 남겨 주세요.', 'ne-NP': 'किनेपछि वा चलाएपछि आफ्नो अनुभव सेयर गर्नुहोस्।',
  },
  forumPublishButton: {
    'zh-CN': '分享商品体验', 'en-US': 'Share your experience', 'ja-JP': '感想を投稿する', 'vi-VN': 'Chia sẻ trải nghiệm',
    'zh-TW': '分享商品體驗', 'ko-KR': '사용 후기 쓰기', 'ne-NP': 'अनुभव सेयर गर्नुहोस्',
  },
  forumPublishFirstButton: {
    'zh-CN': '发布第一条商品体验', 'en-US': 'Write the first post', 'ja-JP': '最初の感想を投稿する', 'vi-VN': 'Viết bài đầu tiên',
    'zh-TW': '發布第一則商品體驗', 'ko-KR': '첫 후기 쓰기', 'ne-NP': 'पहिलो पोस्ट लेख्नुहोस्',
  },
  forumUntitled: {
    'zh-CN': '无标题帖子', 'en-US': 'Untitled post', 'ja-JP': '無題の投稿', 'vi-VN': 'Bài viết không có tiêu đề',
    'zh-TW': '無標題貼文', 'ko-KR': '제목 없는 글', 'ne-NP': 'शीर्षक नभएको पोस्ट',
  },
  forumJustNow: {
    'zh-CN': '刚刚', 'en-US': 'Just now', 'ja-JP': 'たった今', 'vi-VN': 'Vừa xong',
    'zh-TW': '剛剛', 'ko-KR': '방금', 'ne-NP': 'भर्खरै',
  },
  goodsError: {
    'zh-CN': '商品信息异常', 'en-US': 'Something is wrong with this product', 'ja-JP': '商品情報に問題があります', 'vi-VN': 'Thông tin sản phẩm bị lỗi',
    'zh-TW': '商品資訊異常', 'ko-KR': '상품 정보에 문제가 있습니다', 'ne-NP': 'सामानको जानकारीमा समस्या छ',
  },

  // Shop
  shopDefaultName: {
    'zh-CN': '店铺', 'en-US': 'Shop', 'ja-JP': '店舗', 'vi-VN': 'Shop',
    'zh-TW': '商店', 'ko-KR': '상점', 'ne-NP': 'पसल',
  },
  shopFollowers: {
    'zh-CN': '{count} 人关注', 'en-US': '{count} {count|follower|followers}', 'ja-JP': '{count}人がフォロー中', 'vi-VN': '{count} người theo dõi',
    'zh-TW': '{count} 人追蹤', 'ko-KR': '팔로워 {count}명', 'ne-NP': '{count} फलोअर',
  },
  shopRecommend: {
    'zh-CN': '店铺推荐', 'en-US': 'More from this shop', 'ja-JP': 'この店舗のおすすめ', 'vi-VN': 'Gợi ý từ shop',
    'zh-TW': '商店推薦', 'ko-KR': '이 상점의 추천 상품', 'ne-NP': 'यो पसलका अरू सामान',
  },
  contact: {
    'zh-CN': '联系客服', 'en-US': 'Chat with the shop', 'ja-JP': '店舗に問い合わせる', 'vi-VN': 'Trò chuyện với shop',
    'zh-TW': '聯絡客服', 'ko-KR': '상점에 문의', 'ne-NP': 'पसलसँग च्याट',
  },
  shopUnavailable: {
    'zh-CN': '当前店铺暂不可用', 'en-US': 'This shop isn’t available right now', 'ja-JP': 'この店舗は現在ご利用いただけません', 'vi-VN': 'Shop này hiện không hoạt động',
    'zh-TW': '目前無法使用此商店', 'ko-KR': '지금은 이용할 수 없는 상점입니다', 'ne-NP': 'यो पसल अहिले उपलब्ध छैन',
  },
  shopLoading: {
    'zh-CN': '店铺信息加载中', 'en-US': 'The shop’s details are still loading', 'ja-JP': '店舗情報を読み込み中です', 'vi-VN': 'Đang tải thông tin shop',
    'zh-TW': '商店資訊載入中', 'ko-KR': '상점 정보를 불러오는 중입니다', 'ne-NP': 'पसलको जानकारी लोड हुँदैछ',
  },
})
