// The banner in the place of the featured posts, and the adverts of the day.
import { resolveAdvertLink } from '@/app/links/advertLink'
import { type Fields, firstText, listOf, recordOf, textOf } from '@/lib/fields'
import { postMediaUrl } from './pictures'

export interface HomeBanner {
  title: string
  picture: string
  /** Where a tap leads; nothing where the banner only shows. */
  target?: { post: string } | { news: string } | { advert: Fields }
}

/** `byAdmin`: the number of such a banner is its own and no post's. */
export function normalizeHomeBannerItem(row: unknown, byAdmin = false): HomeBanner {
  const item = recordOf(row)
  const title = [item.title, item.banner_title, item.news_title, item.article_title, item.name, item.subject]
  const post = firstText(item.post_id, item.postId)
  const news = firstText(item.news_id, item.article_id)
  const own = byAdmin ? '' : textOf(item.id)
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

export interface HomeAdvert {
  picture: string
  title: string
  /** As the advert opener takes it. */
  item: Fields
}

const PLACES = ['home_today', 'home-today', 'home today']
const NAMES = ['トップ今日のおすすめ', '首页今日推荐', '首頁今日推薦', 'home today']

export function isHomeTodayAdvert(row: unknown): boolean {
  const item = recordOf(row)
  const place = firstText(item.module, item.ad_module, item.adModule, item.position).toLowerCase()
  const names = [item.module_text, item.moduleText, item.type_text, item.typeText, item.ad_type_text, item.adTypeText]
  return (
    PLACES.includes(place) ||
    [...names, item.name, item.title].some((text) => NAMES.some((name) => textOf(text).toLowerCase().includes(name)))
  )
}

/** What shows in the carousel: adverts of the day with a picture. */
export const readTodayAdverts = (rows: unknown): HomeAdvert[] =>
  listOf(rows)
    .filter(isHomeTodayAdvert)
    .map(recordOf)
    .map((item) => ({
      item,
      title: firstText(item.title, item.name),
      picture: firstText(item.media, item.image, item.img, item.pic, item.cover),
    }))
    .filter(({ picture }) => picture)
