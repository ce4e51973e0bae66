import { currentLang } from './catalog'

/** A count in few letters: "1.2万", "12K". With "hundred" it is rounded down to hundreds: "300+". */
export function toFormat(count: unknown, unit?: 'hundred'): string {
  const number = Math.max(0, Number(count) || 0)
  const { format } = new Intl.NumberFormat(`${currentLang.value}-u-nu-latn`, {
    notation: 'compact',
    maximumFractionDigits: 1,
  })
  return unit === 'hundred' && number >= 100 ? `${format(Math.floor(number / 100) * 100)}+` : format(number)
}
