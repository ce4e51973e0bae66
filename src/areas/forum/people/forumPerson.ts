// People of the forum: a found one, and what the head of a homepage says about its owner.

import type { Id } from '@/areas/forum/posts/forumPost'
import { extractBlockState } from '@/areas/user/blockRelations'
import { type Fields, firstOf, firstText, numberOf, recordOf, textOf } from '@/lib/fields'
import { plainText } from '@/lib/plainText'

export interface ForumPerson {
  /** Empty when the server sent none: such a row opens nothing. */
  id: Id
  /** Empty for "user" in the reader's language. */
  nickname: string
  avatar: string
  bio: string
  /** What the server sent, for the rules of dealers. */
  source: Fields
}

/** A row of the search. */
export function readFoundPerson(item: unknown): ForumPerson {
  const source = recordOf(item)
  return {
    id: (firstOf(source.id, source.user_id) as Id | undefined) ?? '',
    nickname: firstText(source.nickname, source.username),
    avatar: textOf(source.avatar),
    bio: plainText(firstText(source.bio, source.signature)),
    source,
  }
}

export interface ForumProfile extends Omit<ForumPerson, 'id'> {
  postCount: number
  fansCount: number
  followCount: number
  isFollow: boolean
  isBlockedByMe: boolean
}

export const emptyProfile = (): ForumProfile => readProfile({})

export function readProfile(data: unknown): ForumProfile {
  const answer = recordOf(data)
  const user = recordOf(answer.user)
  return {
    nickname: textOf(user.nickname),
    avatar: textOf(user.avatar),
    bio: textOf(user.bio),
    source: user,
    postCount: numberOf(answer.post_count),
    fansCount: numberOf(answer.fans),
    followCount: numberOf(answer.follow),
    isFollow: numberOf(answer.isFollow) > 0,
    isBlockedByMe: extractBlockState(answer, extractBlockState(user)),
  }
}

/** What somebody has reached in the forum. */
export interface ForumStanding {
  level: number
  /** As the server names them; `getForumMedalTitle` puts them into the reader's language. */
  title: string
  nextTitle: string
  exp: number
  /** 0 at the top. */
  nextExp: number
  missingExp: number
  /** 0 to 100 */
  progress: number
  comments: number
  likes: number
  featured: number
  joined: number
  moderated: number
  followers: number
}

export function readStanding(data: unknown): ForumStanding {
  const user = recordOf(data)
  return {
    level: numberOf(user.medal_level),
    title: textOf(user.medal_title),
    nextTitle: textOf(user.next_level_title),
    exp: numberOf(user.exp),
    nextExp: numberOf(user.next_required_exp),
    missingExp: numberOf(user.exp_to_next),
    progress: Math.min(100, Math.max(0, numberOf(user.progress_to_next))),
    comments: numberOf(user.comment_count),
    likes: numberOf(user.likes_received),
    featured: numberOf(user.featured_count),
    joined: numberOf(user.joined_count),
    moderated: numberOf(user.moderated_count),
    followers: numberOf(user.follower_count),
  }
}

/** The standing comes with a profile of its own, which fills what the first one left open. */
export function fillProfile(profile: ForumProfile, data: unknown): ForumProfile {
  const user = recordOf(data)
  return {
    ...profile,
    nickname: profile.nickname || textOf(user.nickname),
    avatar: profile.avatar || textOf(user.avatar),
    bio: profile.bio || textOf(user.bio),
    source: { ...profile.source, is_certified_dealer: user.is_certified_dealer },
    postCount: numberOf(user.post_count) || profile.postCount,
    fansCount: profile.fansCount || numberOf(user.follower_count),
    followCount: profile.followCount || numberOf(user.following_count),
  }
}
