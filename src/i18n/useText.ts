import type { Ref } from 'vue'
import { $t, type TextParams } from './catalog'
import type { Texts } from './defineTexts'
import type { Lang } from './languages'

/**
 * The look-up of one section: `const t = useText(texts)`, then `t('saved')` in script and template. A page that speaks
 * another language than the app passes its own, and awaits `loadTexts(next)` before it changes it.
 */
export function useText<K extends string>(texts: Texts<K>, lang?: Ref<Lang>): (key: K, params?: TextParams) => string {
  return (key, params) => $t(`${texts.section}.${key}`, params, lang?.value)
}
