import { watch } from 'vue'
import type { Result } from '@/app/http/results'
import texts from '@/app/texts/translation'
import { toast } from '@/app/toast'
import { currentLang } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'
import type { Id } from '@/lib/fields'
import { useAction } from './useAction'
import type { PagedRows } from './usePagedList'

const t = useText(texts)

interface TranslatableRow {
  id: Id
  /** Empty until it has been asked for. */
  translatedText: string
  showTranslated: boolean
}

/** Translates a list's rows at a tap, and puts the translation away at the next. It holds for one language. */
export function useRowTranslations<Row extends TranslatableRow>(
  list: Pick<PagedRows<Row>, 'rows' | 'update'>,
  translate: (row: Row) => Promise<Result<string>>,
) {
  const action = useAction()
  const change = (row: Row, changes: Partial<TranslatableRow>) => list.update(row.id, changes as Partial<Row>)

  watch(currentLang, () => {
    for (const row of list.rows) if (row.translatedText) change(row, { translatedText: '', showTranslated: false })
  })

  function toggleTranslation(row: Row): void {
    if (row.translatedText) return change(row, { showTranslated: !row.showTranslated })
    const lang = currentLang.value
    const failed = () => void toast(t('failed'))
    void action.run({
      key: row.id,
      call: () => translate(row),
      done(translatedText) {
        if (!translatedText) failed()
        else if (lang === currentLang.value) change(row, { translatedText, showTranslated: true })
      },
      failed: ({ told }) => told || failed(),
    })
  }

  return { isTranslating: action.busy, toggleTranslation }
}
