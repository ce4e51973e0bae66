/*
 * Sends the point gift requests and loads the activity cards, and runs each answer through a
 * reader before a caller sees it.
 */
import { get, post } from '@/app/http/request'
import { type Result, successOf, withData } from '@/app/http/results'
import type { AdvertCard } from '@/areas/ads/advertCards'
import { fetchAdverts } from '@/areas/ads/api'
import { readActivities } from './activities/activities'
import { type PointsGiftCampaign, readGiftCampaign } from './gift/giftCampaign'

/** `password` is the gift's key; "info" needs none. */
export async function giftRequest(
  action: 'info' | 'preview' | 'claim',
  data: { code: string; password?: string },
): Promise<Result<PointsGiftCampaign>> {
  // "info" is a plain read; "preview" and "claim" carry the key and are posted.
  const send = action === 'info' ? get : post
  return withData(await send(`/points_gift/${action}`, data, { form: true, timeout: 15_000 }), readGiftCampaign)
}

/** Without a connection there is still the built-in entry. */
export async function loadActivities(): Promise<Result<AdvertCard[]>> {
  // Just an unreachable server is replaced by the built-in entry; any other failure goes back to
  // the caller.
  const result = await fetchAdverts(readActivities, { quiet: true })
  return !result.ok && result.why === 'unreachable' ? successOf(readActivities()) : result
}
