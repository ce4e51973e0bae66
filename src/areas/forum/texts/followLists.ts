import { defineTexts } from '@/i18n/defineTexts'

/** The lists of followers and of followed people. */
export default defineTexts('forumPage', {
  userSearchPlaceholder: {
    'zh-CN': '搜索昵称或用户 ID', 'en-US': 'Search name or user ID', 'ja-JP': 'ユーザー名を検索', 'vi-VN': 'Tìm theo tên hoặc ID',
    'zh-TW': '搜尋暱稱或使用者 ID', 'ko-KR': '이름 또는 사용자 ID 검색', 'ne-NP': 'नाम वा ID खोज्नुहोस्',
  },
  noUserSearchResults: {
    'zh-CN': '没有找到匹配的用户', 'en-US': 'No matching users found', 'ja-JP': '一致するユーザーはいません', 'vi-VN': 'Không tìm thấy người dùng phù hợp',
    'zh-TW': '找不到符合的使用者', 'ko-KR': '일치하는 사용자가 없습니다', 'ne-NP': 'मिल्ने प्रयोगकर्ता भेटिएन',
  },
  noFans: {
    'zh-CN': '还没有粉丝', 'en-US': 'No fans yet', 'ja-JP': 'フォロワーはいません', 'vi-VN': 'Chưa có người theo dõi',
    'zh-TW': '還沒有粉絲', 'ko-KR': '아직 팔로워가 없습니다', 'ne-NP': 'अहिलेसम्म फलोअर छैनन्',
  },
  noFollow: {
    'zh-CN': '还没有关注任何人', 'en-US': 'Not following anyone yet', 'ja-JP': 'フォロー中のユーザーはいません', 'vi-VN': 'Chưa theo dõi ai',
    'zh-TW': '還沒有追蹤任何人', 'ko-KR': '아직 팔로우한 사용자가 없습니다', 'ne-NP': 'अहिलेसम्म कसैलाई फलो गरिएको छैन',
  },
  mutualFollow: {
    'zh-CN': '互相关注', 'en-US': 'Mutual', 'ja-JP': '相互フォロー', 'vi-VN': 'Theo dõi nhau',
    'zh-TW': '互相追蹤', 'ko-KR': '맞팔로우', 'ne-NP': 'आपसी फलो',
  },
})
