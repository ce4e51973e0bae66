// What the stand-in sends reaches every field of the app's records.

import { expect, test } from 'vitest'
import { readCentreReport } from '../src/areas/admin/reports/centreDesk'
import { readComment } from '../src/areas/forum/comments/forumComment'
import { readPost } from '../src/areas/forum/posts/forumPost'
import { readCartItem } from '../src/areas/mall/cart/cartLine'
import { readOwnCoupon } from '../src/areas/mall/coupons/ownCoupon'
import { readGoodsDetail } from '../src/areas/mall/goods/goodsDetail'
import { readNoticeItem } from '../src/areas/notice/notices/noticeItem'
import { readRefund } from '../src/areas/order/afterSales/refundRecord'
import { readOrder } from '../src/areas/order/orderRecord'
import { readDocument } from '../src/areas/user/documents/userDocument'
import { isRecord } from '../src/lib/fields'
import { assignUser, createUserInitialState } from '../src/stores/records'
import { readUserPayload } from '../src/stores/userPayload'
import { issueRefreshSession, signInAnswer } from './data/account/sessions'
import { findUser, sampleUserId, users } from './data/account/users'
import { reportRow } from './data/admin/reportRow'
import { commentCounts, comments } from './data/forum/comments'
import { posts } from './data/forum/posts'
import { reports } from './data/forum/reports'
import { listedCommentRow, postRow } from './data/forum/rows'
import { cartRow } from './data/mall/cartRow'
import { cartOf } from './data/mall/carts'
import { ownCoupons } from './data/mall/coupons'
import { catalogue } from './data/mall/goods'
import { goodsDetail } from './data/mall/rows'
import { noticeRow } from './data/notice/noticeRow'
import { noticesOf } from './data/notice/notices'
import { orderRow } from './data/order/orderRow'
import { orders } from './data/order/orders'
import { refundRow } from './data/pay/refundRows'
import { refunds } from './data/pay/refunds'
import { documentRow, documents } from './data/user/documents'
import { worldOf } from './world'

const world = worldOf('records-test')
const linh = findUser(users(world), 'linh')
const counts = commentCounts(world)
const call = { world, user: linh, body: {}, lang: 'ja-JP', token: '', regionId: 0, origin: '', appOrigin: '' }

const leavesOf = (value: unknown, path = ''): [path: string, value: unknown][] => {
  if (isRecord(value)) return Object.entries(value).flatMap(([name, inner]) => leavesOf(inner, `${path}.${name}`))
  return Array.isArray(value) && value.length ? value.flatMap((inner) => leavesOf(inner, path)) : [[path, value]]
}

const isFilled = ([, value]: [string, unknown]) => !!value && value !== -1 && !Array.isArray(value)

/** The fields that none of the records fills, but for translations, which are asked for later. */
function emptyFields(records: readonly unknown[]): string {
  const leaves = records.flatMap((record) => leavesOf(record))
  const filled = new Set(leaves.filter(isFilled).map(([path]) => path))
  const empty = [...new Set(leaves.map(([path]) => path))].filter(
    (path) => !filled.has(path) && ![...filled].some((other) => other.startsWith(`${path}.`)),
  )
  return empty
    .map((path) => path.slice(1))
    .filter((path) => !/translat/i.test(path))
    .sort()
    .join(' ')
}

test.each([
  [
    'order',
    // A reservation is a record of its own.
    () => orders(world).map((order) => ({ ...readOrder(orderRow(world, order)), scheduledPickup: null })),
    'address.landmark goods.discountPrice goods.freightPrice merchantDelivery.failureReason scheduledPickup statetime',
  ],
  [
    'refund',
    () => refunds(world).map((refund) => readRefund(refundRow(refund, 'ja-JP'))),
    'discountPrice freightType goods.alone goods.discountPrice goods.freightPrice kindText',
  ],
  [
    'product',
    () => catalogue(world).map((goods) => readGoodsDetail(goodsDetail(goods, call), goods.kind)),
    'fallbackSku.difference fallbackSku.id fallbackSku.state original recommended.badge skus.thumbnail',
  ],
  [
    'cart line',
    () => cartOf(world, sampleUserId('linh')).map((entry) => readCartItem(cartRow(entry, 'ja-JP'))),
    'checked marks.activity_type marks.goods_type marks.groups_id marks.order_type marks.type sku.state sku.thumbnail',
  ],
  ['coupon', () => ownCoupons(world, sampleUserId('linh')).map((row) => readOwnCoupon(row, '')), ''],
  [
    'post',
    () => posts(world).map((post) => readPost(postRow(world, post, linh, counts))),
    'excerpt favoriting liking timeText',
  ],
  [
    'comment',
    () =>
      comments(world)
        .slice(0, 500)
        .map((comment, index, thread) =>
          readComment(listedCommentRow(world, comment, linh, thread), { page: 1, limit: 10, index, isNaisho: false }),
        ),
    'isAnonymous isBestAnswer isBlockedByMe isBlockedByPeer isDealer liked timeText',
  ],
  [
    'notice',
    () => noticesOf(world, sampleUserId('linh')).map((notice) => readNoticeItem(noticeRow(world, notice, 'ja-JP'))),
    'badge',
  ],
  [
    'user',
    () =>
      users(world).map((user) =>
        assignUser(
          createUserInitialState(),
          readUserPayload({ ...signInAnswer(world, user), ...issueRefreshSession(world, user.id) }),
        ),
      ),
    'city_id has_moderator_scope isLogin loginip logintime maxsuccessions mobile moderator_categories prevtime province_id successions',
  ],
  ['document', () => documents(world).map((document) => readDocument(documentRow(document))), 'name statusText'],
  ['report', () => reports(world).map((report) => readCentreReport(reportRow(world, report))), 'statusText'],
])('the rows of the stand-in fill each field of %s but these', (_, read, empty) => {
  expect(emptyFields(read())).toBe(empty)
})
