// What the player goes on with after the videos of the post that was opened.

import { shallowReactive } from 'vue'
import type { Failure } from '@/app/http/results'
import { isPlayableAddress } from '@/areas/forum/video/playableAddress'
import type { ShortVideoItem, ShortVideoPost } from '@/areas/forum/video/shortVideo'
import { type Id, recordOf } from '@/lib/fields'
import { type FeedPage, fetchVideoFeed } from './api'
import { dislikedVideoPosts } from './stored'

const MAX_VIDEOS = 200
/** So many pages without a new video end one try. */
const MAX_PAGES = 3

const hasLostCursor = ({ code, body }: Failure) => code === 409 || !!recordOf(body?.data).reset_required

/** Pages through the feed. A page that failed is asked for again, unless the server has lost its cursor. */
function createVideoFeed() {
  let cursor: unknown
  const feed = {
    hasMore: true,
    async next(): Promise<FeedPage['videos'] | undefined> {
      const result = await fetchVideoFeed(cursor)
      if (!result.ok) {
        if (hasLostCursor(result)) cursor = undefined
        return undefined
      }
      cursor = result.data.cursor
      feed.hasMore = cursor !== undefined
      return result.data.videos
    },
  }
  return feed
}

/** `own` are the videos that the player has already. Ask for one batch at a time. */
export function createVideoRecommendations(entryPostId: Id, own: readonly ShortVideoItem[]) {
  const feed = createVideoFeed()
  const sources = new Set(own.map(({ src }) => src))
  const posts = new Map<Id, ShortVideoPost>()
  let closed = false
  const hasMore = () => !closed && feed.hasMore && sources.size < MAX_VIDEOS

  function takeNew(entries: FeedPage['videos']): ShortVideoItem[] {
    const unwanted = dislikedVideoPosts().add(entryPostId).add('')
    return entries.flatMap(({ post: read, ...video }) => {
      if (unwanted.has(read.id) || !isPlayableAddress(video.src)) return []
      if (sources.has(video.src) || sources.size >= MAX_VIDEOS) return []
      sources.add(video.src)
      const post = posts.get(read.id) ?? shallowReactive(read)
      posts.set(post.id, post)
      return { ...video, post }
    })
  }

  return {
    /** Undefined when the feed has failed. */
    async next(): Promise<{ videos: ShortVideoItem[]; hasMore: boolean } | undefined> {
      let videos: ShortVideoItem[] = []
      for (let page = 0; page < MAX_PAGES && !videos.length && hasMore(); page += 1) {
        const entries = await feed.next()
        if (!entries) return undefined
        if (!closed) videos = takeNew(entries)
      }
      return { videos, hasMore: hasMore() }
    },
    close(): void {
      closed = true
    },
  }
}
