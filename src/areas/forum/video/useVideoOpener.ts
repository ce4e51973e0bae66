import { toast } from '@/app/toast'
import { forumVideoCopy } from '@/areas/forum/video/forumVideoCopy'
import { openNativeForumVideo, type VideoRequest } from './openNativeForumVideo'

/**
 * For a poster or tile: opens the player once, however often it is tapped, and says when it can't. Gives the position
 * at which the user left the video, if the player was open.
 */
export function useVideoOpener(): (request: VideoRequest) => Promise<number | undefined> {
  let openingVideo = false
  return async (request) => {
    if (openingVideo) return undefined
    openingVideo = true
    try {
      return await openNativeForumVideo(request)
    } catch {
      void toast(forumVideoCopy('unavailable'))
      return undefined
    } finally {
      openingVideo = false
    }
  }
}
