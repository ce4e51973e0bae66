import { computed, reactive, ref, toRef } from 'vue'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { sendNewsComment } from '@/areas/home/news/api'
import { type NewsCommentRow, replyTargetOf } from '@/areas/home/news/newsComment'
import texts from '@/areas/home/texts/news'
import { useAction } from '@/composables/useAction'
import { unsentPart, useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import { ensureLoggedIn } from '@/session/signIn'
import type { Article } from './useArticle'

const t = useText(texts)

/** Writing a comment. The draft lives as long as the page; whom it answers, as long as the panel. */
export function useNewsComposer({ id }: Article, onSent: () => unknown) {
  const action = useAction()
  const showCommentPanel = ref(false)
  const draft = useUnsentInput({ text: '', replyTo: undefined as NewsCommentRow | undefined })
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
    if (!action.busy()) hide()
  }

  async function send(): Promise<void> {
    const { text, replyTo } = draft
    const content = text.trim()
    if (!content) return void toast(t('commentRequired'))
    if (!ensureLoggedIn()) return
    await action.run({
      call: () => sendNewsComment(id, content, replyTo ? replyTargetOf(replyTo) : 0),
      sync() {
        draft.text = unsentPart(draft.text, text)
      },
      success: t('commentSuccess'),
      failure: t('commentFailed'),
      failed: (result) => tellFailure(result, t(result.why === 'unreachable' ? 'networkRetry' : 'commentFailed')),
      done() {
        if (!draft.text) hide()
        void onSent()
      },
    })
  }

  return reactive({
    showCommentPanel,
    commentText,
    commentSubmitLoading: computed(() => action.busy()),
    replyTargetName: computed(() => (draft.replyTo ? draft.replyTo.userName || t('anonymous') : '')),
    open,
    close,
    send,
  })
}

export type NewsComposer = ReturnType<typeof useNewsComposer>
