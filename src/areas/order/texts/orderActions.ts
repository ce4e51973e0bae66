/*
 * Holds the wording for what a shopper can do to an existing order: cancel it, confirm receipt or
 * pickup, review it, ask for a refund, track it or delete it. The actions that need a second
 * thought have a chain of texts, running from the button label through the dialog's title, its
 * explanation and its two answers to the message about the outcome. The table goes to defineTexts
 * under 'orderDetailPage', the namespace that the countdown and order detail texts also use. No
 * key occurs in more than one of these three tables, and a new key should keep it that way.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * No text here takes a parameter, so each can be shown as it stands. The answers confirmCancel and
 * thinkAgain mention neither order nor group, which lets the same pair fit both kinds of
 * cancellation; the declining answer avoids the word "cancel", since in a cancel dialog it could
 * be read either way. Cancelling, confirming receipt and deleting each have their own failure
 * text, whereas pickup has only a success text, leaving the general actionFailedRetry for its
 * failures. In Chinese, confirmReceiptDesc quotes the status 待评价 (待評價 in zh-TW), the same words as
 * waitingComment in the order details, so rename them together.
 */
export default defineTexts('orderDetailPage', {
  cancelOrder: {
    'zh-CN': '取消订单', 'en-US': 'Cancel order', 'ja-JP': '注文をキャンセル', 'vi-VN': 'Hủy đơn hàng',
    'zh-TW': '取消訂單', 'ko-KR': '주문 취소', 'ne-NP': 'अर्डर रद्द गर्नुहोस्',
  },
  confirmReceipt: {
    'zh-CN': '确认收货', 'en-US': 'Confirm receipt', 'ja-JP': '受け取りを確認', 'vi-VN': 'Đã nhận hàng',
    'zh-TW': '確認收貨', 'ko-KR': '수령 확인', 'ne-NP': 'सामान पाएँ',
  },
  confirmPickedUp: {
    'zh-CN': '确认自提', 'en-US': 'Confirm pickup', 'ja-JP': '店頭受取を確認', 'vi-VN': 'Đã lấy hàng',
    'zh-TW': '確認自取', 'ko-KR': '매장 수령 확인', 'ne-NP': 'पसलबाट लिएँ',
  },
  commentNow: {
    'zh-CN': '去评价', 'en-US': 'Write a review', 'ja-JP': 'レビューを書く', 'vi-VN': 'Đánh giá',
    'zh-TW': '去評價', 'ko-KR': '리뷰 쓰기', 'ne-NP': 'रिभ्यु लेख्नुहोस्',
  },
  applyAfterSales: {
    'zh-CN': '申请售后', 'en-US': 'Return or refund', 'ja-JP': '返品・返金を申請', 'vi-VN': 'Trả hàng/hoàn tiền',
    'zh-TW': '申請退貨退款', 'ko-KR': '반품·환불 신청', 'ne-NP': 'रिफन्ड अनुरोध',
  },
  viewLogistics: {
    'zh-CN': '查看物流', 'en-US': 'Track package', 'ja-JP': '配送状況を見る', 'vi-VN': 'Theo dõi đơn',
    'zh-TW': '查看物流', 'ko-KR': '배송 조회', 'ne-NP': 'डेलिभरी हेर्नुहोस्',
  },
  cancelOrderTitle: {
    'zh-CN': '确认取消订单', 'en-US': 'Cancel this order?', 'ja-JP': '注文をキャンセルしますか？', 'vi-VN': 'Hủy đơn hàng này?',
    'zh-TW': '確認取消訂單', 'ko-KR': '주문을 취소할까요?', 'ne-NP': 'यो अर्डर रद्द गर्ने?',
  },
  cancelOrderConfirm: {
    'zh-CN': '取消后订单将关闭，是否继续？', 'en-US': 'The order will be closed. Continue?', 'ja-JP': 'キャンセルすると注文は終了します。よろしいですか？', 'vi-VN': 'Đơn hàng sẽ bị đóng. Bạn có muốn tiếp tục?',
    'zh-TW': '取消後訂單將關閉，是否繼續？', 'ko-KR': '취소하면 주문이 종료됩니다. 계속할까요?', 'ne-NP': 'रद्द गरेपछि अर्डर बन्द हुन्छ। जारी राख्ने?',
  },
  cancelGroupTitle: {
    'zh-CN': '取消拼团', 'en-US': 'Cancel group deal', 'ja-JP': '共同購入をキャンセル', 'vi-VN': 'Hủy mua chung',
    'zh-TW': '取消團購', 'ko-KR': '공동구매 취소', 'ne-NP': 'समूह खरिद रद्द गर्नुहोस्',
  },
  confirmCancel: {
    'zh-CN': '确认取消', 'en-US': 'Yes, cancel', 'ja-JP': 'キャンセルする', 'vi-VN': 'Xác nhận hủy',
    'zh-TW': '確認取消', 'ko-KR': '취소하기', 'ne-NP': 'हो, रद्द गर्ने',
  },
  thinkAgain: {
    'zh-CN': '再想想', 'en-US': 'Not now', 'ja-JP': 'やめておく', 'vi-VN': 'Để tôi nghĩ lại',
    'zh-TW': '再想想', 'ko-KR': '다시 생각하기', 'ne-NP': 'अहिले होइन',
  },
  orderCancelledToast: {
    'zh-CN': '订单已取消', 'en-US': 'Order canceled', 'ja-JP': '注文をキャンセルしました', 'vi-VN': 'Đã hủy đơn hàng',
    'zh-TW': '訂單已取消', 'ko-KR': '주문이 취소되었습니다', 'ne-NP': 'अर्डर रद्द भयो',
  },
  cancelGroupSuccess: {
    'zh-CN': '已取消拼团', 'en-US': 'Group deal canceled', 'ja-JP': '共同購入をキャンセルしました', 'vi-VN': 'Đã hủy mua chung',
    'zh-TW': '已取消團購', 'ko-KR': '공동구매를 취소했습니다', 'ne-NP': 'समूह खरिद रद्द भयो',
  },
  cancelOrderFailed: {
    'zh-CN': '订单取消失败，请稍后重试', 'en-US': 'Couldn’t cancel the order. Please try again later', 'ja-JP': 'キャンセルできませんでした。しばらくしてからお試しください', 'vi-VN': 'Không hủy được đơn hàng. Vui lòng thử lại sau',
    'zh-TW': '訂單取消失敗，請稍後再試', 'ko-KR': '주문을 취소하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अर्डर रद्द गर्न सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
  confirmReceiptTitle: {
    'zh-CN': '确认收货', 'en-US': 'Confirm receipt', 'ja-JP': '受け取りの確認', 'vi-VN': 'Xác nhận đã nhận hàng',
    'zh-TW': '確認收貨', 'ko-KR': '수령 확인', 'ne-NP': 'सामान पाएको पुष्टि',
  },
  confirmReceiptDesc: {
    'zh-CN': '确认已收到该商品吗？确认后订单将进入待评价。', 'en-US': 'Have you received this item? You can review it once you confirm.', 'ja-JP': 'この商品を受け取りましたか？確認するとレビューを書けます。', 'vi-VN': 'Bạn đã nhận được sản phẩm này chưa? Sau khi xác nhận, bạn có thể đánh giá.',
    'zh-TW': '確認已收到該商品嗎？確認後訂單將進入待評價。', 'ko-KR': '이 상품을 받으셨나요? 확인하면 리뷰를 쓸 수 있습니다.', 'ne-NP': 'यो सामान पाउनुभयो? पुष्टि गरेपछि रिभ्यु लेख्न सक्नुहुन्छ।',
  },
  confirmLater: {
    'zh-CN': '暂不确认', 'en-US': 'Not yet', 'ja-JP': 'まだ確認しない', 'vi-VN': 'Chưa xác nhận',
    'zh-TW': '暫不確認', 'ko-KR': '아직 아니요', 'ne-NP': 'अहिले होइन',
  },
  confirmReceiptFailed: {
    'zh-CN': '确认收货失败，请稍后重试', 'en-US': 'Couldn’t confirm receipt. Please try again later', 'ja-JP': '受け取りを確認できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không xác nhận được. Vui lòng thử lại sau',
    'zh-TW': '確認收貨失敗，請稍後再試', 'ko-KR': '수령 확인에 실패했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'पुष्टि गर्न सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
  confirmPickedUpTitle: {
    'zh-CN': '确认自提完成', 'en-US': 'Confirm pickup', 'ja-JP': '店頭受取の確認', 'vi-VN': 'Xác nhận đã lấy hàng',
    'zh-TW': '確認自取完成', 'ko-KR': '매장 수령 확인', 'ne-NP': 'पसलबाट लिएको पुष्टि',
  },
  confirmPickedUpDesc: {
    'zh-CN': '确认已在自提点收到商品吗？', 'en-US': 'Have you collected the goods at the shop?', 'ja-JP': '店頭で商品を受け取りましたか？', 'vi-VN': 'Bạn đã nhận hàng tại shop chưa?',
    'zh-TW': '確認已在自取點收到商品嗎？', 'ko-KR': '매장에서 상품을 받으셨나요?', 'ne-NP': 'पसलबाट सामान लिनुभयो?',
  },
  pickupConfirmed: {
    'zh-CN': '已确认自提', 'en-US': 'Pickup confirmed', 'ja-JP': '受け取りを確認しました', 'vi-VN': 'Đã xác nhận lấy hàng',
    'zh-TW': '已確認自取', 'ko-KR': '수령을 확인했습니다', 'ne-NP': 'सामान लिएको पुष्टि भयो',
  },
  actionFailedRetry: {
    'zh-CN': '操作失败', 'en-US': 'That didn’t work', 'ja-JP': '操作に失敗しました', 'vi-VN': 'Thao tác thất bại',
    'zh-TW': '操作失敗', 'ko-KR': '작업에 실패했습니다', 'ne-NP': 'कार्य असफल भयो',
  },
  pleaseWait: {
    'zh-CN': '请稍候', 'en-US': 'Please wait', 'ja-JP': 'お待ちください', 'vi-VN': 'Vui lòng chờ',
    'zh-TW': '請稍候', 'ko-KR': '잠시만 기다려 주세요', 'ne-NP': 'कृपया पर्खनुहोस्',
  },
  deleteOrder: {
    'zh-CN': '删除订单', 'en-US': 'Delete order', 'ja-JP': '注文を削除', 'vi-VN': 'Xóa đơn hàng',
    'zh-TW': '刪除訂單', 'ko-KR': '주문 삭제', 'ne-NP': 'अर्डर मेटाउनुहोस्',
  },
  deleteOrderConfirm: {
    'zh-CN': '删除后将无法在列表中查看该订单，是否继续？', 'en-US': 'The order will no longer appear in your list. Continue?', 'ja-JP': '削除すると一覧に表示されなくなります。よろしいですか？', 'vi-VN': 'Đơn hàng sẽ không còn trong danh sách. Bạn có muốn tiếp tục?',
    'zh-TW': '刪除後將無法在列表中查看該訂單，是否繼續？', 'ko-KR': '삭제하면 목록에서 볼 수 없습니다. 계속할까요?', 'ne-NP': 'मेटाएपछि यो अर्डर सूचीमा देखिने छैन। जारी राख्ने?',
  },
  confirmDelete: {
    'zh-CN': '确认删除', 'en-US': 'Delete', 'ja-JP': '削除する', 'vi-VN': 'Xóa',
    'zh-TW': '確認刪除', 'ko-KR': '삭제하기', 'ne-NP': 'मेटाउनुहोस्',
  },
  deleteOrderFailed: {
    'zh-CN': '删除订单失败，请稍后重试', 'en-US': 'Couldn’t delete the order. Please try again later', 'ja-JP': '注文を削除できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không xóa được đơn hàng. Vui lòng thử lại sau',
    'zh-TW': '刪除訂單失敗，請稍後再試', 'ko-KR': '주문을 삭제하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अर्डर मेटाउन सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
  orderNotFound: {
    'zh-CN': '未找到订单', 'en-US': 'Order not found', 'ja-JP': '注文が見つかりません', 'vi-VN': 'Không tìm thấy đơn hàng',
    'zh-TW': '找不到訂單', 'ko-KR': '주문을 찾을 수 없습니다', 'ne-NP': 'अर्डर भेटिएन',
  },
})
