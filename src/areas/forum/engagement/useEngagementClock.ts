import { type Ref, ref, watch } from 'vue'
import { usePageTimer } from '@/composables/usePageTimer'
import { nowInSeconds } from '@/lib/nowInSeconds'
import { onPageShow } from '@/platform/pages'
import type { Engagement } from './engagement'

/** The time in seconds, as far as it matters to what is open: it moves on when a start or a deadline is reached. */
export function useEngagementClock(engagement: () => Engagement): Ref<number> {
  const now = ref(nowInSeconds())
  const timer = usePageTimer()

  function moveOn(): void {
    now.value = nowInSeconds()
    const { signupStartAt, signupEndAt, eventStartAt } = engagement()
    const next = Math.min(...[signupStartAt, signupEndAt, eventStartAt].filter((time) => time > now.value))
    if (Number.isFinite(next)) timer.after(next * 1000 - Date.now(), moveOn)
    else timer.stop()
  }

  watch(engagement, moveOn, { immediate: true })
  // The timer stands still while the page is out of sight.
  onPageShow(moveOn)
  return now
}
