// Shop owners run their shops in a web application, which opens through an address that the server signs each time.

import { whileLoading } from '@/app/dialogs'
import { tellFailure } from '@/app/http/results'
import { webPageRoute } from '@/app/links/advertLink'
import { toast } from '@/app/toast'
import { openLinkForUser } from '@/areas/ads/openAdvert'
import texts from '@/areas/mall/texts/merchantConsole'
import { getStoredOrSystemLang } from '@/i18n/chosenLanguage'
import { useText } from '@/i18n/useText'
import { isYounger } from '@/lib/time'
import { topPage } from '@/platform/pages'
import { useUserStore } from '@/stores/user'
import { fetchConsoleEntry, fetchHasShop } from './api'
import { isAllowedMerchantConsoleUrl } from './consoleUrl'

const ACCESS_TTL = 30_000

const t = useText(texts)

/** The latest check; `checkedAt` is set when it has ended. */
let access: { userId: number; allowed: Promise<boolean>; checkedAt?: number } | undefined
let opening = false

export function resetMerchantConsoleAccessCache(): void {
  access = undefined
}

/** Whether the signed-in user owns a shop. False after a failure, and for a user who has left meanwhile. */
export async function fetchMerchantConsoleAccess({ force = false } = {}): Promise<boolean> {
  const user = useUserStore()
  const userId = user.token ? user.id : 0
  if (access?.userId !== userId) resetMerchantConsoleAccessCache()
  if (!userId) return false
  const expired = access?.checkedAt !== undefined && !isYounger(access.checkedAt, ACCESS_TTL)
  if (force || expired || !access) access = { userId, allowed: fetchHasShop().then((shop) => shop.ok && shop.data) }
  const check = access
  const allowed = await check.allowed
  check.checkedAt ??= Date.now()
  return allowed
}

async function enterConsole(title: string, lang: string, replace: boolean): Promise<boolean> {
  const from = topPage()
  if (!(await fetchMerchantConsoleAccess())) return false
  const entry = await fetchConsoleEntry(lang)
  if (topPage() !== from) return false
  if (!entry.ok) tellFailure(entry, t('merchantConsoleFailed'))
  else if (!entry.data) void toast(t('merchantConsoleFailed'))
  else if (!isAllowedMerchantConsoleUrl(entry.data)) void toast(t('merchantConsoleInvalidLink'))
  // The ticket signs the user in, so it stays out of the page's own address.
  else return openLinkForUser(webPageRoute(entry.data.split(/[?#]/)[0], title), entry.data, { replace })
  return false
}

/** True when the console was opened. A second tap meanwhile does nothing. */
export async function openMerchantConsole({
  title = '',
  lang = getStoredOrSystemLang(),
  replace = false,
} = {}): Promise<boolean> {
  if (opening) return false
  opening = true
  try {
    return await whileLoading(t('merchantConsoleOpening'), enterConsole(title || t('merchantConsole'), lang, replace))
  } finally {
    opening = false
  }
}
