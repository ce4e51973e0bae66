import type { RouteRecord } from '@/platform/pages'

const paths = [
  // Top-level pages
  '/pages/index',
  '/pages/activity/points-gift',
  '/pages/home',
  '/pages/map',
  '/pages/guide',
  '/pages/category',
  '/pages/demo',
  '/pages/cart',
  '/pages/pay/stripe-return',
  '/pages/user',
  // Articles and in-app web page
  '/pages/article/local-rss',
  '/pages/article/list',
  '/pages/article/details',
  '/pages/article/advert',
  // Discover
  '/pages/discover/index',
  '/pages/discover/channel',
  // Forum, first route family
  '/pages/forum/forum',
  '/pages/forum/follow',
  '/pages/forum/homepage',
  '/pages/forum/release',
  '/pages/forum/postList',
  // Forum, current family
  '/pages/forum/v2/home',
  '/pages/forum/v2/postList',
  '/pages/forum/v2/postDetails',
  '/pages/forum/nativeVideo',
  '/pages/forum/v2/search',
  '/pages/forum/v2/release',
  '/pages/forum/v2/homepage',
  '/pages/forum/v2/mod/index',
  '/pages/forum/v2/mod/audit',
  '/pages/forum/v2/mod/reports',
  '/pages/forum/v2/mod/restricts',
  // Forum, first family continued
  '/pages/forum/postDetails',
  '/pages/forum/postSearch',
  '/pages/forum/Introduction',
  '/pages/forum/report',
  // Notices
  '/pages/notice/notice',
  '/pages/notice/chat',
  '/pages/notice/notify/notify',
  '/pages/notice/system/system',
  '/pages/notice/system/systemD',
  '/pages/notice/logistics/logistics',
  // Products and custom pages
  '/pages/product/goods',
  '/pages/product/list',
  '/pages/product/comment',
  '/pages/page/index',
  '/pages/page/search',
  '/pages/page/no_network',
  // User centre
  '/pages/user/scoreLog',
  '/pages/user/invite',
  '/pages/user/activity/index',
  '/pages/user/tools/index',
  '/pages/user/tools/hspCalculator',
  '/pages/user/tools/gaimenQuiz',
  // Sign-in
  '/pages/user/auth/auth',
  '/pages/user/auth/name',
  '/pages/user/auth/MailAuth',
  '/pages/user/auth/linkEmail',
  '/pages/user/auth/perfect',
  '/pages/user/auth/resetpwd',
  // User centre continued
  '/pages/user/coupon/list',
  '/pages/user/help',
  '/pages/user/theme',
  '/pages/user/map',
  '/pages/user/settleIn',
  '/pages/user/management',
  '/pages/user/footprint',
  '/pages/user/follow',
  '/pages/user/collect',
  // Settings
  '/pages/user/setting/certificate',
  '/pages/user/setting/privacy',
  '/pages/user/setting/security',
  '/pages/user/setting/accountSwitch',
  '/pages/user/setting/blockedUsers',
  '/pages/user/setting/reset',
  '/pages/user/setting/currency',
  '/pages/user/setting/securityCenter',
  '/pages/user/setting/deleteAccount',
  '/pages/user/setting/about',
  '/pages/user/setting/setting',
  '/pages/user/setting/helpList',
  '/pages/user/setting/helpDetails',
  '/pages/user/setting/multilingual',
  '/pages/user/setting/user',
  // Feedback
  '/pages/user/feedback/feedback',
  '/pages/user/feedback/lists',
  // Orders, addresses and reviews
  '/pages/user/order/order',
  '/pages/user/order/addorder',
  '/pages/user/order/details',
  '/pages/user/address/address',
  '/pages/user/address/addressManage',
  '/pages/user/distribution/distribution',
  '/pages/user/order/logistics',
  '/pages/user/order/comment',
  '/pages/user/comment/comment',
  // Refunds
  '/pages/user/refund/lists',
  '/pages/user/refund/select',
  '/pages/user/refund/apply',
  '/pages/user/refund/details',
  '/pages/user/refund/log',
  '/pages/user/refund/edit',
  // Favourites
  '/pages/user/collection/collection',
  // Shops
  '/pages/shop/list',
  '/pages/shop/index',
  '/pages/shop/info',
  '/pages/shop/product/list',
  // Group deals
  '/pages/apps/groups/index',
  '/pages/apps/groups/goods',
  '/pages/apps/groups/order/order',
  '/pages/apps/groups/order/confirm',
  '/pages/apps/groups/order/details',
  '/pages/apps/groups/order/comment',
  '/pages/apps/groups/order/logistics',
  '/pages/apps/groups/team',
] as const

export type RoutePath = (typeof paths)[number]

declare module '@/lib/pageLink' {
  interface RouteTable extends Record<RoutePath, true> {}
}

/** The framework draws these pages' title bar, plain or floating over the page; all others draw their own. */
const framed: Partial<Record<RoutePath, 'plain' | 'floating'>> = {
  '/pages/article/local-rss': 'plain',
  '/pages/user/scoreLog': 'plain',
  '/pages/user/distribution/distribution': 'plain',
  '/pages/article/advert': 'floating',
  '/pages/notice/logistics/logistics': 'floating',
  '/pages/user/follow': 'floating',
  '/pages/user/setting/privacy': 'floating',
  '/pages/user/setting/currency': 'floating',
  '/pages/user/setting/securityCenter': 'floating',
  '/pages/user/feedback/lists': 'floating',
  '/pages/user/refund/lists': 'floating',
  '/pages/user/refund/edit': 'floating',
  '/pages/shop/info': 'floating',
  '/pages/apps/groups/team': 'floating',
}

const still = new Set<RoutePath>([
  '/pages/category',
  '/pages/demo',
  '/pages/forum/nativeVideo',
  '/pages/notice/chat',
  '/pages/user/collect',
  '/pages/user/setting/accountSwitch',
])

const pulledDown = new Set<RoutePath>([
  '/pages/index',
  '/pages/user',
  '/pages/article/list',
  '/pages/product/list',
  '/pages/forum/v2/mod/audit',
  '/pages/forum/v2/mod/reports',
  '/pages/forum/v2/mod/restricts',
  '/pages/user/management',
  '/pages/user/tools/index',
  '/pages/user/scoreLog',
  '/pages/user/follow',
  '/pages/user/refund/lists',
  '/pages/shop/index',
  '/pages/shop/product/list',
])

const reachBottom: Partial<Record<RoutePath, number>> = {
  // Two screens ahead, so that nobody reaches the end of the feed.
  '/pages/index': 1500,
  '/pages/home': 240,
  '/pages/forum/v2/postList': 80,
  '/pages/forum/v2/postDetails': 120,
  '/pages/forum/postDetails': 120,
  '/pages/user/follow': 150,
  '/pages/shop/product/list': 120,
}

/** Guests sign in first. These pages start anew when the user changes. */
const signInOnly = new Set<RoutePath>([
  '/pages/forum/release',
  '/pages/forum/v2/release',
  '/pages/forum/v2/mod/index',
  '/pages/forum/v2/mod/audit',
  '/pages/forum/v2/mod/reports',
  '/pages/forum/v2/mod/restricts',
  '/pages/forum/report',
  '/pages/notice/notice',
  '/pages/notice/chat',
  '/pages/notice/notify/notify',
  '/pages/notice/system/system',
  '/pages/notice/system/systemD',
  '/pages/notice/logistics/logistics',
  '/pages/user/scoreLog',
  '/pages/user/invite',
  '/pages/user/auth/perfect',
  '/pages/user/coupon/list',
  '/pages/user/theme',
  '/pages/user/footprint',
  '/pages/user/follow',
  '/pages/user/collect',
  '/pages/user/setting/certificate',
  '/pages/user/setting/security',
  '/pages/user/setting/accountSwitch',
  '/pages/user/setting/blockedUsers',
  '/pages/user/setting/securityCenter',
  '/pages/user/setting/deleteAccount',
  '/pages/user/setting/setting',
  '/pages/user/setting/user',
  '/pages/user/feedback/lists',
  '/pages/user/order/order',
  '/pages/user/order/addorder',
  '/pages/user/order/details',
  '/pages/user/address/address',
  '/pages/user/address/addressManage',
  '/pages/user/order/logistics',
  '/pages/user/order/comment',
  '/pages/user/comment/comment',
  '/pages/user/refund/lists',
  '/pages/user/refund/select',
  '/pages/user/refund/apply',
  '/pages/user/refund/details',
  '/pages/user/refund/log',
  '/pages/user/refund/edit',
  '/pages/user/collection/collection',
  '/pages/apps/groups/order/order',
  '/pages/apps/groups/order/confirm',
  '/pages/apps/groups/order/details',
  '/pages/apps/groups/order/comment',
  '/pages/apps/groups/order/logistics',
])

/** Open to guests, but what they show or send depends on the user: they start anew too. */
const aboutUser = new Set<RoutePath>([
  '/pages/activity/points-gift',
  '/pages/home',
  '/pages/cart',
  '/pages/pay/stripe-return',
  '/pages/user',
  '/pages/article/details',
  '/pages/article/advert',
  '/pages/discover/channel',
  '/pages/forum/follow',
  '/pages/forum/homepage',
  '/pages/forum/v2/postList',
  '/pages/forum/v2/postDetails',
  '/pages/forum/nativeVideo',
  '/pages/forum/v2/search',
  '/pages/forum/v2/homepage',
  '/pages/forum/postDetails',
  '/pages/forum/Introduction',
  '/pages/product/goods',
  '/pages/user/auth/linkEmail',
  '/pages/user/settleIn',
  '/pages/user/management',
  '/pages/user/setting/reset',
  '/pages/user/feedback/feedback',
  '/pages/shop/index',
  '/pages/shop/info',
  '/pages/apps/groups/goods',
  '/pages/apps/groups/team',
])

function needsSignIn(path: RoutePath, { mode = '' }: Record<string, string>): boolean {
  // The password page also serves guests who have forgotten theirs.
  if (path === '/pages/user/setting/reset') return mode.trim().toLowerCase() === 'account'
  return signInOnly.has(path)
}

const background: Partial<Record<RoutePath, string>> = { '/pages/forum/nativeVideo': '#000' }

export const ENTRY_ROUTE: RoutePath = '/pages/index'

export const routes: readonly (RouteRecord & { path: RoutePath })[] = paths.map((path) => ({
  path,
  bar: framed[path] ?? 'own',
  noScroll: still.has(path),
  pullDown: pulledDown.has(path),
  reachBottom: reachBottom[path],
  background: background[path],
  needsSignIn: (query) => needsSignIn(path, query),
  aboutUser: signInOnly.has(path) || aboutUser.has(path),
}))
