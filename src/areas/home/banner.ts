// The banner in the place of the featured posts.

import { resolveAdvertLink } from '@/app/links/advertLink'
import { type Fields, firstText, idOf, recordOf } from '@/lib/fields'
import { postMediaUrl } from './pictures'

export interface HomeBannerItem {
  title: string
  picture: string
  /** Where a tap leads; nothing where the banner only shows. */
  target?: { post: string } | { news: string } | { advert: Fields }
}

/** `byAdmin`: the number of such a banner is its own and no post's. */
export function readHomeBannerItem(row: unknown, byAdmin = false): HomeBannerItem {
  const item = recordOf(row)
  const title = [item.title, item.banner_title, item.news_title, item.article_title, item.name, item.subject]
  const post = idOf(item.post_id, item.postId)
  const news = idOf(item.news_id, item.article_id)
  const own = byAdmin ? '' : idOf(item.id)
  return {
    title: firstText(...title, item.label, item.headline, item.description),
    picture: postMediaUrl(item),
    target: post
      ? { post }
      : news
        ? { news }
        : resolveAdvertLink(item)
          ? { advert: item }
          : own
            ? { post: own }
            : undefined,
  }
}
