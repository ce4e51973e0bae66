import { isRefusal, tellFailure } from '@/app/http/results'
import { usePageView } from './lostAnswers'
import { type ActionSteps, useAction } from './useAction'

/** For what others change too, or the user elsewhere: whoever is refused sees an older state, and gets the new one. */
export function useSharedAction() {
  const { run, busy } = useAction()
  const view = usePageView()
  return {
    busy,
    run: <T>(steps: ActionSteps<T>) =>
      run({
        failed(failure) {
          tellFailure(failure, steps.failure)
          if (isRefusal(failure)) void view?.refresh()
        },
        ...steps,
      }),
  }
}
