import { fetchModeratorPage, postAsModerator } from '@/areas/admin/api'
import { wireId } from '@/lib/fields'
import { type RestrictionKind, type RestrictionRow, readRestriction } from './restriction'

export const fetchRestrictions = (page: number, kind: RestrictionKind) =>
  fetchModeratorPage('/bbs/moderator/restrictList', { action: kind, page }, (row) => readRestriction(row, kind))

export const liftRestriction = ({ kind, userId, boardId }: RestrictionRow) =>
  postAsModerator(kind === 'mute' ? '/bbs/moderator/unmuteUser' : '/bbs/moderator/unblockUser', {
    user_ids: [wireId(userId)],
    category_ids: boardId ? [wireId(boardId)] : [],
    reason: '',
  })
