// Local news of a place: the few newest for the home page's card, or all of them page by page.

import { computed, onScopeDispose, reactive, ref, shallowRef, watch } from 'vue'
import translationTexts from '@/app/texts/translation'
import { toast } from '@/app/toast'
import { fetchLocalRss, type LocalRssAnswer, translateLocalRssTitle } from '@/areas/home/api'
import { usePagedList } from '@/composables/usePagedList'
import { currentLang } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'
import { type LocalRssItem, type LocalRssSelection, nextPinEnd, type RssCategory } from './localRss'

const t = useText(translationTexts)

/** What the last card showed, so that the next home page starts with it instead of a gap. */
let lastCard: { key: string; result: LocalRssAnswer } | undefined

interface Wanted {
  selection?: LocalRssSelection
  full?: boolean
  /** Whether the host is in sight: nothing is loaded while it is not. */
  active: boolean
}

export function useLocalRss(wanted: () => Wanted) {
  const category = ref<RssCategory | ''>('')
  const about = shallowRef<LocalRssAnswer>()
  const list = usePagedList(fetchPage)
  const key = computed(() => {
    const { selection, full } = wanted()
    return selection ? JSON.stringify([currentLang.value, selection, category.value, !!full]) : ''
  })
  let timer: ReturnType<typeof setTimeout> | undefined
  /** Pins that had run out in an answer: one reload is enough. */
  const awaitedPins = new Set<string>()

  async function fetchPage(page: number) {
    const { selection, full } = wanted()
    const asked = key.value
    const result = await fetchLocalRss(selection ?? { region_id: '', pref_id: '', city: '' }, {
      page,
      full,
      category: category.value,
    })
    if (!result.ok || asked !== key.value) return result
    about.value = result.data
    if (!full) lastCard = { key: asked, result: result.data }
    clearTimeout(timer)
    const due = nextPinEnd([...(page > 1 ? list.rows : []), ...result.data.rows], result.data.time, awaitedPins)
    if (due && wanted().active) timer = setTimeout(list.refresh, due)
    return result
  }

  watch(
    key,
    (now) => {
      clearTimeout(timer)
      list.clear()
      about.value = lastCard?.key === now ? lastCard.result : undefined
      if (about.value) list.restore({ ...about.value, next: 2 })
      if (now && wanted().active) void list.restart()
    },
    { immediate: true },
  )
  watch(
    () => wanted().active,
    (active) => {
      clearTimeout(timer)
      if (active && key.value) void list.refresh()
    },
  )
  onScopeDispose(() => clearTimeout(timer))

  /** By language and title, so that a notice keeps its translation as long as it says the same. */
  const translations = reactive(new Map<string, { text: string; shown: boolean }>())
  const translationKey = ({ title }: LocalRssItem) => `${currentLang.value}\n${title}`
  const translationOf = (item: LocalRssItem) => translations.get(translationKey(item))
  /** The notices that wait for theirs. */
  const translating = reactive(new Set<string>())

  async function translate(item: LocalRssItem): Promise<void> {
    const known = translationOf(item)
    if (known) {
      known.shown = !known.shown
      return
    }
    if (translating.has(item.id)) return
    translating.add(item.id)
    const own = translationKey(item)
    const result = await translateLocalRssTitle(item.title)
    translating.delete(item.id)
    if (result.ok && result.data) translations.set(own, { text: result.data, shown: true })
    else void toast(t('failed'))
  }

  return { list, about, category, translating, translationOf, translate }
}
