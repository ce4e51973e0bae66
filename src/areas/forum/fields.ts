// Readers for what the server sends: it has several names for one thing, and numbers and texts stand for each other.
import { isRecord } from '@/stores/records'

export { isRecord }
export type Fields = Record<string, unknown>

export const recordOf = (value: unknown): Fields => (isRecord(value) ? value : {})
export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** A trimmed text; nothing, 0 and false are no text. */
export const textOf = (value: unknown): string => String(value || '').trim()

/** The first that holds a text. */
export const firstText = (...values: unknown[]): string => values.map(textOf).find(Boolean) ?? ''

/** The first that is anything but empty, 0 or false. */
export const firstOf = (...values: unknown[]): unknown => values.find(Boolean)

export const numberOf = (value: unknown): number => {
  const number = Number(value)
  return Number.isFinite(number) ? number : 0
}

/** A flag that the server writes as 1 or "1". */
export const isOne = (value: unknown): boolean => String(value) === '1'

/** The first usable count: a list counts its length, and no count is below 0. */
export function normalizeCounter(...candidates: unknown[]): number {
  for (const value of candidates) {
    if (Array.isArray(value)) return value.length
    if (value === undefined || value === null || value === '') continue
    const count = Number(value)
    if (Number.isFinite(count)) return Math.max(0, count)
  }
  return 0
}

/** Text without its tags, on one line. In one pass, as a search for pairs would take minutes over a text full of "<". */
export function plainText(value: unknown, gap = ''): string {
  const parts = String(value ?? '').split('>')
  const rest = parts.pop() ?? ''
  const kept = parts.map((part) => {
    const start = part.indexOf('<')
    return start < 0 ? `${part}>` : part.slice(0, start) + gap
  })
  return (kept.join('') + rest).replace(/\s+/g, ' ').trim()
}

/** The beginning of a text, with no half character at its end. */
export function cutText(text: string, length: number, end = '…'): string {
  if (text.length <= length) return text
  const cut = text.slice(0, length)
  return (/[\uD800-\uDBFF]$/.test(cut) ? cut.slice(0, -1) : cut) + end
}
