/*
 * Checks and sends a post with all its settings, with a stop for boards that demand an approved
 * identity. A user known to be unverified gets a local failure shaped like the server's, so both
 * reach the same guide in `failed`. Other failures are told in the usual way.
 */
import { DROPPED, type Failure, failureOf, tellFailure } from '@/app/http/results'
import { markForumPostListDirty } from '@/areas/forum/posts/useForumChanges'
import { submitPost } from '@/areas/publish/api'
import type { SubmitRules } from '@/areas/publish/compose/useSubmit'
import { findSubmitProblem } from '@/areas/publish/form/submitChecks'
import { buildSubmitPayload } from '@/areas/publish/form/submitPayload'
import {
  getForumRealnameCopy,
  isForumRealnameRequiredResponse,
  refreshForumIdentityVerificationStatus,
  showForumRealnameGuide,
} from '@/areas/publish/realname'
import { storedNaishoAlias } from '@/areas/publish/stored'
import { firstText } from '@/lib/fields'
import { noteUser } from '@/stores/stored'

/** What the server would respond to a user who is known to be unverified. */
const unverified = (): Failure => ({
  ...failureOf('refused', getForumRealnameCopy('content')),
  body: { need_realname: 1 },
})

/** How a post with all its settings is checked and sent. */
export const fullPost: SubmitRules = {
  label: 'publishAction',
  findProblem: findSubmitProblem,
  async send(form, board, alias) {
    // Built before the first wait, so the request is based on the form as it was when sending
    // began.
    const payload = buildSubmitPayload(form, board, alias)
    // Noted before the wait as well: if the user has changed by the time the status is back, the
    // post is dropped instead of sent.
    const sameUser = noteUser()
    // Only a plain false stops here. Null means the status is unknown, and the server decides.
    if (board.requireRealname && (await refreshForumIdentityVerificationStatus()) === false) return unverified()
    if (!sameUser()) return DROPPED
    // Kept before the request, so the alias is remembered even if the post is then refused.
    if (alias) storedNaishoAlias.write(alias)
    return submitPost(payload, board)
  },
  sent: markForumPostListDirty,
  failed: (failure) =>
    isForumRealnameRequiredResponse(failure.body)
      ? showForumRealnameGuide(firstText(failure.body?.msg, failure.body?.message))
      : tellFailure(failure),
}
