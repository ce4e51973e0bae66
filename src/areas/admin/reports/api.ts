import { fetchAdminPage, fetchModeratorPage, postAsAdmin, postAsModerator } from '@/areas/admin/api'
import { wireId } from '@/lib/fields'
import { type Desk, REPORT_STATUS, type ReportRecord, type ReportStatus, readReport } from './report'
import type { ReportAction } from './reportActions'

const ALL = -1

/** A report's own status decides in which of the centre's tabs it shows. */
export const fetchReportList = (page: number, status: ReportStatus | 'all') =>
  fetchAdminPage('/bbs/admin/reportList', { status: status === 'all' ? ALL : REPORT_STATUS[status], page }, (row) => {
    const report = readReport(row, 'centre')
    return status === 'all' || report.status === status ? report : undefined
  })

export const fetchOwnReportList = (page: number, status: ReportStatus) =>
  fetchModeratorPage(
    '/bbs/moderator/reportList',
    { status: REPORT_STATUS[status], page },
    (row): ReportRecord => ({ ...readReport(row, 'workbench'), status }),
    ['reports', 'reportList', 'report_list'],
  )

export interface Handling {
  report: ReportRecord
  action: ReportAction
}

export function submitHandleReport(desk: Desk, { report, action }: Handling, given: { reason: string; days?: number }) {
  const body = {
    report_id: wireId(report.id),
    action,
    remark: given.reason,
    ...(action === 'warn' && { warn_content: given.reason }),
    ...(given.days !== undefined && { duration: given.days }),
  }
  return desk === 'centre'
    ? postAsAdmin('/bbs/admin/handleReport', body)
    : postAsModerator('/bbs/moderator/handleReport', body)
}

/** Whether the post lists may still show what this action has removed. */
export const changesPostLists = ({ action }: Handling): boolean => action !== 'warn' && action !== 'reject'
