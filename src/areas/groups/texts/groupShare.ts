import { defineTexts } from '@/i18n/defineTexts'

/** For the team page and the guide of a paid order. */
export default defineTexts('groupPage', {
  groupLabel: {
    'zh-CN': '拼团', 'en-US': 'Group deal', 'ja-JP': '共同購入', 'vi-VN': 'Mua chung',
    'zh-TW': '團購', 'ko-KR': '공동구매', 'ne-NP': 'समूह खरिद',
  },
  inviteFriendsGroup: {
    'zh-CN': '邀请好友', 'en-US': 'Invite friends', 'ja-JP': '友だちを招待', 'vi-VN': 'Mời bạn bè',
    'zh-TW': '邀請好友', 'ko-KR': '친구 초대', 'ne-NP': 'साथी बोलाउनुहोस्',
  },
  inviteShareTitle: {
    'zh-CN': '邀请好友拼团', 'en-US': 'Join my group deal', 'ja-JP': '一緒に共同購入しませんか', 'vi-VN': 'Mua chung với mình nhé',
    'zh-TW': '邀請好友團購', 'ko-KR': '공동구매에 함께해 주세요', 'ne-NP': 'मसँग समूहमा किन्नुहोस्',
  },
  shareLinkEmpty: {
    'zh-CN': '暂无可复制的链接', 'en-US': 'There is no link to copy', 'ja-JP': 'コピーできるリンクがありません', 'vi-VN': 'Không có liên kết để sao chép',
    'zh-TW': '目前沒有可複製的連結', 'ko-KR': '복사할 링크가 없습니다', 'ne-NP': 'कपी गर्ने लिङ्क छैन',
  },
})
