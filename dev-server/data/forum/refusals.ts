// What the back-end says of somebody or something that is not there, or no longer.

import type { Words } from '../../routes'

export const missingUser: Words = {
  'zh-CN': '用户不存在',
  'en-US': 'This user does not exist',
  'ja-JP': 'このユーザーは見つかりません',
  'vi-VN': 'Không tìm thấy người dùng này',
  'zh-TW': '找不到這位使用者',
  'ko-KR': '사용자를 찾을 수 없습니다',
  'ne-NP': 'यो प्रयोगकर्ता भेटिएन',
}

/**
 * `requirePost` throws this both for an id that has no post and for a post waiting for review that
 * the caller neither wrote nor manages, so the answer doesn't tell that a hidden post exists.
 */
export const missingPost: Words = {
  'zh-CN': '帖子不存在',
  'en-US': 'This post does not exist',
  'ja-JP': 'この投稿は見つかりません',
  'vi-VN': 'Không tìm thấy bài viết này',
  'zh-TW': '找不到這則貼文',
  'ko-KR': '글을 찾을 수 없습니다',
  'ne-NP': 'यो पोस्ट भेटिएन',
}

export const missingComment: Words = {
  'zh-CN': '评论不存在',
  'en-US': 'This comment does not exist',
  'ja-JP': 'このコメントは見つかりません',
  'vi-VN': 'Không tìm thấy bình luận này',
  'zh-TW': '找不到這則留言',
  'ko-KR': '댓글을 찾을 수 없습니다',
  'ne-NP': 'यो कमेन्ट भेटिएन',
}
