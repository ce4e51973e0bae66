import { computed, reactive, ref, shallowRef } from 'vue'
import { tellFailure } from '@/app/http/request'
import { toast } from '@/app/toast'
import { sendNewsComment } from '@/areas/home/news/api'
import { type NewsCommentRow, replyTargetOf } from '@/areas/home/news/newsComment'
import texts from '@/areas/home/texts/news'
import { useAction } from '@/composables/useAction'
import { useText } from '@/i18n/useText'
import { ensureLoggedIn } from '@/session/signIn'
import type { Article } from './useArticle'

const t = useText(texts)

/** Writing a comment. The draft lives as long as the page; whom it answers, only while the panel is open. */
export function useNewsComposer({ id }: Article, onSent: () => unknown) {
  const action = useAction()
  const showCommentPanel = ref(false)
  const commentText = ref('')
  const replyTo = shallowRef<NewsCommentRow>()

  function open(target?: NewsCommentRow): void {
    if ((target && !replyTargetOf(target)) || !ensureLoggedIn()) return
    replyTo.value = target
    showCommentPanel.value = true
  }

  function close(): void {
    if (!action.busy()) showCommentPanel.value = false
  }

  async function send(): Promise<void> {
    const content = commentText.value.trim()
    if (!content) return void toast(t('commentRequired'))
    if (!ensureLoggedIn()) return
    await action.run({
      call: () => sendNewsComment(id, content, replyTo.value ? replyTargetOf(replyTo.value) : 0),
      success: t('commentSuccess'),
      failed: (result) => tellFailure(result, t(result.why === 'unreachable' ? 'networkRetry' : 'commentFailed')),
      done() {
        commentText.value = ''
        showCommentPanel.value = false
        void onSent()
      },
    })
  }

  return reactive({
    showCommentPanel,
    commentText,
    commentSubmitLoading: computed(() => action.busy()),
    replyTargetName: computed(() => (replyTo.value ? replyTo.value.userName || t('anonymous') : '')),
    open,
    close,
    send,
  })
}

export type NewsComposer = ReturnType<typeof useNewsComposer>
