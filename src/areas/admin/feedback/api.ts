import { getAsAdmin, postAsAdmin, withAdminPage } from '@/areas/admin/api'
import { listPageSize } from '@/areas/admin/foundPage'
import { type Id, wireId } from '@/lib/fields'
import { readManagedFeedback, readRewardMax } from './managedFeedback'

export type FeedbackStatus = 'pending' | 'processed'

export interface FeedbackAnswer {
  receipt: string
  reward: number
}

export async function fetchManagementFeedbackList(page: number, status: FeedbackStatus) {
  const result = await getAsAdmin('/bbs/admin/feedbackList', { status, page, limit: listPageSize })
  const found = withAdminPage(result, page, readManagedFeedback)
  return found.ok ? { ...found, rewardMax: readRewardMax(found.body) } : found
}

export const submitFeedbackProcess = (id: Id, { receipt, reward }: FeedbackAnswer) =>
  postAsAdmin('/bbs/admin/processFeedback', { feedback_id: wireId(id), receipt, reward_score: reward })
