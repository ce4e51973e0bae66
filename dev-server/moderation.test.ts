// What a decision does to the world, and who may make it.

import { expect, test } from 'vitest'
import { signRequest } from '../src/lib/signature'
import { api } from './api'
import { sampleUserId, sampleUserIds } from './data/account/users'
import { adminLog } from './data/admin/log'
import { postOf, posts } from './data/forum/posts'
import { noticesOf } from './data/notice/notices'
import audit from './routes/admin/audit'
import boardSettings from './routes/admin/boards'
import reports from './routes/admin/reports'
import workbench from './routes/admin/workbench'
import dev from './routes/common/dev'
import comments from './routes/forum/comments'
import lists from './routes/forum/lists'
import reporting from './routes/forum/reports'
import { worldOf } from './world'

const server = api(
  [dev, audit, boardSettings, reports, workbench, comments, lists, reporting].map((table, i) => ({
    file: `${i}.ts`,
    table,
  })),
  'seed',
)

function freshWorld() {
  const world = worldOf(undefined)
  async function send(method: string, path: string, data: Record<string, unknown>, token = '') {
    const query = method === 'GET' ? `?${new URLSearchParams(data as Record<string, string>)}` : ''
    const headers = { 'Content-Type': 'application/json', cookie: `world=${world.id}`, token }
    const init = { method, headers: { ...headers, Sign: signRequest(path, data, 'seed') } }
    return (await server.request(path + query, { ...init, body: query ? undefined : JSON.stringify(data) })).json()
  }
  const as =
    (method: string) =>
    async (username: string, path: string, data = {}) =>
      send(method, path, data, (await send('POST', '/dev/signIn', { username })).data.token)
  const post = as('POST')

  async function settle(by: string, family: string, postId: number, action: string) {
    const { data } = await post('hoa', '/bbs/report/submit', { target_type: 'post', target_id: postId, reason_code: 1 })
    return post(by, `/bbs/${family}/handleReport`, { report_id: data.id, action, remark: 'Spam', duration: 3 })
  }
  return { world, get: as('GET'), post, settle }
}

const IN_HELP = 45_002
const ELSEWHERE = 45_050

test.each([
  ['mayu', '/bbs/admin/auditPost', { post_ids: [IN_HELP], state: 1 }],
  ['mayu', '/bbs/admin/batchCategoryPostAudit', { category_ids: [1], post_audit: 1 }],
  ['mayu', '/bbs/admin/editCategoryIntro', { category_id: 1, intro: 'x' }],
  ['mayu', '/bbs/Moderator/editCategoryIntro', { category_id: 10, intro: 'x' }],
  ['mayu', '/bbs/Moderator/toggleCategoryPostAudit', { category_ids: [1, 10], post_audit: 1 }],
  ['linh', '/bbs/moderator/auditPost', { post_ids: [IN_HELP], state: 1 }],
  ['mayu', '/bbs/moderator/auditPost', { post_ids: [IN_HELP, ELSEWHERE], state: 1 }],
  ['mayu', '/bbs/moderator/unmuteUser', { user_ids: [sampleUserIds.get('sita')], category_ids: [] }],
  ['mayu', '/bbs/moderator/unmuteUser', { user_ids: [sampleUserIds.get('tuan')], category_ids: [10] }],
])('%s is refused at %s %j', async (username, path, data) => {
  const { world, post } = freshWorld()
  const logged = adminLog(world).length
  expect(await post(username, path, data)).toMatchObject({ code: 0, msg: 'この操作を行う権限がありません' })
  expect(adminLog(world)).toHaveLength(logged)
})

test('a post is decided once', async () => {
  const { world, post } = freshWorld()
  expect((await post('mayu', '/bbs/moderator/auditPost', { post_ids: [IN_HELP], state: 1 })).code).toBe(1)
  expect((await post('admin', '/bbs/admin/auditPost', { post_ids: [IN_HELP], state: 2 })).code).toBe(0)
  expect(postOf(world, IN_HELP)?.pendingAudit).toBe(false)
})

test('an administrator’s mute deletes the post and holds everywhere', async () => {
  const { world, post, settle } = freshWorld()
  await settle('admin', 'admin', 513, 'mute')
  expect(postOf(world, 513)).toBeUndefined()
  expect((await post('linh', '/bbs/comment/submit', { post_id: 601, content: 'Hi' })).data.reason).toBe(
    'speaking_restricted',
  )
  expect(adminLog(world).slice(0, 2)).toMatchObject([{ action: 'delete_post' }, { action: 'mute_user', boardIds: [] }])
  expect(noticesOf(world, sampleUserId('linh'))[0].content).toMatchObject({
    'en-US': 'You have been muted\nSpam',
  })
})

test('a limited post leaves the lists, and can still be opened', async () => {
  const { world, get, settle } = freshWorld()
  const count = async () => (await get('emma', '/bbs/post/list', { category_id: '1' })).data.total
  const before = await count()
  await settle('admin', 'admin', 501, 'limit')
  expect([await count(), !!postOf(world, 501)]).toEqual([before - 1, true])
})

test('a refused penalty deletes nothing', async () => {
  const { world, settle } = freshWorld()
  const { id } = posts(world).filter(({ userId }) => userId === sampleUserIds.get('admin'))[0]
  expect((await settle('admin', 'admin', id, 'mute')).code).toBe(0)
  expect((await settle('mayu', 'moderator', 601, 'block')).code).toBe(0)
  expect([postOf(world, id), postOf(world, 601)]).not.toContain(undefined)
})
