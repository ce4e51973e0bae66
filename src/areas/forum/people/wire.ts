// People as the server writes them.

import type { Aliases } from '@/lib/wire'

/** What the rules of levels and anonymity read from a post and from its author alike. */
export type AuthorAlias =
  'medalLevel' | 'is_anonymous' | 'isAnonymous' | 'anonymous' | 'profile_hidden' | 'display_name_override'

/** An author, a moderator or a found user. An anonymous author has only the first three fields, with id 0. */
export interface WirePerson extends Aliases<AuthorAlias | 'user_id' | 'name' | 'avatar_url' | 'signature'> {
  id: number
  nickname: string
  avatar: string
  username?: string
  bio?: string
  group_id?: number
  medal_level?: number | { level: number; title: string; icon: string }
  is_moderator?: number
  is_certified_dealer?: number
  dealer_guarantee_summary?: string
}

/**
 * A row of a follow list. Its `id` may be the relation's, and the person's fields may stand in the row itself. The
 * account's number, `user_no`, is no id.
 */
export interface WireFollow extends Aliases<'is_follow' | 'nickname' | 'avatar' | 'bio'> {
  id: number
  user_id: number
  user: WirePerson & { user_no: number }
  isFollow: number
}

/** A person, and how the viewer stands to them. */
export interface WireProfile {
  user: WirePerson
  post_count: number
  fans: number
  follow: number
  isFollow: number
  isBlockedByMe: number
  isBlockedByPeer: number
}

/** A person with the figures of their homepage. */
export interface WireStanding extends WirePerson {
  medal_level: number
  medal_title: string
  next_level_title: string
  exp: number
  next_required_exp: number
  exp_to_next: number
  progress_to_next: number
  post_count: number
  comment_count: number
  likes_received: number
  featured_count: number
  joined_count: number
  moderated_count: number
  following_count: number
  follower_count: number
}
