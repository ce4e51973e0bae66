// Which management entries a user is shown. The server checks every management call again.

import { firstOf, flagOf, type Id, idOf, isRecord, listOf, numberOf, recordOf } from '@/lib/fields'
import { USER_GROUP_ID } from '@/stores/userGroups'

export interface ManagementAccess {
  /** 0 when the record names none. */
  groupId: number
  isNormal: boolean
  isModerator: boolean
  isSuperAdmin: boolean
  hasModeratorScope: boolean
  canEnterModeratorWorkbench: boolean
  canEnterSuperAdminCenter: boolean
}

function resolveUserGroupId(user?: unknown): number {
  const { group_id, userinfo, raw } = recordOf(user)
  return numberOf(firstOf(group_id, recordOf(userinfo).group_id, recordOf(raw).group_id))
}

/** Whether a moderator has any board to look after. */
function resolveModeratorScope(user?: unknown): boolean {
  const { has_moderator_scope, moderator_categories, managed_categories } = recordOf(user)
  return flagOf(has_moderator_scope) || [moderator_categories, managed_categories].some((list) => listOf(list).length)
}

/** The boards that a moderator looks after. They are listed as ids or as records, under any of these names. */
export function getManagedCategoryIds(user?: unknown): Id[] {
  const record = recordOf(user)
  const lists = [record, recordOf(record.userinfo), recordOf(record.raw)].flatMap((holder) => [
    holder.moderator_categories,
    holder.managed_categories,
  ])
  const ids = [...lists, record.manage_categories, record.category_ids, record.moderator_category_ids]
    .flatMap(listOf)
    .map((board) => (isRecord(board) ? idOf(board.id, board.category_id) : idOf(board)))
  return [...new Set(ids.filter(Boolean))]
}

/** For the signed-in user: `resolveManagementAccess(useUserStore())`. */
export function resolveManagementAccess(user?: unknown): ManagementAccess {
  const groupId = resolveUserGroupId(user)
  const isModerator = groupId === USER_GROUP_ID.MODERATOR
  const isSuperAdmin = groupId === USER_GROUP_ID.SUPER_ADMIN
  const hasModeratorScope = isModerator && resolveModeratorScope(user)
  return {
    groupId,
    isNormal: groupId === USER_GROUP_ID.NORMAL,
    isModerator,
    isSuperAdmin,
    hasModeratorScope,
    canEnterModeratorWorkbench: hasModeratorScope,
    canEnterSuperAdminCenter: isSuperAdmin,
  }
}
