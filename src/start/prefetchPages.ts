// Loads the pages that the user is likely to open next while the app is idle, so that the first tap needn't wait.

import type { RoutePath } from '@/app/routes'
import { currentLang } from '@/i18n/catalog'
import { mayPrefetch, whenIdle } from '@/platform/device'
import { preloadPage, topPage, type Visit } from '@/platform/pages'

/** From a page to its likely next ones, the likeliest first. */
const likelyNext: Partial<Record<RoutePath, RoutePath[]>> = {
  '/pages/index': [
    '/pages/forum/v2/postDetails',
    '/pages/forum/v2/home',
    '/pages/forum/v2/postList',
    '/pages/forum/v2/search',
    '/pages/home',
    '/pages/user',
  ],
  '/pages/forum/v2/home': ['/pages/forum/v2/postList', '/pages/discover/channel', '/pages/forum/v2/search'],
  '/pages/discover/channel': ['/pages/forum/v2/postDetails'],
  '/pages/forum/v2/postList': ['/pages/forum/v2/postDetails', '/pages/forum/v2/homepage'],
  '/pages/forum/v2/search': ['/pages/forum/v2/postList', '/pages/forum/v2/homepage'],
  '/pages/forum/v2/postDetails': ['/pages/forum/v2/homepage'],
  '/pages/article/list': ['/pages/article/details'],
  '/pages/home': ['/pages/product/goods', '/pages/category', '/pages/cart'],
  '/pages/page/search': ['/pages/product/list'],
  '/pages/shop/list': ['/pages/shop/index'],
  '/pages/shop/index': ['/pages/product/goods', '/pages/shop/product/list'],
  '/pages/product/list': ['/pages/product/goods'],
  '/pages/product/goods': ['/pages/cart', '/pages/user/order/addorder'],
  '/pages/apps/groups/goods': ['/pages/apps/groups/order/confirm'],
  '/pages/cart': ['/pages/user/order/addorder'],
  '/pages/user': ['/pages/user/order/order', '/pages/notice/notice', '/pages/user/setting/setting'],
  '/pages/apps/groups/index': ['/pages/apps/groups/goods'],
  '/pages/apps/groups/order/order': ['/pages/apps/groups/order/details'],
  '/pages/user/order/order': ['/pages/user/order/details'],
  '/pages/notice/notice': ['/pages/notice/chat'],
  '/pages/user/auth/auth': ['/pages/user/auth/MailAuth', '/pages/user/auth/name'],
}

/** The files of each route that has a page, see scripts/pageFilesPlugin.ts. */
let pageFiles: Partial<Record<string, string[]>> | undefined
const cached = new Set<string>()

async function download(file: string): Promise<string> {
  const response = await fetch(file, { priority: 'low' })
  if (!response.ok) throw new Error(`${file}: ${response.status}`)
  const text = await response.text()
  cached.add(file)
  return text
}

/** One page after the other, for as long as the user stays on this one. */
export async function prefetchPages(visit: Visit): Promise<void> {
  try {
    for (const path of likelyNext[visit.path as RoutePath] ?? []) {
      await whenIdle()
      if (visit !== topPage() || !mayPrefetch()) return
      pageFiles ??= JSON.parse(await download('page-files.json'))
      const files = pageFiles?.[path]?.map((file) => file.replace('{lang}', currentLang.value))
      if (!files) continue
      // Into the HTTP cache first: a browser remembers a failed import, and the page would then fail at the tap, too.
      await Promise.all(files.filter((file) => !cached.has(file)).map(download))
      await whenIdle()
      preloadPage(path)
    }
  } catch {
    // The connection is poor; the next page that shows tries again.
  }
}
