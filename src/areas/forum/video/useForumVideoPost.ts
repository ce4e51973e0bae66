import { onScopeDispose, watch } from 'vue'
import type { ForumPost } from '@/areas/forum/posts/forumPost'
import type { Id } from '@/lib/fields'
import { onPageShow, usePage } from '@/platform/pages'
import { holdForumVideoPost, primeForumVideoPost, releaseForumVideoPost } from './postVideoCache'
import type { ShortVideoUpdate } from './shortVideo'

/**
 * For a page that shows a post: fetches its videos ahead while the page is open, and takes in what the user does to the
 * post in the player. `reloadComments` starts from their first page.
 */
export function useForumVideoPost(page: { readonly id: Id; readonly post?: ForumPost }, reloadComments: () => unknown) {
  const { id } = page
  const visit = usePage()
  let shortVideoCommentsChanged = false

  holdForumVideoPost(id)
  onScopeDispose(() => releaseForumVideoPost(id))
  watch(
    () => page.post?.media,
    () => primeForumVideoPost(page.post),
    { deep: true, immediate: true },
  )
  function takeCommentChanges(): void {
    if (!shortVideoCommentsChanged || !visit.isVisible()) return
    shortVideoCommentsChanged = false
    reloadComments()
  }
  onPageShow(takeCommentChanges)

  /** For `post-update` of `ForumVideoMedia`. The lists hear from the player itself. */
  function onShortVideoPostUpdate(update: ShortVideoUpdate): void {
    if (update.id !== page.post?.id) return
    if ('commentsChanged' in update) {
      shortVideoCommentsChanged = true
      // The player may have closed before the server has answered.
      takeCommentChanges()
    } else {
      const { liked, likes, favorited, favorites, comments } = update
      Object.assign(page.post, { liked, likes, favorited, favorites, comments })
    }
  }

  return { onShortVideoPostUpdate }
}
