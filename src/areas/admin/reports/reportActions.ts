import { MANAGEMENT_REASON_TEMPLATES } from '@/areas/admin/reasonTemplates'
import texts from '@/areas/admin/texts/reports'
import workbenchTexts from '@/areas/admin/texts/workbenchReports'
import { useText } from '@/i18n/useText'
import type { Desk, ReportRecord } from './report'

const t = useText(texts)
const tWorkbench = useText(workbenchTexts)

interface ActionRow {
  label(desk: Desk): string
  template: string
  look: 'line' | 'danger'
}

const { reportLimit, reportMute, reportBlock, reportWarn, reportDelete, reportReject } = MANAGEMENT_REASON_TEMPLATES

export const REPORT_ACTIONS = {
  limit: { label: () => t('limitContent'), template: reportLimit, look: 'line' },
  mute: {
    label: (desk) => (desk === 'centre' ? t('muteAndDeleteContent') : tWorkbench('muteInBoard')),
    template: reportMute,
    look: 'danger',
  },
  block: { label: () => tWorkbench('blockInBoard'), template: reportBlock, look: 'danger' },
  warn: { label: () => t('warnAuthor'), template: reportWarn, look: 'line' },
  delete: { label: () => t('deleteContent'), template: reportDelete, look: 'danger' },
  reject: { label: () => t('rejectReport'), template: reportReject, look: 'line' },
} satisfies Record<string, ActionRow>

export type ReportAction = keyof typeof REPORT_ACTIONS

/** In the order of their buttons. */
export function actionsFor({ targetType }: ReportRecord, desk: Desk): ReportAction[] {
  if (desk === 'workbench') return ['mute', 'block', 'warn', 'delete', 'reject']
  return [...(targetType === 'post' ? (['limit'] as const) : []), 'mute', 'warn', 'delete', 'reject']
}

/** What was done about a report: the label of an action, else the server's own text. */
export function handleActionLabel(result: string, desk: Desk): string {
  if (Object.hasOwn(REPORT_ACTIONS, result)) return REPORT_ACTIONS[result as ReportAction].label(desk)
  return result === 'ignored' ? tWorkbench('actIgnored') : result
}
