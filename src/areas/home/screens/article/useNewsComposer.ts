import { computed, reactive, ref, toRef } from 'vue'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { hasArrived, newestNewsCommentId, type SentNewsComment, sendNewsComment } from '@/areas/home/news/api'
import { type NewsCommentRow, replyTargetOf } from '@/areas/home/news/newsComment'
import texts from '@/areas/home/texts/news'
import { useDelivery } from '@/composables/useDelivery'
import { unsentPart, useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import { ensureLoggedIn } from '@/session/signIn'
import type { Article } from './useArticle'

const t = useText(texts)

/** Writing a comment. The draft lives as long as the page; whom it answers, as long as the panel. */
export function useNewsComposer({ id }: Article, onSent: () => unknown) {
  const showCommentPanel = ref(false)
  const empty = {
    text: '',
    replyTo: undefined as NewsCommentRow | undefined,
    onItsWay: undefined as SentNewsComment | undefined,
  }
  const draft = useUnsentInput(empty, { about: id })
  const commentText = toRef(draft, 'text')

  /** A text that outlived a reload still answers the same comment. */
  let reloadedTarget = draft.text ? draft.replyTo : undefined

  function open(target = reloadedTarget): void {
    if ((target && !replyTargetOf(target)) || !ensureLoggedIn()) return
    reloadedTarget = undefined
    draft.replyTo = target
    showCommentPanel.value = true
  }

  function hide(): void {
    showCommentPanel.value = false
    draft.replyTo = undefined
  }

  function close(): void {
    if (!delivery.busy()) hide()
  }

  const delivery = useDelivery<SentNewsComment>(draft, hasArrived, ({ content }) => ({
    sync() {
      draft.text = unsentPart(draft.text.trimStart(), content)
    },
    success: t('commentSuccess'),
    failure: t('commentFailed'),
    failed: (result) => tellFailure(result, t(result.why === 'unreachable' ? 'networkRetry' : 'commentFailed')),
    done() {
      if (!draft.text) hide()
      void onSent()
    },
  }))

  async function send(): Promise<void> {
    const content = draft.text.trim()
    if (!content) return void toast(t('commentRequired'))
    if (!ensureLoggedIn()) return
    const replyCommentId = draft.replyTo ? replyTargetOf(draft.replyTo) : 0
    const comment = { newsId: id, content, replyCommentId, newestBefore: newestNewsCommentId() }
    await delivery.deliver(comment, () => sendNewsComment(comment))
  }

  return reactive({
    showCommentPanel,
    commentText,
    commentSubmitLoading: computed(() => delivery.busy()),
    replyTargetName: computed(() => (draft.replyTo ? draft.replyTo.userName || t('anonymous') : '')),
    open,
    close,
    send,
  })
}

export type NewsComposer = ReturnType<typeof useNewsComposer>
