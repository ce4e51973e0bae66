import { sample } from '../../world'
import { sampleUserIds } from '../account/users'

export interface SampleGroupOrder {
  id: number
  user_id: number
  order_no: string
}

/** An order notice of the first sample user names 40001. */
export const groupOrders = sample((): SampleGroupOrder[] => [
  { id: 40_001, user_id: sampleUserIds.get('linh') ?? 0, order_no: 'G202612181440001' },
])
