import { isRefusal, tellFailure } from '@/app/http/results'
import { usePageView } from '@/composables/lostAnswers'
import { type ActionSteps, useAction } from '@/composables/useAction'

/** For orders and refunds, which the shop changes too: whoever is refused sees an older state, and gets the new one. */
export function useSharedAction() {
  const { run, busy } = useAction()
  const view = usePageView()
  return {
    busy,
    run: <T>(steps: Omit<ActionSteps<T>, 'failed'>) =>
      run({
        ...steps,
        failed(failure) {
          tellFailure(failure, steps.failure)
          if (isRefusal(failure)) void view?.refresh()
        },
      }),
  }
}
