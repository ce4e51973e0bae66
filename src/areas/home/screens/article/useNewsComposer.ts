import { computed, reactive, ref, shallowRef, toRef } from 'vue'
import { tellFailure } from '@/app/http/results'
import { toast } from '@/app/toast'
import { sendNewsComment } from '@/areas/home/news/api'
import { type NewsCommentRow, replyTargetOf } from '@/areas/home/news/newsComment'
import texts from '@/areas/home/texts/news'
import { useAction } from '@/composables/useAction'
import { useUnsentInput } from '@/composables/useUnsentInput'
import { useText } from '@/i18n/useText'
import { ensureLoggedIn } from '@/session/signIn'
import type { Article } from './useArticle'

const t = useText(texts)

/** Writing a comment. The draft lives as long as the page; whom it answers, only while the panel is open. */
export function useNewsComposer({ id }: Article, onSent: () => unknown) {
  const action = useAction()
  const showCommentPanel = ref(false)
  const draft = useUnsentInput(`news:${id}`, () => ({ text: '' }))
  const commentText = toRef(draft, 'text')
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
      sync() {
        commentText.value = ''
      },
      success: t('commentSuccess'),
      failed: (result) => tellFailure(result, t(result.why === 'unreachable' ? 'networkRetry' : 'commentFailed')),
      done() {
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
