/*
 * Holds the four texts of a prompt shown when a product requires a verified identity: a title, an
 * explanation and the labels of its two choices, each in seven locales.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * The confirm label leads to uploading an ID and does not promise a purchase, because the
 * explanation says the buyer must come back after approval. The cancel label is worded as putting
 * the purchase off, so it should not be read as cancelling an existing order.
 */
export default defineTexts('purchaseVerification', {
  title: {
    'zh-CN': '购买前请完成实名认证', 'en-US': 'Verify your identity before buying', 'ja-JP': '購入には本人確認が必要です', 'vi-VN': 'Vui lòng xác minh danh tính trước khi mua',
    'zh-TW': '購買前請完成實名認證', 'ko-KR': '구매하려면 본인 인증이 필요합니다', 'ne-NP': 'किन्नुअघि पहिचान प्रमाणित गर्नुहोस्',
  },
  content: {
    'zh-CN': '该商品需要实名购买。请前往证件夹上传有效证件，审核通过后再回来购买。', 'en-US': 'This product is sold to verified users only. Upload a valid ID under your documents, and come back once it is approved.', 'ja-JP': 'この商品は本人確認が済んだ方のみ購入できます。有効な身分証をアップロードし、承認後にもう一度お試しください。', 'vi-VN': 'Sản phẩm này chỉ bán cho người đã xác minh. Vui lòng tải giấy tờ hợp lệ lên và quay lại sau khi được duyệt.',
    'zh-TW': '此商品需要實名購買。請前往證件夾上傳有效證件，審核通過後再回來購買。', 'ko-KR': '본인 인증을 마친 사용자만 구매할 수 있는 상품입니다. 유효한 신분증을 올리고 승인된 후 다시 구매해 주세요.', 'ne-NP': 'यो सामान पहिचान प्रमाणित भएकाले मात्र किन्न पाउँछन्। मान्य परिचयपत्र अपलोड गर्नुहोस् र स्वीकृत भएपछि फेरि आउनुहोस्।',
  },
  confirm: {
    'zh-CN': '去证件夹', 'en-US': 'Upload ID', 'ja-JP': '身分証を登録', 'vi-VN': 'Gửi giấy tờ',
    'zh-TW': '前往證件夾', 'ko-KR': '신분증 등록', 'ne-NP': 'परिचयपत्र राख्नुहोस्',
  },
  cancel: {
    'zh-CN': '暂不购买', 'en-US': 'Not now', 'ja-JP': '今はやめる', 'vi-VN': 'Để sau',
    'zh-TW': '暫不購買', 'ko-KR': '나중에', 'ne-NP': 'अहिले होइन',
  },
})
