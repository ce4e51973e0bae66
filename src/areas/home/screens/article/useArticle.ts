import { watch } from 'vue'
import translationTexts from '@/app/texts/translation'
import { toast } from '@/app/toast'
import { fetchNewsDetail, reactToNews, translateNewsArticle } from '@/areas/home/news/api'
import { applyReaction, type ReactionSide, SIDES } from '@/areas/home/news/reactions'
import texts from '@/areas/home/texts/news'
import { useAction } from '@/composables/useAction'
import { useRecord } from '@/composables/useRecord'
import { currentLang } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { ensureLoggedIn } from '@/session/signIn'

const t = useText(texts)
const tTranslation = useText(translationTexts)

export type Article = ReturnType<typeof useArticle>

/** An article, and what its reader does with it. */
export function useArticle(id: Id) {
  const record = useRecord(() => fetchNewsDetail(id), { immediate: !!id })
  const action = useAction()

  async function react(side: ReactionSide): Promise<void> {
    if (!ensureLoggedIn()) return
    await action.run({
      key: side,
      call: () => reactToNews(id, side),
      done(answer) {
        if (!record.data) return
        const after = applyReaction(record.data, side, answer)
        record.update(after)
        void toast(t(after[SIDES[side].flag] ? `${side}Success` : `${side}Cancelled`))
      },
    })
  }

  const untranslated = { translatedTitle: '', translatedText: '', showTranslated: false }
  watch(currentLang, () => record.update(untranslated))

  async function toggleTranslation(): Promise<void> {
    const detail = record.data
    if (!detail) return
    if (detail.showTranslated && (detail.translatedTitle || detail.translatedText))
      return record.update({ showTranslated: false })
    const lang = currentLang.value
    await action.run({
      key: 'translate',
      call: () => translateNewsArticle(id, detail),
      done(translation) {
        if (lang !== currentLang.value) return
        if (translation.translatedTitle || translation.translatedText)
          record.update({ ...translation, showTranslated: true })
        else void toast(tTranslation('failed'))
      },
    })
  }

  return { id, record, busy: (key: ReactionSide | 'translate') => action.busy(key), react, toggleTranslation }
}
