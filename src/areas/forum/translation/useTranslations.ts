// Brings translations onto the records of a page: those that the server holds already when the records arrive, on every
// show and after a change of language (of a long list: for the rows in view); a new one when the user asks for it.

import { reactive, watch } from 'vue'
import { post } from '@/app/http/request'
import texts from '@/app/texts/translation'
import { toast } from '@/app/toast'
import { translateTexts } from '@/app/translateTexts'
import { useBoardNames } from '@/areas/forum/boards/useBoardTexts'
import { useRowsInView } from '@/composables/useRowsInView'
import { currentLang } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'
import { type Id, innerData, recordOf, wireId } from '@/lib/fields'
import { onPageShow } from '@/platform/pages'
import {
  applyQuestionTitles,
  applyTranslation,
  hideTranslation,
  isTranslated,
  resetTranslation,
  showTranslation,
  type Translatable,
  type TranslationMode,
  titledQuestions,
  translationSourceKey,
  untranslated,
} from './translations'

const t = useText(texts)
const BATCH = 50
const typeOf = (mode: TranslationMode) => (mode === 'comment' ? 'comment' : 'post')

/** Whether an answer still fits: the reader may have changed the language, or the author the text. */
const stillFits = (record: Translatable, lang: string, source: string) =>
  currentLang.value === lang && translationSourceKey(record) === source

async function askForTitles(record: Translatable, lang: string, cacheOnly = false): Promise<string[]> {
  const titles = titledQuestions(record).map(({ title = '' }) => title)
  if (!titles.length) return []
  const result = await translateTexts(titles, { lang, cacheOnly, quiet: false })
  return result.ok ? result.data : []
}

/** Fills in what the server holds. Says nothing when there is nothing. */
export async function hydratePostTranslations(
  records: readonly Translatable[],
  mode: TranslationMode = 'list',
): Promise<void> {
  const lang = currentLang.value
  const asked = records
    .filter(({ id }) => Number(id) > 0)
    .map((record) => ({ record, source: resetTranslation(record, lang) }))
  const ids = [...new Set(asked.map(({ record }) => record.id))]
  const batches = Array.from({ length: Math.ceil(ids.length / BATCH) }, (_, i) => ids.slice(i * BATCH, (i + 1) * BATCH))

  await Promise.all(
    batches.map(async (batch) => {
      const result = await post('/bbs/common/cachedTranslations', { type: typeOf(mode), ids: batch, lang })
      const held = result.ok ? recordOf(recordOf(innerData(result.data)).translations) : {}
      for (const { record, source } of asked) {
        const translation = batch.includes(record.id) && held[record.id]
        if (translation && stillFits(record, lang, source)) applyTranslation(record, recordOf(translation), mode)
      }
    }),
  )
  if (mode !== 'detail' || currentLang.value !== lang) return
  await Promise.all(
    asked.map(async ({ record, source }) => {
      const titles = await askForTitles(record, lang, true)
      if (stillFits(record, lang, source)) applyQuestionTitles(record, titles)
    }),
  )
}

export interface RecordTranslations {
  /** What the record's `TranslateButton` shows. */
  stateOf: (record: Translatable) => { busy: boolean; translated: boolean }
  /** Shows the translation or the author's own words. True when that changed. */
  toggle: (record: Translatable) => Promise<boolean>
  /** The name of a row's board in the reader's language. */
  boardName: (name: string) => string
}

/** `const translations = useTranslations(() => list.rows)`, and `<PostCard :translations="translations" …>`. */
export function useTranslations(
  records: () => readonly Translatable[],
  mode: TranslationMode = 'list',
): RecordTranslations {
  /** The record that is being translated, one at a time. A set, so that no other row is drawn anew. */
  const busy = reactive(new Set<Id>())
  const hydrate = useRowsInView(records, BATCH, (rows) => void hydratePostTranslations(rows, mode))
  const arrived = new WeakSet<Translatable>()
  const boardName = useBoardNames(() => records().map(({ categoryName }) => categoryName))

  watch(
    records,
    (now, before = []) => {
      // The rows of a tab that was closed may have missed a change of language.
      const fresh = now.filter((record) => !arrived.has(record) || record.cachedTranslationLang !== currentLang.value)
      // A list that was loaded anew goes on in the words that its reader has seen.
      const known = new Map(fresh.length ? before.map((record) => [record.id, record]) : [])
      for (const record of fresh) {
        const seen = known.get(record.id)
        if (seen) Object.assign(record, untranslated({ ...seen }))
        resetTranslation(record, currentLang.value)
        arrived.add(record)
      }
      hydrate(fresh)
    },
    { immediate: true },
  )
  watch(currentLang, (lang) => {
    for (const record of records()) resetTranslation(record, lang)
    hydrate(records())
  })
  onPageShow((first) => {
    if (!first) hydrate(records())
  })

  async function translate(tapped: Translatable, lang: string, source: string): Promise<boolean> {
    // What is loaded anew meanwhile has another object for it.
    const record = () => records().find(({ id }) => id === tapped.id) ?? tapped
    const result = await post('/bbs/common/translation', { type: typeOf(mode), id: wireId(tapped.id), lang })
    if (!stillFits(record(), lang, source)) return false
    record().cachedTranslationHidden = false
    const found = result.ok && applyTranslation(record(), recordOf(innerData(result.data)), mode)
    const titles = mode === 'detail' ? await askForTitles(tapped, lang) : []
    if (!stillFits(record(), lang, source)) return false
    const foundTitles = applyQuestionTitles(record(), titles)
    if (!found && !foundTitles) void toast(t('failed'))
    return found || foundTitles
  }

  async function toggleCachedPostTranslation(record: Translatable): Promise<boolean> {
    if (!Number(record.id)) return false
    const lang = currentLang.value
    const source = resetTranslation(record, lang)
    if (record.showTranslated) hideTranslation(record)
    else if (isTranslated(record, mode)) showTranslation(record)
    else {
      if (busy.size) return false
      busy.add(record.id)
      const changed = await translate(record, lang, source)
      busy.delete(record.id)
      return changed
    }
    return true
  }
  return {
    stateOf: ({ id, showTranslated, translatedText, translatedExcerpt }) => ({
      busy: busy.has(id),
      translated: !!showTranslated && !!(translatedText || translatedExcerpt),
    }),
    toggle: toggleCachedPostTranslation,
    boardName,
  }
}
