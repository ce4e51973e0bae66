import { type Id, idOf, numberOf, recordOf, textOf } from '@/lib/fields'

export type RestrictionKind = 'mute' | 'block'

export interface RestrictionRow {
  id: Id
  kind: RestrictionKind
  userId: Id
  userName: string
  avatar: string
  siteWide: boolean
  boardId: Id
  boardName: string
  /** Milliseconds; 0 for no end. */
  until: number
  reason: string
  operator: string
  time: string
}

export function readRestriction(item: unknown, kind: RestrictionKind): RestrictionRow {
  const row = recordOf(item)
  return {
    id: idOf(row.id),
    kind,
    userId: idOf(row.user_id),
    userName: textOf(row.user_name),
    avatar: textOf(row.user_avatar),
    siteWide: row.scope === 'global',
    boardId: idOf(row.category_id),
    boardName: textOf(row.category_name),
    until: numberOf(row.until) * 1000,
    reason: textOf(row.reason),
    operator: textOf(row.operator_name),
    time: textOf(row.createtime_text),
  }
}

export const isActive = ({ until }: Pick<RestrictionRow, 'until'>): boolean => !until || until > Date.now()
