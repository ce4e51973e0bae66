import { get } from '@/app/http/request'
import { type Result, successOf, tellLoadFailure, withData } from '@/app/http/results'
import type { Id } from '@/lib/fields'
import { type GroupTeamDetail, readGroupTeam } from './groupTeam'

/** Null for a group that the server doesn't know, or won't show. */
export async function fetchGroupTeam(groupNo: Id): Promise<Result<GroupTeamDetail | null>> {
  const result = await get('/kobanest/groups/team/getGroupsDetails', { id: groupNo }, { quiet: true })
  if (result.ok || result.why === 'unreachable' || (result.status ?? 0) >= 500) return withData(result, readGroupTeam)
  tellLoadFailure(result)
  return successOf(null)
}
