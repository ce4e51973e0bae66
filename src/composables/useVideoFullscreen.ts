import { type Ref, readonly, ref, watch } from 'vue'
import { setNativeVideoFullscreen, VIDEO_APP_HIDE, VIDEO_APP_RESUME } from '@/app/videoFullscreen'
import { appVisible } from '@/platform/appState'
import { onAppEvent } from '@/platform/events'
import { onPageHide } from '@/platform/pages'

/** An iPhone has no Fullscreen API, but these on its videos. */
type Player = HTMLVideoElement & { webkitDisplayingFullscreen?: boolean; webkitExitFullscreen?: () => void }
const CHANGES = ['fullscreenchange', 'webkitbeginfullscreen', 'webkitendfullscreen']

/**
 * For a `<video controls>` inside a page. It pauses and leaves fullscreen when the app or its page is hidden, when
 * `active` turns false and when it goes; nothing starts it again but the user. The portrait lock rests meanwhile.
 */
export function useVideoFullscreen(
  element: Readonly<Ref<Player | null | undefined>>,
  { active = () => true, onExit }: { active?: () => boolean; onExit?: () => void } = {},
) {
  const player = Symbol('video')
  const videoFullscreen = ref(false)
  let videoAppHidden = false
  let videoResumeFullscreen = false

  function report(fullscreen: boolean): void {
    videoFullscreen.value = fullscreen
    setNativeVideoFullscreen(player, fullscreen)
  }

  function releaseVideoFullscreen(pause = false, video = element.value): void {
    if (video && document.fullscreenElement === video) document.exitFullscreen().catch(() => {})
    else if (video?.webkitDisplayingFullscreen) video.webkitExitFullscreen?.()
    if (pause) video?.pause()
    report(false)
  }

  function onVideoFullscreenChange({ type, target }: Event): void {
    const fullscreen = type === 'webkitbeginfullscreen' || document.fullscreenElement === target
    if (fullscreen && videoAppHidden) return releaseVideoFullscreen(true)
    const left = videoFullscreen.value && !fullscreen
    report(fullscreen)
    if (left) onExit?.()
  }

  watch(
    element,
    (video, _, onCleanup) => {
      if (!video) return
      const onVideoPlaybackError = () => releaseVideoFullscreen()
      for (const type of CHANGES) video.addEventListener(type, onVideoFullscreenChange)
      video.addEventListener('error', onVideoPlaybackError)
      onCleanup(() => {
        for (const type of CHANGES) video.removeEventListener(type, onVideoFullscreenChange)
        video.removeEventListener('error', onVideoPlaybackError)
        releaseVideoFullscreen(true, video)
      })
    },
    { immediate: true, flush: 'sync' },
  )
  watch(active, (still) => still || releaseVideoFullscreen(true))

  onAppEvent(VIDEO_APP_HIDE, () => {
    videoAppHidden = true
    videoResumeFullscreen ||= videoFullscreen.value
    releaseVideoFullscreen(true)
  })
  onAppEvent(VIDEO_APP_RESUME, () => {
    videoAppHidden = false
    if (!videoResumeFullscreen) return
    videoResumeFullscreen = false
    // A hidden document may have refused to leave fullscreen.
    releaseVideoFullscreen(true)
    onExit?.()
  })
  // The app's hide is handled above, in whichever order the two arrive.
  onPageHide(() => appVisible.value && releaseVideoFullscreen(true))

  return { videoFullscreen: readonly(videoFullscreen), releaseVideoFullscreen }
}
