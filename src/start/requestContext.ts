import type { RequestContext } from '@/app/http/request'
import { withTexts } from '@/i18n/catalog'
import { sessionRefused } from '@/session/authRecovery'
import { currentRegionId } from '@/stores/region'
import { noteSession, storedUser } from '@/stores/stored'

/** What the request client needs from the floors above it. */
export const requestContext: RequestContext = {
  user: () => storedUser.read(),
  noteSession,
  sessionRefused,
  regionId: currentRegionId,
  refusedAsSpam: async (...refusal) => (await withTexts(import('@/areas/notice/antiSpam'))).refusedAsSpam(...refusal),
}
