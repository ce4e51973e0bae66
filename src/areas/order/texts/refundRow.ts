import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('refundRow', {
  refundLoadFailed: {
    'zh-CN': '退款列表加载失败，请稍后重试', 'en-US': 'Couldn’t load your refunds. Please try again later', 'ja-JP': '返金の一覧を読み込めませんでした。しばらくしてからお試しください', 'vi-VN': 'Không tải được danh sách hoàn tiền. Vui lòng thử lại sau',
    'zh-TW': '退款列表載入失敗，請稍後再試', 'ko-KR': '환불 목록을 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'रिफन्डको सूची लोड गर्न सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
  refundAwaitSellerAgree: {
    'zh-CN': '待商家同意', 'en-US': 'Awaiting seller approval', 'ja-JP': '販売者の承認待ち', 'vi-VN': 'Chờ người bán đồng ý',
    'zh-TW': '待賣家同意', 'ko-KR': '판매자 승인 대기', 'ne-NP': 'विक्रेताको स्वीकृति बाँकी',
  },
  refundInfoAwaitSellerAgree: {
    'zh-CN': '退款申请已提交，请等待商家处理', 'en-US': 'Your request was sent. Please wait for the seller', 'ja-JP': '返金を申請しました。販売者の対応をお待ちください', 'vi-VN': 'Đã gửi yêu cầu hoàn tiền. Vui lòng chờ người bán xử lý',
    'zh-TW': '退款申請已送出，請等待賣家處理', 'ko-KR': '환불을 신청했습니다. 판매자의 처리를 기다려 주세요', 'ne-NP': 'रिफन्ड अनुरोध पठाइयो। विक्रेताको जवाफ पर्खनुहोस्',
  },
  refundAwaitBuyerReturn: {
    'zh-CN': '待买家退货', 'en-US': 'Awaiting your return', 'ja-JP': '返送が必要です', 'vi-VN': 'Bạn cần gửi trả hàng',
    'zh-TW': '請寄回商品', 'ko-KR': '반품을 보내 주세요', 'ne-NP': 'सामान फिर्ता पठाउन बाँकी',
  },
  refundInfoAwaitBuyerReturn: {
    'zh-CN': '商家已同意，请按要求退货', 'en-US': 'The seller agreed. Please return the item as instructed', 'ja-JP': '販売者が承認しました。案内に従って返送してください', 'vi-VN': 'Người bán đã đồng ý. Vui lòng trả hàng theo hướng dẫn',
    'zh-TW': '賣家已同意，請依指示退貨', 'ko-KR': '판매자가 승인했습니다. 안내에 따라 반품해 주세요', 'ne-NP': 'विक्रेताले स्वीकार गर्नुभयो। निर्देशनअनुसार सामान फिर्ता पठाउनुहोस्',
  },
  refundSellerRejected: {
    'zh-CN': '商家已拒绝退款', 'en-US': 'Seller rejected the refund', 'ja-JP': '販売者が返金を拒否', 'vi-VN': 'Người bán đã từ chối hoàn tiền',
    'zh-TW': '賣家已拒絕退款', 'ko-KR': '판매자가 환불 거절', 'ne-NP': 'विक्रेताले रिफन्ड अस्वीकार गर्नुभयो',
  },
  refundInfoSellerRejected: {
    'zh-CN': '可修改退款申请后再次提交', 'en-US': 'You can edit the request and send it again', 'ja-JP': '内容を修正して再申請できます', 'vi-VN': 'Bạn có thể sửa yêu cầu rồi gửi lại',
    'zh-TW': '可修改退款申請後再次送出', 'ko-KR': '신청 내용을 수정해 다시 제출할 수 있습니다', 'ne-NP': 'अनुरोध सच्याएर फेरि पठाउन सक्नुहुन्छ',
  },
  refundPlatformIntervention: {
    'zh-CN': '平台介入中', 'en-US': 'Under platform review', 'ja-JP': '運営が確認中', 'vi-VN': 'Nền tảng đang can thiệp',
    'zh-TW': '平台介入中', 'ko-KR': '플랫폼 중재 중', 'ne-NP': 'प्लेटफर्मले हेर्दै छ',
  },
  refundInfoPlatformIntervention: {
    'zh-CN': '已申请平台介入，请等待判定', 'en-US': 'You asked the platform to step in. Please wait for its decision', 'ja-JP': '運営に対応を依頼しました。判定をお待ちください', 'vi-VN': 'Đã yêu cầu nền tảng can thiệp. Vui lòng chờ quyết định',
    'zh-TW': '已申請平台介入，請等待判定', 'ko-KR': '플랫폼 중재를 신청했습니다. 결과를 기다려 주세요', 'ne-NP': 'प्लेटफर्मको सहयोग मागिएको छ। निर्णय पर्खनुहोस्',
  },
  refundDone: {
    'zh-CN': '退款完成', 'en-US': 'Refunded', 'ja-JP': '返金完了', 'vi-VN': 'Đã hoàn tiền',
    'zh-TW': '退款完成', 'ko-KR': '환불 완료', 'ne-NP': 'रिफन्ड भयो',
  },
  refundInfoDone: {
    'zh-CN': '退款已完成', 'en-US': 'The refund is complete', 'ja-JP': '返金が完了しました', 'vi-VN': 'Việc hoàn tiền đã hoàn tất',
    'zh-TW': '退款已完成', 'ko-KR': '환불이 완료되었습니다', 'ne-NP': 'रिफन्ड पूरा भएको छ',
  },
  refundClosedState: {
    'zh-CN': '退款关闭', 'en-US': 'Request closed', 'ja-JP': '申請終了', 'vi-VN': 'Đã đóng yêu cầu hoàn tiền',
    'zh-TW': '退款關閉', 'ko-KR': '환불 신청 종료', 'ne-NP': 'रिफन्ड अनुरोध बन्द भयो',
  },
  refundInfoClosed: {
    'zh-CN': '退款申请已关闭', 'en-US': 'The refund request was closed', 'ja-JP': '返金申請は終了しました', 'vi-VN': 'Yêu cầu hoàn tiền đã đóng',
    'zh-TW': '退款申請已關閉', 'ko-KR': '환불 신청이 종료되었습니다', 'ne-NP': 'रिफन्ड अनुरोध बन्द गरियो',
  },
  refundAwaitSellerReceiveReturn: {
    'zh-CN': '待商家收货', 'en-US': 'Awaiting seller receipt', 'ja-JP': '販売者の受取待ち', 'vi-VN': 'Chờ người bán nhận hàng',
    'zh-TW': '待賣家收貨', 'ko-KR': '판매자 수령 대기', 'ne-NP': 'विक्रेताले सामान पाउन बाँकी',
  },
  refundInfoAwaitMerchantRefund: {
    'zh-CN': '请等待商家收货并退款', 'en-US': 'Please wait for the seller to receive the item and refund you', 'ja-JP': '販売者の受け取りと返金をお待ちください', 'vi-VN': 'Vui lòng chờ người bán nhận hàng và hoàn tiền',
    'zh-TW': '請等待賣家收貨並退款', 'ko-KR': '판매자의 수령과 환불을 기다려 주세요', 'ne-NP': 'विक्रेताले सामान पाएर रिफन्ड नगरुन्जेल पर्खनुहोस्',
  },
  refundingState: {
    'zh-CN': '退款中', 'en-US': 'Refunding', 'ja-JP': '返金処理中', 'vi-VN': 'Đang hoàn tiền',
    'zh-TW': '退款中', 'ko-KR': '환불 중', 'ne-NP': 'रिफन्ड हुँदैछ',
  },
  refundInfoThirdPartyRefunding: {
    'zh-CN': '第三方支付退款处理中，通常 24 小时内{cardTime}原路退回', 'en-US': 'The payment provider is refunding you, usually within 24 hours{cardTime} by the original method', 'ja-JP': '決済会社で処理中です。通常24時間以内{cardTime}に元の支払い方法へ返金されます', 'vi-VN': 'Bên thanh toán đang xử lý, tiền thường về phương thức ban đầu trong 24 giờ{cardTime}',
    'zh-TW': '第三方支付退款處理中，通常 24 小時內{cardTime}退回原付款方式', 'ko-KR': '결제사에서 처리 중이며 보통 24시간{cardTime} 안에 원래 결제 수단으로 환불됩니다', 'ne-NP': 'भुक्तानी सेवाले प्रक्रिया गर्दै छ, प्रायः 24 घण्टाभित्र{cardTime} तिरेकै माध्यममा फिर्ता हुन्छ',
  },
  cardTime: {
    'zh-CN': '银行卡需 5 至 10 个工作日', 'en-US': 'cards: 5 to 10 business days', 'ja-JP': 'カードは5〜10営業日', 'vi-VN': 'thẻ: 5 đến 10 ngày làm việc',
    'zh-TW': '信用卡需 5 至 10 個工作天', 'ko-KR': '카드는 영업일 기준 5~10일', 'ne-NP': 'कार्डमा 5 देखि 10 कार्यदिन',
  },
  refundFailed: {
    'zh-CN': '退款失败', 'en-US': 'Refund failed', 'ja-JP': '返金失敗', 'vi-VN': 'Hoàn tiền thất bại',
    'zh-TW': '退款失敗', 'ko-KR': '환불 실패', 'ne-NP': 'रिफन्ड असफल भयो',
  },
  refundInfoThirdPartyRefundFailed: {
    'zh-CN': '第三方支付退款失败，请联系商家', 'en-US': 'The payment provider couldn’t refund you. Please contact the seller', 'ja-JP': '決済会社での返金に失敗しました。販売者にお問い合わせください', 'vi-VN': 'Bên thanh toán hoàn tiền thất bại. Vui lòng liên hệ người bán',
    'zh-TW': '第三方支付退款失敗，請聯絡賣家', 'ko-KR': '결제사 환불에 실패했습니다. 판매자에게 문의해 주세요', 'ne-NP': 'भुक्तानी सेवाबाट रिफन्ड हुन सकेन। विक्रेतालाई सम्पर्क गर्नुहोस्',
  },
  afterSalesProcessing: {
    'zh-CN': '售后处理中', 'en-US': 'Request in progress', 'ja-JP': '申請を処理中', 'vi-VN': 'Đang xử lý yêu cầu',
    'zh-TW': '退貨退款處理中', 'ko-KR': '신청 처리 중', 'ne-NP': 'अनुरोध प्रक्रियामा छ',
  },
  pleaseViewDetails: {
    'zh-CN': '请查看详情', 'en-US': 'Please see the details', 'ja-JP': '詳細をご確認ください', 'vi-VN': 'Vui lòng xem chi tiết',
    'zh-TW': '請查看詳情', 'ko-KR': '상세 내용을 확인해 주세요', 'ne-NP': 'विवरण हेर्नुहोस्',
  },
  afterSalesOrder: {
    'zh-CN': '售后订单', 'en-US': 'Return or refund', 'ja-JP': '返品・返金の注文', 'vi-VN': 'Trả hàng/hoàn tiền',
    'zh-TW': '退貨退款訂單', 'ko-KR': '반품·환불 주문', 'ne-NP': 'रिफन्डको अर्डर',
  },
  closeRefund: {
    'zh-CN': '关闭退款申请', 'en-US': 'Close request', 'ja-JP': '申請を取り下げる', 'vi-VN': 'Đóng yêu cầu',
    'zh-TW': '關閉退款申請', 'ko-KR': '신청 철회', 'ne-NP': 'अनुरोध बन्द गर्नुहोस्',
  },
  closeRefundConfirm: {
    'zh-CN': '确定关闭这笔退款申请吗？', 'en-US': 'Close this refund request?', 'ja-JP': 'この返金申請を取り下げますか？', 'vi-VN': 'Đóng yêu cầu hoàn tiền này?',
    'zh-TW': '確定要關閉這筆退款申請嗎？', 'ko-KR': '이 환불 신청을 철회하시겠습니까?', 'ne-NP': 'यो रिफन्ड अनुरोध बन्द गर्ने?',
  },
  thinkAgain: {
    'zh-CN': '再想想', 'en-US': 'Not now', 'ja-JP': 'やめておく', 'vi-VN': 'Để sau',
    'zh-TW': '再想想', 'ko-KR': '나중에', 'ne-NP': 'अहिले होइन',
  },
  closeRefundFailed: {
    'zh-CN': '关闭退款申请失败，请稍后重试', 'en-US': 'Couldn’t close the request. Please try again later', 'ja-JP': '申請を取り下げられませんでした。しばらくしてからお試しください', 'vi-VN': 'Không đóng được yêu cầu. Vui lòng thử lại sau',
    'zh-TW': '關閉退款申請失敗，請稍後再試', 'ko-KR': '신청을 철회하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अनुरोध बन्द गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  reapplyAfterSales: {
    'zh-CN': '重新申请售后', 'en-US': 'Request again', 'ja-JP': '再申請する', 'vi-VN': 'Yêu cầu lại',
    'zh-TW': '重新申請', 'ko-KR': '다시 신청', 'ne-NP': 'फेरि अनुरोध गर्नुहोस्',
  },
  pleaseWait: {
    'zh-CN': '请稍候', 'en-US': 'Please wait', 'ja-JP': 'お待ちください', 'vi-VN': 'Vui lòng chờ',
    'zh-TW': '請稍候', 'ko-KR': '잠시 기다려 주세요', 'ne-NP': 'कृपया पर्खनुहोस्',
  },
})
