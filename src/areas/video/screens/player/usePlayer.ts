import { computed, onScopeDispose, reactive, ref, shallowReactive, shallowRef, watchEffect } from 'vue'
import type { VideoOpening } from '@/areas/forum/video/openNativeForumVideo'
import { playablePostVideos, primeForumVideoPost } from '@/areas/forum/video/postVideoCache'
import { type ShortVideoItem, shortVideoPost } from '@/areas/forum/video/shortVideo'
import { createVideoRecommendations } from '@/areas/video/videoRecommendations'
import type { Id } from '@/lib/fields'
import { lockAppPortraitOrientation } from '@/platform/device'
import { onPageHide, onPageShow, usePage } from '@/platform/pages'
import { lightStatusBar } from '@/platform/statusBar'
import { usePlayback } from './usePlayback'

export type Player = ReturnType<typeof usePlayer>

/** With fewer videos than this after the current one, more are asked for. */
const AHEAD = 3

/** The post's videos; one that isn't among them, such as a picked file, goes first. */
function firstVideos({ src, poster = '', post }: VideoOpening): ShortVideoItem[] {
  const own = post ? playablePostVideos(post) : []
  // A post may hold one file twice.
  const videos = [...new Map(own.map((video) => [video.src, video])).values()]
  if (!videos.some((video) => video.src === src)) return [{ src, poster, duration: 0 }, ...videos]
  return videos.map((video) => (video.src === src && !video.poster ? { ...video, poster } : video))
}

/** The list of videos, which of them is the current one, and what hiding the page does to it. */
export function usePlayer(opening: VideoOpening) {
  const page = usePage()
  const statusBar = lightStatusBar()
  const entryPost = opening.post?.id ? shallowReactive(shortVideoPost(opening.post)) : undefined
  const cache = opening.post && primeForumVideoPost(opening.post)
  const videos = shallowRef(firstVideos(opening))
  const entry = videos.value.find(({ src }) => src === opening.src) as ShortVideoItem
  const current = shallowRef(entry)
  const positions = new Map<ShortVideoItem, number>()
  const excludedPosts = shallowReactive(new Set<Id | undefined>())
  const recommendations = entryPost && createVideoRecommendations(entryPost.id, videos.value)
  const feed = ref<'off' | 'idle' | 'loading' | 'failed' | 'complete'>(recommendations ? 'idle' : 'off')
  /** What lies over the video. It pauses, and stays where it is. */
  const overlay = ref<'comments' | 'menu' | 'share'>()
  /** The user wants a next video that isn't there yet. */
  let waitingNext = false

  const postOf = (video: ShortVideoItem) => video.post ?? entryPost
  const isShown = (video: ShortVideoItem) => !excludedPosts.has(postOf(video)?.id)
  const visibleVideos = computed(() => videos.value.filter(isShown))
  const visibleIndex = computed(() => Math.max(0, visibleVideos.value.indexOf(current.value)))
  const following = () => videos.value.slice(videos.value.indexOf(current.value) + 1).filter(isShown)
  const isFree = () => page.isVisible() && !overlay.value

  const playback = usePlayback({ cache, mayPlay: isFree, onEnded: () => step(1) })

  function activate(video: ShortVideoItem): void {
    positions.set(current.value, playback.state.position)
    current.value = video
    waitingNext = false
    playback.select(video, positions.get(video) ?? 0)
    if (page.isVisible()) playback.show(isFree())
    if (following().length < AHEAD) void loadMoreVideos()
  }

  function step(by: 1 | -1): void {
    if (!isFree()) return
    const video = visibleVideos.value[visibleIndex.value + by]
    if (video) return activate(video)
    waitingNext = by > 0
    if (waitingNext) void loadMoreVideos()
  }

  async function loadMoreVideos(): Promise<void> {
    if (!recommendations || !['idle', 'failed'].includes(feed.value) || !page.isOpen()) return
    feed.value = 'loading'
    const batch = await recommendations.next()
    if (!page.isOpen()) return
    feed.value = !batch ? 'failed' : batch.hasMore ? 'idle' : 'complete'
    if (!batch?.videos.length) return
    videos.value = [...videos.value, ...batch.videos]
    cache?.append(batch.videos)
    if (waitingNext) step(1)
  }

  /** Takes the post's videos out, and closes the page when none is left. */
  function exclude(postId: Id): void {
    excludedPosts.add(postId)
    if (isShown(current.value)) return
    const next = following()[0] ?? visibleVideos.value[0]
    if (next) activate(next)
    else page.close()
  }

  cache?.append([entry])
  playback.select(entry, opening.position)
  void loadMoreVideos()
  watchEffect(
    () => {
      if (current.value === entry) opening.position = playback.state.position
      else opening.position = positions.get(entry) ?? 0
    },
    { flush: 'sync' },
  )

  onPageShow((first) => {
    // A second player on the same post has set the cache back when it closed.
    if (!first) cache?.append(videos.value)
    lockAppPortraitOrientation()
    statusBar.apply()
    playback.show(first)
  })
  onPageHide(() => {
    playback.suspendPlayback()
    statusBar.restore()
  })
  onScopeDispose(() => {
    recommendations?.close()
    cache?.prime()
    lockAppPortraitOrientation()
  })

  const list = reactive({
    feed,
    overlay,
    visibleIndex,
    visibleVideos,
    post: computed(() => postOf(current.value)),
  })
  return {
    list,
    playback,
    entryPost,
    current,
    isFree,
    step,
    exclude,
    loadMoreVideos,
    posts: () => videos.value.flatMap((video) => postOf(video) ?? []),
    /** The user has scrolled to this slide. */
    changeVideo(index: number): void {
      const video = visibleVideos.value[index]
      if (video && video !== current.value && isFree()) activate(video)
    },
    /** Closing it again does not start the video. */
    cover(by: NonNullable<typeof overlay.value>): void {
      playback.pause()
      overlay.value = by
    },
  }
}
