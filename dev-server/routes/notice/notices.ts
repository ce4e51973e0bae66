import { lastMessageId, markRead } from '../../data/notice/conversations'
import { noticeRow, typeOf } from '../../data/notice/noticeRow'
import { lastNoticeId, noticesOf } from '../../data/notice/notices'
import { readArticles, systemArticles } from '../../data/notice/systemArticles'
import { unreadCounts } from '../../data/notice/unreadCounts'
import { number, page, Refusal, routes, signedIn, text } from '../../routes'

const missingNotice = { 'ja-JP': '通知が見つかりません', 'en-US': 'No such notice', 'zh-CN': '通知不存在' }

const setRead = signedIn(({ world, user, body }) => {
  for (const notice of noticesOf(world, user.id))
    if (body.id ? notice.id === number(body.id) : typeOf(notice) === (body.type ?? 'notice')) notice.read = true
})

export default routes({
  'GET /kobanest/notice/getUnreadCounts': signedIn(({ world, user }) => unreadCounts(world, user.id)),

  'GET /kobanest/notice/getNoticeList': signedIn(({ world, user, body, lang }) => {
    const wanted = Array.isArray(body.modules) ? body.modules : undefined
    const rows = noticesOf(world, user.id).filter(
      (notice) => typeOf(notice) === body.type && (!wanted || wanted.includes(notice.modules)),
    )
    const result = page(rows, { limit: 15, ...body })
    return { ...result, data: result.data.map((notice) => noticeRow(world, notice, lang)) }
  }),

  'GET /kobanest/notice/detail': signedIn(({ world, user, body, lang }) => {
    const notice = noticesOf(world, user.id).find(({ id }) => id === number(body.id))
    if (!notice) throw new Refusal(missingNotice)
    return noticeRow(world, notice, lang)
  }),

  'GET /kobanest/notice/setRead': setRead,
  'POST /kobanest/notice/setRead': setRead,

  'POST /kobanest/notice/delete': signedIn(({ world, user, body }) => {
    const ids = text(body.ids).split(',').map(Number)
    const named = noticesOf(world, user.id).filter(({ id }) => ids.includes(id))
    if (!named.length) throw new Refusal(missingNotice)
    for (const notice of named) notice.deleted = true
  }),

  'POST /kobanest/notice/readAll': signedIn(({ world, user }) => {
    for (const notice of noticesOf(world, user.id)) notice.read = true
    for (const { id } of systemArticles(world)) readArticles(world, user.id).add(id)
    markRead(world, user.id)
    return {
      ...unreadCounts(world, user.id),
      read_through: {
        notice_id: lastNoticeId(world),
        chat_id: lastMessageId(world),
        system_article_id: systemArticles(world)[0].id,
      },
    }
  }),
})
