// From a push, or a row of the notice centre, to the page that it is about.

import { noticeKindOf } from '@/areas/notice/notices/noticeKinds'
import { type Fields, firstText, isRecord, recordOf, textOf } from '@/lib/fields'
import { pageLink } from '@/lib/pageLink'
import { safeDecodeURIComponent } from '@/lib/query'
import { safeJsonParse } from '@/lib/safeJson'
import { postLink } from '@/links/forum'
import { groupOrderLink } from '@/links/groups'
import { chatLink, chatWithShopLink } from '@/links/notice'
import { orderLink } from '@/links/order'
import { refundLink } from '@/links/refunds'

export type PushPayload = Fields

export interface PushRoute {
  /** "url": an address that the sender wrote, perhaps of the web. */
  type: 'url' | 'page'
  url: string
}

const FIELDS = {
  address: ['url', 'path', 'link', 'redirect', 'redirect_url', 'page_url'],
  module: ['modules', 'module', 'type', 'category'],
  objectId: ['modules_id', 'modulesId', 'order_id', 'orderId', 'id'],
  postId: ['post_id', 'postId', 'topic_id', 'topicId', 'bbs_post_id', 'bbsPostId'],
  commentId: ['comment_id', 'commentId', 'reply_id', 'replyId'],
  peerId: ['user_id', 'userId', 'from_id', 'fromId', 'to_id', 'toId'],
  shopId: ['shop_id', 'shopId'],
  chatId: ['chat_id', 'chatId'],
  route: ['page', 'route'],
}

const firstNumericId = (...values: unknown[]) => values.map(textOf).find((id) => /^[1-9]\d*$/.test(id)) ?? ''

/** A message as the phone hands it over: the payload may stand in it, and may be JSON text, an address or plain words. */
export function parsePushPayload(message: unknown): PushPayload {
  const value = isRecord(message) && Object.hasOwn(message, 'payload') ? message.payload : message
  if (typeof value !== 'string') return recordOf(value)
  const text = value.trim()
  if (!text) return {}
  const parsed = safeJsonParse(text, NaN)
  if (parsed && typeof parsed === 'object') return recordOf(parsed)
  return !Number.isNaN(parsed) || /^(\/|https?:\/\/)/i.test(text) ? { url: text } : { text }
}

/** Null for launch arguments that are no tapped push. */
export function parseNativePushLaunchArgs(launchText: string): PushPayload | null {
  const match = /^lanternbrookia:\/\/push\/open(?:\?(.*))?$/is.exec(launchText.trim())
  if (!match) return null
  let text = ''
  for (const pair of (match[1] ?? '').replaceAll('+', ' ').split('&')) {
    const [name, ...value] = pair.split('=')
    try {
      if (decodeURIComponent(name) === 'payload') text = decodeURIComponent(value.join('='))
    } catch {
      // A part with a broken escape is skipped.
    }
  }
  const parsed = safeJsonParse(text, NaN)
  return Number.isNaN(parsed) ? parsePushPayload(text) : recordOf(parsed)
}

/** Old notices name the post page by its former routes. */
const normalizeForumDetailUrl = (text: string): string =>
  text.trim().replace(/\/pages\/(bbs\/post\/detail|forum\/postDetails)/g, '/pages/forum/v2/postDetails')

/** Leads to the comment, or without one to the comments. */
function withCommentTarget(address: string, commentId: string): string {
  const [, target, fragment] = /^([^#]*)(.*)$/s.exec(address) ?? []
  const named = /[?&]commentId=([^&]*)/.exec(target)
  const id = commentId || firstNumericId(safeDecodeURIComponent(named?.[1]))
  const add = (to: string, field: string) => `${to}${to.includes('?') ? '&' : '?'}${field}`
  const set = target.replace(/([?&]commentId=)[^&]*/g, (_, field) => field + id)
  if (id) return (named ? set : add(set, `commentId=${id}`)) + fragment
  return (/[?&]comments=/.test(set) ? set : add(set, 'comments=1')) + fragment
}

export function resolvePushRoute(payload: unknown): PushRoute | null {
  if (!isRecord(payload)) return null
  const values = (group: keyof typeof FIELDS) => FIELDS[group].map((name) => payload[name])
  const pick = (group: keyof typeof FIELDS) => firstText(...values(group))
  const page = (url: string): PushRoute => ({ type: 'page', url })
  const module = pick('module').toLowerCase()
  const target = noticeKindOf(module)?.target
  const address = normalizeForumDetailUrl(pick('address'))
  const route = normalizeForumDetailUrl(pick('route'))
  const objectId = pick('objectId')

  if (target === 'followers') return page(pageLink('/pages/forum/follow', { tab: 'follower' }))
  if (target === 'comment') {
    const commentId = firstNumericId(...values('commentId'))
    if (address || route) return { type: 'url', url: withCommentTarget(address || route, commentId) }
    const postId = firstNumericId(pick('postId'), payload.modules_id, payload.modulesId)
    return postId ? page(withCommentTarget(postLink(postId), commentId)) : null
  }
  if (address) return { type: 'url', url: address }
  const postId = pick('postId') || objectId
  if (postId && target === 'post') return page(postLink(postId))
  if (objectId && module === 'groupsorder') return page(groupOrderLink(objectId))
  if (objectId && ['refund', 'groupsrefund'].includes(module)) return page(refundLink(objectId))
  if (objectId && module.includes('order')) return page(orderLink(objectId))
  if (pick('peerId')) return page(chatLink(pick('peerId'), { chat_id: pick('chatId') }))
  if (pick('shopId')) return page(chatWithShopLink(pick('shopId')))
  return route ? page(route) : null
}
