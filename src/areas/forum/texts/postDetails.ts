import { defineTexts } from '@/i18n/defineTexts'

/** The page of a post. */
export default defineTexts('postDetails', {
  postTitle: {
    'zh-CN': '帖子详情', 'en-US': 'Post', 'ja-JP': '投稿の詳細', 'vi-VN': 'Chi tiết bài viết',
    'zh-TW': '貼文詳情', 'ko-KR': '게시글', 'ne-NP': 'पोस्टको विवरण',
  },
  postMissing: {
    'zh-CN': '找不到这篇帖子', 'en-US': 'This post could not be found', 'ja-JP': 'この投稿は見つかりません', 'vi-VN': 'Không tìm thấy bài viết này',
    'zh-TW': '找不到這則貼文', 'ko-KR': '글을 찾을 수 없습니다', 'ne-NP': 'यो पोस्ट भेटिएन',
  },
})
