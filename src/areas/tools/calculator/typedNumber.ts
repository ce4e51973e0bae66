import { type Entered, HSP_LIMITS, type HspNumberField, limitHspNumber } from './hspForm'

const DEVANAGARI_ZERO = 0x966

/**
 * What a number field stores for a typed text, and what it goes on showing. The text stays while it can be read, so that
 * "7." can become 7.5, and so that no digit after a point joins the whole number.
 */
export function readTypedNumber(field: HspNumberField, typed: string): { value: Entered; text: string } {
  const text = typed
    .normalize('NFKC')
    .replace(/[०-९]/g, (digit) => String(digit.charCodeAt(0) - DEVANAGARI_ZERO))
    // A Japanese keyboard has its own two marks. In years a comma is the decimal point; in an income it groups digits.
    .replace(field === 'experience' ? /[。、,]/g : /。/g, '.')
    .replace(/[^\d.]/g, '')
    .replace(/^\./, '0.')
  if (!text) return { value: '', text }
  const value = limitHspNumber(field, text)
  return { value, text: Number(text) <= HSP_LIMITS[field] ? text : String(value) }
}
