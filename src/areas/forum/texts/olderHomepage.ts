import { defineTexts } from '@/i18n/defineTexts'

/** What only the first-generation homepage says. */
export default defineTexts('forumPage', {
  noPostsYet: {
    'zh-CN': '还没有帖子', 'en-US': 'No posts yet', 'ja-JP': 'まだ投稿はありません', 'vi-VN': 'Chưa có bài viết nào',
    'zh-TW': '還沒有貼文', 'ko-KR': '아직 글이 없습니다', 'ne-NP': 'अहिलेसम्म पोस्ट छैन',
  },
  noPostsYetDesc: {
    'zh-CN': '帖子公开后会显示在这里。', 'en-US': 'Posts appear on this page once they are published.', 'ja-JP': '投稿が公開されると、このページに表示されます。', 'vi-VN': 'Bài viết sẽ hiện ở trang này sau khi được đăng.',
    'zh-TW': '貼文公開後會顯示在這裡。', 'ko-KR': '글이 공개되면 이 페이지에 표시됩니다.', 'ne-NP': 'पोस्ट प्रकाशित भएपछि यो पेजमा देखिन्छन्।',
  },
  noLikedPostsDesc: {
    'zh-CN': '给感兴趣的帖子点赞后，可以在这里查看。', 'en-US': 'Like a post, and you will find it here.', 'ja-JP': '気になる投稿にいいねすると、ここで確認できます。', 'vi-VN': 'Hãy thích một bài viết để xem lại ở đây.',
    'zh-TW': '對感興趣的貼文按讚後，可以在這裡查看。', 'ko-KR': '마음에 드는 글에 좋아요를 누르면 여기에서 볼 수 있습니다.', 'ne-NP': 'मन परेको पोस्ट लाइक गरेपछि यहाँ हेर्न सकिन्छ।',
  },
})
