import { type Result, tellLoadFailure } from '@/app/http/results'
import { fetchForumRecord, fetchProfile } from '@/areas/forum/people/api'
import {
  emptyProfile,
  type ForumProfile,
  type ForumStanding,
  fillProfile,
  readStanding,
} from '@/areas/forum/people/forumPerson'

/** The owner of a homepage, and how the reader stands to them. */
export interface HomepageOwner extends ForumProfile {
  standing: ForumStanding
}

/** Two calls, either of which is enough to draw the page. For an owner who is `shown` already, only the profile. */
export async function fetchOwner(userId: string, shown?: HomepageOwner): Promise<Result<HomepageOwner>> {
  if (shown) {
    const result = await fetchProfile(userId)
    if (!result.ok) return result
    // Only the standing says who is a dealer.
    return { ...result, data: { ...shown, ...result.data, isDealer: shown.isDealer || result.data.isDealer } }
  }
  const [profile, record] = await Promise.all([fetchProfile(userId), fetchForumRecord(userId)])
  if (!record.ok || !record.data)
    return profile.ok ? { ...profile, data: { ...profile.data, standing: readStanding(undefined) } } : profile
  tellLoadFailure(profile)
  const filled = fillProfile(profile.ok ? profile.data : emptyProfile(), record.data)
  return { ...record, data: { ...filled, standing: record.data.standing } }
}
