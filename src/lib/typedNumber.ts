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

/** "35万" is 350,000, and "50k" is 50,000; but "50km" is 50. */
const MULTIPLIED = /\d\s*([万萬만千천億亿억]|(k|man|thousand|million|nghìn|ngàn|tr|triệu|हजार|लाख)(?![a-z]))/i

/**
 * Its digits and marks alone; undefined where something else stands between them, or they count thousands or more. A
 * Japanese keyboard has its own marks.
 */
export function keepNumber(typed: string): string | undefined {
  const text = withPlainDigits(typed.normalize('NFKC')).replace(/。/g, '.').replace(/、/g, ',')
  return /\d[^\d.,\s'’]+[.,]?\d/.test(text) || MULTIPLIED.test(text) ? undefined : text.replace(/[^\d.,]/g, '')
}

/** In Vietnamese "1.500" is 1500. A digit more is one that was added to it. */
const POINT_GROUPS = /^[1-9]\d{0,2}(\.\d{3})+\d*/

/** What a text means; NaN for no number. With `fraction` a single mark is always the decimal point. */
export function readTypedNumber(typed: string, fraction = false): number {
  const text = keepNumber(typed)
  if (!text) return Number.NaN
  if (fraction) return Number(text.replace(',', '.'))
  const whole = text.replace(POINT_GROUPS, (groups) => groups.replaceAll('.', ''))
  // "1500,00" has a fraction. All other commas part groups, also those that are still being typed.
  return Number(whole.replace(/^(\d{4,}),(\d{1,2})$/, '$1.$2').replaceAll(',', ''))
}
