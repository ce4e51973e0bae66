import { type ComputedRef, computed, ref, watch } from 'vue'
import { post } from '@/app/http/request'
import { pinnedPost } from '@/areas/forum/boards/forumFrame'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { currentLang } from '@/i18n/catalog'
import { normalizeLangHeaderValue } from '@/i18n/languages'
import { extractTranslationsInOrder } from '@/i18n/translationAnswer'
import { cutText } from '@/lib/plainText'
import { onPageShow } from '@/platform/pages'
import { titleLanguage } from './titleLanguage'

/** The announcement's title, in the reader's language where the server holds a translation. */
export function usePinnedTitle(): ComputedRef<string> {
  const translated = ref('')
  const latest = useLatestRequest()

  async function translate(): Promise<void> {
    const isStale = latest.start()
    const title = pinnedPost.value?.title ?? ''
    const lang = currentLang.value
    const written = titleLanguage(title)
    if (!pinnedPost.value?.id || !written || written === lang) return
    // This call knows simplified Chinese under its older name.
    const fields = { texts: [title], lang: lang === 'zh-CN' ? 'zh' : normalizeLangHeaderValue(lang), cache_only: true }
    const answer = await post('/common/translation', fields)
    if (!isStale() && answer.ok) translated.value = extractTranslationsInOrder(answer.data)[0] ?? ''
  }

  watch(
    [pinnedPost, currentLang],
    () => {
      translated.value = ''
      void translate()
    },
    { immediate: true },
  )
  onPageShow((first) => {
    if (!first) void translate()
  })
  return computed(() => cutText(translated.value || (pinnedPost.value?.title ?? ''), 28))
}
