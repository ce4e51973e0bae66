import type { ForumPost } from '@/areas/forum/posts/forumPost'

/** What somebody's own posts say about them, for a profile that lacks it. An alias is nobody's name. */
export function profileFallback(posts: readonly ForumPost[]): { nickname: string; avatar: string } {
  const signed = posts.filter(({ isAnonymous }) => !isAnonymous)
  return {
    nickname: signed.find(({ username }) => username)?.username ?? '',
    avatar: signed.find(({ avatar }) => avatar)?.avatar ?? '',
  }
}
