/*
 * Supplies the wording for discover posts, which carry a purpose, a category and often a sum of
 * money. The money texts come in three families: a general one for prices, one for rent, and one
 * for the budget of somebody looking for housing. In each family the caller first needs to know
 * whether the sum is fixed or a range, and then takes the matching label. The audit notice
 * announces before posting what publishPendingAudit in the compose table confirms afterwards.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * discoverFixedPrice and discoverPriceRange name the two ways to give a sum, while the keys ending
 * in Label title the input that follows. Some languages word a pair alike, for example Japanese
 * for discoverPriceRange and discoverAmountLabel, but Chinese and English do not, so both keys are
 * needed. A fixed sum has its own placeholder in each family; ranges share discoverAmountMin and
 * discoverAmountMax, whether they hold a price, rent or budget. The giveaway hint promises ¥0
 * without any input, so a check on amounts must not demand one there.
 */
export default defineTexts('composePage', {
  discoverAuditNotice: {
    'zh-CN': '该频道发布后会先进入审核，通过后公开显示。', 'en-US': 'Posts in this channel are reviewed before they appear.', 'ja-JP': 'このチャンネルの投稿は、審査の後に公開されます。', 'vi-VN': 'Bài đăng trong kênh này sẽ được duyệt trước khi hiển thị.',
    'zh-TW': '這個頻道的貼文會先經過審核，通過後才公開。', 'ko-KR': '이 채널의 글은 심사를 거친 뒤 공개됩니다.', 'ne-NP': 'यस च्यानलका पोस्ट जाँचपछि मात्र देखिन्छन्।',
  },
  discoverIntentLabel: {
    'zh-CN': '发布目的', 'en-US': 'Purpose', 'ja-JP': '目的', 'vi-VN': 'Mục đích',
    'zh-TW': '發布目的', 'ko-KR': '목적', 'ne-NP': 'उद्देश्य',
  },
  discoverSubcategoryLabel: {
    'zh-CN': '细分类', 'en-US': 'Category', 'ja-JP': 'カテゴリ', 'vi-VN': 'Danh mục',
    'zh-TW': '子分類', 'ko-KR': '분류', 'ne-NP': 'वर्ग',
  },
  discoverFreeAmountHint: {
    'zh-CN': '免费送将自动显示为 ¥0，无需填写金额。', 'en-US': 'A giveaway shows as ¥0, so it needs no price.', 'ja-JP': '無料の場合は¥0と表示されます。金額の入力は不要です。', 'vi-VN': 'Đồ tặng sẽ hiển thị ¥0, không cần nhập giá.',
    'zh-TW': '免費贈送會自動顯示為 ¥0，不需填寫金額。', 'ko-KR': '무료 나눔은 ¥0으로 표시되므로 금액을 입력하지 않아도 됩니다.', 'ne-NP': 'सित्तैमा दिने सामान ¥0 देखिन्छ, रकम लेख्नु पर्दैन।',
  },
  discoverOptional: {
    'zh-CN': '选填', 'en-US': 'Optional', 'ja-JP': '任意', 'vi-VN': 'Tùy chọn',
    'zh-TW': '選填', 'ko-KR': '선택', 'ne-NP': 'ऐच्छिक',
  },
  discoverFixedPrice: {
    'zh-CN': '一口价', 'en-US': 'Fixed amount', 'ja-JP': '固定の金額', 'vi-VN': 'Giá cố định',
    'zh-TW': '固定價格', 'ko-KR': '고정 금액', 'ne-NP': 'निश्चित रकम',
  },
  discoverPriceRange: {
    'zh-CN': '价格区间', 'en-US': 'Range', 'ja-JP': '金額の範囲', 'vi-VN': 'Khoảng giá',
    'zh-TW': '價格區間', 'ko-KR': '금액 범위', 'ne-NP': 'रकमको दायरा',
  },
  discoverAmountMin: {
    'zh-CN': '最低', 'en-US': 'From', 'ja-JP': '下限', 'vi-VN': 'Từ',
    'zh-TW': '最低', 'ko-KR': '최저', 'ne-NP': 'न्यूनतम',
  },
  discoverAmountMax: {
    'zh-CN': '最高', 'en-US': 'To', 'ja-JP': '上限', 'vi-VN': 'Đến',
    'zh-TW': '最高', 'ko-KR': '최고', 'ne-NP': 'अधिकतम',
  },
  discoverAmountLabel: {
    'zh-CN': '金额区间', 'en-US': 'Amount range', 'ja-JP': '金額の範囲', 'vi-VN': 'Khoảng tiền',
    'zh-TW': '金額區間', 'ko-KR': '금액 범위', 'ne-NP': 'रकमको दायरा',
  },
  discoverFixedPriceLabel: {
    'zh-CN': '售价', 'en-US': 'Price', 'ja-JP': '価格', 'vi-VN': 'Giá bán',
    'zh-TW': '售價', 'ko-KR': '판매가', 'ne-NP': 'मूल्य',
  },
  discoverFixedPricePlaceholder: {
    'zh-CN': '输入售价', 'en-US': 'Enter a price', 'ja-JP': '価格を入力', 'vi-VN': 'Nhập giá bán',
    'zh-TW': '輸入售價', 'ko-KR': '판매가 입력', 'ne-NP': 'मूल्य लेख्नुहोस्',
  },
  discoverHousingAmountLabel: {
    'zh-CN': '租金区间', 'en-US': 'Rent range', 'ja-JP': '家賃の範囲', 'vi-VN': 'Khoảng giá thuê',
    'zh-TW': '租金區間', 'ko-KR': '임대료 범위', 'ne-NP': 'भाडाको दायरा',
  },
  discoverHousingFixedPriceLabel: {
    'zh-CN': '租金', 'en-US': 'Rent', 'ja-JP': '家賃', 'vi-VN': 'Giá thuê',
    'zh-TW': '租金', 'ko-KR': '임대료', 'ne-NP': 'भाडा',
  },
  discoverHousingFixedPricePlaceholder: {
    'zh-CN': '输入租金', 'en-US': 'Enter the rent', 'ja-JP': '家賃を入力', 'vi-VN': 'Nhập giá thuê',
    'zh-TW': '輸入租金', 'ko-KR': '임대료 입력', 'ne-NP': 'भाडा लेख्नुहोस्',
  },
  discoverHousingBuyAmountLabel: {
    'zh-CN': '预算区间', 'en-US': 'Budget range', 'ja-JP': '予算の範囲', 'vi-VN': 'Khoảng ngân sách',
    'zh-TW': '預算區間', 'ko-KR': '예산 범위', 'ne-NP': 'बजेटको दायरा',
  },
  discoverHousingBuyFixedPriceLabel: {
    'zh-CN': '预算', 'en-US': 'Budget', 'ja-JP': '予算', 'vi-VN': 'Ngân sách',
    'zh-TW': '預算', 'ko-KR': '예산', 'ne-NP': 'बजेट',
  },
  discoverHousingBuyFixedPricePlaceholder: {
    'zh-CN': '输入预算', 'en-US': 'Enter a budget', 'ja-JP': '予算を入力', 'vi-VN': 'Nhập ngân sách',
    'zh-TW': '輸入預算', 'ko-KR': '예산 입력', 'ne-NP': 'बजेट लेख्नुहोस्',
  },
  discoverUnitLabel: {
    'zh-CN': '单位', 'en-US': 'Unit', 'ja-JP': '単位', 'vi-VN': 'Đơn vị',
    'zh-TW': '單位', 'ko-KR': '단위', 'ne-NP': 'एकाइ',
  },
})
