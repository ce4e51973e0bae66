// A post as its own page shows it. It stands apart from the lists' readers, which the first screen loads.

import { extractAuthorBlockState } from '@/areas/forum/blocking/blockRelations'
import {
  type Engagement,
  type ForumSurveyQuestion,
  normalizeEngagementType,
  readEngagement,
  readQuestions,
} from '@/areas/forum/engagement/engagement'
import type { WirePerson } from '@/areas/forum/people/wire'
import { canEditForumPost, isNaishoForumContent } from '@/areas/forum/posts/authorRules'
import { type ForumPost, readPost } from '@/areas/forum/posts/forumPost'
import { readTags } from '@/areas/forum/posts/postTags'
import { firstText, flagOf, type Id, idOf, isRecord, normalizeCounter, numberOf, recordOf, textOf } from '@/lib/fields'
import { formatYenAmount } from '@/lib/prices'
import { type Unread, wireOf } from '@/lib/wire'
import { USER_GROUP_ID } from '@/stores/userGroups'
import type { WireLinkedGoods, WirePostDetails } from './wire'

export interface LinkedProduct {
  id: Id
  type: 'goods' | 'groups'
  title: string
  image: string
  price: string
}

export interface ForumPostDetails extends ForumPost {
  /** "post", "survey", "poll", "activity" or "mutual" */
  postType: string
  /** In lower case: "ongoing", "finished", "resolved", "completed" … */
  bizStatus: string
  categoryId: Id
  /** On the secret-talk board, where a comment may carry an alias. */
  isNaisho: boolean
  tags: string[]
  linkedUrl: string
  product?: LinkedProduct
  shares: number
  /** The member whom the author row leads to; empty for an anonymous author. */
  authorId: Id
  isBlockedByMe: boolean
  /** Whose survey, poll or request for help it is. */
  organizerId: Id
  /** The server's word on the reader's rights; `canManage` is undefined where it says nothing. */
  isOwner: boolean
  canEdit: boolean
  canManage?: boolean
  isLocked: boolean
  /** Undefined where the server says nothing. */
  isTop?: boolean
  questions: ForumSurveyQuestion[]
  engagement: Engagement
}

function readProduct(row: Unread<WirePostDetails>): LinkedProduct | undefined {
  const found = [row.groups_goods, row.goods, row.product].find(isRecord)
  if (!found) return undefined
  const goods = wireOf<WireLinkedGoods>(found)
  const ownType = firstText(goods.type, goods.goods_type) || (numberOf(row.groups_goods_id) > 0 ? 'groups' : 'goods')
  return {
    id: idOf(goods.id, goods.goods_id, goods.product_id),
    type: found === row.groups_goods || (found !== row.goods && ownType === 'groups') ? 'groups' : 'goods',
    title: firstText(goods.title, goods.name),
    image: textOf(goods.image),
    price: formatYenAmount(goods.price),
  }
}

export function readPostDetails(item: unknown): ForumPostDetails {
  const post = readPost(item)
  const row = wireOf<WirePostDetails>(item)
  const user = wireOf<WirePerson>(row.user)
  const postType = normalizeEngagementType(row.post_type)
  const canManage = row.can_manage ?? row.is_manage ?? undefined
  const { comments_count, comment_count, reply_count, replies, comment_num, comments } = row
  return {
    ...post,
    isModerator: post.isModerator || (!post.isAnonymous && numberOf(user.group_id) === USER_GROUP_ID.MODERATOR),
    timeText: post.createtime ? '' : textOf(row.createtime_text),
    comments: normalizeCounter(comments_count, comment_count, reply_count, replies, comment_num, comments),
    postType,
    bizStatus: textOf(row.biz_status).toLowerCase(),
    categoryId: idOf(recordOf(row.category).id, row.category_id),
    isNaisho: isNaishoForumContent(row),
    tags: readTags(row.tags),
    linkedUrl: textOf(row.linked_url),
    product: readProduct(row),
    shares: normalizeCounter(row.shares),
    authorId: post.isAnonymous ? '' : idOf(user.id),
    isBlockedByMe: extractAuthorBlockState(row),
    organizerId: idOf(row.user_id, user.id),
    isOwner: flagOf(row.is_owner),
    // The lock is left out here, as a moderator can lift it while the page is open.
    canEdit: canEditForumPost({ ...row, is_lock: 0 }),
    canManage: canManage === undefined ? undefined : flagOf(canManage),
    isLocked: numberOf(row.is_lock) !== 0,
    isTop: row.top_time === undefined ? undefined : numberOf(row.top_time) !== 0,
    showFeaturedTag: numberOf(row.is_featured) !== 0,
    questions: ['survey', 'activity'].includes(postType) ? readQuestions(row.questions) : [],
    engagement: readEngagement(row),
  }
}

export const getPostDisplayTitle = (post: ForumPostDetails): string =>
  (post.showTranslated && post.translatedTitle) || post.title

export const getPostDisplayContent = (post: ForumPostDetails): string =>
  (post.showTranslated && post.translatedText) || post.content

export const getSurveyQuestionDisplayTitle = (post: ForumPostDetails, question: ForumSurveyQuestion): string =>
  (post.showTranslated && question.translatedTitle) || question.title

export const hasPostTranslation = ({ translatedTitle, translatedText, questions }: ForumPostDetails): boolean =>
  !!(translatedTitle || translatedText) || questions.some((question) => question.translatedTitle)

export const isMutualResolved = ({ bizStatus }: ForumPostDetails): boolean =>
  ['resolved', 'finished'].includes(bizStatus)
