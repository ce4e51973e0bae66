import { type Failure, tellFailure } from '@/app/http/results'
import { useTurnAway } from '@/composables/useTurnAway'
import { relaunch } from '@/platform/pages'

/** Turns the user away to the user centre, once. A server that could not be asked has refused nobody, and says so. */
export function useRefusal(noPermission: () => string): (failure?: Failure) => void {
  const turnAway = useTurnAway()
  let refused = false
  return (failure) => {
    if (refused) return
    refused = true
    const unanswered = failure && (failure.status ?? 500) >= 500
    if (unanswered) tellFailure(failure)
    turnAway(unanswered ? '' : noPermission(), () => relaunch('/pages/user'))
  }
}
