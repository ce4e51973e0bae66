// The option texts of a SKU ("red", "250g") travel plain or in Base64, and nothing says which.

const BASE64 = /^(?:[a-z\d+/]{4})*(?:[a-z\d+/]{4}|[a-z\d+/]{3}=|[a-z\d+/]{2}==)$/i
// biome-ignore lint/suspicious/noControlCharactersInRegex: no option text has them
const UNPRINTABLE = /[\u0000-\u0008\u000b\u000c\u000e-\u001f\u007f\ufffd]/
const MEASURE = /^\d+(?:[mck]?m|[mk]?g|[mdc]?l|cc|oz|lbs?|in|ft|[kmgt]b|k?w|v|a|mah|hz|p|pcs?|set|x+l)$/i
const ORDINARY = /^[\p{L}\p{M}\p{N}\s./+%-]+$/u

const toBase64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''))

const fromBase64 = (text: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0)))

export function decodeSpecText(value: unknown): string {
  const text = String(value ?? '')
  if (!BASE64.test(text)) return text
  const decoded = fromBase64(text)
  if (UNPRINTABLE.test(decoded) || toBase64(decoded) !== text) return text
  // Many short words and measures happen to be valid Base64: "Milk", "25cm".
  const looksPlain = text.length === 4 && !text.endsWith('=') && (MEASURE.test(text) || !ORDINARY.test(decoded))
  return looksPlain ? text : decoded
}

/** A text that is encoded already stays as it is. */
export const encodeSpecText = (value: unknown): string => toBase64(decodeSpecText(value))
