// Opens adverts, tools and campaign entries: one way in for all of them.

import { whileLoading } from '@/app/dialogs'
import { post } from '@/app/http/request'
import { tellFailure } from '@/app/http/results'
import {
  type AdvertCredentials,
  type AdvertItem,
  buildAdvertRoute,
  hasAdvertTokenPlaceholder,
  isAdvertAuthTargetAllowed,
  requiresAdvertLogin,
  resolveAdvertLangParam,
  resolveAdvertLink,
} from '@/app/links/advertLink'
import { issueAuthEntry } from '@/app/links/authEntry'
import { ownPageOf } from '@/app/links/ownAddress'
import { buildAuthEntryUrl } from '@/app/links/returnRoute'
import { openRoute } from '@/app/navigation'
import texts from '@/app/texts/request'
import { toast } from '@/app/toast'
import { currentLang } from '@/i18n/catalog'
import { useText } from '@/i18n/useText'
import { firstField, recordOf } from '@/lib/fields'
import { nowInSeconds } from '@/lib/nowInSeconds'
import type { PageLink } from '@/lib/pageLink'
import { splitAddress } from '@/lib/query'
import { topPage, type Visit } from '@/platform/pages'
import { useUserStore } from '@/stores/user'

const t = useText(texts)

/**
 * True when a page was opened. A guest is led to the sign-in page first where the entry needs a user, which counts as
 * not opened. `replace` puts the page in place of the current one.
 */
export async function openAdvert(item: AdvertItem, { replace = false } = {}): Promise<boolean> {
  const signedIn = useUserStore().isLoggedIn()
  if (requiresAdvertLogin(item) && !signedIn) {
    openRoute(buildAuthEntryUrl(issueAuthEntry(item)), { replace })
    return false
  }
  const link = resolveAdvertLink(item)
  const asks = signedIn && !ownPageOf(link) && hasAdvertTokenPlaceholder(link) && isAdvertAuthTargetAllowed(link)
  const from = topPage()
  // A page that gives way to the advert shows by itself that it loads.
  const ask = () => (replace ? requestAdvertAuthEntry() : whileLoading('', requestAdvertAuthEntry()))
  const credentials = asks ? await ask() : {}
  // Whoever has gone on meanwhile, or tapped twice, must not be led away.
  if (!credentials || topPage() !== from) return false
  const route = buildAdvertRoute(item, { ...credentials, lang: resolveAdvertLangParam(currentLang.value) })
  if (!asks) return !!route && openRoute(route, { replace })
  return openLinkForUser(issueAuthEntry(item), splitAddress(route).query.url, { replace })
}

/**
 * The links that carry a user's credentials, by the page that shows them. They never stand in a page's address, which
 * stays in the browser's history when the user has gone. A page that is loaded anew asks for new credentials.
 */
const linksForUser = new WeakMap<Visit, string>()
export const linkForUser = (page: Visit): string | undefined => linksForUser.get(page)

/** Opens the in-app web page under an address without credentials, and has it show the link that carries them. */
export function openLinkForUser(address: PageLink, link: string, { replace = false } = {}): boolean {
  const opened = openRoute(address, { replace })
  const page = topPage()
  if (opened && page) linksForUser.set(page, link)
  return opened
}

/** What our web pages know the signed-in user by. Nothing when the server gives none; the user has been told then. */
async function requestAdvertAuthEntry(): Promise<Omit<AdvertCredentials, 'lang'> | undefined> {
  const result = await post('/kobanest/advert_auth/entry', { time: String(nowInSeconds()) })
  const places = result.ok ? [result.data, recordOf(result.data).data, result.body] : []
  const credentials = places
    .map((fields) => ({
      userId: firstField(fields, ['uid', 'user_id', 'userId']),
      encryptedToken: firstField(fields, ['token', 'encrypted_token', 'encryptedToken']),
      time: firstField(fields, ['time', 'times']),
    }))
    .find((found) => Object.values(found).some(Boolean))
  if (credentials?.userId && credentials.encryptedToken && /^\d+$/.test(credentials.time)) return credentials
  if (result.ok) void toast(t('requestFailed'))
  else tellFailure(result)
  return undefined
}
