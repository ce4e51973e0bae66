import { shallowRef, watch } from 'vue'
import { translateTexts } from '@/app/translateTexts'
import { useLatestRequest } from '@/composables/useLatestRequest'
import { cleanProductDisplayText, getProductDisplayLang, shouldTranslatePreviewText } from './productTexts'

/** The cleaned texts that are worth translating, each once. */
const translationTargets = (texts: readonly string[]): string[] =>
  [...new Set(texts.map(cleanProductDisplayText))].filter((text) => shouldTranslatePreviewText(text))

/**
 * Has merchants' and reviewers' texts translated in one request, whenever they or the language change. The function that
 * it returns gives a text's translation, or nothing while there is none; what it has given once stays. A failure is
 * silent.
 */
export function useProductTranslations(
  texts: () => readonly string[],
  most = Number.POSITIVE_INFINITY,
): (text: string) => string | undefined {
  const latest = useLatestRequest()
  const known = shallowRef(new Map<string, string>())

  watch(
    [texts, getProductDisplayLang],
    async ([all, lang], [, langBefore]) => {
      const targets = translationTargets(all).slice(0, most)
      if (lang !== langBefore) known.value = new Map()
      if (!targets.length) return latest.cancel()
      const result = await latest.send(() => translateTexts(targets, { lang }))
      if (!result?.ok) return
      const translations = targets.map((text, i) => [text, cleanProductDisplayText(result.data[i])] as const)
      known.value = new Map([...known.value, ...translations])
    },
    { immediate: true },
  )

  return (text) => {
    const source = cleanProductDisplayText(text)
    const translation = known.value.get(source)
    return translation && translation !== source ? translation : undefined
  }
}
