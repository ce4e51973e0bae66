// What waits for the caller's decision.
import { posts, type SamplePost } from '../forum/posts'
import type { StaffCall } from './rights'

export const waitingPosts = ({ world, reaches }: StaffCall): SamplePost[] =>
  posts(world).filter(({ pendingAudit, board }) => pendingAudit && reaches(board))
