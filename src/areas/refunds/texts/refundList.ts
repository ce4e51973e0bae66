import { defineTexts } from '@/i18n/defineTexts'

/**
 * None of these texts holds a placeholder, so a caller must join in variable parts itself.
 * refundPrefix therefore carries its own separator: an amount of 12 placed straight after it gives
 * "Refund: 12" in en-US. Chinese and Japanese use a full-width colon with no space, while the
 * other locales need the trailing space, so trimming it would run label and amount together.
 * closeRefundConfirm tells the reader that closing ends the request, so keep it in step with what
 * closing does.
 */
export default defineTexts('refundListPage', {
  empty: {
    'zh-CN': '暂无售后申请', 'en-US': 'No refund requests yet', 'ja-JP': '返品・返金の申請はまだありません', 'vi-VN': 'Chưa có yêu cầu hoàn tiền',
    'zh-TW': '尚無退貨退款申請', 'ko-KR': '반품·환불 신청이 없습니다', 'ne-NP': 'अहिलेसम्म रिफन्ड अनुरोध छैन',
  },
  refundPrefix: {
    'zh-CN': '退款：', 'en-US': 'Refund: ', 'ja-JP': '返金額：', 'vi-VN': 'Hoàn tiền: ',
    'zh-TW': '退款：', 'ko-KR': '환불: ', 'ne-NP': 'रिफन्ड: ',
  },
  closeButton: {
    'zh-CN': '关闭申请', 'en-US': 'Close request', 'ja-JP': '申請を取り下げる', 'vi-VN': 'Đóng yêu cầu',
    'zh-TW': '關閉申請', 'ko-KR': '신청 철회', 'ne-NP': 'अनुरोध बन्द गर्नुहोस्',
  },
  closingButton: {
    'zh-CN': '处理中', 'en-US': 'Processing', 'ja-JP': '処理中', 'vi-VN': 'Đang xử lý',
    'zh-TW': '處理中', 'ko-KR': '처리 중', 'ne-NP': 'प्रक्रियामा',
  },
  detailButton: {
    'zh-CN': '查看详情', 'en-US': 'View details', 'ja-JP': '詳細を見る', 'vi-VN': 'Xem chi tiết',
    'zh-TW': '查看詳情', 'ko-KR': '상세 보기', 'ne-NP': 'विवरण हेर्नुहोस्',
  },
  closed: {
    'zh-CN': '退款申请已关闭', 'en-US': 'Refund request closed', 'ja-JP': '返金申請を取り下げました', 'vi-VN': 'Đã đóng yêu cầu hoàn tiền',
    'zh-TW': '退款申請已關閉', 'ko-KR': '환불 신청을 철회했습니다', 'ne-NP': 'रिफन्ड अनुरोध बन्द गरियो',
  },
  closeFailed: {
    'zh-CN': '撤销申请失败，请稍后重试', 'en-US': 'Couldn’t withdraw the request. Please try again later', 'ja-JP': '申請を取り下げられませんでした。しばらくしてからお試しください', 'vi-VN': 'Không rút được yêu cầu. Vui lòng thử lại sau',
    'zh-TW': '撤銷申請失敗，請稍後再試', 'ko-KR': '신청을 철회하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अनुरोध फिर्ता लिन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  storeDefault: {
    'zh-CN': '商家', 'en-US': 'Seller', 'ja-JP': '店舗', 'vi-VN': 'Shop',
    'zh-TW': '賣家', 'ko-KR': '상점', 'ne-NP': 'पसल',
  },
  goodsDefault: {
    'zh-CN': '售后商品', 'en-US': 'Item', 'ja-JP': '申請した商品', 'vi-VN': 'Sản phẩm',
    'zh-TW': '申請商品', 'ko-KR': '신청 상품', 'ne-NP': 'अनुरोध गरिएको सामान',
  },
  typeReturn: {
    'zh-CN': '退货退款', 'en-US': 'Return & Refund', 'ja-JP': '返品返金', 'vi-VN': 'Trả hàng hoàn tiền',
    'zh-TW': '退貨退款', 'ko-KR': '반품·환불', 'ne-NP': 'सामान फिर्ता र रिफन्ड',
  },
  typeExchange: {
    'zh-CN': '换货', 'en-US': 'Exchange', 'ja-JP': '交換', 'vi-VN': 'Đổi hàng',
    'zh-TW': '換貨', 'ko-KR': '교환', 'ne-NP': 'साटफेर',
  },
  typeRefund: {
    'zh-CN': '退款', 'en-US': 'Refund', 'ja-JP': '返金', 'vi-VN': 'Hoàn tiền',
    'zh-TW': '退款', 'ko-KR': '환불', 'ne-NP': 'रिफन्ड',
  },
  closeRefundTitle: {
    'zh-CN': '关闭退款', 'en-US': 'Close refund request', 'ja-JP': '返金申請の取り下げ', 'vi-VN': 'Đóng yêu cầu hoàn tiền',
    'zh-TW': '關閉退款', 'ko-KR': '환불 신청 철회', 'ne-NP': 'रिफन्ड बन्द गर्ने',
  },
  closeRefundConfirm: {
    'zh-CN': '关闭后本次退款申请将结束，是否继续？', 'en-US': 'Closing ends this refund request. Continue?', 'ja-JP': '取り下げると今回の返金申請は終了します。よろしいですか？', 'vi-VN': 'Sau khi đóng, yêu cầu hoàn tiền này sẽ kết thúc. Tiếp tục?',
    'zh-TW': '關閉後本次退款申請將結束，是否繼續？', 'ko-KR': '철회하면 이번 환불 신청이 종료됩니다. 계속하시겠습니까?', 'ne-NP': 'बन्द गरेपछि यो रिफन्ड अनुरोध सकिन्छ। जारी राख्ने?',
  },
  confirmCloseRefund: {
    'zh-CN': '确认关闭', 'en-US': 'Close it', 'ja-JP': '取り下げる', 'vi-VN': 'Xác nhận đóng',
    'zh-TW': '確認關閉', 'ko-KR': '철회하기', 'ne-NP': 'बन्द गर्नुहोस्',
  },
})
