/*
 * Supplies the wording of the list of blocked users in seven languages: the title, the labels for
 * an entry and its unblock button, and what is shown when nobody is blocked.
 */
import { defineTexts } from '@/i18n/defineTexts'

/**
 * `blockedAtPrefix` is meant to be followed directly by a time, so its ending matters. English,
 * Vietnamese, Korean and Nepali end in a colon and a space, while the Chinese and Japanese texts
 * use a full-width colon, which brings its own spacing. Trimming these strings would glue the time
 * to the colon in the first four. `empty` states the fact and `emptyHint` tells where blocking is
 * done, so they work as a pair.
 */
export default defineTexts('blockedUsersPage', {
  title: {
    'zh-CN': '黑名单', 'en-US': 'Blocked users', 'ja-JP': 'ブロックしたユーザー', 'vi-VN': 'Người dùng đã chặn',
    'zh-TW': '封鎖名單', 'ko-KR': '차단한 사용자', 'ne-NP': 'ब्लक गरिएका प्रयोगकर्ता',
  },
  empty: {
    'zh-CN': '没有屏蔽任何人', 'en-US': 'You have not blocked anyone', 'ja-JP': 'ブロックしたユーザーはいません', 'vi-VN': 'Bạn chưa chặn ai',
    'zh-TW': '沒有封鎖任何人', 'ko-KR': '차단한 사용자가 없습니다', 'ne-NP': 'कसैलाई ब्लक गर्नुभएको छैन',
  },
  emptyHint: {
    'zh-CN': '可以在对方的主页屏蔽用户',
    'en-US': 'You can block someone from their profile',
    'ja-JP': '相手のプロフィールからブロックできます',
    'vi-VN': 'Bạn có thể chặn từ trang cá nhân của họ',
    'zh-TW': '可以在對方的個人主頁封鎖',
    'ko-KR': '상대방의 프로필에서 차단할 수 있습니다',
    'ne-NP': 'उनीहरूको प्रोफाइलबाट ब्लक गर्न सकिन्छ',
  },
  noBio: {
    'zh-CN': '暂无简介', 'en-US': 'No bio', 'ja-JP': '自己紹介はありません', 'vi-VN': 'Chưa có giới thiệu',
    'zh-TW': '尚無自我介紹', 'ko-KR': '자기소개가 없습니다', 'ne-NP': 'परिचय छैन',
  },
  blockedAtPrefix: {
    'zh-CN': '屏蔽时间：', 'en-US': 'Blocked: ', 'ja-JP': 'ブロック：', 'vi-VN': 'Đã chặn: ',
    'zh-TW': '封鎖時間：', 'ko-KR': '차단: ', 'ne-NP': 'ब्लक गरेको: ',
  },
  unblock: {
    'zh-CN': '解除', 'en-US': 'Unblock', 'ja-JP': '解除', 'vi-VN': 'Bỏ chặn',
    'zh-TW': '解除', 'ko-KR': '해제', 'ne-NP': 'ब्लक हटाउनुहोस्',
  },
})
