// A tool inside its framing web page is a second copy of the app, perhaps within the first. It shows that one page and
// leaves the server, the session, the stored language and the browser's history to the first.

import { routes } from '@/app/routes'
import { currentLang } from '@/i18n/catalog'
import { normalizeSupportedLang } from '@/i18n/languages'
import { splitAddress } from '@/lib/query'
import { startPages } from '@/platform/pages'
import { importPage } from './importPage'

const TOOLS = ['/pages/user/tools/hspCalculator', '/pages/user/tools/gaimenQuiz']

/** False where the address asks for the whole app. */
export function startFramedTool(): boolean {
  const { path, query } = splitAddress(location.hash.slice(1))
  const route = routes.find((route) => route.path === path)
  if (!route || !TOOLS.includes(path) || query.embedded !== '1') return false
  if (query.lang) currentLang.value = normalizeSupportedLang(query.lang)
  startPages({ routes: [route], entry: route.path, load: importPage, framed: true })
  return true
}
