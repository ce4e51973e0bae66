import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('payment', {
  paymentType: {
    'zh-CN': '支付方式', 'en-US': 'Payment method', 'ja-JP': 'お支払い方法', 'vi-VN': 'Phương thức thanh toán',
    'zh-TW': '付款方式', 'ko-KR': '결제 수단', 'ne-NP': 'भुक्तानी विधि',
  },
  paypayPay: {
    'zh-CN': 'PayPay支付', 'en-US': 'Pay with PayPay', 'ja-JP': 'PayPayで支払う', 'vi-VN': 'Thanh toán bằng PayPay',
    'zh-TW': 'PayPay 付款', 'ko-KR': 'PayPay로 결제', 'ne-NP': 'PayPay बाट भुक्तानी',
  },
  recommendedPay: {
    'zh-CN': '推荐', 'en-US': 'Recommended', 'ja-JP': 'おすすめ', 'vi-VN': 'Khuyên dùng',
    'zh-TW': '推薦', 'ko-KR': '추천', 'ne-NP': 'सिफारिस गरिएको',
  },
  bankCard: {
    'zh-CN': '银行卡·支付宝', 'en-US': 'Card or Alipay', 'ja-JP': 'カード・Alipay', 'vi-VN': 'Thẻ hoặc Alipay',
    'zh-TW': '信用卡·支付寶', 'ko-KR': '카드·알리페이', 'ne-NP': 'कार्ड वा Alipay',
  },
  cardPay: {
    'zh-CN': '银行卡支付', 'en-US': 'Pay by card', 'ja-JP': 'カードで支払う', 'vi-VN': 'Thanh toán bằng thẻ',
    'zh-TW': '信用卡付款', 'ko-KR': '카드 결제', 'ne-NP': 'कार्डबाट भुक्तानी',
  },
  securePay: {
    'zh-CN': '安全支付', 'en-US': 'Secure payment', 'ja-JP': '安全なお支払い', 'vi-VN': 'Thanh toán an toàn',
    'zh-TW': '安全付款', 'ko-KR': '안전 결제', 'ne-NP': 'सुरक्षित भुक्तानी',
  },
  payProcessing: {
    'zh-CN': '支付处理中...', 'en-US': 'Starting the payment…', 'ja-JP': 'お支払いを処理しています…', 'vi-VN': 'Đang xử lý thanh toán…',
    'zh-TW': '付款處理中…', 'ko-KR': '결제 처리 중…', 'ne-NP': 'भुक्तानी प्रक्रियामा छ…',
  },
  paySuccess: {
    'zh-CN': '支付成功', 'en-US': 'Payment received', 'ja-JP': 'お支払いが完了しました', 'vi-VN': 'Thanh toán thành công',
    'zh-TW': '付款成功', 'ko-KR': '결제가 완료되었습니다', 'ne-NP': 'भुक्तानी सफल भयो',
  },
  payFailed: {
    'zh-CN': '支付失败', 'en-US': 'The payment failed', 'ja-JP': 'お支払いに失敗しました', 'vi-VN': 'Thanh toán không thành công',
    'zh-TW': '付款失敗', 'ko-KR': '결제에 실패했습니다', 'ne-NP': 'भुक्तानी असफल भयो',
  },
  getPayInfoFailed: {
    'zh-CN': '支付信息获取失败', 'en-US': 'Couldn’t load the payment details', 'ja-JP': 'お支払い情報を取得できませんでした', 'vi-VN': 'Không tải được thông tin thanh toán',
    'zh-TW': '無法取得付款資訊', 'ko-KR': '결제 정보를 불러오지 못했습니다', 'ne-NP': 'भुक्तानी विवरण लोड गर्न सकिएन',
  },
  orderIdError: {
    'zh-CN': '订单ID异常', 'en-US': 'The order number is not valid', 'ja-JP': '注文番号が正しくありません', 'vi-VN': 'Mã đơn hàng không hợp lệ',
    'zh-TW': '訂單編號異常', 'ko-KR': '주문 번호가 올바르지 않습니다', 'ne-NP': 'अर्डर नम्बर मान्य छैन',
  },
  payRequestFailed: {
    'zh-CN': '支付请求失败，请稍后重试', 'en-US': 'Couldn’t start the payment. Please try again later', 'ja-JP': 'お支払いを開始できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không thể bắt đầu thanh toán. Vui lòng thử lại sau',
    'zh-TW': '付款請求失敗，請稍後再試', 'ko-KR': '결제를 시작하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'भुक्तानी सुरु गर्न सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
  payDataFailed: {
    'zh-CN': '支付数据获取失败，请重试', 'en-US': 'Couldn’t load the payment data. Please try again', 'ja-JP': '決済データを取得できませんでした。もう一度お試しください', 'vi-VN': 'Không tải được dữ liệu thanh toán. Vui lòng thử lại',
    'zh-TW': '無法取得付款資料，請再試一次', 'ko-KR': '결제 데이터를 불러오지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'भुक्तानी डाटा लोड गर्न सकिएन। फेरि प्रयास गर्नुहोस्',
  },
  stripeConfirming: {
    'zh-CN': '支付结果确认中，请稍候', 'en-US': 'Confirming your payment. Please wait', 'ja-JP': 'お支払い結果を確認しています。少々お待ちください', 'vi-VN': 'Đang xác nhận thanh toán. Vui lòng chờ',
    'zh-TW': '正在確認付款結果，請稍候', 'ko-KR': '결제 결과를 확인하고 있습니다. 잠시만 기다려 주세요', 'ne-NP': 'भुक्तानी पुष्टि हुँदैछ। कृपया पर्खनुहोस्',
  },
  stripeLoading: {
    'zh-CN': '正在加载支付组件...', 'en-US': 'Loading the payment form…', 'ja-JP': '決済フォームを読み込んでいます…', 'vi-VN': 'Đang tải biểu mẫu thanh toán…',
    'zh-TW': '正在載入付款表單…', 'ko-KR': '결제 양식을 불러오는 중…', 'ne-NP': 'भुक्तानी फारम लोड हुँदैछ…',
  },
  stripeConfirmPay: {
    'zh-CN': '确认支付', 'en-US': 'Pay now', 'ja-JP': '支払いを確定', 'vi-VN': 'Xác nhận thanh toán',
    'zh-TW': '確認付款', 'ko-KR': '결제하기', 'ne-NP': 'भुक्तानी गर्नुहोस्',
  },
  paidTitle: {
    'zh-CN': '支付完成', 'en-US': 'Payment complete', 'ja-JP': 'お支払い完了', 'vi-VN': 'Đã thanh toán',
    'zh-TW': '付款完成', 'ko-KR': '결제 완료', 'ne-NP': 'भुक्तानी पूरा भयो',
  },
  paySuccessDesc: {
    'zh-CN': '订单支付已完成', 'en-US': 'Your order has been paid', 'ja-JP': 'ご注文のお支払いが完了しました', 'vi-VN': 'Đơn hàng của bạn đã được thanh toán',
    'zh-TW': '訂單已完成付款', 'ko-KR': '주문 결제가 완료되었습니다', 'ne-NP': 'तपाईंको अर्डरको भुक्तानी भयो',
  },
  back: {
    'zh-CN': '返回', 'en-US': 'Back', 'ja-JP': '戻る', 'vi-VN': 'Quay lại',
    'zh-TW': '返回', 'ko-KR': '뒤로', 'ne-NP': 'पछाडि',
  },
  stripeComponentLoadFailed: {
    'zh-CN': '支付组件加载失败，请检查网络后重试', 'en-US': 'Couldn’t load the payment form. Check your connection and try again', 'ja-JP': '決済フォームを読み込めませんでした。通信状況を確認してもう一度お試しください', 'vi-VN': 'Không tải được biểu mẫu thanh toán. Hãy kiểm tra mạng rồi thử lại',
    'zh-TW': '無法載入付款表單，請檢查網路後再試', 'ko-KR': '결제 양식을 불러오지 못했습니다. 네트워크를 확인하고 다시 시도해 주세요', 'ne-NP': 'भुक्तानी फारम लोड भएन। इन्टरनेट जाँचेर फेरि प्रयास गर्नुहोस्',
  },
  processing: {
    'zh-CN': '处理中...', 'en-US': 'Processing…', 'ja-JP': '処理中…', 'vi-VN': 'Đang xử lý…',
    'zh-TW': '處理中…', 'ko-KR': '처리 중…', 'ne-NP': 'प्रक्रियामा छ…',
  },
  stripeRequiresAction: {
    'zh-CN': '需要追加认证，请按提示完成', 'en-US': 'Further verification is needed. Please follow the instructions', 'ja-JP': '追加の認証が必要です。案内に従って完了してください', 'vi-VN': 'Cần xác thực thêm. Vui lòng làm theo hướng dẫn',
    'zh-TW': '需要額外驗證，請依指示完成', 'ko-KR': '추가 인증이 필요합니다. 안내에 따라 완료해 주세요', 'ne-NP': 'थप प्रमाणीकरण आवश्यक छ। निर्देशन पालना गर्नुहोस्',
  },
  payIncomplete: {
    'zh-CN': '支付未完成', 'en-US': 'The payment was not completed', 'ja-JP': 'お支払いは完了していません', 'vi-VN': 'Thanh toán chưa hoàn tất',
    'zh-TW': '付款未完成', 'ko-KR': '결제가 완료되지 않았습니다', 'ne-NP': 'भुक्तानी पूरा भएन',
  },
  payException: {
    'zh-CN': '支付过程出现异常', 'en-US': 'Something went wrong during the payment', 'ja-JP': 'お支払い中に問題が発生しました', 'vi-VN': 'Đã xảy ra lỗi khi thanh toán',
    'zh-TW': '付款過程發生問題', 'ko-KR': '결제 중 문제가 발생했습니다', 'ne-NP': 'भुक्तानी गर्दा समस्या आयो',
  },
  stripeInitFailed: {
    'zh-CN': 'Stripe 初始化失败：', 'en-US': 'Stripe couldn’t start: ', 'ja-JP': 'Stripeを初期化できませんでした：', 'vi-VN': 'Không khởi tạo được Stripe: ',
    'zh-TW': 'Stripe 初始化失敗：', 'ko-KR': 'Stripe를 초기화하지 못했습니다: ', 'ne-NP': 'Stripe सुरु हुन सकेन: ',
  },
  viewOrder: {
    'zh-CN': '查看订单', 'en-US': 'View order', 'ja-JP': '注文を見る', 'vi-VN': 'Xem đơn hàng',
    'zh-TW': '查看訂單', 'ko-KR': '주문 보기', 'ne-NP': 'अर्डर हेर्नुहोस्',
  },
  later: {
    'zh-CN': '稍后', 'en-US': 'Later', 'ja-JP': 'あとで', 'vi-VN': 'Để sau',
    'zh-TW': '稍後', 'ko-KR': '나중에', 'ne-NP': 'पछि',
  },
  payAgainTitle: {
    'zh-CN': '你已经支付过了吗？', 'en-US': 'Have you already paid?', 'ja-JP': 'お支払いはお済みですか？', 'vi-VN': 'Bạn đã thanh toán chưa?',
    'zh-TW': '你已經付款了嗎？', 'ko-KR': '이미 결제하셨나요?', 'ne-NP': 'के तपाईंले तिरिसक्नुभयो?',
  },
  payAgainDesc: {
    'zh-CN': '上一次支付尚未到账。如果已经付款，请稍候，再次支付可能会重复扣款。', 'en-US': 'Your earlier payment hasn’t arrived yet. If you completed it, please wait: paying again could charge you twice.', 'ja-JP': '前回のお支払いをまだ確認できていません。お済みの場合はお待ちください。もう一度支払うと、二重に請求されることがあります。', 'vi-VN': 'Chúng tôi chưa nhận được lần thanh toán trước. Nếu bạn đã trả tiền, hãy chờ: thanh toán lại có thể khiến bạn bị trừ tiền hai lần.',
    'zh-TW': '上一次付款尚未入帳。如果已經付款，請稍候，再次付款可能會重複扣款。', 'ko-KR': '이전 결제가 아직 확인되지 않았습니다. 결제를 마쳤다면 기다려 주세요. 다시 결제하면 이중으로 청구될 수 있습니다.', 'ne-NP': 'अघिल्लो भुक्तानी अझै आइपुगेको छैन। तिरिसक्नुभएको भए पर्खनुहोस्: फेरि तिर्दा दुई पटक रकम काटिन सक्छ।',
  },
  payAgain: {
    'zh-CN': '还没有，现在支付', 'en-US': 'No, pay now', 'ja-JP': 'いいえ、支払う', 'vi-VN': 'Chưa, trả ngay',
    'zh-TW': '還沒有，現在付款', 'ko-KR': '아니요, 결제하기', 'ne-NP': 'छैन, अहिले तिर्छु',
  },
  awaitPayment: {
    'zh-CN': '已支付', 'en-US': 'Yes, I’ve paid', 'ja-JP': 'はい、支払い済み', 'vi-VN': 'Rồi, đã trả',
    'zh-TW': '已付款', 'ko-KR': '네, 결제했습니다', 'ne-NP': 'हो, तिरिसकेँ',
  },
  cancelPaidDesc: {
    'zh-CN': '上一次支付尚未到账。如果已经付款，请稍候：现在取消，订单会在已付款的情况下关闭。', 'en-US': 'Your earlier payment hasn’t arrived yet. If you completed it, please wait: the order would be closed although you have paid.', 'ja-JP': '前回のお支払いをまだ確認できていません。お済みの場合はお待ちください。今キャンセルすると、お支払い済みのまま注文が終了することがあります。', 'vi-VN': 'Chúng tôi chưa nhận được lần thanh toán trước. Nếu bạn đã trả tiền, hãy chờ: nếu hủy bây giờ, đơn hàng sẽ đóng dù bạn đã trả tiền.',
    'zh-TW': '上一次付款尚未入帳。如果已經付款，請稍候：現在取消，訂單會在已付款的情況下關閉。', 'ko-KR': '이전 결제가 아직 확인되지 않았습니다. 결제를 마쳤다면 기다려 주세요. 지금 취소하면 결제한 상태로 주문이 종료될 수 있습니다.', 'ne-NP': 'अघिल्लो भुक्तानी अझै आइपुगेको छैन। तिरिसक्नुभएको भए पर्खनुहोस्: अहिले रद्द गर्दा पैसा तिरेको अर्डर बन्द हुन सक्छ।',
  },
  cancelUnpaid: {
    'zh-CN': '还没有，取消订单', 'en-US': 'No, cancel the order', 'ja-JP': 'いいえ、注文をキャンセル', 'vi-VN': 'Chưa, hủy đơn hàng',
    'zh-TW': '還沒有，取消訂單', 'ko-KR': '아니요, 주문 취소', 'ne-NP': 'छैन, अर्डर रद्द गर्छु',
  },
  orderClosed: {
    'zh-CN': '订单已关闭，无法再支付', 'en-US': 'This order is closed and can no longer be paid', 'ja-JP': '注文が終了したため、お支払いいただけません', 'vi-VN': 'Đơn hàng đã đóng nên không thể thanh toán nữa',
    'zh-TW': '訂單已關閉，無法再付款', 'ko-KR': '주문이 종료되어 더 이상 결제할 수 없습니다', 'ne-NP': 'अर्डर बन्द भइसकेकाले अब भुक्तानी गर्न मिल्दैन',
  },
})
