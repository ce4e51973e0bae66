import { get, post, type Result, withData } from '@/app/http/request'
import { fetchAdverts } from '@/areas/ads/api'
import { type Activity, builtInActivities, mergeActivities, pickActivityList } from './activities/activities'
import { type PointsGiftCampaign, readGiftCampaign } from './gift/giftCampaign'

/** `password` is the gift's key; "info" needs none. */
export async function giftRequest(
  action: 'info' | 'preview' | 'claim',
  data: { code: string; password?: string },
): Promise<Result<PointsGiftCampaign>> {
  const send = action === 'info' ? get : post
  return withData(await send(`/points_gift/${action}`, data, { form: true, timeout: 15_000 }), readGiftCampaign)
}

/** Without a connection there is still the built-in entry. */
export async function loadActivities(): Promise<Result<Activity[]>> {
  const answer = await fetchAdverts((data) => mergeActivities(pickActivityList(data)), { quiet: true })
  const offline = !answer.ok && answer.why === 'unreachable'
  return offline ? { ok: true, data: mergeActivities(builtInActivities), msg: '', body: {} } : answer
}
