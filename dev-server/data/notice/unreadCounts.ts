import { kindsInTab, type NoticeTab, TAB_COUNTERS } from '../../../src/areas/notice/notices/noticeKinds'
import type { World } from '../../world'
import { conversationsOf } from './conversations'
import { ORDER_MODULES } from './noticeKinds'
import { noticesOf } from './notices'
import { readArticles, systemArticles } from './systemArticles'

const tabs = Object.keys(TAB_COUNTERS) as NoticeTab[]

export function unreadCounts(world: World, userId: number) {
  const unread = noticesOf(world, userId).filter(({ read }) => !read)
  const count = (counted: readonly string[]) => unread.filter(({ modules }) => counted.includes(modules)).length
  return {
    ...Object.fromEntries(tabs.map((tab) => [TAB_COUNTERS[tab], count(kindsInTab(tab))])),
    order_unread: count(ORDER_MODULES),
    sys_unread: systemArticles(world).filter(({ id }) => !readArticles(world, userId).has(id)).length,
    chat_unread: conversationsOf(world, userId).reduce((sum, { unread }) => sum + unread, 0),
  }
}
