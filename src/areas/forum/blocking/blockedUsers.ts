import { firstText, type Id, idOf, isRecord, recordOf } from '@/lib/fields'

export interface BlockedUserItem {
  /** Of the blocked user. Empty when the server sent none: such a row can only be read. */
  id: Id
  nickname: string
  avatar: string
  bio: string
  /** A date text, or a time stamp. */
  blockedAt: string
}

export function readBlockedUser(item: unknown): BlockedUserItem {
  const row = recordOf(item)
  const user = recordOf([row.user, row.target_user, row.targetUser, row.blocked_user, row.blockedUser].find(isRecord))
  return {
    // The row's own `id` is usually that of the relation, so it comes last.
    id: idOf(row.blocked_user_id, row.blockedUserId, user.id, row.target_user_id, row.user_id, row.id),
    nickname: firstText(user.nickname, user.name, row.nickname, row.name),
    avatar: firstText(user.avatar, row.avatar),
    bio: firstText(user.bio, row.bio),
    blockedAt: firstText(row.createtime_text, row.created_at, row.createtime, row.blocked_at, row.create_time),
  }
}
