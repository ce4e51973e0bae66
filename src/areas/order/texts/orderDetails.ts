/*
 * Gives an order's detail view its wording: status names, loading and error states, address and
 * parcel data, the payment breakdown, shop delivery and store pickup. Most entries are fixed
 * labels placed beside a value that the caller provides, and one is a template. Status wording
 * comes in two lengths, a short name such as refundCompleted and a full sentence such as
 * refundInfoDone, so the two are not interchangeable in a layout. The texts are registered under
 * 'orderDetailPage' together with those for the order's actions and countdowns, so all three
 * tables draw on one set of key names.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Only nearAddressSuffix takes a parameter. It is appended to an address, so its leading space in
 * en-US, vi-VN, ko-KR and ne-NP matters: with name "Ueno" it adds " (near Ueno)", and trimming
 * would glue the bracket to the address. The Chinese and Japanese forms use full-width brackets
 * and need no space. Keep the failed and empty states apart: orderLoadFailedDesc blames the
 * connection and suggests a retry, while orderEmptyDesc says the order may be deleted, expired or
 * another account's. remainingTimeZero has its 0 written in, and pickupCompletedAt says just
 * "Picked up", without a time.
 */
export default defineTexts('orderDetailPage', {
  title: {
    'zh-CN': '订单详情', 'en-US': 'Order details', 'ja-JP': '注文の詳細', 'vi-VN': 'Chi tiết đơn hàng',
    'zh-TW': '訂單詳情', 'ko-KR': '주문 상세', 'ne-NP': 'अर्डरको विवरण',
  },
  pendingPayment: {
    'zh-CN': '待支付', 'en-US': 'Waiting for payment', 'ja-JP': '支払い待ち', 'vi-VN': 'Chờ thanh toán',
    'zh-TW': '待付款', 'ko-KR': '결제 대기', 'ne-NP': 'भुक्तानी बाँकी',
  },
  pendingShipment: {
    'zh-CN': '待发货', 'en-US': 'Preparing to ship', 'ja-JP': '発送待ち', 'vi-VN': 'Chờ gửi hàng',
    'zh-TW': '待出貨', 'ko-KR': '발송 대기', 'ne-NP': 'पठाउन बाँकी',
  },
  pendingReceipt: {
    'zh-CN': '待收货', 'en-US': 'Not received yet', 'ja-JP': '受取待ち', 'vi-VN': 'Chờ nhận hàng',
    'zh-TW': '待收貨', 'ko-KR': '수령 대기', 'ne-NP': 'पाउन बाँकी',
  },
  waitingComment: {
    'zh-CN': '待评价', 'en-US': 'To review', 'ja-JP': 'レビュー待ち', 'vi-VN': 'Chờ đánh giá',
    'zh-TW': '待評價', 'ko-KR': '리뷰 대기', 'ne-NP': 'रिभ्यु बाँकी',
  },
  refundOrder: {
    'zh-CN': '退款订单', 'en-US': 'Refund order', 'ja-JP': '返金対象の注文', 'vi-VN': 'Đơn hoàn tiền',
    'zh-TW': '退款訂單', 'ko-KR': '환불 주문', 'ne-NP': 'रिफन्डको अर्डर',
  },
  orderCompleted: {
    'zh-CN': '订单已完成', 'en-US': 'Order completed', 'ja-JP': '注文完了', 'vi-VN': 'Đơn hàng đã hoàn tất',
    'zh-TW': '訂單已完成', 'ko-KR': '주문 완료', 'ne-NP': 'अर्डर पूरा भयो',
  },
  tradeClosed: {
    'zh-CN': '交易关闭', 'en-US': 'Order closed', 'ja-JP': '取引終了', 'vi-VN': 'Giao dịch đã đóng',
    'zh-TW': '交易關閉', 'ko-KR': '거래 종료', 'ne-NP': 'कारोबार बन्द भयो',
  },
  sellerShipping: {
    'zh-CN': '等待卖家发货', 'en-US': 'Waiting for the shop to ship', 'ja-JP': '店舗の発送をお待ちください', 'vi-VN': 'Đang chờ shop gửi hàng',
    'zh-TW': '等待賣家出貨', 'ko-KR': '판매자의 발송을 기다리고 있습니다', 'ne-NP': 'पसलले पठाउन बाँकी छ',
  },
  preparingForPickup: {
    'zh-CN': '商家正在备货', 'en-US': 'The shop is preparing your order', 'ja-JP': '店舗で商品を準備しています', 'vi-VN': 'Shop đang chuẩn bị hàng',
    'zh-TW': '賣家正在備貨', 'ko-KR': '상점에서 상품을 준비하고 있습니다', 'ne-NP': 'पसलले सामान तयार गर्दैछ',
  },
  remainingTimeZero: {
    'zh-CN': '剩余时间 0', 'en-US': 'No time left', 'ja-JP': '残り時間 0', 'vi-VN': 'Thời gian còn lại: 0',
    'zh-TW': '剩餘時間 0', 'ko-KR': '남은 시간 0', 'ne-NP': 'बाँकी समय 0',
  },
  refund: {
    'zh-CN': '退款', 'en-US': 'Refund', 'ja-JP': '返金', 'vi-VN': 'Hoàn tiền',
    'zh-TW': '退款', 'ko-KR': '환불', 'ne-NP': 'रिफन्ड',
  },
  refunding: {
    'zh-CN': '退款中', 'en-US': 'Refund in progress', 'ja-JP': '返金処理中', 'vi-VN': 'Đang hoàn tiền',
    'zh-TW': '退款中', 'ko-KR': '환불 중', 'ne-NP': 'रिफन्ड हुँदै',
  },
  pendingReturn: {
    'zh-CN': '待退货', 'en-US': 'To be returned', 'ja-JP': '返送待ち', 'vi-VN': 'Chờ trả hàng',
    'zh-TW': '待退貨', 'ko-KR': '반품 대기', 'ne-NP': 'सामान फर्काउन बाँकी',
  },
  refundCompleted: {
    'zh-CN': '退款完成', 'en-US': 'Refunded', 'ja-JP': '返金完了', 'vi-VN': 'Đã hoàn tiền',
    'zh-TW': '退款完成', 'ko-KR': '환불 완료', 'ne-NP': 'रिफन्ड भयो',
  },
  refundClosed: {
    'zh-CN': '退款关闭', 'en-US': 'Request closed', 'ja-JP': '申請終了', 'vi-VN': 'Đã đóng yêu cầu hoàn tiền',
    'zh-TW': '退款關閉', 'ko-KR': '환불 신청 종료', 'ne-NP': 'रिफन्ड अनुरोध बन्द भयो',
  },
  refundRejected: {
    'zh-CN': '退款被拒', 'en-US': 'Refund declined', 'ja-JP': '返金拒否', 'vi-VN': 'Yêu cầu hoàn tiền bị từ chối',
    'zh-TW': '退款被拒', 'ko-KR': '환불 거절', 'ne-NP': 'रिफन्ड अस्वीकृत',
  },
  refundInfoDone: {
    'zh-CN': '退款已完成', 'en-US': 'The refund is complete', 'ja-JP': '返金が完了しました', 'vi-VN': 'Đã hoàn tiền xong',
    'zh-TW': '退款已完成', 'ko-KR': '환불이 완료되었습니다', 'ne-NP': 'रिफन्ड भइसक्यो',
  },
  pleaseViewAfterSalesDetails: {
    'zh-CN': '请查看售后详情', 'en-US': 'See the refund details', 'ja-JP': '返品・返金の詳細をご確認ください', 'vi-VN': 'Vui lòng xem chi tiết hoàn tiền',
    'zh-TW': '請查看退貨退款詳情', 'ko-KR': '반품·환불 상세를 확인해 주세요', 'ne-NP': 'रिफन्डको विवरण हेर्नुहोस्',
  },
  orderClosedStatus: {
    'zh-CN': '订单已关闭', 'en-US': 'The order has been closed', 'ja-JP': 'この注文は終了しました', 'vi-VN': 'Đơn hàng đã đóng',
    'zh-TW': '訂單已關閉', 'ko-KR': '주문이 종료되었습니다', 'ne-NP': 'अर्डर बन्द गरिएको छ',
  },
  orderCancelledStatus: {
    'zh-CN': '订单已取消', 'en-US': 'The order has been canceled', 'ja-JP': 'この注文はキャンセルされました', 'vi-VN': 'Đơn hàng đã bị hủy',
    'zh-TW': '訂單已取消', 'ko-KR': '주문이 취소되었습니다', 'ne-NP': 'अर्डर रद्द गरिएको छ',
  },
  loadingOrderTitle: {
    'zh-CN': '正在加载订单', 'en-US': 'Loading the order', 'ja-JP': '注文を読み込んでいます', 'vi-VN': 'Đang tải đơn hàng',
    'zh-TW': '正在載入訂單', 'ko-KR': '주문을 불러오는 중', 'ne-NP': 'अर्डर लोड हुँदैछ',
  },
  loadingOrderDesc: {
    'zh-CN': '请稍候，正在读取订单详情', 'en-US': 'One moment, please', 'ja-JP': '少々お待ちください', 'vi-VN': 'Vui lòng chờ trong giây lát',
    'zh-TW': '請稍候，正在讀取訂單詳情', 'ko-KR': '잠시만 기다려 주세요', 'ne-NP': 'कृपया एकछिन पर्खनुहोस्',
  },
  orderLoadFailedTitle: {
    'zh-CN': '订单信息加载失败', 'en-US': 'Couldn’t load the order', 'ja-JP': '注文を読み込めませんでした', 'vi-VN': 'Không tải được đơn hàng',
    'zh-TW': '訂單資訊載入失敗', 'ko-KR': '주문 정보를 불러오지 못했습니다', 'ne-NP': 'अर्डर लोड गर्न सकिएन',
  },
  orderLoadFailedDesc: {
    'zh-CN': '网络或接口暂时不可用，请返回后重试', 'en-US': 'The network or the service is unavailable. Please try again.', 'ja-JP': '通信できませんでした。もう一度お試しください', 'vi-VN': 'Mạng hoặc dịch vụ tạm thời không khả dụng. Vui lòng thử lại.',
    'zh-TW': '網路或服務暫時無法使用，請返回後重試', 'ko-KR': '네트워크나 서비스를 사용할 수 없습니다. 다시 시도해 주세요', 'ne-NP': 'नेटवर्क वा सेवा उपलब्ध छैन। फेरि प्रयास गर्नुहोस्।',
  },
  orderEmptyTitle: {
    'zh-CN': '未找到订单信息', 'en-US': 'Order not found', 'ja-JP': '注文が見つかりません', 'vi-VN': 'Không tìm thấy đơn hàng',
    'zh-TW': '找不到訂單資訊', 'ko-KR': '주문 정보를 찾을 수 없습니다', 'ne-NP': 'अर्डर भेटिएन',
  },
  orderEmptyDesc: {
    'zh-CN': '订单可能已删除、已过期，或当前账号无权查看', 'en-US': 'It may have been deleted, have expired, or belong to another account', 'ja-JP': '削除済み、期限切れ、または別のアカウントの注文の可能性があります', 'vi-VN': 'Đơn hàng có thể đã bị xóa, hết hạn hoặc thuộc tài khoản khác',
    'zh-TW': '訂單可能已刪除、已過期，或目前帳號無權查看', 'ko-KR': '삭제되었거나 만료되었거나 다른 계정의 주문일 수 있습니다', 'ne-NP': 'यो मेटिएको, म्याद सकिएको वा अर्को खाताको हुन सक्छ',
  },
  backToOrders: {
    'zh-CN': '返回订单列表', 'en-US': 'Back to orders', 'ja-JP': '注文一覧に戻る', 'vi-VN': 'Về danh sách đơn hàng',
    'zh-TW': '返回訂單列表', 'ko-KR': '주문 목록으로', 'ne-NP': 'अर्डर सूचीमा फर्कनुहोस्',
  },
  orderLoadFailed: {
    'zh-CN': '订单信息加载失败，请稍后重试', 'en-US': 'Couldn’t load the order. Please try again later', 'ja-JP': '注文を読み込めませんでした。しばらくしてからお試しください', 'vi-VN': 'Không tải được đơn hàng. Vui lòng thử lại sau',
    'zh-TW': '訂單資訊載入失敗，請稍後再試', 'ko-KR': '주문 정보를 불러오지 못했습니다. 잠시 후 다시 시도해 주세요', 'ne-NP': 'अर्डर लोड गर्न सकिएन। पछि फेरि प्रयास गर्नुहोस्',
  },
  trackingTip: {
    'zh-CN': '点击查看最新配送轨迹', 'en-US': 'Tap for the latest tracking', 'ja-JP': 'タップして最新の配送状況を確認', 'vi-VN': 'Chạm để xem hành trình mới nhất',
    'zh-TW': '點一下查看最新配送進度', 'ko-KR': '눌러서 최신 배송 현황 보기', 'ne-NP': 'पछिल्लो अवस्था हेर्न थिच्नुहोस्',
  },
  shippingAddress: {
    'zh-CN': '收货地址', 'en-US': 'Delivery address', 'ja-JP': 'お届け先', 'vi-VN': 'Địa chỉ nhận hàng',
    'zh-TW': '收件地址', 'ko-KR': '배송지', 'ne-NP': 'डेलिभरी ठेगाना',
  },
  homeDeliveryAddress: {
    'zh-CN': '送货地址', 'en-US': 'Home delivery address', 'ja-JP': '配達先', 'vi-VN': 'Địa chỉ giao tận nhà',
    'zh-TW': '送貨地址', 'ko-KR': '배달 주소', 'ne-NP': 'घरमै पुर्‍याउने ठेगाना',
  },
  nearAddressSuffix: {
    'zh-CN': '（{name}附近）', 'en-US': ' (near {name})', 'ja-JP': '（{name}付近）', 'vi-VN': ' (gần {name})',
    'zh-TW': '（{name}附近）', 'ko-KR': ' ({name} 근처)', 'ne-NP': ' ({name} नजिक)',
  },
  expressInfo: {
    'zh-CN': '配送信息（快递）', 'en-US': 'Delivery (express)', 'ja-JP': '配送情報（宅配便）', 'vi-VN': 'Giao hàng (chuyển phát)',
    'zh-TW': '配送資訊（宅配）', 'ko-KR': '배송 정보(택배)', 'ne-NP': 'डेलिभरी (कुरियर)',
  },
  expressName: {
    'zh-CN': '配送公司', 'en-US': 'Carrier', 'ja-JP': '配送会社', 'vi-VN': 'Đơn vị vận chuyển',
    'zh-TW': '配送公司', 'ko-KR': '택배사', 'ne-NP': 'कुरियर कम्पनी',
  },
  expressNo: {
    'zh-CN': '运单号', 'en-US': 'Tracking number', 'ja-JP': '追跡番号', 'vi-VN': 'Mã vận đơn',
    'zh-TW': '貨運單號', 'ko-KR': '운송장 번호', 'ne-NP': 'ट्र्याकिङ नम्बर',
  },
  copy: {
    'zh-CN': '复制', 'en-US': 'Copy', 'ja-JP': 'コピー', 'vi-VN': 'Sao chép',
    'zh-TW': '複製', 'ko-KR': '복사', 'ne-NP': 'कपी',
  },
  trackingCopied: {
    'zh-CN': '快递单号已复制', 'en-US': 'Tracking number copied', 'ja-JP': '追跡番号をコピーしました', 'vi-VN': 'Đã sao chép mã vận đơn',
    'zh-TW': '貨運單號已複製', 'ko-KR': '운송장 번호를 복사했습니다', 'ne-NP': 'ट्र्याकिङ नम्बर कपी भयो',
  },
  paymentDetail: {
    'zh-CN': '支付明细', 'en-US': 'Payment details', 'ja-JP': 'お支払い明細', 'vi-VN': 'Chi tiết thanh toán',
    'zh-TW': '付款明細', 'ko-KR': '결제 내역', 'ne-NP': 'भुक्तानी विवरण',
  },
  goodsTotal: {
    'zh-CN': '商品合计', 'en-US': 'Items', 'ja-JP': '商品合計', 'vi-VN': 'Tiền hàng',
    'zh-TW': '商品合計', 'ko-KR': '상품 합계', 'ne-NP': 'सामानको जम्मा',
  },
  pointsUsed: {
    'zh-CN': '已用积分', 'en-US': 'Points used', 'ja-JP': '利用ポイント', 'vi-VN': 'Điểm đã dùng',
    'zh-TW': '已用點數', 'ko-KR': '사용 포인트', 'ne-NP': 'प्रयोग गरिएको पोइन्ट',
  },
  discount: {
    'zh-CN': '优惠', 'en-US': 'Discount', 'ja-JP': '割引', 'vi-VN': 'Giảm giá',
    'zh-TW': '優惠', 'ko-KR': '할인', 'ne-NP': 'छुट',
  },
  freight: {
    'zh-CN': '运费', 'en-US': 'Shipping', 'ja-JP': '送料', 'vi-VN': 'Phí vận chuyển',
    'zh-TW': '運費', 'ko-KR': '배송비', 'ne-NP': 'डेलिभरी शुल्क',
  },
  actualPayment: {
    'zh-CN': '实付金额', 'en-US': 'Total', 'ja-JP': 'お支払い金額', 'vi-VN': 'Tổng thanh toán',
    'zh-TW': '實付金額', 'ko-KR': '결제 금액', 'ne-NP': 'कुल रकम',
  },
  storeDefault: {
    'zh-CN': '商家', 'en-US': 'Seller', 'ja-JP': '店舗', 'vi-VN': 'Shop',
    'zh-TW': '賣家', 'ko-KR': '상점', 'ne-NP': 'पसल',
  },
  orderInfo: {
    'zh-CN': '订单信息', 'en-US': 'Order information', 'ja-JP': '注文情報', 'vi-VN': 'Thông tin đơn hàng',
    'zh-TW': '訂單資訊', 'ko-KR': '주문 정보', 'ne-NP': 'अर्डरको जानकारी',
  },
  orderNumber: {
    'zh-CN': '订单号', 'en-US': 'Order number', 'ja-JP': '注文番号', 'vi-VN': 'Mã đơn hàng',
    'zh-TW': '訂單編號', 'ko-KR': '주문 번호', 'ne-NP': 'अर्डर नम्बर',
  },
  orderTime: {
    'zh-CN': '下单时间', 'en-US': 'Ordered on', 'ja-JP': '注文日時', 'vi-VN': 'Thời gian đặt',
    'zh-TW': '下單時間', 'ko-KR': '주문 일시', 'ne-NP': 'अर्डर गरेको समय',
  },
  paymentNo: {
    'zh-CN': '支付交易号', 'en-US': 'Payment number', 'ja-JP': '決済番号', 'vi-VN': 'Mã giao dịch',
    'zh-TW': '付款交易編號', 'ko-KR': '결제 번호', 'ne-NP': 'भुक्तानी नम्बर',
  },
  continuePay: {
    'zh-CN': '继续支付', 'en-US': 'Pay now', 'ja-JP': '支払いに進む', 'vi-VN': 'Tiếp tục thanh toán',
    'zh-TW': '繼續付款', 'ko-KR': '결제 계속하기', 'ne-NP': 'भुक्तानी गर्नुहोस्',
  },
  contactSeller: {
    'zh-CN': '联系卖家', 'en-US': 'Contact shop', 'ja-JP': '店舗に連絡', 'vi-VN': 'Liên hệ shop',
    'zh-TW': '聯絡賣家', 'ko-KR': '상점에 문의', 'ne-NP': 'पसललाई सम्पर्क',
  },
  viewAfterSales: {
    'zh-CN': '查看售后', 'en-US': 'View refund', 'ja-JP': '返品・返金を見る', 'vi-VN': 'Xem hoàn tiền',
    'zh-TW': '查看退貨退款', 'ko-KR': '반품·환불 보기', 'ne-NP': 'रिफन्ड हेर्नुहोस्',
  },
  merchantDelivery: {
    'zh-CN': '商家配送', 'en-US': 'Merchant delivery', 'ja-JP': '店舗配送', 'vi-VN': 'Cửa hàng giao hàng',
    'zh-TW': '商家配送', 'ko-KR': '상점 배송', 'ne-NP': 'पसलबाट डेलिभरी',
  },
  merchantDeliveryPending: {
    'zh-CN': '待商家安排', 'en-US': 'Not scheduled yet', 'ja-JP': '手配待ち', 'vi-VN': 'Chờ shop sắp xếp',
    'zh-TW': '待商家安排', 'ko-KR': '배정 대기', 'ne-NP': 'मिलाउन बाँकी',
  },
  merchantDeliveryTip: {
    'zh-CN': '商家会在此更新配送时间和进度。', 'en-US': 'The shop will post the delivery time and progress here.', 'ja-JP': '店舗が配送の日時と状況をここでお知らせします。', 'vi-VN': 'Shop sẽ cập nhật thời gian và tiến độ tại đây.',
    'zh-TW': '賣家會在此更新配送時間和進度。', 'ko-KR': '상점이 배송 시간과 진행 상황을 여기에 알려 드립니다.', 'ne-NP': 'पसलले डेलिभरीको समय र प्रगति यहाँ देखाउनेछ।',
  },
  deliveryWindow: {
    'zh-CN': '配送时段', 'en-US': 'Delivery time', 'ja-JP': 'お届け時間帯', 'vi-VN': 'Khung giờ giao',
    'zh-TW': '配送時段', 'ko-KR': '배송 시간대', 'ne-NP': 'डेलिभरी समय',
  },
  deliveryContact: {
    'zh-CN': '配送负责人', 'en-US': 'Driver', 'ja-JP': '配送担当', 'vi-VN': 'Người giao hàng',
    'zh-TW': '配送負責人', 'ko-KR': '배송 담당자', 'ne-NP': 'डेलिभरी गर्ने व्यक्ति',
  },
  deliveryPhone: {
    'zh-CN': '联系电话', 'en-US': 'Phone', 'ja-JP': '電話番号', 'vi-VN': 'Số điện thoại',
    'zh-TW': '聯絡電話', 'ko-KR': '연락처', 'ne-NP': 'फोन नम्बर',
  },
  deliveryException: {
    'zh-CN': '异常原因', 'en-US': 'Problem', 'ja-JP': '配送トラブルの内容', 'vi-VN': 'Lý do sự cố',
    'zh-TW': '異常原因', 'ko-KR': '문제 사유', 'ne-NP': 'समस्याको कारण',
  },
  deliveryNote: {
    'zh-CN': '商家说明', 'en-US': 'Note from the shop', 'ja-JP': '店舗から', 'vi-VN': 'Ghi chú của shop',
    'zh-TW': '賣家說明', 'ko-KR': '상점 안내', 'ne-NP': 'पसलको टिप्पणी',
  },
  deliveryTimeline: {
    'zh-CN': '配送进度', 'en-US': 'Delivery progress', 'ja-JP': '配送の経過', 'vi-VN': 'Tiến độ giao hàng',
    'zh-TW': '配送進度', 'ko-KR': '배송 진행 상황', 'ne-NP': 'डेलिभरीको प्रगति',
  },
  pickupInfo: {
    'zh-CN': '自提信息', 'en-US': 'Store pickup', 'ja-JP': '店頭受取の情報', 'vi-VN': 'Thông tin lấy hàng',
    'zh-TW': '自取資訊', 'ko-KR': '매장 수령 정보', 'ne-NP': 'पसलमै लिने जानकारी',
  },
  pickupCode: {
    'zh-CN': '取件码', 'en-US': 'Pickup code', 'ja-JP': '受取コード', 'vi-VN': 'Mã lấy hàng',
    'zh-TW': '取件碼', 'ko-KR': '수령 코드', 'ne-NP': 'सामान लिने कोड',
  },
  pickupCodeTip: {
    'zh-CN': '请在自提点向店主出示该取件码', 'en-US': 'Show this code at the shop', 'ja-JP': '店頭でこのコードをお見せください', 'vi-VN': 'Vui lòng cho shop xem mã này',
    'zh-TW': '請在自取點向店主出示此取件碼', 'ko-KR': '매장에서 이 코드를 보여 주세요', 'ne-NP': 'पसलमा यो कोड देखाउनुहोस्',
  },
  pickupCompletedAt: {
    'zh-CN': '已取件', 'en-US': 'Picked up', 'ja-JP': '受取済み', 'vi-VN': 'Đã lấy hàng',
    'zh-TW': '已取件', 'ko-KR': '수령 완료', 'ne-NP': 'लिइसकियो',
  },
})
