// The one way into the short-video player. What the page starts from travels with its visit: an address would outlive
// a picked file, and has no way back for the position.

import { effectScope, watch } from 'vue'
import type { ForumPostDetails } from '@/areas/forum/details/postDetails'
import { numberOf } from '@/lib/fields'
import { pageLink } from '@/lib/pageLink'
import { openPage, topPage, type Visit } from '@/platform/pages'
import type { ShortVideoUpdate } from './shortVideo'

export interface VideoRequest {
  src: string
  poster?: string
  /** Seconds */
  initialTime?: number
  /** Without it the video plays alone: no rail, no menu, no recommendations. */
  post?: ForumPostDetails
  /** Hears of changes to that post, not to recommended ones. */
  onUpdate?: (update: ShortVideoUpdate) => void
}

export interface VideoOpening extends VideoRequest {
  /** Where the user is in the video of `src`, in seconds. The page keeps it up to date. */
  position: number
}

const PLAYER = '/pages/forum/nativeVideo'
const openings = new WeakMap<Visit, VideoOpening>()

/** Undefined for a page that was opened by its address or brought back by a reload. */
export const videoOpeningOf = (visit: Visit): VideoOpening | undefined => openings.get(visit)

/** Resolves when the player has gone, whichever way, with the position in the video of `src`. */
export function openNativeForumVideo(request: VideoRequest): Promise<number> {
  // A reload has the post's id, and nothing else.
  const visit = request.src && openPage(pageLink(PLAYER, { id: request.post?.id })) ? topPage() : undefined
  if (visit?.path !== PLAYER) return Promise.reject(new Error('video_unavailable'))
  const opening = { ...request, position: Math.max(0, numberOf(request.initialTime)) }
  openings.set(visit, opening)
  return new Promise((resolve) => {
    // Apart from the caller's scope, which may end first.
    const scope = effectScope(true)
    scope.run(() =>
      watch(visit.isOpen, () => {
        scope.stop()
        resolve(opening.position)
      }),
    )
  })
}
