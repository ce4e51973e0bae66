import { withData } from '@/app/http/results'
import { fetchAdminPage, getAsAdmin } from '@/areas/admin/api'
import type { Id } from '@/lib/fields'
import { readAdminLog } from './logEntry'
import { readOperatorOptions } from './logOperators'
import type { LogRange } from './logRange'

/** An empty `operatorId` or `action` is all of them. */
export const fetchAdminLogs = (page: number, operatorId: Id, action: string, { startTime, endTime }: LogRange) =>
  fetchAdminPage(
    '/bbs/admin/adminLogList',
    { category_id: '', operator_id: operatorId, action, start_time: startTime, end_time: endTime, page },
    readAdminLog,
  )

export const fetchLogOperatorOptions = async () =>
  withData(await getAsAdmin('/bbs/admin/adminLogOperatorList'), (data, envelope) =>
    readOperatorOptions(data ?? envelope.res ?? envelope),
  )
