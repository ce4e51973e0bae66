// What a reader may do with a post. The server has the last word; these rules decide what is offered.

import { type Id, idOf } from '@/lib/fields'
import { getManagedCategoryIds, resolveManagementAccess } from '@/stores/managementAccess'
import type { UserState } from '@/stores/records'
import { type ForumPostDetails, isMutualResolved } from './postDetails'

/** A guest has id 0. */
export type Reader = Pick<UserState, 'id' | 'group_id' | 'managed_categories' | 'moderator_categories'>

export const isSelfUser = (reader: Reader, userId: Id): boolean => !!userId && idOf(reader.id) === userId

export function postRights(post: ForumPostDetails, reader: Reader) {
  const { isModerator, isSuperAdmin } = resolveManagementAccess(reader)
  const moderatesBoard = isModerator && getManagedCategoryIds(reader).includes(post.categoryId)
  const canShowManagementEntry = post.canManage ?? (isSuperAdmin || moderatesBoard)
  const isPostOwner = post.isOwner || isSelfUser(reader, post.userId)
  const isSurveyPostOwner = isSelfUser(reader, post.organizerId)
  const canSettle = isSurveyPostOwner || canShowManagementEntry
  return {
    canShowManagementEntry,
    /** May delete it. */
    isPostOwner,
    /** The name that the reader has written it under, where a comment can carry one, too. */
    ownAlias: isPostOwner && post.isNaisho && post.isAnonymous ? post.username : '',
    /** Runs its survey, activity or poll. The server's owner flag plays no part in this. */
    isSurveyPostOwner,
    canEditPost: post.canEdit && !post.isLocked,
    /** Directly, or by choosing a best answer. */
    canMarkMutualResolved: canSettle && post.postType === 'mutual' && !isMutualResolved(post),
    canManageListingStatus: canSettle,
    canDmPostAuthor: !!post.authorId && !isSelfUser(reader, post.authorId),
  }
}

export type PostRights = ReturnType<typeof postRights>
