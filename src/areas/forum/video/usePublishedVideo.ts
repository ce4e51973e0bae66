/*
 * Shows the media item it was given until the server's answer replaces it, and asks again at
 * intervals while that item is pending. Every finished poll goes back through `schedule`, which
 * alone decides whether another follows. New media or another post starts over, and an inactive
 * component doesn't poll.
 */
import { computed, ref, shallowRef, watch } from 'vue'
import { type ForumMediaItem, isVideoPending } from '@/areas/forum/posts/forumMedia'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { usePageTimer } from '@/composables/usePageTimer'
import { idOf } from '@/lib/fields'
import type { LinkId } from '@/lib/pageLink'
import { fetchForumPostMedia } from './api'

const POLL_INTERVAL = 5000
const MOST_FAILURES = 3

/** A post's video, followed while the server is still processing it. */
export function usePublishedVideo(props: { media: ForumMediaItem; postId: LinkId; active: boolean }) {
  const timer = usePageTimer()
  const latest = useLatestRequest()
  const resolved = shallowRef<ForumMediaItem>()
  const failures = ref(0)
  const video = computed(() => resolved.value ?? props.media)
  const pending = computed(() => isVideoPending(video.value))
  /** Polling has given up. */
  const unavailable = computed(() => failures.value >= MOST_FAILURES)

  function schedule(): void {
    // Stopping comes before the condition, so turning inactive ends a waiting timer and a running
    // request, and two chains of polls can't run side by side.
    timer.stop()
    latest.cancel()
    if (props.active && pending.value && props.postId && !unavailable.value) timer.after(POLL_INTERVAL, poll)
  }

  async function poll(): Promise<void> {
    const result = await latest.send(() => fetchForumPostMedia(props.postId))
    if (!result) return
    // Counts failures in a row: two failures, a success and one more failure make 1, not 3.
    failures.value = result.ok ? 0 : failures.value + 1
    if (result.ok) {
      const own = result.data.find(({ video_id }) => idOf(video_id) === idOf(props.media.video_id))
      // An answer that lacks this video settles it as deleted, instead of leaving the old pending
      // item in place.
      resolved.value = own ?? { type: 2, url: '', status: 'deleted' }
    }
    schedule()
  }

  function reset(): void {
    resolved.value = undefined
    failures.value = 0
    schedule()
  }

  function retry(): void {
    // Cleared before polling, as `schedule` would refuse to go on at three. The new poll doesn't
    // wait for the interval.
    failures.value = 0
    if (props.active) void poll()
  }

  watch([() => props.media, () => props.postId], reset, { immediate: true })
  watch(() => props.active, schedule)
  return { video, pending, unavailable, retry }
}
