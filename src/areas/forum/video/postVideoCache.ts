// Fetches a post's videos ahead, so that a swipe finds the next one on the device. One download runs at a time, never
// at the cost of the video that plays, and only the current and the next file are kept.

import { FORUM_MEDIA_LIMIT, type ForumMediaItem, isVideoMedia } from '@/areas/forum/posts/forumMedia'
import { type Id, numberOf, textOf } from '@/lib/fields'
import { systemInfo } from '@/platform/device'
import { downloadFile, removeDownloadedFile } from '@/platform/downloadFile'
import { isPlayableAddress } from './playableAddress'
import type { ShortVideoItem } from './shortVideo'

const LIMITS = { timeout: 90_000, mostBytes: 128 * 2 ** 20 }

interface PostWithMedia {
  id: Id
  media: readonly ForumMediaItem[]
}

/** The address of each local file, by its video's source. */
type CachedVideos = Record<string, string>
export type PostVideoCache = ReturnType<typeof createPostVideoCache>

export const playablePostVideos = (post?: Pick<PostWithMedia, 'media'>): ShortVideoItem[] =>
  (post?.media ?? [])
    .filter((item) => isVideoMedia(item) && item.status === 'ready' && isPlayableAddress(item.url))
    .slice(0, FORUM_MEDIA_LIMIT)
    .map(({ url, cover_url, duration }) => ({ src: url, poster: textOf(cover_url), duration: numberOf(duration) }))

/** Downloads nothing until it is primed. An index is a position in its own list, as `indexOf` tells it. */
export function createPostVideoCache(
  list: readonly Pick<ShortVideoItem, 'src'>[],
  download = downloadFile,
  removeFile = removeDownloadedFile,
) {
  const base = list.map(({ src }) => src)
  let sources = [...base]
  const files = new Map<string, string>()
  const failed = new Set<string>()
  const subscribers = new Set<(files: CachedVideos) => void>()
  let current = 0
  /** `primed`: no video was begun yet. `waiting`: one was, but its frames don't advance. */
  let phase: 'primed' | 'waiting' | 'playing' | 'stable' = 'primed'
  /** The current video plays from the network. */
  let streams = false
  let active: { src: string; transfer: AbortController } | undefined
  let disposed = false

  const snapshot = (): CachedVideos => Object.fromEntries(files)
  const isPlaying = () => phase === 'playing' || phase === 'stable'

  function abort(): void {
    active?.transfer.abort()
    active = undefined
  }

  function keepOnly(keep: (src: string) => boolean): void {
    for (const [src, file] of files) {
      if (keep(src)) continue
      files.delete(src)
      removeFile(file)
    }
    for (const subscriber of subscribers) subscriber(snapshot())
  }

  const prune = () => keepOnly((src) => src === sources[current] || src === sources[current + 1])

  function wanted(): string | undefined {
    const [now, next] = [sources[current], sources[current + 1]]
    if (phase === 'primed') return now
    const leavesRoom = isPlaying() && (files.has(now) || (streams && phase === 'stable'))
    return leavesRoom && next !== now ? next : undefined
  }

  async function pump(): Promise<void> {
    const src = wanted()
    if (disposed || active || !src || !isPlayableAddress(src) || files.has(src) || failed.has(src)) return
    const own = { src, transfer: new AbortController() }
    active = own
    const file = await download(src, { ...LIMITS, signal: own.transfer.signal })
    // Aborted, which is no failure.
    if (active !== own) return void (file && removeFile(file))
    active = undefined
    if (!file) return void failed.add(src)
    files.set(src, file)
    prune()
    void pump()
  }

  /** The user has moved to this video. The next one waits until it plays. */
  function begin(index: number): void {
    if (!sources[index]) return
    abort()
    current = index
    phase = 'waiting'
    streams = !files.has(sources[index])
    prune()
  }

  function stall(index: number): void {
    if (index !== current) return
    if (phase !== 'primed') phase = 'waiting'
    abort()
  }

  return {
    /** Back to the post's own videos, of which the first is fetched. */
    prime(): void {
      abort()
      sources = [...base]
      current = 0
      phase = 'primed'
      for (const src of failed) if (!sources.includes(src)) failed.delete(src)
      prune()
      void pump()
    },
    append(videos: readonly Pick<ShortVideoItem, 'src'>[]): void {
      for (const { src } of videos) if (isPlayableAddress(src) && !sources.includes(src)) sources.push(src)
      if (isPlaying()) void pump()
    },
    indexOf: (src: string): number => sources.indexOf(src),
    begin,
    stall,
    /** The player has given up the local file and streams. */
    remote(index: number): void {
      if (index !== current) return
      stall(index)
      streams = true
      if (files.has(sources[index])) keepOnly((src) => src !== sources[index])
    },
    play(index: number): void {
      if (!sources[index]) return
      if (phase === 'primed' || index !== current) begin(index)
      if (phase === 'waiting') phase = 'playing'
      void pump()
    },
    /** It has played for a while without a stall, so the network has room for the next. */
    stable(index: number): void {
      if (index !== current || !isPlaying()) return
      phase = 'stable'
      void pump()
    },
    snapshot,
    subscribe(subscriber: (files: CachedVideos) => void): () => void {
      if (!disposed) subscribers.add(subscriber)
      return () => void subscribers.delete(subscriber)
    },
    dispose(): void {
      disposed = true
      abort()
      subscribers.clear()
      keepOnly(() => false)
    },
  }
}

const caches = new Map<Id, { signature: string; cache: PostVideoCache }>()
/** How many pages show a post: it can be open below the player and above it. */
const holders = new Map<Id, number>()

/**
 * The post's cache; a new one, already primed, when its playable videos have changed. There is none in a browser, which
 * streams: it would hold whole files in its memory, and fetch them again at each visit.
 */
export function primeForumVideoPost(post?: PostWithMedia): PostVideoCache | undefined {
  if (!post?.id || systemInfo().os === 'browser') return undefined
  const videos = playablePostVideos(post)
  const signature = videos.map(({ src }) => src).join('\n')
  const known = caches.get(post.id)
  if (known?.signature === signature) return known.cache
  known?.cache.dispose()
  const cache = createPostVideoCache(videos)
  caches.set(post.id, { signature, cache })
  cache.prime()
  return cache
}

/** Keeps the post's cache until as many `releaseForumVideoPost` have followed. */
export function holdForumVideoPost(postId: Id): void {
  holders.set(postId, (holders.get(postId) ?? 0) + 1)
}

export function releaseForumVideoPost(postId: Id): void {
  const left = (holders.get(postId) ?? 0) - 1
  if (left > 0) return void holders.set(postId, left)
  holders.delete(postId)
  caches.get(postId)?.cache.dispose()
  caches.delete(postId)
}
