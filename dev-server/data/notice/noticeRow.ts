// A notice as the back-end writes it.

import { noticeKindOf, type UserNoticeKind } from '../../../src/areas/notice/notices/noticeKinds'
import type { WireNotice } from '../../../src/areas/notice/notices/wire'
import { SUPPORTED_LANGS, type Translations } from '../../../src/i18n/languages'
import { inLanguage, type Words } from '../../routes'
import type { World } from '../../world'
import { userOf } from '../account/users'
import { postOf } from '../forum/posts'
import { personRow } from '../forum/rows'
import { type NoticeModule, ORDER_MODULES, type SampleNotice } from './noticeKinds'

/**
 * Pairs sentences with languages by position alone, so each row must keep the order of
 * SUPPORTED_LANGS; two entries swapped would show up in each other's language.
 */
const words = (row: Translations) => Object.fromEntries(SUPPORTED_LANGS.map((lang, i) => [lang, row[i]])) as Words

// biome-ignore format: one sentence a line
const follows = words(['关注了你', 'Started following you', 'あなたをフォローしました', 'Đã theo dõi bạn', '追蹤了你', '회원님을 팔로우했습니다', 'तपाईंलाई फलो गर्नुभयो'])

// biome-ignore format: one sentence a line
const sentences: Record<UserNoticeKind, Words> & Partial<Record<NoticeModule, Words>> = {
  bbs_post_like: words(['赞了你的帖子', 'Liked your post', '投稿にいいねしました', 'Đã thích bài viết của bạn', '對你的貼文按讚', '회원님의 글을 좋아합니다', 'तपाईंको पोस्ट मन पराउनुभयो']),
  bbs_comment_like: words(['赞了你的评论', 'Liked your comment', 'コメントにいいねしました', 'Đã thích bình luận của bạn', '對你的留言按讚', '회원님의 댓글을 좋아합니다', 'तपाईंको कमेन्ट मन पराउनुभयो']),
  bbs_comment: words(['评论了', 'Commented', 'コメントしました', 'Đã bình luận', '留言了', '댓글을 남겼습니다', 'कमेन्ट गर्नुभयो']),
  bbs_mention: words(['提到了你', 'Mentioned you', 'あなたをメンションしました', 'Đã nhắc đến bạn', '提到了你', '회원님을 언급했습니다', 'तपाईंलाई उल्लेख गर्नुभयो']),
  bbs_follow: follows,
  find_follow: follows,
}

/**
 * Group orders and both kinds of refund count as orders too; a coupon, for example, is a 'notice'.
 */
export const typeOf = ({ modules }: SampleNotice) => (ORDER_MODULES.includes(modules) ? 'order' : 'notice')

/**
 * The first rule that fits decides: a given address, then follows, then the post, then the order
 * or refund.
 */
function urlOf({ modules, url, postId, objectId }: SampleNotice): string {
  // Compared with undefined, so an empty string is kept and means no page at all.
  if (url !== undefined) return url
  // Fits bbs_follow as well as find_follow.
  if (modules.endsWith('follow')) return '/pages/forum/follow?tab=follower'
  // The post page's former route.
  if (postId) return `/pages/bbs/post/detail?id=${postId}`
  if (!objectId) return ''
  // Whatever is neither an order nor a group order lands on the refund page, which both kinds of
  // refund share: refund 50001 becomes /pages/user/refund/details?id=50001.
  const page = modules === 'order' ? 'user/order' : modules === 'groupsorder' ? 'apps/groups/order' : 'user/refund'
  return `/pages/${page}/details?id=${objectId}`
}

/**
 * The title is the notice's own or else the module's sentence. The content, unless given, joins
 * sentence and quote: a comment "Hi" reads "Commented: Hi" in English, and a follow, having no
 * quote, is the bare sentence without a colon.
 */
export function noticeRow(world: World, notice: SampleNotice, lang: string): WireNotice {
  const { id, modules, alias, postId, createtime } = notice
  // With an alias the sender is not even looked up, so neither the nickname nor from_user can give
  // away who it is; come and name then hold the alias.
  const sender = notice.from && !alias ? userOf(world, notice.from) : undefined
  // Modules without a sentence yield an empty text, which is dropped when the content is joined.
  const sentence = inLanguage(sentences[modules] ?? '', lang)
  // An empty quote is not replaced by the post's title, only an absent one is.
  const quote = notice.quote ?? (postId && postOf(world, postId)?.title)
  return {
    id,
    type: typeOf(notice),
    modules,
    modules_id: notice.objectId ?? postId ?? 0,
    post_id: postId,
    comment_id: notice.commentId,
    title: inLanguage(notice.title ?? sentence, lang),
    content: inLanguage(notice.content ?? [sentence, quote].filter(Boolean).join(': '), lang),
    come: notice.come ?? alias ?? sender?.nickname ?? '',
    name: alias,
    from_user: sender && personRow(sender),
    is_platform_notice: noticeKindOf(modules)?.sender === 'platform' ? 1 : 0,
    image: notice.image ?? '',
    url: urlOf(notice),
    is_read: notice.read ? 1 : 0,
    createtime,
  }
}
