// A post as the lists show it. Several pages ask for posts, each with names and rules of its own, so there is one thin
// reader for each; what they make is the same record, for one card. Names of boards and places stay as the server wrote them
// and are put into the user's language where they are drawn.

import { type ForumTranslationState, untranslated } from '@/areas/forum/translation/translations'
import { type Fields, firstOf, firstText, flagOf, normalizeCounter, numberOf, recordOf, textOf } from '@/lib/fields'
import { cutText, plainText } from '@/lib/plainText'
import { isAnonymousForumContent, resolveForumMedalLevel } from './authorRules'
import { type ForumMediaItem, readMedia } from './forumMedia'

export type Id = number | string

export interface ForumPost extends ForumTranslationState {
  /** Empty when the server sent none: such a row opens nothing. */
  id: Id
  userId: Id
  /** Empty for "user" in the reader's language. */
  username: string
  avatar: string
  isAnonymous: boolean
  isModerator: boolean
  /** 0 without a level. */
  medalLevelNum: number
  title: string
  content: string
  excerpt: string
  categoryName: string
  categoryColor: string
  media: ForumMediaItem[]
  /** As the server writes times; `timeText` is shown in its place when there is one. */
  createtime: unknown
  timeText: string
  updatetime: unknown
  showTopTag: boolean
  showFeaturedTag: boolean
  /** Only its author sees it. */
  pendingAudit: boolean
  comments: number
  likes: number
  favorites: number
  views: number
  liked: boolean
  favorited: boolean
  /** A request of this row is under way. */
  liking: boolean
  favoriting: boolean
  /** What the server sent, for the rules of places, listings and vehicles. */
  source: Fields
}

const GREY = '#6b7280'
const EXCERPT_LENGTH = 90
const idOf = (...values: unknown[]): Id => (firstOf(...values) as Id | undefined) ?? ''

/** What the three readers have in common. */
function readPost(item: unknown): ForumPost {
  const source = recordOf(item)
  const user = recordOf(source.user)
  const category = recordOf(source.category)
  const isAnonymous = isAnonymousForumContent(source)
  return {
    ...untranslated(source),
    id: idOf(source.id),
    userId: idOf(user.id, source.user_id),
    username: firstText(user.nickname, source.nickname),
    avatar: isAnonymous ? '' : firstText(user.avatar, source.avatar),
    isAnonymous,
    isModerator: !isAnonymous && !!(user.is_moderator || source.is_moderator),
    medalLevelNum: isAnonymous ? 0 : resolveForumMedalLevel(source),
    title: textOf(source.title),
    content: textOf(source.content),
    excerpt: '',
    categoryName: firstText(category.name, source.category_name),
    categoryColor: firstText(category.color) || GREY,
    media: readMedia(source.media),
    createtime: source.createtime,
    timeText: '',
    updatetime: source.updatetime,
    showTopTag: numberOf(source.top_time) !== 0 || flagOf(source.is_top),
    showFeaturedTag: flagOf(source.is_featured),
    pendingAudit: Number(source.pending_audit) === 1 || (Number(source.state) === -1 && source.status === 'hidden'),
    comments: normalizeCounter(source.comments_count, source.comment_count, source.reply_count, source.comments),
    likes: normalizeCounter(source.likes, source.like_count),
    favorites: normalizeCounter(source.favorites, source.favorite_count, source.favorites_count),
    views: normalizeCounter(source.views, source.view_count, source.views_count),
    liked: !!source.is_like,
    favorited: !!(source.is_favorite || source.is_favorited || source.favorited),
    liking: false,
    favoriting: false,
    source,
  }
}

/** A row of a board's list. */
export function readBoardPost(item: unknown): ForumPost {
  const post = readPost(item)
  const content = post.content || post.title
  return { ...post, content, excerpt: cutText(plainText(content), EXCERPT_LENGTH) }
}

/** A row of the search. Its answers may come from the search index, with names of their own. */
export function readSearchPost(item: unknown): ForumPost {
  const post = readPost(item)
  const { source } = post
  const user = recordOf(source.user)
  const title = firstText(source.title, source.subject, source.name, source.content_preview, source.content)
  const content = firstText(source.content, source.excerpt, source.summary, source.description, title)
  const pictures = [source.image, source.img, source.pic, source.cover, source.thumb, source.thumbnail]
  return {
    ...post,
    id: idOf(source.id, source.post_id),
    username: firstText(user.nickname, user.username, source.nickname, source.username),
    title: plainText(title),
    content,
    excerpt: cutText(plainText(content), EXCERPT_LENGTH, '...'),
    categoryColor: firstText(recordOf(source.category).color, source.category_color) || GREY,
    media: Array.isArray(source.media) ? post.media : readMedia(pictures.filter(Boolean)),
    createtime: firstOf(source.createtime, source.create_time, source.created_at, source.time),
    timeText: firstText(source.createtime_text, source.time_text),
    liked: Number(source.is_like) === 1,
    favorited: Number(source.is_favorite) === 1,
  }
}

/** A row of a user's homepage. */
export function readHomepagePost(item: unknown): ForumPost {
  const post = readPost(item)
  const user = recordOf(post.source.user)
  return {
    ...post,
    userId: idOf(post.source.user_id, user.id),
    username: textOf(user.nickname),
    // A board that is only named in passing counts as none here.
    categoryName: textOf(recordOf(post.source.category).name),
    excerpt: plainText(post.content),
  }
}

const HOME_EXCERPT_LENGTH = 110

/** A row of the home page. Its excerpt goes on where the title ends. */
export function readHomePost(item: unknown): ForumPost {
  const post = readPost(item)
  const { source } = post
  const user = recordOf(source.user)
  const category = recordOf(source.category)
  const title = plainText(post.title)
  const body = plainText(firstText(source.content_preview, source.excerpt, post.content), ' ')
    .replace(/(&nbsp;|\s)+/gi, ' ')
    .trim()
  return {
    ...post,
    userId: idOf(source.user_id, user.id),
    // Only the author's record holds the name that an anonymous author goes by.
    username: post.isAnonymous
      ? post.username
      : firstText(source.username, source.nickname, user.nickname, user.username),
    avatar: post.isAnonymous ? '' : firstText(source.avatar, user.avatar, user.avatar_url),
    content: post.content || post.title,
    excerpt: cutText((body.startsWith(title) ? body.slice(title.length) : body).trim(), HOME_EXCERPT_LENGTH),
    categoryName: firstText(
      source.categoryName,
      source.category_name,
      source.category_title,
      category.name,
      category.title,
    ),
    createtime: firstOf(source.createtime, source.create_time, source.created_at, source.addtime),
    timeText: firstText(source.createtime_text, source.time, source.create_time_text),
  }
}
