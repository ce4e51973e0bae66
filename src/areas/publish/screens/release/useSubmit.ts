/*
 * Drives the submit button and the way a post takes from form to server. A press is checked for
 * readiness, login and form problems before the shared action runs the request. The outcome then
 * goes to the mode, which knows whether a new post or an edit is being finished. A failure ends in
 * the identity guide or in the usual message.
 */
import { computed } from 'vue'
import { type Failure, tellFailure } from '@/app/http/request'
import { toast } from '@/app/toast'
import type { ForumBoard } from '@/areas/forum/boards/forumBoard'
import { canSubmitForumVideo } from '@/areas/forum/posts/forumMedia'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import { submitPost } from '@/areas/publish/api'
import { findSubmitProblem } from '@/areas/publish/form/submitChecks'
import { buildSubmitPayload } from '@/areas/publish/form/submitPayload'
import {
  isForumRealnameRequiredResponse,
  refreshForumIdentityVerificationStatus,
  showForumRealnameGuide,
} from '@/areas/publish/realname'
import { storedNaishoAlias } from '@/areas/publish/stored'
import texts from '@/areas/publish/texts/compose'
import { useText } from '@/i18n/useText'
import { firstText } from '@/lib/fields'
import { usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import type { ComposeMode } from './composeMode'
import type { ComposeState } from './useComposeState'

const t = useText(texts)

/** What the server would respond to a user who is known to be unverified. */
const UNVERIFIED: Failure = { ok: false, why: 'refused', told: false, message: '', body: { need_realname: 1 } }

export function useSubmit(state: ComposeState, mode: ComposeMode) {
  const { form, media, submitting } = state
  const page = usePage()

  // A post without videos passes the last condition, since `every` is true for an empty list.
  const submitDisabled = computed(
    () =>
      submitting.value ||
      mode.status.is !== 'ready' ||
      media.uploadingCount > 0 ||
      !form.videos.every(canSubmitForumVideo),
  )
  // The first case that applies wins, so a submit in progress hides the upload text. The id of an
  // edited post selects the wording for saving instead of publishing.
  const submitButtonText = computed(() => {
    if (mode.status.is === 'loading') return t('loading')
    if (submitting.value) return t(form.editPostId ? 'submitting' : 'publishLoading')
    if (media.uploadingCount > 0) return t('uploading')
    return t(form.editPostId ? 'saveChanges' : 'publishAction')
  })

  async function send(board: ForumBoard) {
    // Built before the identity check, which may wait for the server.
    const payload = buildSubmitPayload(form, board)
    // Null, an unknown status, goes on to the server. Only false is answered here, in the form the
    // server would use.
    if (board.requireRealname && (await refreshForumIdentityVerificationStatus()) === false) return UNVERIFIED
    if (payload.display_name_override) storedNaishoAlias.write(payload.display_name_override)
    return submitPost(payload, board)
  }

  // The toast appears even if the field has no element on the page to scroll to.
  function showProblem(field: string, message: string): void {
    const place = page.scroller?.querySelector(`[data-field="${field}"]`)
    if (place) page.scrollTo(place, { smooth: true })
    void toast(message)
  }

  async function handleSubmit(): Promise<void> {
    // Checked again here, so a call that gets past the disabled button does nothing.
    if (submitDisabled.value || !ensureLoggedIn()) return
    const board = state.board.value
    const problem = findSubmitProblem(form, board)
    if (problem) showProblem(...problem)
    // Without a board there is nowhere to send the post, even if no problem was reported.
    if (problem || !board) return
    await state.action.run({
      call: () => send(board),
      sync() {
        // useEditPost reads this flag, and with it set the page no longer counts as changed when
        // it closes.
        state.submitSucceeded.value = true
        markForumPostListDirty()
        mode.saved()
      },
      // Uses the board taken at the start, so a selection changed during the request doesn't
      // affect where the user is led.
      done: (outcome) => mode.finish(outcome, board),
      failed: (failure) =>
        isForumRealnameRequiredResponse(failure.body)
          ? showForumRealnameGuide(firstText(failure.body?.msg, failure.body?.message))
          : tellFailure(failure),
    })
  }

  return { submitDisabled, submitButtonText, handleSubmit }
}
