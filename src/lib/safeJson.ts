// For fields that hold JSON in a text, or the value itself, or nothing.

import { safeDecodeURIComponent } from './query'

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

const isAbsent = (value: unknown) => value === undefined || value === null || value === ''
// Callers may change what they get.
const copy = <T>(fallback: T): T => structuredClone(fallback)

export function safeJsonParse(value: unknown, fallback: unknown = null): unknown {
  if (isAbsent(value)) return copy(fallback)
  if (typeof value !== 'string') return value
  const parsed = parse(value)
  return parsed === undefined ? copy(fallback) : parsed
}

/** The same for a text that may be percent-encoded on top, as values in addresses are. */
export function safeParseMaybeEncodedJson(value: unknown, fallback: unknown = null): unknown {
  if (typeof value !== 'string') return value ?? copy(fallback)
  return parse(value) ?? parse(safeDecodeURIComponent(value)) ?? copy(fallback)
}
