// Why the mall says no.

import type { Words } from '../../routes'

/**
 * Keyed by language, with a text for each of seven. The two Chinese lines are identical because
 * none of their characters differ between the scripts. They cover both a product that doesn't
 * exist and one taken off sale.
 */
export const missingGoods: Words = {
  'zh-CN': '商品不存在或已下架',
  'en-US': 'This product is no longer on sale',
  'ja-JP': 'この商品は販売が終了しました',
  'vi-VN': 'Sản phẩm này đã ngừng bán',
  'zh-TW': '商品不存在或已下架',
  'ko-KR': '판매가 종료된 상품입니다',
  'ne-NP': 'यो सामान अब बिक्रीमा छैन',
}

/**
 * Says just that the shop wasn't found, with no word about a closed one.
 */
export const missingShop: Words = {
  'zh-CN': '店铺不存在',
  'en-US': 'This shop was not found',
  'ja-JP': '店舗が見つかりません',
  'vi-VN': 'Không tìm thấy shop',
  'zh-TW': '商店不存在',
  'ko-KR': '상점을 찾을 수 없습니다',
  'ne-NP': 'पसल भेटिएन',
}

/**
 * Names no quantity, so the same text fits whatever stock is left.
 */
export const notEnoughStock: Words = {
  'zh-CN': '库存不足',
  'en-US': 'Not enough in stock',
  'ja-JP': '在庫が足りません',
  'vi-VN': 'Không đủ hàng trong kho',
  'zh-TW': '庫存不足',
  'ko-KR': '재고가 부족합니다',
  'ne-NP': 'स्टक पर्याप्त छैन',
}

/**
 * About the product itself, whatever its stock.
 */
export const notForCart: Words = {
  'zh-CN': '该商品不能加入购物车',
  'en-US': 'This product can’t be put in the cart',
  'ja-JP': 'この商品はカートに入れられません',
  'vi-VN': 'Không thể thêm sản phẩm này vào giỏ hàng',
  'zh-TW': '此商品無法加入購物車',
  'ko-KR': '장바구니에 담을 수 없는 상품입니다',
  'ne-NP': 'यो सामान कार्टमा राख्न मिल्दैन',
}

/**
 * Nobody can take one any more, unlike `couponHeld`, which concerns a single user.
 */
export const couponGone: Words = {
  'zh-CN': '优惠券已领完',
  'en-US': 'This coupon has run out',
  'ja-JP': 'このクーポンは配布が終了しました',
  'vi-VN': 'Phiếu giảm giá này đã hết',
  'zh-TW': '優惠券已領完',
  'ko-KR': '쿠폰이 모두 소진되었습니다',
  'ne-NP': 'यो कुपन सकियो',
}

/**
 * The coupon may still be on offer to others; this user has taken it already.
 */
export const couponHeld: Words = {
  'zh-CN': '你已领取过这张优惠券',
  'en-US': 'You already have this coupon',
  'ja-JP': 'このクーポンは取得済みです',
  'vi-VN': 'Bạn đã nhận phiếu này rồi',
  'zh-TW': '你已領取過這張優惠券',
  'ko-KR': '이미 받은 쿠폰입니다',
  'ne-NP': 'तपाईंले यो कुपन लिइसक्नुभयो',
}
