import { defineTexts } from '@/i18n/defineTexts'

export default defineTexts('commentPanel', {
  commentInstead: {
    'zh-CN': '不回复，改为评论', 'en-US': 'Comment instead of replying', 'ja-JP': '返信をやめてコメントする', 'vi-VN': 'Bình luận thay vì trả lời',
    'zh-TW': '不回覆，改為留言', 'ko-KR': '답글 대신 댓글 쓰기', 'ne-NP': 'जवाफको सट्टा कमेन्ट गर्नुहोस्',
  },
})
