// Readers for what the server sends: it has several names for one thing, and numbers and texts stand for each other.

export type Fields = Record<string, unknown>

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const recordOf = (value: unknown): Fields => (isRecord(value) ? value : {})
export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** A trimmed text. Nothing, 0 and what is neither text nor number are none. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value || '').trim() : ''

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
