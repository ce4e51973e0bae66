import { computed } from 'vue'
import { DROPPED, type Failure, isUnanswered, type Result, successOf } from '@/app/http/results'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { canSubmitForumVideo } from '@/areas/forum/posts/forumMedia'
import { publishedName } from '@/areas/forum/posts/publishedName'
import { isNaishoCategory } from '@/areas/publish/boards/publishBoards'
import type { ComposeForm } from '@/areas/publish/form/composeForm'
import { askToLook } from '@/areas/publish/maybePublished'
import type { DiscoverSubmitOutcome } from '@/areas/publish/submitOutcome'
import texts from '@/areas/publish/texts/compose'
import { useAction } from '@/composables/useAction'
import { type FieldProblem, useFirstProblem } from '@/composables/useFieldProblem'
import { useText } from '@/i18n/useText'
import { ensureLoggedIn } from '@/session/signIn'
import type { ComposeMode } from './composeMode'
import type { ComposeState } from './useComposeState'

const t = useText(texts)

/** What a page checks and sends. */
export interface SubmitRules {
  /** On the button, for a new post. */
  label: 'publishAction' | 'confirm'
  findProblem(form: ComposeForm, board?: ForumBoard): FieldProblem | undefined
  send(form: ComposeForm, board: ForumBoard, alias: string): Promise<Result<DiscoverSubmitOutcome>>
  sent?(): void
  /** In place of the toast. */
  failed?(failure: Failure): unknown
}

export function useSubmit(state: ComposeState, mode: ComposeMode, rules: SubmitRules) {
  const { form, media, submitting } = state
  const isComplete = useFirstProblem(() => rules.findProblem(form, state.board.value))

  /** What the post goes out with isn't all on the screen yet: a board brings fields of its own. */
  const isLoading = computed(
    () => mode.status.is === 'loading' || (!state.board.value && state.boards.state === 'loading'),
  )
  const submitDisabled = computed(
    () =>
      isLoading.value ||
      submitting.value ||
      mode.status.is !== 'ready' ||
      media.uploadingCount > 0 ||
      !form.videos.every(canSubmitForumVideo),
  )
  const submitButtonText = computed(() => {
    if (isLoading.value) return t('loading')
    if (submitting.value) return t(form.editPostId ? 'submitting' : 'publishLoading')
    if (media.uploadingCount > 0) return t('uploading')
    return t(form.editPostId ? 'saveChanges' : rules.label)
  })

  async function send(written: ComposeForm, board: ForumBoard, alias: string) {
    mode.onItsWay?.write(true)
    const result = await rules.send(written, board, alias)
    if (result.ok || !isUnanswered(result)) mode.onItsWay?.remove()
    return result
  }

  const question = useAction()
  /** Asked once for a double tap: a second question would stay, and send the post that is out by then once more. */
  const mayBeSentAgain = () =>
    question.run({ call: async () => ((await askToLook('publishAgain')) ? successOf(undefined) : DROPPED) })

  async function handleSubmit(): Promise<void> {
    if (submitDisabled.value || !ensureLoggedIn()) return
    const board = state.board.value
    if (!isComplete() || !board) return
    // Another try waits for the server first, and the author may go on to another board meanwhile.
    const written = { ...form }
    if (mode.onItsWay?.read() && !(await mayBeSentAgain())) return
    const { alias, confirm } = publishedName(written.displayNameOverride, isNaishoCategory(board))
    await state.action.run({
      confirm,
      call: () => send(written, board, alias),
      sync() {
        state.submitSucceeded.value = true
        rules.sent?.()
        mode.saved()
      },
      done: (outcome) => mode.finish(outcome, board),
      failed: rules.failed,
    })
  }

  return { isLoading, submitDisabled, submitButtonText, handleSubmit }
}
