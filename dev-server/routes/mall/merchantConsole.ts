import { randomBytes } from 'node:crypto'
import { shops } from '../../data/mall/shops'
import { notAllowed } from '../../data/user/refusals'
import { Refusal, routes, signedIn, text, unsigned } from '../../routes'
import { escaped, webPage } from '../../webPage'
import { sample, type World } from '../../world'

/** Each ticket opens its shop's console once. */
const tickets = sample(() => new Map<string, string>())

const shopOwnedBy = (world: World, userId: number) => shops(world).find(({ ownerId }) => ownerId === userId)

export default routes({
  'GET /kobanest/merchant_console/status': signedIn(({ world, user }) => ({ has_shop: !!shopOwnedBy(world, user.id) })),

  'POST /kobanest/merchant_console/entry': signedIn(({ world, user, origin }) => {
    const shop = shopOwnedBy(world, user.id)
    if (!shop) throw new Refusal(notAllowed)
    const ticket = randomBytes(32).toString('hex')
    tickets(world).set(ticket, shop.name)
    return { url: `${origin}/index/kobanest.portal/index?ticket=${ticket}` }
  }),

  // The console is another application; this page stands in for it.
  'GET /index/kobanest.portal/index': unsigned(({ world, body }) => {
    const name = tickets(world).get(text(body.ticket))
    tickets(world).delete(text(body.ticket))
    const content = name
      ? `<h1>${escaped(name)}</h1><p>店舗管理にログインしました。</p><p><a href="/api/dev/shop">注文を発送する</a></p>`
      : '<p>アプリからもう一度開いてください。</p>'
    return webPage(
      `<html lang="ja"><title>店舗管理</title><body style="margin: 24px; font: 16px/1.8 system-ui">${content}`,
    )
  }),
})
