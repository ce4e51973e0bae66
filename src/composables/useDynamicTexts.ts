import { reactive, shallowRef, watch } from 'vue'
import { getCachedDynamicTranslation, translateDynamicTexts } from '@/app/dynamicTexts'
import { currentLang } from '@/i18n/catalog'

/**
 * Names that people typed in, in the reader's language; as they were written until the translation is there.
 * `const boardName = useDynamicTexts(() => boards.value.map((board) => board.name), 'forum-category')`, then
 * `boardName(board.name)`. All names of a page go in one call.
 */
export function useDynamicTexts(
  texts: () => readonly string[],
  scene: string,
  options: { force?: boolean } = {},
): (text: string) => string {
  const translated = shallowRef(new Map<string, string>())
  watch(
    [texts, currentLang],
    async ([texts, lang], [, before], onCleanup) => {
      let late = false
      onCleanup(() => {
        late = true
      })
      if (lang !== before) translated.value = new Map()
      const found = await translateDynamicTexts(texts, lang, { ...options, scene })
      // What is known already changes nothing, so that a list which grows isn't drawn anew.
      const fresh = Object.keys(found).some((text) => found[text] !== translated.value.get(text))
      if (!late && fresh) translated.value = new Map([...translated.value, ...Object.entries(found)])
    },
    { immediate: true },
  )
  return (text) =>
    translated.value.get(text.trim()) || getCachedDynamicTranslation(text, currentLang.value, scene) || text
}

/**
 * For names that show all over the app, such as `shopNameOf(shop.name)`. It remembers whatever it is asked for; the names
 * of one drawing go in one call.
 */
export function namesOf(scene: string): (name: string) => string {
  const names = reactive(new Set<string>())
  const translationOf = useDynamicTexts(() => [...names], scene)
  return (name) => {
    // Not while a page is drawn from these names.
    if (name && !names.has(name)) queueMicrotask(() => names.add(name))
    return translationOf(name)
  }
}
