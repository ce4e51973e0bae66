// Sending what stands in a draft, such as a comment. Until it is known whether it has arrived, it outlives its page: the
// next one about the same finds it, and waits for the same response.

import type { AskOptions } from '@/app/dialogs'
import { failureOf, orArrived, type Result } from '@/app/http/results'
import { usePage } from '@/platform/pages'
import { type ActionSteps, useAction } from './useAction'

/** A page before this one has told it. */
const NO_ANSWER = { ...failureOf('unreachable'), told: true }

const underway = new WeakMap<object, Promise<Result<unknown>>>()

/** The draft comes from `useUnsentInput`, and is `about` something. `hasArrived` is asked where no response came. */
export function useDelivery<Sent>(
  draft: { onItsWay?: Sent },
  hasArrived: (sent: Sent) => Promise<boolean | undefined>,
  stepsFor: (sent: Sent) => Omit<ActionSteps<unknown>, 'call'>,
) {
  const page = usePage()
  const action = useAction()

  async function deliver(sent: Sent, send: () => Promise<Result<unknown>>, confirm?: AskOptions): Promise<void> {
    const steps = stepsFor(sent)
    await action.run({
      ...steps,
      confirm,
      async call() {
        draft.onItsWay = sent
        const request = send()
        underway.set(draft, request)
        const result = await request
        underway.delete(draft)
        // Whoever has left the page finds it there when they come back.
        if (!result.ok && page.isOpen() && !result.hasArrived) draft.onItsWay = undefined
        return result
      },
      sync(data) {
        draft.onItsWay = undefined
        steps.sync?.(data)
      },
    })
  }

  const last = draft.onItsWay
  if (last) void deliver(last, () => underway.get(draft) ?? orArrived(NO_ANSWER, () => hasArrived(last)))

  return { deliver, busy: () => action.busy() }
}
