/*
 * Supplies the wording of the list of followed shops in seven languages: a text for the empty
 * list, four labels for kinds of shop, and the button to stop following.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * `direct`, `personal`, `company` and `flagship` are alternatives for labelling a shop, kept to a
 * word or two in most languages so they fit a tag. `unfollow` is just "cancel" in both Chinese
 * versions, so it makes sense beside a shop but not as a message on its own.
 */
export default defineTexts('followPage', {
  empty: {
    'zh-CN': '还没有关注内容', 'en-US': 'You don’t follow any shops yet', 'ja-JP': 'フォロー中の店舗はまだありません', 'vi-VN': 'Bạn chưa theo dõi shop nào',
    'zh-TW': '還沒有追蹤的商店', 'ko-KR': '아직 팔로우한 상점이 없습니다', 'ne-NP': 'अहिलेसम्म कुनै पसल फलो गर्नुभएको छैन',
  },
  direct: {
    'zh-CN': '直营', 'en-US': 'Run by KOBANEST', 'ja-JP': '直営', 'vi-VN': 'KOBANEST bán',
    'zh-TW': '直營', 'ko-KR': '직영', 'ne-NP': 'KOBANEST को पसल',
  },
  personal: {
    'zh-CN': '个人', 'en-US': 'Individual', 'ja-JP': '個人', 'vi-VN': 'Cá nhân',
    'zh-TW': '個人', 'ko-KR': '개인', 'ne-NP': 'व्यक्तिगत',
  },
  company: {
    'zh-CN': '企业', 'en-US': 'Company', 'ja-JP': '企業', 'vi-VN': 'Doanh nghiệp',
    'zh-TW': '企業', 'ko-KR': '기업', 'ne-NP': 'कम्पनी',
  },
  flagship: {
    'zh-CN': '旗舰', 'en-US': 'Flagship', 'ja-JP': '旗艦店', 'vi-VN': 'Shop chủ lực',
    'zh-TW': '旗艦', 'ko-KR': '플래그십', 'ne-NP': 'मुख्य पसल',
  },
  unfollow: {
    'zh-CN': '取消', 'en-US': 'Unfollow', 'ja-JP': '解除', 'vi-VN': 'Bỏ theo dõi',
    'zh-TW': '取消', 'ko-KR': '해제', 'ne-NP': 'अनफलो',
  },
})
