import { get } from '@/app/http/request'
import { withPage } from '@/app/http/withPage'
import { readFeedback } from './feedbackRecord'

export const fetchFeedbacks = async (page: number) =>
  withPage(await get('/kobanest/feedback/lists', { page }), { page, limit: 15, endsAt: 'lastPage' }, readFeedback)
