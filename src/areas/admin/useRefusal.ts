import { type Failure, tellFailure } from '@/app/http/request'
import { toast } from '@/app/toast'
import { usePageTimer } from '@/composables/usePageTimer'
import { relaunch } from '@/platform/pages'

const LEAVE_AFTER = 300

/** Turns the user away to the user centre, once. A server that could not be asked has refused nobody, and says so. */
export function useRefusal(noPermission: () => string): (failure?: Failure) => void {
  const timer = usePageTimer()
  let refused = false
  return (failure) => {
    if (refused) return
    refused = true
    if (failure && (failure.status ?? 500) >= 500) tellFailure(failure)
    else void toast(noPermission())
    timer.after(LEAVE_AFTER, () => relaunch('/pages/user'))
  }
}
