/*
 * Fetches one page of the score log and works out whether more follows, for paginators of
 * differing shape.
 */
import { post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { type PageFacts, withPage } from '@/app/http/withPage'
import { isRecord, numberOf, recordOf } from '@/lib/fields'
import { readScoreLogRow } from './scoreLogRow'

const PAGE_SIZE = 20

export async function fetchLogs(page: number) {
  const response = await post('/kobanest/user/scoreLog', { page, list_rows: PAGE_SIZE })
  // The paginator may stand in the envelope itself, or a level deeper.
  const result = withData(response, (data, body) => [recordOf(data).data].find(isRecord) ?? data ?? body)
  const { per_page, current_page } = recordOf(result.ok && result.data)
  // Where a last page is told, it decides, even after a short page. Otherwise a page with fewer
  // rows than the limit ends the list.
  const endsAt = ({ short, lastPage }: PageFacts) => (lastPage ? (numberOf(current_page) || page) >= lastPage : short)
  return withPage(result, { page, limit: numberOf(per_page) || PAGE_SIZE, endsAt }, readScoreLogRow)
}
