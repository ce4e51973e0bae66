import { formatPageDate } from '@/app/pageDates'
import { firstOf, firstText, type Id, idOf, isRecord, recordOf } from '@/lib/fields'
import { wireOf } from '@/lib/wire'
import { contentBlocksOf, type NewsContentBlock } from './contentBlocks'
import { type NewsCommentRow, readNewsComments } from './newsComment'
import { type NewsCount, newsCount, newsFlag, newsText } from './newsFields'
import type { NewsReactions } from './reactions'
import type { NewsAliases, WireNews } from './wire'

export interface NewsSiblingRef {
  id: Id
  title: string
}

export interface NewsTranslation {
  translatedTitle: string
  translatedText: string
}

/** Texts that the server leaves out are empty; the page has its own words for them. */
export interface NewsDetailView extends NewsReactions, NewsTranslation {
  title: string
  contentBlocks: NewsContentBlock[]
  showTranslated: boolean
  breadcrumbName: string
  breadcrumbTitle: string
  /** The article's number as the server writes it. */
  metaId: string
  sourceTime: string
  sourceName: string
  readMoreUrl: string
  readCount: NewsCount
  tickerText: string
  latestNewsId: Id
  latestNewsTitle: string
  pageInfo: { current: string; total: NewsCount }
  prevArticle?: NewsSiblingRef
  nextArticle?: NewsSiblingRef
  /** Those that came with the article. */
  comments: NewsCommentRow[]
}

const readSibling = (...candidates: unknown[]): NewsSiblingRef | undefined =>
  candidates
    .map(recordOf)
    .map((row) => ({ id: idOf(row.id, row.news_id, row.article_id), title: newsText(row.title, row.name) }))
    .find(({ id, title }) => id || title)

/** Null where the answer holds nothing. */
export function readNewsDetail(payload: unknown): NewsDetailView | null {
  const answer = recordOf(payload)
  if (!Object.keys(answer).length) return null
  const record = [answer.detail, answer.info, answer.news, answer.article].find(isRecord) ?? answer
  const row = wireOf<WireNews & NewsAliases>(record)
  const latest = recordOf(answer.latest_news || row.latest_news)
  return {
    title: newsText(row.title),
    contentBlocks: contentBlocksOf(firstText(row.content, row.description, row.summary, row.body)),
    translatedTitle: firstText(row.translatedTitle, row.translated_title),
    translatedText: firstText(row.translatedText, row.translated_text, row.translatedContent, row.translated_content),
    showTranslated: newsFlag(row.showTranslated, row.show_translated),
    breadcrumbName: firstText(row.category_name, row.catname, row.category),
    breadcrumbTitle: newsText(row.tag_name, row.source_cate_name, row.title),
    metaId: firstText(row.id, row.news_id),
    sourceTime:
      firstText(row.source_time_text, row.publictime_text, row.publish_time_text, row.createtime_text) ||
      formatPageDate(firstOf(row.source_time, row.publictime, row.publish_time, row.createtime)),
    sourceName: newsText(row.source_name, row.source, row.from, row.author),
    readMoreUrl: firstText(row.source_url, row.url, row.link, row.origin_url),
    readCount: newsCount(row.views, row.reads, row.read_count, row.pageview) ?? 0,
    likeCount: newsCount(row.likes, row.like, row.likes_count, row.praise) ?? 0,
    dzCount: newsCount(row.fabulous, row.thumbsup, row.upvotes, row.collection, row.favorite) ?? 0,
    isLiked: newsFlag(row.is_like, row.liked, row.has_like, row.is_liked, row.user_like),
    isDisliked: newsFlag(row.is_dislike, row.disliked, row.has_dislike, row.is_disliked, row.user_dislike),
    tickerText: newsText(latest.title, row.ticker_text),
    latestNewsId: idOf(latest.id),
    latestNewsTitle: newsText(latest.title),
    pageInfo: {
      current: firstText(row.page, row.current_page, answer.page, answer.current_page, 1),
      total: newsCount(row.total_pages, row.page_count, row.pages, answer.total_pages, answer.page_count) || 1,
    },
    prevArticle: readSibling(answer.prev, answer.previous, answer.prev_info, row.prev, row.previous),
    nextArticle: readSibling(answer.next, answer.next_info, row.next, row.next_info),
    comments: readNewsComments(
      [answer.comments, answer.comment, answer.comment_list, row.comments, row.comment_list].find(Array.isArray),
    ),
  }
}

const PLACEHOLDERS = ['?', '？', '-', '--', 'null', 'undefined']
const READ_MORE = /^[?？]? ?(继续阅读|続きを読む|read ?more) ?[:：]? ?https?:\/\//i

/** Empty for what feeds put in the place of a title: a placeholder, or a bare "read more" link. */
export function cleanTickerText(written: string): string {
  const text = written.trim()
  const isPlaceholder = PLACEHOLDERS.includes(text.replace(/\s/g, '').toLowerCase())
  return isPlaceholder || READ_MORE.test(text.replace(/\s+/g, ' ')) ? '' : text
}
