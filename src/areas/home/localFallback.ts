// For developers whose back-end has a forum but no home page yet: a post takes the place of the banner. Release builds
// leave this file out.

import { fetchPosts } from '@/areas/forum/posts/api'
import { isDevelopersHost } from '@/config'
import type { HomeBannerItem } from './banner'
import { postMediaUrl } from './pictures'

export async function ensureLocalForumHomeFallback(hostname: string): Promise<HomeBannerItem | undefined> {
  if (!isDevelopersHost(hostname)) return undefined
  const query = { page: 1, limit: 6, exclude_completed_listings: 1 }
  const [picked, newest] = await Promise.all([fetchPosts({ ...query, is_banner: 1 }), fetchPosts(query)])
  const post = [picked, newest].flatMap((answer) => (answer.ok ? answer.data.rows : []))[0]
  return post && { title: post.title, picture: postMediaUrl(post), target: { post: post.id } }
}
