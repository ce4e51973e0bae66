/*
 * Supplies the wording of the favorites page in seven languages. The page is divided into
 * products, group deals and shops, and each of the three has a tab label and its own text for an
 * empty list. The remaining texts are tags and buttons on the entries, and the short messages that
 * follow a change. None has a placeholder.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Shops are followed rather than saved, and four similar keys keep the stages apart: `follow`
 * offers the action, `followed` labels the state, while `followSuccess` and `unfollowed` report
 * what has just happened. `fansPrefix` has neither colon nor trailing space, so any gap before a
 * follower count must come from the layout. `groupTag` has the group size of 2 written into each
 * language, so it does not fit a deal of another size. `selfTag` matches `direct` in the
 * followPage texts in every language but zh-CN; a change to one usually concerns the other.
 */
export default defineTexts('collectPage', {
  title: {
    'zh-CN': '我的收藏', 'en-US': 'My favorites', 'ja-JP': 'お気に入り', 'vi-VN': 'Yêu thích',
    'zh-TW': '我的收藏', 'ko-KR': '즐겨찾기', 'ne-NP': 'सेभ गरिएका',
  },
  tabGoods: {
    'zh-CN': '商品', 'en-US': 'Products', 'ja-JP': '商品', 'vi-VN': 'Sản phẩm',
    'zh-TW': '商品', 'ko-KR': '상품', 'ne-NP': 'सामान',
  },
  tabGroup: {
    'zh-CN': '团购', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  tabStore: {
    'zh-CN': '店铺', 'en-US': 'Shops', 'ja-JP': '店舗', 'vi-VN': 'Shop',
    'zh-TW': '商店', 'ko-KR': '상점', 'ne-NP': 'पसल',
  },
  emptyGoods: {
    'zh-CN': '暂无商品收藏', 'en-US': 'No favorite products yet', 'ja-JP': 'お気に入りの商品はまだありません', 'vi-VN': 'Chưa có sản phẩm yêu thích',
    'zh-TW': '尚無收藏的商品', 'ko-KR': '즐겨찾는 상품이 없습니다', 'ne-NP': 'सेभ गरिएको सामान छैन',
  },
  emptyGroups: {
    'zh-CN': '暂无团购收藏', 'en-US': 'No favorite group deals yet', 'ja-JP': 'お気に入りの共同購入はまだありません', 'vi-VN': 'Chưa có mua chung yêu thích',
    'zh-TW': '尚無收藏的團購', 'ko-KR': '즐겨찾는 공동구매가 없습니다', 'ne-NP': 'सेभ गरिएको समूह खरिद छैन',
  },
  emptyStores: {
    'zh-CN': '暂无关注店铺', 'en-US': 'No followed shops yet', 'ja-JP': 'フォロー中の店舗はまだありません', 'vi-VN': 'Chưa theo dõi shop nào',
    'zh-TW': '尚無追蹤的商店', 'ko-KR': '팔로우한 상점이 없습니다', 'ne-NP': 'फलो गरिएको पसल छैन',
  },
  invalidTag: {
    'zh-CN': '已失效', 'en-US': 'Unavailable', 'ja-JP': '販売終了', 'vi-VN': 'Ngừng bán',
    'zh-TW': '已失效', 'ko-KR': '판매 종료', 'ne-NP': 'उपलब्ध छैन',
  },
  groupTag: {
    'zh-CN': '2人团', 'en-US': 'Group of 2', 'ja-JP': '2人で購入', 'vi-VN': 'Nhóm 2 người',
    'zh-TW': '2 人團', 'ko-KR': '2인 공동구매', 'ne-NP': '2 जनाको समूह',
  },
  addToCart: {
    'zh-CN': '去加购', 'en-US': 'Add to cart', 'ja-JP': 'カートへ', 'vi-VN': 'Thêm vào giỏ',
    'zh-TW': '加入購物車', 'ko-KR': '담으러 가기', 'ne-NP': 'कार्टमा',
  },
  shareNow: {
    'zh-CN': '去分享', 'en-US': 'Share', 'ja-JP': '共有へ', 'vi-VN': 'Chia sẻ',
    'zh-TW': '去分享', 'ko-KR': '공유하기', 'ne-NP': 'सेयर',
  },
  buyNow: {
    'zh-CN': '去购买', 'en-US': 'Buy', 'ja-JP': '購入へ', 'vi-VN': 'Mua',
    'zh-TW': '去購買', 'ko-KR': '구매하기', 'ne-NP': 'किन्नुहोस्',
  },
  selfTag: {
    'zh-CN': '自营', 'en-US': 'Run by KOBANEST', 'ja-JP': '直営', 'vi-VN': 'KOBANEST bán',
    'zh-TW': '直營', 'ko-KR': '직영', 'ne-NP': 'KOBANEST को पसल',
  },
  fansPrefix: {
    'zh-CN': '粉丝', 'en-US': 'Followers', 'ja-JP': 'フォロワー', 'vi-VN': 'Người theo dõi',
    'zh-TW': '粉絲', 'ko-KR': '팔로워', 'ne-NP': 'फलोअर',
  },
  followed: {
    'zh-CN': '已关注', 'en-US': 'Following', 'ja-JP': 'フォロー中', 'vi-VN': 'Đang theo dõi',
    'zh-TW': '追蹤中', 'ko-KR': '팔로잉', 'ne-NP': 'फलो गर्दै',
  },
  follow: {
    'zh-CN': '去关注', 'en-US': 'Follow', 'ja-JP': 'フォロー', 'vi-VN': 'Theo dõi',
    'zh-TW': '追蹤', 'ko-KR': '팔로우', 'ne-NP': 'फलो',
  },
  unfollowed: {
    'zh-CN': '已取消关注', 'en-US': 'Unfollowed', 'ja-JP': 'フォローを解除しました', 'vi-VN': 'Đã bỏ theo dõi',
    'zh-TW': '已取消追蹤', 'ko-KR': '팔로우를 취소했습니다', 'ne-NP': 'फलो हटाइयो',
  },
  followSuccess: {
    'zh-CN': '关注成功', 'en-US': 'You follow this shop now', 'ja-JP': 'フォローしました', 'vi-VN': 'Đã theo dõi',
    'zh-TW': '已追蹤', 'ko-KR': '팔로우했습니다', 'ne-NP': 'फलो गरियो',
  },
  actionFailed: {
    'zh-CN': '操作失败，请重试', 'en-US': 'That didn’t work. Please try again', 'ja-JP': '操作できませんでした。もう一度お試しください', 'vi-VN': 'Không thực hiện được. Vui lòng thử lại',
    'zh-TW': '操作失敗，請再試一次', 'ko-KR': '처리하지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'भएन। फेरि प्रयास गर्नुहोस्',
  },
})
