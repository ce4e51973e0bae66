/*
 * Supplies the status wording of a refund request in seven locales: a short title for each state
 * and a longer sentence that explains it or says what to do next. Two key prefixes, states and
 * stateInfos, carry the same nine suffixes, so one state name leads to both texts. The states
 * cover waiting for the seller, the return of goods, rejection, platform intervention, payment
 * processing and the end results. The texts go under the name refundDetailPage, together with the
 * option labels from refundOptions.ts.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Add or rename a state in both groups, or its title and explanation part ways: states.waitSeller
 * pairs with stateInfos.waitSeller. The explanations speak to the buyer, and
 * stateInfos.sellerRejected names three ways on (edit, ask the platform, close and reselect), so
 * it must match the actions on offer. stateInfos.thirdPartyRefunding holds the one slot here,
 * {cardTime}, with no space before it. An empty value gives "within 24 hours"; a value of " or
 * later" gives "within 24 hours or later". The slot sits as in logs.paymentRefundProcessing of
 * refundLog.ts, before the word for "within" in Korean, so one fragment per locale fits both.
 */
export default defineTexts('refundDetailPage', {
  'states.waitSeller': {
    'zh-CN': '等待商家同意', 'en-US': 'Waiting for Seller Approval', 'ja-JP': '販売者の承認待ち', 'vi-VN': 'Chờ người bán đồng ý',
    'zh-TW': '等待賣家同意', 'ko-KR': '판매자 승인 대기 중', 'ne-NP': 'विक्रेताको स्वीकृति पर्खँदै',
  },
  'states.waitBuyerReturn': {
    'zh-CN': '等待买家退货', 'en-US': 'Waiting for Buyer Return', 'ja-JP': '商品の返送が必要です', 'vi-VN': 'Bạn cần gửi trả hàng',
    'zh-TW': '請寄回商品', 'ko-KR': '반품을 보내 주세요', 'ne-NP': 'सामान फिर्ता पठाउन बाँकी',
  },
  'states.sellerRejected': {
    'zh-CN': '商家拒绝退款', 'en-US': 'Seller Rejected Refund', 'ja-JP': '販売者が返金を拒否しました', 'vi-VN': 'Người bán từ chối hoàn tiền',
    'zh-TW': '賣家拒絕退款', 'ko-KR': '판매자가 환불을 거절했습니다', 'ne-NP': 'विक्रेताले रिफन्ड अस्वीकार गर्नुभयो',
  },
  'states.platformIntervention': {
    'zh-CN': '平台介入', 'en-US': 'Platform Intervention', 'ja-JP': '運営が確認中', 'vi-VN': 'Nền tảng can thiệp',
    'zh-TW': '平台介入', 'ko-KR': '플랫폼 중재 중', 'ne-NP': 'प्लेटफर्मले हेर्दै छ',
  },
  'states.refundCompleted': {
    'zh-CN': '退款完成', 'en-US': 'Refund Completed', 'ja-JP': '返金完了', 'vi-VN': 'Đã hoàn tiền',
    'zh-TW': '退款完成', 'ko-KR': '환불 완료', 'ne-NP': 'रिफन्ड भयो',
  },
  'states.refundClosed': {
    'zh-CN': '退款关闭', 'en-US': 'Refund Closed', 'ja-JP': '申請終了', 'vi-VN': 'Đã đóng yêu cầu hoàn tiền',
    'zh-TW': '退款關閉', 'ko-KR': '환불 신청 종료', 'ne-NP': 'रिफन्ड अनुरोध बन्द भयो',
  },
  'states.waitSellerReceive': {
    'zh-CN': '等待商家收取退货', 'en-US': 'Waiting for Seller to Receive Return', 'ja-JP': '販売者の受け取り待ち', 'vi-VN': 'Chờ người bán nhận hàng trả',
    'zh-TW': '等待賣家收取退貨', 'ko-KR': '판매자의 반품 수령 대기 중', 'ne-NP': 'विक्रेताले फिर्ता सामान पाउन बाँकी',
  },
  'states.thirdPartyRefunding': {
    'zh-CN': '第三方退款处理中', 'en-US': 'Third-party Refund Processing', 'ja-JP': '決済会社で返金処理中', 'vi-VN': 'Bên thanh toán đang hoàn tiền',
    'zh-TW': '第三方退款處理中', 'ko-KR': '결제사 환불 처리 중', 'ne-NP': 'भुक्तानी सेवाबाट रिफन्ड हुँदै',
  },
  'states.refundFailed': {
    'zh-CN': '退款失败', 'en-US': 'Refund Failed', 'ja-JP': '返金失敗', 'vi-VN': 'Hoàn tiền thất bại',
    'zh-TW': '退款失敗', 'ko-KR': '환불 실패', 'ne-NP': 'रिफन्ड असफल भयो',
  },
  'stateInfos.waitSeller': {
    'zh-CN': '退款申请已提交，正在等待商家同意', 'en-US': 'Your refund request was submitted successfully and is awaiting seller approval', 'ja-JP': '返金申請を受け付けました。販売者の承認をお待ちください', 'vi-VN': 'Yêu cầu hoàn tiền đã được gửi và đang chờ người bán đồng ý',
    'zh-TW': '退款申請已送出，正在等待賣家同意', 'ko-KR': '환불 신청이 접수되어 판매자의 승인을 기다리고 있습니다', 'ne-NP': 'तपाईंको रिफन्ड अनुरोध पठाइयो र विक्रेताको स्वीकृति पर्खँदै छ',
  },
  'stateInfos.waitBuyerReturn': {
    'zh-CN': '商家已同意退款，请尽快寄回商品', 'en-US': 'The seller has approved your refund. Please return the item promptly', 'ja-JP': '販売者が返金を承認しました。お早めに商品を返送してください', 'vi-VN': 'Người bán đã đồng ý hoàn tiền. Vui lòng sớm gửi trả hàng',
    'zh-TW': '賣家已同意退款，請儘快寄回商品', 'ko-KR': '판매자가 환불을 승인했습니다. 상품을 빨리 반송해 주세요', 'ne-NP': 'विक्रेताले रिफन्ड स्वीकार गर्नुभयो। सामान छिटो फिर्ता पठाउनुहोस्',
  },
  'stateInfos.sellerRejected': {
    'zh-CN': '商家拒绝了申请。你可以修改退款信息、申请平台介入，或关闭后重新选择商品', 'en-US': 'The seller rejected the request. You can edit the refund info, request platform support, or close it and select items again', 'ja-JP': '販売者が申請を拒否しました。内容の修正、運営への相談、または取り下げて商品を選び直すことができます', 'vi-VN': 'Người bán đã từ chối. Bạn có thể sửa thông tin, nhờ nền tảng hỗ trợ, hoặc đóng yêu cầu rồi chọn lại sản phẩm',
    'zh-TW': '賣家拒絕了申請。你可以修改退款資訊、申請平台介入，或關閉後重新選擇商品', 'ko-KR': '판매자가 신청을 거절했습니다. 환불 정보를 수정하거나 플랫폼 중재를 요청하거나, 철회 후 상품을 다시 선택할 수 있습니다', 'ne-NP': 'विक्रेताले अनुरोध अस्वीकार गर्नुभयो। तपाईं विवरण सच्याउन, प्लेटफर्मको सहयोग माग्न, वा बन्द गरेर सामान फेरि छान्न सक्नुहुन्छ',
  },
  'stateInfos.platformIntervention': {
    'zh-CN': '你已申请平台介入，请等待判定', 'en-US': 'You have requested platform intervention. Please wait for the decision', 'ja-JP': '運営に対応を依頼しました。判定をお待ちください', 'vi-VN': 'Bạn đã yêu cầu nền tảng can thiệp. Vui lòng chờ quyết định',
    'zh-TW': '你已申請平台介入，請等待判定', 'ko-KR': '플랫폼 중재를 신청했습니다. 결과를 기다려 주세요', 'ne-NP': 'तपाईंले प्लेटफर्मको सहयोग माग्नुभएको छ। निर्णय पर्खनुहोस्',
  },
  'stateInfos.refundCompleted': {
    'zh-CN': '退款已完成', 'en-US': 'The refund is complete', 'ja-JP': '返金が完了しました', 'vi-VN': 'Việc hoàn tiền đã hoàn tất',
    'zh-TW': '退款已完成', 'ko-KR': '환불이 완료되었습니다', 'ne-NP': 'रिफन्ड पूरा भएको छ',
  },
  'stateInfos.refundClosed': {
    'zh-CN': '退款申请已关闭', 'en-US': 'The refund request was closed', 'ja-JP': '返金申請は終了しました', 'vi-VN': 'Yêu cầu hoàn tiền đã đóng',
    'zh-TW': '退款申請已關閉', 'ko-KR': '환불 신청이 종료되었습니다', 'ne-NP': 'रिफन्ड अनुरोध बन्द गरियो',
  },
  'stateInfos.waitSellerReceive': {
    'zh-CN': '商家确认收货且没有问题后，将为你退款', 'en-US': 'If the seller confirms receipt and finds no issues, the refund will be processed', 'ja-JP': '販売者が商品を受け取り、問題がなければ返金されます', 'vi-VN': 'Khi người bán xác nhận đã nhận hàng và không có vấn đề, bạn sẽ được hoàn tiền',
    'zh-TW': '賣家確認收貨且沒有問題後，將為你退款', 'ko-KR': '판매자가 상품을 받고 문제가 없으면 환불됩니다', 'ne-NP': 'विक्रेताले सामान पाएर समस्या नभेटे रिफन्ड हुनेछ',
  },
  'stateInfos.thirdPartyRefunding': {
    'zh-CN': '第三方快捷支付的订单，退款将在 24 小时内{cardTime}原路退回', 'en-US': 'For third-party quick-payment orders, the refund will be returned via the original payment method within 24 hours{cardTime}', 'ja-JP': '決済サービスでのご注文は、24時間以内{cardTime}に元の支払い方法へ返金されます', 'vi-VN': 'Với đơn thanh toán nhanh qua bên thứ ba, tiền sẽ về phương thức ban đầu trong 24 giờ{cardTime}',
    'zh-TW': '第三方快速付款的訂單，退款將在 24 小時內{cardTime}退回原付款方式', 'ko-KR': '간편결제 주문은 24시간{cardTime} 안에 원래 결제 수단으로 환불됩니다', 'ne-NP': 'भुक्तानी सेवाबाट तिरिएको अर्डरको रकम 24 घण्टाभित्र{cardTime} तिरेकै माध्यममा फिर्ता हुन्छ',
  },
  'stateInfos.refundFailed': {
    'zh-CN': '快捷支付退款失败，请联系商家', 'en-US': 'The quick-payment refund failed. Please contact the seller', 'ja-JP': '決済サービスでの返金に失敗しました。販売者にお問い合わせください', 'vi-VN': 'Hoàn tiền qua thanh toán nhanh thất bại. Vui lòng liên hệ người bán',
    'zh-TW': '快速付款退款失敗，請聯絡賣家', 'ko-KR': '간편결제 환불에 실패했습니다. 판매자에게 문의해 주세요', 'ne-NP': 'भुक्तानी सेवाबाट रिफन्ड हुन सकेन। विक्रेतालाई सम्पर्क गर्नुहोस्',
  },
})
