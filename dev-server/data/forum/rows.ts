// How boards, posts, comments and people leave the server.

import type { WireBoard } from '../../../src/areas/forum/boards/wire'
import type { WireListedComment } from '../../../src/areas/forum/comments/wire'
import type { WirePerson, WireStanding } from '../../../src/areas/forum/people/wire'
import type { WireComment, WirePlace, WirePost } from '../../../src/areas/forum/posts/wire'
import type { World } from '../../world'
import { type SampleUser, userOf, users } from '../account/users'
import { pathOf } from './areas'
import { auditedBoards, type Board, introOf } from './boards'
import { commentCounts, comments, type SampleComment } from './comments'
import { postOf, posts, type SamplePost } from './posts'
import { followersOf, has, idsOf } from './relations'
import { engagementRow } from './responses'

/**
 * The index is the user's level, from 0 to 11. A level outside that range gets an empty title.
 */
const titles = [
  '新人',
  '初级会员',
  '活跃会员',
  '社区成员',
  '高级会员',
  '论坛达人',
  '资深用户',
  '社区精英',
  '核心会员',
  '社区元老',
  '荣誉会员',
  '传奇会员',
]

export const levelOf = ({ level }: SampleUser) => ({ level, title: titles[level] ?? '', icon: '' })

export function personRow(user: SampleUser | undefined): WirePerson {
  // A missing user becomes a person with id 0 and empty texts, so that the rows below can always
  // carry a `user` object.
  if (!user) return { id: 0, nickname: '', avatar: '' }
  const { id, username, nickname, avatar, bio, group_id } = user
  return {
    id,
    username,
    nickname,
    avatar,
    bio,
    group_id,
    medal_level: levelOf(user),
    is_moderator: group_id >= 2 ? 1 : 0,
    is_certified_dealer: user.is_certified_dealer ?? 0,
    dealer_guarantee_summary: user.dealer_guarantee_summary ?? '',
  }
}

/**
 * The computed fields come after the spread and win over fields of the same name on the board. The
 * audit flag is looked up by the board object itself, so a copy of a board would not be found.
 */
export function boardRow(world: World, board: Board): WireBoard {
  return {
    ...board,
    title: board.name,
    intro: introOf(world, board),
    post_audit: auditedBoards(world).has(board) ? 1 : 0,
    moderators: users(world)
      .filter(({ managed_categories }) => managed_categories.some(({ id }) => id === board.id))
      .map(personRow),
  }
}

/** The place of a post: "神奈川県横浜市", or the region alone. */
function placeRow({ area }: SamplePost): WirePlace {
  // The path runs from the region down to the city and may stop early. Without a region the post
  // counts as national; with a prefecture but no city, the tag is the prefecture's name alone.
  const [region, prefecture, city] = pathOf(area)
  if (!region) return { area_id: 0, scope_type: 'national', tag: '' }
  return {
    area_id: area?.id,
    region_id: region.id,
    scope_type: 'regional',
    tag: prefecture ? `${prefecture.name}${city?.name ?? ''}` : region.name,
    area_name: prefecture?.name ?? '',
    city_name: city?.name ?? '',
  }
}

/**
 * `counts` can be passed in so that several rows share one count of the comments; when it is
 * omitted, each call counts anew. A post that is not in the map gets 0.
 */
export function postRow(world: World, post: SamplePost, viewer?: SampleUser, counts = commentCounts(world)): WirePost {
  const { id, title, content, media, createtime, updatetime, board } = post
  // False for a visitor who isn't signed in, as undefined equals no user id.
  const own = viewer?.id === post.userId
  // An anonymous author's id is told to that author alone.
  const userId = post.alias && !own ? 0 : post.userId
  // The order of the spreads matters: the engagement's fields replace those above them, and the
  // post's details replace both. For an anonymous post `user` is built from the alias alone, so no
  // field of the real profile gets into it.
  return {
    id,
    title,
    content,
    media,
    createtime,
    updatetime,
    user_id: userId,
    user: post.alias ? { id: userId, nickname: post.alias, avatar: '' } : personRow(userOf(world, post.userId)),
    is_anonymous: post.alias ? 1 : 0,
    display_name_override: post.alias,
    category_id: board.id,
    category: { id: board.id, code: board.code, name: board.name, title: board.name, color: board.color },
    ...placeRow(post),
    is_top: post.topTime ? 1 : 0,
    top_time: post.topTime,
    is_featured: post.featured ? 1 : 0,
    is_banner: post.featured && post.area && media.length ? 1 : 0,
    is_banner_all: post.featured && media.length ? 1 : 0,
    pending_audit: post.pendingAudit ? 1 : 0,
    likes: post.likes,
    is_like: has(world, 'likes', viewer?.id, id) ? 1 : 0,
    favorites: post.favorites,
    is_favorite: has(world, 'favorites', viewer?.id, id) ? 1 : 0,
    comments_count: counts.get(id) ?? 0,
    views: post.views,
    is_owner: own ? 1 : 0,
    can_edit: own ? 1 : 0,
    is_lock: post.locked ? 1 : 0,
    shares: post.shares,
    tags: post.tags.map((name, i) => ({ id: i + 1, name })),
    linked_url: post.linkedUrl,
    ...(post.engagement && engagementRow(world, post, post.engagement, viewer?.id)),
    ...post.details,
  }
}

export function commentRow(world: World, comment: SampleComment, viewer?: SampleUser): WireComment {
  // If the post is gone, the row simply has no `post`. The empty map in the call below saves
  // counting comments, so the embedded post reports 0 of them.
  const post = postOf(world, comment.postId)
  return {
    id: comment.id,
    post_id: comment.postId,
    content: comment.content,
    createtime: comment.createtime,
    likes: comment.likes,
    floor: comment.floor,
    user: personRow(userOf(world, comment.userId)),
    ...(post && { post: postRow(world, post, viewer, new Map()) }),
  }
}

/** A comment under its post. `thread` holds those that a reply may quote. */
export function listedCommentRow(
  world: World,
  comment: SampleComment,
  viewer?: SampleUser,
  thread: SampleComment[] = [],
): WireListedComment {
  const { id, content, createtime, likes, floor, alias } = comment
  // Everything below that needs the author uses this id. For an anonymous comment the block flags
  // are thus looked up for 0 and don't hint at who wrote it.
  const userId = alias && comment.userId !== viewer?.id ? 0 : comment.userId
  // Quoted comments are built without a thread, so their own quotes stay undefined and the
  // recursion ends after one level. Without an id, or with one that the thread lacks, there is no
  // quote.
  const quote = (quotedId?: number) => {
    const quoted = thread.find((other) => other.id === quotedId)
    return quoted && listedCommentRow(world, quoted, viewer)
  }
  return {
    id,
    post_id: comment.postId,
    content,
    createtime,
    likes,
    floor,
    images: comment.images ?? [],
    user_id: userId,
    user: alias ? { id: userId, nickname: alias, avatar: '' } : personRow(userOf(world, userId)),
    display_name_override: alias ?? '',
    reply_comment_id: comment.threadId ?? 0,
    reply_comment: quote(comment.threadId),
    reply_target_comment: quote(comment.answers),
    is_like: has(world, 'commentLikes', viewer?.id, id) ? 1 : 0,
    is_best_answer: comment.best ? 1 : 0,
    isBlockedByMe: has(world, 'blocks', viewer?.id, userId) ? 1 : 0,
    isBlockedByPeer: viewer && has(world, 'blocks', userId, viewer.id) ? 1 : 0,
  }
}

/** The figures of a person's homepage. */
export function homepageRow(world: World, user: SampleUser): WireStanding {
  // Anonymous posts and those waiting for review count neither as posts nor towards likes and
  // experience.
  const own = posts(world).filter(({ userId, alias, pendingAudit }) => userId === user.id && !alias && !pendingAudit)
  const likes = own.reduce((sum, post) => sum + post.likes, 0)
  const commented = comments(world).filter(({ userId }) => userId === user.id).length
  // For example, 120 likes, 40 comments and 8 posts give 120 + 200 + 160 = 480. The next mark is
  // then 1000, with 520 to go and a progress of 48 percent.
  const exp = likes + commented * 5 + own.length * 20
  // Adding 1 moves an exact multiple on to the following mark: 2000 leads to 3000, not to 2000
  // with nothing left to gain.
  const next = Math.ceil((exp + 1) / 1000) * 1000
  // `medal_level` must follow the spread, because it replaces the object from `personRow` with the
  // plain number. The titles follow the stored level, not `exp`, and the last level has an empty
  // next title. `joined_count` is derived from the id alone.
  return {
    ...personRow(user),
    medal_level: user.level,
    medal_title: titles[user.level] ?? '',
    next_level_title: titles[user.level + 1] ?? '',
    exp,
    next_required_exp: next,
    exp_to_next: next - exp,
    progress_to_next: Math.round((exp % 1000) / 10),
    post_count: own.length,
    comment_count: commented,
    likes_received: likes,
    featured_count: own.filter(({ featured }) => featured).length,
    joined_count: user.id % 7,
    moderated_count: user.managed_categories.length,
    following_count: idsOf(world, 'follows', user.id).length,
    follower_count: followersOf(world, user.id).length,
  }
}
