import { parseUrl } from '@/lib/query'

/** One parameter of a return address: from its query, the query in its fragment, or anywhere in its text. */
export function getStripeReturnParam(url: string, name: string): string {
  const parsed = parseUrl(url)
  const inQuery = parsed?.searchParams.get(name)
  if (typeof inQuery === 'string') return inQuery
  const find = (text: string) => new URLSearchParams(text.split(/[?&#]/).slice(1).join('&')).get(name)
  return find(parsed?.hash ?? '') || find(url) || ''
}

export const APP_SCHEME = 'lanternbrookia:'

/** A return address from a query is followed only to our own site or into the app; any other counts as absent. */
export function ownReturnUrl(url: string, origin: string): string {
  const parsed = url ? parseUrl(url, origin) : undefined
  if (!parsed) return ''
  return parsed.protocol === APP_SCHEME || parsed.href.startsWith(`${origin}/`) ? parsed.href : ''
}
