/*
 * Holds the checkout's wording about delivery in seven languages: the four methods, the help
 * beside them, and the choice of a point and a time for scheduled pickup. The set goes by the same
 * name, 'orderAdd', as checkout and checkoutCoupons, with keys of its own. The texts are whole
 * phrases without marks to fill in. Several of them tell the buyer about rules, such as one method
 * for the entire order, so they have to change when those rules do.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * scheduledPickupDesc and scheduledPickupNotice both say that a place is held only after payment,
 * so change them together. The notice also promises a refund when too few orders come together,
 * and a change of time before the deadline. deliveryScheduledPickup and scheduledPickupTitle have
 * the same words in all languages but are separate keys: a new wording for one leaves the other as
 * it was. scheduledPickupEmpty sends the buyer to another method, since without a time this one
 * can't be completed. bookingCutoff ends without a colon or space, so whatever shows a time after
 * it must add the gap.
 */
export default defineTexts('orderAdd', {
  deliveryMethod: {
    'zh-CN': '配送方式', 'en-US': 'Delivery method', 'ja-JP': '配送方法', 'vi-VN': 'Cách nhận hàng',
    'zh-TW': '配送方式', 'ko-KR': '배송 방법', 'ne-NP': 'डेलिभरीको तरिका',
  },
  deliveryMethodHelp: {
    'zh-CN': '本次结算的全部商品统一使用该配送方式', 'en-US': 'Applies to everything in this order', 'ja-JP': 'この注文のすべての商品に適用されます', 'vi-VN': 'Áp dụng cho mọi sản phẩm trong đơn này',
    'zh-TW': '本次結帳的所有商品都使用此配送方式', 'ko-KR': '이번 주문의 모든 상품에 적용됩니다', 'ne-NP': 'यो अर्डरका सबै सामानमा लागू हुन्छ',
  },
  deliveryExpress: {
    'zh-CN': '快递', 'en-US': 'Express', 'ja-JP': '宅配便', 'vi-VN': 'Chuyển phát',
    'zh-TW': '宅配', 'ko-KR': '택배', 'ne-NP': 'कुरियर',
  },
  deliveryMerchant: {
    'zh-CN': '商家自送', 'en-US': 'Merchant delivery', 'ja-JP': '店舗配送', 'vi-VN': 'Cửa hàng giao hàng',
    'zh-TW': '商家配送', 'ko-KR': '상점 배송', 'ne-NP': 'पसलबाट डेलिभरी',
  },
  deliveryPickup: {
    'zh-CN': '自提', 'en-US': 'Store pickup', 'ja-JP': '店頭受取', 'vi-VN': 'Nhận tại cửa hàng',
    'zh-TW': '到店自取', 'ko-KR': '매장 수령', 'ne-NP': 'पसलमै लिने',
  },
  deliveryScheduledPickup: {
    'zh-CN': '预约地点取货', 'en-US': 'Scheduled pickup', 'ja-JP': '予約場所で受取', 'vi-VN': 'Nhận tại điểm hẹn',
    'zh-TW': '預約地點取貨', 'ko-KR': '예약 장소 수령', 'ne-NP': 'तोकिएको ठाउँमा पिकअप',
  },
  merchantDeliveryNote: {
    'zh-CN': '商家将为周边地区直接配送', 'en-US': 'The shop delivers to its neighborhood itself', 'ja-JP': '店舗が近隣エリアへ直接お届けします', 'vi-VN': 'Shop tự giao hàng trong khu vực lân cận',
    'zh-TW': '賣家將直接配送至周邊地區', 'ko-KR': '상점이 인근 지역에 직접 배송합니다', 'ne-NP': 'पसलले नजिकको ठाउँमा आफैँ पुर्‍याउँछ',
  },
  scheduledPickupTitle: {
    'zh-CN': '预约地点取货', 'en-US': 'Scheduled pickup', 'ja-JP': '予約場所で受取', 'vi-VN': 'Nhận tại điểm hẹn',
    'zh-TW': '預約地點取貨', 'ko-KR': '예약 장소 수령', 'ne-NP': 'तोकिएको ठाउँमा पिकअप',
  },
  scheduledPickupDesc: {
    'zh-CN': '请选择集合点和到达时段，付款后才计入名额', 'en-US': 'Choose where and when to pick up. Your place is held once you have paid.', 'ja-JP': '受取場所と時間帯を選んでください。お支払い後に枠が確定します', 'vi-VN': 'Vui lòng chọn điểm nhận và khung giờ. Chỗ chỉ được tính sau khi thanh toán',
    'zh-TW': '請選擇取貨地點和抵達時段，付款後才計入名額', 'ko-KR': '수령 장소와 시간을 선택해 주세요. 결제 후 자리가 확정됩니다', 'ne-NP': 'पिकअप ठाउँ र समय छान्नुहोस्। तिरेपछि मात्र तपाईंको ठाउँ पक्का हुन्छ',
  },
  required: {
    'zh-CN': '必选', 'en-US': 'Required', 'ja-JP': '必須', 'vi-VN': 'Bắt buộc',
    'zh-TW': '必選', 'ko-KR': '필수', 'ne-NP': 'अनिवार्य',
  },
  scheduledPickupEmpty: {
    'zh-CN': '暂无可预约时段，请选择其他配送方式', 'en-US': 'No times can be booked. Choose another delivery method.', 'ja-JP': '予約できる時間帯がありません。ほかの配送方法を選んでください', 'vi-VN': 'Không có khung giờ để đặt. Vui lòng chọn cách nhận hàng khác',
    'zh-TW': '目前沒有可預約時段，請選擇其他配送方式', 'ko-KR': '예약할 수 있는 시간이 없습니다. 다른 배송 방법을 선택해 주세요', 'ne-NP': 'बुक गर्न मिल्ने समय छैन। अर्को तरिका छान्नुहोस्',
  },
  choosePickupPoint: {
    'zh-CN': '选择集合点', 'en-US': 'Choose a pickup point', 'ja-JP': '受取場所を選ぶ', 'vi-VN': 'Chọn điểm nhận',
    'zh-TW': '選擇取貨地點', 'ko-KR': '수령 장소 선택', 'ne-NP': 'पिकअप ठाउँ छान्नुहोस्',
  },
  choosePickupSlot: {
    'zh-CN': '选择日期和时段', 'en-US': 'Choose a date and time', 'ja-JP': '日付と時間帯を選ぶ', 'vi-VN': 'Chọn ngày và khung giờ',
    'zh-TW': '選擇日期和時段', 'ko-KR': '날짜와 시간 선택', 'ne-NP': 'मिति र समय छान्नुहोस्',
  },
  scheduledPickupParking: {
    'zh-CN': '停车', 'en-US': 'Parking', 'ja-JP': '駐車', 'vi-VN': 'Đỗ xe',
    'zh-TW': '停車', 'ko-KR': '주차', 'ne-NP': 'पार्किङ',
  },
  scheduledPickupAccessibility: {
    'zh-CN': '无障碍', 'en-US': 'Accessibility', 'ja-JP': 'バリアフリー', 'vi-VN': 'Hỗ trợ người khuyết tật',
    'zh-TW': '無障礙', 'ko-KR': '배리어프리', 'ne-NP': 'अपाङ्गतामैत्री सुविधा',
  },
  bookingCutoff: {
    'zh-CN': '预约截止', 'en-US': 'Book by', 'ja-JP': '予約締切', 'vi-VN': 'Hạn đặt',
    'zh-TW': '預約截止', 'ko-KR': '예약 마감', 'ne-NP': 'बुकिङको म्याद',
  },
  scheduledPickupNotice: {
    'zh-CN': '付款后锁定名额；未成团将原路退款，截止前可按规则改期。', 'en-US': 'Paying secures your place. If too few orders come together, you are refunded the way you paid. You can reschedule before the deadline, as the rules allow.', 'ja-JP': 'お支払い後に枠を確保します。不成立の場合は元のお支払い方法に返金します。締切前は規定に沿って日時を変更できます。', 'vi-VN': 'Chỗ được giữ sau khi thanh toán. Nếu không đủ đơn, tiền sẽ được hoàn về phương thức đã thanh toán. Có thể đổi lịch theo quy định trước hạn.',
    'zh-TW': '付款後保留名額；未成團將退回原付款方式，截止前可依規則改期。', 'ko-KR': '결제하면 자리가 확정됩니다. 성사되지 않으면 결제 수단으로 환불되며, 마감 전에는 규정에 따라 일정을 바꿀 수 있습니다.', 'ne-NP': 'तिरेपछि तपाईंको ठाउँ पक्का हुन्छ। पर्याप्त अर्डर नपुगे भुक्तानी गरेकै माध्यममा रिफन्ड हुन्छ। म्यादअघि नियमअनुसार समय सार्न सकिन्छ।',
  },
})
