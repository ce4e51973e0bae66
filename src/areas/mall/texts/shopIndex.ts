/*
 * Supplies the wording of a single shop's page in seven languages. It covers the shop's header
 * with its badges and follower count, contacting and following, the product tabs, and the sharing
 * of the shop. Separate messages tell a link that names no shop from a shop whose data could not
 * be read, so the user learns whether the link or the loading is at fault. The follower count and
 * the shop's name enter through placeholders. The table is registered under 'shopIndex' and
 * exported as the result of `defineTexts`.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * Following needs two kinds of text: `follow`, `followed` and `processing` name a state, while
 * `followSuccess` and `unfollowed` report a change that has just happened. `cannotFollow` says the
 * shop can't be followed for now, whereas `actionFailed` invites another try. `{count}` in `fans`
 * and `{name}` in `shareText` must keep their names in all seven languages, though their place in
 * the sentence varies; Japanese and Korean also put the name in quotation marks. `category` is
 * singular in English here but plural in the 'shopCapsule' table, so the two entries can't simply
 * be merged.
 */
export default defineTexts('shopIndex', {
  title: {
    'zh-CN': '店铺', 'en-US': 'Shop', 'ja-JP': '店舗', 'vi-VN': 'Shop',
    'zh-TW': '商店', 'ko-KR': '상점', 'ne-NP': 'पसल',
  },
  share: {
    'zh-CN': '分享', 'en-US': 'Share', 'ja-JP': '共有', 'vi-VN': 'Chia sẻ',
    'zh-TW': '分享', 'ko-KR': '공유', 'ne-NP': 'सेयर',
  },
  missingShopId: {
    'zh-CN': '链接中没有指定店铺', 'en-US': 'This link doesn’t lead to a shop', 'ja-JP': 'リンクに店舗が指定されていません', 'vi-VN': 'Liên kết không chỉ đến shop nào',
    'zh-TW': '連結中沒有指定商店', 'ko-KR': '링크에 상점 정보가 없습니다', 'ne-NP': 'यो लिङ्कमा पसल तोकिएको छैन',
  },
  invalidData: {
    'zh-CN': '无法读取店铺信息', 'en-US': 'The shop couldn’t be loaded', 'ja-JP': '店舗情報を読み込めませんでした', 'vi-VN': 'Không tải được thông tin shop',
    'zh-TW': '無法讀取商店資訊', 'ko-KR': '상점 정보를 불러오지 못했습니다', 'ne-NP': 'पसलको विवरण लोड हुन सकेन',
  },
  fans: {
    'zh-CN': '{count} 粉丝', 'en-US': '{count} {count|follower|followers}', 'ja-JP': 'フォロワー{count}人', 'vi-VN': '{count} người theo dõi',
    'zh-TW': '{count} 位粉絲', 'ko-KR': '팔로워 {count}명', 'ne-NP': '{count} फलोअर',
  },
  officialSite: {
    'zh-CN': '官方网站', 'en-US': 'Official site', 'ja-JP': '公式サイト', 'vi-VN': 'Trang chính thức',
    'zh-TW': '官方網站', 'ko-KR': '공식 사이트', 'ne-NP': 'आधिकारिक साइट',
  },
  selfOperated: {
    'zh-CN': '自营', 'en-US': 'Run by KOBANEST', 'ja-JP': '直営', 'vi-VN': 'KOBANEST bán',
    'zh-TW': '直營', 'ko-KR': '직영', 'ne-NP': 'KOBANEST को पसल',
  },
  verified: {
    'zh-CN': '已认证', 'en-US': 'Verified', 'ja-JP': '認証済み', 'vi-VN': 'Đã xác minh',
    'zh-TW': '已認證', 'ko-KR': '인증됨', 'ne-NP': 'प्रमाणित',
  },
  contactSeller: {
    'zh-CN': '联系商家', 'en-US': 'Contact', 'ja-JP': '問い合わせ', 'vi-VN': 'Liên hệ',
    'zh-TW': '聯絡賣家', 'ko-KR': '문의하기', 'ne-NP': 'सम्पर्क',
  },
  cannotContact: {
    'zh-CN': '暂时无法联系该店铺', 'en-US': 'This shop can’t be contacted right now', 'ja-JP': '現在この店舗には問い合わせできません', 'vi-VN': 'Hiện không thể liên hệ shop này',
    'zh-TW': '暫時無法聯絡這家商店', 'ko-KR': '지금은 이 상점에 문의할 수 없습니다', 'ne-NP': 'अहिले यो पसललाई सम्पर्क गर्न मिल्दैन',
  },
  follow: {
    'zh-CN': '关注', 'en-US': 'Follow', 'ja-JP': 'フォロー', 'vi-VN': 'Theo dõi',
    'zh-TW': '追蹤', 'ko-KR': '팔로우', 'ne-NP': 'फलो',
  },
  followed: {
    'zh-CN': '已关注', 'en-US': 'Following', 'ja-JP': 'フォロー中', 'vi-VN': 'Đang theo dõi',
    'zh-TW': '追蹤中', 'ko-KR': '팔로잉', 'ne-NP': 'फलो गरिएको',
  },
  processing: {
    'zh-CN': '处理中', 'en-US': 'Please wait', 'ja-JP': '処理中', 'vi-VN': 'Đang xử lý',
    'zh-TW': '處理中', 'ko-KR': '처리 중', 'ne-NP': 'पर्खनुहोस्',
  },
  followSuccess: {
    'zh-CN': '关注成功', 'en-US': 'You now follow this shop', 'ja-JP': 'フォローしました', 'vi-VN': 'Đã theo dõi shop',
    'zh-TW': '已追蹤', 'ko-KR': '팔로우했습니다', 'ne-NP': 'फलो गरियो',
  },
  unfollowed: {
    'zh-CN': '已取消关注', 'en-US': 'You no longer follow this shop', 'ja-JP': 'フォローを解除しました', 'vi-VN': 'Đã bỏ theo dõi',
    'zh-TW': '已取消追蹤', 'ko-KR': '팔로우를 취소했습니다', 'ne-NP': 'फलो हटाइयो',
  },
  cannotFollow: {
    'zh-CN': '暂时无法关注该店铺', 'en-US': 'This shop can’t be followed right now', 'ja-JP': '現在この店舗はフォローできません', 'vi-VN': 'Hiện không thể theo dõi shop này',
    'zh-TW': '暫時無法追蹤這家商店', 'ko-KR': '지금은 이 상점을 팔로우할 수 없습니다', 'ne-NP': 'अहिले यो पसल फलो गर्न मिल्दैन',
  },
  actionFailed: {
    'zh-CN': '操作失败，请重试', 'en-US': 'That didn’t work. Please try again', 'ja-JP': '操作できませんでした。もう一度お試しください', 'vi-VN': 'Không thành công. Vui lòng thử lại',
    'zh-TW': '操作失敗，請再試一次', 'ko-KR': '처리하지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'काम भएन। फेरि प्रयास गर्नुहोस्',
  },
  banners: {
    'zh-CN': '店铺推荐', 'en-US': 'From this shop', 'ja-JP': '店舗からのおすすめ', 'vi-VN': 'Gợi ý của shop',
    'zh-TW': '商店推薦', 'ko-KR': '상점 추천', 'ne-NP': 'पसलको सिफारिस',
  },
  category: {
    'zh-CN': '分类', 'en-US': 'Category', 'ja-JP': 'カテゴリ', 'vi-VN': 'Danh mục',
    'zh-TW': '分類', 'ko-KR': '카테고리', 'ne-NP': 'वर्ग',
  },
  recommend: {
    'zh-CN': '推荐', 'en-US': 'Picks', 'ja-JP': 'おすすめ', 'vi-VN': 'Gợi ý',
    'zh-TW': '推薦', 'ko-KR': '추천', 'ne-NP': 'सिफारिस',
  },
  all: {
    'zh-CN': '全部', 'en-US': 'All', 'ja-JP': 'すべて', 'vi-VN': 'Tất cả',
    'zh-TW': '全部', 'ko-KR': '전체', 'ne-NP': 'सबै',
  },
  newest: {
    'zh-CN': '新品', 'en-US': 'New', 'ja-JP': '新着', 'vi-VN': 'Mới',
    'zh-TW': '新品', 'ko-KR': '신상품', 'ne-NP': 'नयाँ',
  },
  groups: {
    'zh-CN': '拼团', 'en-US': 'Group deals', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  empty: {
    'zh-CN': '这里暂时没有商品', 'en-US': 'No products here yet', 'ja-JP': '商品はまだありません', 'vi-VN': 'Chưa có sản phẩm',
    'zh-TW': '這裡暫時沒有商品', 'ko-KR': '아직 상품이 없습니다', 'ne-NP': 'यहाँ अहिले सामान छैन',
  },
  shareTitle: {
    'zh-CN': '分享店铺', 'en-US': 'Share this shop', 'ja-JP': '店舗を共有', 'vi-VN': 'Chia sẻ shop',
    'zh-TW': '分享商店', 'ko-KR': '상점 공유', 'ne-NP': 'पसल सेयर गर्नुहोस्',
  },
  shareText: {
    'zh-CN': '来 KOBANEST 逛逛{name}', 'en-US': 'Have a look at {name} on KOBANEST', 'ja-JP': 'KOBANESTの「{name}」をのぞいてみませんか', 'vi-VN': 'Ghé xem {name} trên KOBANEST',
    'zh-TW': '來 KOBANEST 逛逛{name}', 'ko-KR': 'KOBANEST에서 ‘{name}’ 구경하기', 'ne-NP': 'KOBANEST मा {name} हेर्नुहोस्',
  },
  copyLink: {
    'zh-CN': '复制链接', 'en-US': 'Copy link', 'ja-JP': 'リンクをコピー', 'vi-VN': 'Sao chép liên kết',
    'zh-TW': '複製連結', 'ko-KR': '링크 복사', 'ne-NP': 'लिङ्क कपी गर्नुहोस्',
  },
  shareDomainHint: {
    'zh-CN': '这是店铺的专属网址', 'en-US': 'This is the shop’s own web address', 'ja-JP': 'この店舗専用のアドレスです', 'vi-VN': 'Đây là địa chỉ web riêng của shop',
    'zh-TW': '這是商店的專屬網址', 'ko-KR': '이 상점의 전용 주소입니다', 'ne-NP': 'यो पसलको आफ्नै वेब ठेगाना हो',
  },
  shareNormalHint: {
    'zh-CN': '复制链接发给朋友', 'en-US': 'Copy the link and send it to a friend', 'ja-JP': 'リンクをコピーして友だちに送れます', 'vi-VN': 'Sao chép liên kết để gửi cho bạn bè',
    'zh-TW': '複製連結傳給朋友', 'ko-KR': '링크를 복사해 친구에게 보내 주세요', 'ne-NP': 'लिङ्क कपी गरेर साथीलाई पठाउनुहोस्',
  },
})
