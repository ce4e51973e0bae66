// Reports are settled at two desks: the management centre and a moderator's workbench. What each reads, offers and says
// in its own way stands in its own file; here is what a desk must have, and what both share.

import { MANAGEMENT_REASON_TEMPLATES } from '@/areas/admin/reasonTemplates'
import texts from '@/areas/admin/texts/reports'
import workbenchTexts from '@/areas/admin/texts/workbenchReports'
import { colon } from '@/i18n/punctuation'
import { useText } from '@/i18n/useText'
import type { ReportRecord } from './report'

const t = useText(texts)
const tWorkbench = useText(workbenchTexts)

export const STATUS_LABELS = {
  pending: 'reportTabPending',
  processed: 'reportTabProcessed',
  rejected: 'reportTabRejected',
} as const

/** Empty for what is neither a post nor a comment. */
export const targetLabel = (type: string): string =>
  type === 'post' ? t('reportTargetPost') : type === 'comment' ? t('reportTargetComment') : ''

/** Reasons by the keys that the server and older forms have for them. */
export const REASON_LABELS = new Map<string, Parameters<typeof tWorkbench>[0]>([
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

interface ActionRow {
  name(): string
  template: string
  look: 'line' | 'danger'
}

const { reportLimit, reportMute, reportBlock, reportWarn, reportDelete, reportReject } = MANAGEMENT_REASON_TEMPLATES

export const REPORT_ACTIONS = {
  limit: { name: () => t('limitContent'), template: reportLimit, look: 'line' },
  mute: { name: () => t('muteAndDeleteContent'), template: reportMute, look: 'danger' },
  block: { name: () => tWorkbench('blockActionTitle'), template: reportBlock, look: 'danger' },
  warn: { name: () => t('warnAuthor'), template: reportWarn, look: 'line' },
  delete: { name: () => t('deleteContent'), template: reportDelete, look: 'danger' },
  reject: { name: () => t('rejectReport'), template: reportReject, look: 'line' },
} satisfies Record<string, ActionRow>

export type ReportAction = keyof typeof REPORT_ACTIONS

/** What a report's card says. An empty one has no line. */
interface CardWords {
  status: string
  reporter: string
  reason: string
  description: string
  /** The kind of what was reported. */
  target: string
  /** Quoted from it. */
  content: string
  operator: string
  opTime: string
}

export interface ReportDesk {
  /** In the order of their buttons. */
  actionsFor(report: ReportRecord): readonly ReportAction[]
  /** On a button, and as the result of a settled report. */
  labelOf(action: ReportAction): string
  /** How the sheet asks how long an action lasts, for those that do. */
  durations: Partial<Record<ReportAction, () => { label: string; missing: string; note: string }>>
  reasonLength?: number
  wordsOf(report: ReportRecord): CardWords
  /** Stands for what the server doesn't tell. */
  none: string
  /** Said where there is no post to open. */
  noPost(): string
}

/** What kind of thing was reported, and which. */
export const targetLine = ({ targetId, commentId, postId }: ReportRecord, kind: string): string =>
  [t('typeLabel') + kind, targetId && `ID${colon()}${targetId}`, commentId && postId && t('postIdLabel') + postId]
    .filter(Boolean)
    .join(' | ')

/** What was done about a report: the label of an action, else the server's own text. */
export function resultText({ result }: ReportRecord, { labelOf, none }: ReportDesk): string {
  if (Object.hasOwn(REPORT_ACTIONS, result)) return labelOf(result as ReportAction)
  return result === 'ignored' ? tWorkbench('actIgnored') : result || none
}
