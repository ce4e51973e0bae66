import { isRefusal, tellFailure } from '@/app/http/results'
import { type ActionSteps, useAction } from '@/composables/useAction'
import { textOf } from '@/lib/fields'
import { ensureLoggedIn } from '@/session/signIn'
import type { ForumPostDetails } from './postDetails'
import type { PostDetails } from './usePostDetails'

interface PostActionSteps<T> extends Omit<ActionSteps<T>, 'failed'> {
  /** In place of `success`: the server's own words, else this text. */
  serverTextOr?: string
  /** Shown at once, before the reload. */
  changes?: Partial<ForumPostDetails>
  /** False where the response has told everything. */
  needsReload?: (data: T) => boolean
}

/** An action that changes a post on the server: sign-in check, request, toast and reload. */
export function usePostAction(details: PostDetails) {
  const action = useAction()

  async function run<T>({ serverTextOr, changes, needsReload, ...steps }: PostActionSteps<T>): Promise<void> {
    if (!ensureLoggedIn()) return
    await action.run<T>({
      ...steps,
      ...(serverTextOr && { success: (_data, msg) => msg || serverTextOr }),
      async call() {
        const result = await steps.call()
        return result.ok ? { ...result, msg: result.msg || textOf(result.body.message) } : result
      },
      async done(data) {
        if (changes) details.update(changes)
        await Promise.all([steps.done?.(data), needsReload?.(data) === false || details.loadPostDetail()])
      },
      // The page may show an older state, such as before the last place was taken.
      failed(result) {
        tellFailure(result, steps.failure)
        if (isRefusal(result)) void details.loadPostDetail()
      },
    })
  }

  return { run, busy: action.busy }
}

export type PostAction = ReturnType<typeof usePostAction>
