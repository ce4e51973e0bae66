import { firstText, isRecord, isSet, listOf, numberOf, recordOf } from '@/lib/fields'

interface ReportReasonOption {
  code: number
  label: string
  /** "Other", which needs a description. */
  isOther: boolean
}

const OTHER_REASON = 99

/** Code and text key of the reasons that stand in when the server names none. */
const DEFAULT_REASONS = [
  [1, 'reportReasonAd'],
  [2, 'reportReasonViolation'],
  [3, 'reportReasonSpam'],
  [4, 'reportReasonAttack'],
  [5, 'reportReasonDuplicate'],
  [6, 'reportReasonScam'],
  [7, 'reportReasonHousing'],
  [8, 'reportReasonJob'],
  [9, 'reportReasonPrivacy'],
  [OTHER_REASON, 'reportReasonOther'],
] as const

export const getDefaultReasonOptions = (
  t: (key: (typeof DEFAULT_REASONS)[number][1]) => string,
): ReportReasonOption[] =>
  DEFAULT_REASONS.map(([code, key]) => ({ code, label: t(key), isOther: code === OTHER_REASON }))

function readReasonOption(entry: unknown, index: number, otherCode: number): ReportReasonOption {
  const fields = recordOf(entry)
  const given = numberOf(fields.code ?? fields.id ?? fields.value ?? fields.reason_code)
  const code = given > 0 ? given : index + 1
  const { label, name, text, title, value_text } = fields
  const flags = [fields.is_other, fields.isOther].filter((flag) => flag !== undefined && flag !== null)
  return {
    code,
    label: typeof entry === 'string' ? entry.trim() : firstText(label, name, text, title, value_text),
    isOther: flags.length ? flags.some(isSet) : code === otherCode,
  }
}

/** From a list, or from a record of labels by code. Where the server marks none as "other", `otherCode` is it. */
export function readReasons(data: unknown, otherCode: number = OTHER_REASON): ReportReasonOption[] {
  const entries = isRecord(data) ? Object.entries(data).map(([code, label]) => ({ code, label })) : listOf(data)
  return entries.map((entry, i) => readReasonOption(entry, i, otherCode)).filter(({ label }) => label)
}

/** Scams, housing, jobs and privacy can hardly be judged without the reporter's words. */
export const invitesDetails = ({ code, isOther }: ReportReasonOption): boolean => isOther || [6, 7, 8, 9].includes(code)
