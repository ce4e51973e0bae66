// Who is shown as a certified car dealer, and which posts are their used cars.

import type { WirePerson } from '@/areas/forum/people/wire'
import { isAnonymousForumContent } from '@/areas/forum/posts/authorRules'
import { flagOf, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { resolveDiscoverPostChannel } from './channels'

export const isUsedCarPost = (post: unknown): boolean =>
  recordOf(post).sub_category_code === 'car' && resolveDiscoverPostChannel(post)?.code === 'cars'

export const isCertifiedCarDealer = (user: unknown): boolean => flagOf(wireOf<WirePerson>(user).is_certified_dealer)

/** `content` is the post or comment beside which the person shows, `parent` the post of that comment. */
export const hasCertifiedDealerIdentity = (user: unknown, content?: unknown, parent?: unknown): boolean =>
  isCertifiedCarDealer(user) && !isAnonymousForumContent({ user }) && !isAnonymousForumContent(content, parent)

export const isCertifiedDealerVehicle = (post: unknown): boolean =>
  isUsedCarPost(post) && hasCertifiedDealerIdentity(recordOf(post).user, post)
