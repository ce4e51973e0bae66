import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('refundDetailPage', {
  'tips.waitSellerFirst': {
    'zh-CN': '商家同意或超时未处理时，申请将自动通过', 'en-US': 'If the seller agrees or doesn’t answer in time, your request is approved automatically', 'ja-JP': '販売者が承認するか、期限までに対応しない場合、申請は自動的に承認されます', 'vi-VN': 'Nếu người bán đồng ý hoặc không xử lý đúng hạn, yêu cầu sẽ tự động được chấp nhận',
    'zh-TW': '賣家同意或逾時未處理時，申請會自動通過', 'ko-KR': '판매자가 동의하거나 기한 안에 처리하지 않으면 신청이 자동으로 승인됩니다', 'ne-NP': 'विक्रेता सहमत भए वा समयमा जवाफ नदिए अनुरोध स्वतः स्वीकृत हुन्छ',
  },
  'tips.waitSellerSecond': {
    'zh-CN': '如被拒绝，可修改申请后再次提交', 'en-US': 'If the refund is rejected, you can edit the request and submit it again', 'ja-JP': '拒否された場合は修正して再申請できます', 'vi-VN': 'Nếu bị từ chối, bạn có thể sửa và gửi lại',
    'zh-TW': '如被拒絕，可修改後再次送出', 'ko-KR': '거절되면 수정 후 다시 신청할 수 있습니다', 'ne-NP': 'अस्वीकार भए सच्याएर फेरि पठाउन सकिन्छ',
  },
  'tips.waitBuyerReturnFirst': {
    'zh-CN': '请勿使用平邮或运费到付', 'en-US': 'Please do not use regular mail or make the seller pay the postage, or the seller may not receive the return', 'ja-JP': '普通郵便や着払いで送らないでください', 'vi-VN': 'Không gửi bằng thư thường hoặc để người nhận trả cước',
    'zh-TW': '請勿使用平信或運費到付', 'ko-KR': '일반 우편이나 착불은 이용하지 마세요', 'ne-NP': 'साधारण हुलाक वा प्राप्तकर्ताले शुल्क तिर्ने सेवा प्रयोग नगर्नुहोस्',
  },
  'tips.waitBuyerReturnSecond': {
    'zh-CN': '请填写真实物流信息，超时退款可能关闭', 'en-US': 'Enter the correct carrier and tracking number in time, or your request may be closed', 'ja-JP': '期限までに正しい配送情報を入力しないと、申請が終了する場合があります', 'vi-VN': 'Hãy nhập đúng thông tin vận chuyển trong thời hạn, nếu không yêu cầu hoàn tiền có thể bị đóng',
    'zh-TW': '請在期限內填寫正確的配送資訊，否則退款申請可能會關閉', 'ko-KR': '기한 안에 정확한 배송 정보를 입력하지 않으면 환불 신청이 종료될 수 있습니다', 'ne-NP': 'म्यादभित्र सही कुरियर विवरण नभरे रिफन्ड अनुरोध बन्द हुन सक्छ',
  },
  'tips.platformInterventionFirst': {
    'zh-CN': '客服正在审核退款详情和记录', 'en-US': 'Customer service is reviewing the refund details and history', 'ja-JP': '運営が申請内容と履歴を確認しています', 'vi-VN': 'Bộ phận hỗ trợ đang xem xét',
    'zh-TW': '客服正在審核退款詳情和紀錄', 'ko-KR': '고객센터에서 검토 중입니다', 'ne-NP': 'सहायता टोलीले जाँच गर्दैछ',
  },
  'tips.platformInterventionSecond': {
    'zh-CN': '预计 1-3 个工作日内回复', 'en-US': 'A reply is expected within 1-3 business days. Please wait patiently', 'ja-JP': '1〜3営業日以内に回答する予定です', 'vi-VN': 'Dự kiến phản hồi trong 1-3 ngày làm việc',
    'zh-TW': '預計 1-3 個工作天內回覆', 'ko-KR': '영업일 1~3일 내 답변 예정입니다', 'ne-NP': '1-3 कार्यदिनभित्र जवाफ आउनेछ',
  },
  'tips.waitSellerReceiveSecond': {
    'zh-CN': '商家超时未处理时，退款将自动通过', 'en-US': 'If the seller doesn’t answer in time, your refund is approved automatically', 'ja-JP': '販売者が期限までに対応しない場合、返金は自動的に承認されます', 'vi-VN': 'Nếu người bán không xử lý đúng hạn, việc hoàn tiền sẽ tự động được chấp nhận',
    'zh-TW': '賣家逾時未處理時，退款會自動通過', 'ko-KR': '판매자가 기한 안에 처리하지 않으면 환불이 자동으로 승인됩니다', 'ne-NP': 'विक्रेताले समयमा जवाफ नदिए रिफन्ड स्वतः स्वीकृत हुन्छ',
  },
  title: {
    'zh-CN': '售后详情', 'en-US': 'After-sales Details', 'ja-JP': '返品・返金の詳細', 'vi-VN': 'Chi tiết trả hàng/hoàn tiền',
    'zh-TW': '退貨退款詳情', 'ko-KR': '반품·환불 상세', 'ne-NP': 'रिफन्ड विवरण',
  },
  loadingTitle: {
    'zh-CN': '正在加载售后信息...', 'en-US': 'Loading after-sales info...', 'ja-JP': '申請を読み込んでいます...', 'vi-VN': 'Đang tải yêu cầu...',
    'zh-TW': '正在載入申請資訊...', 'ko-KR': '신청 정보를 불러오는 중...', 'ne-NP': 'अनुरोध लोड हुँदैछ...',
  },
  loadingDesc: {
    'zh-CN': '请稍候，正在获取详情', 'en-US': 'Please wait while we fetch the details', 'ja-JP': 'しばらくお待ちください', 'vi-VN': 'Vui lòng đợi trong giây lát',
    'zh-TW': '請稍候，正在取得詳情', 'ko-KR': '잠시만 기다려 주세요', 'ne-NP': 'कृपया केही बेर पर्खनुहोस्',
  },
  missingInfo: {
    'zh-CN': '未找到售后信息', 'en-US': 'After-sales info not found', 'ja-JP': '申請が見つかりません', 'vi-VN': 'Không tìm thấy yêu cầu',
    'zh-TW': '找不到申請資訊', 'ko-KR': '신청 정보가 없습니다', 'ne-NP': 'अनुरोध भेटिएन',
  },
  loadFailed: {
    'zh-CN': '售后信息加载失败，请稍后重试', 'en-US': 'Failed to load after-sales info. Please try again later', 'ja-JP': '申請を読み込めませんでした', 'vi-VN': 'Không tải được yêu cầu',
    'zh-TW': '申請資訊載入失敗', 'ko-KR': '신청을 불러오지 못했습니다', 'ne-NP': 'अनुरोध लोड भएन',
  },
  loadFailedDesc: {
    'zh-CN': '请返回售后列表或稍后重试', 'en-US': 'Please return to the after-sales list or try again later', 'ja-JP': '一覧に戻るか、後でお試しください', 'vi-VN': 'Hãy về danh sách hoặc thử lại sau',
    'zh-TW': '請返回列表或稍後再試', 'ko-KR': '목록으로 돌아가거나 다시 시도해 주세요', 'ne-NP': 'सूचीमा फर्कनुहोस् वा पछि प्रयास गर्नुहोस्',
  },
  reload: {
    'zh-CN': '重新加载', 'en-US': 'Reload', 'ja-JP': '再読み込み', 'vi-VN': 'Tải lại',
    'zh-TW': '重新載入', 'ko-KR': '다시 불러오기', 'ne-NP': 'फेरि लोड गर्नुहोस्',
  },
  'countdown.timeout': {
    'zh-CN': '已超时', 'en-US': 'Timed out', 'ja-JP': '期限切れ', 'vi-VN': 'Đã quá hạn',
    'zh-TW': '已逾時', 'ko-KR': '기한 만료', 'ne-NP': 'समय सकियो',
  },
  'countdown.day': {
    'zh-CN': '{count}天', 'en-US': '{count}d ', 'ja-JP': '{count}日', 'vi-VN': '{count} ngày ',
    'zh-TW': '{count}天', 'ko-KR': '{count}일 ', 'ne-NP': '{count} दिन ',
  },
  'countdown.hour': {
    'zh-CN': '{count}小时', 'en-US': '{count}h ', 'ja-JP': '{count}時間', 'vi-VN': '{count} giờ ',
    'zh-TW': '{count}小時', 'ko-KR': '{count}시간 ', 'ne-NP': '{count} घण्टा ',
  },
  'countdown.minute': {
    'zh-CN': '{count}分', 'en-US': '{count}m', 'ja-JP': '{count}分', 'vi-VN': '{count} phút',
    'zh-TW': '{count}分', 'ko-KR': '{count}분', 'ne-NP': '{count} मिनेट',
  },
  'countdown.remaining': {
    'zh-CN': '还剩{time}', 'en-US': '{time} remaining', 'ja-JP': '残り{time}', 'vi-VN': 'Còn {time}',
    'zh-TW': '還剩{time}', 'ko-KR': '{time} 남음', 'ne-NP': '{time} बाँकी',
  },
  'countdown.platformProcessing': {
    'zh-CN': '等待平台处理', 'en-US': 'Waiting for platform processing', 'ja-JP': '運営の対応待ち', 'vi-VN': 'Chờ nền tảng xử lý',
    'zh-TW': '等待平台處理', 'ko-KR': '플랫폼 처리 대기', 'ne-NP': 'प्लेटफर्मको प्रतीक्षामा',
  },
  'countdown.refundingEta': {
    'zh-CN': '预计24小时内{cardTime}原路退回', 'en-US': 'Expected to return via the original payment method within 24 hours{cardTime}', 'ja-JP': '24時間以内{cardTime}に返金予定', 'vi-VN': 'Dự kiến hoàn trong 24 giờ{cardTime}',
    'zh-TW': '預計24小時內{cardTime}退回', 'ko-KR': '24시간{cardTime} 내 환불 예정', 'ne-NP': '24 घण्टाभित्र{cardTime} फिर्ता हुने',
  },
  'countdown.contactPlatform': {
    'zh-CN': '请联系平台客服', 'en-US': 'Please contact platform support', 'ja-JP': '運営にご連絡ください', 'vi-VN': 'Hãy liên hệ hỗ trợ',
    'zh-TW': '請聯絡平台客服', 'ko-KR': '고객센터에 문의해 주세요', 'ne-NP': 'सहायतामा सम्पर्क गर्नुहोस्',
  },
  recipientPrefix: {
    'zh-CN': '收件人：', 'en-US': 'Recipient: ', 'ja-JP': '宛名：', 'vi-VN': 'Người nhận: ',
    'zh-TW': '收件人：', 'ko-KR': '받는 사람: ', 'ne-NP': 'प्राप्तकर्ता: ',
  },
  courierCompany: {
    'zh-CN': '快递公司', 'en-US': 'Courier company', 'ja-JP': '配送会社', 'vi-VN': 'Đơn vị vận chuyển',
    'zh-TW': '配送公司', 'ko-KR': '택배사', 'ne-NP': 'कुरियर कम्पनी',
  },
  selectPlease: {
    'zh-CN': '请选择', 'en-US': 'Please select', 'ja-JP': '選択してください', 'vi-VN': 'Vui lòng chọn',
    'zh-TW': '請選擇', 'ko-KR': '선택해 주세요', 'ne-NP': 'छान्नुहोस्',
  },
  selectCourierCompany: {
    'zh-CN': '请选择快递公司', 'en-US': 'Please select a courier company', 'ja-JP': '配送会社を選んでください', 'vi-VN': 'Hãy chọn đơn vị vận chuyển',
    'zh-TW': '請選擇配送公司', 'ko-KR': '택배사를 선택해 주세요', 'ne-NP': 'कुरियर छान्नुहोस्',
  },
  trackingNumber: {
    'zh-CN': '快递单号', 'en-US': 'Tracking number', 'ja-JP': '追跡番号', 'vi-VN': 'Mã vận đơn',
    'zh-TW': '貨運單號', 'ko-KR': '운송장 번호', 'ne-NP': 'ट्र्याकिङ नम्बर',
  },
  trackingNumberPlaceholder: {
    'zh-CN': '请填写快递单号', 'en-US': 'Please enter the tracking number', 'ja-JP': '追跡番号を入力', 'vi-VN': 'Nhập mã vận đơn',
    'zh-TW': '請填寫貨運單號', 'ko-KR': '운송장 번호 입력', 'ne-NP': 'ट्र्याकिङ नम्बर लेख्नुहोस्',
  },
  rejectReason: {
    'zh-CN': '拒绝理由', 'en-US': 'Rejection reason', 'ja-JP': '拒否の理由', 'vi-VN': 'Lý do từ chối',
    'zh-TW': '拒絕理由', 'ko-KR': '거절 사유', 'ne-NP': 'अस्वीकारको कारण',
  },
  totalRefundAmount: {
    'zh-CN': '退款总金额', 'en-US': 'Total refund amount', 'ja-JP': '返金総額', 'vi-VN': 'Tổng tiền hoàn',
    'zh-TW': '退款總金額', 'ko-KR': '총 환불액', 'ne-NP': 'कुल रिफन्ड',
  },
  specPrefix: {
    'zh-CN': '规格：', 'en-US': 'Spec: ', 'ja-JP': '仕様：', 'vi-VN': 'Phân loại: ',
    'zh-TW': '規格：', 'ko-KR': '옵션: ', 'ne-NP': 'विकल्प: ',
  },
  requestedRefundAmount: {
    'zh-CN': '申请退款', 'en-US': 'Requested refund', 'ja-JP': '申請額', 'vi-VN': 'Yêu cầu hoàn',
    'zh-TW': '申請退款', 'ko-KR': '신청 금액', 'ne-NP': 'मागेको रकम',
  },
  requestedQuantity: {
    'zh-CN': '申请数量', 'en-US': 'Quantity', 'ja-JP': '数量', 'vi-VN': 'Số lượng',
    'zh-TW': '申請數量', 'ko-KR': '수량', 'ne-NP': 'संख्या',
  },
  refundRecord: {
    'zh-CN': '退款记录', 'en-US': 'Refund records', 'ja-JP': '申請の履歴', 'vi-VN': 'Lịch sử hoàn tiền',
    'zh-TW': '退款紀錄', 'ko-KR': '환불 기록', 'ne-NP': 'रिफन्ड इतिहास',
  },
  view: {
    'zh-CN': '查看', 'en-US': 'View', 'ja-JP': '見る', 'vi-VN': 'Xem',
    'zh-TW': '查看', 'ko-KR': '보기', 'ne-NP': 'हेर्नुहोस्',
  },
  orderNumber: {
    'zh-CN': '订单编号', 'en-US': 'Order number', 'ja-JP': '注文番号', 'vi-VN': 'Mã đơn hàng',
    'zh-TW': '訂單編號', 'ko-KR': '주문 번호', 'ne-NP': 'अर्डर नम्बर',
  },
  orderTime: {
    'zh-CN': '下单时间', 'en-US': 'Order time', 'ja-JP': '注文日時', 'vi-VN': 'Thời gian đặt',
    'zh-TW': '下單時間', 'ko-KR': '주문 일시', 'ne-NP': 'अर्डर समय',
  },
  refundType: {
    'zh-CN': '退款类型', 'en-US': 'Refund type', 'ja-JP': '申請の種類', 'vi-VN': 'Loại hoàn tiền',
    'zh-TW': '退款類型', 'ko-KR': '환불 유형', 'ne-NP': 'रिफन्डको प्रकार',
  },
  refundReason: {
    'zh-CN': '退款原因', 'en-US': 'Refund reason', 'ja-JP': '理由', 'vi-VN': 'Lý do hoàn tiền',
    'zh-TW': '退款原因', 'ko-KR': '환불 사유', 'ne-NP': 'रिफन्डको कारण',
  },
  refundAmount: {
    'zh-CN': '退款金额', 'en-US': 'Refund amount', 'ja-JP': '返金額', 'vi-VN': 'Số tiền hoàn',
    'zh-TW': '退款金額', 'ko-KR': '환불 금액', 'ne-NP': 'रिफन्ड रकम',
  },
  estimatedRefundPoints: {
    'zh-CN': '预计退还积分', 'en-US': 'Estimated points (after approval)', 'ja-JP': '返還予定ポイント', 'vi-VN': 'Điểm dự kiến hoàn',
    'zh-TW': '預計退還點數', 'ko-KR': '반환 예정 포인트', 'ne-NP': 'फिर्ता हुने पोइन्ट',
  },
  actualRefundPoints: {
    'zh-CN': '实际退还积分', 'en-US': 'Points actually returned', 'ja-JP': '返還ポイント', 'vi-VN': 'Điểm đã hoàn',
    'zh-TW': '實際退還點數', 'ko-KR': '반환된 포인트', 'ne-NP': 'फिर्ता भएको पोइन्ट',
  },
  pointsUnit: {
    'zh-CN': '{count} 积分', 'en-US': '{count} {count|pt|pts}', 'ja-JP': '{count}ポイント', 'vi-VN': '{count} điểm',
    'zh-TW': '{count} 點', 'ko-KR': '{count}포인트', 'ne-NP': '{count} पोइन्ट',
  },
  logisticsStatus: {
    'zh-CN': '物流状态', 'en-US': 'Logistics status', 'ja-JP': '配送状況', 'vi-VN': 'Trạng thái giao hàng',
    'zh-TW': '物流狀態', 'ko-KR': '수령 상태', 'ne-NP': 'डेलिभरीको अवस्था',
  },
  refundTime: {
    'zh-CN': '申请时间', 'en-US': 'Request time', 'ja-JP': '申請日時', 'vi-VN': 'Thời gian yêu cầu',
    'zh-TW': '申請時間', 'ko-KR': '신청 일시', 'ne-NP': 'अनुरोध समय',
  },
  closeRefund: {
    'zh-CN': '关闭申请', 'en-US': 'Close Request', 'ja-JP': '取り下げる', 'vi-VN': 'Đóng yêu cầu',
    'zh-TW': '關閉申請', 'ko-KR': '신청 철회', 'ne-NP': 'बन्द गर्ने',
  },
  editRequest: {
    'zh-CN': '修改申请', 'en-US': 'Edit Request', 'ja-JP': '申請を修正', 'vi-VN': 'Sửa yêu cầu',
    'zh-TW': '修改申請', 'ko-KR': '신청 수정', 'ne-NP': 'अनुरोध सच्याउने',
  },
  editRefundInfo: {
    'zh-CN': '修改退款信息', 'en-US': 'Edit Refund Info', 'ja-JP': '内容を修正', 'vi-VN': 'Sửa thông tin',
    'zh-TW': '修改退款資訊', 'ko-KR': '환불 정보 수정', 'ne-NP': 'विवरण सच्याउने',
  },
  submitting: {
    'zh-CN': '提交中...', 'en-US': 'Submitting...', 'ja-JP': '送信中...', 'vi-VN': 'Đang gửi...',
    'zh-TW': '送出中...', 'ko-KR': '제출 중...', 'ne-NP': 'पठाउँदै...',
  },
  platformIntervention: {
    'zh-CN': '平台介入', 'en-US': 'Platform Support', 'ja-JP': '運営に相談', 'vi-VN': 'Nhờ hỗ trợ',
    'zh-TW': '平台介入', 'ko-KR': '중재 요청', 'ne-NP': 'सहायता माग्ने',
  },
  viewOrder: {
    'zh-CN': '查看订单', 'en-US': 'View Order', 'ja-JP': '注文を見る', 'vi-VN': 'Xem đơn hàng',
    'zh-TW': '查看訂單', 'ko-KR': '주문 보기', 'ne-NP': 'अर्डर हेर्ने',
  },
  reapplyAfterSales: {
    'zh-CN': '重新申请', 'en-US': 'Request Again', 'ja-JP': '再申請する', 'vi-VN': 'Yêu cầu lại',
    'zh-TW': '重新申請', 'ko-KR': '다시 신청', 'ne-NP': 'फेरि अनुरोध',
  },
  applyOtherItems: {
    'zh-CN': '申请其他商品售后', 'en-US': 'Request After-sales for Other Items', 'ja-JP': 'ほかの商品を申請する', 'vi-VN': 'Yêu cầu cho sản phẩm khác',
    'zh-TW': '申請其他商品退貨退款', 'ko-KR': '다른 상품 신청', 'ne-NP': 'अरू सामानका लागि अनुरोध',
  },
  confirmReturn: {
    'zh-CN': '确认退货', 'en-US': 'Confirm Return', 'ja-JP': '返送を確定する', 'vi-VN': 'Xác nhận trả hàng',
    'zh-TW': '確認退貨', 'ko-KR': '반품 확인', 'ne-NP': 'सामान फिर्ता पठाएँ',
  },
  saveReturnChanges: {
    'zh-CN': '保存修改', 'en-US': 'Save Changes', 'ja-JP': '変更を保存', 'vi-VN': 'Lưu thay đổi',
    'zh-TW': '儲存修改', 'ko-KR': '변경 저장', 'ne-NP': 'सेभ गर्नुहोस्',
  },
  returnInfoSaved: {
    'zh-CN': '退货信息已保存', 'en-US': 'Return information saved', 'ja-JP': '返送情報を保存しました', 'vi-VN': 'Đã lưu thông tin',
    'zh-TW': '退貨資訊已儲存', 'ko-KR': '반품 정보를 저장했습니다', 'ne-NP': 'जानकारी सेभ भयो',
  },
  saveReturnFailed: {
    'zh-CN': '退货信息保存失败，请稍后重试', 'en-US': 'Failed to save return information. Please try again later', 'ja-JP': '返送情報を保存できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không lưu được thông tin trả hàng. Vui lòng thử lại sau',
    'zh-TW': '退貨資訊儲存失敗，請稍後再試', 'ko-KR': '반품 정보를 저장하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'फिर्ताको जानकारी सेभ हुन सकेन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  closeRefundTitle: {
    'zh-CN': '提示', 'en-US': 'Notice', 'ja-JP': '確認', 'vi-VN': 'Thông báo',
    'zh-TW': '提示', 'ko-KR': '알림', 'ne-NP': 'सूचना',
  },
  closeRefundContent: {
    'zh-CN': '确定要关闭这笔退款申请吗？', 'en-US': 'Are you sure you want to close this refund request?', 'ja-JP': 'この返金申請を取り下げますか？', 'vi-VN': 'Bạn có chắc muốn đóng yêu cầu hoàn tiền này?',
    'zh-TW': '確定要關閉這筆退款申請嗎？', 'ko-KR': '이 환불 신청을 철회할까요?', 'ne-NP': 'यो रिफन्ड अनुरोध बन्द गर्ने हो?',
  },
  closeRejectedContent: {
    'zh-CN': '关闭后将释放所选数量，可重新选择商品。是否继续？', 'en-US': 'Closing will release the selected quantities so you can choose items and quantities again. Continue?', 'ja-JP': '取り下げると商品と数量を選び直せます。よろしいですか？', 'vi-VN': 'Sau khi đóng, bạn có thể chọn lại sản phẩm. Tiếp tục?',
    'zh-TW': '關閉後可重新選擇商品。是否繼續？', 'ko-KR': '철회하면 상품을 다시 고를 수 있습니다. 계속할까요?', 'ne-NP': 'बन्द गरेपछि सामान फेरि छान्न सकिन्छ। जारी राख्ने?',
  },
  refundClosedToast: {
    'zh-CN': '售后申请已关闭', 'en-US': 'The request was closed', 'ja-JP': '申請を取り下げました', 'vi-VN': 'Đã đóng yêu cầu',
    'zh-TW': '申請已關閉', 'ko-KR': '신청을 철회했습니다', 'ne-NP': 'अनुरोध बन्द गरियो',
  },
  closeRefundFailed: {
    'zh-CN': '关闭退款申请失败，请稍后重试', 'en-US': 'Failed to close the refund request. Please try again later', 'ja-JP': '申請を取り下げられませんでした。しばらくしてからお試しください', 'vi-VN': 'Không đóng được yêu cầu. Vui lòng thử lại sau',
    'zh-TW': '關閉退款申請失敗，請稍後再試', 'ko-KR': '신청을 철회하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अनुरोध बन्द गर्न सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  arbitrationConfirmTitle: {
    'zh-CN': '申请平台介入', 'en-US': 'Request Platform Support', 'ja-JP': '運営に対応を依頼する', 'vi-VN': 'Nhờ nền tảng hỗ trợ',
    'zh-TW': '申請平台介入', 'ko-KR': '플랫폼 중재 요청', 'ne-NP': 'प्लेटफर्मको सहायता माग्ने',
  },
  arbitrationConfirmContent: {
    'zh-CN': '平台将审核申请、凭证和记录。提交后无法修改，请确认凭证完整。', 'en-US': 'The platform will review the current request, image evidence, and refund history. You cannot edit the request after submitting. Please confirm your evidence is complete.', 'ja-JP': '運営が申請、画像、履歴を確認します。送信後は修正できません。証拠の画像がそろっているか確認してください。', 'vi-VN': 'Nền tảng sẽ xem yêu cầu, ảnh bằng chứng và lịch sử. Bạn không thể sửa sau khi gửi. Hãy kiểm tra đã đủ bằng chứng chưa.',
    'zh-TW': '平台將審核申請、憑證和紀錄。送出後無法修改，請確認憑證完整。', 'ko-KR': '플랫폼이 신청, 사진, 기록을 검토합니다. 제출 후에는 수정할 수 없으니 증빙이 모두 있는지 확인해 주세요.', 'ne-NP': 'प्लेटफर्मले अनुरोध, फोटो र इतिहास हेर्नेछ। पठाएपछि सच्याउन मिल्दैन, त्यसैले प्रमाण पूरा छ कि छैन हेर्नुहोस्।',
  },
  arbitrationSubmitted: {
    'zh-CN': '已申请平台介入', 'en-US': 'Platform review requested', 'ja-JP': '運営に依頼しました', 'vi-VN': 'Đã gửi yêu cầu hỗ trợ',
    'zh-TW': '已申請平台介入', 'ko-KR': '중재를 요청했습니다', 'ne-NP': 'मध्यस्थता अनुरोध गरियो',
  },
  arbitrationFailed: {
    'zh-CN': '申请平台介入失败，请稍后重试', 'en-US': 'Failed to request platform intervention. Please try again later', 'ja-JP': '運営に依頼できませんでした。しばらくしてからお試しください', 'vi-VN': 'Không gửi được yêu cầu hỗ trợ. Vui lòng thử lại sau',
    'zh-TW': '申請平台介入失敗，請稍後再試', 'ko-KR': '중재를 요청하지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'सहायता अनुरोध पठाउन सकिएन। केही समयपछि फेरि प्रयास गर्नुहोस्',
  },
  orderMissing: {
    'zh-CN': '订单信息缺失，请返回订单列表', 'en-US': 'Order info is missing. Please return to the order list', 'ja-JP': '注文情報がありません', 'vi-VN': 'Thiếu thông tin đơn hàng',
    'zh-TW': '缺少訂單資訊', 'ko-KR': '주문 정보가 없습니다', 'ne-NP': 'अर्डरको जानकारी छैन',
  },
  reapplyUnavailable: {
    'zh-CN': '订单信息不完整，请从订单详情重新申请', 'en-US': 'Order info is incomplete. Please request again from the order details', 'ja-JP': '注文情報が不足しています。注文詳細から再申請してください', 'vi-VN': 'Thiếu thông tin đơn hàng. Hãy yêu cầu lại từ chi tiết đơn hàng',
    'zh-TW': '訂單資訊不完整，請從訂單詳情重新申請', 'ko-KR': '주문 정보가 부족합니다. 주문 상세에서 다시 신청해 주세요', 'ne-NP': 'अर्डरको जानकारी अपूरो छ। अर्डरको विवरणबाट फेरि अनुरोध गर्नुहोस्',
  },
})
