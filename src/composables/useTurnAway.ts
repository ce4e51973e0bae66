import { toast } from '@/app/toast'
import { usePageTimer } from './usePageTimer'

const LEAVE_AFTER = 300

/** For a page that has nothing to show: says why, and leaves a moment later. */
export function useTurnAway(): (reason: string, leave: () => unknown) => void {
  const timer = usePageTimer()
  return (reason, leave) => {
    if (reason) void toast(reason)
    timer.after(LEAVE_AFTER, leave)
  }
}
