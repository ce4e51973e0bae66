import type { WirePerson } from '@/areas/forum/people/wire'
import {
  firstOf,
  firstText,
  flagOf,
  type Id,
  idOf,
  isRecord,
  listOf,
  normalizeCounter,
  numberOf,
  rawTextOf,
  textOf,
} from '@/lib/fields'
import { plainText } from '@/lib/plainText'
import { type Unread, wireOf } from '@/lib/wire'
import type { WireBoard, WirePostCount, WireRegion } from './wire'

export interface ForumModerator {
  id: Id
  /** Empty where the server names them by `user_id` alone. */
  chatId: Id
  /** Empty for "moderator" in the reader's language. */
  name: string
  avatar: string
}

/** A board as the server names it; forumNames.ts puts name and introduction into the user's language. */
export interface ForumBoard {
  /** Empty where the server sent none. */
  id: Id
  name: string
  intro: string
  /** The introduction as it was typed, for editing it. */
  storedIntro: string
  /** A picture's address; most boards have none. */
  icon: string
  /** "national", "regional" or "both"; anything else is listed nowhere. */
  scope: string
  /** Empty where the server leaves it to the page. */
  color: string
  emoji: string
  code: string
  title: string
  totalCount: number
  moderators: ForumModerator[]
  /** New posts are reviewed before they appear. */
  postAudit: boolean
  /** Posting needs a verified identity. */
  requireRealname: boolean
}

export interface ForumRegion {
  areaId: Id
  name: string
  color: string
  totalCount: number
}

/** Without a count, the posts shown as a preview are counted. */
const countPosts = ({
  total_count,
  post_count,
  posts_count,
  recent,
  posts,
  post_list,
  postList,
}: Unread<WirePostCount>): number =>
  normalizeCounter(
    firstOf(total_count, post_count, posts_count) ?? listOf(recent ?? posts ?? post_list ?? postList).slice(0, 3),
  )

/** Old back-ends list some boards by name alone. */
export function readBoard(item: unknown): ForumBoard {
  const board = wireOf<WireBoard>(isRecord(item) ? item : { id: item, name: item })
  const moderators = listOf(board.moderators ?? board.moderator)
    .filter(isRecord)
    .map(wireOf<WirePerson>)
  return {
    id: idOf(board.id, board.category_id, board.cid),
    name: firstText(board.name, board.title, board.category_name, board.label),
    intro: firstText(board.intro, board.description),
    storedIntro: rawTextOf(board.intro),
    icon: textOf(board.icon),
    scope: textOf(board.scope).toLowerCase() || 'both',
    color: textOf(board.color),
    emoji: textOf(board.emoji),
    code: textOf(board.code),
    title: textOf(board.title),
    totalCount: countPosts(board),
    moderators: moderators.map((person) => ({
      id: idOf(person.id, person.user_id),
      chatId: idOf(person.id),
      name: plainText(firstText(person.name, person.nickname)),
      avatar: textOf(person.avatar),
    })),
    postAudit: numberOf(board.post_audit) !== 0,
    requireRealname: flagOf(board.require_realname),
  }
}

export function readRegion(item: unknown): ForumRegion {
  const region = wireOf<WireRegion>(item)
  return {
    areaId: idOf(region.area_id, region.id),
    name: firstText(region.area_name, region.name, region.label),
    color: 'color' in region ? textOf(region.color) || '#60a5fa' : '#f97316',
    totalCount: countPosts(region),
  }
}
