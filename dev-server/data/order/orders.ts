import { sample } from '../../world'
import { sampleUserIds } from '../account/users'

export interface SampleOrder {
  id: number
  user_id: number
  order_no: string
}

/** The order notices of the first sample user name 30001, and 29000, which must not exist. */
export const orders = sample((): SampleOrder[] => [
  { id: 30_001, user_id: sampleUserIds.get('linh') ?? 0, order_no: '202612200930001' },
])
