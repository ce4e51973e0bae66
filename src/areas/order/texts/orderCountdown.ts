/*
 * Provides the sentences that tell a shopper how long remains until an order closes, receipt is
 * confirmed or a review is made automatically. Each of the three events has a Days, an Hours and a
 * Minutes form, which drop the larger units step by step. The caller picks the form and supplies
 * the numbers, already split into units, because the table only holds templates. It joins the
 * 'orderDetailPage' namespace, where the common countdown prefix keeps these keys apart from the
 * action and detail texts.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The Days forms need {days}, {hours} and {minutes}, the Hours forms the last two, and the Minutes
 * forms {minutes} alone. For 125 minutes left, the Hours form gets hours 2 and minutes 5 and reads
 * "The order closes in 2 h 5 min"; passing the total of 125 as minutes would be wrong there.
 * Seconds have no place, so a last part-minute rounded down reads as 0 min. Whole sentences are
 * stored because the time opens the Chinese sentence but ends the English one. In ja-JP the
 * closing texts speak of the order being cancelled, not closed.
 */
export default defineTexts('orderDetailPage', {
  countdownCloseDays: {
    'zh-CN': '{days} 天 {hours} 小时 {minutes} 分钟后订单将自动关闭', 'en-US': 'The order closes in {days} d {hours} h {minutes} min', 'ja-JP': 'あと{days}日{hours}時間{minutes}分で自動的にキャンセルされます', 'vi-VN': 'Đơn hàng sẽ tự đóng sau {days} ngày {hours} giờ {minutes} phút',
    'zh-TW': '{days} 天 {hours} 小時 {minutes} 分鐘後訂單將自動關閉', 'ko-KR': '{days}일 {hours}시간 {minutes}분 후 주문이 자동으로 종료됩니다', 'ne-NP': '{days} दिन {hours} घण्टा {minutes} मिनेटमा अर्डर आफैँ बन्द हुनेछ',
  },
  countdownCloseHours: {
    'zh-CN': '{hours} 小时 {minutes} 分钟后订单将自动关闭', 'en-US': 'The order closes in {hours} h {minutes} min', 'ja-JP': 'あと{hours}時間{minutes}分で自動的にキャンセルされます', 'vi-VN': 'Đơn hàng sẽ tự đóng sau {hours} giờ {minutes} phút',
    'zh-TW': '{hours} 小時 {minutes} 分鐘後訂單將自動關閉', 'ko-KR': '{hours}시간 {minutes}분 후 주문이 자동으로 종료됩니다', 'ne-NP': '{hours} घण्टा {minutes} मिनेटमा अर्डर आफैँ बन्द हुनेछ',
  },
  countdownCloseMinutes: {
    'zh-CN': '{minutes} 分钟后订单将自动关闭', 'en-US': 'The order closes in {minutes} min', 'ja-JP': 'あと{minutes}分で自動的にキャンセルされます', 'vi-VN': 'Đơn hàng sẽ tự đóng sau {minutes} phút',
    'zh-TW': '{minutes} 分鐘後訂單將自動關閉', 'ko-KR': '{minutes}분 후 주문이 자동으로 종료됩니다', 'ne-NP': '{minutes} मिनेटमा अर्डर आफैँ बन्द हुनेछ',
  },
  countdownReceiptDays: {
    'zh-CN': '{days} 天 {hours} 小时 {minutes} 分钟后将自动确认收货', 'en-US': 'Receipt is confirmed automatically in {days} d {hours} h {minutes} min', 'ja-JP': 'あと{days}日{hours}時間{minutes}分で自動的に受取完了になります', 'vi-VN': 'Tự động xác nhận đã nhận sau {days} ngày {hours} giờ {minutes} phút',
    'zh-TW': '{days} 天 {hours} 小時 {minutes} 分鐘後將自動確認收貨', 'ko-KR': '{days}일 {hours}시간 {minutes}분 후 자동으로 수령 확인됩니다', 'ne-NP': '{days} दिन {hours} घण्टा {minutes} मिनेटमा सामान पाएको आफैँ पुष्टि हुनेछ',
  },
  countdownReceiptHours: {
    'zh-CN': '{hours} 小时 {minutes} 分钟后将自动确认收货', 'en-US': 'Receipt is confirmed automatically in {hours} h {minutes} min', 'ja-JP': 'あと{hours}時間{minutes}分で自動的に受取完了になります', 'vi-VN': 'Tự động xác nhận đã nhận sau {hours} giờ {minutes} phút',
    'zh-TW': '{hours} 小時 {minutes} 分鐘後將自動確認收貨', 'ko-KR': '{hours}시간 {minutes}분 후 자동으로 수령 확인됩니다', 'ne-NP': '{hours} घण्टा {minutes} मिनेटमा सामान पाएको आफैँ पुष्टि हुनेछ',
  },
  countdownReceiptMinutes: {
    'zh-CN': '{minutes} 分钟后将自动确认收货', 'en-US': 'Receipt is confirmed automatically in {minutes} min', 'ja-JP': 'あと{minutes}分で自動的に受取完了になります', 'vi-VN': 'Tự động xác nhận đã nhận sau {minutes} phút',
    'zh-TW': '{minutes} 分鐘後將自動確認收貨', 'ko-KR': '{minutes}분 후 자동으로 수령 확인됩니다', 'ne-NP': '{minutes} मिनेटमा सामान पाएको आफैँ पुष्टि हुनेछ',
  },
  countdownCommentDays: {
    'zh-CN': '{days} 天 {hours} 小时 {minutes} 分钟后将自动评价', 'en-US': 'Reviewed automatically in {days} d {hours} h {minutes} min', 'ja-JP': 'あと{days}日{hours}時間{minutes}分で自動的にレビューされます', 'vi-VN': 'Tự động đánh giá sau {days} ngày {hours} giờ {minutes} phút',
    'zh-TW': '{days} 天 {hours} 小時 {minutes} 分鐘後將自動評價', 'ko-KR': '{days}일 {hours}시간 {minutes}분 후 자동으로 리뷰가 등록됩니다', 'ne-NP': '{days} दिन {hours} घण्टा {minutes} मिनेटमा आफैँ रिभ्यु हुनेछ',
  },
  countdownCommentHours: {
    'zh-CN': '{hours} 小时 {minutes} 分钟后将自动评价', 'en-US': 'Reviewed automatically in {hours} h {minutes} min', 'ja-JP': 'あと{hours}時間{minutes}分で自動的にレビューされます', 'vi-VN': 'Tự động đánh giá sau {hours} giờ {minutes} phút',
    'zh-TW': '{hours} 小時 {minutes} 分鐘後將自動評價', 'ko-KR': '{hours}시간 {minutes}분 후 자동으로 리뷰가 등록됩니다', 'ne-NP': '{hours} घण्टा {minutes} मिनेटमा आफैँ रिभ्यु हुनेछ',
  },
  countdownCommentMinutes: {
    'zh-CN': '{minutes} 分钟后将自动评价', 'en-US': 'Reviewed automatically in {minutes} min', 'ja-JP': 'あと{minutes}分で自動的にレビューされます', 'vi-VN': 'Tự động đánh giá sau {minutes} phút',
    'zh-TW': '{minutes} 分鐘後將自動評價', 'ko-KR': '{minutes}분 후 자동으로 리뷰가 등록됩니다', 'ne-NP': '{minutes} मिनेटमा आफैँ रिभ्यु हुनेछ',
  },
})
