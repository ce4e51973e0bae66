import { findText, interpolateI18nText, type TextParams } from './catalog'
import { normalizeVisibleText } from './phrases'

/** The text of a key made at run time; where there is none, the caller's own wording, and at last the key. */
export function pageT(key: string, fallback = '', params?: TextParams): string {
  return interpolateI18nText(findText(key) ?? (normalizeVisibleText(fallback) || key), params)
}
