import { expect, it } from 'vitest'
import { currentLang } from '@/i18n/catalog'
import { fakeNetwork } from '../../../../tests/fakeNetwork'
import { checkNoticeTarget, fetchForumNotices, fetchNoticesOfType, fetchSystemNotices, translateNotice } from './api'
import { applyNoticeReadThrough, readNoticeItem } from './noticeItem'
import { NOTICE_KINDS } from './noticeKinds'
import { readNoticeDetail, readSystemNoticeRow } from './systemNotice'

it.each([
  [
    { from_user: { id: 3, nickname: 'Lan', avatar: 'a' }, title: 'T', is_read: '0', count: '2', create_time: 1.7e9 },
    { source: 'user', fromUserId: '3', name: 'Lan', avatar: 'a', content: 'T', unread: true, badge: 2, time: 1.7e12 },
  ],
  [
    { user_id: { name: 'Hoa' }, from_user_id: 4, msg: 'M' },
    { fromUserId: '4', name: 'Hoa', content: 'M', unread: false },
  ],
  [
    { modules: 'bbs_activity', come: 'Club', postId: 8 },
    { name: 'Club', target: '/pages/forum/v2/postDetails?id=8' },
  ],
  [
    { modules: 'bbs_warn', from_user: { id: 3, avatar: 'a' } },
    { source: 'platform', fromUserId: '', avatar: '', target: '/pages/notice/system/systemD?source=notice&id=70' },
  ],
  [{ modules: 'bbs_moderation', url: '/pages/cart' }, { target: '/pages/cart' }],
  [{ modules: 'bbs_mention', bbs_post_id: 8, reply_id: 9 }, { target: '/pages/forum/v2/postDetails?id=8&commentId=9' }],
  [{}, { target: '/pages/notice/system/systemD?source=notice&id=70' }],
  // Its own number is no post's.
  [{ modules: 'bbs_post_like' }, { target: '' }],
])('reads the notice %j', (record, row) => expect(readNoticeItem({ id: 70, ...record })).toMatchObject(row))

it.each(Object.keys(NOTICE_KINDS))('a tap on the notice %s opens something', (modules) => {
  expect(readNoticeItem({ id: 70, modules, post_id: 8, comment_id: 9 }).target).not.toBe('')
})

it('a read-all covers the ids up to its mark', () => {
  const rows = ['3', '10', '11', '0', 'x'].map((id) => ({ id, unread: true }))
  const unread = (mark: number) =>
    applyNoticeReadThrough(rows, mark, ({ id }) => id, { unread: false }).map((row) => row.unread)
  expect([unread(10), unread(0)]).toEqual([[false, false, true, true, true], Array(5).fill(true)])
})

it.each([
  [
    { modules: 'GroupsRefund', modules_id: ' 42 ' },
    { kind: 'refund', id: '42' },
  ],
  [
    { modules: 'groupsorder', modulesId: 7 },
    { kind: 'groupsorder', id: '7' },
  ],
  [{ modules_id: 7 }, { kind: 'order', id: '7' }],
  [{ modules: 'order' }, undefined],
])('the order notice %j opens %j', (record, target) => expect(readSystemNoticeRow(record).target).toEqual(target))

it.each([
  ['refund', { code: 1, data: { refund_no: 'R1' } }, true],
  ['order', { code: 1, data: { goods: [{}] } }, true],
  ['order', { code: 1, data: { refund_no: 'R1', goods: [] } }, false],
  ['groupsorder', { code: 0, data: { id: 1 } }, false],
] as const)('a %s with the response %j exists: %s', async (kind, response, found) => {
  fakeNetwork(() => response)
  expect((await checkNoticeTarget({ kind, id: '1' })).ok).toBe(found)
})

it.each([
  [{ data: { data: [{ id: 1 }], last_page: 2 } }, true],
  [{ data: [{ id: 1 }], pageCount: 1 }, false],
  [[{ id: 1 }], false],
])('finds the notices in %j', async (data, more) => {
  const calls = fakeNetwork(() => ({ code: 1, data }))
  expect(await fetchForumNotices(['a', 'b'], 1)).toMatchObject({ data: { rows: [{ id: '1' }], more } })
  expect(calls[0].url).toMatch(/\?type=notice&page=1&modules\[\]=a&modules\[\]=b$/)
})

it.each([
  [2, true],
  [3, false],
])('two system notices with %i to a page: more is %s', async (per_page, more) => {
  fakeNetwork(() => ({ code: 1, data: { data: [{ id: 1 }, { id: 2 }], per_page, last_page: 3 } }))
  expect(await fetchSystemNotices(1)).toMatchObject({ data: { more } })
})

it('reads a notice in full, or none', () => {
  expect(readNoticeDetail({ data: { id: 1, name: 'N', desc: 'D', poster: 'p', createtime: 'soon' } })).toEqual({
    title: 'N',
    content: 'D',
    image: 'p',
    time: 0,
  })
  expect(readNoticeDetail({ title: 'No id' })).toBeNull()
})

it('lists an article without its tags, and a notice as it was typed', async () => {
  fakeNetwork(() => ({ code: 1, data: [{ id: 1, content: '<p>Tea &lt;3</p>' }] }))
  expect(await fetchSystemNotices(1)).toMatchObject({ data: { rows: [{ desc: 'Tea <3' }] } })
  expect(await fetchNoticesOfType('notice', 1)).toMatchObject({ data: { rows: [{ desc: '<p>Tea &lt;3</p>' }] } })
})

it.each([
  ['T', ['', 'c'], { title: 'T', content: 'c' }],
  ['T', ['t'], { title: 't', content: 'C' }],
  ['', ['c'], { title: '', content: 'c' }],
  ['T', ['', ''], undefined],
])('pairs the translations of "%s" and its text, %j, by position', async (title, translations, shown) => {
  currentLang.value = 'zh-CN'
  const calls = fakeNetwork(() => ({ code: 1, data: { translations } }))
  const result = await translateNotice({ title, content: 'C', time: 0, image: '' })
  expect(result).toMatchObject(shown ? { data: shown } : { ok: false })
  expect(calls[0].body.lang).toBe('zh')
})
