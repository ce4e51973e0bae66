// Numbers as people type and paste them.

const isDigit = (code: number) => /\p{Nd}/u.test(String.fromCodePoint(code))

/** Every script's ten digits stand in a row, zero first. */
function plainDigit(char: string): string {
  const code = char.codePointAt(0) as number
  let value = 0
  while (isDigit(code - value - 1)) value++
  return String(value % 10)
}

/** The text with its full-width, Nepali and other digits as 0 to 9. */
export const withPlainDigits = (text: string): string => text.replace(/\p{Nd}/gu, plainDigit)

/** Its digits and marks alone; undefined where something else stands between them. A Japanese keyboard has its own marks. */
export function keepNumber(typed: string): string | undefined {
  const text = withPlainDigits(typed.normalize('NFKC')).replace(/。/g, '.').replace(/、/g, ',')
  return /\d[^\d.,\s'’]+[.,]?\d/.test(text) ? undefined : text.replace(/[^\d.,]/g, '')
}

/** "1,500", in Vietnamese "1.500", in Nepali "1,23,456". */
const GROUPS = /^[1-9]\d{0,2}((,\d{2,3})*,\d{3}|(\.\d{3})+)(?!\d)/

/** What a text means; NaN for no number. With `fraction` a single mark is always the decimal point. */
export function readTypedNumber(typed: string, fraction = false): number {
  const text = keepNumber(typed)
  if (!text) return Number.NaN
  if (fraction) return Number(text.replace(',', '.'))
  // "1,50" may be the beginning of "1,500".
  return Number(text.replace(GROUPS, (groups) => groups.replace(/[.,]/g, '')).replace(/^(\d{4,}),/, '$1.'))
}
