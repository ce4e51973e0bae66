import { defineTexts } from '@/i18n/defineTexts'

/** The homepage of a user. */
export default defineTexts('forumPage', {
  personalHome: {
    'zh-CN': '个人主页', 'en-US': 'Profile', 'ja-JP': 'プロフィール', 'vi-VN': 'Trang cá nhân',
    'zh-TW': '個人主頁', 'ko-KR': '프로필', 'ne-NP': 'प्रोफाइल',
  },
  noBio: {
    'zh-CN': '这位用户还没有写简介', 'en-US': 'No introduction yet', 'ja-JP': 'このユーザーには自己紹介がありません', 'vi-VN': 'Người dùng này chưa viết giới thiệu',
    'zh-TW': '這位使用者還沒有寫簡介', 'ko-KR': '아직 자기소개가 없습니다', 'ne-NP': 'यो प्रयोगकर्ताले परिचय लेख्नुभएको छैन',
  },
  postsLabel: {
    'zh-CN': '帖子', 'en-US': 'Posts', 'ja-JP': '投稿', 'vi-VN': 'Bài viết',
    'zh-TW': '貼文', 'ko-KR': '게시글', 'ne-NP': 'पोस्ट',
  },
  fansTitle: {
    'zh-CN': '粉丝', 'en-US': 'Followers', 'ja-JP': 'フォロワー', 'vi-VN': 'Người theo dõi',
    'zh-TW': '粉絲', 'ko-KR': '팔로워', 'ne-NP': 'फलोअर',
  },
  followTitle: {
    'zh-CN': '关注', 'en-US': 'Following', 'ja-JP': 'フォロー', 'vi-VN': 'Đang theo dõi',
    'zh-TW': '追蹤中', 'ko-KR': '팔로잉', 'ne-NP': 'फलो गरेका',
  },
  editProfile: {
    'zh-CN': '编辑资料', 'en-US': 'Edit profile', 'ja-JP': 'プロフィールを編集', 'vi-VN': 'Sửa hồ sơ',
    'zh-TW': '編輯個人資料', 'ko-KR': '프로필 수정', 'ne-NP': 'प्रोफाइल सम्पादन गर्नुहोस्',
  },
  follow: {
    'zh-CN': '关注', 'en-US': 'Follow', 'ja-JP': 'フォロー', 'vi-VN': 'Theo dõi',
    'zh-TW': '追蹤', 'ko-KR': '팔로우', 'ne-NP': 'फलो गर्नुहोस्',
  },
  followed: {
    'zh-CN': '已关注', 'en-US': 'Following', 'ja-JP': 'フォロー中', 'vi-VN': 'Đang theo dõi',
    'zh-TW': '追蹤中', 'ko-KR': '팔로잉', 'ne-NP': 'फलो गर्दै',
  },
  privateChat: {
    'zh-CN': '私聊', 'en-US': 'Message', 'ja-JP': 'メッセージ', 'vi-VN': 'Nhắn tin',
    'zh-TW': '私訊', 'ko-KR': '메시지', 'ne-NP': 'सन्देश',
  },
  blockUser: {
    'zh-CN': '屏蔽用户', 'en-US': 'Block user', 'ja-JP': 'ユーザーをブロック', 'vi-VN': 'Chặn người dùng',
    'zh-TW': '封鎖使用者', 'ko-KR': '사용자 차단', 'ne-NP': 'प्रयोगकर्तालाई ब्लक गर्नुहोस्',
  },
  unblockUser: {
    'zh-CN': '取消屏蔽', 'en-US': 'Unblock', 'ja-JP': 'ブロック解除', 'vi-VN': 'Bỏ chặn',
    'zh-TW': '解除封鎖', 'ko-KR': '차단 해제', 'ne-NP': 'ब्लक हटाउनुहोस्',
  },
  unfollowAuthor: {
    'zh-CN': '取消关注这位作者', 'en-US': 'Unfollow this author?', 'ja-JP': 'この作者のフォローを解除', 'vi-VN': 'Bỏ theo dõi tác giả này?',
    'zh-TW': '取消追蹤這位作者', 'ko-KR': '이 작성자를 언팔로우할까요?', 'ne-NP': 'यो लेखकको फलो हटाउने?',
  },
  unfollow: {
    'zh-CN': '取消关注', 'en-US': 'Unfollow', 'ja-JP': '解除する', 'vi-VN': 'Bỏ theo dõi',
    'zh-TW': '取消追蹤', 'ko-KR': '언팔로우', 'ne-NP': 'फलो हटाउनुहोस्',
  },
  blockConfirmTitle: {
    'zh-CN': '屏蔽用户', 'en-US': 'Block this user?', 'ja-JP': 'ユーザーをブロック', 'vi-VN': 'Chặn người dùng này?',
    'zh-TW': '封鎖使用者', 'ko-KR': '사용자 차단', 'ne-NP': 'प्रयोगकर्तालाई ब्लक गर्ने?',
  },
  blockConfirmContent: {
    'zh-CN': '确定要屏蔽“{name}”吗？屏蔽后你们将无法正常互动。', 'en-US': 'Block “{name}”? You will no longer be able to interact with each other.', 'ja-JP': '「{name}」をブロックしますか？ブロック後は通常どおり交流できなくなります。', 'vi-VN': 'Chặn “{name}”? Sau khi chặn, hai bạn sẽ không thể tương tác như bình thường.',
    'zh-TW': '確定要封鎖「{name}」嗎？封鎖後你們將無法正常互動。', 'ko-KR': '‘{name}’ 님을 차단할까요? 차단하면 평소처럼 교류할 수 없습니다.', 'ne-NP': '“{name}” लाई ब्लक गर्ने? त्यसपछि एकअर्कासँग कुराकानी गर्न मिल्दैन।',
  },
  unblockConfirmTitle: {
    'zh-CN': '取消屏蔽', 'en-US': 'Unblock this user?', 'ja-JP': 'ブロック解除', 'vi-VN': 'Bỏ chặn người dùng này?',
    'zh-TW': '解除封鎖', 'ko-KR': '차단 해제', 'ne-NP': 'ब्लक हटाउने?',
  },
  unblockConfirmContent: {
    'zh-CN': '确定要取消屏蔽“{name}”吗？', 'en-US': 'Unblock “{name}”?', 'ja-JP': '「{name}」のブロックを解除しますか？', 'vi-VN': 'Bỏ chặn “{name}”?',
    'zh-TW': '確定要解除封鎖「{name}」嗎？', 'ko-KR': '‘{name}’ 님의 차단을 해제할까요?', 'ne-NP': '“{name}” को ब्लक हटाउने?',
  },
  followSuccess: {
    'zh-CN': '已关注', 'en-US': 'You now follow this user', 'ja-JP': 'フォローしました', 'vi-VN': 'Đã theo dõi',
    'zh-TW': '已追蹤', 'ko-KR': '팔로우했습니다', 'ne-NP': 'फलो गरियो',
  },
  unfollowed: {
    'zh-CN': '已取消关注', 'en-US': 'You no longer follow this user', 'ja-JP': 'フォローを解除しました', 'vi-VN': 'Đã bỏ theo dõi',
    'zh-TW': '已取消追蹤', 'ko-KR': '팔로우를 취소했습니다', 'ne-NP': 'फलो हटाइयो',
  },
  blockSuccess: {
    'zh-CN': '已屏蔽该用户', 'en-US': 'User blocked', 'ja-JP': 'このユーザーをブロックしました', 'vi-VN': 'Đã chặn người dùng này',
    'zh-TW': '已封鎖該使用者', 'ko-KR': '사용자를 차단했습니다', 'ne-NP': 'प्रयोगकर्तालाई ब्लक गरियो',
  },
  unblockSuccess: {
    'zh-CN': '已取消屏蔽', 'en-US': 'User unblocked', 'ja-JP': 'ブロックを解除しました', 'vi-VN': 'Đã bỏ chặn',
    'zh-TW': '已解除封鎖', 'ko-KR': '차단을 해제했습니다', 'ne-NP': 'ब्लक हटाइयो',
  },
  blockFailed: {
    'zh-CN': '屏蔽失败', 'en-US': 'Couldn’t block this user', 'ja-JP': 'ブロックに失敗しました', 'vi-VN': 'Không chặn được',
    'zh-TW': '封鎖失敗', 'ko-KR': '차단하지 못했습니다', 'ne-NP': 'ब्लक गर्न सकिएन',
  },
  unblockFailed: {
    'zh-CN': '取消屏蔽失败', 'en-US': 'Couldn’t unblock this user', 'ja-JP': 'ブロック解除に失敗しました', 'vi-VN': 'Không bỏ chặn được',
    'zh-TW': '解除封鎖失敗', 'ko-KR': '차단을 해제하지 못했습니다', 'ne-NP': 'ब्लक हटाउन सकिएन',
  },
  loadFailedRetry: {
    'zh-CN': '加载失败，请重试', 'en-US': 'Couldn’t load. Please try again', 'ja-JP': '読み込みに失敗しました。もう一度お試しください', 'vi-VN': 'Không tải được. Vui lòng thử lại',
    'zh-TW': '載入失敗，請重試', 'ko-KR': '불러오지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'लोड हुन सकेन। फेरि प्रयास गर्नुहोस्',
  },
  followFailed: {
    'zh-CN': '操作失败，请重试', 'en-US': 'That didn’t work. Please try again', 'ja-JP': '操作に失敗しました', 'vi-VN': 'Không thực hiện được. Vui lòng thử lại',
    'zh-TW': '操作失敗，請重試', 'ko-KR': '처리하지 못했습니다. 다시 시도해 주세요', 'ne-NP': 'काम हुन सकेन। फेरि प्रयास गर्नुहोस्',
  },
})
