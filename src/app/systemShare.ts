import { buildSystemShareText, type SharePayload } from '@/lib/sharePayload'
import { type ShareAnswer, shareText } from '@/platform/share'

/** Opens the phone's share sheet. "unavailable" and "failed" leave it to the page to offer a way of its own. */
export const startForumSystemShare = (payload: SharePayload): Promise<ShareAnswer> =>
  shareText(buildSystemShareText(payload))
