import type { World } from '../../world'
import { conversationsOf } from './conversations'
import { COUNTED_MODULES } from './noticeKinds'
import { noticesOf } from './notices'
import { readArticles, systemArticles } from './systemArticles'

export function unreadCounts(world: World, userId: number) {
  const unread = noticesOf(world, userId).filter(({ read }) => !read)
  const count = (counted: readonly string[]) => unread.filter(({ modules }) => counted.includes(modules)).length
  return {
    ...Object.fromEntries(Object.entries(COUNTED_MODULES).map(([name, modules]) => [name, count(modules)])),
    sys_unread: systemArticles(world).filter(({ id }) => !readArticles(world, userId).has(id)).length,
    chat_unread: conversationsOf(world, userId).reduce((sum, { unread }) => sum + unread, 0),
  }
}
