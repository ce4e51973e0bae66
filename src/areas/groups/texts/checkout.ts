import { defineTexts } from '@/i18n/defineTexts'

/** What the checkout of a group deal says on top of that of goods. */
export default defineTexts('groupOrderConfirm', {
  groupPrice: {
    'zh-CN': '拼团价', 'en-US': 'Group price', 'ja-JP': '共同購入価格', 'vi-VN': 'Giá mua chung',
    'zh-TW': '團購價', 'ko-KR': '공동구매가', 'ne-NP': 'समूह मूल्य',
  },
  emptyDesc: {
    'zh-CN': '请返回上一页重新选择拼团商品', 'en-US': 'Go back and choose your group deal again', 'ja-JP': '前のページに戻って、共同購入の商品を選び直してください', 'vi-VN': 'Vui lòng quay lại và chọn lại sản phẩm mua chung',
    'zh-TW': '請返回上一頁重新選擇團購商品', 'ko-KR': '이전 페이지에서 공동구매 상품을 다시 선택해 주세요', 'ne-NP': 'पछाडि गएर समूह खरिदको सामान फेरि छान्नुहोस्',
  },
})
