// What a report's card says of its reason and its target.

import decisions from '@/areas/admin/texts/decisions'
import texts from '@/areas/admin/texts/reports'
import workbenchTexts from '@/areas/admin/texts/workbenchReports'
import { getDefaultReasonOptions } from '@/areas/reports/reportReasons'
import formTexts from '@/areas/reports/texts/feedbackPage'
import { colon } from '@/i18n/punctuation'
import { useText } from '@/i18n/useText'
import type { Desk, ReportRecord } from './report'

const t = useText(texts)
const tWorkbench = useText(workbenchTexts)
const tDecisions = useText(decisions)

export const STATUS_LABELS = {
  pending: 'reportTabPending',
  processed: 'reportTabProcessed',
  rejected: 'reportTabRejected',
} as const

const reasonMap = new Map<string, Parameters<typeof tWorkbench>[0]>([
  ['spam', 'reasonSpam'],
  ['violation', 'reasonViolation'],
  ['abuse', 'reasonAbuse'],
  ['adult', 'reasonAdult'],
  ['fake', 'reasonFake'],
  ['duplicate', 'reasonDuplicate'],
  ['scam', 'reasonScam'],
  ['housing', 'reasonHousing'],
  ['job', 'reasonJob'],
  ['privacy', 'reasonPrivacy'],
  ['copyright', 'reasonCopyright'],
  ['other', 'reasonOther'],
])

/** Older forms send these in place of a description. */
const BARE_OTHER = ['その他', 'Other', 'Khác']

/** The centre goes by the code and adds the reporter's words; the workbench goes by the key. */
export function getReportReasonText({ reasonCode, reasonKey, reasonText: text }: ReportRecord, desk: Desk): string {
  if (desk === 'workbench') {
    const key = reasonMap.get(reasonKey)
    return key ? tWorkbench(key) : text || reasonKey
  }
  const label = getDefaultReasonOptions(useText(formTexts)).find(({ code }) => code === reasonCode)?.label
  if (!label) return text || '--'
  const saysMore = text && text !== label && !BARE_OTHER.includes(text) && !reasonMap.has(text)
  return saysMore ? t('reasonWithText', { label, text }) : label
}

function targetTypeLabel(type: string, desk: Desk): string {
  if (type === 'post') return t('reportTargetPost')
  if (type === 'comment') return t('reportTargetComment')
  if (desk === 'centre') return t('reportTargetContent')
  return type === 'user' ? tDecisions('fallbackUser') : type
}

export const reportTargetTitle = ({ quoteTitle, targetType }: ReportRecord, desk: Desk): string =>
  quoteTitle || t('reportTargetTitle', { targetTypeText: targetTypeLabel(targetType, desk) })

export const targetMeta = ({ targetType, targetId, commentId, postId }: ReportRecord, desk: Desk): string =>
  [
    t('typeLabel') + targetTypeLabel(targetType, desk),
    targetId && `ID${colon()}${targetId}`,
    commentId && postId && t('postIdLabel') + postId,
  ]
    .filter(Boolean)
    .join(' | ')
