// A link to a deal may invite to one of its groups, which it names by id or by number.

import { flagOf, idOf, numberOf } from '@/lib/fields'
import type { GroupDealGroups, OpenGroup } from './groupDeal'

interface SharedGroupEntry {
  /** The group that the link names can be joined. */
  active: boolean
  choice?: OpenGroup
  isOwner: boolean
  hasJoined: boolean
  shouldPrompt: boolean
}

/** Empty for no group, which links also write as "0". */
export const normalizeGroupReference = (value: unknown): string => idOf(value)

export function resolveSharedGroupEntry(shared: {
  sharedGroupId: unknown
  groups?: GroupDealGroups
  user?: { isLogin?: unknown; id?: unknown }
}): SharedGroupEntry {
  const { groups, user } = shared
  const reference = normalizeGroupReference(shared.sharedGroupId)
  const choice = groups?.choice
  const active = !!reference && !!groups?.choiceIsOpen && [choice?.id, choice?.groupNo].includes(reference)
  const userId = flagOf(user?.isLogin) ? numberOf(user?.id) : 0
  const isOwner = active && userId > 0 && userId === numberOf(choice?.leaderId)
  const hasJoined = active && userId > 0 && !!choice?.hasJoined
  return { active, choice, isOwner, hasJoined, shouldPrompt: active && !isOwner && !hasJoined }
}
