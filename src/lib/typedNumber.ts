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

/** "1,500", in Vietnamese "1.500", in Nepali "1,23,456". */
const GROUPS = /^[1-9]\d{0,2}((,\d{2,3})*,\d{3}|(\.\d{3})+)(?!\d)/

/**
 * The number that a text means, whatever stands around it; NaN for none. With `fraction` a single mark is always the
 * decimal point: 1.125 years are few.
 */
export function readTypedNumber(typed: string, fraction = false): number {
  const text = keepNumber(typed)
  const plain = fraction ? text : text.replace(GROUPS, (groups) => groups.replace(/[.,]/g, ''))
  return text ? Number(plain.replace(',', '.')) : Number.NaN
}

/** Its digits and marks alone. A Japanese keyboard has its own two marks. */
export const keepNumber = (typed: string): string =>
  withPlainDigits(typed.normalize('NFKC'))
    .replace(/。/g, '.')
    .replace(/、/g, ',')
    .replace(/[^\d.,]/g, '')
