/*
 * Serves two web pages as ready HTML: the home page of the sister service and the site of an
 * advertiser. Neither asks for a signed-in user, and each decides by the address alone what to
 * show. Titles, texts and the visitor's id pass through `escaped` before they enter the markup.
 */
import { advertisers } from '../../data/home/frontPage'
import { number, routes, text, unsigned } from '../../routes'
import { escaped, webPage } from '../../webPage'

/**
 * Shared by both forms of the sister page. The form with the visitor's id needs a token and a uid;
 * if either is missing or empty, the page asks for a login.
 */
const sisterStyle = `<style>
  body { margin: 0; font: 16px/1.8 system-ui, sans-serif; color: #16302f; background: #eef7f6 }
  header { padding: 28px 20px; background: #168381; color: #fff; font-size: 22px; font-weight: 600 }
  section { margin: 16px; padding: 18px; border-radius: 14px; background: #fff } b { display: block; font-size: 30px }
</style>`

export default routes({
  // The sister service knows its visitors by what the app puts into the address.
  'GET /providers/sister/pages/home/index.html': unsigned(({ body }) =>
    webPage(
      body.token && body.uid
        ? `<title>Tavorine</title>${sisterStyle}<header>Tavorine</header><section>ID ${escaped(text(body.uid))}
          <b>87 / 100</b>信用スコア</section><section><b>14</b>助け合いの証明</section>`
        : `<title>Tavorine</title>${sisterStyle}<header>Tavorine</header><section>ログインが必要です</section>`,
    ),
  ),

  // The advertiser's own web site.
  'GET /web/advert': unsigned(({ body }) => {
    const found = advertisers.find(({ id }) => id === number(body.id))
    if (!found) return new Response('ページが見つかりません', { status: 404 })
    // Within this handler `text` is now the advert's text and hides the imported function of that
    // name, so a request value cannot be read with `text()` here.
    const [title, text] = [found.title, found.text].map(escaped)
    // The colour and the picture name go in as `advertisers` has them, so a new entry needs a
    // valid CSS colour and the name of an SVG under uploads, without its ending.
    return webPage(`<html lang="ja"><title>${title}</title><style>
      body { margin: 0; font: 16px/1.9 system-ui, sans-serif; color: #222 }
      img { display: block; width: 100% } main { padding: 20px } h1 { font-size: 22px; line-height: 1.5 }
      a { display: block; padding: 12px; border-radius: 8px; background: ${found.color}; color: #fff; text-align: center }
      </style><img src="/uploads/${found.picture}.svg" alt=""><main><h1>${title}</h1><p>${text}</p>
      <a href="#contact">くわしく見る</a><p id="contact">お問い合わせ：0120-000-000（毎日 午前10時から午後7時）</p></main>`)
  }),
})
