// All of these are quiet: a load shows its failure in its place, and an action tells its own, once.

import { get, post } from '@/app/http/request'
import { isRefusal, orArrived, type Result, successOf, withData } from '@/app/http/results'
import { type PageFacts, type Paging, withPage } from '@/app/http/withPage'
import { requestTranslation } from '@/app/translateTexts'
import { currentLang } from '@/i18n/catalog'
import { translationLangCode } from '@/i18n/languages'
import { extractPostTranslatedData, extractSingleTranslatedText } from '@/i18n/translationAnswer'
import { type Id, innerData, numberOf, recordOf, textOf, wireId } from '@/lib/fields'
import { storedUser } from '@/stores/stored'
import { readNewsComment } from './newsComment'
import { type NewsDetailView, type NewsTranslation, readNewsDetail } from './newsDetail'
import { newsPayload } from './newsFields'
import { readNewsListItem } from './newsListItem'
import { type ReactionSide, readReactionAnswer } from './reactions'

const limit = 10

const TITLE_FIELDS = [
  ...['translatedTitle', 'translated_title', 'titleTranslation', 'title_translation', 'title'],
  ...['translatedText', 'translated_text', 'translation', 'text', 'content'],
]

/** The page that the server says it has sent counts, not the one that was asked for. */
function pagingOf(result: Result<unknown>, asked: number): Pick<Paging, 'page' | 'limit'> {
  const { current_page, page, page_no } = recordOf(result.ok && result.data)
  return { page: [current_page, page, page_no].map(numberOf).find((number) => number > 0) ?? asked, limit }
}

const endsAtLastOrTotal = ({ page, lastPage, total = 0 }: PageFacts) => page >= (lastPage ?? Math.ceil(total / limit))

export async function fetchNewsList(page: number, isTop = '') {
  const result = withData(
    await get('/bbs/news/list', { page, limit, is_top: isTop }, { quiet: true }),
    (data, body) => data ?? body,
  )
  const paging = { ...pagingOf(result, page), endsAt: endsAtLastOrTotal, rowsIn: ['news', 'items'] }
  return withPage(result, paging, readNewsListItem)
}

export const fetchNewsDetail = async (id: Id) =>
  withData(await get('/bbs/news/detail', { id }, { quiet: true }), (data) => readNewsDetail(newsPayload(data)))

export const reactToNews = async (id: Id, side: ReactionSide) =>
  withData(await post(`/bbs/news/${side}`, { news_id: wireId(id) }, { quiet: true }), (data) =>
    readReactionAnswer(newsPayload(data), side),
  )

let newestId = 0
/** The highest that the app has seen: what is sent now gets a higher one. */
export const newestNewsCommentId = (): number => newestId

export async function fetchNewsComments(id: Id, page: number) {
  const query = { page, limit, news_id: id, order: 'time_desc' }
  const result = withData(await get('/bbs/news_comment/list', query, { quiet: true }), newsPayload)
  let position = 0
  return withPage(result, { ...pagingOf(result, page), endsAt: 'lastPage', rowsIn: ['comment_list'] }, (row) => {
    const comment = readNewsComment(row, position++)
    newestId = Math.max(newestId, numberOf(comment.id))
    return comment
  })
}

export interface SentNewsComment {
  newsId: Id
  content: string
  replyCommentId: number
  /** `newestNewsCommentId()` when it was written: many comments say the same. */
  newestBefore: number
}

/** Undefined without an answer. */
export async function hasArrived(sent: SentNewsComment): Promise<boolean | undefined> {
  const result = await fetchNewsComments(sent.newsId, 1)
  if (!result.ok) return isRefusal(result) ? false : undefined
  const ownName = textOf(storedUser.read()?.nickname)
  return result.data.rows.some(
    ({ id, userName, text, replyCommentId }) =>
      numberOf(id) > sent.newestBefore &&
      userName === ownName &&
      text === sent.content &&
      replyCommentId === sent.replyCommentId,
  )
}

export async function sendNewsComment(comment: SentNewsComment): Promise<Result<unknown>> {
  const { newsId, content, replyCommentId } = comment
  const fields = { content, news_id: wireId(newsId), reply_comment_id: replyCommentId, mention_user_ids: [] }
  return orArrived(await post('/bbs/news_comment/submit', fields, { quiet: true }), () => hasArrived(comment))
}

async function translateStoredNews(id: Id) {
  const fields = { type: 'news', id: wireId(id), lang: translationLangCode(currentLang.value) }
  return withData(await post('/bbs/common/translation', fields, { quiet: true }), (data) =>
    innerData(newsPayload(data)),
  )
}

const readTitle = (data: unknown) => extractSingleTranslatedText(data, TITLE_FIELDS)

/** Empty where the translator has nothing. */
export const translateNewsTitle = async (title: string) => withData(await requestTranslation([title]), readTitle)

/** The title of another article, by its id. */
export const translateTickerText = async (id: Id) => withData(await translateStoredNews(id), readTitle)

const translateNewsText = async (id: Id) =>
  withData(await translateStoredNews(id), (data) => extractPostTranslatedData(data).content)

/** Asks for the parts that the article lacks. Never fails: a part that doesn't come stays empty. */
export async function translateNewsArticle(id: Id, held: NewsDetailView): Promise<Result<NewsTranslation>> {
  const orEmpty = (result: Result<string>) => (result.ok ? result.data : '')
  const [translatedTitle, translatedText] = await Promise.all([
    held.translatedTitle || (held.title && translateNewsTitle(held.title).then(orEmpty)),
    held.translatedText || translateNewsText(id).then(orEmpty),
  ])
  return successOf({ translatedTitle, translatedText })
}
