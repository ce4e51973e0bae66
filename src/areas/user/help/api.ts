/*
 * Loads help articles, page by page or one by id, and gives both the same shape through
 * `readHelpArticle`.
 */
import { get, post } from '@/app/http/request'
import { withData } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import type { Id } from '@/lib/fields'
import { readHelpArticle } from './helpArticle'

export async function fetchFaqList(page: number) {
  const result = await post('/kobanest/article/getList', { page: String(page), type: 'help' })
  return withPage(result, { page, limit: 15, endsAt: 'lastPage' }, readHelpArticle)
}

/**
 * Where the answer has no data, the body itself is read as the article.
 */
export const fetchDetail = async (id: Id) =>
  withData(await get('/kobanest/article/details', { id }, { quiet: true }), (data, body) =>
    readHelpArticle(data ?? body),
  )
