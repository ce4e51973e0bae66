/*
 * Supplies the wording of a refund's history in seven locales, under the name refundLogPage: the
 * page title, the empty state, the names of actors, and one sentence per kind of event. The event
 * texts are templates with named slots such as {amount}, {payment} and {reason}, to be filled from
 * the data of the log entry. Events run from the buyer's application through the seller's answer,
 * the return of goods and platform rulings to the payment result. Separate keys tell apart refunds
 * to the original payment method, refunds to the balance, and provider failures that end in the
 * balance.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Slots go by name, since locales reorder them: buyerReturned puts expressNo first in zh-CN but
 * expressName first in en-US. Renaming one means changing seven strings and the caller. Amounts
 * have no currency sign here, so the value must bring it. {cardTime} and {scoreSuffix} touch the
 * preceding word, so a filled value needs its own leading separator, and an empty one leaves the
 * sentence whole. scoreReturned is such a fragment: amount $20 with score 5 reads "you received
 * $20 and 5 points", and en-US alone carries singular and plural forms. Keep the \n breaks, which
 * put each application field on its own line.
 */
export default defineTexts('refundLogPage', {
  title: {
    'zh-CN': '退款记录', 'en-US': 'Refund history', 'ja-JP': '申請の履歴', 'vi-VN': 'Lịch sử hoàn tiền',
    'zh-TW': '退款紀錄', 'ko-KR': '환불 내역', 'ne-NP': 'रिफन्ड इतिहास',
  },
  empty: {
    'zh-CN': '暂无退款记录', 'en-US': 'No refund history yet', 'ja-JP': '申請の履歴はまだありません', 'vi-VN': 'Chưa có lịch sử hoàn tiền',
    'zh-TW': '尚無退款紀錄', 'ko-KR': '아직 환불 내역이 없습니다', 'ne-NP': 'रिफन्ड इतिहास अहिलेसम्म छैन',
  },
  'actors.system': {
    'zh-CN': '系统', 'en-US': 'System', 'ja-JP': 'システム', 'vi-VN': 'Hệ thống',
    'zh-TW': '系統', 'ko-KR': '시스템', 'ne-NP': 'सिस्टम',
  },
  'actors.support': {
    'zh-CN': '平台客服', 'en-US': 'Customer support', 'ja-JP': 'カスタマーサポート', 'vi-VN': 'Bộ phận hỗ trợ',
    'zh-TW': '平台客服', 'ko-KR': '고객센터', 'ne-NP': 'ग्राहक सहायता',
  },
  emptyRemark: {
    'zh-CN': '无', 'en-US': 'None', 'ja-JP': 'なし', 'vi-VN': 'Không có',
    'zh-TW': '無', 'ko-KR': '없음', 'ne-NP': 'छैन',
  },
  'logs.buyerClosed': {
    'zh-CN': '买家关闭退款', 'en-US': 'The buyer closed the refund request.', 'ja-JP': '購入者が返金申請を取り下げました。', 'vi-VN': 'Người mua đã đóng yêu cầu hoàn tiền.',
    'zh-TW': '買家已關閉退款', 'ko-KR': '구매자가 환불 신청을 취소했습니다.', 'ne-NP': 'ग्राहकले रिफन्ड अनुरोध बन्द गर्नुभयो।',
  },
  'logs.buyerArbitration': {
    'zh-CN': '买家申请客服介入', 'en-US': 'The buyer asked customer support to step in.', 'ja-JP': '購入者がサポートに仲介を依頼しました。', 'vi-VN': 'Người mua đã nhờ bộ phận hỗ trợ can thiệp.',
    'zh-TW': '買家申請客服介入', 'ko-KR': '구매자가 고객센터에 중재를 요청했습니다.', 'ne-NP': 'ग्राहकले सहायता टोलीसँग मध्यस्थता माग्नुभयो।',
  },
  'logs.autoAgreeReturn': {
    'zh-CN': '自动同意退货', 'en-US': 'The return was approved automatically.', 'ja-JP': '返品が自動的に承認されました。', 'vi-VN': 'Yêu cầu trả hàng đã được tự động chấp nhận.',
    'zh-TW': '已自動同意退貨', 'ko-KR': '반품이 자동으로 승인되었습니다.', 'ne-NP': 'सामान फिर्ता स्वतः स्वीकृत भयो।',
  },
  'logs.autoCompleteRefund': {
    'zh-CN': '自动完成退款', 'en-US': 'The refund was completed automatically.', 'ja-JP': '返金が自動的に完了しました。', 'vi-VN': 'Đã tự động hoàn tiền xong.',
    'zh-TW': '已自動完成退款', 'ko-KR': '환불이 자동으로 완료되었습니다.', 'ne-NP': 'रिफन्ड स्वतः पूरा भयो।',
  },
  'logs.returnTimeoutClosed': {
    'zh-CN': '退货超时，系统自动关闭退款', 'en-US': 'The goods weren’t returned in time, so the request was closed.', 'ja-JP': '返送期限を過ぎたため、返金申請は自動的に終了しました。', 'vi-VN': 'Quá hạn trả hàng nên yêu cầu đã tự động đóng.',
    'zh-TW': '退貨逾時，系統已自動關閉退款', 'ko-KR': '반품 기한이 지나 환불 신청이 자동으로 종료되었습니다.', 'ne-NP': 'समयमै सामान फिर्ता नपठाइएकाले अनुरोध स्वतः बन्द भयो।',
  },
  'logs.receiveTimeoutAutoRefund': {
    'zh-CN': '收货超时，系统自动同意退款', 'en-US': 'The seller didn’t confirm receipt in time, so the refund was approved.', 'ja-JP': '販売者の受取確認の期限を過ぎたため、返金が自動的に承認されました。', 'vi-VN': 'Quá hạn xác nhận nhận hàng nên việc hoàn tiền đã được tự động chấp nhận.',
    'zh-TW': '收貨逾時，系統已自動同意退款', 'ko-KR': '수령 확인 기한이 지나 환불이 자동으로 승인되었습니다.', 'ne-NP': 'विक्रेताले समयमै सामान पाएको पुष्टि नगरेकाले रिफन्ड स्वतः स्वीकृत भयो।',
  },
  'logs.sellerInitiatedSettlementRestored': {
    'zh-CN': '商家主动退款提交失败，恢复结算款', 'en-US': 'The seller’s refund couldn’t be submitted. The settlement amount was restored.', 'ja-JP': '販売者からの返金を処理できなかったため、精算額を元に戻しました。', 'vi-VN': 'Không gửi được khoản hoàn của người bán. Tiền quyết toán đã được khôi phục.',
    'zh-TW': '賣家主動退款送出失敗，已恢復結算款', 'ko-KR': '판매자의 환불을 접수하지 못해 정산 금액을 복구했습니다.', 'ne-NP': 'विक्रेताको रिफन्ड पठाउन सकिएन। हिसाबको रकम पहिलेजस्तै बनाइयो।',
  },
  'logs.platformThirdPartyFailed': {
    'zh-CN': '平台判定商家需配合买家完成退货，第三方支付退款失败已转入余额，请手动提现', 'en-US': 'The platform ruled that the seller must accept the return. The payment provider’s refund failed, so the amount went to your balance. Please withdraw it from there.', 'ja-JP': '運営は、販売者が返品に応じるべきと判断しました。決済サービスでの返金に失敗したため、残高に返金しました。ご自身で出金してください。', 'vi-VN': 'Nền tảng quyết định người bán phải nhận trả hàng. Hoàn tiền qua cổng thanh toán thất bại nên tiền đã vào số dư. Vui lòng tự rút tiền.',
    'zh-TW': '平台判定賣家須配合買家完成退貨，第三方支付退款失敗，已轉入餘額，請自行提領', 'ko-KR': '플랫폼이 판매자가 반품을 받아야 한다고 판정했습니다. 결제사 환불에 실패해 잔액으로 입금했습니다. 직접 출금해 주세요.', 'ne-NP': 'विक्रेताले सामान फिर्ता लिनुपर्ने निर्णय प्लेटफर्मले गर्‍यो। भुक्तानी सेवाबाट रिफन्ड हुन नसकेकाले रकम ब्यालेन्समा राखियो। कृपया आफैँ झिक्नुहोस्।',
  },
  'logs.platformReturnApproved': {
    'zh-CN': '平台判定同意退款，买家需完成退货', 'en-US': 'The platform approved the refund. The goods must be returned.', 'ja-JP': '運営が返金を承認しました。商品を返送してください。', 'vi-VN': 'Nền tảng đã chấp nhận hoàn tiền. Người mua cần trả lại hàng.',
    'zh-TW': '平台判定同意退款，買家須完成退貨', 'ko-KR': '플랫폼이 환불을 승인했습니다. 상품을 반품해 주세요.', 'ne-NP': 'प्लेटफर्मले रिफन्ड स्वीकृत गर्‍यो। सामान फिर्ता पठाउनुपर्छ।',
  },
  'logs.sellerInitiatedStart': {
    'zh-CN': '商家主动发起退款，退款金额：{amount}，正在提交原支付方式', 'en-US': 'The seller started a refund of {amount}. It is being sent to the original payment method.', 'ja-JP': '販売者が{amount}の返金を開始しました。元の支払い方法で手続き中です。', 'vi-VN': 'Người bán đã chủ động hoàn {amount}. Đang gửi về phương thức thanh toán ban đầu.',
    'zh-TW': '賣家主動發起退款，退款金額：{amount}，正送交原付款方式', 'ko-KR': '판매자가 {amount} 환불을 시작했습니다. 원래 결제 수단으로 접수 중입니다.', 'ne-NP': 'विक्रेताले {amount} को रिफन्ड सुरु गर्नुभयो। पहिलेकै भुक्तानी माध्यममा पठाइँदैछ।',
  },
  'logs.sellerInitiatedProcessing': {
    'zh-CN': '商家主动退款 {amount} 已提交 {payment} 处理，将原路退回买家', 'en-US': 'The seller’s refund of {amount} was sent to {payment} and will return to the original payment method.', 'ja-JP': '販売者からの返金{amount}を{payment}に依頼しました。元の支払い方法に返金されます。', 'vi-VN': 'Khoản hoàn {amount} của người bán đã chuyển cho {payment} và sẽ về phương thức thanh toán ban đầu.',
    'zh-TW': '賣家主動退款 {amount} 已交由 {payment} 處理，將退回原付款方式', 'ko-KR': '판매자의 {amount} 환불을 {payment}에 요청했습니다. 원래 결제 수단으로 환불됩니다.', 'ne-NP': 'विक्रेताको {amount} रिफन्ड {payment} मा पठाइयो। रकम पहिलेकै भुक्तानी माध्यममा फिर्ता हुनेछ।',
  },
  'logs.sellerInitiatedSuccess': {
    'zh-CN': '商家主动退款 {amount} 已原路退回买家（{payment}）', 'en-US': 'The seller refunded {amount} to the original payment method ({payment}).', 'ja-JP': '販売者が元の支払い方法（{payment}）に{amount}を返金しました。', 'vi-VN': 'Người bán đã hoàn {amount} về phương thức thanh toán ban đầu ({payment}).',
    'zh-TW': '賣家主動退款 {amount} 已退回原付款方式（{payment}）', 'ko-KR': '판매자가 원래 결제 수단({payment})으로 {amount} 환불을 완료했습니다.', 'ne-NP': 'विक्रेताले {amount} पहिलेकै भुक्तानी माध्यम ({payment}) मा फिर्ता गर्नुभयो।',
  },
  'logs.sellerInitiatedFailed': {
    'zh-CN': '商家主动退款原路提交失败：{reason}', 'en-US': 'The seller’s refund couldn’t be submitted: {reason}', 'ja-JP': '販売者からの返金を処理できませんでした：{reason}', 'vi-VN': 'Không gửi được khoản hoàn của người bán: {reason}',
    'zh-TW': '賣家主動退款送出失敗：{reason}', 'ko-KR': '판매자의 환불을 접수하지 못했습니다: {reason}', 'ne-NP': 'विक्रेताको रिफन्ड पठाउन सकिएन: {reason}',
  },
  'logs.submitApplication': {
    'zh-CN': '买家提交申请\n类型：{type}\n物流状态：{expressType}\n退款原因：{reason}\n退款金额：{amount}\n退款理由：{remark}', 'en-US': 'The buyer submitted a request.\nType: {type}\nLogistics status: {expressType}\nReason: {reason}\nAmount: {amount}\nNote: {remark}', 'ja-JP': '購入者が申請しました。\n種類：{type}\n配送状況：{expressType}\n理由：{reason}\n返金額：{amount}\n補足：{remark}', 'vi-VN': 'Người mua đã gửi yêu cầu.\nLoại: {type}\nTrạng thái giao hàng: {expressType}\nLý do: {reason}\nSố tiền: {amount}\nGhi chú: {remark}',
    'zh-TW': '買家送出申請\n類型：{type}\n物流狀態：{expressType}\n退款原因：{reason}\n退款金額：{amount}\n退款說明：{remark}', 'ko-KR': '구매자가 신청했습니다.\n유형: {type}\n수령 상태: {expressType}\n사유: {reason}\n환불 금액: {amount}\n설명: {remark}', 'ne-NP': 'ग्राहकले अनुरोध पठाउनुभयो।\nप्रकार: {type}\nडेलिभरीको अवस्था: {expressType}\nकारण: {reason}\nरकम: {amount}\nटिप्पणी: {remark}',
  },
  'logs.updateApplication': {
    'zh-CN': '买家修改退款\n类型：{type}\n物流状态：{expressType}\n退款原因：{reason}\n退款金额：{amount}\n退款理由：{remark}', 'en-US': 'The buyer changed the request.\nType: {type}\nLogistics status: {expressType}\nReason: {reason}\nAmount: {amount}\nNote: {remark}', 'ja-JP': '購入者が申請内容を変更しました。\n種類：{type}\n配送状況：{expressType}\n理由：{reason}\n返金額：{amount}\n補足：{remark}', 'vi-VN': 'Người mua đã sửa yêu cầu.\nLoại: {type}\nTrạng thái giao hàng: {expressType}\nLý do: {reason}\nSố tiền: {amount}\nGhi chú: {remark}',
    'zh-TW': '買家修改退款\n類型：{type}\n物流狀態：{expressType}\n退款原因：{reason}\n退款金額：{amount}\n退款說明：{remark}', 'ko-KR': '구매자가 신청 내용을 수정했습니다.\n유형: {type}\n수령 상태: {expressType}\n사유: {reason}\n환불 금액: {amount}\n설명: {remark}', 'ne-NP': 'ग्राहकले अनुरोध सच्याउनुभयो।\nप्रकार: {type}\nडेलिभरीको अवस्था: {expressType}\nकारण: {reason}\nरकम: {amount}\nटिप्पणी: {remark}',
  },
  'logs.buyerReturned': {
    'zh-CN': '买家已退货，运单号：{expressNo}，快递公司：{expressName}', 'en-US': 'The buyer sent the goods back with {expressName}. Tracking number: {expressNo}', 'ja-JP': '購入者が商品を返送しました。配送会社：{expressName}、追跡番号：{expressNo}', 'vi-VN': 'Người mua đã trả hàng qua {expressName}. Mã vận đơn: {expressNo}',
    'zh-TW': '買家已退貨，貨運單號：{expressNo}，配送公司：{expressName}', 'ko-KR': '구매자가 상품을 반송했습니다. 택배사: {expressName}, 운송장 번호: {expressNo}', 'ne-NP': 'ग्राहकले {expressName} मार्फत सामान फिर्ता पठाउनुभयो। ट्र्याकिङ नम्बर: {expressNo}',
  },
  'logs.buyerReturnedNoTracking': {
    'zh-CN': '买家已退货，无运单号，快递公司：{expressName}', 'en-US': 'The buyer sent the goods back with {expressName}, without a tracking number.', 'ja-JP': '購入者が商品を返送しました。配送会社：{expressName}（追跡番号なし）', 'vi-VN': 'Người mua đã trả hàng qua {expressName}, không có mã vận đơn.',
    'zh-TW': '買家已退貨，無貨運單號，配送公司：{expressName}', 'ko-KR': '구매자가 상품을 반송했습니다. 택배사: {expressName} (운송장 번호 없음)', 'ne-NP': 'ग्राहकले {expressName} मार्फत ट्र्याकिङ नम्बरबिना सामान फिर्ता पठाउनुभयो।',
  },
  'logs.sellerApprovedReturn': {
    'zh-CN': '商家同意退货申请，退货地址：{address}', 'en-US': 'The seller approved the return. Return address: {address}', 'ja-JP': '販売者が返品を承認しました。返送先：{address}', 'vi-VN': 'Người bán đã đồng ý trả hàng. Địa chỉ trả hàng: {address}',
    'zh-TW': '賣家同意退貨申請，退貨地址：{address}', 'ko-KR': '판매자가 반품을 승인했습니다. 반품 주소: {address}', 'ne-NP': 'विक्रेताले सामान फिर्ता स्वीकृत गर्नुभयो। पठाउने ठेगाना: {address}',
  },
  'logs.sellerApprovedRefundBalance': {
    'zh-CN': '商家同意退款，{amount} 退款到买家账号余额', 'en-US': 'The seller approved the refund. {amount} went to the buyer’s balance.', 'ja-JP': '販売者が返金を承認し、{amount}を購入者の残高に返金しました。', 'vi-VN': 'Người bán đã đồng ý hoàn tiền. {amount} đã vào số dư của người mua.',
    'zh-TW': '賣家同意退款，{amount} 已退至買家帳號餘額', 'ko-KR': '판매자가 환불을 승인해 구매자 잔액으로 {amount} 환불되었습니다.', 'ne-NP': 'विक्रेताले रिफन्ड स्वीकृत गर्नुभयो। {amount} ग्राहकको ब्यालेन्समा राखियो।',
  },
  'logs.sellerReceivedReturnBalance': {
    'zh-CN': '商家确认收到退货，并将 {amount} 退款到买家账号余额', 'en-US': 'The seller received the goods and refunded {amount} to the buyer’s balance.', 'ja-JP': '販売者が返品を受け取り、{amount}を購入者の残高に返金しました。', 'vi-VN': 'Người bán đã nhận hàng trả và hoàn {amount} vào số dư của người mua.',
    'zh-TW': '賣家確認收到退貨，並將 {amount} 退至買家帳號餘額', 'ko-KR': '판매자가 반품을 수령해 구매자 잔액으로 {amount} 환불되었습니다.', 'ne-NP': 'विक्रेताले फिर्ता सामान पाउनुभयो र {amount} ग्राहकको ब्यालेन्समा फिर्ता गर्नुभयो।',
  },
  'logs.sellerRejected': {
    'zh-CN': '商家拒绝了你的退款申请，拒绝理由：{reason}', 'en-US': 'The seller rejected your request. Reason: {reason}', 'ja-JP': '販売者が返金申請を拒否しました。理由：{reason}', 'vi-VN': 'Người bán đã từ chối yêu cầu của bạn. Lý do: {reason}',
    'zh-TW': '賣家拒絕了你的退款申請，拒絕理由：{reason}', 'ko-KR': '판매자가 환불 신청을 거절했습니다. 사유: {reason}', 'ne-NP': 'विक्रेताले तपाईंको अनुरोध अस्वीकार गर्नुभयो। कारण: {reason}',
  },
  'logs.platformOriginalSuccess': {
    'zh-CN': '平台判定商家需配合买家完成退货，{payment} 已将退款 {amount} 原路返还买家', 'en-US': 'The platform ruled that the seller must accept the return. {payment} refunded {amount} to the original payment method.', 'ja-JP': '運営は、販売者が返品に応じるべきと判断しました。{payment}から元の支払い方法に{amount}が返金されました。', 'vi-VN': 'Nền tảng quyết định người bán phải nhận trả hàng. {payment} đã hoàn {amount} về phương thức thanh toán ban đầu.',
    'zh-TW': '平台判定賣家須配合買家完成退貨，{payment} 已將退款 {amount} 退回原付款方式', 'ko-KR': '플랫폼이 판매자가 반품을 받아야 한다고 판정했습니다. {payment}에서 원래 결제 수단으로 {amount} 환불을 완료했습니다.', 'ne-NP': 'विक्रेताले सामान फिर्ता लिनुपर्ने निर्णय प्लेटफर्मले गर्‍यो। {payment} ले {amount} पहिलेकै भुक्तानी माध्यममा फिर्ता गर्‍यो।',
  },
  'logs.platformOriginalProcessing': {
    'zh-CN': '平台判定商家需配合买家完成退货，已提交 {payment} 处理，预计 24 小时内{cardTime}将退款 {amount} 原路返还买家', 'en-US': 'The platform ruled that the seller must accept the return. Sent to {payment}. {amount} should return to the original payment method within 24 hours{cardTime}.', 'ja-JP': '運営は、販売者が返品に応じるべきと判断しました。{payment}に返金を依頼しました。24時間以内{cardTime}に元の支払い方法へ{amount}が返金される予定です。', 'vi-VN': 'Nền tảng quyết định người bán phải nhận trả hàng. Đã chuyển cho {payment} xử lý. Dự kiến {amount} sẽ được hoàn về phương thức thanh toán ban đầu trong 24 giờ{cardTime}.',
    'zh-TW': '平台判定賣家須配合買家完成退貨，已交由 {payment} 處理，預計 24 小時內{cardTime}將退款 {amount} 退回原付款方式', 'ko-KR': '플랫폼이 판매자가 반품을 받아야 한다고 판정했습니다. {payment}에 환불을 요청했습니다. 24시간{cardTime} 안에 원래 결제 수단으로 {amount} 환불 예정입니다.', 'ne-NP': 'विक्रेताले सामान फिर्ता लिनुपर्ने निर्णय प्लेटफर्मले गर्‍यो। {payment} मा पठाइयो। 24 घण्टाभित्र{cardTime} {amount} पहिलेकै भुक्तानी माध्यममा फिर्ता हुने अपेक्षा छ।',
  },
  'logs.platformBalance': {
    'zh-CN': '平台判定商家需配合买家完成退货，{amount} 退款到买家账号余额', 'en-US': 'The platform ruled that the seller must accept the return. {amount} went to the buyer’s balance.', 'ja-JP': '運営は、販売者が返品に応じるべきと判断しました。{amount}を購入者の残高に返金しました。', 'vi-VN': 'Nền tảng quyết định người bán phải nhận trả hàng. {amount} đã vào số dư của người mua.',
    'zh-TW': '平台判定賣家須配合買家完成退貨，{amount} 已退至買家帳號餘額', 'ko-KR': '플랫폼이 판매자가 반품을 받아야 한다고 판정했습니다. 구매자 잔액으로 {amount} 환불되었습니다.', 'ne-NP': 'विक्रेताले सामान फिर्ता लिनुपर्ने निर्णय प्लेटफर्मले गर्‍यो। {amount} ग्राहकको ब्यालेन्समा राखियो।',
  },
  'logs.paymentRefundSuccess': {
    'zh-CN': '{payment} 已将退款 {amount} 原路返还买家', 'en-US': '{payment} refunded {amount} to the original payment method.', 'ja-JP': '{payment}から元の支払い方法に{amount}が返金されました。', 'vi-VN': '{payment} đã hoàn {amount} về phương thức thanh toán ban đầu.',
    'zh-TW': '{payment} 已將退款 {amount} 退回原付款方式', 'ko-KR': '{payment}에서 원래 결제 수단으로 {amount} 환불을 완료했습니다.', 'ne-NP': '{payment} ले {amount} पहिलेकै भुक्तानी माध्यममा फिर्ता गर्‍यो।',
  },
  'logs.paymentRefundProcessing': {
    'zh-CN': '已提交 {payment} 处理，预计 24 小时内{cardTime}将退款 {amount} 原路返还买家', 'en-US': 'Sent to {payment}. {amount} should return to the original payment method within 24 hours{cardTime}.', 'ja-JP': '{payment}に返金を依頼しました。24時間以内{cardTime}に元の支払い方法へ{amount}が返金される予定です。', 'vi-VN': 'Đã chuyển cho {payment} xử lý. Dự kiến {amount} sẽ được hoàn về phương thức thanh toán ban đầu trong 24 giờ{cardTime}.',
    'zh-TW': '已交由 {payment} 處理，預計 24 小時內{cardTime}將退款 {amount} 退回原付款方式', 'ko-KR': '{payment}에 환불을 요청했습니다. 24시간{cardTime} 안에 원래 결제 수단으로 {amount} 환불 예정입니다.', 'ne-NP': '{payment} मा पठाइयो। 24 घण्टाभित्र{cardTime} {amount} पहिलेकै भुक्तानी माध्यममा फिर्ता हुने अपेक्षा छ।',
  },
  'logs.sellerThirdPartyFailed': {
    'zh-CN': '商家同意退款，第三方支付退款失败，{amount} 退款到买家账号余额，请手动提现', 'en-US': 'The seller approved the refund, but the payment provider’s refund failed. {amount} went to your balance. Please withdraw it from there.', 'ja-JP': '販売者が返金を承認しましたが、決済サービスでの返金に失敗したため、{amount}を残高に返金しました。ご自身で出金してください。', 'vi-VN': 'Người bán đã đồng ý nhưng hoàn tiền qua cổng thanh toán thất bại. {amount} đã vào số dư. Vui lòng tự rút tiền.',
    'zh-TW': '賣家同意退款，第三方支付退款失敗，{amount} 已退至買家帳號餘額，請自行提領', 'ko-KR': '판매자가 환불을 승인했으나 결제사 환불에 실패해 잔액으로 {amount} 입금되었습니다. 직접 출금해 주세요.', 'ne-NP': 'विक्रेताले रिफन्ड स्वीकृत गर्नुभयो, तर भुक्तानी सेवाबाट रिफन्ड हुन सकेन। {amount} ब्यालेन्समा राखियो। कृपया आफैँ झिक्नुहोस्।',
  },
  'logs.paymentCallbackSuccess': {
    'zh-CN': '{payment} 退款处理成功，订单金额 {amount} 已到账{scoreSuffix}', 'en-US': 'The {payment} refund went through: you received {amount}{scoreSuffix}.', 'ja-JP': '{payment}の返金が完了しました。返金額：{amount}{scoreSuffix}', 'vi-VN': '{payment} đã hoàn tiền thành công: bạn đã nhận {amount}{scoreSuffix}.',
    'zh-TW': '{payment} 退款處理成功，訂單金額 {amount} 已入帳{scoreSuffix}', 'ko-KR': '{payment} 환불이 완료되었습니다. 환불 금액: {amount}{scoreSuffix}', 'ne-NP': '{payment} को रिफन्ड सफल भयो: {amount}{scoreSuffix} फिर्ता आयो।',
  },
  'logs.scoreReturned': {
    'zh-CN': '，返还积分 {score}', 'en-US': ' and {score} {score|point|points}', 'ja-JP': '、返還ポイント：{score}', 'vi-VN': ' và {score} điểm',
    'zh-TW': '，退還點數 {score}', 'ko-KR': ', 반환 포인트: {score}', 'ne-NP': ' र {score} पोइन्ट',
  },
  'logs.paymentCallbackAmountMismatch': {
    'zh-CN': '{payment} 退款订单异常，订单金额 {orderAmount}，实际退款金额 {actualAmount}', 'en-US': 'There is a problem with the {payment} refund: the order amount is {orderAmount}, but {actualAmount} was refunded.', 'ja-JP': '{payment}の返金で問題が発生しました。注文金額：{orderAmount}、実際の返金額：{actualAmount}', 'vi-VN': 'Khoản hoàn qua {payment} gặp sự cố: đơn hàng là {orderAmount} nhưng thực hoàn {actualAmount}.',
    'zh-TW': '{payment} 退款訂單異常，訂單金額 {orderAmount}，實際退款金額 {actualAmount}', 'ko-KR': '{payment} 환불에 문제가 생겼습니다. 주문 금액: {orderAmount}, 실제 환불 금액: {actualAmount}', 'ne-NP': '{payment} को रिफन्डमा समस्या आयो: अर्डरको रकम {orderAmount} हो, तर {actualAmount} फिर्ता भयो।',
  },
  'logs.paymentCallbackError': {
    'zh-CN': '{payment} 退款订单异常', 'en-US': 'There is a problem with the {payment} refund.', 'ja-JP': '{payment}の返金で問題が発生しました。', 'vi-VN': 'Khoản hoàn qua {payment} gặp sự cố.',
    'zh-TW': '{payment} 退款訂單異常', 'ko-KR': '{payment} 환불에 문제가 생겼습니다.', 'ne-NP': '{payment} को रिफन्डमा समस्या आयो।',
  },
  'logs.platformDecision': {
    'zh-CN': '客服判定：{content}', 'en-US': 'Customer support’s decision: {content}', 'ja-JP': 'サポートの判断：{content}', 'vi-VN': 'Quyết định của bộ phận hỗ trợ: {content}',
    'zh-TW': '客服判定：{content}', 'ko-KR': '고객센터 판정: {content}', 'ne-NP': 'ग्राहक सहायताको निर्णय: {content}',
  },
})
