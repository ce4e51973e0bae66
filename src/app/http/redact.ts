const SECRET = /password|passwd|captcha|code|token|secret|authorization/i

/** Data of a GET stand in the address. */
export function redactAddress(url: string): string {
  return url.replace(/([?&])([^=&]*)=[^&]*/g, (field, mark, name) =>
    SECRET.test(name) ? `${mark}${name}=[REDACTED]` : field,
  )
}

/** A copy for the log, without the values that must not be read there. */
export function redact(value: unknown): unknown {
  if (Array.isArray(value)) return value.map(redact)
  if (typeof value !== 'object' || value === null) return value
  return Object.fromEntries(
    Object.entries(value).map(([name, field]) => [name, SECRET.test(name) ? '[REDACTED]' : redact(field)]),
  )
}
