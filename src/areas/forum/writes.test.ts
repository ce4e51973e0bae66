/*
 * Checks what the forum's write functions send. Each row of the table holds a call, the expected
 * method and path, and the expected body, and `testWrites` takes the whole table. Ids go in as
 * strings; post, comment and category ids are expected as numbers, while the user ids of the
 * follow, find-user and block requests stay strings. Yes-or-no values leave as 1 or 0. For
 * `saveIntro` and `savePostAudit` the last argument picks the path, under `admin` when true and
 * under `Moderator` when false.
 */
import type { ForumPostDetails } from '@/areas/forum/details/postDetails'
import { testWrites } from '../../../tests/writes'
import { requestToggleBlock } from './blocking/api'
import { deleteComment, sendComment, toggleCommentLike } from './comments/api'
import { reportPostShare } from './details/api'
import { cancelActivity, endEngagement, manageRegistration, submitAnswers, vote } from './engagement/api'
import {
  chooseBestAnswer,
  deleteOwnPost,
  markResolved,
  moderatePost,
  savePostAudit,
  updateListingStatus,
} from './manage/api'
import { moderatorActions } from './manage/moderatorActions'
import { setFindUser, toggleFollow } from './people/api'
import { togglePostFavorite, togglePostLike } from './posts/api'
import { saveIntro } from './screens/introduction/api'

/**
 * The moderator actions send the opposite of the post's present state, so the flags are mixed to
 * show both directions: `isTop` false gives `is_top: 1`, `isLocked` true gives `is_lock: 0`, and
 * `showFeaturedTag` false gives `is_featured: 1`. Deleting sends the title "Old" along, so a
 * change of title here has to be repeated in that row. The cast lets these four fields pass as a
 * whole post.
 */
const post = { title: 'Old', isTop: false, isLocked: true, showFeaturedTag: false } as ForumPostDetails
/**
 * Becomes the body of the `sendComment` row: "7" and the mentioned "5" turn into numbers, the
 * images pass unchanged, and the alias travels as `display_name_override`. No comment is being
 * replied to, for which both reply ids are expected as 0. `newestBefore` has no counterpart in the
 * expected body.
 */
const comment = { postId: '7', content: 'Hi', mentionIds: ['5'], images: ['/a.jpg'], alias: '', newestBefore: 0 }

// biome-ignore format: a table
testWrites([
  [() => togglePostLike('7'), 'POST /bbs/post/like', { post_id: 7 }],
  [() => togglePostFavorite('7'), 'POST /favorite/toggle', { target_type: 'post', target_id: 7 }],
  [() => reportPostShare('7'), 'POST /bbs/post/share', { post_id: 7 }],
  [() => toggleFollow('9', true), 'POST /bbs/follow/toggle', { target_user_id: '9', follow: 1 }],
  [() => setFindUser('9', false), 'POST /kobanest/find/user/setFindUser', { id: '9', type: 'follow', follow: 0 }],
  [() => requestToggleBlock('9', false), 'POST /bbs/user_block/set', { target_user_id: '9', action: 'block' }],
  [() => requestToggleBlock('9', true), 'POST /bbs/user_block/set', { target_user_id: '9', action: 'unblock' }],

  [() => toggleCommentLike('3'), 'POST /bbs/comment/like', { comment_id: 3 }],
  [() => deleteComment('3'), 'POST /bbs/comment/deleteOwn', { comment_id: 3 }],
  [() => sendComment(comment), 'POST /bbs/comment/submit', {
    content: 'Hi', post_id: 7, reply_comment_id: 0, reply_target_comment_id: 0, mention_user_ids: [5],
    images: ['/a.jpg'], display_name_override: '',
  }],

  [() => submitAnswers('7', [{ question_id: 1, answer: ['a', 'b'] }]), 'POST /bbs/comment/answer', { post_id: 7, answers: [{ question_id: 1, answer: ['a', 'b'] }] }],
  [() => cancelActivity('7'), 'POST /bbs/post/cancelActivity', { post_id: 7 }],
  [() => endEngagement('7'), 'POST /bbs/post/end', { post_id: 7 }],
  [() => vote('7', [2, 3]), 'POST /bbs/post/vote', { post_id: 7, option_ids: [2, 3] }],
  [() => manageRegistration('7', 4, 'check_in'), 'POST /bbs/post/manageRegistration', { post_id: 7, registration_id: 4, action: 'check_in' }],

  [() => deleteOwnPost('7'), 'POST /bbs/post/deleteOwn', { post_id: 7 }],
  [() => markResolved('7'), 'POST /bbs/post/markResolved', { post_id: 7 }],
  [() => chooseBestAnswer('7', '3'), 'POST /bbs/post/setBestAnswer', { post_id: 7, comment_id: 3 }],
  [() => updateListingStatus('7', 'completed'), 'POST /bbs/post/updateListingStatus', { post_id: 7, status: 'completed' }],
  [() => moderatePost('7', moderatorActions.pin(post)), 'POST /bbs/post_manage/setTop', { post_id: 7, is_top: 1 }],
  [() => moderatePost('7', moderatorActions.lock(post)), 'POST /bbs/post_manage/setLock', { post_id: 7, is_lock: 0 }],
  [() => moderatePost('7', moderatorActions.featured(post)), 'POST /bbs/post_manage/setFeatured', { post_id: 7, is_featured: 1 }],
  [() => moderatePost('7', moderatorActions.move({ id: '2', name: '' })), 'POST /bbs/post_manage/moveCategory', { post_id: 7, category_id: 2 }],
  [() => moderatePost('7', moderatorActions.rename('New')), 'POST /bbs/post_manage/setTitle', { post_id: 7, title: 'New' }],
  [() => moderatePost('7', moderatorActions.delete(post)), 'POST /bbs/post_manage/delete', { post_id: 7, title: 'Old' }],

  [() => saveIntro('2', 'About', true), 'POST /bbs/admin/editCategoryIntro', { category_id: 2, intro: 'About' }],
  [() => saveIntro('2', 'About', false), 'POST /bbs/Moderator/editCategoryIntro', { category_id: 2, intro: 'About' }],
  [() => savePostAudit('2', true, true), 'POST /bbs/admin/batchCategoryPostAudit', { category_ids: [2], post_audit: 1 }],
  [() => savePostAudit('2', false, false), 'POST /bbs/Moderator/toggleCategoryPostAudit', { category_ids: [2], post_audit: 0 }],
])
