import { config } from '@/config'
import type { SharePayload } from '@/lib/sharePayload'
import { openPage, toPageLink } from '@/platform/pages'
import { resolveForumAppLink } from './linkTargets'
import { buildForumSharePayload, shareBase } from './shareLink'

/** Opens a link in a post that means one of our own pages. False for any other: the caller opens it as a web page. */
export function openForumAppLink(url: unknown): boolean {
  const route = resolveForumAppLink(url)
  const link = route && toPageLink(route)
  return !!link && openPage(link)
}

/** What `startForumSystemShare` and the pages' own share dialogs take. */
export const forumSharePayload = (post: unknown, postId?: unknown): SharePayload =>
  buildForumSharePayload(post, postId, shareBase(config.h5url, config.mainH5Origin))
