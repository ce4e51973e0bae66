// The six things that a moderator can do to a post: what is sent, what changes on the page, and what the texts are called.

import type { ForumPostDetails } from '@/areas/forum/details/postDetails'
import { isNaishoForumContent } from '@/areas/forum/posts/authorRules'
import { untranslated } from '@/areas/forum/translation/translations'
import { type Id, wireId } from '@/lib/fields'

export interface MoveTarget {
  id: Id
  name: string
}

type Post = ForumPostDetails
const flag = (on: boolean) => (on ? 1 : 0)

/** `verb` begins the keys of its question and its failure; `success` is the key of its toast. */
export const moderatorActions = {
  pin: ({ isTop }: Post) =>
    ({
      call: 'setTop',
      fields: { is_top: flag(!isTop) },
      changes: { isTop: !isTop },
      verb: isTop ? 'unpin' : 'pin',
      success: isTop ? 'unpinned' : 'pinned',
    }) as const,
  delete: ({ title }: Post) =>
    ({ call: 'delete', fields: { title }, changes: {}, verb: 'delete', success: 'deleted' }) as const,
  lock: ({ isLocked }: Post) =>
    ({
      call: 'setLock',
      fields: { is_lock: flag(!isLocked) },
      changes: { isLocked: !isLocked },
      verb: isLocked ? 'unlock' : 'lock',
      success: isLocked ? 'unlocked' : 'locked',
    }) as const,
  featured: ({ showFeaturedTag: featured }: Post) =>
    ({
      call: 'setFeatured',
      fields: { is_featured: flag(!featured) },
      changes: { showFeaturedTag: !featured },
      verb: featured ? 'unsetFeatured' : 'setFeatured',
      success: featured ? 'featuredUnset' : 'featuredSet',
    }) as const,
  move: (category: MoveTarget) =>
    ({
      call: 'moveCategory',
      fields: { category_id: wireId(category.id) },
      changes: { categoryId: category.id, categoryName: category.name, isNaisho: isNaishoForumContent({ category }) },
      verb: 'move',
      success: 'moveSuccess',
    }) as const,
  rename: (title: string) =>
    ({
      call: 'setTitle',
      fields: { title },
      // A translation of the old title would hide the new one.
      changes: { title, ...untranslated() },
      verb: 'rename',
      success: 'renameSuccess',
    }) as const,
}

export type ModeratorAction = ReturnType<(typeof moderatorActions)[keyof typeof moderatorActions]>
