// Writing and editing a post.

import { listOf } from '../../../src/lib/fields'
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import type { SampleUser } from '../../data/account/users'
import { refuseRestricted } from '../../data/admin/restrictions'
import { completeTask } from '../../data/campaign/lottery'
import { areaOf, areasIn } from '../../data/forum/areas'
import { auditedBoards, type Board, boards } from '../../data/forum/boards'
import { engagementFrom } from '../../data/forum/engagement'
import { addPost, posts, type SamplePost } from '../../data/forum/posts'
import { requirePost } from '../../data/forum/rights'
import { storedMedia } from '../../data/forum/videos'
import { type Call, type Fields, number, Refusal, routes, signedIn, text } from '../../routes'

const incomplete = {
  'zh-CN': '请检查帖子的分类、标题和内容',
  'en-US': 'Check the board, title and text of your post',
  'ja-JP': '掲示板、タイトル、本文を確認してください',
  'vi-VN': 'Vui lòng kiểm tra bảng tin, tiêu đề và nội dung',
  'zh-TW': '請檢查貼文的看板、標題和內容',
  'ko-KR': '게시판, 제목, 내용을 확인해 주세요',
  'ne-NP': 'पोस्टको बोर्ड, शीर्षक र विवरण जाँच्नुहोस्',
}
const unverified = {
  'zh-CN': '该板块需要实名认证后才能发帖',
  'en-US': 'This board takes posts from verified users only',
  'ja-JP': 'この掲示板は本人確認済みのユーザーのみ投稿できます',
  'vi-VN': 'Chỉ người dùng đã xác minh mới được đăng trong bảng tin này',
  'zh-TW': '這個看板需要完成實名認證才能發文',
  'ko-KR': '본인 인증을 마친 사용자만 글을 쓸 수 있는 게시판입니다',
  'ne-NP': 'यो बोर्डमा प्रमाणित प्रयोगकर्ताले मात्र पोस्ट गर्न सक्छन्',
}
const notEditable = {
  'zh-CN': '无法编辑该帖子',
  'en-US': 'You can’t edit this post',
  'ja-JP': 'この投稿は編集できません',
  'vi-VN': 'Bạn không thể sửa bài viết này',
  'zh-TW': '無法編輯這則貼文',
  'ko-KR': '이 글은 수정할 수 없습니다',
  'ne-NP': 'तपाईं यो पोस्ट सम्पादन गर्न सक्नुहुन्न',
}

const POST_TYPES = ['post', 'survey', 'activity', 'poll', 'mutual']
/**
 * Only these types carry engagement data; for the others it is set to undefined.
 */
const ENGAGING = ['survey', 'activity', 'poll']
/**
 * The one board where a post keeps the display name its author chose.
 */
const SECRET_BOARD = 8
/**
 * Fields copied from the request into the details under their own names. `amount_min` fits; a bare
 * `amount_` does not.
 */
const LISTING_FIELD = /^(discover_schema_version|intent_code|sub_category_code|amount_.+)$/
/**
 * Copied on the `cars` board alone, so vehicle data sent to another board is dropped.
 */
const VEHICLE_FIELD = /^vehicle_/

/** The board of a post that may go there as it is. */
function acceptingBoard({ world, body, user }: Call & { user: SampleUser }, type: string): Board {
  const board = boards.find(({ id }) => id === number(body.category_id))
  const title = text(body.title).trim()
  // A poll needs two options and a survey one question. For an activity an empty start time fails,
  // while a request without that field passes.
  const complete =
    POST_TYPES.includes(type) &&
    (type !== 'poll' || listOf(body.poll_options).length >= 2) &&
    (type !== 'survey' || listOf(body.questions).length >= 1) &&
    // The first-generation page sends no dates at all.
    (type !== 'activity' || text(body.event_start_at) || !('event_start_at' in body))
  // All these faults share one message. The title is measured without the spaces around it, the
  // content with them.
  if (!board || !complete || !title || title.length > 250 || text(body.content).length > 5000)
    throw new Refusal(incomplete, { status: 0 })
  // Comes after the form check, so an incomplete post is reported as such even for a restricted
  // user.
  refuseRestricted(world, user, board)
  if (board.require_realname && !user.is_verified)
    throw new Refusal(unverified, { status: 0, data: { need_realname: 1 } })
  return board
}

function placeOf({ area_id, city_area_id, city_name }: Fields) {
  // The city is looked for only within the given area, by its id or else by its exact name.
  const city = areasIn(area_id).find(({ id, name }) => id === number(city_area_id) || name === city_name)
  // An unknown city falls back to the area itself; without an area the post has no place.
  return text(area_id) ? (city ?? areaOf(area_id)) : undefined
}

/** All that the author sets, but for the media. */
function written(body: Fields, board: Board, type: string, before?: SamplePost) {
  // Decides by name which request fields are kept; the rest of the request does not reach the
  // details.
  const kept = ([name]: [string, unknown]) =>
    LISTING_FIELD.test(name) || (board.code === 'cars' && VEHICLE_FIELD.test(name))
  // A plain post gets no state unless it comes as a listing, which `discover_schema_version`
  // shows. On an edit the earlier state is carried over, so a finished poll stays finished.
  const hasState = type !== 'post' || 'discover_schema_version' in body
  // The details are built whole and replace the old ones on an edit; a listing field that is not
  // sent again is gone.
  return {
    board,
    area: placeOf(body),
    title: text(body.title).trim(),
    content: text(body.content),
    tags: listOf(body.tags).map(text),
    alias: board.id === SECRET_BOARD ? text(body.display_name_override) : '',
    engagement: ENGAGING.includes(type) ? engagementFrom(body, before?.engagement) : undefined,
    details: {
      post_type: type,
      ...(hasState && { biz_status: before?.details.biz_status ?? 'ongoing' }),
      goods_id: number(body.goods_id),
      groups_goods_id: number(body.groups_goods_id),
      ...Object.fromEntries(Object.entries(body).filter(kept)),
    },
  }
}

export default routes({
  'POST /bbs/post/submit': signedIn((call) => {
    const { world, user, body } = call
    const type = text(body.post_type)
    const board = acceptingBoard(call, type)
    const fields = written(body, board, type)
    const twin = posts(world).find(({ userId, title }) => userId === user.id && title === fields.title)
    // The same title from the same author has to wait a minute. If the earlier post is 20 seconds
    // old, 40 remain and the post is refused; from 60 seconds on the value is 0 or less and it
    // passes.
    const retry_after = twin ? twin.createtime + 60 - nowInSeconds() : 0
    if (retry_after > 0)
      throw new Refusal('duplicate', { data: { anti_spam: true, reason: 'duplicate_content', retry_after } })
    // Refuses a bad video before there is a post.
    storedMedia(world, user, body.media)
    completeTask(world, user, 'post')
    // Posts on an audited board start out waiting for review, which hides them from everyone
    // else's lists.
    const post = addPost(world, { ...fields, userId: user.id, pendingAudit: auditedBoards(world).has(board) })
    // The media is stored again with the id of the post, which exists only now.
    post.media = storedMedia(world, user, body.media, post.id)
    return { post_id: post.id, pending_audit: post.pendingAudit ? 1 : 0 }
  }),

  'POST /bbs/post/updateOwn': signedIn((call) => {
    const { world, user, body } = call
    const post = requirePost(call)
    if (post.userId !== user.id || post.locked) throw new Refusal(notEditable, { status: 0 })
    // Taken from the stored post and not from the request, so an edit cannot turn one type into
    // another.
    const type = text(post.details.post_type)
    const board = acceptingBoard(call, type)
    // Everything that can refuse runs while this object is built, so a bad video leaves the post
    // as it was. Staying on the board keeps the review state; a move decides it anew by the new
    // board. Old translations no longer fit the text and are emptied.
    const changes = {
      ...written(body, board, type, post),
      media: storedMedia(world, user, body.media, post.id),
      pendingAudit: board === post.board ? post.pendingAudit : auditedBoards(world).has(board),
      translations: {},
      updatetime: nowInSeconds(),
    }
    Object.assign(post, changes)
    return { post_id: post.id, pending_audit: post.pendingAudit ? 1 : 0 }
  }),
})
