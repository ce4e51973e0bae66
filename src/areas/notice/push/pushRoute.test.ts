import { expect, it } from 'vitest'
import { parseNativePushLaunchArgs, parsePushPayload, resolvePushRoute } from './pushRoute'

const POST = '/pages/forum/v2/postDetails'

it.each([
  [{ type: 'FIND_FOLLOW', url: '/pages/cart' }, 'page', '/pages/forum/follow?tab=follower'],
  [{ modules: 'bbs_comment', post_id: '12', comment_id: '034', replyId: 34 }, 'page', `${POST}?id=12&commentId=34`],
  [{ modules: 'bbs_comment', topicId: 'x', modulesId: 12 }, 'page', `${POST}?id=12&comments=1`],
  [
    { modules: 'bbs_comment', url: '/pages/forum/postDetails?id=5&commentId=7#top', comment_id: '9' },
    'url',
    `${POST}?id=5&commentId=9#top`,
  ],
  [{ modules: 'bbs_mention', route: '/pages/bbs/post/detail?commentId=7' }, 'url', `${POST}?commentId=7`],
  [{ modules: 'bbs_comment_like', link: `${POST}?commentId=x` }, 'url', `${POST}?commentId=&comments=1`],
  [{ modules: 'bbs_mention', post_id: 'x', id: 4, user_id: 3 }, undefined, undefined],
  [{ modules: 'bbs_post_like', post_id: 1, redirect: 'https://a.test/' }, 'url', 'https://a.test/'],
  [{ category: 'bbs_activity', id: 'a b' }, 'page', `${POST}?id=a%20b`],
  [{ modules: 'groupsorder', order_id: '88' }, 'page', '/pages/apps/groups/order/details?id=88'],
  [{ modules: 'groupsrefund', id: 88 }, 'page', '/pages/user/refund/details?id=88'],
  [{ module: 'new_order', modules_id: '88', id: 1 }, 'page', '/pages/user/order/details?id=88'],
  [{ user_id: '3', chat_id: '10' }, 'page', '/pages/notice/chat?id=3&chat_id=10&peer=user'],
  [{ shop_id: 5, chat_id: '10' }, 'page', '/pages/notice/chat?id=5&peer=shop'],
  [{ page: '/pages/cart' }, 'page', '/pages/cart'],
  [{ title: 'Hello' }, undefined, undefined],
])('routes %j', (payload, type, url) => expect(resolvePushRoute(payload)).toEqual(type ? { type, url } : null))

it.each([
  [{ payload: '{"id":1}', id: 2 }, { id: 1 }],
  [{ id: 2 }, { id: 2 }],
  ['/pages/index', { url: '/pages/index' }],
  ['HTTPS://a.test', { url: 'HTTPS://a.test' }],
  ['123', { url: '123' }],
  [' hello ', { text: 'hello' }],
  [{ payload: null }, {}],
])('the payload of %j', (message, payload) => expect(parsePushPayload(message)).toEqual(payload))

it.each([
  ['LANTERNBROOKIA://push/open?a=%&payload=%7B%22title%22:%22a+b%22%7D', { title: 'a b' }],
  ['lanternbrookia://push/open?payload=%2Fpages%2Fcart&payload=%E0', { url: '/pages/cart' }],
  ['lanternbrookia://push/open?payload=[1]', {}],
  ['lanternbrookia://push/open', {}],
  ['lanternbrookia://push/opened', null],
  ['other://push/open?payload={}', null],
])('the launch arguments %s', (text, payload) => expect(parseNativePushLaunchArgs(text)).toEqual(payload))
