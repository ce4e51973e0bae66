import type { WireConversation } from '../../../src/areas/notice/chat/wire'
import { recordOf } from '../../../src/lib/fields'
import { userOf } from '../../data/account/users'
import { missingUser } from '../../data/forum/refusals'
import { shopOf } from '../../data/mall/shops'
import { answerLater, checkMessage } from '../../data/notice/chatPeers'
import {
  addMessage,
  conversation,
  conversationsOf,
  markRead,
  messageRow,
  messages,
} from '../../data/notice/conversations'
import { SERVICE_DESK } from '../../data/notice/sampleMessages'
import { openShopChat, shopOfChat } from '../../data/notice/shopChats'
import { inLanguage, number, page, Refusal, routes, signedIn, text } from '../../routes'
import { bindConnection, isOnline } from '../../socket'

const picture = { 'ja-JP': '[画像メッセージ]', 'en-US': '[Photo]', 'zh-CN': '[图片消息]' }

/** `fixedPeer` for the service desk, which has calls of its own. */
const history = (fixedPeer?: number) =>
  signedIn(({ world, user, body }) => {
    const result = page(conversation(world, user.id, fixedPeer ?? number(body.to_id)).reverse(), { limit: 20, ...body })
    return { ...result, data: result.data.map((message) => messageRow(world, message)) }
  })

const send = (fixedPeer?: number) =>
  signedIn(({ world, user, body }) => {
    const requestId = text(body.request_id)
    const repeated = requestId && messages(world).find((one) => one.from === user.id && one.requestId === requestId)
    if (repeated) return messageRow(world, repeated)

    const type = text(recordOf(body.message).type)
    const content = recordOf(recordOf(body.message).content)
    if (!text(type === 'img' ? content.url : content.text).trim()) throw new Refusal('消息内容不能为空')
    const fields = { from: user.id, to: fixedPeer ?? number(body.to_id), message: { type, content }, requestId }
    checkMessage(world, fields)
    const added = addMessage(world, fields)
    answerLater(world, added)
    return messageRow(world, added)
  })

export default routes({
  'POST /kobanest/chat/shake': signedIn(({ world, user, body }) => {
    bindConnection(world, text(body.client_id), user.id)
    return { data: text(body.client_id) }
  }),

  'GET /kobanest/chat/lists': signedIn(({ world, user, body, lang }) => {
    const rows = conversationsOf(world, user.id).map(({ peerId, latest, unread }): WireConversation => {
      const shop = shopOfChat(world, user.id, peerId)
      const peer = userOf(world, peerId)
      return {
        id: shop?.id ?? peerId,
        user_id: peerId,
        name: shop?.name ?? peer?.nickname ?? '',
        avatar: shop?.avatar ?? peer?.avatar ?? '',
        content: latest.message.type === 'img' ? inLanguage(picture, lang) : text(latest.message.content.text),
        count: unread,
        latest_message_id: latest.id,
        createtime: latest.createtime,
      }
    })
    return body.page ? page(rows, { limit: 15, ...body }) : rows
  }),

  // The id is that of a shop, or else of a user.
  'POST /kobanest/chat/getShopChat': signedIn(({ world, user, body }) => {
    const shop = shopOf(world, body.id)
    if (shop) {
      openShopChat(world, user.id, shop)
      const { id, name, avatar, ownerId } = shop
      return { target_type: 'shop', id, shopname: name, avatar, user_id: ownerId, isOnline: 1 }
    }
    const peer = userOf(world, body.id)
    if (!peer) throw new Refusal(missingUser)
    const { id, nickname, avatar } = peer
    return { target_type: 'user', id, name: nickname, avatar, user_id: id, isOnline: isOnline(world, id) ? 1 : 0 }
  }),

  'POST /kobanest/chat/read': signedIn(({ world, user, body }) => markRead(world, user.id, number(body.id))),

  'POST /kobanest/chat/history': history(),
  'POST /kobanest/chat/serviceHistory': history(SERVICE_DESK),

  // The messages that follow the marks, the newest of them first.
  'POST /kobanest/chat/sync': signedIn(({ world, user, body }) =>
    conversation(world, user.id, body.type === 'service' ? SERVICE_DESK : number(body.to_id))
      .filter(({ id, createtime }) => id > number(body.after_id) && createtime >= number(body.after_time))
      .slice(0, Math.min(30, number(body.limit, 30)))
      .reverse()
      .map((message) => messageRow(world, message)),
  ),

  'POST /kobanest/chat/send': send(),
  'POST /kobanest/chat/service': send(SERVICE_DESK),

  'POST /kobanest/chat/del': signedIn(({ world, user, body }) => {
    for (const message of conversation(world, user.id, number(body.id))) message.deletedBy.push(user.id)
  }),
})
