import { computed } from 'vue'
import type { Failure, Result } from '@/app/http/results'
import { toast } from '@/app/toast'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { canSubmitForumVideo } from '@/areas/forum/posts/forumMedia'
import type { ComposeForm } from '@/areas/publish/form/composeForm'
import type { Problem } from '@/areas/publish/form/submitChecks'
import type { DiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import texts from '@/areas/publish/texts/compose'
import { useText } from '@/i18n/useText'
import { usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import type { ComposeMode } from './composeMode'
import type { ComposeState } from './useComposeState'

const t = useText(texts)

/** What a page checks and sends. */
export interface SubmitRules {
  /** On the button, for a new post. */
  label: 'publishAction' | 'confirm'
  findProblem(form: ComposeForm, board?: ForumBoard): Problem | undefined
  send(form: ComposeForm, board: ForumBoard): Promise<Result<DiscoverSubmitOutcome>>
  sent?(): void
  /** In place of the toast. */
  failed?(failure: Failure): unknown
}

export function useSubmit(state: ComposeState, mode: ComposeMode, rules: SubmitRules) {
  const { form, media, submitting } = state
  const page = usePage()

  const submitDisabled = computed(
    () =>
      submitting.value ||
      mode.status.is !== 'ready' ||
      media.uploadingCount > 0 ||
      !form.videos.every(canSubmitForumVideo),
  )
  const submitButtonText = computed(() => {
    if (mode.status.is === 'loading') return t('loading')
    if (submitting.value) return t(form.editPostId ? 'submitting' : 'publishLoading')
    if (media.uploadingCount > 0) return t('uploading')
    return t(form.editPostId ? 'saveChanges' : rules.label)
  })

  function showProblem(field: string, message: string): void {
    const place = page.scroller?.querySelector(`[data-field="${field}"]`)
    if (place) page.scrollTo(place, { smooth: true })
    void toast(message)
  }

  async function handleSubmit(): Promise<void> {
    if (submitDisabled.value || !ensureLoggedIn()) return
    const board = state.board.value
    const problem = rules.findProblem(form, board)
    if (problem) showProblem(...problem)
    if (problem || !board) return
    await state.action.run({
      call: () => rules.send(form, board),
      sync() {
        state.submitSucceeded.value = true
        rules.sent?.()
        mode.saved()
      },
      done: (outcome) => mode.finish(outcome, board),
      failed: rules.failed,
    })
  }

  return { submitDisabled, submitButtonText, handleSubmit }
}
