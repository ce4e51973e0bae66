/*
 * Supplies the labels of a small mall menu in seven languages, one for the menu itself and one for
 * each of its five destinations, registered under 'shopCapsule'.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Traditional Chinese has its own wording and is no mere conversion of the simplified text:
 * `group` is 拼团 in one and 團購 in the other.
 */
export default defineTexts('shopCapsule', {
  menu: {
    'zh-CN': '商城菜单', 'en-US': 'Mall menu', 'ja-JP': 'モールのメニュー', 'vi-VN': 'Menu mua sắm',
    'zh-TW': '商城選單', 'ko-KR': '쇼핑 메뉴', 'ne-NP': 'पसलको मेनु',
  },
  home: {
    'zh-CN': '商城', 'en-US': 'Mall', 'ja-JP': 'モール', 'vi-VN': 'Mua sắm',
    'zh-TW': '商城', 'ko-KR': '쇼핑', 'ne-NP': 'पसल',
  },
  category: {
    'zh-CN': '分类', 'en-US': 'Categories', 'ja-JP': 'カテゴリ', 'vi-VN': 'Danh mục',
    'zh-TW': '分類', 'ko-KR': '카테고리', 'ne-NP': 'वर्ग',
  },
  group: {
    'zh-CN': '拼团', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  cart: {
    'zh-CN': '购物车', 'en-US': 'Cart', 'ja-JP': 'カート', 'vi-VN': 'Giỏ hàng',
    'zh-TW': '購物車', 'ko-KR': '장바구니', 'ne-NP': 'कार्ट',
  },
  order: {
    'zh-CN': '订单', 'en-US': 'Orders', 'ja-JP': '注文', 'vi-VN': 'Đơn hàng',
    'zh-TW': '訂單', 'ko-KR': '주문', 'ne-NP': 'अर्डर',
  },
})
