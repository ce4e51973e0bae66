/*
 * Ties text, mentions, pictures and an alias into one draft and sends it. Opening the panel needs
 * a signed-in user and settles whom the draft answers. `submitComment` takes a copy of the draft
 * and gives it to the delivery, which can look for the comment with `hasArrived` when no answer
 * comes. Once it has arrived, only the sent part leaves the draft, so typing may go on meanwhile.
 * The list is then loaded again and scrolled into view.
 */
import { computed, reactive, ref, toRef } from 'vue'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import type { PostDetails } from '@/areas/forum/details/usePostDetails'
import { publishedName } from '@/areas/forum/posts/publishedName'
import texts from '@/areas/forum/texts/comments'
import postTexts from '@/areas/forum/texts/post'
import { useDelivery } from '@/composables/useDelivery'
import { usePictureUploads } from '@/composables/usePictureUploads'
import { unsentPart, useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import { onPageHide, usePage } from '@/platform/pages'
import { ensureLoggedIn } from '@/session/signIn'
import { hasArrived, newestCommentId, type SentComment, sendComment } from './api'
import { type ForumComment, resolveReplyCommentId } from './forumComment'
import { type MentionCandidate, mentionedIn } from './mentions'
import type { CommentAnchors } from './useCommentAnchors'
import type { Comments } from './useComments'
import { useMentions } from './useMentions'

const t = useText(texts)
const tPost = useText(postTexts)

export type CommentComposer = ReturnType<typeof useCommentComposer>

export interface ComposerRules {
  /** False leaves a comment on a locked post to the server. */
  checksLock?: boolean
  /** False asks for no alias, not even on the secret-talk board. */
  takesAlias?: boolean
}

const emptyDraft = () => ({
  text: '',
  /** Undefined until it is typed. */
  alias: undefined as string | undefined,
  images: [] as string[],
  mentionedUsers: [] as MentionCandidate[],
  replyTo: undefined as ForumComment | undefined,
  /** What has been sent, until it is known to have arrived or not. */
  onItsWay: undefined as SentComment | undefined,
})

/** Writing a comment. The draft lives as long as the page; whom it answers, until the user closes the panel. */
export function useCommentComposer(
  details: PostDetails,
  comments: Comments,
  anchors: CommentAnchors,
  { checksLock = true, takesAlias = true }: ComposerRules = {},
) {
  const page = usePage()
  const showCommentPanel = ref(false)
  const draft = useUnsentInput(emptyDraft(), { about: details.id })
  const commentText = toRef(draft, 'text')
  /** Whoever answers below their own secret goes on under its name. */
  const naishoCommentAlias = computed({
    // An alias that was emptied by hand is '' and stays so; only undefined falls back to the
    // earlier one.
    get: () => draft.alias ?? details.rights.ownAlias ?? '',
    set: (typed) => {
      draft.alias = typed
    },
  })
  // Mentions and pictures work on refs into the draft, so what they change is kept and sent with
  // it.
  const mentions = useMentions(commentText, toRef(draft, 'mentionedUsers'))
  const pictures = usePictureUploads({
    limit: 1,
    sources: ['album', 'camera'],
    urls: toRef(draft, 'images'),
    overlay: false,
  })
  // A post that hasn't loaded counts as unlocked.
  const isLocked = computed(() => checksLock && !!details.post?.isLocked)
  const asksForAlias = computed(() => takesAlias && !!details.post?.isNaisho)
  /** Whoever has no name is answered, too. */
  const replyTarget = computed(() =>
    draft.replyTo ? t('replyToUserPlaceholder', { name: draft.replyTo.username || tPost('fallbackUser') }) : '',
  )
  // True while the picture picker is open.
  let picking = false
  // Closing the panel lets go of the answered comment, but one that is still on its way knows its
  // own.
  if (draft.onItsWay) draft.replyTo = draft.onItsWay.replyTo

  /** A text that was begun before a look into another app, or a reload, still answers the same comment. */
  function open(target = draft.text ? draft.replyTo : undefined): void {
    // A guest gets no further, and the draft stays as it was.
    if (!ensureLoggedIn()) return
    draft.replyTo = target
    showCommentPanel.value = true
  }

  // Keeps `draft.replyTo`, unlike `closeCommentPanel`: leaving the page for a moment is no
  // decision to answer nobody.
  function hide(): void {
    showCommentPanel.value = false
    picking = false
    mentions.hide()
  }

  function answerNobody(): void {
    draft.replyTo = undefined
  }

  function closeCommentPanel(): void {
    hide()
    answerNobody()
  }

  // A phone hides the app while a picture is picked.
  onPageHide(() => (picking && page.isTop()) || hide())

  async function chooseCommentImages(): Promise<void> {
    // `delivery` is declared further down, which works because this runs only after setup.
    if (!ensureLoggedIn() || delivery.busy() || pictures.uploading) return
    if (!pictures.room) return void toast(t('commentImageLimit'))
    // Set before the picker opens, as the app may be hidden while `choose` is still waiting.
    picking = true
    await pictures.choose()
    picking = false
  }

  // Empty when nothing is in the way. An upload comes first, since its picture may be all that the
  // comment has; text or a picture alone is enough.
  function obstacle(): string {
    if (pictures.uploading) return t('imageUploadingShort')
    if (!commentText.value.trim() && !pictures.urls.length) return t('commentInputRequired')
    return isLocked.value ? t('postLocked') : ''
  }

  async function refreshCommentsAndScrollToComment(): Promise<void> {
    // Not awaited: scrolling has to wait for the comments only.
    void details.loadPostDetail()
    await comments.reload()
    await anchors.scrollToCommentSection()
  }

  function forget({ content, images }: SentComment): void {
    // The sent text was trimmed, so spaces at the start would keep it from matching. If "Thanks"
    // was sent and the field holds "Thanks a lot", "a lot" stays.
    draft.text = unsentPart(draft.text.trimStart(), content)
    // A picture added since the copy was made isn't in `images` and stays.
    draft.images = draft.images.filter((url) => !images.includes(url))
    // Must follow the shortening of the text, so that a mention survives only if it stands in the
    // rest.
    draft.mentionedUsers = mentionedIn(draft.text, draft.mentionedUsers)
    // What was typed meanwhile goes out under the same name.
    if (!draft.text) draft.alias = undefined
  }

  const delivery = useDelivery<SentComment>(draft, hasArrived, (sent) => ({
    sync: () => forget(sent),
    success: t('commentSuccess'),
    failure: t('commentFailed'),
    failed: (result) => tellFailure(result, result.why === 'unreachable' ? '' : t('commentFailed')),
    done() {
      // With text left, the panel stays open and the draft still answers the same comment.
      if (!draft.text) closeCommentPanel()
      void refreshCommentsAndScrollToComment()
    },
  }))

  async function submitComment(): Promise<void> {
    if (obstacle()) return void toast(obstacle())
    if (!ensureLoggedIn()) return
    // `confirm` goes on to the delivery, which can ask before an alias is published where the
    // board doesn't hide names.
    const { alias, confirm } = publishedName(naishoCommentAlias.value, asksForAlias.value)
    // A copy, because the draft may change while this is under way. `newestBefore` is read before
    // sending, so that only a comment with a higher id can be taken for this one.
    const sent = {
      postId: details.id,
      content: draft.text.trim(),
      replyTo: draft.replyTo,
      images: [...pictures.urls],
      newestBefore: newestCommentId(),
    }
    // Mentions and alias stay out of `sent`, as `hasArrived` doesn't compare them. An undefined
    // alias leaves its field out of the request.
    const comment = { ...sent, mentionIds: mentions.ids(), alias: takesAlias ? alias : undefined }
    await delivery.deliver(sent, () => sendComment(comment), confirm)
  }

  return reactive({
    showCommentPanel,
    commentText,
    naishoCommentAlias,
    mentions,
    pictures,
    isLocked,
    asksForAlias,
    sendLabel: computed(() => (isLocked.value ? t('postLocked') : delivery.busy() ? t('commentSending') : undefined)),
    commentSubmitting: computed(() => delivery.busy()),
    replyTarget,
    commentPlaceholder: computed(() => (draft.replyTo?.username && replyTarget.value) || t('replyToPlaceholder')),
    // Passes nothing on, so that a click event can't be taken for the comment to answer.
    showCommentInput: () => open(),
    showReplyInput(comment: ForumComment): void {
      // A comment with a made-up id such as "2-3" has thread 0 and can't be answered, so the panel
      // stays shut.
      if (resolveReplyCommentId(comment)) open(comment)
    },
    answerNobody,
    closeCommentPanel,
    chooseCommentImages,
    submitComment,
  })
}
