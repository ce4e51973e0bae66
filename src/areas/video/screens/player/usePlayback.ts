import { reactive, shallowRef } from 'vue'
import type { PostVideoCache } from '@/areas/forum/video/postVideoCache'
import type { ShortVideoItem } from '@/areas/forum/video/shortVideo'
import { createSteadyPlayback } from './steadyPlayback'

export type Playback = ReturnType<typeof usePlayback>

interface Options {
  cache?: PostVideoCache
  /** False while a sheet or menu lies over the video. */
  mayPlay: () => boolean
  onEnded: () => void
}

/** Plays one video at a time, from its fetched file where there is one, and tells the cache how that goes. */
export function usePlayback({ cache, mayPlay, onEnded }: Options) {
  /** One for all videos: Safari lets an element that a tap has started go on with sound, and no other. */
  const element = shallowRef<HTMLVideoElement>()
  const state = reactive({
    /** Counts the sources. */
    serial: 0,
    /** Empty while the page is hidden, or when the video has failed. */
    activeSource: '',
    failed: false,
    loading: false,
    paused: false,
    ended: false,
    /** Until then the poster covers the element. */
    firstFrame: false,
    seeking: false,
    position: 0,
    duration: 0,
  })
  let src = ''

  const tell = (signal: 'begin' | 'play' | 'stable' | 'stall' | 'remote') => cache?.[signal](cache.indexOf(src))
  const steady = createSteadyPlayback((signal) => {
    if (signal === 'stable') tell('play')
    tell(signal)
  })

  function stall(): void {
    steady.resetPreloadStability()
    tell('stall')
  }

  function load(activeSource: string, autoplay: boolean): void {
    steady.resetPreloadStability()
    const fresh = { failed: false, firstFrame: false, seeking: false, serial: state.serial + 1 }
    Object.assign(state, { ...fresh, activeSource, paused: !autoplay, loading: autoplay })
    // This drops the events of the source before, too.
    if (element.value) element.value.src = activeSource
    if (autoplay) play()
  }

  function unload(): void {
    Object.assign(state, { activeSource: '', firstFrame: false })
    // Else the browser keeps its decoder and its connection.
    element.value?.removeAttribute('src')
    element.value?.load()
  }

  const bestSource = () => cache?.snapshot()[src] ?? src

  function pause(): void {
    element.value?.pause()
    Object.assign(state, { paused: true, loading: false })
    stall()
  }

  function play(): void {
    const video = element.value
    video?.play().catch((error: Error) => {
      // The browser wants a tap first. A file that can't be played raises an event of its own.
      if (error.name === 'NotAllowedError' && video === element.value) pause()
    })
  }

  function seek(position: number): void {
    steady.resetPreloadStability()
    Object.assign(state, { position, ended: false })
    if (element.value?.readyState) element.value.currentTime = position
  }

  function takeDuration({ duration }: HTMLVideoElement): void {
    if (Number.isFinite(duration) && duration > 0) state.duration = duration
  }

  const handlers: Record<string, (video: HTMLVideoElement) => void> = {
    onLoadedmetadata(video) {
      takeDuration(video)
      if (state.position) video.currentTime = state.position
    },
    onPlay({ paused }) {
      if (paused) return
      if (!mayPlay()) return pause()
      Object.assign(state, { paused: false, loading: !state.firstFrame, ended: false })
      tell('play')
    },
    onPlaying() {
      if (state.paused) return
      Object.assign(state, { firstFrame: true, loading: false })
      tell('play')
    },
    onPause({ paused }) {
      if (paused) pause()
    },
    onWaiting() {
      if (state.paused) return
      state.loading = true
      stall()
    },
    onTimeupdate(video) {
      if (state.seeking || state.ended || !video.readyState) return
      const moved = video.currentTime > state.position + 0.02
      state.position = video.currentTime
      takeDuration(video)
      if (moved && !state.paused) steady.trackStablePlayback(state.position)
      else steady.standsStill()
    },
    onEnded() {
      if (state.ended || !mayPlay()) return
      Object.assign(state, { position: 0, ended: true })
      pause()
      onEnded()
    },
    onError() {
      if (state.activeSource === src) {
        pause()
        state.failed = true
        unload()
      } else {
        tell('remote')
        load(src, !state.paused)
      }
    },
  }
  const events = Object.fromEntries(
    Object.entries(handlers).map(([name, handle]) => [
      name,
      ({ target }: Event) => state.activeSource && handle(target as HTMLVideoElement),
    ]),
  )

  return {
    state,
    element,
    events,
    pause,
    /** Takes up another video; `show` then loads it. */
    select(video: ShortVideoItem, position: number): void {
      pause()
      src = video.src
      tell('begin')
      Object.assign(state, { position, duration: video.duration, ended: false, failed: false, firstFrame: false })
    },
    show(autoplay: boolean): void {
      if (!state.failed) load(bestSource(), autoplay)
    },
    /** A hidden page holds no video. */
    suspendPlayback(): void {
      pause()
      unload()
    },
    togglePlay(): void {
      if (!mayPlay()) return
      if (state.failed) return load(src, true)
      if (!state.paused) return pause()
      if (state.ended) seek(0)
      play()
    },
    /** While the bar is dragged; `share` runs from 0 to 1. */
    seekChanging(share: number): void {
      if (!state.seeking) stall()
      Object.assign(state, { seeking: true, position: state.duration ? share * state.duration : state.position })
    },
    seekChanged(): void {
      state.seeking = false
      if (!state.duration) return
      seek(state.position)
      if (element.value?.readyState) state.firstFrame = true
      if (!state.paused) tell('play')
    },
  }
}
