import { reactive } from 'vue'
import { useDynamicTexts } from './useDynamicTexts'

/** All that the app has shown so far. */
const names = reactive(new Set<string>())
const translationOf = useDynamicTexts(() => [...names], 'mall-shop-product')

/**
 * A shop's name in the reader's language, wherever it shows; as the shop writes it until the translation is there. The
 * names of one drawing go in one call.
 */
export function shopNameOf(name: string): string {
  // Not while a page is drawn from these names.
  if (name && !names.has(name)) queueMicrotask(() => names.add(name))
  return translationOf(name)
}
