// All of these are quiet: lists show their own failures, read marks have none to show, and an action tells its own.

import { get, post } from '@/app/http/request'
import { failureOf, type Result, withData } from '@/app/http/results'
import { withPage } from '@/app/http/withPage'
import { translateTexts } from '@/app/translateTexts'
import { withNoticePage } from '@/areas/notice/withNoticePage'
import { type Id, numberOf, recordOf } from '@/lib/fields'
import { plainWords } from '@/lib/plainText'
import { buildQuery, encodeText } from '@/lib/query'
import { extractReadAllPayload, type ReadAllPayload } from '@/stores/notices/unreadState'
import { readNoticeItem } from './noticeItem'
import {
  isTargetRecord,
  type NoticeDetail,
  type OrderNoticeTarget,
  readNoticeDetail,
  readSystemNoticeRow,
} from './systemNotice'

export type NoticeType = 'notice' | 'order'

/** Without a page, the server sends the first. */
function getNoticeList(type: NoticeType, page?: number, modules: readonly string[] = []) {
  const path = '/kobanest/notice/getNoticeList'
  if (!modules.length) return get(path, { type, page }, { quiet: true })
  const query = [buildQuery({ type, page }), ...modules.map((module) => `modules[]=${encodeText(module)}`)]
  return get(`${path}?${query.join('&')}`, undefined, { quiet: true })
}

export const fetchForumNotices = async (modules: readonly string[], page: number) =>
  withNoticePage(await getNoticeList('notice', page, modules), page, readNoticeItem)

export const fetchNoticesOfType = async (type: NoticeType, page: number) =>
  withNoticePage(await getNoticeList(type, page), page, readSystemNoticeRow)

/** One request, and no further pages. */
export const fetchOrderNotices = async () =>
  withPage(await getNoticeList('order'), { page: 1, limit: 1, endsAt: () => true }, readSystemNoticeRow)

export async function fetchSystemNotices(page: number) {
  const result = await post('/kobanest/article/getList', { page: String(page), type: 'sys' }, { quiet: true })
  const limit = (result.ok && numberOf(recordOf(result.data).per_page)) || 15
  return withPage(result, { page, limit, endsAt: 'lastOrShortPage' }, (article) => {
    const row = readSystemNoticeRow(article)
    return { ...row, desc: plainWords(row.desc) }
  })
}

export async function fetchNoticeDetail(source: 'notice' | 'article', id: Id) {
  const path = source === 'notice' ? '/kobanest/notice/detail' : '/kobanest/article/details'
  return withData(await get(path, { id }, { quiet: true }), readNoticeDetail)
}

/** One notice, or all of a type. The notice centre sends it as a GET. */
export const setRead = (which: { id?: Id } | { type: NoticeType }, send = post) =>
  send('/kobanest/notice/setRead', which, { quiet: true })

export const deleteNotice = (id: Id) => post('/kobanest/notice/delete', { ids: id || undefined }, { quiet: true })

/** A success whose data are of no use. */
const unreadable = failureOf('unreadable')

export async function readAll(): Promise<Result<ReadAllPayload>> {
  const result = await post('/kobanest/notice/readAll', undefined, { quiet: true })
  if (!result.ok) return result
  const data = extractReadAllPayload(result.data ?? result.body)
  return data ? { ...result, data } : unreadable
}

const TARGET_CHECKS = {
  order: '/kobanest/order/getOrderInfo',
  groupsorder: '/kobanest/groups/order/getOrderInfo',
  refund: '/kobanest/refund/getRefundInfo',
}

/** Succeeds when the order or refund still exists. */
export async function checkNoticeTarget({ kind, id }: OrderNoticeTarget): Promise<Result<unknown>> {
  const result = await get(TARGET_CHECKS[kind], { id }, { quiet: true, timeout: 6000 })
  return !result.ok || isTargetRecord(kind, result.data) ? result : unreadable
}

/** Title and text in the user's language; one that came without a translation stays as it is. */
export async function translateNotice(notice: NoticeDetail): Promise<Result<NoticeDetail>> {
  const fields = (['title', 'content'] as const).filter((field) => notice[field])
  const result = await translateTexts(fields.map((field) => notice[field]))
  if (!result.ok) return result
  const texts = result.data
  const translated = fields.flatMap((field, i) => (texts[i] ? [[field, texts[i]]] : []))
  return translated.length ? { ...result, data: { ...notice, ...Object.fromEntries(translated) } } : unreadable
}
