import { sample } from '../../world'
import { sampleUserIds } from '../account/users'

export interface SampleRefund {
  id: number
  user_id: number
  refund_no: string
  order_id: number
}

/** An order notice of the first sample user names 50001. */
export const refunds = sample((): SampleRefund[] => [
  { id: 50_001, user_id: sampleUserIds.get('linh') ?? 0, refund_no: 'R202612211050001', order_id: 30_001 },
])
