/*
 * Serves the local news of a region, as a short card or in pages, and the web page that a notice
 * opens. The news is chosen by place, then filtered by category, then cut to size. One reading of
 * the clock both selects the items and stamps the answer.
 */
import { nowInSeconds } from '../../../src/lib/nowInSeconds'
import { areaOf } from '../../data/forum/areas'
import { areaIn, localNews, noticeOf, townsNear } from '../../data/home/localNews'
import { Envelope, number, routes, text, unsigned } from '../../routes'
import { escaped, webPage } from '../../webPage'

const CARD = 3
const PAGE = 10

const style = `<style>
  body { margin: 0; font: 16px/1.9 system-ui, sans-serif; color: #222; background: #fff }
  header { padding: 14px 18px; background: #2e6b4f; color: #fff; font-weight: 600 }
  main { padding: 8px 18px 40px }
  h1 { font-size: 21px; line-height: 1.5; border-left: 5px solid #2e6b4f; padding-left: 12px }
  time { color: #666; font-size: 14px }
</style>`

export default routes({
  // The town's own web site, where a notice leads.
  'GET /web/notice': unsigned(({ body }) => {
    const notice = noticeOf(body.id, nowInSeconds())
    if (!notice) return new Response('ページが見つかりません', { status: 404 })
    const [title, source, words] = [notice.title, notice.source_name, notice.text].map(escaped)
    // Publish times are in seconds and `Date` takes milliseconds; without the factor each notice
    // would be dated January 1970.
    const date = new Date(notice.publish_time * 1000).toLocaleDateString('ja-JP')
    return webPage(`<html lang="ja"><title>${title}</title>${style}<header>${source}</header><main><h1>${title}</h1>
      <time>${date}</time><p>${words}</p><p>お問い合わせ：多文化共生担当（平日 午前8時30分から午後5時15分まで）</p></main>`)
  }),

  'GET /bbs/localrss/index': ({ body, lang, origin }) => {
    const time = nowInSeconds()
    const region = areaOf(body.region_id)
    // An unknown area, or one of another level, is no error: the app gets code 1 with `enabled`
    // false and no items.
    if (region?.level !== 'region')
      return new Envelope({ code: 1, msg: 'success', time, data: { enabled: false, items: [] } })
    const prefecture = areaIn(region, body.pref_id)
    const { fallback, items } = localNews({ region, prefecture, city: text(body.city) }, time, origin)
    const found = items.filter(({ category }) => !body.category || category === body.category)
    // The card of the home page has no further pages.
    const [from, size] = number(body.more) ? [(Math.max(1, number(body.page, 1)) - 1) * PAGE, PAGE] : [0, CARD]
    // Page 2 of 23 items starts at 10, and 23 is more than 20, so `more` is true; page 3 starts at
    // 20 and ends the list. A page below 1 counts as 1. The full text is taken out of each item
    // here and appears only on the notice's page.
    const data = {
      enabled: true,
      fallback,
      cities: townsNear(region, prefecture, lang),
      items: found.slice(from, from + size).map(({ text: _, ...item }) => item),
      more: found.length > from + size,
    }
    return new Envelope({ code: 1, msg: 'success', time, data })
  },
})
