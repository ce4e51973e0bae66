/*
 * Holds the wording of a page that reports how a payment ended, in seven languages. The outcomes
 * come as pairs of a title and a description, one pair each for a payment being checked, complete,
 * still processing and not completed. The rest is the page's heading and two labels for moving on.
 * Nothing here picks an outcome: the code that reads the table has to match the pair to the state
 * of the payment.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Every entry carries the same seven locales, so a new one needs all seven too. The processing and
 * failed pairs give opposite advice: the first asks the buyer not to pay again, the second invites
 * another payment. Showing the failed pair while a payment may still arrive could make the buyer
 * pay twice, so keep that difference in every translation.
 */
export default defineTexts('stripeReturnPage', {
  title: {
    'zh-CN': '安全支付', 'en-US': 'Secure payment', 'ja-JP': '安全なお支払い', 'vi-VN': 'Thanh toán an toàn',
    'zh-TW': '安全付款', 'ko-KR': '안전 결제', 'ne-NP': 'सुरक्षित भुक्तानी',
  },
  checkingTitle: {
    'zh-CN': '正在确认支付结果', 'en-US': 'Checking your payment', 'ja-JP': 'お支払い結果を確認しています', 'vi-VN': 'Đang kiểm tra thanh toán',
    'zh-TW': '正在確認付款結果', 'ko-KR': '결제 결과 확인 중', 'ne-NP': 'भुक्तानी जाँच हुँदैछ',
  },
  checkingDesc: {
    'zh-CN': '请稍候，不要关闭此页面', 'en-US': 'Please keep this page open for a moment', 'ja-JP': 'このページを閉じずにお待ちください', 'vi-VN': 'Vui lòng chờ và không đóng trang này',
    'zh-TW': '請稍候，不要關閉此頁面', 'ko-KR': '이 페이지를 닫지 말고 기다려 주세요', 'ne-NP': 'यो पेज बन्द नगरी केही बेर पर्खनुहोस्',
  },
  successTitle: {
    'zh-CN': '支付完成', 'en-US': 'Payment complete', 'ja-JP': 'お支払い完了', 'vi-VN': 'Đã thanh toán',
    'zh-TW': '付款完成', 'ko-KR': '결제 완료', 'ne-NP': 'भुक्तानी पूरा भयो',
  },
  successDesc: {
    'zh-CN': '订单支付已完成', 'en-US': 'Your order has been paid', 'ja-JP': 'ご注文のお支払いが完了しました', 'vi-VN': 'Đơn hàng của bạn đã được thanh toán',
    'zh-TW': '訂單已完成付款', 'ko-KR': '주문 결제가 완료되었습니다', 'ne-NP': 'तपाईंको अर्डरको भुक्तानी भयो',
  },
  processingTitle: {
    'zh-CN': '支付处理中', 'en-US': 'Your payment is being processed', 'ja-JP': 'お支払いを処理しています', 'vi-VN': 'Thanh toán đang được xử lý',
    'zh-TW': '付款處理中', 'ko-KR': '결제를 처리하고 있습니다', 'ne-NP': 'भुक्तानी प्रक्रियामा छ',
  },
  processingDesc: {
    'zh-CN': '请勿重复支付，稍后可在订单中查看结果', 'en-US': 'Please do not pay again. Your order will show the result shortly', 'ja-JP': '再度お支払いせず、しばらくしてから注文画面でご確認ください', 'vi-VN': 'Vui lòng không thanh toán lại. Kết quả sẽ sớm hiện trong đơn hàng',
    'zh-TW': '請勿重複付款，稍後可在訂單中查看結果', 'ko-KR': '다시 결제하지 마시고 잠시 후 주문에서 확인해 주세요', 'ne-NP': 'फेरि भुक्तानी नगर्नुहोस्। नतिजा केही बेरमा अर्डरमा देखिनेछ',
  },
  failedTitle: {
    'zh-CN': '支付未完成', 'en-US': 'The payment was not completed', 'ja-JP': 'お支払いは完了していません', 'vi-VN': 'Thanh toán chưa hoàn tất',
    'zh-TW': '付款未完成', 'ko-KR': '결제가 완료되지 않았습니다', 'ne-NP': 'भुक्तानी पूरा भएन',
  },
  failedDesc: {
    'zh-CN': '请返回订单重新支付', 'en-US': 'You can pay again from your order', 'ja-JP': '注文画面からもう一度お支払いください', 'vi-VN': 'Bạn có thể thanh toán lại từ đơn hàng',
    'zh-TW': '請返回訂單重新付款', 'ko-KR': '주문 화면에서 다시 결제해 주세요', 'ne-NP': 'अर्डरबाट फेरि भुक्तानी गर्न सक्नुहुन्छ',
  },
  viewOrder: {
    'zh-CN': '查看订单', 'en-US': 'View order', 'ja-JP': '注文を見る', 'vi-VN': 'Xem đơn hàng',
    'zh-TW': '查看訂單', 'ko-KR': '주문 보기', 'ne-NP': 'अर्डर हेर्नुहोस्',
  },
  back: {
    'zh-CN': '返回', 'en-US': 'Back', 'ja-JP': '戻る', 'vi-VN': 'Quay lại',
    'zh-TW': '返回', 'ko-KR': '뒤로', 'ne-NP': 'पछाडि',
  },
})
