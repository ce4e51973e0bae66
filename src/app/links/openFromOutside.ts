import { openRoute } from '@/app/navigation'
import { buildQuery, encodeText, safeDecodeURIComponent, splitAddress } from '@/lib/query'
import { isHttpAdvertLink, webPageRoute } from './advertLink'
import { ownPageOf } from './ownAddress'

/**
 * Opens what a push or another app names: a page of ours, or a web address inside the app. Anybody may have sent it, so
 * it never gets the user's credentials. False when it is neither.
 */
export function openFromOutside(target: string): boolean {
  const address = ownPageOf(target) ?? target.trim()
  if (isHttpAdvertLink(address)) return openRoute(webPageRoute(address))
  // Some are encoded as a whole, up to their first plain "?".
  const [head, ...tail] = address.split('?')
  const [own] = [safeDecodeURIComponent(head), ...tail].join('?').split('#')
  const { path, query } = splitAddress(own)
  // Asks the in-app web page to take the signed-in user along.
  const { auth_entry: _, ...rest } = query
  const route = encodeText(path)
  return openRoute(Object.keys(rest).length ? `${route}?${buildQuery(rest)}` : route)
}
