// Readers for what the server sends: it has several names for one thing, and numbers and texts stand for each other.

import { safeJsonParse } from './safeJson'

export type Fields = Record<string, unknown>

export const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

export const recordOf = (value: unknown): Fields => (isRecord(value) ? value : {})
export const listOf = (value: unknown): unknown[] => (Array.isArray(value) ? value : [])

/** A trimmed text. Nothing, 0 and what is neither text nor number are none. */
export const textOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value || '').trim() : ''

/** A text as it was typed, with its spaces; "0" for 0. */
export const rawTextOf = (value: unknown): string =>
  typeof value === 'string' || typeof value === 'number' ? String(value) : ''

/** The first that holds a text. */
export const firstText = (...values: unknown[]): string => values.map(textOf).find(Boolean) ?? ''

/** The same where 0 is a value, as a price or a temperature is. */
export const firstFigure = (...values: unknown[]): string =>
  firstText(...values.map((value) => (value === 0 ? '0' : value)))

/** The text of the first of these fields that holds one. */
export const firstField = (record: unknown, names: readonly string[]): string =>
  firstText(...names.map((name) => recordOf(record)[name]))

/** The first that is anything but empty, 0 or false. */
export const firstOf = (...values: unknown[]): unknown => values.find(Boolean)

/** The first that is neither absent nor an empty text: 0 and false count. */
export const firstGiven = (...values: unknown[]): unknown => values.find((value) => (value ?? '') !== '')

/** A record is no number, and some records throw when they are turned into one. */
const toNumber = (value: unknown): number => (typeof value === 'object' ? Number.NaN : Number(value))

export const numberOf = (value: unknown): number => {
  const number = toNumber(value)
  return Number.isFinite(number) ? number : 0
}

/** Null for what is empty or no number. */
export function finiteOf(value: unknown): number | null {
  const text = rawTextOf(value).trim()
  return text && Number.isFinite(Number(text)) ? Number(text) : null
}

/** A count of pieces or points: whole, and not below 0. */
export const wholeOf = (value: unknown): number => Math.max(0, Math.floor(numberOf(value)))

/** Always a text, so that ids from responses, addresses and storage compare with `===`. Empty for none. */
export type Id = string

/** The first that holds an id; 0 is none. */
export const idOf = (...values: unknown[]): Id => values.map(textOf).find((id) => id && id !== '0') ?? ''

/** An id for a JSON body that carries it as the server wrote it: a number, where it is one. */
export const wireId = (id: Id): number | string => (/^[1-9]\d{0,14}$/.test(id) ? Number(id) : id)

/** Whether any of them says yes: true, 1 or "1". Most flags are read so. */
export const flagOf = (...values: unknown[]): boolean => values.some((value) => value === true || textOf(value) === '1')

/** For a flag that the server also sets by other words and numbers: anything but empty, 0 or false. */
export const isSet = (value: unknown): boolean =>
  value === true || !['', '0', 'false'].includes(textOf(value).toLowerCase())

/** The first that holds a time, in milliseconds; 0 for none. The server writes seconds, milliseconds or a date text. */
export function timeOf(...values: unknown[]): number {
  for (const text of values.map(textOf)) {
    const number = Number(text)
    const inSeconds = String(Math.trunc(number)).length === 10
    // The server writes such texts by Japan's clock.
    const date = text.replace(/^(\d{4}-\d\d-\d\d)[ T]([\d:]+)$/, '$1T$2+09:00')
    const time = Number.isNaN(number) ? Date.parse(date) : new Date(inSeconds ? number * 1000 : number).getTime()
    if (time) return time
  }
  return 0
}

/** Some responses wrap their data once more, without an envelope. */
export const innerData = (data: unknown): unknown => recordOf(data).data ?? data

/** The payload itself, where it came as JSON text or inside a second envelope. A text that is no JSON gives null. */
export function unwrapPayload(data: unknown): unknown {
  const payload = safeJsonParse(data)
  const { code = null, data: inner = null } = recordOf(payload)
  return code !== null && inner !== null ? inner : payload
}

/** The first usable count: a list counts its length, and no count is below 0. */
export function normalizeCounter(...candidates: unknown[]): number {
  for (const value of candidates) {
    if (Array.isArray(value)) return value.length
    if (value === undefined || value === null || value === '') continue
    const count = toNumber(value)
    if (Number.isFinite(count)) return Math.max(0, count)
  }
  return 0
}
