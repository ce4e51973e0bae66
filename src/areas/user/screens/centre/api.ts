/*
 * Requests for the user's centre, each pairing a call with a reader that turns its loosely typed
 * data into the values the screen shows.
 */
import { get, post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { fetchAdverts } from '@/areas/ads/api'
import { isMyPageAdvert, readPlacedAdverts } from '@/areas/ads/placedAdverts'
import { innerData, listOf, recordOf } from '@/lib/fields'
import { readCheckin, readCheckinStatus } from './checkin'
import { type ForumUserStats, resolveForumUserStats } from './forumUserStats'

export const fetchMyPageAdverts = () =>
  fetchAdverts((data) => {
    // The adverts may stand at several depths of the answer. The search goes from the innermost
    // level outwards and stops at the first truthy userCenterAdverts, so an empty list counts as
    // found.
    const levels = [innerData(innerData(innerData(data))), innerData(innerData(data)), innerData(data), data]
    return readPlacedAdverts(levels.map((level) => recordOf(level).userCenterAdverts).find(Boolean), isMyPageAdvert)
  })

/**
 * Without `shown`, counters that the answer lacks become 0.
 */
export const fetchForumStats = async (userId: number, shown?: ForumUserStats) =>
  withData(await get('/bbs/user/homepage', { user_id: userId }), (data) =>
    resolveForumUserStats(innerData(data), shown),
  )

export const fetchCheckinStatus = async () => withData(await get('/bbs/checkin/status'), readCheckinStatus)

export const checkIn = async () => withData(await post('/bbs/checkin/sign'), readCheckin)

export const countModeratedBoards = async () =>
  withData(await get('/bbs/moderator/myCategories'), (data) => listOf(innerData(data)).length)
