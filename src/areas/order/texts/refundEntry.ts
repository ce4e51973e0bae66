import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('refundEntry', {
  noRefundableGoods: {
    'zh-CN': '暂无可申请售后的商品', 'en-US': 'No items are eligible for after-sales', 'ja-JP': '返品・返金を申請できる商品はありません', 'vi-VN': 'Không có sản phẩm nào có thể trả hàng/hoàn tiền',
    'zh-TW': '沒有可申請退貨退款的商品', 'ko-KR': '반품·환불을 신청할 수 있는 상품이 없습니다', 'ne-NP': 'रिफन्ड माग्न मिल्ने सामान छैन',
  },
  goodsItem: {
    'zh-CN': '商品{position}', 'en-US': 'Item {position}', 'ja-JP': '商品{position}', 'vi-VN': 'Sản phẩm {position}',
    'zh-TW': '商品{position}', 'ko-KR': '상품 {position}', 'ne-NP': 'सामान {position}',
  },
  viewAfterSales: {
    'zh-CN': '查看售后', 'en-US': 'View request', 'ja-JP': '申請を確認', 'vi-VN': 'Xem yêu cầu',
    'zh-TW': '查看申請', 'ko-KR': '신청 내역 보기', 'ne-NP': 'अनुरोध हेर्नुहोस्',
  },
})
