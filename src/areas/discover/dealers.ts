// Who is shown as a certified car dealer, and which posts are their used cars.
import { isAnonymousForumContent } from '@/areas/forum/posts/authorRules'
import { recordOf, textOf } from '@/lib/fields'

export function isUsedCarPost(post: unknown): boolean {
  const { category, category_code, category_name, sub_category_code } = recordOf(post)
  const { code, name, title } = recordOf(category)
  const board = [code || category_code, name || category_name, title]
  return sub_category_code === 'car' && board.some((word) => textOf(word).toLowerCase() === 'cars')
}

export function isCertifiedCarDealer(user: unknown): boolean {
  const { is_certified_dealer } = recordOf(user)
  return is_certified_dealer === true || Number(is_certified_dealer) === 1
}

/** `content` is the post or comment beside which the person shows, `parent` the post of that comment. */
export const hasCertifiedDealerIdentity = (user: unknown, content?: unknown, parent?: unknown): boolean =>
  isCertifiedCarDealer(user) && !isAnonymousForumContent({ user }) && !isAnonymousForumContent(content, parent)

export const isCertifiedDealerVehicle = (post: unknown): boolean =>
  isUsedCarPost(post) && hasCertifiedDealerIdentity(recordOf(post).user, post)
