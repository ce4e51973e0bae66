// Prices are whole yen. The server writes them as numbers or texts, and ranges as "100-200".

function normalizePriceNumber(value: unknown): number | null {
  if (value === undefined || value === null || value === '') return null
  const number = Math.round(Number(value))
  // No "-0".
  return Number.isFinite(number) ? number + 0 : null
}

export function priceNumber(value: unknown, fallback = 0): number {
  return normalizePriceNumber(value) ?? fallback
}

/** A price or a range of prices, without grouping: "1235", "100-201". */
export function formatPrice(value: unknown, fallback = '0'): string {
  if (typeof value !== 'string' || !value.includes('-')) return String(normalizePriceNumber(value) ?? fallback)
  const ends = value
    .split('-')
    .map((piece) => formatPrice(piece, fallback))
    .filter(Boolean)
  if (!ends.length) return fallback
  return ends[0] === ends.at(-1) ? ends[0] : ends.join('-')
}

/** "1,234,567". The browser's own formatter takes a phone a tenth of a second to get ready. */
export const groupDigits = (number: number): string => String(number).replace(/\B(?=(\d{3})+$)/g, ',')

const GROUPED = /^[+-]?\d{1,3}(,\d{3})+(\.\d+)?$/

function groupedYen(value: unknown): string | null {
  if (typeof value !== 'number' && typeof value !== 'string') return null
  const text = String(value).trim()
  if (text.includes(',') && !GROUPED.test(text)) return null
  const amount = normalizePriceNumber(text.replaceAll(',', ''))
  return amount === null ? null : groupDigits(amount)
}

/** A price or a range of prices as people read it, the same in every language: "9,876", "5,000~8,000". */
export function formatYenAmount(value: unknown, fallback = '0'): string {
  const amount = groupedYen(value)
  if (amount !== null || typeof value !== 'string') return amount ?? fallback
  const [, from, separator, to] = /^(.+?)([-–—~〜～])(.+)$/.exec(value.trim()) ?? []
  const [low, high] = [groupedYen(from), groupedYen(to)]
  if (low === null || high === null) return fallback
  return low === high ? low : low + separator + high
}
