import { idOf } from '@/lib/fields'
import { getManagedCategoryIds, resolveManagementAccess } from '@/stores/managementAccess'
import type { ForumBoard } from './forumBoard'

/** Whether the board's settings are offered to a user: `canManageCategory(useUserStore(), board)`. A guest has id 0. */
export function canManageCategory(user: { id: unknown }, board: Pick<ForumBoard, 'id' | 'moderators'>): boolean {
  const userId = idOf(user.id)
  if (!userId || !board.id) return false
  const { isSuperAdmin, isModerator } = resolveManagementAccess(user)
  return (
    isSuperAdmin ||
    board.moderators.some(({ id }) => id === userId) ||
    (isModerator && getManagedCategoryIds(user).includes(board.id))
  )
}
