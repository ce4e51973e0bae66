import { get, post, withData } from '@/app/http/request'
import { fetchAdverts } from '@/areas/ads/api'
import { isMyPageAdvert, readPlacedAdverts } from '@/areas/ads/placedAdverts'
import { listOf, recordOf } from '@/lib/fields'
import { readCheckin, readCheckinStatus } from './checkin'
import { type ForumUserStats, resolveForumUserStats } from './forumUserStats'

/** Some responses wrap their data once more. */
const inner = (data: unknown): unknown => recordOf(data).data ?? data

export const fetchMyPageAdverts = () =>
  fetchAdverts((data) => {
    const levels = [inner(inner(inner(data))), inner(inner(data)), inner(data), data]
    return readPlacedAdverts(levels.map((level) => recordOf(level).userCenterAdverts).find(Boolean), isMyPageAdvert)
  })

export const fetchForumStats = async (userId: number, shown?: ForumUserStats) =>
  withData(await get('/bbs/user/homepage', { user_id: userId }), (data) => resolveForumUserStats(inner(data), shown))

export const fetchCheckinStatus = async () => withData(await get('/bbs/checkin/status'), readCheckinStatus)

export const checkIn = async () => withData(await post('/bbs/checkin/sign'), readCheckin)

export const countModeratedBoards = async () =>
  withData(await get('/bbs/moderator/myCategories'), (data) => listOf(inner(data)).length)
