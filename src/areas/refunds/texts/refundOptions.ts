/*
 * Supplies the wording of the choices in a refund request, in seven locales: whether goods go
 * back, whether they arrived, and the reason. The dotted key prefixes typeList, expressTypeList
 * and reasonList split one flat table into these three groups. The texts go under the name
 * refundDetailPage, which refundStates.ts also uses for its status wording.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Because the name is shared, a new key here must not repeat one from refundStates.ts; today the
 * prefixes keep them apart, with states and stateInfos used there. The wording of
 * typeList.returnRefund equals typeReturn in refundList.ts in all seven locales, so change both
 * together or one request type will read differently in two places.
 */
export default defineTexts('refundDetailPage', {
  'typeList.noReturn': {
    'zh-CN': '仅退款（无需退货）',
    'en-US': 'Refund only (no return)',
    'ja-JP': '返金のみ（返品なし）',
    'vi-VN': 'Chỉ hoàn tiền (không trả hàng)',
    'zh-TW': '僅退款（無需退貨）',
    'ko-KR': '환불만 (반품 없음)',
    'ne-NP': 'रिफन्ड मात्र (सामान फिर्ता नगरी)',
  },
  'typeList.returnRefund': {
    'zh-CN': '退货退款', 'en-US': 'Return & Refund', 'ja-JP': '返品返金', 'vi-VN': 'Trả hàng hoàn tiền',
    'zh-TW': '退貨退款', 'ko-KR': '반품·환불', 'ne-NP': 'सामान फिर्ता र रिफन्ड',
  },
  'expressTypeList.notReceived': {
    'zh-CN': '未收到货', 'en-US': 'Not received', 'ja-JP': '未受取', 'vi-VN': 'Chưa nhận hàng',
    'zh-TW': '未收到貨', 'ko-KR': '받지 못함', 'ne-NP': 'सामान पाएको छैन',
  },
  'expressTypeList.received': {
    'zh-CN': '已收到货', 'en-US': 'Received', 'ja-JP': '受取済み', 'vi-VN': 'Đã nhận hàng',
    'zh-TW': '已收到貨', 'ko-KR': '받음', 'ne-NP': 'सामान पाएँ',
  },
  'reasonList.dislike': {
    'zh-CN': '不喜欢', 'en-US': 'No longer want it', 'ja-JP': '気に入らない', 'vi-VN': 'Không thích',
    'zh-TW': '不喜歡', 'ko-KR': '마음에 들지 않음', 'ne-NP': 'अब चाहिएन',
  },
  'reasonList.emptyPackage': {
    'zh-CN': '空包裹', 'en-US': 'Empty package', 'ja-JP': '空包だった', 'vi-VN': 'Kiện hàng rỗng',
    'zh-TW': '空包裹', 'ko-KR': '빈 상자가 옴', 'ne-NP': 'खाली प्याकेट',
  },
  'reasonList.notDelivered': {
    'zh-CN': '一直未送达', 'en-US': 'Not delivered', 'ja-JP': 'ずっと届かない', 'vi-VN': 'Chưa được giao',
    'zh-TW': '一直未送達', 'ko-KR': '배송되지 않음', 'ne-NP': 'डेलिभरी भएन',
  },
  'reasonList.wrongColorSize': {
    'zh-CN': '颜色/尺码不符', 'en-US': 'Wrong color/size', 'ja-JP': '色/サイズが違う', 'vi-VN': 'Sai màu/kích cỡ',
    'zh-TW': '顏色/尺寸不符', 'ko-KR': '색상/사이즈가 다름', 'ne-NP': 'रङ/साइज मिलेन',
  },
  'reasonList.quality': {
    'zh-CN': '质量问题', 'en-US': 'Quality issue', 'ja-JP': '品質の問題', 'vi-VN': 'Lỗi chất lượng',
    'zh-TW': '品質問題', 'ko-KR': '품질 문제', 'ne-NP': 'गुणस्तरमा समस्या',
  },
  'reasonList.missingItem': {
    'zh-CN': '少件漏发', 'en-US': 'Missing items', 'ja-JP': '不足・漏れ', 'vi-VN': 'Thiếu hàng',
    'zh-TW': '缺件漏寄', 'ko-KR': '상품 누락', 'ne-NP': 'सामान अपुग',
  },
  'reasonList.counterfeit': {
    'zh-CN': '假冒品牌', 'en-US': 'Counterfeit brand', 'ja-JP': '偽ブランド', 'vi-VN': 'Hàng giả thương hiệu',
    'zh-TW': '仿冒品牌', 'ko-KR': '위조 브랜드', 'ne-NP': 'नक्कली ब्रान्ड',
  },
})
