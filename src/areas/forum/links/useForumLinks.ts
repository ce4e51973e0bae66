import { config } from '@/config'
import type { SharePayload } from '@/lib/sharePayload'
import { getShopSlugFromHostname } from '@/lib/shopSlug'
import { openPage, toPageLink } from '@/platform/pages'
import { resolveForumAppLink } from './linkTargets'
import { buildForumSharePayload, shareBase } from './shareLink'

/** Links that were shared on a developer's machine name its hosts in place of ours. */
function asPublicAddress(url: string): string {
  const [origin, slug] = /^https?:\/\/(?:([a-z\d-]+)\.)?localhost(?::\d+)?/.exec(url) ?? []
  if (origin !== (slug ? config.shopOriginOf(slug) : config.mainSiteOrigin)) return url
  return (slug ? `https://${slug}.${config.rootDomain}` : config.mainH5Origin) + url.slice(origin.length)
}

/** Opens a link in a post that means one of our own pages. False for any other: the caller opens it as a web page. */
export function openForumAppLink(url: unknown): boolean {
  const route = resolveForumAppLink(asPublicAddress(String(url ?? '')), {
    main: new URL(config.mainH5Origin).hostname,
    shopSlug: (host) => getShopSlugFromHostname(host, config.rootDomain),
  })
  const link = route && toPageLink(route)
  return !!link && openPage(link)
}

/** What `startForumSystemShare` and the pages' own share dialogs take. */
export const forumSharePayload = (post: unknown, postId?: unknown): SharePayload =>
  buildForumSharePayload(post, postId, shareBase(config.h5url, config.mainH5Origin))
