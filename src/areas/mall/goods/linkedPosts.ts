// Forum posts about a product: those that its page shows, and the start of a new one.

import { aliasOf } from '@/areas/forum/posts/authorRules'
import { type ForumPost, readHomeFeedPost } from '@/areas/forum/posts/forumPost'
import { plainPostText } from '@/areas/forum/posts/postContent'
import type { WirePost } from '@/areas/forum/posts/wire'
import { firstText, normalizeCounter, timeOf, wireId } from '@/lib/fields'
import { type PageLink, pageLink } from '@/lib/pageLink'
import { wireOf } from '@/lib/wire'
import { goodsPageLink } from '@/links/mall'
import { composeLink } from '@/links/publish'
import type { GoodsDetail } from './goodsDetail'
import { toPriceNumber } from './goodsPrices'

const EXCERPT_LENGTH = 52

function buildForumExcerpt(text: string): string {
  const letters = [...plainPostText(text, ' ')]
  return letters.slice(0, EXCERPT_LENGTH).join('') + (letters.length > EXCERPT_LENGTH ? '...' : '')
}

function readLinkedPost(item: unknown): ForumPost {
  const post = readHomeFeedPost(item)
  const row = wireOf<WirePost & { likes_count: unknown }>(item)
  return {
    ...post,
    username: post.isAnonymous ? aliasOf(item) : post.username,
    excerpt: buildForumExcerpt(firstText(row.content, row.description)),
    likes: normalizeCounter(row.likes, row.likes_count, row.like_count),
    createtime: post.createtime || (/^\d{9,13}$/.test(post.timeText) ? timeOf(post.timeText) : 0),
  }
}

/** The two that are liked most; of equals, the newer. */
export const rankForumPosts = (rows: readonly unknown[]): ForumPost[] =>
  rows
    .map(readLinkedPost)
    .filter(({ id }) => Number(id) > 0)
    .sort((a, b) => b.likes - a.likes || Number(b.id) - Number(a.id))
    .slice(0, 2)

/** The product as a new post carries it, under all the names that versions of the compose page have read. */
export function buildLinkedGoodsPayload(goods: GoodsDetail, title: string, path: PageLink = goodsPageLink(goods)) {
  const { kind, image, sales } = goods
  const id = wireId(goods.id)
  return {
    ...{ id, product_id: id, goods_id: id, type: kind, goods_type: kind },
    ...{ title, name: title, nickname: title, image, first_image: image },
    ...{ price: (goods.price || toPriceNumber(goods.intervalPrice)).toFixed(2), sales, app_path: path, path },
  }
}

type LinkedGoodsInfo = ReturnType<typeof buildLinkedGoodsPayload>

export const composeAboutGoodsLink = (info: LinkedGoodsInfo) =>
  pageLink(composeLink(), { goods_info: JSON.stringify(info) })
