import { bracketed } from '@/i18n/punctuation'
import { firstText, type Id, idOf, numberOf, recordOf } from '@/lib/fields'
import { extractList } from '@/lib/listSearch'
import { USER_GROUP_ID } from '@/stores/userGroups'

export interface LogOperatorOption {
  id: Id
  nickname: string
  role: 'admin' | 'moderator'
}

const ROLES = [
  [USER_GROUP_ID.SUPER_ADMIN, 'admin'],
  [USER_GROUP_ID.MODERATOR, 'moderator'],
] as const

export function readOperatorOptions(data: unknown): LogOperatorOption[] {
  const options: LogOperatorOption[] = []
  for (const row of extractList(data).map(recordOf)) {
    const id = idOf(row.id, row.user_id, row.uid)
    const group = numberOf(row.group_id)
    const named = firstText(row.role, row.operator_role).toLowerCase()
    const role = ROLES.find(([groupId, name]) => (group ? group === groupId : named === name))?.[1]
    if (!role || numberOf(id) <= 0 || options.some((option) => option.id === id)) continue
    options.push({ id, role, nickname: firstText(row.nickname, row.name, row.username) || `UID${id}` })
  }
  return options
}

export const formatManagementOperatorLabel = (
  { id, nickname, role }: LogOperatorOption,
  roleTexts: Record<LogOperatorOption['role'], string>,
): string => nickname + bracketed(`${roleTexts[role]} · UID${id}`)
