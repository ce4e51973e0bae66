/*
 * Holds the wording of the checkout page in seven languages: loading and its failures, the
 * address, the amounts, the pay button and what is said once an order has been sent. Each key has
 * a text for every one of the seven languages. The texts for coupons and for delivery are kept in
 * checkoutCoupons and checkoutDelivery, which use the same name 'orderAdd'; no key occurs in two
 * of these three sets, so look in all of them before adding one.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The marks {before} and {now} in amountChanged must stay as they are in every language, though
 * their place in the sentence may change. minCashPayButton ends in ¥ everywhere, so an amount has
 * to follow it. freight and freightLabel differ only in zh-CN, where the label brings its own
 * colon. orderUnsure must not sound like createOrderFailed: after a lost connection the order may
 * exist, and a buyer who is told that it failed could order twice. loadFailedRetry asks for
 * patience, loadFailedNetwork for a look at the connection.
 */
export default defineTexts('orderAdd', {
  title: {
    'zh-CN': '确认订单', 'en-US': 'Confirm order', 'ja-JP': '注文確認', 'vi-VN': 'Xác nhận đơn hàng',
    'zh-TW': '確認訂單', 'ko-KR': '주문 확인', 'ne-NP': 'अर्डर पक्का गर्नुहोस्',
  },
  loadingTitle: {
    'zh-CN': '正在加载订单信息...', 'en-US': 'Loading your order…', 'ja-JP': '注文情報を読み込み中…', 'vi-VN': 'Đang tải đơn hàng…',
    'zh-TW': '正在載入訂單資訊…', 'ko-KR': '주문 정보를 불러오는 중…', 'ne-NP': 'अर्डर लोड हुँदैछ…',
  },
  loadingDesc: {
    'zh-CN': '请稍候，正在准备订单数据', 'en-US': 'One moment, we’re getting it ready', 'ja-JP': '準備ができるまで少々お待ちください', 'vi-VN': 'Vui lòng chờ trong giây lát',
    'zh-TW': '請稍候，正在準備訂單資料', 'ko-KR': '잠시만 기다려 주세요', 'ne-NP': 'कृपया एकछिन पर्खनुहोस्',
  },
  loadFailedTitle: {
    'zh-CN': '订单信息加载失败', 'en-US': 'Couldn’t load your order', 'ja-JP': '注文情報を読み込めませんでした', 'vi-VN': 'Không tải được đơn hàng',
    'zh-TW': '訂單資訊載入失敗', 'ko-KR': '주문 정보를 불러오지 못했습니다', 'ne-NP': 'अर्डर लोड गर्न सकिएन',
  },
  loadFailedDesc: {
    'zh-CN': '请检查网络后重试', 'en-US': 'Check your connection and try again', 'ja-JP': '通信状況を確認して、もう一度お試しください', 'vi-VN': 'Vui lòng kiểm tra mạng rồi thử lại',
    'zh-TW': '請檢查網路後重試', 'ko-KR': '네트워크를 확인한 후 다시 시도해 주세요', 'ne-NP': 'इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  reload: {
    'zh-CN': '重新加载', 'en-US': 'Reload', 'ja-JP': '再読み込み', 'vi-VN': 'Tải lại',
    'zh-TW': '重新載入', 'ko-KR': '다시 불러오기', 'ne-NP': 'फेरि लोड गर्नुहोस्',
  },
  addressRequiredTitle: {
    'zh-CN': '请添加收货地址', 'en-US': 'Add a delivery address', 'ja-JP': 'お届け先を追加してください', 'vi-VN': 'Vui lòng thêm địa chỉ nhận hàng',
    'zh-TW': '請新增收件地址', 'ko-KR': '배송지를 추가해 주세요', 'ne-NP': 'डेलिभरी ठेगाना थप्नुहोस्',
  },
  addressRequiredDesc: {
    'zh-CN': '填写收货地址后即可继续确认订单', 'en-US': 'Once you have an address, you can go on with your order', 'ja-JP': 'お届け先を登録すると、注文を続けられます', 'vi-VN': 'Có địa chỉ rồi, bạn có thể tiếp tục đặt hàng',
    'zh-TW': '填寫收件地址後即可繼續確認訂單', 'ko-KR': '배송지를 입력하면 주문을 계속할 수 있습니다', 'ne-NP': 'ठेगाना थपेपछि अर्डर अगाडि बढाउन सकिन्छ',
  },
  addAddressButton: {
    'zh-CN': '添加收货地址', 'en-US': 'Add address', 'ja-JP': 'お届け先を追加', 'vi-VN': 'Thêm địa chỉ',
    'zh-TW': '新增收件地址', 'ko-KR': '배송지 추가', 'ne-NP': 'ठेगाना थप्नुहोस्',
  },
  emptyTitle: {
    'zh-CN': '暂无可提交商品', 'en-US': 'Nothing to order', 'ja-JP': '注文できる商品がありません', 'vi-VN': 'Không có sản phẩm để đặt',
    'zh-TW': '目前沒有可下單的商品', 'ko-KR': '주문할 상품이 없습니다', 'ne-NP': 'अर्डर गर्ने सामान छैन',
  },
  emptyDesc: {
    'zh-CN': '请返回上一页重新选择商品', 'en-US': 'Go back and choose your products again', 'ja-JP': '前のページに戻って、商品を選び直してください', 'vi-VN': 'Vui lòng quay lại và chọn lại sản phẩm',
    'zh-TW': '請返回上一頁重新選擇商品', 'ko-KR': '이전 페이지에서 상품을 다시 선택해 주세요', 'ne-NP': 'पछाडि गएर सामान फेरि छान्नुहोस्',
  },
  addAddress: {
    'zh-CN': '点击添加收货地址', 'en-US': 'Add a delivery address', 'ja-JP': 'お届け先を追加する', 'vi-VN': 'Thêm địa chỉ nhận hàng',
    'zh-TW': '點此新增收件地址', 'ko-KR': '배송지 추가하기', 'ne-NP': 'डेलिभरी ठेगाना थप्नुहोस्',
  },
  invalidOrder: {
    'zh-CN': '订单参数异常，请返回重试', 'en-US': 'Something is wrong with this order. Go back and try again', 'ja-JP': '注文内容が正しくありません。戻ってやり直してください', 'vi-VN': 'Đơn hàng không hợp lệ. Vui lòng quay lại và thử lại',
    'zh-TW': '訂單內容有誤，請返回重試', 'ko-KR': '주문 내용이 올바르지 않습니다. 돌아가서 다시 시도해 주세요', 'ne-NP': 'अर्डर मिलेन। पछाडि गएर फेरि प्रयास गर्नुहोस्',
  },
  loadFailedRetry: {
    'zh-CN': '订单信息加载失败，请稍后重试', 'en-US': 'Couldn’t load your order. Try again later', 'ja-JP': '注文情報を読み込めませんでした。しばらくしてからお試しください', 'vi-VN': 'Không tải được đơn hàng. Vui lòng thử lại sau',
    'zh-TW': '訂單資訊載入失敗，請稍後再試', 'ko-KR': '주문 정보를 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अर्डर लोड भएन। केही समयपछि प्रयास गर्नुहोस्',
  },
  loadFailedNetwork: {
    'zh-CN': '订单信息加载失败，请检查网络后重试', 'en-US': 'Couldn’t load your order. Check your connection and try again', 'ja-JP': '注文情報を読み込めませんでした。通信状況を確認してください', 'vi-VN': 'Không tải được đơn hàng. Vui lòng kiểm tra mạng rồi thử lại',
    'zh-TW': '訂單資訊載入失敗，請檢查網路後重試', 'ko-KR': '주문 정보를 불러오지 못했습니다. 네트워크를 확인해 주세요', 'ne-NP': 'अर्डर लोड भएन। इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  invalidData: {
    'zh-CN': '订单数据异常，请返回重试', 'en-US': 'The order came back incomplete. Go back and try again', 'ja-JP': '注文データに問題があります。戻ってやり直してください', 'vi-VN': 'Dữ liệu đơn hàng bị lỗi. Vui lòng quay lại và thử lại',
    'zh-TW': '訂單資料異常，請返回重試', 'ko-KR': '주문 데이터에 문제가 있습니다. 돌아가서 다시 시도해 주세요', 'ne-NP': 'अर्डरको विवरणमा समस्या छ। पछाडि गएर फेरि प्रयास गर्नुहोस्',
  },
  specialSingleOrderOnly: {
    'zh-CN': '特殊积分商品请单独下单', 'en-US': 'Special points products must be ordered on their own', 'ja-JP': '特別ポイント商品は単独でご注文ください', 'vi-VN': 'Sản phẩm điểm đặc biệt phải được đặt riêng',
    'zh-TW': '特殊點數商品請單獨下單', 'ko-KR': '특별 포인트 상품은 따로 주문해 주세요', 'ne-NP': 'विशेष पोइन्ट सामान छुट्टै अर्डर गर्नुहोस्',
  },
  addressRequiredApi: {
    'zh-CN': '请添加收货地址', 'en-US': 'Please add a shipping address', 'ja-JP': 'お届け先住所を追加してください', 'vi-VN': 'Vui lòng thêm địa chỉ nhận hàng',
    'zh-TW': '請新增收件地址', 'ko-KR': '배송지를 추가해 주세요', 'ne-NP': 'डेलिभरी ठेगाना थप्नुहोस्',
  },
  specialGoodsChip: {
    'zh-CN': '特殊积分商品', 'en-US': 'Special points product', 'ja-JP': '特別ポイント商品', 'vi-VN': 'Sản phẩm điểm đặc biệt',
    'zh-TW': '特殊點數商品', 'ko-KR': '특별 포인트 상품', 'ne-NP': 'विशेष पोइन्ट सामान',
  },
  freightLabel: {
    'zh-CN': '运费：', 'en-US': 'Shipping fee', 'ja-JP': '送料', 'vi-VN': 'Phí vận chuyển',
    'zh-TW': '運費', 'ko-KR': '배송비', 'ne-NP': 'डेलिभरी शुल्क',
  },
  orderRemark: {
    'zh-CN': '订单备注', 'en-US': 'Note to the shop', 'ja-JP': '備考', 'vi-VN': 'Ghi chú cho shop',
    'zh-TW': '訂單備註', 'ko-KR': '요청 사항', 'ne-NP': 'पसललाई नोट',
  },
  orderRemarkPlaceholder: {
    'zh-CN': '选填，可填写商品或配送要求', 'en-US': 'Optional: requests about the products or delivery', 'ja-JP': '商品や配送についてのご要望（任意）', 'vi-VN': 'Không bắt buộc: yêu cầu về sản phẩm hoặc giao hàng',
    'zh-TW': '選填，可填寫商品或配送要求', 'ko-KR': '상품이나 배송 관련 요청 (선택)', 'ne-NP': 'ऐच्छिक: सामान वा डेलिभरीबारे अनुरोध',
  },
  paymentDetail: {
    'zh-CN': '支付明细', 'en-US': 'Payment details', 'ja-JP': 'お支払い明細', 'vi-VN': 'Chi tiết thanh toán',
    'zh-TW': '付款明細', 'ko-KR': '결제 내역', 'ne-NP': 'भुक्तानी विवरण',
  },
  goodsTotal: {
    'zh-CN': '商品合计', 'en-US': 'Subtotal', 'ja-JP': '商品合計', 'vi-VN': 'Tiền hàng',
    'zh-TW': '商品合計', 'ko-KR': '상품 합계', 'ne-NP': 'सामानको जम्मा',
  },
  freight: {
    'zh-CN': '运费', 'en-US': 'Shipping fee', 'ja-JP': '送料', 'vi-VN': 'Phí vận chuyển',
    'zh-TW': '運費', 'ko-KR': '배송비', 'ne-NP': 'डेलिभरी शुल्क',
  },
  refreshingQuote: {
    'zh-CN': '正在更新金额…', 'en-US': 'Updating the total…', 'ja-JP': '金額を更新中…', 'vi-VN': 'Đang cập nhật số tiền…',
    'zh-TW': '正在更新金額…', 'ko-KR': '금액을 갱신하는 중…', 'ne-NP': 'रकम अपडेट हुँदैछ…',
  },
  refreshQuoteRetry: {
    'zh-CN': '更新失败，点击重试', 'en-US': 'Couldn’t update. Tap to retry', 'ja-JP': '更新できませんでした。タップして再試行', 'vi-VN': 'Cập nhật thất bại. Chạm để thử lại',
    'zh-TW': '更新失敗，點此重試', 'ko-KR': '갱신하지 못했습니다. 눌러서 다시 시도', 'ne-NP': 'अपडेट भएन। फेरि प्रयास गर्न थिच्नुहोस्',
  },
  submitting: {
    'zh-CN': '提交中...', 'en-US': 'Placing your order…', 'ja-JP': '注文を送信中…', 'vi-VN': 'Đang đặt hàng…',
    'zh-TW': '送出中…', 'ko-KR': '주문하는 중…', 'ne-NP': 'अर्डर पठाउँदै…',
  },
  confirmPay: {
    'zh-CN': '确认支付', 'en-US': 'Pay', 'ja-JP': '支払う', 'vi-VN': 'Thanh toán',
    'zh-TW': '確認付款', 'ko-KR': '결제하기', 'ne-NP': 'तिर्नुहोस्',
  },
  addressRequired: {
    'zh-CN': '请输入收货地址', 'en-US': 'Enter a delivery address', 'ja-JP': 'お届け先を入力してください', 'vi-VN': 'Vui lòng nhập địa chỉ nhận hàng',
    'zh-TW': '請輸入收件地址', 'ko-KR': '배송지를 입력해 주세요', 'ne-NP': 'डेलिभरी ठेगाना लेख्नुहोस्',
  },
  chooseAddress: {
    'zh-CN': '请选择收货地址', 'en-US': 'Choose a delivery address', 'ja-JP': 'お届け先を選んでください', 'vi-VN': 'Vui lòng chọn địa chỉ nhận hàng',
    'zh-TW': '請選擇收件地址', 'ko-KR': '배송지를 선택해 주세요', 'ne-NP': 'डेलिभरी ठेगाना छान्नुहोस्',
  },
  chooseDelivery: {
    'zh-CN': '请选择配送方式', 'en-US': 'Choose a delivery method', 'ja-JP': '配送方法を選んでください', 'vi-VN': 'Vui lòng chọn cách nhận hàng',
    'zh-TW': '請選擇配送方式', 'ko-KR': '배송 방법을 선택해 주세요', 'ne-NP': 'डेलिभरीको तरिका छान्नुहोस्',
  },
  chooseCoupon: {
    'zh-CN': '请重新选择优惠券', 'en-US': 'Choose your coupon again', 'ja-JP': 'クーポンを選び直してください', 'vi-VN': 'Vui lòng chọn lại phiếu giảm giá',
    'zh-TW': '請重新選擇優惠券', 'ko-KR': '쿠폰을 다시 선택해 주세요', 'ne-NP': 'कुपन फेरि छान्नुहोस्',
  },
  choosePoints: {
    'zh-CN': '请重新选择积分', 'en-US': 'Choose your points again', 'ja-JP': '使うポイントを選び直してください', 'vi-VN': 'Vui lòng chọn lại số điểm',
    'zh-TW': '請重新選擇點數', 'ko-KR': '사용할 포인트를 다시 선택해 주세요', 'ne-NP': 'पोइन्ट फेरि छान्नुहोस्',
  },
  minCashPayButton: {
    'zh-CN': '实付至少 ¥', 'en-US': 'Minimum payment: ¥', 'ja-JP': '最低お支払い額 ¥', 'vi-VN': 'Thanh toán tối thiểu ¥',
    'zh-TW': '實付至少 ¥', 'ko-KR': '최소 결제 금액 ¥', 'ne-NP': 'न्यूनतम भुक्तानी ¥',
  },
  scheduledPickupRequired: {
    'zh-CN': '请选择取货地点和时段', 'en-US': 'Choose a pickup point and time', 'ja-JP': '受取場所と時間帯を選んでください', 'vi-VN': 'Vui lòng chọn điểm và giờ nhận hàng',
    'zh-TW': '請選擇取貨地點和時段', 'ko-KR': '수령 장소와 시간을 선택해 주세요', 'ne-NP': 'पिकअप ठाउँ र समय छान्नुहोस्',
  },
  specialScoreInsufficientButton: {
    'zh-CN': '积分不足', 'en-US': 'Not enough points', 'ja-JP': 'ポイントが足りません', 'vi-VN': 'Không đủ điểm',
    'zh-TW': '點數不足', 'ko-KR': '포인트가 부족합니다', 'ne-NP': 'पोइन्ट पुगेन',
  },
  orderUnavailable: {
    'zh-CN': '暂不可提交', 'en-US': 'Can’t be ordered right now', 'ja-JP': '現在ご注文いただけません', 'vi-VN': 'Hiện chưa thể đặt hàng',
    'zh-TW': '暫時無法下單', 'ko-KR': '지금은 주문할 수 없습니다', 'ne-NP': 'अहिले अर्डर गर्न मिल्दैन',
  },
  orderError: {
    'zh-CN': '订单异常', 'en-US': 'Something is wrong with this order', 'ja-JP': '注文内容に問題があります', 'vi-VN': 'Đơn hàng có lỗi',
    'zh-TW': '訂單異常', 'ko-KR': '주문에 문제가 있습니다', 'ne-NP': 'अर्डरमा समस्या छ',
  },
  createOrderFailed: {
    'zh-CN': '创建订单失败', 'en-US': 'Couldn’t place your order', 'ja-JP': '注文できませんでした', 'vi-VN': 'Không tạo được đơn hàng',
    'zh-TW': '建立訂單失敗', 'ko-KR': '주문하지 못했습니다', 'ne-NP': 'अर्डर गर्न सकिएन',
  },
  orderUnsure: {
    'zh-CN': '网络中断，订单可能已提交。请先在这里确认', 'en-US': 'The connection was lost. Your order may have been placed: check here first', 'ja-JP': '通信が途切れました。注文済みの場合があるため、先にこちらでご確認ください', 'vi-VN': 'Mất kết nối. Có thể đơn hàng đã được đặt. Vui lòng kiểm tra tại đây trước',
    'zh-TW': '網路中斷，訂單可能已送出。請先在這裡確認', 'ko-KR': '연결이 끊겼습니다. 주문이 접수되었을 수 있으니 먼저 여기에서 확인해 주세요', 'ne-NP': 'इन्टरनेट टुट्यो। अर्डर भइसकेको हुन सक्छ, पहिले यहाँ जाँच्नुहोस्',
  },
  orderAgain: {
    'zh-CN': '再次下单', 'en-US': 'Order again', 'ja-JP': 'もう一度注文する', 'vi-VN': 'Đặt hàng lại',
    'zh-TW': '再次下單', 'ko-KR': '다시 주문하기', 'ne-NP': 'फेरि अर्डर गर्छु',
  },
  amountChanged: {
    'zh-CN': '金额已从 ¥{before} 变为 ¥{now}', 'en-US': 'The total has changed from ¥{before} to ¥{now}', 'ja-JP': '合計が¥{before}から¥{now}に変わりました', 'vi-VN': 'Tổng tiền đã đổi từ ¥{before} thành ¥{now}',
    'zh-TW': '金額已從 ¥{before} 變為 ¥{now}', 'ko-KR': '합계가 변경되었습니다: ¥{before} → ¥{now}', 'ne-NP': 'जम्मा रकम ¥{before} बाट ¥{now} भयो',
  },
  orderWaits: {
    'zh-CN': '订单待支付', 'en-US': 'Your order is waiting for payment', 'ja-JP': '注文がお支払い待ちです', 'vi-VN': 'Đơn hàng đang chờ thanh toán',
    'zh-TW': '訂單待付款', 'ko-KR': '결제를 기다리는 주문이 있습니다', 'ne-NP': 'तपाईंको अर्डरको भुक्तानी बाँकी छ',
  },
  orderWaitsDesc: {
    'zh-CN': '订单已提交，可在订单详情中支付。', 'en-US': 'It has been placed. You can pay for it on its page.', 'ja-JP': '注文は受け付けました。注文詳細からお支払いいただけます。', 'vi-VN': 'Đơn hàng đã được đặt. Bạn có thể thanh toán trong trang chi tiết.',
    'zh-TW': '訂單已送出，可在訂單詳情中付款。', 'ko-KR': '주문이 접수되었습니다. 주문 상세에서 결제할 수 있습니다.', 'ne-NP': 'अर्डर भइसक्यो। यसको पेजबाट तिर्न सक्नुहुन्छ।',
  },
  viewOrder: {
    'zh-CN': '查看订单', 'en-US': 'View order', 'ja-JP': '注文を見る', 'vi-VN': 'Xem đơn hàng',
    'zh-TW': '查看訂單', 'ko-KR': '주문 보기', 'ne-NP': 'अर्डर हेर्नुहोस्',
  },
  later: {
    'zh-CN': '稍后', 'en-US': 'Later', 'ja-JP': 'あとで', 'vi-VN': 'Để sau',
    'zh-TW': '稍後', 'ko-KR': '나중에', 'ne-NP': 'पछि',
  },
})
