// The option texts of a SKU ("red", "250g") travel plain or in Base64, and nothing says which.

const BASE64 = /^(?:[a-z\d+/]{4})*(?:[a-z\d+/]{4}|[a-z\d+/]{3}=|[a-z\d+/]{2}==)$/i
// biome-ignore lint/suspicious/noControlCharactersInRegex: no option text has them
const UNPRINTABLE = /[\u0000-\u0008\u000b\u000c\u000e-\u001f\u007f\ufffd]/
const MEASURE = /^\d+(?:[mck]?m|[mk]?g|[mdc]?l|cc|oz|lbs?|in|ft|[kmgt]b|k?w|v|a|mah|hz|p|pcs?|set|x+l)?$/i
const WORD = /^[A-Z]?[a-z]+$/
/** "US10": letters before digits are a size or a model, unless they stand for a word as "SG90" does for "Hot". */
const CODE = /^[A-Z]+\d+$/
/** "VVM3" is rather "US7"; "SE01" is no "HM5". */
const ENCODED_CODE = /^[A-Z]{3}\d$/
/** What four letters of Base64 may stand for: a short word, one sign such as "♀", or a ratio. */
const ORDINARY = /^(?:[\p{L}\p{M}\p{N}\s./+%-]+|[\u0800-\uffff]|\d:\d)$/u

const toBase64 = (text: string) =>
  btoa(Array.from(new TextEncoder().encode(text), (byte) => String.fromCharCode(byte)).join(''))

const fromBase64 = (text: string) =>
  new TextDecoder().decode(Uint8Array.from(atob(text), (letter) => letter.charCodeAt(0)))

/** What the text says if it is Base64; nothing where it can't be. */
function readBase64(text: string): string | undefined {
  if (!BASE64.test(text) || MEASURE.test(text)) return undefined
  const decoded = fromBase64(text)
  return UNPRINTABLE.test(decoded) || toBase64(decoded) !== text ? undefined : decoded
}

/** Many words happen to be valid Base64: "Milk", "Snow", "Quantity". */
function looksPlain(text: string, decoded: string): boolean {
  if (WORD.test(text)) return !WORD.test(decoded)
  if (ENCODED_CODE.test(text) && CODE.test(decoded)) return false
  return text.length === 4 && !(CODE.test(text) ? WORD : ORDINARY).test(decoded)
}

function isSurelyBase64(text: string): boolean {
  const decoded = readBase64(text)
  if (!decoded || looksPlain(text, decoded)) return false
  return text.length > 4 || text.endsWith('=') || decoded.length === 1
}

const asText = (value: unknown) => String(value ?? '')

/** No plain Latin text happens to stand for another script. */
const isOtherScript = (decoded = '') => /[\u0250-\uffff]/.test(decoded)

/**
 * Reads the options of one product, which are all encoded or all plain: one that can't be Base64 settles it, and so does
 * one that can't be anything else. Another script is read in any case.
 */
export function specDecoder(options: readonly unknown[]): (option: unknown) => string {
  const texts = options.map(asText).filter(Boolean)
  const plain = !texts.every(readBase64)
  const encoded = !plain && texts.some(isSurelyBase64)
  return (option) => {
    const text = asText(option)
    const decoded = readBase64(text)
    if (!decoded || (plain && !isOtherScript(decoded))) return text
    return encoded || !looksPlain(text, decoded) ? decoded : text
  }
}

/** For an option that comes alone. */
export const decodeSpecText = (value: unknown): string => specDecoder([value])(value)

/** A slash parts options, but is a letter of Base64 too: "44K/44Oz" is one option. */
export const splitAtSlash = (text: string): string[] => (isOtherScript(readBase64(text)) ? [text] : text.split('/'))

/** A text that is encoded already stays as it is. */
export const encodeSpecText = (value: unknown): string => toBase64(decodeSpecText(value))
