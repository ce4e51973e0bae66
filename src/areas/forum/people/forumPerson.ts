// People of the forum: a found one, and what the head of a homepage says about its owner.

import { extractBlockState } from '@/areas/forum/blocking/blockRelations'
import { hasCertifiedDealerIdentity } from '@/areas/forum/listings/dealers'
import { firstText, type Id, idOf, numberOf, textOf } from '@/lib/fields'
import { plainText } from '@/lib/plainText'
import { wireOf } from '@/lib/wire'
import type { WireFollow, WirePerson, WireProfile, WireStanding } from './wire'

export interface ForumPerson {
  /** Empty when the server sent none: such a row opens nothing. */
  id: Id
  /** Empty for "user" in the reader's language. */
  nickname: string
  avatar: string
  bio: string
  /** Shows as a certified car dealer. */
  isDealer: boolean
}

/** A row of the search. */
export function readFoundPerson(item: unknown): ForumPerson {
  const row = wireOf<WirePerson>(item)
  return {
    id: idOf(row.id, row.user_id),
    nickname: textOf(row.nickname),
    avatar: textOf(row.avatar),
    bio: plainText(firstText(row.bio, row.signature)),
    isDealer: hasCertifiedDealerIdentity(row),
  }
}

/** How the reader stands to somebody. */
export type FollowState = 'none' | 'following' | 'mutual'

export interface FollowListRow extends ForumPerson {
  followState: FollowState
}

export function readFollowListRow(item: unknown): FollowListRow {
  const row = wireOf<WireFollow>(item)
  const user = wireOf<WireFollow['user']>(row.user)
  const state = numberOf(row.isFollow ?? row.is_follow)
  return {
    id: idOf(user.id, row.user_id, row.id),
    nickname: firstText(user.nickname, row.nickname),
    avatar: firstText(user.avatar, row.avatar),
    bio: firstText(user.bio, row.bio),
    isDealer: false,
    followState: state === 2 ? 'mutual' : state === 1 ? 'following' : 'none',
  }
}

export interface ForumProfile extends ForumPerson {
  postCount: number
  fansCount: number
  followCount: number
  isFollow: boolean
  isBlockedByMe: boolean
}

export const emptyProfile = (): ForumProfile => readProfile({})

export function readProfile(data: unknown): ForumProfile {
  const profile = wireOf<WireProfile>(data)
  const user = wireOf<WirePerson>(profile.user)
  return {
    id: idOf(user.id),
    nickname: textOf(user.nickname),
    avatar: textOf(user.avatar),
    bio: textOf(user.bio),
    isDealer: hasCertifiedDealerIdentity(user),
    postCount: numberOf(profile.post_count),
    fansCount: numberOf(profile.fans),
    followCount: numberOf(profile.follow),
    isFollow: numberOf(profile.isFollow) > 0,
    isBlockedByMe: extractBlockState(profile, extractBlockState(user)),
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
  const user = wireOf<WireStanding>(data)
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

/** What somebody has done in the forum. It comes with a profile of its own. */
export interface ForumRecord {
  standing: ForumStanding
  profile: Omit<ForumProfile, 'isFollow' | 'isBlockedByMe'>
}

export function readForumRecord(data: unknown): ForumRecord {
  const user = wireOf<WireStanding>(data)
  return {
    standing: readStanding(data),
    profile: {
      id: idOf(user.id),
      nickname: textOf(user.nickname),
      avatar: textOf(user.avatar),
      bio: textOf(user.bio),
      isDealer: hasCertifiedDealerIdentity(user),
      postCount: numberOf(user.post_count),
      fansCount: numberOf(user.follower_count),
      followCount: numberOf(user.following_count),
    },
  }
}

/** The record's profile fills what the first one left open. */
export const fillProfile = (profile: ForumProfile, { profile: more }: ForumRecord): ForumProfile => ({
  ...profile,
  id: profile.id || more.id,
  nickname: profile.nickname || more.nickname,
  avatar: profile.avatar || more.avatar,
  bio: profile.bio || more.bio,
  isDealer: more.isDealer,
  postCount: more.postCount || profile.postCount,
  fansCount: profile.fansCount || more.fansCount,
  followCount: profile.followCount || more.followCount,
})
