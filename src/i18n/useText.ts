import { $t, type TextParams } from './catalog'
import type { Texts } from './defineTexts'

/** The look-up of one section: `const t = useText(texts)`, then `t('saved')` in script and template. */
export function useText<K extends string>(texts: Texts<K>): (key: K, params?: TextParams) => string {
  return (key, params) => $t(`${texts.section}.${key}`, params)
}
