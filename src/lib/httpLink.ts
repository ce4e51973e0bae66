/** A web address out of markup, or nothing: other schemes don't open. */
export function normalizeHttpLink(value: unknown): string {
  const link = String(value ?? '')
    .trim()
    .replace(/&amp;/gi, '&')
  return /^https?:\/\/[^\s<>"']+$/i.test(link) ? link : ''
}
