/** Percent-decodes a text; one with a broken escape comes back as it is, and nothing as an empty text. */
export function safeDecodeURIComponent(value: unknown): string {
  const text = String(value ?? '')
  try {
    return decodeURIComponent(text)
  } catch {
    return text
  }
}

/** Percent-encodes a text; half of an emoji, which has no encoding, becomes a replacement mark. */
export function encodeText(text: unknown): string {
  return encodeURIComponent(String(text).replace(/\p{Surrogate}/gu, '\ufffd'))
}

/** Splits an address into its path and its query, whose names and values are decoded once. */
export function splitAddress(address: string): { path: string; query: Record<string, string> } {
  const [path, ...rest] = address.split('?')
  return { path, query: getParam(rest.join('?')) }
}

/** The parameters of a query text, such as the `scene` that a scanned code brings. */
export function getParam(text: string): Record<string, string> {
  const query: Record<string, string> = Object.create(null)
  for (const pair of text.split('&')) {
    if (!pair) continue
    const [name, ...value] = pair.split('=')
    query[safeDecodeURIComponent(name)] = safeDecodeURIComponent(value.join('='))
  }
  return query
}

/** A record as query text; absent and null values are left out. */
export function buildQuery(record: Record<string, unknown>): string {
  return Object.entries(record)
    .filter(([, value]) => value !== undefined && value !== null)
    .map(([name, value]) => `${encodeText(name)}=${encodeText(value)}`)
    .join('&')
}

/** An address is absolute when it names a scheme or a host of its own. */
export function isAbsoluteUrl(url: string): boolean {
  return /^([a-z][a-z\d+.-]*:|\/\/)/i.test(url.trim())
}

/** Undefined for a text that is no address; one without a host needs a base. */
export function parseUrl(text: string, base?: string): URL | undefined {
  try {
    return new URL(text, base)
  } catch {
    return undefined
  }
}
