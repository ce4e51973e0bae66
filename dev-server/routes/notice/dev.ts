// For tests and the debug page: makes something arrive for a user, or disturbs the chat connection.

import { findUser, users } from '../../data/account/users'
import { addMessage } from '../../data/notice/conversations'
import { notify } from '../../data/notice/notices'
import { publishSystemArticle } from '../../data/notice/systemArticles'
import { type Call, number, routes, text } from '../../routes'
import { cutConnections, liveChat } from '../../socket'

const idOf = ({ world }: Call, username: unknown) => findUser(users(world), text(username))?.id

/** The user that `to` names, else the caller, else the first sample user. */
const receiver = (call: Call) => idOf(call, call.body.to) ?? call.user?.id ?? users(call.world)[0].id

/** With `delay` in milliseconds, the caller has time to open the page that should show it. */
const perhapsLater = (arrive: (call: Call) => void) => (call: Call) => {
  if (call.body.delay) setTimeout(arrive, number(call.body.delay), call)
  else arrive(call)
}

export default routes({
  'POST /dev/message': perhapsLater((call) => {
    const { world, body } = call
    const from = idOf(call, body.from ?? 'emma') ?? 0
    for (let i = 1; i <= number(body.count, 1); i++) {
      const words = (text(body.text) || 'Are you free this weekend?') + (body.count ? ` ${i}` : '')
      addMessage(world, { from, to: receiver(call), message: { type: 'text', content: { text: words } } })
    }
  }),

  'POST /dev/orderNotice': perhapsLater((call) =>
    notify(call.world, {
      modules: 'order',
      to: receiver(call),
      objectId: 30_001,
      come: 'KOBANEST',
      title: { 'ja-JP': '配達が完了しました', 'en-US': 'Your order has arrived' },
      content: { 'ja-JP': '宅配ボックスをご確認ください。', 'en-US': 'Please look into your parcel box.' },
    }),
  ),

  'POST /dev/systemNotice': perhapsLater(({ world }) =>
    publishSystemArticle(world, '新しいバージョンを公開しました', 'チャットの読み込みが速くなりました。'),
  ),

  'POST /dev/cutSocket': ({ world }) => cutConnections(world),

  'POST /dev/liveChat': ({ world, body }) => {
    liveChat(world).enabled = body.enabled === true
    if (!body.enabled) cutConnections(world)
  },
})
