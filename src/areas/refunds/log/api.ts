/*
 * Loads the log of one refund and reads its entries into rows; a failed load gets the message that
 * the refund's pages show for it.
 */
import { get } from '@/app/http/request'
import { type Result, withData } from '@/app/http/results'
import { withLoadProblem } from '@/areas/refunds/loadProblem'
import { type Id, listOf } from '@/lib/fields'
import { type RefundLogRow, readRefundLogRow } from './refundLogRow'

export async function fetchRefundLog(id: Id): Promise<Result<RefundLogRow[]>> {
  const response = await get('/kobanest/refund/getRefundLog', { id }, { quiet: true })
  return withLoadProblem(withData(response, (data) => listOf(data).map(readRefundLogRow)))
}
