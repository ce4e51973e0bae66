import { conversationsOf } from '../../data/notice/conversations'
import { routes, signedIn, text } from '../../routes'
import { bindConnection } from '../../socket'

export default routes({
  'POST /kobanest/chat/shake': signedIn(({ world, user, body }) => {
    bindConnection(world, text(body.client_id), user.id)
    return { data: text(body.client_id) }
  }),

  'GET /kobanest/chat/lists': signedIn(({ world, user }) =>
    conversationsOf(world, user.id).map(({ peerId, unread }) => ({ id: peerId, user_id: peerId, count: unread })),
  ),
})
