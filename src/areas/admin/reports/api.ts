import { fetchAdminPage, fetchModeratorPage, postAsAdmin, postAsModerator } from '@/areas/admin/api'
import { wireId } from '@/lib/fields'
import { readCentreReport } from './centreDesk'
import { REPORT_STATUS, type ReportRecord, type ReportStatus } from './report'
import type { ReportAction } from './reportDesk'
import { readWorkbenchReport } from './workbenchDesk'

const ALL = -1

/** A report's own status decides in which of the centre's tabs it shows. */
export const fetchReportList = (page: number, status: ReportStatus | 'all') =>
  fetchAdminPage('/bbs/admin/reportList', { status: status === 'all' ? ALL : REPORT_STATUS[status], page }, (row) => {
    const report = readCentreReport(row)
    return status === 'all' || report.status === status ? report : undefined
  })

export const fetchOwnReportList = (page: number, status: ReportStatus) =>
  fetchModeratorPage(
    '/bbs/moderator/reportList',
    { status: REPORT_STATUS[status], page },
    (row): ReportRecord => ({ ...readWorkbenchReport(row), status }),
    ['reports', 'reportList', 'report_list'],
  )

export interface Handling {
  report: ReportRecord
  action: ReportAction
}

interface Given {
  reason: string
  days?: number
}

const decisionFields = ({ report, action }: Handling, { reason, days }: Given) => ({
  report_id: wireId(report.id),
  action,
  remark: reason,
  ...(action === 'warn' && { warn_content: reason }),
  ...(days !== undefined && { duration: days }),
})

export const submitHandleReport = (handling: Handling, given: Given) =>
  postAsAdmin('/bbs/admin/handleReport', decisionFields(handling, given))

export const submitOwnHandleReport = (handling: Handling, given: Given) =>
  postAsModerator('/bbs/moderator/handleReport', decisionFields(handling, given))

/** Whether the post lists may still show what this action has removed. */
export const changesPostLists = ({ action }: Handling): boolean => action !== 'warn' && action !== 'reject'
