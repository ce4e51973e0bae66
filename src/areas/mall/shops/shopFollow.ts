import { hasCode } from '@/app/http/apiError'
import { post } from '@/app/http/request'
import { failureOf, type Result } from '@/app/http/results'
import { flagOf, isRecord, recordOf } from '@/lib/fields'
import { movedCount } from '@/lib/movedCount'
import { useStatisticsStore } from '@/stores/statistics'

interface ShopFollow {
  followed: boolean
  /** Undefined where the server didn't count. */
  fans?: number
}

export const normalizeFollowFlag = (value: unknown): boolean => flagOf(value) || value === 'true' || Number(value) === 1

/** Undefined when the response names no state. */
export function parseFollowStateFromBody(data: unknown): boolean | undefined {
  if (!isRecord(data)) return /^[01]$/.test(String(data)) ? flagOf(data) : undefined
  const state = data.isFollow ?? data.is_follow ?? data.follow ?? data.data
  return state === undefined || state === null ? undefined : normalizeFollowFlag(state)
}

/** Undefined when the response has no count. */
function parseFollowFansFromBody(data: unknown, envelope: unknown): number | undefined {
  const { fans, followers, fans_count } = recordOf(isRecord(data) ? data : envelope)
  const count = Number.parseInt(String(fans ?? followers ?? fans_count), 10)
  return Number.isNaN(count) ? undefined : Math.max(0, count)
}

/**
 * Follows the shop of this owner, or stops following it. A success that names no state has flipped it, unless the
 * caller `needsState`.
 */
export async function toggleShopFollow(
  ownerId: string | number,
  wasFollowed: boolean,
  { needsState = false } = {},
): Promise<Result<ShopFollow>> {
  const result = await post('/kobanest/find/user/setFindUser', { id: ownerId, type: 'follow' })
  if (!result.ok) return result
  const { data, body } = result
  const followed = parseFollowStateFromBody(data)
  if (followed === undefined && (needsState || !hasCode(body))) return failureOf('unreadable')
  return { ...result, data: { followed: followed ?? !wasFollowed, fans: parseFollowFansFromBody(data, body) } }
}

/** Moves the user's count of followed shops. */
export function countShopFollow(wasFollowed: boolean, followed: boolean): void {
  const statistics = useStatisticsStore()
  statistics.setDynamic({ concern: movedCount(Number(statistics.dynamic.concern) || 0, wasFollowed, followed) })
}
